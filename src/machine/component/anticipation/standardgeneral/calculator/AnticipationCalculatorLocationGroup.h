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
    bool isReelActiveInGroup(int reelId, int minimum) const {
        std::set<std::pair<int, int>> cells;
        for (const AnticipationCalculatorLocation& location : anticipationLocations) {
            if (location.reelId <= reelId) cells.emplace(location.reelId, location.row);
        }
        return std::ssize(cells) >= minimum;
    }

    std::vector<AnticipationCalculatorLocation> anticipationLocations;  // as found; a cell may be named twice
};

}  // namespace machine::component::anticipation::standardgeneral::calculator
