#include "main/rateapp/RateAppSendMetricsCommand.h"

#include "main/Core.h"
#include "main/Gui.h"
#include "main/ui/panels/coinswarm/IconSwarmPanel.h"

namespace client::rateapp {

// It goes out again until there is an answer: the server pays one report once, but names the coins each time. A restart
// ends that, and the next log-in brings them only if the server has had the report.
void RateAppSendMetricsCommand::execute() {
    constexpr double RETRY_DELAY = 3000;  // milliseconds
    _context.detain(*this);
    Value told = outcome();
    _request = create<ServerRequest>(_model.httpPath + RATE_URL, /*ignoreResponse=*/false, /*ignoreError=*/true);
    _request->setRetries(-1, RETRY_DELAY);
    _request->appendPostObject(told);
    told.set("naid", Core::naid);
    _analytics.logEvent(ANALYTICS_EVENT_ID, told);
    _server.executeRequest(_request).then(this, &RateAppSendMetricsCommand::repliedH).otherwise(this, [this] {
        _context.release(*this);
    });
}

RateAppSendMetricsCommand::~RateAppSendMetricsCommand() {
    if (_request) _server.cancel(*_request);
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
