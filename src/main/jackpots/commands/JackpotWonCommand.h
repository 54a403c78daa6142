#pragma once
#include "main/data/UserManager.h"
#include "main/jackpots/JackpotDialogs.h"
#include "main/jackpots/events/JackpotWinnerEvent.h"

namespace client::jackpots::commands {

// Books what the player himself has won, at once: the celebration may have to wait.
class JackpotWonCommand : public Command {
public:
    JackpotWonCommand(const events::JackpotWinnerEvent& event, const UserManager& users)
        : _winner(event.winner), _users(users) {}

    void execute() override {
        const UserData* const player = _users.currentUser();
        if (!player || player->getId() != _winner.userId) return;
        player->getPlayerData().getCoins()->add(static_cast<double>(_winner.coins));
        Dialog::openTreasureChestDialog(_winner.coins);
        Dialog::openJackpotsShareDialog(_winner.coins, _winner.machineIdName);
    }

private:
    const JackpotWinner _winner;
    const UserManager& _users;
};

}  // namespace client::jackpots::commands
