/*
 * Fills the screen with the server's privacy page and lets the page's links steer the dialog. A
 * load error closes it, and so does a page without the closing link. Of the links, one closes, one
 * reports a refusal, and the others open in the browser.
 */
#include "main/ui/dialogs/gdpr/GDPRDialog.h"

#include "main/Core.h"
#include "main/app/events/AppEvent.h"
#include "platform/web/Browser.h"

namespace client::ui::dialogs::gdpr {

using app::events::AppEvent;

namespace {

// Serves twice: loadedH looks for it to recognise the right page, and locationH to see that the
// player is done. It has to match the links the server writes.
constexpr std::string_view CLOSING_LINK = "smartLink=closeWebView";

}  // namespace

void GDPRDialog::initialise() {
    const auto content = create<UIBox>();
    themeHelper().createBackground(*content, {StyleContextTypes::DIALOG_FULLSCREEN});
    themeHelper().createBorder(*content, {StyleContextTypes::DIALOG_FULLSCREEN});
    content->addChild(_page);
    initialisePopup(content, false);
    // Gives the page its size before the load starts.
    resizeH();

    webView().signalLocationChanging.add(this, &GDPRDialog::locationH);
    webView().signalLoaded.add(this, &GDPRDialog::loadedH);
    webView().signalError.add(this, closing());
    webView().loadURL(_url);
}

void GDPRDialog::resizeH() {
    _page->setFixedSize(Core::screenWidth, Core::screenHeight);
}

void GDPRDialog::endOpen() {
    _showPage.once(WebViewUI::SHOW_DELAY_MS, [this] { showWhileOnTop(_page); });
    PopupDialog::endOpen();
}

// What a proxy or a broken server sends in the page's place would hold the player for ever.
void GDPRDialog::loadedH() {
    if (!webView().findLink(CLOSING_LINK)) close();
}

void GDPRDialog::locationH(const std::string& url) {
    Log::debug(this, "WebViewLocationChanged location:" + url);
    if (url.find(CLOSING_LINK) != std::string::npos) {
        close();
    } else if (url.find("smartLink=refuseConditions") != std::string::npos) {
        // The dialog stays open after a refusal; what follows is up to the event's listeners.
        Core::eventBus->dispatchEvent(AppEvent(AppEvent::GDPR_FORGET_ME));
    } else {
        platform::web::Browser::open(url);
    }
}

}  // namespace client::ui::dialogs::gdpr
