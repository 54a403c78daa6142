/*
 * Fills the model with the steps that are left. A card decides if there is one; otherwise only a
 * first-time user gets steps, all of them after MACHINEPICK. A run that finds a machine already
 * set changes nothing.
 */
#pragma once
#include "main/cheststutorial/models/ChestTutorialModel.h"
#include "main/data/UserManager.h"
#include "main/deepcut/model/DeepCutModel.h"
#include "main/quests/models/QuestsModel.h"

namespace client::cheststutorial::commands {

// Finds out from the player's cards which steps are left to him.
class ChestTutorialStartUpOnUpdateCommand : public Command {
public:
    ChestTutorialStartUpOnUpdateCommand(ChestTutorialModel& tutorial, const quests::models::QuestsModel& cards,
                                        const UserManager& users, const DeepCutModel& prizeSystems,
                                        EventDispatcher& eventBus)
        : _tutorial(tutorial), _cards(cards), _users(users), _prizeSystems(prizeSystems), _eventBus(eventBus) {}

    void execute() override;

private:
    // Returns whether a machine is set. The loop doesn't stop at a match, so of several fitting
    // cards the last one counts.
    bool takeCard();

    ChestTutorialModel& _tutorial;
    const quests::models::QuestsModel& _cards;
    const UserManager& _users;
    const DeepCutModel& _prizeSystems;
    EventDispatcher& _eventBus;
};

}  // namespace client::cheststutorial::commands
