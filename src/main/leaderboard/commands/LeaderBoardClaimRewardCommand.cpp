/*
 * Settles the player's tournament result with the server and shows what he has won. execute picks
 * the request by whether there is a reward, and the reply comes back through repliedH. A reward
 * that still stands goes through showPlaceReward and then showPoolReward, each of which opens a
 * dialog only if it finds coins or gems. If both do, the second dialog waits until the first
 * reward has been collected.
 */
#include "main/leaderboard/commands/LeaderBoardClaimRewardCommand.h"

#include "main/Core.h"
#include "main/chests/enums/ChestTypes.h"
#include "main/data/PlayerData.h"
#include "main/data/Record.h"
#include "main/leaderboard/helpers/LeaderBoardDataHelper.h"
#include "main/quests/events/RewardDialogEvent.h"
#include "main/ui/dialogs/SystemDialogs.h"

namespace client::leaderboard::commands {

using quests::events::RewardDialogEvent;
using quests::events::RewardEvent;

namespace {

// The first places have titles of their own.
std::string titleOf(int rank, int ownTitles, const std::string& numbered, const std::string& other) {
    // Ranks from 1 to ownTitles get a numbered key, others the plain one, a rank of 0 included.
    // With ownTitles 10, rank 7 gives "leaderboard.TournamentRewards7" and rank 11 gives
    // "leaderboard.LeaderBoardRewardTitle".
    return "leaderboard." + (rank >= 1 && rank <= ownTitles ? numbered + std::to_string(rank) : other);
}

}  // namespace

// A day that ends takes the result away while he still reads it: then the server tells him that he is too late.
void LeaderBoardClaimRewardCommand::execute() {
    const PlayerData* const player = _users.currentPlayer();
    // The event's promise counts first, because the stored result may have been cleared by the end
    // of the period in the meantime.
    const bool hasReward = _event.promisedReward || (player && LeaderBoardDataHelper::hasReward(player->lbr()));
    await(_requests.send(hasReward ? "claimTieredLeaderboardReward" : "markTieredLeaderboardLossMessageAsRead"),
          "Error claiming leaderboard reward. Reason: ");
}

void LeaderBoardClaimRewardCommand::repliedH(const Value& reply) {
    const Value& reward = reply["reward"];
    if (reward.isNull() || reward["expired"].toBool()) {
        Log::debug(this, "claimTieredLeaderboardReward EXPIRED");
        const std::string reason = reward["msg"].text();
        Dialog::openAlert(reason.empty() ? Core::localString->load("Reward expired") : reason, "OK", true);
        return;
    }
    showPlaceReward(reward);
}

// One after the other, so that each counts from the balance that the last one has left.
void LeaderBoardClaimRewardCommand::showPlaceReward(const Value& reward) {
    const RewardLootVO loot{.chestType = std::string(ChestTypes::GOLDEN),
                            .coinsAmount = reward["cr"].whole(),
                            .gemsAmount = data::toInt(reward["gems"])};
    // With no dialog there would be no collected event to wait for, so the pool reward follows at
    // once. Gems alone are enough for a dialog: 0 coins and 5 gems go on below.
    if (loot.coinsAmount <= 0 && loot.gemsAmount <= 0) return showPoolReward(reward);
    _context.detain(*this);
    // The listener is in place before the dialog is asked for, so it can't miss the answer. It
    // captures a copy of reward, since the reference need not outlive the reply.
    _eventBus.add(RewardEvent::TOURNAMENT_REWARD_COLLECTED, this, [this, reward] {
        const Hold hold(*this);
        _context.release(*this);
        showPoolReward(reward);
    });
    _eventBus.dispatchEvent(
        RewardDialogEvent(loot, titleOf(data::toInt(reward["rank"]), 10, "TournamentRewards", "LeaderBoardRewardTitle"),
                          RewardEvent::TOURNAMENT_REWARD_COLLECTED));
}

void LeaderBoardClaimRewardCommand::showPoolReward(const Value& reward) {
    const RewardLootVO loot{.coinsAmount = reward["pp_cr"].whole(), .gemsAmount = data::toInt(reward["pp_gems"])};
    if (loot.coinsAmount <= 0 && loot.gemsAmount <= 0) return;
    _eventBus.dispatchEvent(
        RewardDialogEvent(loot, titleOf(data::toInt(reward["rank"]), 3, "PrizePoolRewardTitle", "PrizePoolRewardTitle"),
                          RewardEvent::PRIZE_POOL_REWARD_COLLECTED));
}

}  // namespace client::leaderboard::commands
