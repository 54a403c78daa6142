#pragma once
#include "Vocabulary.h"
#include "main/analytics/AppsFlyerModel.h"
#include "main/analytics/IAppsFlyerSDK.h"
#include "zel/data/IPersistanceManager.h"

namespace client::analytics {

// What install attribution does on every platform: it watches the player's level, and knows which milestones were
// reported before.
class BaseAppsFlyer : public Object, public IAppsFlyerSDK {
public:
    static constexpr std::string_view APPSFLYER_EVENT_COOKIE_NAME = "appsFlyerEventTriggerTimes";

    void init() override;
    void test() override;
    void destroy() override;

protected:
    BaseAppsFlyer(zel::data::IPersistanceManager& store, const UserManager& users, const AppsFlyerModel& model)
        : _model(model), _store(store), _users(users) {}

    static Value testValues() { return Value::object({{"prop1", 1}, {"prop2", 2}}); }

    virtual void logXPLevel(int /*level*/) {}
    bool trigger(const std::string& eventName);  // false: it was reported before, on this device

    const AppsFlyerModel& _model;

private:
    zel::data::IPersistanceManager& _store;
    const UserManager& _users;
    std::shared_ptr<ActiveNumber> _level;
    Value _eventTriggerTimes;
};

}  // namespace client::analytics
