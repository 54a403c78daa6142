// What the player is shown and told when the lobby has come.
#include "main/Core.h"
#include "main/Gui.h"
#include "main/ads/ShowAdEvent.h"
#include "main/app/AppMain.h"
#include "main/app/Login.h"
#include "main/appnews/AppNewEvent.h"
#include "main/common/offerack/OfferAcknowledgementEvent.h"
#include "main/common/purchasing/managers/CoinPurchaseManager.h"
#include "main/externalnews/ExternalNewsEvent.h"
#include "main/jackpots/JackpotDialogs.h"
#include "main/net/LogRequest.h"
#include "main/net/ServerManager.h"
#include "main/nonpayerspecial/NPSDialogs.h"
#include "main/ui/dialogs/RewardDialogs.h"
#include "main/ui/dialogs/SystemDialogs.h"
#include "main/ui/dialogs/error/ErrorDialogProperties.h"
#include "main/ui/dialogs/multiXp/MultiXpDialogs.h"
#include "main/ui/panels/coinswarm/IconSwarmPanel.h"
#include "zel/debug/IStorageDebugger.h"
#include "zel/gpustage/GpuStage.h"

namespace client::app {

using appnews::AppNewEvent;
using common::offerack::OfferAcknowledgementEvent;
using externalnews::ExternalNewsEvent;

namespace {

// Strictly one after another: each step opens its dialog, or has none for this player, and the next one waits until
// that is gone.
constexpr Dialog::Opened<DisplayDialog> (*STARTUP_CHAIN[])() = {
    Dialog::createDailyRewardStartupDialog,
    Dialog::createWhatsNewDialog,
    Dialog::createSpecialOfferStartupDialog,
    Dialog::createJackpotsNowAvailableDialog,
};

constexpr auto COINS_LAND = 1200ms;  // he sees those of one dialog arrive before the next one covers them

void showCrashRecovery() {
    if (!Core::renderCrashCookie->exists()) return;
    // Cleared before the dialog opens, so that one crash is told of once, however the dialog ends.
    Core::renderCrashCookie->clear();
    XMLLocalString& local = *Core::localString;
    ErrorDialogProperties properties(
        local.load("It appears that you may have experienced a crash during your last play.\n"
                   "Do not worry, all your progress was safely stored on our server and has been restored."));
    properties.title = local.load("Crash recovery");
    properties.continueButtonLabel = local.load("Ok");
    properties.reportButtonLabel = local.load("Send Report");
    Dialog::openError(properties);
}

void reportHardCrash() {
    if (!Core::hardCrashCookie->exists()) return;
    Core::hardCrashCookie->clear();
    const std::vector<std::string> logs = Core::storageDebugger->getLogList(2);  // this run's comes first
    // With a single log there is none from the run that crashed: nothing is sent, and the marker
    // is gone all the same. With two, logs[0] is this run's, and only logs[1] goes to the server.
    if (logs.size() < 2) return;
    Core::server->executeRequest(create<net::LogRequest>(std::vector{logs[1]}, *Core::server,
                                                         net::LogRequest::ERROR_TYPE, "Hard crash",
                                                         /*monitorFirstLog=*/false, /*splitLog=*/false));
}

// A template, so that each event in the table below is passed on with its own type.
template <class Announcement>
void announce(const Announcement& announcement) {
    Core::eventBus->dispatchEvent(announcement);
}

// These queue as they come; nothing waits for them.
constexpr void (*STARTUP_NOTICES[])() = {
    showCrashRecovery,
    reportHardCrash,
    Dialog::showOnloadMessage,
    [] { announce(OfferAcknowledgementEvent(OfferAcknowledgementEvent::SHOW_OFFERS_ON_STARTUP)); },
    [] { announce(AppNewEvent(AppNewEvent::SHOW_NEWS_ON_STARTUP)); },
    [] { announce(ExternalNewsEvent(ExternalNewsEvent::SHOW_EXTERNAL_NEWS_DIALOG)); },
    Dialog::showMysteryPrizes,
    Dialog::showPendingDoubleXp,
    Dialog::showDoubleXpOffer,
    [] { announce(ads::ShowAdEvent("announcement", true)); },
    [] { announce(ads::ShowAdEvent("game_load")); },
    [] { Core::coinPurchaseManager->showDialogOnAppLoad(); },
};

}  // namespace

// Walks the chain from firstStep and stops at the first step that opens a dialog; the end of that
// dialog calls this again with the following step. If step 0 has none and step 1 opens one, the
// call returns there, and the next begins at 2. A call with 4, the length of the chain, skips the
// loop and goes straight to the notices.
void AppMain::showDialogsUponAppReady(std::size_t firstStep) {
    for (std::size_t step = firstStep; step < std::size(STARTUP_CHAIN); ++step) {
        const auto dialog = STARTUP_CHAIN[step]();
        if (!dialog) continue;
        const auto goOn = [this, step](DisplayDialog& gone) {
            // A dialog that has closed is destroyed later. Without this the second signal would
            // run the same step again, and two chains would go on side by side.
            gone.signalDestroyed.removeOwner(*_login);
            // Coins still in the air hold the next dialog back; with none flying it opens at once.
            if (!Gui::iconSwarm->isFlying()) return showDialogsUponAppReady(step + 1);
            // Input is ignored for the same 1200 ms that the timer runs, so no touch gets in
            // between the two dialogs.
            Core::gpuStage->ignoreInputFor(COINS_LAND);
            _login->startupDialogTimer.once(COINS_LAND, [this, step] { showDialogsUponAppReady(step + 1); });
        };
        // Listeners and timer belong to the log-in, not to AppMain: a restart replaces _login
        // before it clears the dialogs, so their end does not carry the old chain on.
        dialog->signalPostClose.add(_login.get(), goOn);
        dialog->signalDestroyed.add(_login.get(), goOn);  // one that is dropped never closes
        return;
    }
    // Reached only when no step from firstStep on has opened a dialog, so the notices never come
    // before the chain is through. They are then all called in one go, in the order of the table.
    for (const auto show : STARTUP_NOTICES) show();
}

}  // namespace client::app
