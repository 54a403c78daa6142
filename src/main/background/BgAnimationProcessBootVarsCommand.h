#pragma once
#include "rigwork/Command.h"

namespace rigwork {
class EventDispatcher;
}

namespace client {
namespace common::bootvars {
class BootvarsEvent;
}

namespace background {

class BgAnimationModel;

// Whether this device is fast enough for a background that moves.
class BgAnimationProcessBootVarsCommand : public rigwork::Command {
public:
    BgAnimationProcessBootVarsCommand(const common::bootvars::BootvarsEvent& event, BgAnimationModel& model,
                                      rigwork::EventDispatcher& eventBus)
        : _event(event), _model(model), _eventBus(eventBus) {}

    void execute() override;

private:
    const common::bootvars::BootvarsEvent& _event;
    BgAnimationModel& _model;
    rigwork::EventDispatcher& _eventBus;
};

}  // namespace background
}  // namespace client
