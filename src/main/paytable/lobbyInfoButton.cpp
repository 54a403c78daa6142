/*
 * Builds the lobby HUD's INFO button, whose click opens the lobby info dialog; the click sound is
 * replaced after the button is made.
 */
#include "main/paytable/PayTableDialogs.h"
#include "main/ui/panels/hud/HudControls.h"
#include "vq/sfx/Sounds.h"

namespace client {

HudControl createLobbyInfoButton(const HudParts& parts) {
    const auto button =
        parts.iconButton("INFO", SpecialisedButtonTypes::ICON_MENU, ButtonIDs::LOBBY_HUD_PANEL_BOTTOM_NEWS_BTN,
                         [] { Dialog::openLobbyInfoDialog(); });
    button->setClickSoundClass(vq::sfx::LobbyMenuSlideOpen);
    return button;
}

}  // namespace client
