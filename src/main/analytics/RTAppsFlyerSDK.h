#pragma once
#include "main/analytics/AttributionBackend.h"
#include "main/analytics/BaseAppsFlyer.h"
#include "main/net/ServerManager.h"

namespace client::analytics {

// Install attribution on phones and tablets: milestones go to the device's service, and what that knows of the
// install's origin goes to the game server, which may reward it.
class RTAppsFlyerSDK : public BaseAppsFlyer {
public:
    static constexpr const char* UDATE_INSTALL_URL = "remote/update_install.php";

    RTAppsFlyerSDK(zel::data::IPersistanceManager& store, const UserManager& users, const AppsFlyerModel& model,
                   AttributionBackend& backend, net::ServerManager& server, EventDispatcher& eventBus)
        : BaseAppsFlyer(store, users, model), _backend(backend), _server(server), _eventBus(eventBus) {}

    void init() override;
    void logAmountOfSpinsEvent(double amountOfSpins) override;
    void logPurchaseEvent(const std::string& receipt, double usdPrice) override;
    void logFBConnect() override;
    void forgetMe() override {}  // the service keeps nothing that it could be asked to forget
    void destroy() override;
    void test() override;

protected:
    void logXPLevel(int level) override;

private:
    void send(const std::string& eventName, const Value& values, const std::string& logLine);
    void sendOnce(const std::string& eventName, const Value& values, const std::string& logLine);
    void noticeH(AttributionBackend::Notice notice, const std::string& data);
    void installUpdatedH();

    AttributionBackend& _backend;
    net::ServerManager& _server;
    EventDispatcher& _eventBus;
};

}  // namespace client::analytics
