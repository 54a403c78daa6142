#include "main/Core.h"
#include "main/Gui.h"
#include "main/ui/dialogs/SystemDialogs.h"
#include "main/ui/panels/hud/HudControls.h"

namespace client {

HudControl createSignInButton(const HudParts& parts) {
    if (!Core::localMode || !Core::isFbLoginEnabled) return {};
    const auto button = parts.theme.button(parts.textureGroup, "",
                                           {.contexts = {StyleContextTypes::HUD},
                                            .id = ButtonIDs::FACEBOOK_BUTTON,
                                            .types = {SpecialisedButtonTypes::ICON_FACEBOOK}});
    button->getDisplay()->setId(Gui::CONTAINER_ID_FBCONNECT_BUTTON);
    button->signalClicked.add(button.get(), [] { Dialog::openFBLoadingDialog(); });
    return button;
}

}  // namespace client
