#pragma once
#include "main/cheststutorial/enums/ChestTutorialUnStagedLocalHintsEnum.h"
#include "main/cheststutorial/views/BaseTutorialUI.h"

namespace client::cheststutorial::views {

// A one-off hint at the place that it is about, which brings it along. Its finger ends where the box is attached.
class TutorialHintUI : public BaseTutorialUI {
public:
    explicit TutorialHintUI(const ChestTutorialUnStagedLocalHintsEnum& hint) : hint(hint) {}

    const ChestTutorialUnStagedLocalHintsEnum& hint;
};

// The last step of the tutorial, beside the settings.
class LegacyPrizeToggleTutorialUI : public BaseTutorialUI {};

}  // namespace client::cheststutorial::views

using client::cheststutorial::views::TutorialHintUI;
