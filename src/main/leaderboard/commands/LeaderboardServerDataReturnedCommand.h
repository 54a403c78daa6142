/*
 * Declares the command that brings the model up to date from a reply. It works within execute
 * alone and sends no events.
 */
#pragma once
#include "main/leaderboard/models/LeaderBoardModel.h"
#include "main/net/ServerDataEvent.h"

namespace client::leaderboard::commands {

// Takes what any reply says of the tournament.
class LeaderboardServerDataReturnedCommand : public Command {
public:
    LeaderboardServerDataReturnedCommand(const net::ServerDataEvent& event, LeaderBoardModel& model)
        : _reply(event.data), _model(model) {}

    void execute() override;

private:
    void takeRows();

    const Value _reply;
    LeaderBoardModel& _model;
};

}  // namespace client::leaderboard::commands
