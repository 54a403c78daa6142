/*
 * Moves a star along a quadratic Bezier curve over one second, after its delay, and adds its XP to
 * the player when it lands.
 */
#include "main/ui/panels/coinswarm/IconSwarmStar.h"

#include <numbers>

#include "main/ui/panels/coinswarm/Balances.h"

namespace client::ui::panels::coinswarm {

namespace {

constexpr double STAR_LIFE = 1;
constexpr double STAR_FADE_IN = 0.05;
constexpr double STAR_FADE_OUT = 0.2;

}  // namespace

// The control point sits above the higher end by 2.5 times the height between the ends: from y 600
// to y 20 it is at -1430, which throws the star well past its target before it drops.
IconSwarmStar::IconSwarmStar(std::shared_ptr<CoreTexture> texture, Point start, Point target, double delay,
                             std::int64_t amount)
    : IconSwarmItem(GpuHelper::quad2dFromTexture(std::move(texture)), delay, STAR_LIFE),
      _start(start),
      _control{std::lerp(start.x, target.x, 0.1), std::min(start.y, target.y) - std::abs(target.y - start.y) * 2.5},
      _target(target),
      _amount(amount) {}

void IconSwarmStar::pose(double age) {
    // isSlowState reads this: the eased way passes 0.9 about 0.8 s into the flight.
    _way = TweenFcn::inOutSine(progress(age, STAR_LIFE));
    const double rest = 1 - _way;
    const Point place = _start * (rest * rest) + _control * (2 * rest * _way) + _target * (_way * _way);
    const double scale = 0.5 + 0.5 * std::sin(std::numbers::pi * _way);
    const double faded = progress(age, STAR_FADE_OUT, STAR_LIFE - STAR_FADE_OUT);
    _display->setPosition(place.x, place.y);
    _display->setScale(scale, scale);
    _display->setAngle(std::numbers::pi * progress(age, STAR_LIFE));
    _display->setAlpha(progress(age, STAR_FADE_IN) * std::lerp(1.0, 0.25, faded));
}

void IconSwarmStar::destroy() {
    if (_amount != 0) Balances::addXp(_amount);
}

}  // namespace client::ui::panels::coinswarm
