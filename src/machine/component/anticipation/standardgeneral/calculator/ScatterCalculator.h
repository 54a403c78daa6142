#pragma once
#include "machine/component/anticipation/standardgeneral/calculator/AbstractCalulator.h"

namespace machine::component::anticipation::standardgeneral::calculator {

// Counts symbols anywhere in the window, for as long as enough reels are left that could show one.
class ScatterCalculator : public AbstractCalulator {
public:
    using AbstractCalulator::AbstractCalulator;

private:
    void search(std::span<const Reel> reels) override {
        auto& found = _groups.emplace_back().anticipationLocations;
        for (int reel = 0; reel < std::ssize(reels); ++reel) {
            if (!canShow(reels[reel], _searchIds)) continue;
            if (std::ssize(found) + countPossible(reels.subspan(reel), _searchIds) < _minActivatingSymbols) return;
            _highestReelIDPossibility = reel;
            for (int row = 0; row < std::ssize(reels[reel].symbolIds); ++row) {
                for (const int id : _searchIds) {
                    if (reels[reel].symbolIds[row] == id) found.push_back({reel, row, id});
                }
            }
        }
    }
};

}  // namespace machine::component::anticipation::standardgeneral::calculator
