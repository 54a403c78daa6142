#pragma once
#include "Vocabulary.h"

namespace client::background {

// The background has taken its part of the start-up configuration.
class BgAnimationBootVarEvent : public Event {
public:
    static constexpr EventType<BgAnimationBootVarEvent> COMPLETE{"BackGroundBootVarsEvent_COMPLETE"};

    using Event::Event;
};

}  // namespace client::background
