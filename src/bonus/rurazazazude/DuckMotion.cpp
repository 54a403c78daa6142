#include "bonus/rurazazazude/DuckMotion.h"

#include <set>

#include "base/Random.h"
#include "zel/math/PseudoRandom.h"

namespace bonus::rurazazazude {

namespace {

// Each gives a race that is worth watching.
constexpr std::uint32_t SEEDS[] = {772334960, 523920167, 204164444, 445724113, 829290461, 795643212, 676692052,
                                   87846467,  924779560, 757281162, 712713753, 55416246,  268582805, 524675909,
                                   78896311,  201427657, 837370995, 314735653, 998021062, 611195066};

constexpr int FASTEST = 50;  // tenths of a second
constexpr int DURATIONS = 20;
constexpr std::size_t STEPS_IN_A_TENTH = 6;

constexpr double PLOT_WIDTH = 1000;  // steps, of which no race needs half

// Speeds by the step: a few spurts early on, after which the duck tires.
std::vector<Point> plotSpurts(std::uint32_t seed) {
    zel::math::PseudoRandom chance(seed);
    std::vector<Point> spurts{{0, 0}};
    for (int left = 3 + static_cast<int>(5 * chance.nextDouble()); left > 0; --left) {
        const double step = std::trunc(chance.nextDouble() * PLOT_WIDTH / 2.5);
        spurts.push_back({step, 0.2 + 0.8 * chance.nextDouble()});
    }
    std::ranges::stable_sort(spurts, {}, &Point::x);
    spurts.push_back({PLOT_WIDTH, 0});
    return spurts;
}

}  // namespace

DuckMotion::DuckMotion(std::uint32_t seed, std::size_t steps) {
    constexpr double LOW_PASS = 0.75;
    const std::vector<Point> spurts = plotSpurts(seed);
    auto next = spurts.begin();
    double speed = 0;
    double way = 0;
    for (std::size_t step = 0; step < steps; ++step) {
        const auto now = static_cast<double>(step);
        while (next->x <= now) ++next;
        const Point& last = *(next - 1);
        const double wanted = std::lerp(last.y, next->y, (now - last.x) / (next->x - last.x));
        speed = std::lerp(wanted, speed, LOW_PASS);
        way += speed;
        _way.push_back(way);
    }
    for (double& part : _way) part /= way;
}

// No two of them take the same time, so their order is sure.
std::vector<DuckMotion> DuckMotion::forRace(std::size_t ducks) {
    std::set<int> durations;
    while (durations.size() < ducks) durations.insert(FASTEST + base::randomBelow(DURATIONS));
    std::vector<DuckMotion> motions;
    for (const int duration : durations) {
        motions.emplace_back(base::randomOf(SEEDS), STEPS_IN_A_TENTH * static_cast<std::size_t>(duration));
    }
    return motions;
}

}  // namespace bonus::rurazazazude
