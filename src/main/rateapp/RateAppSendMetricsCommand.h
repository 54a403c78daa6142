#pragma once
#include "main/analytics/AnalyticsManager.h"
#include "main/net/ServerManager.h"
#include "main/rateapp/RateAppEvent.h"
#include "main/rateapp/RateAppModel.h"
#include "rigwork/Context.h"

namespace client::rateapp {

// Tells the server how it went, and shows the coins that it gives for that.
class RateAppSendMetricsCommand : public Command {
public:
    static constexpr const char* RATE_URL = "remote/rate.php";
    static constexpr const char* ANALYTICS_EVENT_ID = "rate_the_app";

    RateAppSendMetricsCommand(const RateAppSendMetricsEvent& event, const RateAppModel& model,
                              const RateAppMetricsModel& metrics, ServerManager& server, AnalyticsManager& analytics,
                              Context& context)
        : _event(event), _model(model), _metrics(metrics), _server(server), _analytics(analytics), _context(context) {}
    ~RateAppSendMetricsCommand() override;

    void execute() override;

private:
    Value outcome() const;
    void repliedH(const Value& reply);

    const RateAppSendMetricsEvent& _event;
    const RateAppModel& _model;
    const RateAppMetricsModel& _metrics;
    ServerManager& _server;
    AnalyticsManager& _analytics;
    Context& _context;
    std::shared_ptr<ServerRequest> _request;
};

}  // namespace client::rateapp
