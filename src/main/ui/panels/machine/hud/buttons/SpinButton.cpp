/*
 * Shows the SPIN label, with a hint for auto spin unless that is hidden, and pulses the glow on a
 * repeating clock. setFlashing() starts or stops the clock, and tick() turns its time into the
 * glow's alpha, but only while the button is active.
 */
#include "main/ui/panels/machine/hud/buttons/SpinButton.h"

#include "main/ui/panels/machine/hud/HudTheme.h"

namespace client::ui::panels::machine::hud::buttons {

namespace {

constexpr double FLASH_CYCLE = 8;  // seconds: a rest, and then one pulse a second
constexpr double FLASH_REST = 2;

}  // namespace

SpinButton::SpinButton(const std::shared_ptr<TextureGroup>& textureGroup, bool hideAutoSpin)
    : SpinButtonBase("SpinButton", "panels.machine.hud.GreenButton") {
    const auto addLabel = [&](std::string_view styleId, std::string_view text) {
        _labels.push_back(dynamicText(textureGroup, styleId, local(text)));
        _face->addChild(_labels.back()->getUI());
    };
    if (hideAutoSpin) {
        addLabel(TextStyleIDs::MACHINE_BUTTON_SPIN_LARGE_TEXT, "SPIN");
    } else {
        addLabel(TextStyleIDs::MACHINE_BUTTON_SPIN_TEXT, "SPIN");
        addLabel(TextStyleIDs::MACHINE_BUTTON_SPIN_AUTO_TEXT, "HOLD FOR AUTO");
    }
}

void SpinButton::setFlashing(bool enabled, double delaySeconds) {
    // The clock starts below zero by the delay, and each call that enables it starts the cycle
    // over, rest included.
    _flashTime = enabled ? std::optional(-delaySeconds) : std::nullopt;
    setGlow(0);
}

void SpinButton::setEnabled(bool active) {
    if (active == isActive()) return;
    setActive(active);
    // tick() no longer touches the glow once the button is inactive, so a pulse cut short would
    // stay lit without this.
    setGlow(0);
    for (const auto& label : _labels) label->setColor(active ? 0xFFFFFF : 0x888888);
}

void SpinButton::tick(double dt) {
    if (!_flashTime || !isActive()) return;
    *_flashTime += dt;
    // fmod keeps the sign, so a negative time counts as rest too and the delay stays dark. After
    // that each cycle is dark for 2 seconds and pulses for 6: at 2.25 the alpha is 0.5, at 2.5 it
    // is 1, and at 3 it is 0 again.
    const bool isResting = std::fmod(*_flashTime, FLASH_CYCLE) < FLASH_REST;
    setGlow(isResting ? 0 : 1 - std::abs(2 * std::fmod(*_flashTime, 1.0) - 1));
}

}  // namespace client::ui::panels::machine::hud::buttons
