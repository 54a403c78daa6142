#pragma once
#include "main/chests/models/ChestsModel.h"
#include "main/common/spins/SpinRequestEvent.h"

namespace client::common::spins {

// Hands each feature its share of the reply to a spin.
class SpinResponseProcessCommand : public Command {
public:
    SpinResponseProcessCommand(const SpinRequestEvent& event, EventDispatcher& eventBus, ChestsModel& chests)
        : _reply(event.result), _eventBus(eventBus), _chests(chests) {}

    void execute() override;

private:
    const Value& _reply;
    EventDispatcher& _eventBus;
    ChestsModel& _chests;
};

}  // namespace client::common::spins
