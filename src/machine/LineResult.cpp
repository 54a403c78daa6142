/*
 * Reads one win entry into typed fields, with highlights limited to reels that exist.
 */
#include "machine/LineResult.h"

#include "main/data/Record.h"

namespace machine {

using client::data::toInt;

LineResult::LineResult(const Value& entry, int reelCount)
    : _lineId(toInt(entry["id"])),
      _length(toInt(entry["numPos"])),
      _itemId(toInt(entry["symbolId"])),
      _winAmount(entry["win"].whole()),
      _wildCount(toInt(entry["wc"])),
      _highlights(client::data::toInts(entry["highlights"])) {
    // A missing list stands for the first reels: numPos 3 on 5 reels gives 0, 1, 2.
    if (entry["highlights"].isMissing()) {
        for (int reel = 0; reel < std::min(_length, reelCount); ++reel) _highlights.push_back(reel);
    }
    std::erase_if(_highlights, [reelCount](int reel) { return reel < 0 || reel >= reelCount; });
}

}  // namespace machine
