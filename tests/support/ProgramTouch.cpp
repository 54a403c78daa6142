/*
 * Turns what a test wants touched into pointer, key and text events for the stage. Taps, holds and
 * drags on a Query go through press(), which looks again and again until the thing can be touched
 * and then leaves the finger down, so the caller has to lift it with fingerUp(). Moves start from
 * _finger, and the finger is lifted there. Places stay in layout units up to touch(), which makes
 * pixels of them.
 */
#include "base/Gate.h"
#include "support/Program.h"
#include "zel/gpustage/GpuStage.h"

namespace support {

namespace {

using platform::window::PointerEvent;

constexpr double TAP_SECONDS = 0.05;
constexpr double AT_REST = 0.2;         // units a frame
constexpr auto LONGEST_CHASE = 1500ms;  // what bobs for ever is touched all the same

// The frontmost of the things that can be touched, or why the frontmost of all can't.
struct Aim {
    std::optional<Point> place;
    std::string obstacle;
};

// Of two matches, the first covered and the second free, the second's middle is the answer. If
// none is free, the first one's obstacle is told.
Aim aimAt(const Query& what) {
    const Sight sight;
    std::string first;
    for (const Thing* thing : sight.find(what)) {
        const std::string obstacle = sight.obstacle(*thing);
        if (obstacle.empty()) return {thing->middle(), {}};
        if (first.empty()) first = obstacle;
    }
    return {std::nullopt, first.empty() ? "it is not shown" : first};
}

}  // namespace

bool Program::canTap(const Query& what) const {
    return aimAt(what).place.has_value();
}

Point Program::press(const Query& what, Caller caller) {
    Aim aim;
    Milliseconds seenSince = 0ms;
    const auto tryToPress = [&] {
        // The old aim is handed out as the new one takes its place, so a press needs two looks in
        // a row that both find a place. If the thing vanishes and returns, seenSince starts again.
        const std::optional<Point> before = std::exchange(aim, aimAt(what)).place;
        if (!before) seenSince = platform::Clock::now();
        if (!aim.place || !before) return false;
        // From x 100 to 100.1 is rest; from 100 to 105 is motion, which is waited out for 1500 ms
        // at the longest.
        const bool moves = std::hypot(aim.place->x - before->x, aim.place->y - before->y) > AT_REST;
        if (moves && platform::Clock::now() < seenSince + LONGEST_CHASE) return false;
        const auto& input = Core::gpuStage->input();
        if (!input.isListening() || input.isSecondClick(*aim.place * Core::dpiScale)) {
            aim.obstacle = "the stage ignores all touches";
            return false;
        }
        fingerDown(*aim.place);
        return true;
    };
    if (!runUntil(tryToPress, TOUCH_PATIENCE)) giveUp("can't touch " + what.toString() + ": " + aim.obstacle, caller);
    return *aim.place;
}

void Program::tap(const Query& what, Caller caller) {
    hold(what, TAP_SECONDS, caller);
}

void Program::hold(const Query& what, double seconds, Caller caller) {
    press(what, caller);
    run(seconds);
    fingerUp();
}

void Program::drag(const Query& what, Point by, double seconds, Caller caller) {
    fingerMove(press(what, caller) + by, seconds);
    fingerUp();
}

void Program::type(const Query& field, const std::string& text, Caller caller) {
    // sendText() names no field, so the tap has to come first.
    tap(field, caller);
    base::Gate::enter([&] { stage->sendText(text); });
    frame();
}

void Program::key(const std::string& name) {
    for (const bool down : {true, false}) {
        base::Gate::enter([&] { stage->sendKey({name, down, false, false}); });
        frame();
    }
}

void Program::tapAt(Point place) {
    fingerDown(place);
    run(TAP_SECONDS);
    fingerUp();
}

void Program::dragAt(Point from, Point by, double seconds) {
    fingerDown(from);
    fingerMove(from + by, seconds);
    fingerUp();
}

void Program::fingerDown(Point place) {
    _finger = place;
    touch(PointerEvent::DOWN, place);
}

void Program::fingerMove(Point to, double seconds) {
    const Point from = _finger;
    // At least one step, so that a drag of 0 seconds still arrives. Four steps from x 100 to 180
    // touch 120, 140, 160 and 180.
    const double steps = std::max(std::round(seconds / MainBase::FIXED_DT), 1.0);
    for (double step = 1; step <= steps; ++step) {
        frame();
        _finger = {std::lerp(from.x, to.x, step / steps), std::lerp(from.y, to.y, step / steps)};
        touch(PointerEvent::MOVE, _finger);
    }
}

// Two frames more, since a dialog that was asked for opens after the next picture.
void Program::fingerUp() {
    touch(PointerEvent::UP, _finger);
    frame();
    frame();
}

void Program::touch(PointerEvent::Kind kind, Point place, int finger) {
    base::Gate::enter([&] { stage->sendPointer({kind, place * Core::dpiScale, finger}); });
}

}  // namespace support
