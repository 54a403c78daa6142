#pragma once
#include "Vocabulary.h"

namespace machine::fountain {

// Asks the fountain for coins that carry a value between them.
class CoinFountainEvent : public Event {
public:
    using Type = EventType<CoinFountainEvent>;

    static constexpr Type SPAWN_COINS{"CoinFountainEvent_SPAWN_COINS"};

    CoinFountainEvent(Type type, int numCoins, std::int64_t value) : Event(type), numCoins(numCoins), value(value) {}

    Value fields() const override { return Value::object({{"numCoins", numCoins}, {"value", value}}); }

    const int numCoins;
    const std::int64_t value;
};

}  // namespace machine::fountain
