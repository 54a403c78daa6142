/*
 * Carries one store purchase from the request to a single closing event. execute starts it and
 * keeps the command in the context, since the answer may come after execute has returned. Both
 * outcomes pass through end, which lets the command go and reports success or abort as a new event
 * of the same class. The event's cancelSignal is dereferenced, so it must be set.
 */
#pragma once
#include "main/common/purchasing/IPurchaseController.h"
#include "main/leaderboard/events/PaidAvatarPurchaseEvent.h"
#include "rigwork/Context.h"

namespace client::leaderboard::commands {

// Buys an avatar in the store, and tells how that ended. What was paid for becomes the player's by its payout.
class LeaderBoardAvatarAttemptPurchaseCommand : public Command {
public:
    LeaderBoardAvatarAttemptPurchaseCommand(const events::PaidAvatarPurchaseEvent& event,
                                            IPurchaseController& purchases, EventDispatcher& eventBus, Context& context)
        : _event(event), _purchases(purchases), _eventBus(eventBus), _context(context) {}

    void execute() override {
        using Event = events::PaidAvatarPurchaseEvent;
        _context.detain(*this);
        _purchases.purchase(_event.stockKeepingUnit, *_event.cancelSignal, _event.source)
            .then(this, [this](bool) { end(Event::PURCHASE_SUCCESS); })
            .otherwise(this, [this] { end(Event::PURCHASE_ABORTED); });
    }

private:
    void end(events::PaidAvatarPurchaseEvent::Type outcome) {
        // release may give up the last reference to this command, and the dispatch after it still
        // reads _eventBus.
        const Hold hold(*this);
        _context.release(*this);
        _eventBus.dispatchEvent(events::PaidAvatarPurchaseEvent(outcome));
    }

    const events::PaidAvatarPurchaseEvent& _event;
    IPurchaseController& _purchases;
    EventDispatcher& _eventBus;
    Context& _context;
};

}  // namespace client::leaderboard::commands
