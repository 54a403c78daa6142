/*
 * Turns the two answers of the gem confirmation into events: confirming opens the box in the
 * view's slot, cancelling brings the tray back.
 */
#pragma once
#include "main/chests/events/ChestSlotsEvent.h"
#include "main/chests/events/ChestsPanelEvent.h"
#include "main/chests/views/OpenChestsWithGemsConfirmationDialog.h"

namespace client::chests::mediators {

class OpenChestsWithGemsConfirmationDialogMediator : public Mediator {
public:
    OpenChestsWithGemsConfirmationDialogMediator(views::OpenChestsWithGemsConfirmationDialog& view,
                                                 EventDispatcher& eventBus)
        : _view(view), _eventBus(eventBus) {}

    void initialize() override {
        using events::ChestSlotsEvent;
        _view.signalOpenConfirmClicked.add(
            this, [this] { end(ChestSlotsEvent(ChestSlotsEvent::OPEN, _view.slotId(), false)); });
        _view.signalCancelClicked.add(this, [this] { end(ChestsPanelEvent(ChestsPanelEvent::SHOW)); });
    }

private:
    // The caller builds the event, slot id included, before this runs, so nothing is read from the
    // view after close. The dialog goes first, so that what the event brings up does not meet it.
    void end(const Event& next) {
        EventDispatcher& eventBus = _eventBus;  // this ends with the dialog
        _view.close();
        eventBus.dispatchEvent(next);
    }

    views::OpenChestsWithGemsConfirmationDialog& _view;
    EventDispatcher& _eventBus;
};

}  // namespace client::chests::mediators
