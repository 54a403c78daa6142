#pragma once
#include "main/Core.h"
#include "main/ui/dialogs/ChromeUIDialog.h"
#include "platform/window/NativeStage.h"

namespace client::rateapp {

// Stands until the player has gone to the store. The button is for whom no store's page has opened.
class RateAppStoreOpeningDialog : public ChromeUIDialog {
public:
    void initialise() override {
        const std::string notice = local("Opening App Store page for you so you can give a rating and review......");
        initialiseChrome(column(16, {text(notice, 19, CREAM, 420), mainButton(local("OK"), closing())}),
                         {.hasCloseButton = false, .emblem = "Star"});
        Core::stage->signalDeactivate.add(this, [this] { close(); });
    }
};

}  // namespace client::rateapp
