/*
 * Shows the help page in a web view inside a framed title dialog. initialise builds the frame and
 * starts the load, endOpen reveals the page after a delay, and locationH decides where a link
 * leads.
 */
#include "main/ui/dialogs/faq/FaqDialog.h"

#include "main/Core.h"
#include "main/ui/dialogs/SystemDialogs.h"
#include "platform/web/Browser.h"

namespace client::ui::dialogs::faq {

namespace {

constexpr double WELL_SLICE = 14;
constexpr double WELL_EDGE = 3;
constexpr double TITLE_AND_FOOT = 100;

}  // namespace

void FaqDialog::initialise() {
    enableDefaultClose();
    const auto frame = with(create<UIBox>(), {_page});
    frame->setPadding(WELL_EDGE);
    initTitleDialog(with(create<UIBox>(), {themeHelper().nineSlice("dialogs.Well", WELL_SLICE), frame}), "FAQ",
                    page("settings.SettingsQuestionA"));

    const std::string url = Core::getFaqURL();
    Log::debug(this, "FAQ URL: " + url);
    // Both handlers are attached before loadURL, so that an early event of the load finds them.
    webView().signalLocationChanging.add(this, &FaqDialog::locationH);
    // The error text goes into the same web view, so the dialog stays open until the player closes
    // it.
    webView().signalError.add(
        this, [this] { webView().loadString("<p align=\"center\">" + local("Error contacting the server") + "</p>"); });
    webView().loadURL(url);
}

void FaqDialog::resizeH() {
    TitleDialog::resizeH();
    // The title and the foot take 100 of the height: a screen 600 high leaves 500 for the page.
    _page->setFixedSize(getMaxInnerConentWidth(), Core::screenHeight - TITLE_AND_FOOT);
}

void FaqDialog::endOpen() {
    _showPage.once(WebViewUI::SHOW_DELAY, [this] { showWhileOnTop(_page); });
    TitleDialog::endOpen();
}

void FaqDialog::locationH(const std::string& url) {
    if (url.find("smartLink=ReportProblem") == std::string::npos) return platform::web::Browser::open(url);
    close();
    Dialog::openErrorReport();
}

}  // namespace client::ui::dialogs::faq
