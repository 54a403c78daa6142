/*
 * Ties one action of an offer to the services that carry it out. Anything but a purchase is done
 * when execute returns. A purchase goes on until its answer comes, and the context keeps the
 * command for that time.
 */
#pragma once
#include "main/common/purchasing/IPurchaseController.h"
#include "main/common/purchasing/StoreModel.h"
#include "main/playersegmentationoffers/events/PlayerSegmentationOfferActionEvent.h"

namespace client::playersegmentationoffers::commands {

// One action of an offer. A purchase ends with the view that it was started from.
class PlayerSegmentationOfferExecuteActionCommand : public Command {
public:
    PlayerSegmentationOfferExecuteActionCommand(const events::PlayerSegmentationOfferActionEvent& event,
                                                const common::purchasing::StoreModel& store,
                                                IPurchaseController& purchases, GameRequestManager& requests,
                                                EventDispatcher& eventBus, Context& context)
        : _event(event),
          _store(store),
          _purchases(purchases),
          _requests(requests),
          _eventBus(eventBus),
          _context(context) {}

    void execute() override;

private:
    void buy();
    // The argument picks the member of the view to call, so that the three ways to leave share one
    // path.
    void leaveView(void (genericassets::views::IGenericView::*leave)());
    void notifyServer() const;

    // A copy, since a purchase still needs the offer, the view and the action after the dispatch
    // is over.
    const events::PlayerSegmentationOfferActionEvent _event;
    const common::purchasing::StoreModel& _store;
    IPurchaseController& _purchases;
    GameRequestManager& _requests;
    EventDispatcher& _eventBus;
    Context& _context;
};

}  // namespace client::playersegmentationoffers::commands
