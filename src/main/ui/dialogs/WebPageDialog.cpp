/*
 * Lays a web page over the whole screen and steers the game by the links it follows. initialise()
 * builds the frame, connects the page's signals and starts the load; the page turns visible a
 * short while after the dialog has opened. A page that loads without the closing link goes to
 * missesWayOut().
 */
#include "main/ui/dialogs/WebPageDialog.h"

#include "main/Core.h"
#include "main/app/events/AppEvent.h"
#include "platform/web/Browser.h"

namespace client::ui::dialogs {

using app::events::AppEvent;

namespace {

constexpr std::string_view CLOSING_LINK = "smartLink=closeWebView";

}  // namespace

void WebPageDialog::initialise() {
    themeHelper().createBackground(*_frame, {StyleContextTypes::DIALOG_FULLSCREEN});
    themeHelper().createBorder(*_frame, {StyleContextTypes::DIALOG_FULLSCREEN});
    _frame->addChild(_page);
    initialisePopup(_frame, false);
    resizeH();

    // Connected before loadURL(), so that an early answer finds its handlers.
    webView().signalLocationChanging.add(this, &WebPageDialog::locationH);
    webView().signalLoaded.add(this, &WebPageDialog::loadedH);
    webView().signalError.add(this, closing());
    webView().loadURL(_url);
}

void WebPageDialog::resizeH() {
    _page->setFixedSize(Core::screenWidth, Core::screenHeight);
}

void WebPageDialog::endOpen() {
    _showPage.once(WebViewUI::SHOW_DELAY, [this] { showWhileOnTop(_page); });
    PopupDialog::endOpen();
}

void WebPageDialog::loadedH() {
    if (!webView().findLink(CLOSING_LINK)) missesWayOut();
}

void WebPageDialog::locationH(const std::string& url) {
    Log::debug(this, "WebViewLocationChanged location:" + url);
    // Matched anywhere in the address, so other parameters may stand around it. The closing link
    // wins if an address holds both.
    if (url.find(CLOSING_LINK) != std::string::npos) {
        close();
    } else if (url.find("smartLink=refuseConditions") != std::string::npos) {
        Core::eventBus->dispatchEvent(AppEvent(AppEvent::GDPR_FORGET_ME));
    } else {
        platform::web::Browser::openPage(url);
    }
}

}  // namespace client::ui::dialogs
