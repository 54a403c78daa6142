/*
 * Shows the win text and lets one press set off a glow that stands for half a second and then
 * fades for as long. setTakeEnabled() arms it, setState() uses that up, and tick() runs the glow.
 */
#include "main/ui/panels/machine/hud/buttons/WinButton.h"

namespace client::ui::panels::machine::hud::buttons {

namespace {

constexpr double TAKE_GLOW_SECONDS = 0.5;  // it stands as long as it then fades

}  // namespace

WinButton::WinButton(const std::shared_ptr<TextureGroup>& textureGroup)
    : SpinButtonBase("WinButton", "panels.machine.hud.BlueButton"), _win(dynamicText(textureGroup, ACTIVE_TEXT)) {
    _face->addChild(_win->getUI());
}

void WinButton::setEnabled(bool active) {
    setActive(active);
    theme().textStyleFactory().style(*_win, {.mode = TextMode::UNDEFINED, .id = active ? ACTIVE_TEXT : INACTIVE_TEXT});
}

void WinButton::setState(int state) {
    SpinButtonBase::setState(state);
    // A press during a glow leaves the button armed, so the next press after the fade still glows.
    if (_currentState != DOWN_STATE || !_takeEnabled || _glowTween) return;
    _takeEnabled = false;
    _glowTween = GameTween::fromTo(1, 0, TAKE_GLOW_SECONDS);
    _glowTween->setDelay(TAKE_GLOW_SECONDS);
    // Lit at once, without waiting for the next tick.
    setGlow(1);
}

void WinButton::tick(double dt) {
    if (!_glowTween) return;
    _glowTween->tick(dt);
    setGlow(_glowTween->getValue());
    if (_glowTween->isComplete()) _glowTween.reset();
}

}  // namespace client::ui::panels::machine::hud::buttons
