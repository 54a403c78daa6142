#pragma once
#include "main/cheststutorial/models/ChestTutorialModel.h"

namespace client::cheststutorial {

// For the features in which the tutorial's steps are taken: the player has taken `step`, so the next one starts; in the
// lobby, as soon as he is at a machine. If he is at another step, nothing does.
void moveOn(EventDispatcher& eventBus, const ChestTutorialModel& tutorial, ChestTutorialModel::Stage step);

}  // namespace client::cheststutorial
