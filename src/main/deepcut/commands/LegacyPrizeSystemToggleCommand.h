#pragma once
#include "main/Core.h"
#include "main/app/RtAppMain.h"
#include "main/data/PlayerData.h"
#include "main/data/UserManager.h"
#include "main/net/AskingCommand.h"

namespace client::deepcut::commands {

// Has the server move the player to the other prize system, and starts the game again with what it then says.
class LegacyPrizeSystemToggleCommand : public AskingCommand {
public:
    LegacyPrizeSystemToggleCommand(const UserManager& users, GameRequestManager& requests, Context& context)
        : AskingCommand(context), _users(users), _requests(requests) {}

    void execute() override {
        const int wanted =
            _users.currentPlayer()->hasLegacyPrizes() ? PlayerData::PRIZE_BOX_SYSTEM : PlayerData::LEGACY_PRIZE_SYSTEM;
        Log::debug(this, "Asking for the other prize system", "psc", wanted);
        await(_requests.send("updatePref", {{"pref", "psc"}, {"value", wanted}}));
    }

private:
    void repliedH(const Value&) override { Core::app->restart(true); }

    const UserManager& _users;
    GameRequestManager& _requests;
};

}  // namespace client::deepcut::commands
