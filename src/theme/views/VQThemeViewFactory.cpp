#include "theme/views/VQThemeViewFactory.h"

#include "theme/views/VQBgUIBox.h"
#include "theme/views/VQLogoLoadingDialog.h"

namespace theme::views {

std::shared_ptr<client::background::IBgUIBox> VQThemeViewFactory::createBGPanel() {
    return create<VQBgUIBox>();
}

std::shared_ptr<client::ui::dialogs::logo::ILogoLoadingDialog> VQThemeViewFactory::createLogoLoadingDialog() {
    return create<VQLogoLoadingDialog>();
}

}  // namespace theme::views
