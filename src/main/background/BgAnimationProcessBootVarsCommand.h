#pragma once
#include "Vocabulary.h"

namespace client {
namespace common::bootvars {
class BootvarsEvent;
}

namespace background {

class BgAnimationModel;

// Whether this device is fast enough for a background that moves.
class BgAnimationProcessBootVarsCommand : public Command {
public:
    BgAnimationProcessBootVarsCommand(const common::bootvars::BootvarsEvent& event, BgAnimationModel& model,
                                      EventDispatcher& eventBus)
        : _event(event), _model(model), _eventBus(eventBus) {}

    void execute() override;

private:
    const common::bootvars::BootvarsEvent& _event;
    BgAnimationModel& _model;
    EventDispatcher& _eventBus;
};

}  // namespace background
}  // namespace client
