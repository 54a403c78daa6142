// What the player is shown and told when the lobby has come.
#include "main/AppMain.h"
#include "main/Core.h"
#include "main/ads/ShowAdEvent.h"
#include "main/app/Login.h"
#include "main/appnews/AppNewEvent.h"
#include "main/common/offerack/OfferAcknowledgementEvent.h"
#include "main/externalnews/ExternalNewsEvent.h"
#include "main/net/LogRequest.h"
#include "main/net/ServerManager.h"
#include "zel/debug/IStorageDebugger.h"

namespace client {

using appnews::AppNewEvent;
using common::offerack::OfferAcknowledgementEvent;
using externalnews::ExternalNewsEvent;

namespace {

// The cookie's existence is the mark of a crash. It is cleared before the logs are looked at, so
// one crash is reported at most once, even if there turns out to be no log to send.
void reportHardCrash() {
    if (!Core::hardCrashCookie->exists()) return;
    Core::hardCrashCookie->clear();
    const std::vector<std::string> logs = Core::storageDebugger->getLogList(2);  // this run's comes first
    // The log of the earlier run is the second entry; with fewer than two there is nothing to
    // report, and logs[1] would be out of range.
    if (logs.size() < 2) return;
    Core::server->executeRequest(create<net::LogRequest>(std::vector{logs[1]}, *Core::server,
                                                         net::LogRequest::ERROR_TYPE, "Hard crash",
                                                         /*monitorFirstLog=*/false, /*splitLog=*/false));
}

// These queue as they come; nothing waits for them.
void continueStartupProcess() {
    // The crash report goes first, then the events in this order: offers, news, external news,
    // adverts.
    EventDispatcher& bus = *Core::eventBus;
    reportHardCrash();
    bus.dispatchEvent(OfferAcknowledgementEvent(OfferAcknowledgementEvent::SHOW_OFFERS_ON_STARTUP));
    bus.dispatchEvent(AppNewEvent(AppNewEvent::SHOW_NEWS_ON_STARTUP));
    bus.dispatchEvent(ExternalNewsEvent(ExternalNewsEvent::SHOW_EXTERNAL_NEWS_DIALOG));
    bus.dispatchEvent(ads::ShowAdEvent("announcement", true));
    bus.dispatchEvent(ads::ShowAdEvent("game_load"));
}

}  // namespace

// Runs from the post-render signal that postPreloadInit() hooks. The step is ignored, so the whole
// sequence runs on each call.
void AppMain::showDialogsUponAppReady(std::size_t /*firstStep*/) {
    continueStartupProcess();
}

}  // namespace client
