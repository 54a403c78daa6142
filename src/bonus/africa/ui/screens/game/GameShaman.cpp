/*
 * Plays a dancer's leap and, unless he stays, runs him off to one side. The last frame of the leap
 * starts a short wait, after which run swaps in the looping animation and sets _runSpeed. tick
 * then moves him until he is beyond an end. His animation and timeline are driven by tick alone.
 */
#include "bonus/africa/ui/screens/game/GameShaman.h"

namespace bonus::africa::ui::screens::game {

namespace {

constexpr double RUN_SPEED = 250;  // a second
constexpr double RUN_DELAY = 0.5;
constexpr double LEFT_END = -600;
constexpr double RIGHT_END = 1500;

}  // namespace

void GameShaman::setUp() {
    show("GameShamanOpen", false);
    if (_way == Way::STAYS) return;
    _dancer->setFrameCallback(_dancer->getFrameCount() - 1, this,
                              [this] { _timeline.wait(RUN_DELAY).call(this, &GameShaman::run); });
}

void GameShaman::show(const char* animation, bool loop) {
    _display->removeChildren();
    _dancer = _screen.resources().createAnimation(animation, loop);
    // Each animation is a new object, so the mask has to be registered again with every change.
    _dancer->registerUpdateHandler("mask", this, &GameShaman::wearMask);
    _display->addChild(_dancer);
}

void GameShaman::wearMask(Container2d& place) const {
    if (place.contains(*_mask)) return;
    place.removeChildren();
    place.addChild(_mask);
}

void GameShaman::run() {
    const int side = _way == Way::LEFT ? -1 : 1;
    _runSpeed = side * RUN_SPEED;
    show("GameShamanRun", true);
    _dancer->setScale(side, 1);
    signalStartRun.dispatch();
}

void GameShaman::tick(double dt) {
    const auto dancer = _dancer;  // it may change into another
    dancer->tick(dt);
    _timeline.tick(dt);
    if (_runSpeed == 0) return;
    const double x = _display->getPosition().x + _runSpeed * dt;
    _display->setPosition(x, _display->getPosition().y);
    if (x >= LEFT_END && x <= RIGHT_END) return;
    // Cleared before the signal, so that it goes out once only.
    _runSpeed = 0;
    signalComplete.dispatch();
}

}  // namespace bonus::africa::ui::screens::game
