/*
 * Poses a coin by its age as it flies, and books its amount when the panel calls destroy on
 * landing.
 */
#include "main/ui/panels/coinswarm/IconSwarmCoin.h"

#include <numbers>

#include "base/Random.h"
#include "main/ui/panels/coinswarm/Balances.h"

namespace client::ui::panels::coinswarm {

namespace {

constexpr double COIN_LIFE = 0.4;
constexpr double COIN_FADE_IN = 0.2;

}  // namespace

IconSwarmCoin::IconSwarmCoin(std::shared_ptr<CoreTexture> texture, Point start, Point target, double delay,
                             std::int64_t amount)
    : IconSwarmItem(GpuHelper::quad2dFromTexture(std::move(texture)), delay, COIN_LIFE),
      _amount(amount),
      _start(start),
      _target(target),
      _startAngle(base::random() * std::numbers::pi),
      _turn((base::random() < 0.5 ? -2 : 2) * std::numbers::pi) {}

void IconSwarmCoin::pose(double age) {
    // x is eased and y is not, which bends the path: halfway in time, x has covered 71% of its
    // distance and y 50%. While the delay runs the age is 0, so the coin waits at three times its
    // size, with alpha 0.4.
    const double way = progress(age, COIN_LIFE);
    const double scale = std::lerp(3.0, 1.0, way);
    _display->setPosition(std::lerp(_start.x, _target.x, TweenFcn::outSine(way)), std::lerp(_start.y, _target.y, way));
    _display->setScale(scale, scale);
    _display->setAngle(_startAngle + _turn * way);
    _display->setAlpha(std::lerp(0.4, 1.0, progress(age, COIN_FADE_IN)));
}

void IconSwarmCoin::destroy() {
    Balances::addCoins(_amount);
}

}  // namespace client::ui::panels::coinswarm
