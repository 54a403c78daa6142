/*
 * Turns a touch on a button into EXECUTE events, one for each action that the offer has under that
 * button's ID, each with the offer, the view and its action, so that the handler needs nothing
 * from the touch.
 */
#pragma once
#include "main/playersegmentationoffers/events/PlayerSegmentationOfferActionEvent.h"
#include "main/playersegmentationoffers/events/PlayerSegmentationOfferViewEvent.h"

namespace client::playersegmentationoffers::commands {

// Runs what an offer does when this button is touched, one after another.
class PlayerSegmentationOfferDialogClickedCommand : public Command {
public:
    PlayerSegmentationOfferDialogClickedCommand(const events::PlayerSegmentationOfferViewEvent& event,
                                                EventDispatcher& eventBus)
        : _event(event), _eventBus(eventBus) {}

    void execute() override {
        using events::PlayerSegmentationOfferActionEvent;
        for (const auto& action : _event.vo->actionsOf(_event.buttonID)) {
            _eventBus.dispatchEvent(PlayerSegmentationOfferActionEvent(PlayerSegmentationOfferActionEvent::EXECUTE,
                                                                       _event.vo, _event.view, action));
        }
    }

private:
    // Only a reference is kept, so the command must run while the event still exists.
    const events::PlayerSegmentationOfferViewEvent& _event;
    EventDispatcher& _eventBus;
};

}  // namespace client::playersegmentationoffers::commands
