/*
 * Follows the current player's level and remembers on the device which milestones were reported.
 * init() must come before trigger(), as it loads the record that trigger() consults; a platform's
 * class hears of new levels through logXPLevel().
 */
#include "main/analytics/BaseAppsFlyer.h"

#include "base/Json.h"
#include "main/data/UserManager.h"

namespace client::analytics {

void BaseAppsFlyer::init() {
    destroy();  // what the last log-in listened to
    if (const PlayerData* player = _users.currentPlayer()) {
        _level = player->getLevel();
        _level->signalUpdated().add(this, [this] { logXPLevel(base::number::toInt32(_level->get())); });
    }
    const std::string stored = _store.getData(APPSFLYER_EVENT_COOKIE_NAME).text();
    Log::debug(this, "eventTriggerTimes", stored);
    _eventTriggerTimes = base::json::parse(stored).value_or(Value());
    // A missing or unreadable record becomes an empty one, so each milestone counts as new.
    if (!_eventTriggerTimes.isObject()) _eventTriggerTimes = Value::object();
}

// The first call for a name stores the time and returns true; the second finds the name and
// returns false. Only its presence counts, not the time.
bool BaseAppsFlyer::trigger(const std::string& eventName) {
    if (_eventTriggerTimes.has(eventName)) return false;
    _eventTriggerTimes.set(eventName, platform::Clock::epoch().count());
    _store.setData(APPSFLYER_EVENT_COOKIE_NAME, base::json::write(_eventTriggerTimes));
    return true;
}

void BaseAppsFlyer::test() {
    Log::debug(this, "fake testEvent :" + base::json::write(testValues()));
}

void BaseAppsFlyer::destroy() {
    // Clears _level as it goes, so a second call, or one before init(), does nothing.
    if (const auto level = std::exchange(_level, nullptr)) level->signalUpdated().removeOwner(*this);
}

}  // namespace client::analytics
