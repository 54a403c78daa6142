#pragma once
#include "Vocabulary.h"

namespace client::chests::models {

// Whether the player wants boxes and achievements announced.
struct ChestSettingsModel {
    static constexpr std::string_view EVENTS_ENABLED_COOKIE_NAME = "CHESTEVENTS_ENABLED";

    bool eventsEnabled = true;
};

}  // namespace client::chests::models
