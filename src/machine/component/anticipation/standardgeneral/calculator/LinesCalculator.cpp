/*
 * Follows all lines side by side, one reel at a time, with one group for each line at the same
 * index. A line that breaks off keeps the cells it has found, but is not looked at again in that
 * search.
 */
#include "machine/component/anticipation/standardgeneral/calculator/LinesCalculator.h"

#include "machine/MachineLineList.h"

namespace machine::component::anticipation::standardgeneral::calculator {

void LinesCalculator::search(std::span<const Reel> reels) {
    std::vector<LocationSearchLine> lines;
    for (const MachineLine& line : _lines.lines()) {
        lines.push_back({line.getRowList(), _searchIds, countPossible(reels, _searchIds)});
    }
    _groups.resize(lines.size());
    // Reels form the outer loop so that _highestReelIDPossibility, which follow() overwrites, can
    // only rise.
    for (int reel = 0; reel < std::ssize(reels); ++reel) {
        for (std::size_t i = 0; i < lines.size(); ++i) {
            if (lines[i].isSearchable) lines[i].isSearchable = follow(lines[i], _groups[i], reels, reel);
        }
    }
}

// False where the line ends.
bool LinesCalculator::follow(LocationSearchLine& line, Group& group, std::span<const Reel> reels, int reel) {
    // With a minimum of 3 and only 2 reels able to show a searched symbol, a line ends at reel 0,
    // as 2 + 0 < 3.
    if (line.possibleReels + std::ssize(group.anticipationLocations) < _minActivatingSymbols) return false;
    // Set before the cell is checked, so a reel on which the line fails counts as reached too.
    _highestReelIDPossibility = reel;
    --line.possibleReels;
    group.searchedReelIDs.insert(reel);

    const int row = line.rows[reel];
    const int id = reels[reel].symbolIds[row];
    if (std::ranges::count(line.searchIds, id) == 0) {
        group.failReelID = reel;
        return false;
    }
    if (std::ranges::count(_wildIds, id) > 0) {
        _searchIds = line.searchIds = primaryIdsAnd({id});
        line.possibleReels = countPossible(reels.subspan(reel), line.searchIds);
    }
    group.anticipationLocations.push_back({reel, row, id});
    return true;
}

}  // namespace machine::component::anticipation::standardgeneral::calculator
