/*
 * Offers the player a reward for bringing in friends and lets him post an invitation. The HUD
 * button exists only if the boot variables hold a referral message; it opens the dialog, whose
 * Invite button opens a Facebook feed post. The texts of the post, the disclaimer and the number
 * of coins are boot variables too, so the offer can change without a change to this code.
 */
#include "main/ui/dialogs/invite/ReferralInviteDialog.h"

#include "main/Core.h"
#include "main/fb/GameFbDialog.h"
#include "main/fb/RequestType.h"
#include "main/ui/dialogs/SystemDialogs.h"
#include "main/ui/panels/hud/HudControls.h"
#include "zel/fb/FbNxManager.h"

namespace client::ui::dialogs::invite {

// The message decides because it is also the description of the post that inviteH makes.
bool ReferralInviteDialog::isOffered() {
    return !Core::bootVars["referralMsg"].text().empty();
}

void ReferralInviteDialog::initialise() {
    enableDefaultClose();
    const std::string disclaimer = Core::bootVars["referralDisclaimer"].text();
    initTitleDialog(
        column(16, {themeHelper().picture("invite.Friends"), createOffer(), text(disclaimer, 16, ACCENT, 460),
                    button(local("Invite"), [] { inviteH(); }, {.mode = DefaultButtonModes::PURCHASE})}),
        "Invite Friends!", {.hasCloseButton = true});
}

// Without a positive number of coins there is no reward to promise, so the result is null and the
// dialog has just the picture, the disclaimer and the button.
std::shared_ptr<UIObject> ReferralInviteDialog::createOffer() {
    const std::int64_t coins = Core::bootVars["referralCoins"].whole();
    if (coins <= 0) return nullptr;
    const std::string receive = Core::localString->loadNumber("Receive {number}", static_cast<double>(coins));
    return column(4,
                  {row(8, {text(receive, 20), themeHelper().picture("shop.Coin"), text(local("for each friend"), 20)}),
                   text(local("that starts playing the game!"), 20)});
}

// A local account gets the loading dialog instead of the post, and the invitation is not resumed
// from here afterwards. The method is static and uses no member, so the button's callback need not
// capture the dialog.
void ReferralInviteDialog::inviteH() {
    if (Core::localMode) {
        Dialog::openFBLoadingDialog();
        return;
    }
    const Value post = Value::object({{"link", Core::bootVars["invite_data"][RequestType::INVITE]["url"]},
                                      {"name", Core::bootVars["referralSubject"]},
                                      {"description", Core::bootVars["referralMsg"]}});
    Core::fb->dialog(create<client::fb::GameFbDialog>("feed", post, "referral"));
}

}  // namespace client::ui::dialogs::invite

namespace client {

// The offer is checked once, when the HUD asks for its button; an empty control means that there
// is none.
HudControl createFriendsButton(const HudParts& parts) {
    using ui::dialogs::invite::ReferralInviteDialog;
    if (!ReferralInviteDialog::isOffered()) return {};
    const auto button = parts.theme.button(parts.textureGroup, Core::localString->load("FRIENDS"),
                                           {.contexts = {StyleContextTypes::HUD},
                                            .id = ButtonIDs::FRIEND_BUTTON,
                                            .types = {SpecialisedButtonTypes::ICON_FRIENDS}});
    // The button owns its own listener, and the lambda captures nothing, so it does not keep the
    // button alive.
    button->signalClicked.add(button.get(), [] { Dialog::open<ReferralInviteDialog>(Dialog::Turn::PRIORITY); });
    return button;
}

}  // namespace client
