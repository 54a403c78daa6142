#pragma once
#include "machine/Forward.h"
#include "main/data/PlayableMachineThemeData.h"

namespace machine {

using Cell = PlayableMachineThemeData::Cell;
using Cells = PlayableMachineThemeData::Cells;

// A grid of symbol ids, by reel and then by row from the top. A plain value. Outside it there is NO_SYMBOL.
class ReelState {
public:
    using Grid = std::vector<std::vector<int>>;
    using Marks = std::vector<std::vector<bool>>;

    static constexpr int NO_SYMBOL = -1;

    ReelState() = default;
    explicit ReelState(Grid grid) : _grid(std::move(grid)) {}
    static ReelState parseReelArray(const Value& reelArray);

    int reelCount() const { return static_cast<int>(_grid.size()); }
    bool hasShape(int reelCount, int rowCount) const;
    bool contains(int reel, int row) const;
    int getSymbolId(int reel, int row) const { return contains(reel, row) ? _grid[reel][row] : NO_SYMBOL; }
    const std::vector<int>& getReelSymbolIdList(int reel) const;
    bool occursInReel(int reel, int find) const;
    Marks markWhere(int find) const;
    bool operator==(const ReelState&) const = default;

    void setSymbolId(int reel, int row, int symbolId);
    void replace(int find, int replacement);
    void replaceWhere(const Marks& where, int find, int replacement);
    void parsePositions(const Cells& cells, int replacement);
    void parsePostReplace(const Value& postReplaceArray);  // for each reel, an object of {"id": replacement}

private:
    Grid _grid;
};

}  // namespace machine

using machine::ReelState;
