#pragma once
#include "main/ui/dialogs/ChromeUIDialog.h"
#include "main/ui/dialogs/WebViewUI.h"

namespace client::ui::dialogs::debug {

// A page of facts about the build, the account, the connection and what is stored, as they were when it opened.
class DebugInfoDialog : public ChromeUIDialog {
public:
    void initialise() override;
    void resizeH() override;

    platform::web::WebView& webView() const { return _page->view(); }

protected:
    void endOpen() override;
    void startClose(bool animated = false) override;

private:
    const std::shared_ptr<WebViewUI> _page = create<WebViewUI>();
};

}  // namespace client::ui::dialogs::debug
