#pragma once
#include "main/data/UserManager.h"
#include "main/leaderboard/events/LeaderBoardResultsEvent.h"
#include "main/net/AskingCommand.h"

namespace client::leaderboard::commands {

// The player has read his result: he is paid what it holds, or the server forgets it.
class LeaderBoardClaimRewardCommand : public AskingCommand {
public:
    LeaderBoardClaimRewardCommand(const events::LeaderBoardResultsEvent& event, const UserManager& users,
                                  GameRequestManager& requests, EventDispatcher& eventBus, Context& context)
        : AskingCommand(context), _event(event), _users(users), _requests(requests), _eventBus(eventBus) {}

    void execute() override;

private:
    void repliedH(const Value& reply) override;
    void showPlaceReward(const Value& reward);
    void showPoolReward(const Value& reward);

    const events::LeaderBoardResultsEvent& _event;
    const UserManager& _users;
    GameRequestManager& _requests;
    EventDispatcher& _eventBus;
};

}  // namespace client::leaderboard::commands
