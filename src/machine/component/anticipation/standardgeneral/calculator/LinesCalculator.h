#pragma once
#include "machine/component/anticipation/standardgeneral/calculator/AbstractCalulator.h"

namespace machine::component::anticipation::standardgeneral::calculator {

// Follows every pay line from the left, for as long as it shows the symbols. A line takes only one kind of wild.
class LinesCalculator : public AbstractCalulator {
public:
    LinesCalculator(const XmlSection& settings, const MachineLineList& lines)
        : AbstractCalulator(settings), _lines(lines) {}

private:
    struct LocationSearchLine {
        const std::vector<int>& rows;
        std::vector<int> searchIds;
        int possibleReels;
        bool isSearchable = true;
    };

    void search(std::span<const Reel> reels) override;
    bool follow(LocationSearchLine& line, Group& group, std::span<const Reel> reels, int reel);

    const MachineLineList& _lines;
};

}  // namespace machine::component::anticipation::standardgeneral::calculator
