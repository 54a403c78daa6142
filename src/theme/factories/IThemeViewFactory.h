#pragma once
#include "Vocabulary.h"

namespace client::background {
class IBgUIBox;
}
namespace client::ui::dialogs::hostwelcome {
class BaseHostWelcomeDialog;
}
namespace client::ui::dialogs::logo {
class ILogoLoadingDialog;
}

namespace theme::factories {

// Makes the few views that every product has in its own look, each anew.
class IThemeViewFactory {
public:
    virtual ~IThemeViewFactory() = default;

    virtual std::shared_ptr<client::background::IBgUIBox> createBGPanel() = 0;
    virtual std::shared_ptr<client::ui::dialogs::logo::ILogoLoadingDialog> createLogoLoadingDialog() = 0;
    virtual std::shared_ptr<client::ui::dialogs::hostwelcome::BaseHostWelcomeDialog> createHostWelcomeDialog() = 0;
};

}  // namespace theme::factories
