/*
 * Creates the HUD button that opens the direct rating dialog, without running the spin and win
 * checks of RateAppShowCommand.
 */
#include "main/Core.h"
#include "main/rateapp/RateAppDialogs.h"
#include "main/ui/panels/hud/HudControls.h"
#include "vq/sfx/Sounds.h"

namespace client {

HudControl createRateButton(const HudParts& parts) {
    // Only a value that is present and false hides the button; a missing key leaves it shown. The
    // empty result stands for no button.
    if (const Value& isShown = Core::bootVars["rateAppHudEnable"]; !isShown.isMissing() && !isShown.toBool()) return {};
    const auto button = parts.theme.button(parts.textureGroup, Core::localString->load("RATE"),
                                           {.contexts = {StyleContextTypes::HUD},
                                            .id = ButtonIDs::LOBBY_HUD_PANEL_BOTTOM_RATE_APP_BTN,
                                            .types = {SpecialisedButtonTypes::ICON_TEXT_RATE}});
    button->getDisplay()->setId("RATE");
    button->signalClicked.add(button.get(), [] { Dialog::openRateAppDirectFlowDialog(); });
    button->setClickSoundClass(vq::sfx::LobbyMenuSlideOpen);
    return button;
}

}  // namespace client
