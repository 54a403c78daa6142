#pragma once
#include "Vocabulary.h"

namespace client::data {

// One level as the server describes it: what fills it, and what reaching it brings.
class LevelData {
public:
    explicit LevelData(const Value& record);

    int getLevel() const { return _level; }
    double getXp() const { return _xp; }  // that fills this level
    std::int64_t getCoins() const { return _coins; }
    int getGems() const { return _gems; }
    int getVip() const { return _vip; }
    const std::string& getVipTierId() const { return _vipTierId; }
    int getUnlockKeys() const { return _unlockKeys; }
    double getMaxBetUnlocked() const { return _maxBetUnlocked; }  // NaN unless the level raises it
    bool getHasMaxBetIncreased() const { return _hasMaxBetIncreased; }
    const std::string& dlg() const { return _dlg; }  // the dialog that follows; empty: none

private:
    int _level;
    double _xp;
    std::int64_t _coins;
    int _gems;
    int _vip;
    std::string _vipTierId;
    int _unlockKeys;
    double _maxBetUnlocked;
    bool _hasMaxBetIncreased;
    std::string _dlg;
};

}  // namespace client::data

using client::data::LevelData;
