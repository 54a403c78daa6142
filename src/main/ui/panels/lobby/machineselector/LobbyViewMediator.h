/*
 * Passes jackpot events from the event bus on to the lobby view. initialize pairs each of three
 * event types with a view method, and forward subscribes a handler that hands over the event's
 * jackpot.
 */
#pragma once
#include "main/jackpots/events/JackpotEvent.h"
#include "main/ui/panels/lobby/machineselector/ILobbyView.h"

namespace client::ui::panels::lobby::machineselector {

// Tells the tiles of their machines' jackpots.
class LobbyViewMediator : public Mediator {
public:
    LobbyViewMediator(ILobbyView& view, EventDispatcher& eventBus) : _view(view), _eventBus(eventBus) {}

    void initialize() override {
        forward(JackpotEvent::ACTIVATED, &ILobbyView::jackpotActivated);
        forward(JackpotEvent::UPDATED, &ILobbyView::jackpotUpdated);
        forward(JackpotEvent::DEACTIVATED, &ILobbyView::jackpotDeactivated);
    }

private:
    using JackpotEvent = jackpots::events::JackpotEvent;

    // The method pointer names the interface's virtual method, so the call still reaches the
    // override of the actual view.
    void forward(JackpotEvent::Type type, void (ILobbyView::*tell)(const Jackpot&)) {
        _eventBus.add(type, this, [this, tell](const JackpotEvent& event) { (_view.*tell)(event.jackpot); });
    }

    ILobbyView& _view;
    EventDispatcher& _eventBus;
};

}  // namespace client::ui::panels::lobby::machineselector
