#pragma once
#include "Vocabulary.h"

namespace client::voiceover {

// Asks for a word of the global pack.
class GlobalVoiceOverSoundEvent : public Event {
public:
    static constexpr EventType<GlobalVoiceOverSoundEvent> PLAY{"GlobalVoiceOverSoundEvent_PLAY"};

    explicit GlobalVoiceOverSoundEvent(std::string file) : Event(PLAY), relativeURL(std::move(file)) {}

    Value fields() const override { return Value::object({{"relativeURL", relativeURL}}); }

    const std::string relativeURL;  // "cardcompleted.somesfx"
};

}  // namespace client::voiceover

using client::voiceover::GlobalVoiceOverSoundEvent;
