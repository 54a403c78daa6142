/*
 * Keeps the total bets that a machine offers, each with the player level it needs, and the index
 * of the one in use. A change of selection goes through selectBet, which forces the index into the
 * list; updateBet then stores the amount and tells the listeners. The search for the next bet and
 * the choice of the lowest rely on ascending order, so setTotalBetOptions must be given ascending
 * amounts.
 */
#include "machine/MachineBase.h"
#include "machine/models/MachineModel.h"
#include "main/Core.h"
#include "main/data/PlayerData.h"
#include "main/data/UserData.h"

namespace machine {

namespace {

using Bet = MachineModel::Bet;

const PlayerData& bettingPlayer() {
    return Core::userData->getPlayerData();
}

bool isLevelReached(const Bet& bet) {
    return bet.level <= bettingPlayer().getLevel()->get();
}

// The number of bets where there is none.
int firstBetFrom(const std::vector<Bet>& bets, std::int64_t total) {
    // With bets of 100, 200 and 500, a total of 150 gives 1, and 600 gives 3, which selectBet
    // pulls back to 2.
    return static_cast<int>(std::ranges::find_if(bets, [total](const Bet& bet) { return bet.total >= total; }) -
                            bets.begin());
}

std::optional<int> indexOfBet(const std::vector<Bet>& bets, std::int64_t total) {
    const auto found = std::ranges::find(bets, total, &Bet::total);
    return found == bets.end() ? std::nullopt : std::optional(static_cast<int>(found - bets.begin()));
}

}  // namespace

void MachineBase::setTotalBetOptions(const std::vector<std::int64_t>& totalBets, const std::vector<int>& levels) {
    auto& bets = model().bets;
    // Read before the list is cleared: a player on the highest bet stays on the highest, whatever
    // it is now. Others move to the first new bet that is at least their old one.
    const bool wasHighest = !bets.empty() && model().betIndex == std::ssize(bets) - 1;
    const std::int64_t oldBet = getCurrentTotalBet();

    bets.clear();
    for (std::size_t i = 0; i < totalBets.size(); ++i) {
        bets.push_back({totalBets[i], i < levels.size() ? levels[i] : 0});
    }
    selectBet(wasHighest ? static_cast<int>(bets.size()) : firstBetFrom(bets, oldBet));
    if (_isInitialised) updateBet();
}

std::vector<std::int64_t> MachineBase::getTotalBetOptions() const {
    std::vector<std::int64_t> totals;
    for (const Bet& bet : model().bets) totals.push_back(bet.total);
    return totals;
}

std::vector<int> MachineBase::getTotalBetLevelOptions() const {
    std::vector<int> levels;
    for (const Bet& bet : model().bets) levels.push_back(bet.level);
    return levels;
}

bool MachineBase::betEligible(int index) const {
    if (index < 0 || index >= std::ssize(model().bets)) return false;
    const Bet& bet = model().bets[index];
    return static_cast<double>(bet.total) <= bettingPlayer().getCoins()->get() && isLevelReached(bet);
}

void MachineBase::setTotalBet(std::int64_t bet) {
    auto& bets = model().bets;
    if (!indexOfBet(bets, bet)) {
        const int index = firstBetFrom(bets, bet);
        // A new amount goes in at its sorted place with the level of the bet below it: 200 between
        // 100 (level 3) and 500 (level 8) gets level 3.
        bets.insert(bets.begin() + index, {bet, index > 0 ? bets[index - 1].level : 0});
    }
    selectBet(*indexOfBet(bets, bet));
    updateBet();
}

// Free spins keep the bet at which they were won, even if the server has stopped offering it. A paid spin can't.
void MachineBase::dropUnlistedBet() {
    auto& bets = model().bets;
    const auto& listed = _themeData->getTotalBetOptionList();
    const std::int64_t current = getCurrentTotalBet();
    const auto isUnlisted = [&](const Bet& bet) { return std::ranges::count(listed, bet.total) == 0; };
    if (bets.size() < 2 || std::erase_if(bets, isUnlisted) == 0) return;
    // Picks the largest remaining bet that is not above the old one. With 100 and 500 left and an
    // old bet of 200, the first bet from 201 has index 1, so index 0 is chosen. If the rest are
    // all larger, selectBet turns -1 into 0.
    selectBet(firstBetFrom(bets, current + 1) - 1);
    updateBet();
}

void MachineBase::changeBet(std::int64_t newTotalBetAmount) {
    const std::optional<int> index = indexOfBet(model().bets, newTotalBetAmount);
    if (!index) {
        std::vector<std::string> options;
        for (const Bet& bet : model().bets) options.push_back(std::to_string(bet.total));
        return Log::warn(this,
                         "changeBet with invalid bet amount. newTotalBetAmount=" + std::to_string(newTotalBetAmount) +
                             " _machineModel.totalBetList=" + base::text::join(options, ","));
    }
    if (*index == model().betIndex) return;
    selectBet(*index);
    updateBet();
}

void MachineBase::autoAdjustBet() {
    if (getFreeSpinCount() > 0) return;  // they keep their bet, whatever the balance
    // Walks down to the first bet that both balance and level allow; below zero means that there
    // is none.
    int index = model().betIndex;
    while (index >= 0 && !betEligible(index)) --index;
    // A bet that he can't pay stays, unless the server would refuse it for his level.
    if (index < 0 && getCurrentTotalBet() > getMaxBet()) index = indexOfBet(model().bets, getMaxBet()).value_or(0);
    if (index < 0) return;
    selectBet(index);
    updateBet();
}

bool MachineBase::canAutoAdjustBet() const {
    return std::any_of(model().bets.begin(), model().bets.begin() + model().betIndex,
                       [this](const Bet& bet) { return static_cast<double>(bet.total) <= _coins->get(); });
}

std::int64_t MachineBase::getCurrentTotalBet() const {
    return model().getCurrentTotalBet();
}

std::int64_t MachineBase::getMinBet() const {
    return model().bets.empty() ? 0 : model().bets.front().total;
}

std::int64_t MachineBase::getMaxBet() const {
    std::int64_t largest = 0;
    // Looks at the whole list, since levels need not rise with the amounts. The result is 0 if no
    // level is reached.
    for (const Bet& bet : model().bets) {
        if (isLevelReached(bet)) largest = std::max(largest, bet.total);
    }
    return largest;
}

int MachineBase::getCurrentLines() const {
    return model().linesCount;
}

bool MachineBase::canAffordNextBet() const {
    return _coins->get() >= static_cast<double>(getCurrentTotalBet());
}

void MachineBase::selectDefaultBet() {
    // The server's amount is per line: 10 on 30 lines asks for a total of 300. If that is not
    // offered, the highest bet is taken.
    const auto wished = _serverMachineData["defaultBetAmount"].number() * _themeData->getLineCount();
    const auto& bets = model().bets;
    selectBet(indexOfBet(bets, base::number::toInt64(wished)).value_or(static_cast<int>(bets.size())));
}

void MachineBase::selectBet(int index) {
    // The lower limit is applied last: an empty list has an upper limit of -1, which becomes 0.
    model().betIndex = std::max(0, std::min(index, static_cast<int>(model().bets.size()) - 1));
}

void MachineBase::updateBet() {
    // Stored first, so that a listener reading the field finds the new bet.
    _currentBetValue = getCurrentTotalBet();
    signalUpdateBet.dispatch();
}

}  // namespace machine
