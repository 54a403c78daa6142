#pragma once
#include "main/chests/events/FreeChestEvent.h"
#include "main/chests/helpers/ChestLootItemHelpers.h"
#include "main/chests/models/FreeChestsModel.h"
#include "main/net/GameRequestManager.h"

namespace client::chests::commands {

// Opens the free box.
class FreeChestOpenCommand : public Command {
public:
    FreeChestOpenCommand(FreeChestsModel& model, const ChestLootItemHelpers& helpers, GameRequestManager& requests,
                         EventDispatcher& eventBus, Context& context)
        : _model(model), _helpers(helpers), _requests(requests), _eventBus(eventBus), _context(context) {}

    void execute() override;

private:
    void repliedH(const Value& reply);
    void failedH(const Value& error);

    FreeChestsModel& _model;
    const ChestLootItemHelpers& _helpers;
    GameRequestManager& _requests;
    EventDispatcher& _eventBus;
    Context& _context;
};

}  // namespace client::chests::commands
