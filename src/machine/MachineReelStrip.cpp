// A reel's symbols: its strip, read backwards into the queue of what passes through its cells.
#include "base/Random.h"
#include "machine/MachineReel.h"
#include "machine/settings/MachineSettings.h"

namespace machine {

void MachineReel::requireSymbol(const Symbols& strip) {
    // True for an empty strip as well, as 0 equals 0, so past this check there is a length above
    // zero to draw a random index from.
    if (std::ranges::count(strip, nullptr) == std::ssize(strip)) {
        throw base::Error("A reel's strip has no known symbol");
    }
}

int MachineReel::cellCount() const {
    return topCount() + _machineSettings.rowCount + _botVisibleSymbolCount;
}

int MachineReel::wrap(std::int64_t stripIndex) const {
    // At least 1, so that an empty strip gives index 0 and no division by zero.
    const std::int64_t length = std::max<std::int64_t>(std::ssize(_reelSymbolList), 1);
    // The remainder of a negative index is negative, hence the added length: -1 on a strip of 20
    // gives -1, then 19.
    return static_cast<int>((stripIndex % length + length) % length);
}

const MachineSymbol* MachineReel::symbolAt(int rowIndex) const {
    return hasEntry(entryOfRow(rowIndex)) ? _queue[entryOfRow(rowIndex)].symbol : nullptr;
}

void MachineReel::init() {
    requireSymbol(_reelSymbolList);
    // Must come before the refill, which reads the strip from here. With the position and its last
    // index at 0, the refill drops nothing and only fills.
    _nextReelIndex = startIndex();
    _bumpDelta = 0;
    _position = _absoluteSpinStartPosition = _reelMovementOffsetX = 0;
    _lastPositionIndex = 0;
    refillQueue();

    _symbolIDDict.clear();
    for (const MachineSymbol* symbol : _reelSymbolList) {
        if (symbol) _symbolIDDict.insert(symbol->getId());
    }
    if (doesReelContainSymbolID(MachineSymbolData::SRV_ID_BONUS)) _containsBonusSymbols = true;

    if (_state != STATE_FLIP && _machineSettings.animateReelSymbolDuringSpin) createStartMysterySymbols();
    setSymbolOverlayHack(true);
}

// The first choice that applies wins: an index set beforehand, the configured position, a window
// without the avoided symbols, then chance. The answer is the index of the bottom entry, since the
// queue is read upwards: with 5 cells, a window from 10 starts at 15 and goes on with 14.
int MachineReel::startIndex() const {
    if (_nextReelIndex != NO_INDEX) return wrap(std::int64_t{_nextReelIndex} + _adjustReelIndex);
    const std::vector<int>& positions = _machineSettings.reelStartPositions;
    if (_id >= 0 && _id < std::ssize(positions)) return wrap(std::int64_t{positions[_id]} + cellCount());
    if (const auto window = findWindowWithout(_machineSettings.reelStartPositionsAvoidIds)) {
        return wrap(*window + cellCount());
    }
    return base::randomBelow(_reelSymbolList.size());
}

// Any stretch of the strip, as long as the cells, that shows none of these.
std::optional<int> MachineReel::findWindowWithout(const std::vector<int>& symbolIds) const {
    if (symbolIds.empty()) return std::nullopt;
    const auto isAvoided = [&](const MachineSymbol* symbol) {
        return symbol && std::ranges::count(symbolIds, symbol->getId()) > 0;
    };
    std::vector<int> starts;
    // A start needs room for the whole queue before the end of the strip. A strip that is too
    // short gives none, and startIndex() falls back on chance.
    for (int start = 0; start + queueLength() <= std::ssize(_reelSymbolList); ++start) {
        if (std::ranges::none_of(std::span(_reelSymbolList).subspan(start, cellCount()), isAvoided)) {
            starts.push_back(start);
        }
    }
    return starts.empty() ? std::nullopt : std::optional(base::randomOf(starts));
}

void MachineReel::replaceSymbolList(Symbols symbolList, bool instant, std::set<int> symbolIDDict, int reelIndex,
                                    bool clear) {
    // Checked before anything changes, so a throw leaves the reel as it was.
    requireSymbol(symbolList);
    _symbolIDDict = std::move(symbolIDDict);
    _reelSymbolList = std::move(symbolList);
    _nextReelIndex = reelIndex == NO_INDEX ? base::randomBelow(_reelSymbolList.size()) : wrap(reelIndex);
    // Without instant, the symbols already queued still pass, and the new strip follows them.
    if (!instant) return;
    if (!clear) return refillQueue();
    for (Entry& entry : _queue) entry.isHidden = true;
    updateSymbolPosition();
}

void MachineReel::replaceDisplay(int rowIndex, std::shared_ptr<Display2d> display) {
    if (!hasEntry(entryOfRow(rowIndex))) return;
    Entry& entry = _queue[entryOfRow(rowIndex)];
    entry.replacement = std::move(display);
    entry.isHidden = false;
    updateSymbolPosition();
}

void MachineReel::setBotvisibleSymbolCount(int value) {
    // A negative value counts as 0. Going from 1 to 3 adds two entries at the bottom, from 3 to 1
    // drops two.
    const int added = std::max(value, 0) - _botVisibleSymbolCount;
    if (added == 0) return;
    _botVisibleSymbolCount += added;
    resizeLayers();
    if (_queue.empty()) return;
    shiftQueue(added);  // the rows keep their symbols
    updateSymbolPosition();
}

void MachineReel::debugMoveToIndex(int reelIndex) {
    _nextReelIndex = wrap(std::int64_t{reelIndex} + cellCount());
    refillQueue();
}

void MachineReel::refillQueue() {
    _queue.clear();
    updateSymbolPosition();
}

void MachineReel::updateSymbolPosition() {
    signalPositionUpdated.dispatch(*this);
    showCells(advanceQueue());
}

// Answers by how many symbols the reel has swung back from the furthest that it came.
int MachineReel::advanceQueue() {
    // Position 7.4 after index 5 gives 2 steps: two entries leave at the bottom and new ones fill
    // up the top. Position 4.8 gives -1: the queue stays, and the answer is 1.
    const int steps = static_cast<int>(std::floor(_position)) - _lastPositionIndex;
    if (steps > 0) {
        _lastPositionIndex += steps;
        shiftQueue(-steps);
    }
    while (std::ssize(_queue) < queueLength()) queueNextSymbol();
    return std::max(-steps, 0);
}

// Drops entries at the bottom, or adds some there, out of sight.
void MachineReel::shiftQueue(int entries) {
    if (entries < 0) {
        _queue.erase(_queue.begin(), _queue.begin() + std::min<std::ptrdiff_t>(-entries, std::ssize(_queue)));
    } else if (!_queue.empty()) {
        _queue.insert(_queue.begin(), entries, Entry{_queue.front().symbol, _queue.front().tile});
    }
}

// A reel that overshot by a whole symbol rests below the position for which its queue stands.
void MachineReel::settleQueue() {
    const int lag = advanceQueue();
    shiftQueue(lag);
    // With the lag taken off the index too, the next advanceQueue() at this position counts 0
    // steps.
    _lastPositionIndex -= lag;
}

void MachineReel::queueNextSymbol() {
    const MachineSymbol* symbol = nullptr;
    for (std::size_t tried = 0; !symbol && tried < _reelSymbolList.size(); ++tried) {
        const int index = wrap(_nextReelIndex);
        // A null entry becomes the pre-mystery symbol; if that is null as well, the search goes on
        // up the strip, for one round at most.
        symbol = _reelSymbolList[index] ? _reelSymbolList[index] : _preMysterySymbol;
        _nextReelIndex = wrap(index - 1);
    }
    pushSymbolOnDisplayQueue(symbol);
}

void MachineReel::pushSymbolOnDisplayQueue(const MachineSymbol* symbol) {
    ++_pushIdx;
    // Backwards, so that they stand in their order from the top down.
    const std::size_t tiles = _repeatingTiles.size();
    // With 3 tiles, the counts 3, 4 and 5 take tiles 2, 1 and 0.
    _queue.push_back({symbol, tiles ? _repeatingTiles[tiles - 1 - _pushIdx % tiles] : nullptr});
}

// Above all that shows, so that nobody sees a stop being planned, or planned anew.
void MachineReel::queueResult(int finishPosition) {
    const int travel = finishPosition - _lastPositionIndex;
    // How many strip symbols pass before the result: the travel less the rows above and in the
    // window. A travel of 12 with 1 row above, 3 in the window and 1 below gives 12 - 5 + 1 = 8.
    const int runIn = travel - cellCount() + _botVisibleSymbolCount;
    if (std::ssize(_queue) > queueLength()) _queue.resize(queueLength());

    // Chosen so that the strip leads into the result: with stop index 20, 3 rows and a run-in of
    // 8, reading starts at 30 and ends at 23, just below the result's 22 to 20.
    if (_resultIndex != NO_INDEX) _nextReelIndex = wrap(_resultIndex + _machineSettings.rowCount - 1 + runIn);
    for (int i = 0; i < runIn; ++i) queueNextSymbol();
    for (auto symbol = _resultSymbolList.rbegin(); symbol != _resultSymbolList.rend(); ++symbol) {
        pushSymbolOnDisplayQueue(*symbol);
    }
    // Skips the strip's own copy of the result, so that 19 follows in that example.
    _nextReelIndex = wrap(_nextReelIndex - std::ssize(_resultSymbolList));
}

// The strip itself, with the stop index in the top row.
void MachineReel::flushCurrentDisplayQueueFromReelIndex() {
    _queue.clear();
    _lastPositionIndex = static_cast<int>(std::lround(_position));
    for (int entry = 0; entry < queueLength(); ++entry) {
        // Row 0 gets the stop index, entries below it higher ones. If row 0 is entry 3 and the
        // stop is 20, entry 0 takes 23 and entry 4 takes 19. A null can't be skipped here, as that
        // would move the rows above it.
        const MachineSymbol* symbol = _reelSymbolList[wrap(_resultIndex + entryOfRow(0) - entry)];
        pushSymbolOnDisplayQueue(symbol ? symbol : _preMysterySymbol);
    }
}

}  // namespace machine
