#pragma once
#include "Vocabulary.h"

namespace client::background {

// What a screen wishes of the background.
class BgAnimationEvent : public Event {
public:
    using Type = EventType<BgAnimationEvent>;

    static constexpr Type PLAY{"BackGroundAnimationEvent_PLAY"};
    static constexpr Type FORCE_PLAY{"BackGroundAnimationEvent_FORCE_PLAY"};  // whatever the configuration says
    static constexpr Type PAUSE{"BackGroundAnimationEvent_PAUSE"};

    using Event::Event;
};

}  // namespace client::background
