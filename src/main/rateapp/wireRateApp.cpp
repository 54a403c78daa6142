/*
 * Connects the rating feature's commands to their events and registers its shared state. Start-up
 * events fill the model, a triggered spin may open the prompt, and a started spin updates the
 * count, which leads to SAVE. Answers have their own commands, and SEND passes the outcome to
 * RateAppReports.
 */
#include "Vocabulary.h"
#include "main/Core.h"
#include "main/app/PlayerLoad.h"
#include "main/rateapp/RateAppAnswers.h"
#include "main/rateapp/RateAppProcessBootVarsCommand.h"
#include "main/rateapp/RateAppRecord.h"
#include "main/rateapp/RateAppSendMetricsCommand.h"
#include "main/rateapp/RateAppShowCommand.h"
#include "main/settings/ProcessBootVarsEvent.h"

namespace client {

void wireRateApp(Wiring& w) {
    using namespace rateapp;
    // Single instances, so that what one command writes the next one reads.
    w.single<RateAppModel>();
    w.single<RateAppMetricsModel>();
    w.single<RateAppReports>();
    w.on<RateAppProcessBootVarsCommand>(common::bootvars::BootvarsEvent::PROCESS);
    w.on<RateAppProcessCookieCommand>(settings::ProcessBootVarsEvent::COMPLETE);
    w.on<RateAppSaveCookieCommand>(RateAppSaveCookieEvent::SAVE);
    w.on<RateAppUpdateSpinsCommand>(SpinEvent::SPIN_STARTED);
    w.on<RateAppShowCommand>(SpinEvent::SPIN_TRIGGERED);
    w.on<RateAppUserRatedCommand>(RateAppUserActionEvent::RATED);
    w.on<RateAppUserCancelledCommand>(RateAppUserActionEvent::CANCELLED);
    w.on<RateAppFeedbackSubmitedCommand>(RateAppFeedbackEvent::SUBMITED);
    w.on<RateAppFeedbackCancelledCommand>(RateAppFeedbackEvent::CANCELLED);
    w.on<RateAppSendMetricsCommand>(RateAppSendMetricsEvent::SEND);
}

// Those that an earlier log-in has left.
void loadRateReports(const app::PlayerLoad& /*load*/) {
    // Does nothing if no report is stored or one is already under way; otherwise each reply starts
    // the next.
    Core::injector->getInstance<rateapp::RateAppReports>().sendNext();
}

}  // namespace client
