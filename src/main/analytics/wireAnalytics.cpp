/*
 * Registers the objects for install attribution and game analytics, and ties their commands to
 * start-up events. Attribution acts on PRE_PROCESS and again after the preload, game analytics on
 * PROCESS.
 */
#include "Vocabulary.h"
#include "main/analytics/AnalyticsManager.h"
#include "main/analytics/AnalyticsProcessBootVarsCommand.h"
#include "main/analytics/AppsFlyerPostBootVarsInitPreloadCommand.h"
#include "main/analytics/AppsFlyerProcessBootVarsCommand.h"
#include "main/analytics/GAAnalytics.h"
#include "main/analytics/RTAppsFlyerSDK.h"
#include "main/app/events/PreloadInitEvent.h"

namespace client {

using common::bootvars::BootvarsEvent;

void wireAttribution(Wiring& w) {
    using namespace analytics;
    w.single<AppsFlyerModel>();
    w.single<AttributionBackend>();
    // Callers ask for the interface, so another implementation can be put in here without touching
    // them.
    w.single<IAppsFlyerSDK, RTAppsFlyerSDK>();
    w.on<AppsFlyerProcessBootVarsCommand>(BootvarsEvent::PRE_PROCESS);
    w.on<AppsFlyerPostBootVarsInitPreloadCommand>(app::events::PreloadInitEvent::POST);
}

void wireAnalytics(Wiring& w) {
    using namespace analytics;
    w.single<AnalyticsManager>();
    w.single<AnalyticsModel>();
    w.single<AnalyticsBackend>();
    w.single<GAAnalytics>();
    w.on<AnalyticsProcessBootVarsCommand>(BootvarsEvent::PROCESS);
}

}  // namespace client
