#pragma once
#include "Vocabulary.h"

namespace client::settings {

// Another game of the house, which the settings recommend.
struct InfoPanelCrossPromoVO {
    std::string name;  // its icon is "settings.NAME"
    std::string clickURL;
};

// What the settings know in this session. The flags only mirror the last switch: the settings store is the authority.
struct SettingsModel {
    static constexpr double TOGGLE_SOUND_FADE_DURATION = 0.3;  // seconds

    void reset() { *this = {}; }

    std::vector<InfoPanelCrossPromoVO> infoPanelCrossPromoApps;
    bool sfxEnabled = true;
    bool musicEnabled = true;
    bool voiceEnabled = true;
};

}  // namespace client::settings
