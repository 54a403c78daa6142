#pragma once
#include "main/data/MachineThemeData.h"

namespace zel::net {
class ObjectRequest;
}
namespace client::app::settings {
struct AppSettings;
}

namespace client::data {

// A slot machine of the catalogue, by which every feature refers to one: where its files are, whether it may be played,
// what the server says of its game, and what the player left behind in it.
class PlayableMachineThemeData : public MachineThemeData {
public:
    struct Cell {
        int reel;
        int row;
        bool operator==(const Cell&) const = default;
    };
    using Cells = std::vector<Cell>;

    // Of a reply's [reel, row] pairs. Whoever knows the grid checks that they lie in it.
    static Cells parseCells(const Value& positions);

    PlayableMachineThemeData(const Value& themeData, const MachinesHelpers& machineHelpers, CookieGroup& machineUse,
                             const app::settings::AppSettings& settings);

    int getId() const { return _id; }
    std::string getTemplate() const override { return _template; }
    int getPubReleaseDate() const override { return _pubReleaseDate; }
    Milliseconds getLastUse() const override { return _lastUseCache; }
    bool getHighLimit() const { return _highLimit; }
    bool getIsGameOfTheDay() const { return _isGameOfTheDay; }
    bool getIsFeatured() const { return _isFeatured; }
    const std::vector<std::string>& badgesList() const { return _badgesList; }
    const std::vector<int>& getPrizeSymbolList() const { return _prizeSymbolList; }
    int getNumberofSymbols() const { return static_cast<int>(_prizeSymbolList.size()); }

    // Who may play it
    bool isUnlocked() const { return _isUnlocked; }
    bool isLocked() const { return !_isUnlocked; }
    bool isPlayable() const { return _isUnlocked; }
    bool isReleased() const;
    bool isUnlockable() const { return isReleased() && !_isUnlocked; }
    bool isForceUnlocked() const { return _isUnlocked && !isReleased(); }
    bool isOnSale() const;  // the coin sale that runs gives it to whoever buys
    void unlock() { _isUnlocked = true; }
    double getLockLevel() const { return _unlockLevel; }
    int keysToUnlock() const { return _keysToUnlock; }  // before that level
    bool hasBeenUnlockPromoted() const { return _unlockPromoted->get().toBool(); }
    void setHasBeenUnlockPromoted(bool value) { _unlockPromoted->set(value); }
    const std::string& getMinVersion() const { return _minRealAppVersion; }
    bool doesRequireUpdate() const;

    // Its files on the content server
    std::string getMachineUrl() const { return _folderUrl + _fileName + ".res"; }
    std::string getMachineXmlUrl() const { return _folderUrl + getIdName() + ".xml"; }
    std::string getSymbolsTextureUrl() const { return _folderUrl + _fileName + "_prizes.ztex"; }
    bool isPreloadedMachine() const { return false; }

    // Its game, as the server answers "getMachine". Asking counts as a use of the machine.
    void loadMachineData();
    void cancelMachineDataLoad();
    Signal<PlayableMachineThemeData&> signalMachineDataLoaded;
    const Value& getRawMachineData() const { return _rawMachineData; }  // missing until the reply is there
    int getLineCount() const { return _lineCount; }
    const Value& xpLineLimits() const { return _xpLineLimits; }
    double bigWinMinRatio() const { return _bwRatio; }  // of win to bet
    const std::vector<std::int64_t>& getTotalBetOptionList() const { return _totalBetOptionList; }
    const std::vector<int>& getTotalBetOptionLevelList() const { return _totalBetOptionLevelList; }  // that allow them

    // Free spins that wait here. What is not given stays as it is.
    void setWonFreeSpins(int spins, std::optional<std::int64_t> totalBet = {}, std::optional<int> multiplier = {});
    void setLockedWildSpins(int spins, Cells positions, std::optional<std::int64_t> totalBet = {});
    void updateLockedWildPositions(Cells positions) { _lockedWildPositions = std::move(positions); }
    void setWonFreeSpinMulti(int multiplier) { _wonFreeSpinMulti = multiplier; }
    void parsePendingFreeSpins(const Value& pfs);  // of a user record; takes what it says of this machine
    void parseFreeSpinRound(const Value& pfs);     // only what the round has brought so far
    int getWonFreeSpinCount() const { return _wonFreeSpinCount; }
    std::int64_t getWonFreeSpinTotalBet() const { return _wonFreeSpinTotalBet; }
    int getWonFreeSpinMulti() const { return _wonFreeSpinMulti; }
    const Cells& getLockedWildPositions() const { return _lockedWildPositions; }
    int getPlayedFreeSpinCount() const { return _playedFreeSpinCount; }
    std::int64_t getPlayedFreeSpinPayout() const { return _playedFreeSpinPayout; }

    // Kept for the lobby
    void setShowArrows() { _showArrows = true; }
    bool getShowArrows() const { return _showArrows; }
    int remainingKeysToUnlock = -1;

    // Kept for the spin music, which goes on with another track at each visit
    int loopSndIdx() { return _loopSndIdx++; }
    void setLoopSndIdx(int index) { _loopSndIdx = index; }
    std::map<std::string, int> spinMusicPlaylistSelectIdxLookup;

private:
    void machineDataH(const zel::net::ObjectRequest& request);

    const app::settings::AppSettings& _settings;
    const int _id;
    const int _pubReleaseDate;
    const std::string _template;
    const bool _highLimit;
    const bool _isGameOfTheDay;
    const bool _isFeatured;
    const std::string _minRealAppVersion;
    const std::vector<int> _prizeSymbolList;
    std::vector<std::string> _badgesList;
    const double _unlockLevel;
    const int _keysToUnlock;
    bool _isUnlocked;

    const std::string _fileName;
    const std::string _folderUrl;
    const std::shared_ptr<CookieData> _lastUse;
    const std::shared_ptr<CookieData> _unlockPromoted;
    Milliseconds _lastUseCache = 0ms;

    std::weak_ptr<zel::net::ObjectRequest> _rawMachineDataRequest;  // the channel holds it
    Value _rawMachineData;
    int _lineCount = 0;
    Value _xpLineLimits;
    double _bwRatio = 0;
    std::vector<std::int64_t> _totalBetOptionList;
    std::vector<int> _totalBetOptionLevelList;

    int _wonFreeSpinCount = 0;
    std::int64_t _wonFreeSpinTotalBet = 0;
    int _wonFreeSpinMulti = 0;
    int _playedFreeSpinCount = 0;  // of the round that waits
    std::int64_t _playedFreeSpinPayout = 0;
    Cells _lockedWildPositions;
    bool _showArrows = false;
    int _loopSndIdx = -1;
};

}  // namespace client::data
