#pragma once
#include "Vocabulary.h"
#include "main/data/CanGiftActiveBoolean.h"
#include "main/data/LevelData.h"
#include "main/data/UserCoins.h"
#include "zel/data/RangeNumber.h"

namespace client::data {

// A user's numbers. The server sets balance, gems, keys, level and experience at the start; from then on the features
// count them. Every log-in replaces the observed numbers (but the keys): who listens to one holds it.
class PlayerData : public Object {
public:
    using Number = std::shared_ptr<ActiveNumber>;

    static constexpr int MAX_XP_LEVEL = 3000;
    static constexpr int LEGACY_PRIZE_SYSTEM = 1;  // the cohorts
    static constexpr int PRIZE_BOX_SYSTEM = 2;

    struct ExtraMachineInfo {
        int id;
        Value lines;  // as the lobby shows them
    };

    void parseData(const Value& userRecord, const Value& initData);  // the replies to "uData" and "getInitData"
    bool isParsed() const { return _isParsed; }

    // What the reply to a spin, and that about a machine, say anew of him. What they leave out stays.
    void take(const Value& userRecord);
    // Of every other record only the VIP points and the tournament result that waits count.
    void storeServerData(const Value& userRecord);
    void storeDebugData(const Value& userRecord);  // leaves the VIP points alone
    void updatePlayerDataAfterPurchase(const Value& userRecord);
    const Value& serverUserData() const { return _serverUserData; }  // the last one, as received

    // Wealth
    const Number& getCoins() const { return _coins; }
    const Number& getGems() const { return _gems; }
    const Number& keysCollected() const { return _keysCollected; }
    int vipPoints() const { return _vipPoints; }
    Signal<int, int> vipPointsUpdatedSignal;  // previous, new

    // What is added to his free boxes and bought coins, in the server's words; empty for nothing.
    std::string freeBoxLevelBonus() const { return _serverUserData["hourly_xplb"].text(); }
    std::string freeBoxLeagueBonus() const { return _serverUserData["hourly_lbtb"].text(); }
    std::string coinsLevelBonus() const { return _serverUserData["shop_xplb"].text(); }
    std::string coinsVipBonus() const { return _serverUserData["shop_vipb"].text(); }
    std::string coinsLeagueBonus() const { return _serverUserData["shop_lbtb"].text(); }
    std::string nextLeagueBonus() const { return _serverUserData["lbpbtb"].text(); }
    std::int64_t videoReward() const { return _serverUserData["rvc"].whole(10'000); }  // the coins of a video

    // Level and experience
    const Number& getLevel() const { return _level; }
    const std::shared_ptr<zel::data::RangeNumber>& getXp() const { return _xp; }  // within the level
    const Number& getXpc() const { return _xpc; }
    double getLegacyXpLevel() const { return _serverUserData["xpla"].number(); }
    void parseLevels(const Value& levelUps);
    const LevelData& getLevelData(int level) const;   // a level that the server never sent is a fatal error
    const LevelData* findLevelData(int level) const;  // null then
    double getPendingDXPSeconds() const { return _pendingDXpSeconds; }  // of double experience, not yet started
    double dxpOnSessionStart() const { return _dxpOnSessionStart; }     // when it ends, in server seconds

    // What kind of player
    bool isFirstTimeUser() const { return _isFTU; }
    bool isPayingUser() const { return _isPayingUser; }
    int sessionCount() const { return _sessionCount; }
    std::int64_t spinCount() const { return _spinCount; }
    int prizeSystemCohort() const { return _prizeSystemCohort; }
    bool hasLegacyPrizes() const { return _prizeSystemCohort == LEGACY_PRIZE_SYSTEM; }  // neither boxes nor goals
    double lastPrizeSystemCohortSwitchDate() const { return _lastPrizeSystemCohortSwitchDate; }  // server seconds

    // Machines
    std::int64_t getSavedBet() const { return _savedBet; }  // the total bet on leaving the last one; 0: none
    void setSavedBet(std::int64_t bet) { _savedBet = bet; }
    const std::vector<ExtraMachineInfo>& extraMachineInfo() const { return _extraMachineInfo; }

    // What waits to be shown; missing where nothing does.
    const Value& lbr() const { return _lbr; }  // a tournament result
    void clearLBR() { _lbr = {}; }
    const Value& dailyReward() const { return _dailyReward; }
    void setDailyReward(Value record) { _dailyReward = std::move(record); }
    bool isDailyRewardReady() const;

    // Of another user: what the server tells of a team mate, and what may be sent to him.
    void parseTeamData(const Value& record);
    void parseRequestData() { _requestDataParsed = true; }
    bool requestDataParsed() const { return _requestDataParsed; }
    bool getInboxFull() const { return _inboxFull; }
    bool canGift(const std::string& requestType) const;
    CanGiftActiveBoolean& getCanGift(const std::string& requestType);

    // What offers are chosen by: the coins lost; the coins and the percentage for those who never paid.
    double rylc = 0;
    double npsoc = 0;
    double npsop = 0;

private:
    void replaceNumbers(const Value& record, double minXp, double maxXp);
    void updateVipPoints(const Value& userRecord);
    void xpOverflowH(double delta, double value) const;

    Number _coins = std::make_shared<UserCoins>();
    Number _gems = std::make_shared<ActiveNumber>();
    const Number _keysCollected = std::make_shared<ActiveNumber>();
    Number _level = std::make_shared<ActiveNumber>();
    std::shared_ptr<zel::data::RangeNumber> _xp = std::make_shared<zel::data::RangeNumber>(0, 0, 0);
    Number _xpc = std::make_shared<ActiveNumber>();
    std::map<int, LevelData> _levelDataLookup;
    std::map<std::string, CanGiftActiveBoolean> _canGiftFields;
    std::vector<ExtraMachineInfo> _extraMachineInfo;
    Value _serverUserData;
    Value _lbr;
    Value _dailyReward;
    std::int64_t _savedBet = 0;
    double _pendingDXpSeconds = 0;
    double _dxpOnSessionStart = 0;
    double _lastPrizeSystemCohortSwitchDate = 0;
    std::int64_t _spinCount = 0;
    int _vipPoints = 0;
    int _sessionCount = 0;
    int _prizeSystemCohort = 0;
    bool _isParsed = false;
    bool _isFTU = false;
    bool _isPayingUser = false;
    bool _inboxFull = false;
    bool _requestDataParsed = false;
};

}  // namespace client::data
