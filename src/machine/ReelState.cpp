/*
 * Holds the symbols of a result and rewrites them. Reads and single writes go through contains, so
 * a cell outside the grid reads as NO_SYMBOL and a write to it is dropped. Reels may differ in
 * length until hasShape has been asked. The replacing methods change the grid in place, so the
 * order in which they are called matters.
 */
#include "machine/ReelState.h"

#include "main/data/Record.h"

namespace machine {

ReelState ReelState::parseReelArray(const Value& reelArray) {
    Grid grid;
    for (const Value& reel : reelArray.items()) grid.push_back(client::data::toInts(reel));
    return ReelState(std::move(grid));
}

bool ReelState::hasShape(int reelCount, int rowCount) const {
    return std::ssize(_grid) == reelCount &&
           std::ranges::all_of(_grid, [rowCount](const auto& reel) { return std::ssize(reel) == rowCount; });
}

bool ReelState::contains(int reel, int row) const {
    // A reel out of range yields the empty list, so it has no rows and this is false.
    return row >= 0 && row < std::ssize(getReelSymbolIdList(reel));
}

const std::vector<int>& ReelState::getReelSymbolIdList(int reel) const {
    // Static, because the method returns a reference that has to outlive the call.
    static const std::vector<int> none;
    return reel >= 0 && reel < reelCount() ? _grid[reel] : none;
}

bool ReelState::occursInReel(int reel, int find) const {
    return std::ranges::count(getReelSymbolIdList(reel), find) > 0;
}

ReelState::Marks ReelState::markWhere(int find) const {
    Marks marks;
    for (const auto& reel : _grid) {
        auto& marked = marks.emplace_back();
        for (const int id : reel) marked.push_back(id == find);
    }
    return marks;
}

void ReelState::setSymbolId(int reel, int row, int symbolId) {
    if (contains(reel, row)) _grid[reel][row] = symbolId;
}

void ReelState::replace(int find, int replacement) {
    for (auto& reel : _grid) std::ranges::replace(reel, find, replacement);
}

// Changes a marked cell if it still holds the symbol. Marks for 3 on {3, 7, 3} are {true, false,
// true}; if the last cell has since become 5, replacing 3 by 9 gives {9, 7, 5}.
void ReelState::replaceWhere(const Marks& where, int find, int replacement) {
    for (int reel = 0; reel < std::ssize(where); ++reel) {
        for (int row = 0; row < std::ssize(where[reel]); ++row) {
            if (where[reel][row] && getSymbolId(reel, row) == find) setSymbolId(reel, row, replacement);
        }
    }
}

void ReelState::parsePositions(const Cells& cells, int replacement) {
    for (const Cell& cell : cells) setSymbolId(cell.reel, cell.row, replacement);
}

void ReelState::parsePostReplace(const Value& postReplaceArray) {
    for (int reel = 0; reel < reelCount(); ++reel) {
        for (const auto& [id, replacement] : postReplaceArray[reel].members()) {
            const auto find = base::number::wholeFromText(id);
            // The entries work one after another on the same reel: with 1 to 2 and then 2 to 3, a
            // 1 ends up as 3. An id that is no whole number is skipped.
            if (find) std::ranges::replace(_grid[reel], *find, client::data::toInt(replacement));
        }
    }
}

}  // namespace machine
