/*
 * Keeps the result of the last spin in a form the other components can query. A reply is turned
 * into a SpinResult, reel stops, one symbol grid per State and a list of winning lines, all from
 * the same parse call. Locked wilds live longer: a reply only reports them, and startSpin turns
 * them into locks for the spin that follows. The masks at the end condense a result into a string,
 * so that patterns from a configuration can be compared with it.
 */
#include "machine/component/spinresult/SpinResultComponent.h"

#include "machine/MachineSymbolData.h"
#include "machine/models/FreeSpinsModel.h"
#include "machine/models/MachineModel.h"
#include "machine/settings/MachineSettings.h"
#include "machine/settings/XmlSection.h"
#include "main/common/time/TimeManager.h"
#include "main/data/Record.h"
#include "zel/debug/Debugger.h"

namespace machine::component::spinresult {

using client::data::toInts;

namespace {

using Symbol = MachineSymbolData;
using Result = SpinResultComponent;

constexpr int FULL_ROW = 5;

struct MaskedProperty {
    const char* attribute;
    bool (*holds)(const Result&);
};

// The order fixes the place of each character in a mask. Results and patterns are both built from
// this table, so their places agree.
constexpr MaskedProperty MASKED_PROPERTIES[] = {
    {"wonSomething", [](const Result& r) { return r.wonSomething(); }},
    {"containsCoinWin", [](const Result& r) { return r.getTotalWin() > 0; }},
    {"isLargeWin", [](const Result& r) { return r.isLargeWin(); }},
    {"isPositiveWin", [](const Result& r) { return r.isPositiveWin(); }},
    {"containsBonus", [](const Result& r) { return r.hasBonus(); }},
    {"containsFreeSpins", [](const Result& r) { return r.hasFreeSpins(); }},
    {"containsPrize", [](const Result& r) { return r.hasCollectionPrize(); }},
    {"containsMystery", [](const Result& r) { return r.hasMystery(); }},
    {"containsRespin", [](const Result& r) { return r.hasRespin(); }},
    {"isLastFreeSpin", [](const Result& r) { return r.isLastFreeSpin(); }},
};

int stopOf(const std::vector<int>& indexes, int reel) {
    return reel >= 0 && reel < std::ssize(indexes) ? indexes[reel] : -1;
}

}  // namespace

SpinResultComponent::SpinResultComponent(const MachineSettings& settings, const MachineModel& model,
                                         const FreeSpinsModel& freeSpins, TimeManager& time)
    : _settings(settings), _model(model), _freeSpinsModel(freeSpins), _time(time) {
    // Gives the marks their size, so that isLockedSymbol can index them before the first spin.
    clearLockedWilds();
}

void SpinResultComponent::startSpin() {
    // The wilds of the last reply are locked only now, and only if that spin won free spins. A
    // second call in a row locks nothing, because _hasResult is already false.
    if (_hasResult && getFreeSpins() != 0) setCurrentLockedWilds(_reportedLockedWilds);
    _hasResult = false;
}

// The final grid must be there in full; the grids before bump and respin may be missing but not
// misshapen. The parse methods don't repeat these checks.
bool SpinResultComponent::canParse(const Value& spinRes) const {
    const auto fits = [this](const Value& grid) {
        return ReelState::parseReelArray(grid).hasShape(_settings.reelCount, _settings.rowCount);
    };
    const auto fitsIfGiven = [&fits](const Value& grid) { return grid.isMissing() || fits(grid); };
    return fits(spinRes["r"]) && fitsIfGiven(spinRes["pbr"]) && fitsIfGiven(spinRes["prr"]) && spinRes["wl"].isList() &&
           SpinResult::hasWin(spinRes);
}

void SpinResultComponent::parseResultResponse(const Value& spinRes, const Value& udata, int machineId) {
    _raw = spinRes;
    _serverTimeOfLastResultMs = _time.serverTimeMs();
    _hasResult = true;

    _result = SpinResult::parse(spinRes, udata, machineId);
    // A reply that is silent about wilds keeps the cells reported before.
    if (_result.lockedWilds) _reportedLockedWilds = *_result.lockedWilds;
    std::erase_if(_reportedLockedWilds, [this](const Cell& cell) { return !isOnGrid(cell); });

    // The order matters: parseStates asks hasRespin(), which needs the reels from parseStops, and
    // filterFiveInARow searches the lines from parseLines.
    parseStops(spinRes);
    parseStates(spinRes);
    parseLines(spinRes["wl"]);
    filterFiveInARow();
}

void SpinResultComponent::parseStates(const Value& spinRes) {
    ReelState& raw = _states[STATE_RAW] = ReelState::parseReelArray(spinRes["r"]);
    if (spinRes["stickers"].toBool()) {
        // The prize sits on the last reel, in the middle row: reel 4, row 1 on a grid of 5 by 3.
        // With 4 rows it is row 1 too, the upper of the two in the middle.
        raw.setSymbolId(_settings.reelCount - 1, (_settings.rowCount - 1) / 2, Symbol::SRV_ID_PRIZE);
    }
    // Done before raw is copied, so that the display and revealed grids carry the replacement too.
    if (getPreMysteryId() != -1) raw.replace(Symbol::SRV_ID_MYS, getPreMysteryId());

    ReelState& display = _states[STATE_DISPLAY] = raw;
    // Only the display grid merges the two mystery ids. The revealed grid below starts from raw
    // again.
    display.replace(Symbol::SRV_ID_MYS_ALT, Symbol::SRV_ID_MYS);
    const auto gridOr = [&spinRes](const char* key, const ReelState& absent) {
        return spinRes[key].isMissing() ? absent : ReelState::parseReelArray(spinRes[key]);
    };
    _states[STATE_PRE_BUMPED] = gridOr("pbr", display);
    _states[STATE_PRE_RESPIN] = gridOr("prr", display);
    // A first landing from which no reel turns on would stay, beside the wins of another one.
    _states[STATE_FIRST_SPIN] = hasRespin() ? gridOr("prr", _states[STATE_PRE_BUMPED]) : _states[STATE_PRE_BUMPED];

    ReelState& revealed = _states[STATE_MYSTERY_REPLACED] = raw;
    revealed.parsePostReplace(spinRes["postreplace"]);

    ReelState& locked = _states[STATE_LOCKED_WILD_REPLACED] = revealed;
    // Outside free spins this grid equals the revealed one.
    if (!isFreeSpin()) return;
    // These are the cells in force during this spin, not those its own reply has just reported.
    locked.replaceWhere(_lockedWilds, Symbol::SRV_ID_SCATTER, Symbol::SRV_ID_WILD);
    locked.replaceWhere(_lockedWilds, Symbol::SRV_ID_SPECIAL, Symbol::SRV_ID_WILD);
}

void SpinResultComponent::parseStops(const Value& spinRes) {
    _postBumpIndexes = toInts(spinRes["ridx"]);
    // Registers show the stops as received, even when the list is dropped below for its length.
    for (std::size_t reel = 0; reel < _postBumpIndexes.size(); ++reel) {
        zel::debug::Debugger::instance().setRegister("result_reel_" + std::to_string(reel) + "_index",
                                                     _postBumpIndexes[reel]);
    }
    _preBumpIndexes = toInts(spinRes["pbridx"]);
    if (std::ssize(_postBumpIndexes) != _settings.reelCount) _postBumpIndexes.clear();
    // The two lists are either both complete or both empty. With 5 reels and 4 stops in "ridx",
    // both end up empty and their getters answer -1.
    if (_preBumpIndexes.size() != _postBumpIndexes.size()) _preBumpIndexes = _postBumpIndexes;

    _respinIndexes = toInts(spinRes["prridx"]);
    _respinReels.clear();
    for (const int reel : toInts(spinRes["rreels"])) {
        const bool isNew = std::ranges::count(_respinReels, reel) == 0;
        // Duplicates and reels off the grid are dropped: on 5 reels, 2, 2, 7 leaves just 2.
        if (isNew && reel >= 0 && reel < _settings.reelCount) _respinReels.push_back(reel);
    }
}

// A line that the machine lacks can't be shown; its coins are in the total all the same.
void SpinResultComponent::parseLines(const Value& lines) {
    _lineResults.clear();
    for (const Value& entry : lines.items()) {
        LineResult line(entry, _settings.reelCount);
        if (line.getLineId() >= 0 && line.getLineId() < _model.linesCount) _lineResults.push_back(std::move(line));
    }
    // Lines with equal wins keep the server's order.
    std::ranges::stable_sort(_lineResults, std::greater(), &LineResult::getWinAmount);
}

// The server's flag counts only if a line of full length backs it and its symbol isn't on the
// ignore list.
void SpinResultComponent::filterFiveInARow() {
    const LineResult* line = getFiveRowLineResult();
    _result.hasFiveInARow = hasFiveInARow() && line && !_settings.fiveInARowIgnoreSymbolIDs.contains(line->getItemId());
    const auto& shareable = _settings.fiveInARowShareLimitSymbolIDs;
    // Safe to dereference only because the line above has cleared the flag when there is no line.
    // Without a list of shareable symbols, each one may be shared.
    _hasFiveInARowShare = hasFiveInARow() && (!shareable || shareable->contains(line->getItemId()));
}

Milliseconds SpinResultComponent::getTimeSinceLastSpinMs() const {
    // Before the first result the stored time is NAN, and so is the difference.
    return _time.serverTimeMs() - _serverTimeOfLastResultMs;
}

const std::vector<int>& SpinResultComponent::getReelSymbolIdList(int reel) const {
    return _states[STATE_DISPLAY].getReelSymbolIdList(reel);
}

const std::vector<int>& SpinResultComponent::getReelSymbolIdListFirstSpin(int reel) const {
    return _states[STATE_FIRST_SPIN].getReelSymbolIdList(reel);
}

// In each line the position is the reel and the value its row: 1, 0, 1 reads row 1 of reel 0, row
// 0 of reel 1 and row 1 of reel 2. Bonus symbols revealed by a mystery count as well. Without
// lines the answer is 0.
int SpinResultComponent::getBestBonusCount(const std::vector<std::vector<int>>& lines) const {
    int best = 0;
    for (const std::vector<int>& rows : lines) {
        int count = 0;
        for (int reel = 0; reel < std::ssize(rows); ++reel) {
            if (getSymbolId(reel, rows[reel], STATE_MYSTERY_REPLACED) == Symbol::SRV_ID_BONUS) ++count;
        }
        best = std::max(best, count);
    }
    return best;
}

int SpinResultComponent::getReelIndexPostBump(int reel) const {
    return stopOf(_postBumpIndexes, reel);
}

int SpinResultComponent::getReelIndexPreBumped(int reel) const {
    return stopOf(_preBumpIndexes, reel);
}

int SpinResultComponent::getRespinReelIndex(int reel) const {
    return stopOf(_respinIndexes, reel);
}

const LineResult* SpinResultComponent::getFiveRowLineResult() const {
    // The lines are sorted by win, so the first match is the best paid. The pointer holds only
    // until the next reply is parsed.
    const auto line = std::ranges::find(_lineResults, FULL_ROW, &LineResult::getLength);
    return line == _lineResults.end() ? nullptr : &*line;
}

bool SpinResultComponent::isLastFreeSpin() const {
    return _freeSpinsModel.isRoundOver();
}

bool SpinResultComponent::isOnGrid(Cell cell) const {
    return cell.reel >= 0 && cell.reel < _settings.reelCount && cell.row >= 0 && cell.row < _settings.rowCount;
}

bool SpinResultComponent::isLockedSymbol(int reel, int row) const {
    return isOnGrid({reel, row}) && _lockedWilds[reel][row];
}

// Only adds locks; cells off the grid are skipped.
void SpinResultComponent::setCurrentLockedWilds(const Cells& cells) {
    for (const Cell& cell : cells) {
        if (isOnGrid(cell)) _lockedWilds[cell.reel][cell.row] = true;
    }
}

// The reported cells are kept, so the next startSpin can lock them again.
void SpinResultComponent::clearLockedWilds() {
    _lockedWilds.assign(_settings.reelCount, std::vector<bool>(_settings.rowCount));
}

bool SpinResultComponent::isMysterySymbol(int reel, int row) const {
    // A cell is a mystery if its reveal changed the symbol on display.
    return getSymbolId(reel, row, STATE_DISPLAY) != getSymbolId(reel, row, STATE_MYSTERY_REPLACED);
}

// A win of 50 on a bet of 100 with nothing else gives 1100000000: something was won, in coins, but
// neither large nor above the bet.
std::string SpinResultComponent::getMaskedSpinResultProperties() const {
    std::string mask;
    for (const MaskedProperty& property : MASKED_PROPERTIES) {
        mask += property.holds(*this) ? MASK_REQUIRED : MASK_NOT_ALLOWED;
    }
    return mask;
}

std::string SpinResultComponent::createMaskedPropertiesFromXML(const XmlSection& element) {
    std::string pattern;
    for (const MaskedProperty& property : MASKED_PROPERTIES) {
        const XmlSection wish = element.attribute(property.attribute);
        // An absent attribute counts as 2, which accepts both outcomes. With isLargeWin alone
        // switched on, the pattern is 2212222222.
        pattern += wish.text("2") == "2" ? MASK_WILD : wish.flag() ? MASK_REQUIRED : MASK_NOT_ALLOWED;
    }
    return pattern;
}

// The lengths must agree, and the wildcard works only in the pattern. 2212222222 rejects
// 1100000000 at the third character.
bool SpinResultComponent::matchesMask(std::string_view pattern, std::string_view properties) {
    return std::ranges::equal(pattern, properties, [](char wish, char is) { return wish == MASK_WILD || wish == is; });
}

}  // namespace machine::component::spinresult
