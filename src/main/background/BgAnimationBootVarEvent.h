#pragma once
#include "rigwork/Event.h"

namespace client::background {

// The background has taken its part of the start-up configuration.
class BgAnimationBootVarEvent : public rigwork::Event {
public:
    static constexpr rigwork::EventType<BgAnimationBootVarEvent> COMPLETE{"BackGroundBootVarsEvent_COMPLETE"};

    using Event::Event;
};

}  // namespace client::background
