#pragma once
#include "Vocabulary.h"

namespace client::benefit {

// What features wish of the dialog of goals and benefits, and what they hear of it.
class BenefitDialogEvent : public Event {
public:
    using Type = EventType<BenefitDialogEvent>;

    static constexpr Type OPEN{"BenefitDialogEvent_OPEN"};
    static constexpr Type OPENED{"BenefitDialogEvent_OPENED"};
    static constexpr Type CLOSE{"BenefitDialogEvent_CLOSE"};
    static constexpr Type CLOSED{"BenefitDialogEvent_CLOSED"};

    explicit BenefitDialogEvent(Type type, std::string page = {}) : Event(type), tabPageID(std::move(page)) {}

    Value fields() const override { return Value::object({{"tabPageID", tabPageID}}); }

    const std::string tabPageID;
};

}  // namespace client::benefit
