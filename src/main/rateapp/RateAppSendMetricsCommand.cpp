/*
 * Gathers the outcome of the rating flow from the model, the metrics and the event, then hands it
 * to RateAppReports for the server and to analytics.
 */
#include "main/rateapp/RateAppSendMetricsCommand.h"

#include "main/Core.h"

namespace client::rateapp {

void RateAppSendMetricsCommand::execute() {
    _reports.add(outcome());
    // Built a second time so that the player's id goes into the analytics event only.
    Value told = outcome();
    told.set("naid", Core::naid);
    _analytics.logEvent(ANALYTICS_EVENT_ID, told);
}

Value RateAppSendMetricsCommand::outcome() const {
    const auto flag = [](bool isSet) { return isSet ? 1 : 0; };
    // flow is the enum's position, EXISTING_USER being 3, so reordering FlowType changes what is
    // sent.
    return Value::object({{"flow", static_cast<int>(_metrics.flowType)},
                          {"flow_start_date", _metrics.metricsStartDate},
                          {"rating", _model.rating},
                          {"rated", flag(_metrics.rated)},
                          {"cancelled_rating", flag(_metrics.cancelledRating)},
                          {"sent_feedback", flag(_metrics.sentFeedback)},
                          {"cancelled_feedback", flag(_metrics.cancelledFeedback)},
                          {"feedback_message", _event.msg}});
}

}  // namespace client::rateapp
