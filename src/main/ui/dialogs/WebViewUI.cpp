#include "main/ui/dialogs/WebViewUI.h"

#include "main/ui/FontCore.h"
#include "zel/gpustage/s2d/Native2d.h"

namespace client::ui::dialogs {

WebViewUI::WebViewUI()
    : _view(create<platform::web::WebView>(platform::drawing::TextFormat{
          .font = FontCore::mainAppFont->getName(), .size = 16, .color = 0xFFF4DC, .leading = 2})) {
    _display = create<zel::gpustage::s2d::Native2d>(_view);
    _display->setVisible(false);
}

void WebViewUI::setFixedSize(double width, double height) {
    _view->setViewPort(width, height);
    UIObject::setFixedSize(width, height);
}

}  // namespace client::ui::dialogs
