/*
 * Holds what the searches share: the ids to look for, the groups found and the limits of the reels
 * worth waiting for. calculate() resets all of it before it calls search(), so the getters speak
 * of the latest result only.
 */
#include "machine/component/anticipation/standardgeneral/calculator/AbstractCalulator.h"

namespace machine::component::anticipation::standardgeneral::calculator {

namespace {

// What is no number names no symbol: not 0, which is the wild.
std::vector<int> readIds(const XmlSection& list) {
    std::vector<int> ids;
    for (const double number : list.numbers()) {
        // NaN equals nothing and a fraction such as 2.5 differs from its integer, so both are
        // dropped.
        if (const int id = base::number::toInt32(number); id == number) ids.push_back(id);
    }
    return ids;
}

}  // namespace

AbstractCalulator::AbstractCalulator(const XmlSection& settings)
    : _minActivatingSymbols(settings["minActivatingSymbols"].integer(2)),
      _primaryIds(readIds(settings["PrimarySearchSymbolIDs"])),
      _wildIds(readIds(settings["SymbolIDSearchedByWilds"])) {}

void AbstractCalulator::calculate(std::span<const Reel> reels) {
    // Built anew each time, because a search may have narrowed the ids to one wild.
    _searchIds = primaryIdsAnd(_wildIds);
    _groups.clear();
    _highestReelIDPossibility = 0;
    _firstHopelessReel.reset();
    // Walks back from the last reel and stops at the first that can show a searched symbol. If
    // only the strips of reels 3 and 4 of 5 lack one, the result is 3; if reel 4 has one, it stays
    // unset.
    for (int reel = static_cast<int>(reels.size()) - 1; reel >= 0 && !canShow(reels[reel], _searchIds); --reel) {
        _firstHopelessReel = reel;
    }
    search(reels);
}

AnticipationReelState AbstractCalulator::getReelAnticipationStateByReelID(int reelId) const {
    const auto hasEnough = [&](const Group& group) {
        // Only the reels before this one count. With a minimum of 2 and finds on reels 0 and 2,
        // reel 2 is still INVALID and reel 3 is the first that can be active.
        return group.isReelActiveInGroup(reelId - 1, _minActivatingSymbols);
    };
    if (reelId == 0 || isBeyondHope(reelId) || std::ranges::none_of(_groups, hasEnough)) {
        return AnticipationReelState::INVALID;
    }
    return reelId == _highestReelIDPossibility ? AnticipationReelState::LAST_ACTIVE : AnticipationReelState::ACTIVE;
}

bool AbstractCalulator::canShow(const Reel& reel, const std::vector<int>& ids) {
    return std::ranges::any_of(ids, [&](int id) { return reel.stripIds.contains(id); });
}

int AbstractCalulator::countPossible(std::span<const Reel> reels, const std::vector<int>& ids) {
    return static_cast<int>(std::ranges::count_if(reels, [&](const Reel& reel) { return canShow(reel, ids); }));
}

std::vector<int> AbstractCalulator::primaryIdsAnd(const std::vector<int>& wildIds) const {
    std::vector<int> ids = _primaryIds;
    ids.insert(ids.end(), wildIds.begin(), wildIds.end());
    return ids;
}

}  // namespace machine::component::anticipation::standardgeneral::calculator
