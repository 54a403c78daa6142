#pragma once
#include "rigwork/Command.h"

namespace rigwork {
class EventDispatcher;
}

namespace client {
namespace app::events {
class BootvarsEvent;
}

namespace background {

class BgAnimationModel;

// Whether this device is fast enough for a background that moves.
class BgAnimationProcessBootVarsCommand : public rigwork::Command {
public:
    BgAnimationProcessBootVarsCommand(const app::events::BootvarsEvent& event, BgAnimationModel& model,
                                      rigwork::EventDispatcher& eventBus)
        : _event(event), _model(model), _eventBus(eventBus) {}

    void execute() override;

private:
    const app::events::BootvarsEvent& _event;
    BgAnimationModel& _model;
    rigwork::EventDispatcher& _eventBus;
};

}  // namespace background
}  // namespace client
