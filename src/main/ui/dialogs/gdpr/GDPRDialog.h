#pragma once
#include "main/ui/dialogs/PopupDialog.h"
#include "main/ui/dialogs/WebViewUI.h"

namespace client::ui::dialogs::gdpr {

// The server's page on privacy, over the whole screen. Only its link closes it, or a page that fails or has none.
class GDPRDialog : public PopupDialog {
public:
    explicit GDPRDialog(std::string url) : _url(std::move(url)) {}

    void initialise() override;
    void resizeH() override;

    platform::web::WebView& webView() const { return _page->view(); }

private:
    void endOpen() override;
    void loadedH();
    void locationH(const std::string& url);

    const std::string _url;
    const std::shared_ptr<WebViewUI> _page = create<WebViewUI>();
    platform::Timer _showPage;
};

}  // namespace client::ui::dialogs::gdpr
