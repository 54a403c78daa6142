/*
 * Adapts a limit on coins to the frame rate: frames are counted over short samples, and each
 * sample can raise or lower the cap. The starting value is the average of the caps that earlier
 * saves left in a cookie, so load() comes before counting.
 */
#include "machine/fountain/CoinCap.h"

#include <numeric>

#include "base/Json.h"
#include "platform/Clock.h"

namespace machine::fountain {

namespace {

constexpr double LOWEST_CAP = 10;
constexpr double HIGHEST_CAP = 100;
constexpr double DEFAULT_CAP = 20;
constexpr std::size_t REMEMBERED_CAPS = 10;
constexpr auto SAMPLE_TIME = 200ms;
constexpr double FRAMES_PER_SAMPLE = 12;  // at the full rate
constexpr double SMOOTHING = 0.2;

// By the share of the full frame rate that was achieved.
int capChangeAt(double ratio) {
    // Of 12 frames, nine give 0.75 and a change of -1, ten give 0.83 and 1, and eleven give 0.92
    // and 3.
    if (ratio < 0.8) return ratio < 0.7 ? -3 : ratio < 0.75 ? -2 : -1;
    if (ratio > 0.8) return ratio > 0.9 ? 3 : ratio > 0.85 ? 2 : 1;
    return 0;
}

}  // namespace

// What is damaged counts as no history.
std::vector<double> CoinCap::history() const {
    const Value stored = base::json::parse(_cookie->get().text()).value_or(Value());
    std::vector<double> caps;
    for (const Value& cap : stored["maxCoins"].items()) {
        if (!cap.isNumber()) return {};
        caps.push_back(std::clamp(cap.number(), LOWEST_CAP, HIGHEST_CAP));
    }
    return caps;
}

void CoinCap::load() {
    const std::vector<double> caps = history();
    _maxCoins = caps.empty() ? DEFAULT_CAP : std::reduce(caps.begin(), caps.end()) / static_cast<double>(caps.size());
    _smoothed = _maxCoins;
}

void CoinCap::countFrame() {
    const Milliseconds now = platform::Clock::now();
    if (now - SAMPLE_TIME > _lastSampleTime) {
        _lastSampleTime = now;
        _maxCoins = std::clamp(_maxCoins + capChangeAt(_frames / FRAMES_PER_SAMPLE), LOWEST_CAP, HIGHEST_CAP);
        // A full sample at a cap of 20 moves it to 23, but the smoothed value only from 20 to
        // 20.6.
        _smoothed = std::lerp(_smoothed, _maxCoins, SMOOTHING);
        _frames = 0;
    }
    // Counted after the reset, so the frame that ends a sample is the first of the next.
    ++_frames;
}

void CoinCap::save() {
    if (!_reached) return;
    // Read again so that the new cap joins the stored ones; beyond ten, the oldest drop out.
    std::vector<double> caps = history();
    caps.push_back(*_reached);
    const auto kept = std::span(caps).last(std::min(caps.size(), REMEMBERED_CAPS));
    _cookie->set(base::json::write(Value::object({{"maxCoins", Value::list(Value::List(kept.begin(), kept.end()))}})));
}

}  // namespace machine::fountain
