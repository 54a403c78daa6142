#include "theme/factories/AbstractThemeViewFactory.h"

#include "main/background/AbstractBgUIBox.h"
#include "main/ui/dialogs/hostwelcome/BaseHostWelcomeDialog.h"
#include "main/ui/dialogs/logo/AbstractLogoLoadingDialog.h"

namespace theme::factories {

std::shared_ptr<client::background::IBgUIBox> AbstractThemeViewFactory::createBGPanel() {
    return create<client::background::AbstractBgUIBox>();
}

std::shared_ptr<client::ui::dialogs::logo::ILogoLoadingDialog> AbstractThemeViewFactory::createLogoLoadingDialog() {
    return create<client::ui::dialogs::logo::AbstractLogoLoadingDialog>();
}

std::shared_ptr<client::ui::dialogs::hostwelcome::BaseHostWelcomeDialog>
AbstractThemeViewFactory::createHostWelcomeDialog() {
    return base::create<client::ui::dialogs::hostwelcome::BaseHostWelcomeDialog>();
}

}  // namespace theme::factories
