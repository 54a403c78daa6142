/*
 * Offers the social login on the full screen, with a picture beside the offer. connectH opens the
 * loading dialog and passes its success on with the profile. A failure opens the reasons dialog,
 * whose Later ends in playLocalH, just as the decline button does. With _fbOnly there is no
 * decline button and no handler for the failure, so a failed login leaves this dialog open for
 * another try.
 */
#include "main/ui/dialogs/fb/FbConnectDialog.h"

#include "main/Core.h"
#include "main/Dialog.h"
#include "main/Gui.h"
#include "main/ui/CommonStyleHelper.h"
#include "main/ui/dialogs/fb/FbLoadingDialog.h"
#include "main/ui/dialogs/fbnag/FbNagDialog.h"

namespace client::ui::dialogs::fb {

namespace {

constexpr double OFFER_WIDTH = 380;

}  // namespace

// Static, so that FbNagDialog can give its connect button the same look.
ButtonLook FbConnectDialog::connectLook() {
    return {.mode = DefaultButtonModes::SOCIAL,
            .contexts = {StyleContextTypes::HUD},
            .id = ButtonIDs::FB_CONNECT,
            .types = {SpecialisedButtonTypes::ICON_TEXT_FACEBOOK}};
}

void FbConnectDialog::initialise() {
    const auto offer = createOffer();
    offer->setFixedWidth(OFFER_WIDTH);
    _hostess = themeHelper().picture("dialogs.ZinniaA");
    initialiseChrome(row(10, {_hostess, offer}),
                     {.size = ChromeOptions::FULL_SCREEN, .hasCloseButton = false, .zooms = false});
    _hostess->attachBottom();
    _chromeUI->bringToTop(*_borderUI);
}

// Her picture ends at her waist: it stands on the frame. On a screen that was folded she leaves the room to the offer.
void FbConnectDialog::resizeH() {
    ChromeUIDialog::resizeH();
    // A picture 300 wide needs a screen of at least 300 + 380 = 680. On a narrower one it is
    // hidden, and the content moves left by half the picture's width, here 150.
    const bool hasRoom = _hostess->getWidth() + OFFER_WIDTH <= Core::screenWidth;
    _hostess->setVisible(hasRoom);
    _contentUI->setOffset(hasRoom ? 0 : -_hostess->getWidth() / 2, 0);
    _contentUI->setFixedHeight(getInnerBorderHeight());
}

std::shared_ptr<UIVBox> FbConnectDialog::createOffer() {
    const auto words = text(
        local(_fbOnly
                  ? "You will need to log into Facebook to continue playing."
                  : "Welcome back!\nConnect with Facebook to sync your progress and coins balance with this device"),
        Gui::commonStyleHelper->STYLE_STROKE_TEXT_CENTER_WHITE, OFFER_WIDTH);
    const auto decline = _fbOnly ? nullptr : button(local("No thanks"), [this] { playLocalH(); });
    const auto connect = button(
        local("CONNECT"), [this] { connectH(); }, connectLook());
    return column(_fbOnly ? 50 : 20, {themeHelper().picture("dialogs.HudLogoA"), words, row(24, {decline, connect})});
}

void FbConnectDialog::connectH() {
    const auto login = Dialog::open<FbLoadingDialog>(Dialog::Turn::PRIORITY);
    // The profile is read from the login dialog while its signal is being dispatched, and is
    // passed on before this dialog closes.
    login->signalSuccess.add(this, [this](const FbLoadingDialog& done) {
        signalFbSuccess.dispatch(done.getFbMeData());
        close();
    });
    if (!_fbOnly) login->signalFail.add(this, &FbConnectDialog::loginFailedH);
}

void FbConnectDialog::loginFailedH() {
    // The false takes away that dialog's close button, so the player has to choose. Its own
    // connect button starts a login that restarts the game and does not come back here.
    const auto reasons = Dialog::open<fbnag::FbNagDialog>(Dialog::Turn::PRIORITY, false);
    reasons->signalLaterClicked.add(this, &FbConnectDialog::playLocalH);
}

void FbConnectDialog::playLocalH() {
    signalLocalSuccess.dispatch();
    close();
}

}  // namespace client::ui::dialogs::fb
