/*
 * Turns two wheels at a constant speed and brings each to rest on the sector of a given value. The
 * constructor fixes the sectors; from then on tick() moves the discs, bends the pointers and plays
 * the clicks. stop(), called from outside or by tick() after enough turning, only sets target
 * angles, and turn() starts the slowing tween once a wheel is near its own. When both tweens are
 * complete, the highlights show and signalStopped is dispatched once.
 */
#include "machine/theme/zazavizuriro/FreeSpinWheels.h"

#include <numbers>

#include "base/Random.h"
#include "machine/MachineSounds.h"
#include "machine/theme/zazavizuriro/Pictures.h"

namespace machine::theme::zazavizuriro {

namespace {

// Radians. The three values of a wheel repeat in every quarter.
constexpr double QUARTER_TURN = std::numbers::pi / 2;
constexpr double SECTOR_ANGLE = QUARTER_TURN / 3;
// About 18.85 radians, which at WHEEL_SPEED takes some 9.4 seconds before the wheels stop by
// themselves.
constexpr double FREE_TURNS = 12 * QUARTER_TURN;
constexpr double WHEEL_SPEED = 2;  // a second
// Radians before the target at which slowing starts. It must stay below QUARTER_TURN (about 1.57),
// the least distance that stop() leaves, or a wheel could be inside this range already when it is
// told to stop.
constexpr double SLOWING_ANGLE = 1.5;
constexpr double CLICK_LEAD = 3.5 / 90 * QUARTER_TURN;  // a peg meets the pointer before its middle does
constexpr double POINTER_KICK = 0.35;

constexpr double SLOWING_TIME = 2;  // seconds

// For {10, 15, 5}, 15 gives 1. A missing value is found at the end, index 3, which the remainder
// turns into 0.
int sectorOf(int value, std::initializer_list<int> values) {
    return static_cast<int>((std::ranges::find(values, value) - values.begin()) % std::ssize(values));
}

}  // namespace

// The wheels take their stop sounds from _sounds, not from the moved parameter, which relies on
// _sounds being declared before _wheels.
FreeSpinWheels::FreeSpinWheels(TextureGroup& pictures, WildWestSelectSfx sounds, int spins, int multiplier)
    : _sounds(std::move(sounds)),
      _wheels{{{sectorOf(spins, {10, 15, 5}), _sounds.freeSpinStopLeft},
               {sectorOf(multiplier, {1, 2, 3}), _sounds.freeSpinStopRight}}} {
    const auto add = [&](const char* id, Point at, double mirror = 1) {
        const auto quad = addPicture(*_display, pictures, id, at);
        quad->setScaleX(mirror);
        return quad;
    };
    // side is -1 for the first wheel and 1 for the second; it places the parts left or right of
    // the centre and mirrors the pictures.
    for (double side = -1; Wheel & wheel : _wheels) {
        wheel.disc = add(side < 0 ? "FreeSpinsWheelSpins" : "FreeSpinsWheelMult", {side * HUB_X, 0});
        wheel.highlight = add("FreeSpinsWheelHighlight", {side * 270, -10}, side);
        wheel.highlight->setVisible(false);
        wheel.pointer = add("FreeSpinsWheelArrow", {side * 120, 0}, -side);
        side = 1;
    }
    MachineSounds::play(_sounds.freeSpinsAtomosphere);
}

void FreeSpinWheels::stop() {
    if (std::exchange(_isStopping, true)) return;
    for (Wheel& wheel : _wheels) {
        // Rounds up to a whole quarter and adds one more, so the wheel always goes forward by at
        // least a quarter turn. At angle 5, 5 / 1.571 = 3.18 rounds up to 4, plus 1 is 5 quarters
        // or 7.85; sector 2 adds 1.05, for a target of 8.90.
        wheel.target =
            (std::ceil(wheel.disc->getAngle() / QUARTER_TURN) + 1) * QUARTER_TURN + wheel.sector * SECTOR_ANGLE;
    }
}

void FreeSpinWheels::tick(double dt) {
    if (_isAtRest) return;
    for (Wheel& wheel : _wheels) turn(wheel, dt);
    click();
    if (_wheels[0].disc->getAngle() >= FREE_TURNS) stop();

    // Set before the signal goes out, so that a later or nested tick returns at once and cannot
    // dispatch again.
    _isAtRest =
        std::ranges::all_of(_wheels, [](const Wheel& wheel) { return wheel.slowing && wheel.slowing->isComplete(); });
    if (!_isAtRest) return;
    for (const Wheel& wheel : _wheels) wheel.highlight->setVisible(true);
    _sounds.stopLoops();
    signalStopped.dispatch();
}

void FreeSpinWheels::turn(Wheel& wheel, double dt) const {
    if (wheel.slowing) wheel.slowing->tick(dt);
    const double angle = wheel.slowing ? wheel.slowing->getValue() : wheel.disc->getAngle() + WHEEL_SPEED * dt;
    wheel.disc->setAngle(angle);
    // The pointer is bent by each peg that comes, and snaps back behind it.
    const double toNextPeg = std::fmod(angle / SECTOR_ANGLE + 0.4, 1);
    // Bends over the last 0.3 of each peg's cycle, up to 0.35 radians. At angle 0.25 the cycle
    // stands at 0.88, which gives about -0.21. A resting wheel is on a whole sector, where the
    // cycle is 0.4 and the pointer straight.
    wheel.pointer->setAngle(-POINTER_KICK * std::max(0.0, toNextPeg - 0.7) / 0.3);

    if (!_isStopping || wheel.slowing || angle < wheel.target - SLOWING_ANGLE) return;
    // Starts from the angle just shown, so the disc does not jump when the tween takes over.
    wheel.slowing = GameTween::fromTo(angle, wheel.target, SLOWING_TIME, TweenFcn::outQuad);
    MachineSounds::play(wheel.stopSound);
}

void FreeSpinWheels::click() {
    // Only the left wheel is measured, and it clicks for both sides. The step falls midway between
    // two sectors, less the lead: the first is at about 0.72 radians, the next one 0.52 later.
    const int sector = static_cast<int>((_wheels[0].disc->getAngle() + CLICK_LEAD) / SECTOR_ANGLE - 0.5);
    // _lastSector is empty at first and so equals no sector, which makes the first tick click too.
    if (std::exchange(_lastSector, sector) == sector) return;
    // One index serves both lists, so the right one must be at least as long as the left, and the
    // left must not be empty.
    const std::size_t which = base::randomBelow(_sounds.clickSoundsLeft.size());
    MachineSounds::play(_sounds.clickSoundsLeft[which]);
    MachineSounds::play(_sounds.clickSoundsRight[which]);
}

}  // namespace machine::theme::zazavizuriro
