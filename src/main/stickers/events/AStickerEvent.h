#pragma once
#include "Vocabulary.h"

namespace client::stickers::events {

// The library of stickers and the progress of achievements.
class AStickerEvent : public Event {
public:
    using Type = EventType<AStickerEvent>;

    static constexpr Type SET_STICKER_LIBRARY{"AStickerEvent_SET_STICKER_LIBRARY"};  // with the server's list
    static constexpr Type UPDATE_MODEL{"AStickerEvent_UPDATE_MODEL"};                // with its "questAchievements"
    static constexpr Type MODEL_UPDATED{"AStickerEvent_MODEL_UPDATED"};

    explicit AStickerEvent(Type type, Value record = {}, int machine = -1)
        : Event(type), data(std::move(record)), machineID(machine) {}

    Value fields() const override { return Value::object({{"data", data}, {"machineID", machineID}}); }

    const Value data;
    const int machineID;  // of the machine that this came with as it opened, else -1
};

}  // namespace client::stickers::events
