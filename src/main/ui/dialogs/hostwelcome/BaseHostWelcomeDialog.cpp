/*
 * Puts a welcome popup together step by step in _content and then hands it to initialisePopup.
 */
#include "main/ui/dialogs/hostwelcome/BaseHostWelcomeDialog.h"

namespace client::ui::dialogs::hostwelcome {

void BaseHostWelcomeDialog::initialise() {
    createUIChain();
    initialisePopup(_content);
}

void BaseHostWelcomeDialog::createUIChain() {
    // The order counts: _host and _okButtonBox have to exist before the transform steps that
    // follow them, and the background goes in first to lie behind the rest.
    createBackground();
    createHost();
    transformHost();
    createOkButton();
    transformOkButton();
    createTexts();
}

void BaseHostWelcomeDialog::createBackground() {
    _content->addChild(themeHelper().picture("dialogs.hostwelcome.Bg"));
}

void BaseHostWelcomeDialog::createHost() {
    _host = themeHelper().picture("dialogs.hostwelcome.Host");
    _content->addChild(_host);
}

void BaseHostWelcomeDialog::createOkButton() {
    _okButtonBox = row(0, {mainButton(local("OK"), [this] { onOkayClicked(); })});
    _content->addChild(_okButtonBox);
}

void BaseHostWelcomeDialog::onOkayClicked() {
    // Listeners hear of the click before the dialog starts to close.
    signalOk.dispatch();
    close();
}

}  // namespace client::ui::dialogs::hostwelcome
