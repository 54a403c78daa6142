#pragma once
#include "Vocabulary.h"

namespace client::audio {

// Around a full-screen advert. They are not counted: one ENABLE_AUDIO undoes any number of the other.
class AudioEvent : public Event {
public:
    using Type = EventType<AudioEvent>;

    static constexpr Type DISABLE_AUDIO{"AudioEvent_DISABLE_AUDIO"};
    static constexpr Type ENABLE_AUDIO{"AudioEvent_ENABLE_AUDIO"};

    using Event::Event;
};

}  // namespace client::audio
