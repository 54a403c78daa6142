/*
 * Covers a picker with a plea for the Facebook friend list and dispatches signalSuccess once that
 * permission is there. The button asks for it within the running session, or opens a login first
 * if there is no usable one. Both ways end in answeredH, which looks up the permission itself
 * instead of going by the kind of answer.
 */
#include "main/ui/dialogs/invite/PermissionsOverlay.h"

#include "main/Core.h"
#include "main/Dialog.h"
#include "main/data/UserData.h"
#include "main/ui/FontCore.h"
#include "main/ui/Palette.h"
#include "main/ui/UIHelper.h"
#include "main/ui/dialogs/fb/FbLoadingDialog.h"
#include "zel/fb/FbNxManager.h"

namespace client::ui::dialogs::invite {

using zel::fb::FbNxManager;

PermissionsOverlay::PermissionsOverlay(const IThemeHelper& theme, const std::shared_ptr<TextureGroup>& textureGroup) {
    constexpr double TEXT_WIDTH = 480;
    constexpr double WELL_SLICE = 14;
    // The name of the application is a localized string of its own, so it is put in after the
    // message has been loaded by its unchanged key.
    const std::string message = base::text::replaceAll(
        Core::localString->load("{ApplicationName} requires access to your Facebook friend list for this feature."),
        "{ApplicationName}", Core::localString->load("ApplicationName"));
    const auto text = create<UIText>(textureGroup);
    text->setMultiline(true, true, TEXT_WIDTH);
    UIHelper::setup(TextStyle(FontCore::razevudEzar, 18, Palette::CREAM), message, text.get());
    _button = theme.button(textureGroup, Core::localString->load("OK"), {.mode = DefaultButtonModes::SOCIAL});
    const auto question = with(create<UIVBox>(), {theme.picture("invite.Friends"), text, _button->getUI()});
    question->setGap(20);
    setFillMode();
    addChild(theme.nineSlice("dialogs.Well", WELL_SLICE));
    addChild(question);
}

bool PermissionsOverlay::hasPermissions() {
    return Core::userData->getFbData().hasPermission(FbNxManager::PERMISSION_USER_FRIENDS);
}

void PermissionsOverlay::setUp() {
    UIBox::setUp();
    _button->signalClicked.add(this, &PermissionsOverlay::initiatePermissionRequest);
    Core::fb->signalPermissionRequestComplete.add(this, &PermissionsOverlay::answeredH);
}

// The permission can be requested directly only if the player has authenticated since the app
// started and the session is still valid. Otherwise he has to log in, and where login is disabled
// the press does nothing.
void PermissionsOverlay::initiatePermissionRequest() {
    if (Core::userData->getFbData().hasAuthedSinceAppStart() && Core::fb->isSessionValid()) {
        return Core::fb->requestPermission(FbNxManager::PERMISSION_USER_FRIENDS);
    }
    if (!Core::isFbLoginEnabled) return;
    const auto login = Dialog::open<fb::FbLoadingDialog>(Dialog::Turn::PRIORITY);
    // The uid is copied before the login, as Core::uid may be another by the time it succeeds. In
    // that case the game restarts into that account and the picker below hears nothing.
    login->signalSuccess.add(this, [this, uid = Core::uid](fb::FbLoadingDialog& dialog) {
        if (Core::uid != uid) return dialog.restartIntoAccount();  // somebody else has signed in
        answeredH();
    });
}

// After a refusal nothing is dispatched, so the overlay stays and its button can be pressed again.
void PermissionsOverlay::answeredH() {
    if (hasPermissions()) signalSuccess.dispatch();
}

}  // namespace client::ui::dialogs::invite
