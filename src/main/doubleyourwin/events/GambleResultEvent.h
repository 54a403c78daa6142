/*
 * Carries a decided pick from GambleWinningsCommand to the table's mediator.
 */
#pragma once
#include "Vocabulary.h"
#include "main/doubleyourwin/models/GambleResultVO.h"

namespace client::doubleyourwin::events {

// A pick has been decided.
class GambleResultEvent : public Event {
public:
    static constexpr EventType<GambleResultEvent> RESULT{"GambleResultEvent_RESULT"};

    explicit GambleResultEvent(const models::GambleResultVO& outcome) : Event(RESULT), result(outcome) {}

    // Writes the card by its name rather than its enum value.
    Value fields() const override {
        return Value::object({{"cardId", models::CardTypes::nameOf(result.card)},
                              {"wasWin", result.wasWin},
                              {"newWinningsValue", result.newWinningsValue},
                              {"picksRemaining", result.picksRemaining}});
    }

    // A copy, so the event doesn't depend on the outcome it was built from, which
    // GambleWinningsCommand passes as a temporary. After a loss its newWinningsValue is 0.
    const models::GambleResultVO result;
};

}  // namespace client::doubleyourwin::events
