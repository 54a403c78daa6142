#pragma once
#include "machine/Forward.h"

namespace machine {

// One winning line of a spin.
class LineResult {
public:
    // Highlights that name no reel are dropped.
    LineResult(const Value& entry, int reelCount);

    int getLineId() const { return _lineId; }  // from 0
    int getLength() const { return _length; }
    int getItemId() const { return _itemId; }  // the paying symbol
    std::int64_t getWinAmount() const { return _winAmount; }
    int getWildCount() const { return _wildCount; }
    const std::vector<int>& getHightlights() const { return _highlights; }  // the reels that take part

private:
    int _lineId;
    int _length;
    int _itemId;
    std::int64_t _winAmount;
    int _wildCount;
    std::vector<int> _highlights;
};

}  // namespace machine

using machine::LineResult;
