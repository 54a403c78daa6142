/*
 * Declares the request for one board, which spans two moments: execute sends it, and repliedH
 * takes the answer later. The waiting and the error text are left to AskingCommand.
 */
#pragma once
#include "main/leaderboard/events/LeaderBoardFilterEvent.h"
#include "main/leaderboard/models/LeaderBoardModel.h"
#include "main/net/AskingCommand.h"
#include "main/net/ServerManager.h"

namespace client::leaderboard::commands {

// Fetches the board that the player wants to see, while he waits.
class LeaderBoardRequestLeadersCommand : public AskingCommand {
public:
    LeaderBoardRequestLeadersCommand(const events::LeaderBoardFilterEvent& event, LeaderBoardModel& model,
                                     ServerManager& server, EventDispatcher& eventBus, Context& context)
        : AskingCommand(context), _type(event.leaderBoardType), _model(model), _server(server), _eventBus(eventBus) {}

    void execute() override;

private:
    void repliedH(const Value& reply) override;
    void takeBoard(const Value& reply);
    void askForPictures() const;

    // Copied out of the event, because repliedH, takeBoard and askForPictures need it after
    // execute has returned, when the event may be gone.
    const LeaderBoardTypesEnum _type;
    LeaderBoardModel& _model;
    ServerManager& _server;
    EventDispatcher& _eventBus;
};

}  // namespace client::leaderboard::commands
