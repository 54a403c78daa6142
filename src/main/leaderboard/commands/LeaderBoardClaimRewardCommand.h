#pragma once
#include "main/data/UserManager.h"
#include "main/net/GameRequestManager.h"
#include "rigwork/Context.h"

namespace client::leaderboard::commands {

// The player has read his result: he is paid what it holds, or the server forgets it.
class LeaderBoardClaimRewardCommand : public Command {
public:
    LeaderBoardClaimRewardCommand(const UserManager& users, GameRequestManager& requests, EventDispatcher& eventBus,
                                  Context& context)
        : _users(users), _requests(requests), _eventBus(eventBus), _context(context) {}

    void execute() override;

private:
    void claimedH(const Value& reply);
    void showPlaceReward(const Value& reward);
    void showPoolReward(const Value& reward);

    const UserManager& _users;
    GameRequestManager& _requests;
    EventDispatcher& _eventBus;
    Context& _context;
};

}  // namespace client::leaderboard::commands
