// The way to the settings from each screen.
#include "main/Core.h"
#include "main/Gui.h"
#include "main/cheststutorial/hints.h"
#include "main/settings/SettingsDialogEvent.h"
#include "main/ui/panels/hud/HudControls.h"

namespace client {

namespace {

// Builds the button for both screens, which differ in the label and in the flag that goes with the
// event. The click only sends OPEN, so nothing here depends on the dialog itself.
std::shared_ptr<IButton> settingsButton(const HudParts& parts, const std::string& label, bool isMachineView) {
    const auto button = parts.theme.button(parts.textureGroup, label,
                                           {.contexts = {StyleContextTypes::HUD},
                                            .id = ButtonIDs::SETTINGS_BUTTON,
                                            .types = {SpecialisedButtonTypes::ICON_SETTINGS}});
    button->getDisplay()->setId(Gui::CONTAINER_ID_SETTINGS_BUTTON);
    // The lambda takes the flag by value and not the shared button, which would otherwise keep
    // itself alive through its own signal.
    button->signalClicked.add(button.get(), [isMachineView] {
        Core::eventBus->dispatchEvent(SettingsDialogEvent(SettingsDialogEvent::OPEN, isMachineView));
    });
    return button;
}

}  // namespace

HudControl createLobbySettingsButton(const HudParts& parts) {
    return settingsButton(parts, "", false);
}

// The tutorial's last hint points at it.
HudControl createMachineSettingsButton(const HudParts& parts) {
    // The flag is true here, and the event carries it on to the dialog.
    const auto button = settingsButton(parts, Core::localString->load("SETTINGS"), true);
    const auto hint = cheststutorial::createPrizeToggleHint();
    // Button and hint go into one box, so the hint moves along with the button.
    return with(create<UIBox>(),
                {button->getUI(), parts.theme.styled(hint, UIObjectIDs::SETTINGS_BUTTON_LEGACY_PRIZE_TUT)});
}

}  // namespace client
