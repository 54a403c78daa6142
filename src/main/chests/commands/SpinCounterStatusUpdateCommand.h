#pragma once
#include "main/chests/events/SpinCounterEvent.h"
#include "main/chests/models/ChestsModel.h"

namespace client::chests::commands {

// Tells whether spins bring the next box nearer: free ones don't, and a full tray takes none.
class SpinCounterStatusUpdateCommand : public Command {
public:
    SpinCounterStatusUpdateCommand(ChestsModel& model, EventDispatcher& eventBus)
        : _model(model), _eventBus(eventBus) {}

    void execute() override {
        using events::SpinCounterEvent;
        _model.isSpinCounterEnabled = !_model.isFSInProgress && !_model.isTrayFull;
        _eventBus.dispatchEvent(SpinCounterEvent(_model.isFSInProgress ? SpinCounterEvent::DISABLE_ON_FS
                                                 : _model.isTrayFull   ? SpinCounterEvent::DISABLE
                                                                       : SpinCounterEvent::ENABLE));
    }

private:
    ChestsModel& _model;
    EventDispatcher& _eventBus;
};

}  // namespace client::chests::commands
