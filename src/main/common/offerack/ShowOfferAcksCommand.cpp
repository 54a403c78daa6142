/*
 * Picks the waiting rewards to show, puts their dialogs in the queue and ties each reward's state
 * to what happens to its dialog. Queueing moves a reward from CREATED to
 * QUEUED_FOR_DISPLAY_TO_USER, and being seen moves it to DISPLAYED_TO_USER and has the service
 * acknowledge it. A dialog destroyed unseen puts its rewards back to CREATED. When a dialog
 * closes, it sends the event that starts the next round.
 */
#include "main/Core.h"
#include "main/Dialog.h"
#include "main/Gui.h"
#include "main/analytics/AnalyticsManager.h"
#include "main/common/offerack/OfferAckCommands.h"
#include "main/common/offerack/OfferAckDialog.h"
#include "main/common/offerack/VideoCongratulationsDialog.h"
#include "main/ui/panels/coinswarm/IconSwarmPanel.h"

namespace client::common::offerack {

void ShowOfferAcksCommand::execute() {
    using Event = OfferAcknowledgementEvent;
    if (_model.getOfferAckVOs().empty()) {
        // Only the continuing event asks the server for more. If a load that brought nothing did
        // so too, it would fetch without end.
        if (_event.type() != Event::CONTINUE_PROCESS_DIALOGS_TOSHOW.name) return;
        _eventBus.dispatchEvent(Event(Event::LOAD_OFFERS_IN_SESSION));
        return;
    }
    const OfferAcks waiting = _model.inState(OfferAckVO::CREATED);
    const auto select = [&](auto isWanted) {
        OfferAcks selected;
        std::ranges::copy_if(waiting, std::back_inserter(selected), isWanted);
        return selected;
    };
    const OfferAcks videos = select([](const OfferAck& item) { return item->isVideo(); });
    for (const OfferAck& item : videos) {
        show({item}, create<VideoCongratulationsDialog>(item), Event::CONTINUE_PROCESS_DIALOGS_TOSHOW);
    }
    // Other rewards stay CREATED while videos are queued, and are picked up once a video's dialog
    // closes.
    if (!videos.empty() || waiting.empty()) return;

    // What is in the balance already comes by itself, after the others.
    const OfferAcks fresh = select([](const OfferAck& item) { return item->awardedInSession; });
    // The two kinds aren't mixed, as the dialog states one balance for its whole list. Of two
    // fresh rewards and an older one, the two are listed now and the third in a later round.
    const OfferAcks& listed = fresh.empty() ? waiting : fresh;
    show(listed, create<OfferAckDialog>(listed), Event::LOAD_OFFERS_IN_SESSION);
}

void ShowOfferAcksCommand::show(const OfferAcks& items, const std::shared_ptr<DisplayDialog>& dialog, Type next) {
    std::int64_t coins = 0;
    for (const OfferAck& item : items) {
        // Set at once, so that another run before the dialog opens doesn't queue the reward again.
        item->state = OfferAckVO::QUEUED_FOR_DISPLAY_TO_USER;
        coins += item->coinValue;
        Core::analyticsManager->logEvent(
            item->isVideo() ? "video_offer_complete" : "offer_wall_complete",
            Value::object({{"provider_id", item->typeId}, {"coins_earned", item->coinValue}}));
    }
    // Captures the list, the sum and the service but not the command, so it doesn't depend on the
    // command's lifetime.
    const auto seenH = [items, coins, &service = _service](const DisplayDialog& shown) {
        // Connected to two signals but takes effect once: the first reward's state shows that it
        // has run. A dialog that closes without being open doesn't count as seen.
        if (!shown.isOpen() || items.front()->state == OfferAckVO::DISPLAYED_TO_USER) return;
        for (const OfferAck& item : items) item->state = OfferAckVO::DISPLAYED_TO_USER;
        service.acknowledgeTxns(items);
        // Coins that were in the balance from the start get no swarm.
        if (!items.front()->awardedInSession) return;
        Gui::iconSwarm->coinSwarm(coins);
    };
    dialog->signalPostOpen.addOnce(dialog.get(), seenH);
    dialog->signalPreClose.addOnce(dialog.get(), seenH);  // he may be faster than it opens
    dialog->signalPostClose.add(dialog.get(),
                                [next, &bus = _eventBus] { bus.dispatchEvent(OfferAcknowledgementEvent(next)); });
    dialog->signalDestroyed.add(dialog.get(), [items] {  // perhaps before its turn came
        for (const OfferAck& item : items) {
            // Rewards already seen keep their state, or they would be shown a second time.
            if (item->state == OfferAckVO::QUEUED_FOR_DISPLAY_TO_USER) item->state = OfferAckVO::CREATED;
        }
    });
    Dialog::enqueue(Dialog::Turn::PRIORITY, dialog);
}

}  // namespace client::common::offerack
