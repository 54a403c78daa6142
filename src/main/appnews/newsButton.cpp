#include "main/Core.h"
#include "main/appnews/AppNewsDialogs.h"
#include "main/appnews/AppNewsModel.h"
#include "main/ui/panels/hud/HudControls.h"
#include "vq/sfx/Sounds.h"

namespace client {

HudControl createNewsButton(const HudParts& parts) {
    if (!Core::injector->getInstance<appnews::AppNewsModel>().enabled) return {};
    const auto button = parts.theme.button(parts.textureGroup, "",
                                           {.contexts = {StyleContextTypes::HUD},
                                            .id = ButtonIDs::LOBBY_HUD_PANEL_BOTTOM_NEWS_BTN,
                                            .types = {SpecialisedButtonTypes::ICON_NEWS}});
    button->getUI()->id = "NEWS";
    button->setClickSoundClass(vq::sfx::LobbyMenuSlideOpen);
    button->signalClicked.add(button.get(), [] { Dialog::openAppNewsDialog(); });
    return button;
}

}  // namespace client
