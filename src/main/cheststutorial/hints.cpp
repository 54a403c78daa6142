/*
 * Builds the hint boxes and returns them as plain UIBox, so that callers need not know the view
 * classes.
 */
#include "main/cheststutorial/hints.h"

#include "main/cheststutorial/views/TutorialHintUI.h"

namespace client::cheststutorial {

std::shared_ptr<UIBox> createHint(const ChestTutorialUnStagedLocalHintsEnum& hint) {
    return create<TutorialHintUI>(hint);
}

std::shared_ptr<UIBox> createPrizeToggleHint() {
    return create<views::LegacyPrizeToggleTutorialUI>();
}

}  // namespace client::cheststutorial
