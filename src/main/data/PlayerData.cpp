/*
 * Turns the server's records into a user's typed numbers and answers what depends on them.
 * parseData() does the full job at log-in; later replies go through narrower methods that touch
 * only some members, and parseTeamData() fills the same object for a team mate from fewer members.
 * Coins, gems, level and experience get new objects at each of these two parses, so a listener has
 * to be added after it.
 */
#include "main/data/PlayerData.h"

#include "main/common/errorhandling/ErrorManager.h"
#include "main/data/Record.h"
#include "main/fb/RequestType.h"

namespace client::data {

void PlayerData::parseData(const Value& userRecord, const Value& initData) {
    _dxpOnSessionStart = toReal(userRecord["dxp"]);
    _keysCollected->set(toReal(userRecord["kc"]));
    _pendingDXpSeconds = toReal(userRecord["pdxp"]);
    _lastPrizeSystemCohortSwitchDate = toReal(userRecord["lpscs"]);
    _prizeSystemCohort = toInt(userRecord["psc"]);
    const double session = toReal(userRecord["fid"]);
    // A missing or fractional number counts as 0 sessions: NaN never equals itself, and 3.5
    // truncates to 3.
    _sessionCount = std::trunc(session) == session ? toInt(session) : 0;
    _spinCount = userRecord["s"].whole();

    // Comes before the uses of _xp and _level below, which must meet the new objects.
    replaceNumbers(userRecord, toReal(userRecord["xps"]), toReal(userRecord["xpe"]));
    _xp->signalOverflow.add(this, &PlayerData::xpOverflowH);
    _xpc = std::make_shared<ActiveNumber>(toReal(userRecord["xpc"]));
    rylc = toReal(userRecord["rylc"]);
    npsoc = toReal(userRecord["npsoc"]);
    npsop = toReal(userRecord["npsop"]);
    _vipPoints = toInt(userRecord["vip"]);
    _isFTU = _xp->get() == 0 && _level->get() == 1;
    _isPayingUser = userRecord["pu"].toBool();

    _levelDataLookup.clear();
    for (const Value& record : valuesOf(initData["nearbyLevels"])) {
        const LevelData level(record);
        _levelDataLookup.insert_or_assign(level.getLevel(), level);
    }
    _extraMachineInfo.clear();
    for (const Value& info : valuesOf(initData["extraMachineInfo"])) {
        _extraMachineInfo.push_back({toInt(info["id"]), info["lines"]});
    }
    _dailyReward = initData["dailyReward"];
    _isParsed = true;
}

void PlayerData::take(const Value& userRecord) {
    rylc = userRecord["rylc"].number(rylc);
    _pendingDXpSeconds = userRecord["pdxp"].number(_pendingDXpSeconds);
    _spinCount = userRecord["s"].whole(_spinCount);
}

void PlayerData::parseTeamData(const Value& record) {
    const double xp = toReal(record["xp"]);
    // This record is read without level bounds, so both are the experience itself: 120 gives the
    // range 120 to 120.
    replaceNumbers(record, xp, xp);
    _inboxFull = record["if"].looselyEquals(1);
}

void PlayerData::replaceNumbers(const Value& record, double minXp, double maxXp) {
    // New objects instead of set(): whoever holds an old one keeps it, with its listeners, but
    // gets no further changes from here.
    _coins = std::make_shared<UserCoins>(toReal(record["cr"]));
    _gems = std::make_shared<ActiveNumber>(toReal(record["gems"]));
    _level = std::make_shared<ActiveNumber>(toReal(record["xpl"]));
    _xp = std::make_shared<zel::data::RangeNumber>(toReal(record["xp"]), minXp, maxXp);
}

void PlayerData::xpOverflowH(double delta, double value) const {
    Log::debug(this, "xp overflow", "delta", delta, "value", value, "max", _xp->getMax(), "over",
               value - _xp->getMax());
}

void PlayerData::storeDebugData(const Value& userRecord) {
    _serverUserData = userRecord;
    _lbr = userRecord["lbr"].has("msg") ? userRecord["lbr"] : Value();
}

void PlayerData::storeServerData(const Value& userRecord) {
    // Goes first, so that listeners to the VIP signal already read the new record's bonuses.
    storeDebugData(userRecord);
    updateVipPoints(userRecord);
}

void PlayerData::updatePlayerDataAfterPurchase(const Value& userRecord) {
    _isPayingUser = userRecord["pu"].toBool();
    updateVipPoints(userRecord);
}

void PlayerData::updateVipPoints(const Value& userRecord) {
    const int points = toInt(userRecord["vip"]);
    // The field changes before the listeners run: from 100 to 150 they get (100, 150), and
    // vipPoints() already says 150.
    if (points != _vipPoints) vipPointsUpdatedSignal.dispatch(std::exchange(_vipPoints, points), points);
}

void PlayerData::parseLevels(const Value& levelUps) {
    for (const Value& record : valuesOf(levelUps)) {
        const LevelData level(record);
        // Level 3000 is still kept, 3001 is dropped; a known level is overwritten in place.
        if (level.getLevel() <= MAX_XP_LEVEL) _levelDataLookup.insert_or_assign(level.getLevel(), level);
    }
}

const LevelData* PlayerData::findLevelData(int level) const {
    const auto found = _levelDataLookup.find(level);
    // The pointer stays good while levels are added, until parseData() clears the map.
    return found == _levelDataLookup.end() ? nullptr : &found->second;
}

const LevelData& PlayerData::getLevelData(int level) const {
    if (const LevelData* data = findLevelData(level)) return *data;
    throw base::Error("No data for level " + std::to_string(level), ErrorManager::ERROR_LEVELUP);
}

bool PlayerData::isDailyRewardReady() const {
    return _dailyReward["ready"].toBool() && _dailyReward["coins"].number() > 0;
}

bool PlayerData::canGift(const std::string& requestType) const {
    if (_inboxFull) return false;
    const auto flag = _canGiftFields.find(RequestType::normaliseSendExclusion(requestType));
    // A type without a flag may be sent; asking here makes no entry, unlike getCanGift().
    return flag == _canGiftFields.end() || flag->second.get();
}

CanGiftActiveBoolean& PlayerData::getCanGift(const std::string& requestType) {
    return _canGiftFields.try_emplace(RequestType::normaliseSendExclusion(requestType), true).first->second;
}

}  // namespace client::data
