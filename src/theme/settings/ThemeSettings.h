#pragma once
#include "Vocabulary.h"

namespace theme::settings {

// What makes this product out of the application.
struct ThemeSettings {
    // Of the start-up splash, in pixels of its picture.
    static constexpr double LOADING_BAR_VERTICAL_OFFSET = 1155;
    static constexpr double LOADING_TEXT_VERTICAL_OFFSET = 1190;
    static constexpr double LOADING_TEXT_HORIZONTAL_OFFSET = -150;

    std::string themeName = "velvetqueensapp";
    std::string packageName = "app.velvetqueensapp";  // on the store
    std::string pushSenderKey = "480275913064";       // by which the push service knows it
    std::string appName = "Velvet Queens Dovadu";
    std::string cacheStorageName = "velvetqueensapp";
    std::string cookieName = "velvetqueensapp";
    std::string defaultMachineSelectorFilterType = "MachineSelectorFilterTypes_FIVE_REEL";  // nobody reads this one
    // Switches that every product states; this application has one way of each.
    bool useLegacyLoadingDialog = false;
    bool showFTUEtutorialMachineArrows = false;
    bool showFTUEtutorialCollectCoinsArrow = true;
    bool higherBetsOnXPEnabled = false;
    int DFLT_MPP_MACHINE_ID = 66;  // its prize packs' prices are everybody's default
};

}  // namespace theme::settings
