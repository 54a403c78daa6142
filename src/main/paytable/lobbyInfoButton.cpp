#include "main/paytable/PayTableDialogs.h"
#include "main/ui/panels/hud/HudControls.h"
#include "vq/sfx/Sounds.h"

namespace client {

HudControl createLobbyInfoButton(const HudParts& parts) {
    const auto button = parts.theme.button(parts.textureGroup, "",
                                           {.contexts = {StyleContextTypes::HUD},
                                            .id = ButtonIDs::LOBBY_HUD_PANEL_BOTTOM_NEWS_BTN,
                                            .types = {SpecialisedButtonTypes::ICON_MENU}});
    button->getUI()->id = "INFO";
    button->setClickSoundClass(vq::sfx::LobbyMenuSlideOpen);
    button->signalClicked.add(button.get(), [] { Dialog::openLobbyInfoDialog(); });
    return button;
}

}  // namespace client
