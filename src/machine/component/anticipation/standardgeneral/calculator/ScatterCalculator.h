/*
 * Gathers every hit of the window in a single group, going through the reels from the left. Reels
 * whose strips hold no searched symbol are passed over and do not count as possible.
 */
#pragma once
#include "machine/component/anticipation/standardgeneral/calculator/AbstractCalulator.h"

namespace machine::component::anticipation::standardgeneral::calculator {

// Counts symbols anywhere in the window, for as long as enough reels are left that could show one.
class ScatterCalculator : public AbstractCalulator {
public:
    using AbstractCalulator::AbstractCalulator;

private:
    void search(std::span<const Reel> reels) override {
        Group& group = _groups.emplace_back();
        auto& found = group.anticipationLocations;
        for (int reel = 0; reel < std::ssize(reels); ++reel) {
            if (!canShow(reels[reel], _searchIds)) continue;
            const int possibleReels = countPossible(reels.subspan(reel), _searchIds);
            // The reel in hand is among the possible ones. With a minimum of 3, one find and reels
            // 3 and 4 left, reel 3 is searched (1 + 2); if it adds nothing, reel 4 is not (1 + 1),
            // and the highest reel stays 3.
            if (std::ssize(found) + possibleReels < _minActivatingSymbols) {
                group.failReelID = reel;
                continue;
            }
            _highestReelIDPossibility = reel;
            group.searchedReelIDs.insert(reel);
            for (int row = 0; row < std::ssize(reels[reel].symbolIds); ++row) {
                for (const int id : _searchIds) {
                    if (reels[reel].symbolIds[row] == id) found.push_back({reel, row, id});
                }
            }
            if (possibleReels == 1 && !group.hasLocationsOnReelID(reel)) group.failReelID = reel;
        }
    }
};

}  // namespace machine::component::anticipation::standardgeneral::calculator
