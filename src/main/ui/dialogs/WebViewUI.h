#pragma once
#include "Vocabulary.h"
#include "platform/web/WebView.h"

namespace client::ui::dialogs {

// A web view in the layout, of the size that it is fixed to, with the game's lettering. It starts hidden.
// The arrow keys scroll it, and so the mouse's wheel.
class WebViewUI : public UIObject {
public:
    static constexpr auto SHOW_DELAY = 100ms;  // after its dialog has opened

    WebViewUI();

    platform::web::WebView& view() const { return *_view; }

    void setVisible(bool visible) override;
    void setFixedSize(double width, double height) override;

protected:
    void setUp() override;

private:
    void keyH(const platform::window::KeyEvent& key);

    const std::shared_ptr<platform::web::WebView> _view;
};

}  // namespace client::ui::dialogs
