#pragma once
#include "Vocabulary.h"

namespace machine::component::spinmusic::xmlplayer {

// A cue of a theme's own, for the playlists of its machine.
class SpinMusicTriggerEvent : public Event {
public:
    using Type = EventType<SpinMusicTriggerEvent>;
    static constexpr Type GENERAL{"SpinMusicTriggerEvent_GENERAL"};

    SpinMusicTriggerEvent(Type type, std::string id) : Event(type), generalID(std::move(id)) {}

    Value fields() const override { return Value::object({{"generalID", generalID}}); }
    std::string triggerId() const { return std::string(type()) + "-" + generalID; }

    const std::string generalID;
};

}  // namespace machine::component::spinmusic::xmlplayer

using machine::component::spinmusic::xmlplayer::SpinMusicTriggerEvent;
