#include "main/rateapp/RateAppSendMetricsCommand.h"

#include "main/Core.h"
#include "main/Gui.h"
#include "main/ui/panels/coinswarm/IconSwarmPanel.h"

namespace client::rateapp {

// A report that gets lost ends with the log-in. The next one brings the coins, if the server has given them.
void RateAppSendMetricsCommand::execute() {
    _context.detain(*this);
    Value told = outcome();
    const auto request = create<ServerRequest>(_model.httpPath + RATE_URL, /*ignoreResponse=*/false,
                                               /*ignoreError=*/true);
    request->appendPostObject(told);
    told.set("naid", Core::naid);
    _analytics.logEvent(ANALYTICS_EVENT_ID, told);
    _server.executeRequest(request).then(this, &RateAppSendMetricsCommand::repliedH);
}

Value RateAppSendMetricsCommand::outcome() const {
    const auto flag = [](bool isSet) { return isSet ? 1 : 0; };
    return Value::object({{"flow", static_cast<int>(_metrics.flowType)},
                          {"flow_start_date", _metrics.metricsStartDate},
                          {"rating", _model.rating},
                          {"rated", flag(_metrics.rated)},
                          {"cancelled_rating", flag(_metrics.cancelledRating)},
                          {"sent_feedback", flag(_metrics.sentFeedback)},
                          {"cancelled_feedback", flag(_metrics.cancelledFeedback)},
                          {"feedback_message", _event.msg}});
}

void RateAppSendMetricsCommand::repliedH(const Value& reply) {
    const std::int64_t coins = reply["addedCredits"].whole();
    if (coins > 0) Gui::iconSwarm->coinSwarm(coins);
    _context.release(*this);
}

}  // namespace client::rateapp
