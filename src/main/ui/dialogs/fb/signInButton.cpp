/*
 * Makes the button that opens the login, only in local mode with the login enabled; otherwise the
 * caller gets an empty HudControl.
 */
#include "main/Core.h"
#include "main/Gui.h"
#include "main/ui/dialogs/SystemDialogs.h"
#include "main/ui/panels/hud/HudControls.h"

namespace client {

HudControl createSignInButton(const HudParts& parts) {
    if (!Core::localMode || !Core::isFbLoginEnabled) return {};
    return parts.iconButton(Gui::CONTAINER_ID_FBCONNECT_BUTTON, SpecialisedButtonTypes::ICON_FACEBOOK,
                            ButtonIDs::FACEBOOK_BUTTON, [] { Dialog::openFBLoadingDialog(); });
}

}  // namespace client
