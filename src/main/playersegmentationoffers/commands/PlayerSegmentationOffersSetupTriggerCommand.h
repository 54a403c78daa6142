#pragma once
#include "main/playersegmentationoffers/events/PlayerSegmentationOfferTriggerEvent.h"
#include "zel/ui/dialog/DialogEvent.h"

namespace client::playersegmentationoffers::commands {

// Waits for a moment of play, and then has an offer come or go, once. Other moments may end the wait, and so does the
// offer's own end.
class PlayerSegmentationOffersSetupTriggerCommand : public Command {
public:
    PlayerSegmentationOffersSetupTriggerCommand(const events::PlayerSegmentationOfferTriggerEvent& event,
                                                EventDispatcher& eventBus, Context& context)
        : _offer(event.vo), _trigger(event.data), _eventBus(eventBus), _context(context) {}

    void execute() override;

private:
    void waitForMoment();
    void waitForEnd();
    void dialogClosedH(const zel::ui::dialog::DialogEvent& event);
    void act();
    void open() const;
    void end();

    const models::Offer _offer;
    const Value _trigger;
    EventDispatcher& _eventBus;
    Context& _context;
};

}  // namespace client::playersegmentationoffers::commands
