// The way to the settings from each screen.
#include "main/Core.h"
#include "main/Gui.h"
#include "main/settings/SettingsDialogEvent.h"
#include "main/ui/panels/hud/HudControls.h"

namespace client {

namespace {

HudControl settingsButton(const HudParts& parts, const std::string& label, bool isMachineView) {
    const auto button = parts.theme.button(parts.textureGroup, label,
                                           {.contexts = {StyleContextTypes::HUD},
                                            .id = ButtonIDs::SETTINGS_BUTTON,
                                            .types = {SpecialisedButtonTypes::ICON_SETTINGS}});
    button->getDisplay()->setId(Gui::CONTAINER_ID_SETTINGS_BUTTON);
    button->signalClicked.add(button.get(), [isMachineView] {
        Core::eventBus->dispatchEvent(SettingsDialogEvent(SettingsDialogEvent::OPEN, isMachineView));
    });
    return button;
}

}  // namespace

HudControl createLobbySettingsButton(const HudParts& parts) {
    return settingsButton(parts, "", false);
}

HudControl createMachineSettingsButton(const HudParts& parts) {
    return settingsButton(parts, Core::localString->load("SETTINGS"), true);
}

}  // namespace client
