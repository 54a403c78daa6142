/*
 * Announces an awarded box and sets the spin counter back to zero, in the model and for those who
 * listen.
 */
#pragma once
#include "main/chests/ChestDialogs.h"
#include "main/chests/events/SpinCounterEvent.h"
#include "main/chests/models/ChestsModel.h"

namespace client::chests::commands {

class AnnouncePrizeBoxAwardedDialogOpenCommand : public Command {
public:
    AnnouncePrizeBoxAwardedDialogOpenCommand(ChestsModel& model, EventDispatcher& eventBus)
        : _model(model), _eventBus(eventBus) {}

    void execute() override {
        using events::SpinCounterEvent;
        // The awarded slot must be set before this runs.
        Dialog::openChestAwardedDialog(_model.awardedChestSlotVO->type);
        // Set before the event goes out, so that listeners find the same zero in the model.
        _model.spinCounterString = "0";
        _eventBus.dispatchEvent(SpinCounterEvent(SpinCounterEvent::UPDATED, _model.spinCounterString));
    }

private:
    ChestsModel& _model;
    EventDispatcher& _eventBus;
};

}  // namespace client::chests::commands
