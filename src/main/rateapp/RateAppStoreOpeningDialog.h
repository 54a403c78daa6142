#pragma once
#include "main/ui/dialogs/ChromeUIDialog.h"

namespace client::rateapp {

// In the place of the store's page: where the game runs now there is no store.
class RateAppStoreOpeningDialog : public ChromeUIDialog {
public:
    void initialise() override {
        enableDefaultClose();
        const std::string thanks =
            local("Thank you!\nThere is no app store here, so your rating stays on this computer.");
        initialiseChrome(column(16, {text(thanks, 19, CREAM, 420), mainButton(local("OK"), closing())}),
                         {.hasCloseButton = false, .emblem = "Star"});
    }
};

}  // namespace client::rateapp
