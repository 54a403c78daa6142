#pragma once
#include "Vocabulary.h"

namespace client::theming::fonts {

// The textures of the interface are in: the bitmap fonts can be made.
class FontLoadEvent : public Event {
public:
    static constexpr EventType<FontLoadEvent> UNDEFINED{"FontLoadEvent_NONE"};
    static constexpr EventType<FontLoadEvent> POST_PRELOAD_INIT{"FontLoadEvent_POST_PRELOAD_INIT"};

    using Event::Event;
};

}  // namespace client::theming::fonts
