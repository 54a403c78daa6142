#pragma once
#include "Vocabulary.h"

namespace client::settings {

// Another game of the house, which the settings recommend.
struct InfoPanelCrossPromoVO {
    std::string name;  // its icon is "settings.NAME"
    std::string clickURL;
};

// What the server wants in the settings of this session.
struct SettingsModel {
    void reset() { *this = {}; }

    std::vector<InfoPanelCrossPromoVO> infoPanelCrossPromoApps;
};

}  // namespace client::settings
