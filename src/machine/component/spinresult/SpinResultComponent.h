#pragma once
#include "machine/IMachineComponent.h"
#include "machine/LineResult.h"
#include "machine/component/spinresult/SpinResult.h"

namespace machine::component::spinresult {

// What the server has decided of the last spin, as the other components read it; and the cells that stay locked from
// one free spin to the next. Before the first spin everything is empty. No index, however wrong, fails.
class SpinResultComponent : public IMachineComponent {
public:
    enum State {
        STATE_RAW,                   // as the server names the symbols
        STATE_DISPLAY,               // as the reels end up showing them
        STATE_PRE_BUMPED,            // before the bump
        STATE_PRE_RESPIN,            // before the respin
        STATE_FIRST_SPIN,            // on which the reels first land
        STATE_MYSTERY_REPLACED,      // what pays
        STATE_LOCKED_WILD_REPLACED,  // that, with wilds over the locked scatters and specials
        STATE_COUNT,
    };

    static constexpr char MASK_NOT_ALLOWED = '0';
    static constexpr char MASK_REQUIRED = '1';
    static constexpr char MASK_WILD = '2';

    SpinResultComponent(const MachineSettings& settings, const MachineModel& model, const FreeSpinsModel& freeSpins,
                        TimeManager& time);

    // For the machine
    void startSpin();
    bool canParse(const Value& spinRes) const;  // it has all that is needed, in the shape of this machine
    void parseResultResponse(const Value& spinRes, const Value& udata, int machineId);
    void setBetTotalAmount(std::int64_t bet) { _betTotalAmount = bet; }
    void setFreeSpinsRemaining(int count) { _freeSpinsRemaining = count; }

    bool hasResult() const { return _hasResult; }  // from the reply until the next spin starts
    const SpinResult& getResult() const { return _result; }
    const Value& getRawResult() const { return _raw; }
    Milliseconds getTimeSinceLastSpinMs() const;

    // Symbols
    const ReelState& getReelState(State state) const { return _states[state]; }
    int getSymbolId(int reel, int row, State state) const { return _states[state].getSymbolId(reel, row); }
    const std::vector<int>& getReelSymbolIdList(int reel) const;              // of STATE_DISPLAY
    const std::vector<int>& getReelSymbolIdListFirstSpin(int reel) const;     // of STATE_FIRST_SPIN
    int getBestBonusCount(const std::vector<std::vector<int>>& lines) const;  // each line as its rows

    // Strip indexes of the top row; -1 where the server names none
    int getReelIndexPostBump(int reel) const;
    int getReelIndexPreBumped(int reel) const;
    int getRespinReelIndex(int reel) const;  // before the respin

    // Wins
    std::int64_t getTotalWin() const { return _result.totalWin; }  // without the bag
    std::int64_t getBetTotalAmount() const { return _betTotalAmount; }
    bool isPositiveWin() const { return getTotalWin() > _betTotalAmount; }
    bool isBigWin() const { return _result.isBigWin; }
    bool isSuperBigWin() const { return _result.isSuperBigWin; }
    bool isMegaBigWin() const { return _result.isMegaBigWin; }
    bool isLargeWin() const { return isBigWin() || isSuperBigWin() || isMegaBigWin(); }
    bool wonSomething() const {
        return hasCollectionPrize() || getTotalWin() != 0 || hasBonus() || getFreeSpins() != 0;
    }
    const std::vector<LineResult>& getLineResultList() const { return _lineResults; }  // the largest first
    const LineResult* getFiveRowLineResult() const;  // never null with hasFiveInARow()
    bool hasFiveInARow() const { return _result.hasFiveInARow; }
    bool hasFiveInARowShare() const { return _hasFiveInARowShare; }
    const BonusResult& getBag() const { return _result.bag; }

    // Free spins
    int getFreeSpins() const { return _result.freeSpins; }  // won by this spin
    int getFreeSpinsRemaining() const { return _freeSpinsRemaining; }
    bool hasFreeSpins() const { return getFreeSpins() != 0 || _freeSpinsRemaining != 0; }
    bool isFreeSpin() const { return _result.isFreeSpin; }
    bool isLastFreeSpin() const;

    // Locked wilds
    bool isLockedSymbol(int reel, int row) const;
    const Cells& getCurrentLockedWilds() const { return _reportedLockedWilds; }  // as the last reply named them
    void setCurrentLockedWilds(const Cells& cells);                              // locks these as well
    void clearLockedWilds();

    // Other features
    bool hasRespin() const { return !_respinReels.empty(); }
    const std::vector<int>& getRespinReels() const { return _respinReels; }
    std::int64_t getPreRespinWin() const { return _result.preRespinWin; }
    bool hasMystery() const { return _states[STATE_DISPLAY] != _states[STATE_MYSTERY_REPLACED]; }
    bool isMysterySymbol(int reel, int row) const;
    int getPreMysteryId() const { return _result.preMysteryId; }  // as which every mystery symbol lands; -1: none
    bool hasBonus() const { return _result.hasBonus; }
    bool hasCollectionPrize() const { return _result.collectionPrizeId > -1; }
    int getCollectionPrizeId() const { return _result.collectionPrizeId; }
    const std::vector<int>& getStickerIds() const { return _result.stickerIds; }
    bool showCrossPromo() const { return _result.showCrossPromo; }

    // Ten properties as a character each, and the patterns by which a configuration picks results.
    std::string getMaskedSpinResultProperties() const;
    static std::string createMaskedPropertiesFromXML(const XmlSection& element);
    static bool matchesMask(std::string_view pattern, std::string_view properties);

private:
    void parseStates(const Value& spinRes);
    void parseStops(const Value& spinRes);
    void parseLines(const Value& lines);
    void filterFiveInARow();
    bool isOnGrid(Cell cell) const;

    const MachineSettings& _settings;
    const MachineModel& _model;
    const FreeSpinsModel& _freeSpinsModel;
    TimeManager& _time;

    bool _hasResult = false;
    SpinResult _result;
    Value _raw;
    Milliseconds _serverTimeOfLastResultMs{NAN};

    std::array<ReelState, STATE_COUNT> _states;
    std::vector<int> _postBumpIndexes;
    std::vector<int> _preBumpIndexes;
    std::vector<int> _respinIndexes;
    std::vector<int> _respinReels;
    ReelState::Marks _lockedWilds;
    Cells _reportedLockedWilds;

    std::vector<LineResult> _lineResults;
    std::int64_t _betTotalAmount = 0;
    int _freeSpinsRemaining = 0;
    bool _hasFiveInARowShare = false;
};

}  // namespace machine::component::spinresult
