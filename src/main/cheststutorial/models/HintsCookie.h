#pragma once
#include "main/cheststutorial/models/ChestTutorialModel.h"
#include "zel/data/IPersistanceManager.h"

namespace client::cheststutorial::models {

// Which hints a player has seen stays on his device.
struct HintsCookie {
    static void load(ChestTutorialModel& model,
                     zel::data::IPersistanceManager& store);  // hints that are new are unseen
    static void save(const ChestTutorialModel& model, zel::data::IPersistanceManager& store);
};

}  // namespace client::cheststutorial::models
