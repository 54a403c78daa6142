#pragma once
#include "Vocabulary.h"

namespace machine::component::spinresult {
class SpinResultComponent;
}

namespace client::common::spins {

// The course of a spin, for the features that follow it from outside the machine.
class SpinEvent : public Event {
public:
    using Type = EventType<SpinEvent>;
    using SpinResultComponent = ::machine::component::spinresult::SpinResultComponent;

    static constexpr Type SPIN_TRIGGERED{"SpinEvent_SPIN_TRIGGERED"};  // about to start; no bet is taken yet
    static constexpr Type SPIN_CANCELLED{"SpinEvent_SPIN_CANCELLED"};  // stops the spin, if sent during its trigger
    static constexpr Type SPIN_STARTED{"SpinEvent_SPIN_STARTED"};      // the reels turn, the request is out
    static constexpr Type SPIN_FINISHED{"SpinEvent_SPIN_FINISHED"};    // every reel has stopped
    static constexpr Type PENDING_FREE_SPIN_RESUMED{"SpinEvent_PENDING_FREE_SPIN_RESUMED"};

    explicit SpinEvent(Type type, SpinResultComponent* result = nullptr) : Event(type), spinResult(result) {}

    SpinResultComponent* spinResult;  // of the turn before; only with SPIN_TRIGGERED
};

}  // namespace client::common::spins

using client::common::spins::SpinEvent;
