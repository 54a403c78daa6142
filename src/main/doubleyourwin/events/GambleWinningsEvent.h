/*
 * Carries the chosen pick and the stake from the table to GambleWinningsCommand.
 */
#pragma once
#include "Vocabulary.h"
#include "main/doubleyourwin/models/CardPickTypes.h"

namespace client::doubleyourwin::events {

// The player stakes his winnings on a pick.
class GambleWinningsEvent : public Event {
public:
    static constexpr EventType<GambleWinningsEvent> GAMBLE{"GambleWinningsEvent_GAMBLE"};

    GambleWinningsEvent(const models::CardPickVO& picked, std::int64_t stake)
        : Event(GAMBLE), pick(picked), winnings(stake) {}

    // Only the pick's id is written; CardPickTypes::getById() finds the whole pick from it.
    Value fields() const override { return Value::object({{"pick", pick.id}, {"winnings", winnings}}); }

    const models::CardPickVO pick;
    // The stake before the pick's multiplier is applied.
    const std::int64_t winnings;
};

}  // namespace client::doubleyourwin::events
