/*
 * Adds a close button of the game's own when missesWayOut() is called, and from then on keeps a
 * strip free for it above the page.
 */
#include "main/externalnews/ExternalNewsDialog.h"

#include "main/Core.h"

namespace client::externalnews {

namespace {

constexpr double BUTTON_STRIP = 64;  // the page lies above all that the game draws

}  // namespace

void ExternalNewsDialog::missesWayOut() {
    _closeButton = themeHelper().getCloseButton(_textureGroup, {StyleContextTypes::DIALOG_FULLSCREEN});
    _closeButton->signalClicked.add(this, closing());
    _frame->addChild(_closeButton->getUI());
    resizeH();
}

void ExternalNewsDialog::resizeH() {
    WebPageDialog::resizeH();
    if (!_closeButton) return;
    _frame->setFixedSize(Core::screenWidth, Core::screenHeight);
    // On a screen 768 high the page gets 704, at the bottom.
    _page->setFixedSize(Core::screenWidth, Core::screenHeight - BUTTON_STRIP);
    _page->attachBottom();
}

}  // namespace client::externalnews
