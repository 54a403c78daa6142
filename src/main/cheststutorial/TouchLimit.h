#pragma once
#include "Vocabulary.h"

namespace client::cheststutorial {

// While the tutorial waits for one thing, the player can touch only that.
struct TouchLimit {
    static constexpr const char* FIRST_BOX = "ChestsPanel_FIRST_TILE";
    static constexpr const char* GOALS = "QuestsHUDGroup";
    static constexpr const char* GOALS_BUTTON = "QuestsHUDGroup_BUTTON_CONTAININER_ID";

    // By the ids of their containers. The settings and dialogs take touches all the same.
    static void set(std::vector<std::string> allowed);
    static void lift();  // what was dimmed is lit again
};

}  // namespace client::cheststutorial
