/*
 * Keeps the player's place in the tournament in step with the rows. setTieredLeadBoard finds his
 * own row by Core::naid and takes rank, tier name and stage from it, while setPeriod and reset
 * clear what is out of date.
 */
#include "main/leaderboard/models/LeaderBoardModel.h"

#include "main/Core.h"

namespace client::leaderboard::models {

void LeaderBoardModel::reset() {
    const bool hasOpened = hasLeadersAutoOpened;
    *this = {};
    hasLeadersAutoOpened = hasOpened;
}

void LeaderBoardModel::setTieredLeadBoard(LeaderBoardRows rows) {
    _tieredLeadBoard = std::move(rows);
    _leaderBoardType = {};
    const auto own = std::ranges::find(_tieredLeadBoard, Core::naid, &LeaderBoardItemVO::naid);
    if (own == _tieredLeadBoard.end()) return;
    if (const auto* const type = LeaderBoardTierTypesEnum::getTypeById(own->tier)) _leaderBoardType = type->name;
    // The rows must come in order of rank: index 2 gives rank 3.
    _rank = static_cast<int>(own - _tieredLeadBoard.begin()) + 1;
    setStage(own->tier, base::number::toInt32(own->stage));
}

void LeaderBoardModel::resetTieredLeadBoard() {
    // Set here, because without an own row setTieredLeadBoard leaves the rank alone.
    _rank = NO_RANK;
    setTieredLeadBoard({});
}

// What the board has told of this stage stays true.
void LeaderBoardModel::setStage(std::string_view tierId, int stage) {
    const auto* const type = LeaderBoardTierTypesEnum::getTypeById(tierId);
    if (!type || (type == tier.type && stage == tier.curStage)) return;
    // The prize pool and perks of the stage before go back to their defaults.
    tier = {.type = type, .curStage = stage};
}

void LeaderBoardModel::setPeriod(std::int64_t period) {
    // For a new period, call this before setTieredLeadBoard, since it empties the board.
    if (period <= 0 || period == tlbPeriod) return;
    tlbPeriod = period;
    clientTimerExpired = false;
    resetTieredLeadBoard();  // the countdown may not have ended the last one
}

std::shared_ptr<platform::drawing::Bitmap> LeaderBoardModel::getFBImage(const std::string& fbID, double size) const {
    const auto found = _fbImages.find({fbID, size});
    return found == _fbImages.end() ? nullptr : found->second.displaySource;
}

}  // namespace client::leaderboard::models
