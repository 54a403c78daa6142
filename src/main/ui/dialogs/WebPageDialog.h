#pragma once
#include "main/ui/dialogs/PopupDialog.h"
#include "main/ui/dialogs/WebViewUI.h"

namespace client::ui::dialogs {

// A page of the server's over the whole screen. Its links steer the game: one closes it, one refuses the conditions,
// and all others lead out of the game. A page that fails closes by itself.
class WebPageDialog : public PopupDialog {
public:
    explicit WebPageDialog(std::string url) : _url(std::move(url)) {}

    void initialise() override;
    void resizeH() override;

    platform::web::WebView& webView() const { return _page->view(); }

protected:
    void endOpen() override;
    // What a proxy or a broken server sends in the page's place would hold the player for ever.
    virtual void missesWayOut() { close(); }

    const std::shared_ptr<UIBox> _frame = create<UIBox>();
    const std::shared_ptr<WebViewUI> _page = create<WebViewUI>();

private:
    void loadedH();
    void locationH(const std::string& url);

    const std::string _url;
    platform::Timer _showPage;
};

}  // namespace client::ui::dialogs
