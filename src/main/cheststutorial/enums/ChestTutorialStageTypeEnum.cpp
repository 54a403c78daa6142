/*
 * Builds the table of the steps at compile time and points the public constants into it. A Stage
 * is the address of a row, so comparing two stages compares rows and not names. A new step needs a
 * row, a constant and, if every tutorial has it, a place in STAGES.
 */
#include "main/cheststutorial/enums/ChestTutorialStageTypeEnum.h"

namespace client::cheststutorial::enums {

namespace {

using Step = ChestTutorialStageTypeEnum;
using StepEvent = events::ChestStagedTutorialEvent;

constexpr Step STEPS[] = {
    {"machinepick", StepEvent::STAGE_MACHINEPICK_ACTIVATE},
    {"welcome", StepEvent::STAGE_WELCOME_ACTIVATE},
    {"gotBox", StepEvent::STAGE_GOTBOX_ACTIVATE},
    {"bakingBox", StepEvent::STAGE_BAKINGBOX_ACTIVATE},
    {"gotPrizes", StepEvent::STAGE_GOTPRIZES_ACTIVATE},
    {"introducingCard", StepEvent::STAGE_INTRODUCINGCARD_ACTIVATE},
    {"introducingPrize", StepEvent::STAGE_INTRODUCINGPRIZE_ACTIVATE},
    {"infoButton", StepEvent::STAGE_INFOSTEP_ACTIVATE},
    {"legacyPrizeToggle", StepEvent::STAGE_LEGACYTOGGLE_ACTIVATE},
};

// Searching a built-in array gives a plain pointer to the row, which is just what Stage is.
consteval Step::Stage stepNamed(std::string_view name) {
    return std::ranges::find(STEPS, name, &Step::name);
}

}  // namespace

constexpr Step::Stage Step::MACHINEPICK = stepNamed("machinepick");
constexpr Step::Stage Step::WELCOME = stepNamed("welcome");
constexpr Step::Stage Step::GOTBOX = stepNamed("gotBox");
constexpr Step::Stage Step::BAKINGBOX = stepNamed("bakingBox");
constexpr Step::Stage Step::GOTPRIZES = stepNamed("gotPrizes");
constexpr Step::Stage Step::INTRODUCINGCARD = stepNamed("introducingCard");
constexpr Step::Stage Step::INTRODUCINGPRIZE = stepNamed("introducingPrize");
constexpr Step::Stage Step::INFOBUTTON = stepNamed("infoButton");
constexpr Step::Stage Step::LEGACY_PRIZE_TOGGLE = stepNamed("legacyPrizeToggle");

// Stands after the constants, because a constexpr array can only be built from values already set.
constexpr std::array<Step::Stage, 7> Step::STAGES{WELCOME,         GOTBOX,           BAKINGBOX, GOTPRIZES,
                                                  INTRODUCINGCARD, INTRODUCINGPRIZE, INFOBUTTON};

}  // namespace client::cheststutorial::enums
