#pragma once
#include <algorithm>
#include <set>
#include <vector>

namespace machine::component::anticipation::standardgeneral::calculator {

struct AnticipationCalculatorLocation {
    int reelId = 0;
    int row = 0;
    int symbolId = -1;
};

// The symbols found for one way of completing a feature.
struct AnticipationCalculatorLocationGroup {
    bool isReelActiveInGroup(int reelId, int minimum) const { return countCells(0, reelId) >= minimum; }
    bool hasLocationsOnReelID(int reelId) const { return countCells(reelId, reelId) > 0; }
    int getTotalNumberOfLocationsFoundOnReelID(int reelId) const { return countCells(reelId, reelId); }

    std::vector<AnticipationCalculatorLocation> anticipationLocations;  // as found; a cell may be named twice
    std::set<int> searchedReelIDs;
    int failReelID = -1;  // on which the search ended in vain; a given name, which nobody reads

private:
    int countCells(int firstReel, int lastReel) const {
        std::set<std::pair<int, int>> cells;
        for (const AnticipationCalculatorLocation& location : anticipationLocations) {
            if (location.reelId >= firstReel && location.reelId <= lastReel) {
                cells.emplace(location.reelId, location.row);
            }
        }
        return static_cast<int>(cells.size());
    }
};

}  // namespace machine::component::anticipation::standardgeneral::calculator
