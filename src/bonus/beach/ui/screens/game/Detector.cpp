/*
 * Moves the detector across a spot, rings out a beep there and brings it home. sweep() lays the
 * path and the tilt side by side on one timeline, and the path calls beep(), which adds its ring
 * to the same timeline.
 */
#include "bonus/beach/ui/screens/game/Detector.h"

namespace bonus::beach::ui::screens::game {

namespace {

constexpr Point REST{350, 198};
constexpr double UPRIGHT = -0.27;  // radians
constexpr double REACH = 34;       // to both sides of what it searches
constexpr double ABOVE = 14;

}  // namespace

Detector::Detector(const BonusResources& resources, int kind) : _beep(resources.createQuad("DetectorBeep")) {
    _display->addChild(resources.createQuad("Detector" + std::to_string(kind)));
    _display->addChild(_beep);
    _display->setPosition(REST.x, REST.y);
    _display->setAngle(UPRIGHT);
    _beep->setVisible(false);
}

void Detector::sweep(Point over) {
    const double y = over.y + ABOVE;
    // Drops a sweep still under way, so the new path starts from wherever the detector is now.
    _timeline.clear();
    _timeline.move(_display, {over.x - REACH, y}, 0.1)
        .call(this, &Detector::beep)
        .move(_display, {over.x + REACH, y}, 0.2, TweenFcn::inOutQuad)
        .move(_display, {over.x + 2 * REACH, y}, 0.15)
        .move(_display, REST, 0.45, TweenFcn::inOutQuad);
    // Lasts 0.9 seconds like the path above, so it leans again just as it comes to rest.
    _timeline.turn(_display, 0, 0.1).wait(0.35).turn(_display, UPRIGHT, 0.45);
}

void Detector::beep() {
    // The last ring has faded or was cut short by a new sweep, so size and opacity start afresh.
    _beep->setScale(0.6, 0.6);
    _beep->alpha(1);
    _beep->setVisible(true);
    _timeline.scale(_beep, 2, 0.4);
    _timeline.fadeOut(_beep, 0.4, TweenFcn::linear);
}

}  // namespace bonus::beach::ui::screens::game
