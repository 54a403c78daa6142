/*
 * Lays a lit face over the unlit STOP face and fades it in and out as a lamp. powerUp() and
 * powerDown() set up a tween, and tick() applies it and drops it at its end, so the lamp moves
 * only while ticked.
 */
#include "main/ui/panels/machine/hud/buttons/StopButton.h"

#include "main/ui/panels/machine/hud/HudTheme.h"

namespace client::ui::panels::machine::hud::buttons {

namespace {

constexpr double LAMP_SECONDS = 0.083;
constexpr double LAMP_DELAY = 0.25;

}  // namespace

StopButton::StopButton(const std::shared_ptr<TextureGroup>& textureGroup)
    : MainButtonPart("StopButton", "panels.machine.hud.StopButtonOff"), _onFace(create<UIBox>()) {
    const std::string label = local("STOP");
    with(_onFace, {theme().picture("panels.machine.hud.StopButtonOn"),
                   dynamicText(textureGroup, TextStyleIDs::MACHINE_BUTTON_STOP_ON_TEXT, label)});
    with(_face, {dynamicText(textureGroup, TextStyleIDs::MACHINE_BUTTON_STOP_OFF_TEXT, label), _onFace});
    _onFace->alpha(0);
}

void StopButton::powerUp(bool delay) {
    Log::debug(this, "powerUp");
    setActive(true);
    setVisible(true);
    _isPowered = true;
    // Each call starts again from dark. With the delay the lamp is fully lit after 0.25 + 0.083 =
    // 0.333 seconds.
    _onFace->alpha(0);
    _fade = GameTween::fromTo(0, 1, LAMP_SECONDS);
    if (delay) _fade->setDelay(LAMP_DELAY);
}

void StopButton::powerDown() {
    _fade.reset();
    // Only the first call after powerUp() fades the lamp out. Another one finds it unpowered,
    // drops a fade still running and sets it dark at once.
    if (std::exchange(_isPowered, false)) {
        _fade = GameTween::fromTo(1, 0, LAMP_SECONDS);
    } else {
        _onFace->alpha(0);
    }
}

void StopButton::setState(int state) {
    MainButtonPart::setState(state);
    // Being disabled puts the lamp out, whoever caused it.
    if (_currentState == DISABLED_STATE) powerDown();
}

void StopButton::tick(double dt) {
    if (!_fade) return;
    _fade->tick(dt);
    _onFace->alpha(_fade->getValue());
    if (_fade->isComplete()) _fade.reset();
}

}  // namespace client::ui::panels::machine::hud::buttons
