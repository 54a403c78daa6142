#include "main/Core.h"
#include "main/rateapp/RateAppDialogs.h"
#include "main/ui/panels/hud/HudControls.h"
#include "vq/sfx/Sounds.h"

namespace client {

HudControl createRateButton(const HudParts& parts) {
    if (const Value& isShown = Core::bootVars["rateAppHudEnable"]; !isShown.isMissing() && !isShown.toBool()) return {};
    const auto button =
        parts.iconButton("RATE", SpecialisedButtonTypes::ICON_TEXT_RATE, ButtonIDs::LOBBY_HUD_PANEL_BOTTOM_RATE_APP_BTN,
                         [] { Dialog::openRateAppDirectFlowDialog(); });
    button->setClickSoundClass(vq::sfx::LobbyMenuSlideOpen);
    return button;
}

}  // namespace client
