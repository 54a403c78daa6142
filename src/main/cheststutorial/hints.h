#pragma once
#include "main/cheststutorial/enums/ChestTutorialUnStagedLocalHintsEnum.h"

namespace client::cheststutorial {

// For the features whose things the tutorial points at. A hint shows itself when it is due; its finger ends where the
// box is attached.
std::shared_ptr<UIBox> createHint(const ChestTutorialUnStagedLocalHintsEnum& hint);
std::shared_ptr<UIBox> createPrizeToggleHint();  // the last step, beside the settings

}  // namespace client::cheststutorial
