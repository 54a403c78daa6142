/*
 * Carries one jackpot win over the event bus, whoever the winner is.
 */
#pragma once
#include "main/jackpots/models/JackpotWinner.h"

namespace client::jackpots::events {

// Listeners compare the winner's userId with the current user to tell the player's own win from
// that of another.
class JackpotWinnerEvent : public Event {
public:
    static constexpr EventType<JackpotWinnerEvent> NEW_WINNER{"JackpotWinnerEvent_NEW_WINNER"};

    explicit JackpotWinnerEvent(JackpotWinner who) : Event(NEW_WINNER), winner(std::move(who)) {}

    Value fields() const override {
        return Value::object({{"winner", winner.winnerName}, {"machine", winner.machineIdName}});
    }

    const JackpotWinner winner;
};

}  // namespace client::jackpots::events
