#pragma once
#include "main/Core.h"
#include "main/app/RtAppMain.h"
#include "main/data/PlayerData.h"
#include "main/data/UserManager.h"
#include "main/net/GameRequestManager.h"
#include "rigwork/Context.h"

namespace client::deepcut::commands {

// Has the server move the player to the other prize system, and starts the game again with what it then says.
class LegacyPrizeSystemToggleCommand : public Command {
public:
    LegacyPrizeSystemToggleCommand(const UserManager& users, GameRequestManager& requests, Context& context)
        : _users(users), _requests(requests), _context(context) {}

    void execute() override {
        const int wanted =
            _users.currentPlayer()->hasLegacyPrizes() ? PlayerData::PRIZE_BOX_SYSTEM : PlayerData::LEGACY_PRIZE_SYSTEM;
        Log::debug(this, "Asking for the other prize system", "psc", wanted);
        _context.detain(*this);
        _requests.send("updatePref", {{"pref", "psc"}, {"value", wanted}})
            .then(this, [](const Value&) { Core::app->restart(true); })
            .otherwise(this, [this](const Value& error) {
                Log::debug(this, "The prize system stays: ", error);
                _context.release(*this);
            });
    }

private:
    const UserManager& _users;
    GameRequestManager& _requests;
    Context& _context;
};

}  // namespace client::deepcut::commands
