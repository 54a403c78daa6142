#pragma once
#include "Vocabulary.h"
#include "main/analytics/AnalyticsItem.h"
#include "main/analytics/AnalyticsModel.h"
#include "main/analytics/IAppsFlyerSDK.h"

namespace client::analytics {

// Where features report what the player does. Every event goes to the log, and to each provider's item in turn.
class AnalyticsManager {
public:
    AnalyticsManager(IAppsFlyerSDK& attribution, const AnalyticsModel& model)
        : _appsFlyerSDK(attribution), _model(model) {}

    void addItem(std::shared_ptr<AnalyticsItem> item) { _itemList.push_back(std::move(item)); }

    void logEvent(const std::string& eventId, const Value& parameters = nullptr);
    void logLevelUp(int level, const std::string& machineIdName);
    // After the reels have stopped, with the player's spin count of the reply. Only round counts are reported.
    void logSpin(const std::string& machineIdName, std::int64_t bet, std::int64_t win, std::int64_t spinCount);
    void logIAPPurchase(double usdPrice);
    void logError(const std::string& errorId, const std::string& message);
    void startTimedEvent(const std::string& eventId);
    void endTimedEvent(const std::string& eventId);

    IAppsFlyerSDK& appsFlyer() const { return _appsFlyerSDK; }

private:
    IAppsFlyerSDK& _appsFlyerSDK;
    const AnalyticsModel& _model;
    std::vector<std::shared_ptr<AnalyticsItem>> _itemList;
};

}  // namespace client::analytics
