#pragma once
#include "Vocabulary.h"
#include "main/cheststutorial/enums/ChestTutorialStageTypeEnum.h"

namespace client::cheststutorial::enums {
struct ChestTutorialSoundEnum;
}

namespace client::cheststutorial::models {

// Where a new player stands in the tutorial. It only holds values: features look here at the moment they act, and hide
// or lock themselves while steps remain.
struct ChestTutorialModel {
    using Stage = enums::ChestTutorialStageTypeEnum::Stage;

    static constexpr std::string_view UNSTAGED_LOCAL_HINTS_COOKIE_STR_NAME = "UNSTAGED_LOCAL_HINTS_COOKIE_STR_NAME";

    bool stagesActive() const { return stagesRemaining && !stagesRemaining->empty(); }
    Stage currentStage() const { return stagesActive() ? stagesRemaining->front() : nullptr; }
    // From his machine to his first opened box the player is led elsewhere than to his boxes and goals.
    bool leadsToFirstBox() const {
        using Stages = enums::ChestTutorialStageTypeEnum;
        const Stage step = currentStage();
        return step && (step == Stages::WELCOME || step == Stages::GOTBOX || step == Stages::BAKINGBOX);
    }
    // He is to touch something else, and SPIN would do nothing.
    bool leadsAwayFromSpin() const {
        using Stages = enums::ChestTutorialStageTypeEnum;
        const Stage step = currentStage();
        return transitionBetweenStages || (step && (step == Stages::GOTBOX || step == Stages::BAKINGBOX ||
                                                    step == Stages::GOTPRIZES || step == Stages::INFOBUTTON));
    }
    bool hasSeen(std::string_view hint) const {
        const auto found = unstagedLocalHints.find(hint);
        return found != unstagedLocalHints.end() && found->second;
    }

    bool enabled = false;
    std::optional<std::vector<Stage>> stagesRemaining;  // none: there is no tutorial; empty: it is finished
    int tutorialMachineID = -1;
    bool transitionBetweenStages = false;  // no spin starts meanwhile

    // The voice-over: its pack (no id: it stays silent), and the line asked for last.
    std::string assetSourceID;
    const enums::ChestTutorialSoundEnum* currentChestTutorialSoundEnum = nullptr;

    // One-off hints: which were ever seen, and which of the tournament's were started in this run.
    std::map<std::string, bool, std::less<>> unstagedLocalHints;
    bool lbTutorialActivated = false;
    bool lbDailyTutorialActivated = false;
};

}  // namespace client::cheststutorial::models

using client::cheststutorial::models::ChestTutorialModel;
