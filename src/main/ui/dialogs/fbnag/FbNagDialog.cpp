/*
 * Shows one of two contents under the same title, chosen once in initialise: the account with a
 * logout button, or the reasons to connect. Connecting opens the loading dialog, whose success
 * restarts the game into the account. Later only sends its signal and closes, and whoever opened
 * the dialog decides what follows.
 */
#include "main/ui/dialogs/fbnag/FbNagDialog.h"

#include "main/Core.h"
#include "main/Dialog.h"
#include "main/Gui.h"
#include "main/app/RtAppMain.h"
#include "main/data/UserManager.h"
#include "main/fb/RequestOutManager.h"
#include "main/ui/CommonStyleHelper.h"
#include "main/ui/dialogs/fb/FbConnectDialog.h"
#include "main/ui/dialogs/fb/FbLoadingDialog.h"

namespace client::ui::dialogs::fbnag {

void FbNagDialog::initialise() {
    // createAccount dereferences Core::userData, so leaving local mode is not enough: without the
    // data the player gets the reasons.
    const bool isConnected = !Core::localMode && Core::userData;
    initTitleDialog(isConnected ? createAccount() : createReasons(), "FACEBOOK CONNECT",
                    page("settings.SettingsFacebookA"));
    setCloseEnabled(_allowClose);
    if (_allowClose) enableDefaultClose();
}

std::shared_ptr<UIVBox> FbNagDialog::createAccount() {
    // The name is the player's own text, so its markup is escaped before it becomes part of the
    // label.
    const std::string name = base::text::escapeMarkup(Core::userData->getFbData().getFullName());
    // A name that is the word "null" counts as missing, like an empty one, and gives the sentence
    // without a name.
    const std::string account = name.empty() || name == "null"
                                    ? local("You are logged in with Facebook")
                                    : Core::localString->loadString("You are logged in as {name}", name, "{name}");
    return column(16, {themeHelper().picture("dialogs.Devices"), text(account, Gui::commonStyleHelper->STYLE_LARGE),
                       button(local("Logout"), [] { Core::app->logout(); })});
}

std::shared_ptr<UIVBox> FbNagDialog::createReasons() {
    const auto reasons = column(6, {});
    reasons->setAlignH(UIObject::LEFT);
    const auto add = [&](const std::string& reason) {
        reasons->addChild(text(reason, Gui::commonStyleHelper->STYLE_MEDIUM_LEFT));
    };
    // The three spaces after the line break set the second line under the words behind the dash.
    add(local("- Keep your coins and XP balance\n   synced between devices"));
    add(local("- Keep your balance safe when you\n   upgrade your phone"));
    if (RequestOutManager::isSharingEnabled()) {
        add(local("- Get free coins from your friends"));
        const PlayerData* const player = Core::userManager->currentPlayer();
        // There may be no current player. Prizes are mentioned only where sharing is enabled as
        // well.
        if (player && player->hasLegacyPrizes()) add(local("- Exchange prizes with friends"));
    }
    const auto connect = button(
        local("CONNECT"), [this] { connectH(); }, fb::FbConnectDialog::connectLook());
    const auto buttons = row(40, {connect, button(local("Later"), [this] { laterH(); })});
    return column(10, {heading(local("Why you should connect with Facebook:")),
                       row(16, {themeHelper().picture("dialogs.Devices"), reasons}), buttons});
}

void FbNagDialog::connectH() {
    const auto login = Dialog::open<fb::FbLoadingDialog>(Dialog::Turn::PRIORITY);
    // The login dialog itself owns this listener, so the restart does not depend on this dialog
    // still being there.
    login->signalSuccess.add(login.get(), &fb::FbLoadingDialog::restartIntoAccount);
}

void FbNagDialog::laterH() {
    signalLaterClicked.dispatch();
    close();
}

}  // namespace client::ui::dialogs::fbnag
