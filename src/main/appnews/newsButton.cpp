/*
 * Makes the news button of the lobby, which opens the news dialog when clicked.
 */
#include "main/Core.h"
#include "main/appnews/AppNewsDialogs.h"
#include "main/appnews/AppNewsModel.h"
#include "main/ui/panels/hud/HudControls.h"
#include "vq/sfx/Sounds.h"

namespace client {

HudControl createNewsButton(const HudParts& parts) {
    // An empty control stands for no button. The flag is read once, as the control is made, so the
    // boot variables must have been processed before.
    if (!Core::injector->getInstance<appnews::AppNewsModel>().enabled) return {};
    const auto button =
        parts.iconButton("NEWS", SpecialisedButtonTypes::ICON_NEWS, ButtonIDs::LOBBY_HUD_PANEL_BOTTOM_NEWS_BTN,
                         [] { Dialog::openAppNewsDialog(); });
    button->setClickSoundClass(vq::sfx::LobbyMenuSlideOpen);
    return button;
}

}  // namespace client
