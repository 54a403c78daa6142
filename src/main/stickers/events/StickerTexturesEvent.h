#pragma once
#include "Vocabulary.h"

namespace client::stickers::events {

// The textures that all stickers share are to be made, or to go.
class StickerTexturesEvent : public Event {
public:
    using Type = EventType<StickerTexturesEvent>;

    static constexpr Type CREATE{"AStickerTexturesEvent_CREATE"};
    static constexpr Type DESTROY{"AStickerTexturesEvent_DESTROY"};

    using Event::Event;
};

}  // namespace client::stickers::events
