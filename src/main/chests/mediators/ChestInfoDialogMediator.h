/*
 * Joins the box dialog to the slots model and the event bus. Timer events refill the view from the
 * model, a data update makes its buttons usable again, and the button signals go out as slot
 * events. Asking for an unlock leaves the dialog open, while opening the box closes it.
 */
#pragma once
#include "main/chests/events/ChestSlotsDataEvent.h"
#include "main/chests/events/ChestSlotsEvent.h"
#include "main/chests/events/ChestSlotsTimerEvent.h"
#include "main/chests/views/ChestInfoDialog.h"

namespace client::chests::mediators {

// Keeps the dialog like the tray, and does what its buttons say. It closes when its box opens.
class ChestInfoDialogMediator : public Mediator {
public:
    ChestInfoDialogMediator(views::ChestInfoDialog& view, const ChestsModel& model, EventDispatcher& eventBus)
        : _view(view), _model(model), _eventBus(eventBus) {}

    void initialize() override {
        using events::ChestSlotsEvent;
        _eventBus.add(events::ChestSlotsTimerEvent::UPDATE, this, [this] { _view.updateData(_model); });
        _eventBus.add(events::ChestSlotsDataEvent::UPDATED, this, [this] { _view.enableButtons(); });
        _view.startUnlockSignal.add(this, [this](int slotId) {
            _eventBus.dispatchEvent(ChestSlotsEvent(ChestSlotsEvent::START_UNLOCK, slotId));
        });
        _view.openChestSignal.add(this, [this](int slotId) {
            // Listeners of OPEN may themselves close dialogs, so the view is held until close has
            // been called on it.
            const Hold hold(_view);
            _eventBus.dispatchEvent(ChestSlotsEvent(ChestSlotsEvent::OPEN, slotId));
            _view.close();
        });
        _view.updateData(_model);
    }

private:
    views::ChestInfoDialog& _view;
    const ChestsModel& _model;
    EventDispatcher& _eventBus;
};

}  // namespace client::chests::mediators
