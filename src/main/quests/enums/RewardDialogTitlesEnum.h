#pragma once

namespace client::quests::enums {

// The pictures of the titles of a RewardDialog.
struct RewardDialogTitlesEnum {
    static constexpr const char* QUEST_REWARD = "quests.CardRewardTitle";
};

}  // namespace client::quests::enums
