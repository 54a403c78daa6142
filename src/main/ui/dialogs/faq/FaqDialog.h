#pragma once
#include "main/ui/dialogs/WebViewUI.h"
#include "main/ui/dialogs/faq/IFaqDialog.h"
#include "main/ui/dialogs/titledialog/TitleDialog.h"

namespace client::ui::dialogs::faq {

// The server's help page. One of its links leads to the report of a problem, all others out of the game.
class FaqDialog : public TitleDialog, public IFaqDialog {
public:
    void initialise() override;
    void resizeH() override;

    platform::web::WebView& webView() const { return _page->view(); }

private:
    void endOpen() override;
    void locationH(const std::string& url);

    const std::shared_ptr<WebViewUI> _page = create<WebViewUI>();
    platform::Timer _showPage;
};

}  // namespace client::ui::dialogs::faq
