#pragma once
#include "main/cheststutorial/enums/ChestTutorialSoundEnum.h"
#include "main/cheststutorial/events/ChestTutorialUnStagedEvent.h"

namespace client::cheststutorial::enums {

// The hints that come once in a player's life, when he first meets a thing.
struct ChestTutorialUnStagedLocalHintsEnum {
    using Hint = ChestTutorialUnStagedLocalHintsEnum;
    using Type = events::ChestTutorialUnStagedEvent::Type;

    static const Hint GAME_ICON;
    static const Hint CARD_HEADER;
    static const Hint ANYCARD_HEADER;
    static const Hint LEADERBOARD_PROFILE;
    static const Hint LEADERBOARD_DAILY;
    static const Hint LEADERBOARD_INTRO;
    static const Hint HOME_BUTTON;
    static const std::array<const Hint*, 7> LIST;

    const char* nameID;  // as the settings store and the animation call it
    Type activateEventType;
    Type deactivateEventType;
    const ChestTutorialSoundEnum* line = nullptr;  // what the hostess says with it
};

}  // namespace client::cheststutorial::enums

using client::cheststutorial::enums::ChestTutorialUnStagedLocalHintsEnum;
