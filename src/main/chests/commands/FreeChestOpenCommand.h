/*
 * Keeps what the free box request needs until its answer: execute() sends it, and either
 * repliedH() or failedH() finishes the job. The model, helpers, request manager and event bus are
 * held by reference, so they have to outlive the wait for the server.
 */
#pragma once
#include "main/chests/events/FreeChestEvent.h"
#include "main/chests/helpers/ChestLootItemHelpers.h"
#include "main/chests/models/FreeChestsModel.h"
#include "main/net/AskingCommand.h"

namespace client::chests::commands {

// Opens the free box.
class FreeChestOpenCommand : public AskingCommand {
public:
    FreeChestOpenCommand(FreeChestsModel& model, const ChestLootItemHelpers& helpers, GameRequestManager& requests,
                         EventDispatcher& eventBus, Context& context)
        : AskingCommand(context), _model(model), _helpers(helpers), _requests(requests), _eventBus(eventBus) {}

    void execute() override;

private:
    void repliedH(const Value& reply) override;
    void failedH(const Value& error) override;

    FreeChestsModel& _model;
    const ChestLootItemHelpers& _helpers;
    GameRequestManager& _requests;
    EventDispatcher& _eventBus;
};

}  // namespace client::chests::commands
