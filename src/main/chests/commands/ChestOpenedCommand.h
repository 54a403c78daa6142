#pragma once
#include "main/chests/events/PurchaseChestEvent.h"
#include "main/chests/helpers/ChestLootItemHelpers.h"
#include "main/chests/models/ChestsModel.h"

namespace client::chests::commands {

// The server has opened a box: what it cost is gone, and what was in it is to be shown.
class ChestOpenedCommand : public Command {
public:
    ChestOpenedCommand(const events::PurchaseChestEvent& event, const ChestLootItemHelpers& helpers,
                       const ChestsModel& model, const UserManager& users, EventDispatcher& eventBus)
        : _event(event), _helpers(helpers), _model(model), _users(users), _eventBus(eventBus) {}

    void execute() override;

private:
    void report(const RewardLootVO& loot) const;

    const events::PurchaseChestEvent& _event;
    const ChestLootItemHelpers& _helpers;
    const ChestsModel& _model;
    const UserManager& _users;
    EventDispatcher& _eventBus;
};

}  // namespace client::chests::commands
