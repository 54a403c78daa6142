#pragma once
#include "Vocabulary.h"
#include "theme/factories/IThemeViewFactory.h"

namespace theme::factories {

// The application's own views, for what a product leaves as it is.
class AbstractThemeViewFactory : public IThemeViewFactory {
public:
    std::shared_ptr<client::background::IBgUIBox> createBGPanel() override;
    std::shared_ptr<client::ui::dialogs::logo::ILogoLoadingDialog> createLogoLoadingDialog() override;
    std::shared_ptr<client::ui::dialogs::hostwelcome::BaseHostWelcomeDialog> createHostWelcomeDialog() override;
};

}  // namespace theme::factories
