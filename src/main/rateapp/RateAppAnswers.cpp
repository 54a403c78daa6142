/*
 * Carries out the player's answers: records them in the rating model and the metrics, then opens
 * the next dialog or sends the metrics. On the way to the store the metrics go out at once; on the
 * way to the feedback form they wait until that form is submitted or cancelled.
 */
#include "main/rateapp/RateAppAnswers.h"

#include "main/Core.h"
#include "main/rateapp/RateAppDialogs.h"
#include "main/ui/dialogs/reportproblem/sendFeedback.h"

namespace client::rateapp {

namespace {

constexpr int GOOD = 4;  // stars
constexpr const char* FEEDBACK_TYPE = "negativeFeedback";

}  // namespace

void RateAppUserRatedCommand::execute() {
    const int stars = _event.rating;
    _model.rating = stars;
    // The event follows the change to the model, so its listeners find the new rating.
    _eventBus.dispatchEvent(RateAppSaveCookieEvent(RateAppSaveCookieEvent::SAVE));
    _metrics.metricsStartDate = _time.serverTimeSec();
    _metrics.rated = true;
    // 3 stars lead to the form, 4 to the store. UNKNOWN, sent by the dialog without stars, is
    // ruled out by name so that it reaches the store too.
    if (stars != RateAppModel::UNKNOWN && stars < GOOD) {
        Dialog::openRateNegativeFeedbackDialog();
        return;
    }
    Dialog::openRateAppStoreOpeningDialog();
    Core::forceUpdate();
    _eventBus.dispatchEvent(RateAppSendMetricsEvent());
}

void RateAppUserCancelledCommand::execute() {
    _model.dateToPromptAgain = _time.serverTimeSec() + ONE_WEEK;
    _eventBus.dispatchEvent(RateAppSaveCookieEvent(RateAppSaveCookieEvent::SAVE));
    _metrics.cancelledRating = true;
}

void RateAppFeedbackSubmitedCommand::execute() {
    const std::string feedback = _event.msg;
    _metrics.sentFeedback = true;
    _eventBus.dispatchEvent(RateAppSendMetricsEvent(feedback));
    ui::dialogs::reportproblem::sendFeedback(
        feedback, Value::object({{"repSrc", "rateapp"}, {"rating", _model.rating}, {"feedbackType", FEEDBACK_TYPE}}),
        {std::string(1, '\0')});
}

void RateAppFeedbackCancelledCommand::execute() {
    _metrics.cancelledFeedback = true;
    _eventBus.dispatchEvent(RateAppSendMetricsEvent());
}

}  // namespace client::rateapp
