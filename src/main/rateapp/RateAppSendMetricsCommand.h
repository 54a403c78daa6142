/*
 * Declares the command that reports a finished rating flow, holding references to everything it
 * reads or calls, all of which must outlive it.
 */
#pragma once
#include "main/analytics/AnalyticsManager.h"
#include "main/rateapp/RateAppEvent.h"
#include "main/rateapp/RateAppReports.h"

namespace client::rateapp {

// Tells the server how it went.
class RateAppSendMetricsCommand : public Command {
public:
    // Names the analytics event only; the report for the server is queued without it.
    static constexpr const char* ANALYTICS_EVENT_ID = "rate_the_app";

    RateAppSendMetricsCommand(const RateAppSendMetricsEvent& event, const RateAppModel& model,
                              const RateAppMetricsModel& metrics, RateAppReports& reports, AnalyticsManager& analytics)
        : _event(event), _model(model), _metrics(metrics), _reports(reports), _analytics(analytics) {}

    void execute() override;

private:
    // Leaves out the player's id, which execute() adds for analytics.
    Value outcome() const;

    const RateAppSendMetricsEvent& _event;
    const RateAppModel& _model;
    const RateAppMetricsModel& _metrics;
    RateAppReports& _reports;
    AnalyticsManager& _analytics;
};

}  // namespace client::rateapp
