/*
 * Wraps a web view as a layout object and passes size, visibility and keys on to it. The view is
 * drawn through a native display object, which stays hidden until it is shown.
 */
#include "main/ui/dialogs/WebViewUI.h"

#include "main/Core.h"
#include "main/ui/FontCore.h"
#include "main/ui/Palette.h"
#include "platform/window/NativeStage.h"
#include "zel/gpustage/s2d/Native2d.h"

namespace client::ui::dialogs {

namespace {

constexpr double KEY_SCROLL = 40;

}  // namespace

WebViewUI::WebViewUI()
    : _view(create<platform::web::WebView>(platform::drawing::TextFormat{
          .font = FontCore::mainAppFont->getName(), .size = 16, .color = Palette::CREAM, .leading = 2})) {
    _display = create<zel::gpustage::s2d::Native2d>(_view);
    _display->setVisible(false);
}

void WebViewUI::setUp() {
    UIObject::setUp();
    Core::stage->signalKey.add(this, &WebViewUI::keyH);
}

void WebViewUI::keyH(const platform::window::KeyEvent& key) {
    // A hidden page must not scroll, and a key counts when pressed, not when released. From 100,
    // Up goes to 60 and Down to 140.
    if (!key.down || !_display->visible()) return;
    if (key.key == "Up") _view->scrollTo(_view->scroll() - KEY_SCROLL);
    if (key.key == "Down") _view->scrollTo(_view->scroll() + KEY_SCROLL);
}

void WebViewUI::setVisible(bool visible) {
    // Comes before the page shows, so that the rest of a double click on the game doesn't land on
    // it.
    if (visible) _view->ignoreSecondClick();
    UIObject::setVisible(visible);
}

void WebViewUI::setFixedSize(double width, double height) {
    _view->setViewPort(width, height);
    UIObject::setFixedSize(width, height);
}

}  // namespace client::ui::dialogs
