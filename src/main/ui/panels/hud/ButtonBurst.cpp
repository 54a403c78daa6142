/*
 * Sends stars out of the middle of a button and lets the button pulse two seconds later. attach()
 * has to come before start() and tick(), since both use the button it stores.
 */
#include "main/ui/panels/hud/ButtonBurst.h"

namespace client::ui::panels::hud {

void ButtonBurst::attach(std::shared_ptr<IButton> button, Container2d& container) {
    constexpr double SCALE = 0.15;
    _button = std::move(button);
    _stars.getDisplay()->setScale(SCALE, SCALE);
    container.addChild(_stars.getDisplay());
}

void ButtonBurst::start() {
    constexpr int STARS = 30;
    constexpr double PULSE_DELAY_SECONDS = 2;
    const auto button = _button->getUI();
    _stars.getDisplay()->setPosition(button->getX() + button->getWidth() / 2, button->getY() + button->getHeight() / 2);
    _stars.start(STARS);
    _button->killPulse();
    _pulseDelay.emplace(PULSE_DELAY_SECONDS);
}

void ButtonBurst::tick(double dt) {
    _stars.tick(dt);
    if (_pulseDelay) {
        _pulseDelay->tick(dt);
        // The return also skips the button's own tick, so the button gets no time until the delay
        // is over.
        if (!_pulseDelay->isComplete()) return;
        _pulseDelay.reset();
        _button->pulseButton();
    }
    _button->tick(dt);
}

}  // namespace client::ui::panels::hud
