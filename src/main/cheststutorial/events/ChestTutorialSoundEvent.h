/*
 * Carries a spoken line over the event bus. The type tells when to play it, the reference tells
 * which line, and fields() gives out its file name alone.
 */
#pragma once
#include "main/cheststutorial/enums/ChestTutorialSoundEnum.h"

namespace client::cheststutorial::events {

// Asks the hostess to say something.
class ChestTutorialSoundEvent : public Event {
public:
    using Type = EventType<ChestTutorialSoundEvent>;

    static constexpr Type PLAY_ENUM{"ChestTutorialSoundEvent_PLAY_ENUM"};
    static constexpr Type DELAY_SOUND_PLAY{"ChestTutorialSoundEvent_PLAY_DELAYED"};  // when its time has come
    static constexpr Type PLAY{"ChestTutorialSoundEvent_PLAY"};                      // at once

    ChestTutorialSoundEvent(Type type, const ChestTutorialSoundEnum& line)
        : Event(type), chestTutorialSoundEnum(line) {}

    Value fields() const override { return Value::object({{"fileName", chestTutorialSoundEnum.fileName}}); }

    // Held by reference and not copied, so the line must outlive the event, as the constants of
    // the enum do.
    const ChestTutorialSoundEnum& chestTutorialSoundEnum;
};

}  // namespace client::cheststutorial::events

using client::cheststutorial::events::ChestTutorialSoundEvent;
