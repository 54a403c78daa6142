/*
 * Turns the winners' records into one JackpotWinnerEvent each, leaving out those of unknown
 * machines. Winners without a profile to fetch are announced at once. The others wait in _late
 * while their users are loaded with a single call, and are announced when it ends, well or badly.
 */
#include "main/jackpots/commands/JackpotWinnersDataReturnedCommand.h"

#include "main/fb/GameFbManager.h"
#include "rigwork/Context.h"

namespace client::jackpots::commands {

void JackpotWinnersDataReturnedCommand::execute() {
    Log::debug(this, "Handling Jackpot Winners: ", _winners);
    std::vector<UserData*> unknown;
    for (const Value& record : _winners.items()) {
        const JackpotWinner winner{.coins = record["win_amount"].whole(),
                                   .userId = record["uid"].text(),
                                   .machineIdName = _helpers.getMachineId(record["machine_id"]),
                                   .winnerName = record["winner_name"].text()};
        if (winner.machineIdName.empty()) continue;
        if (hasProfile(record)) {
            unknown.push_back(&_users.getUserData(winner.userId));
            _late.push_back(winner);
        } else {
            announce(winner);
        }
    }
    if (unknown.empty()) return;
    // The callbacks use this and _late, possibly after execute() has returned, so the command must
    // be held until announceLate() releases it.
    _context.detain(*this);
    Log::debug(this, "Loading winner's facebook data..");
    _profiles.loadUsers(unknown)
        .then(this,
              [this](bool) {
                  Log::debug(this, "Facebook users loaded");
                  announceLate();
              })
        .otherwise(this, [this](const Value&) {
            // A failed load only costs the profiles; the winners are announced all the same.
            Log::warn(this, "There was a problem loading facebook users.");
            announceLate();
        });
}

// True only for a record marked is_fb, with a connection, a current user, and a winner other than
// that user. The player's own win is therefore announced without waiting.
bool JackpotWinnersDataReturnedCommand::hasProfile(const Value& record) const {
    const UserData* const player = _users.currentUser();
    return record["is_fb"].toBool() && GameFbManager::isFBConnected() && player &&
           player->getId() != record["uid"].text();
}

void JackpotWinnersDataReturnedCommand::announceLate() {
    for (const JackpotWinner& winner : _late) announce(winner);
    // Must stay last: once released, the command may be gone, so nothing after this may touch its
    // members.
    _context.release(*this);
}

void JackpotWinnersDataReturnedCommand::announce(const JackpotWinner& winner) {
    Log::debug(this, "New Jackpot Winner: ", winner.winnerName);
    _eventBus.dispatchEvent(events::JackpotWinnerEvent(winner));
}

}  // namespace client::jackpots::commands
