/*
 * Takes a winner event and, if the winner is the current user, adds the coins to his balance, sets
 * a flag on the ads model and opens the treasure chest dialog and then the share dialog. A win of
 * somebody else changes nothing.
 */
#pragma once
#include "main/ads/AdsModel.h"
#include "main/data/UserManager.h"
#include "main/jackpots/JackpotDialogs.h"
#include "main/jackpots/events/JackpotWinnerEvent.h"

namespace client::jackpots::commands {

// Books what the player himself has won, at once: the celebration may have to wait.
class JackpotWonCommand : public Command {
public:
    JackpotWonCommand(const events::JackpotWinnerEvent& event, const UserManager& users, ads::AdsModel& adverts)
        : _winner(event.winner), _users(users), _adverts(adverts) {}

    void execute() override {
        const UserData* const player = _users.currentUser();
        if (!player || player->getId() != _winner.userId) return;
        player->getPlayerData().getCoins()->add(static_cast<double>(_winner.coins));
        _adverts.isWayHomeSpared = true;
        Dialog::openTreasureChestDialog(_winner.coins);
        Dialog::openJackpotsShareDialog(_winner.coins, _winner.machineIdName);
    }

private:
    // A copy, so that the command does not need the event to live until execute() runs.
    const JackpotWinner _winner;
    const UserManager& _users;
    ads::AdsModel& _adverts;
};

}  // namespace client::jackpots::commands
