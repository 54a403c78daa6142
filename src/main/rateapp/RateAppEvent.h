#pragma once
#include "Vocabulary.h"

namespace client::rateapp {

// The player has given stars, or gone to the store without; or he has closed the question.
class RateAppUserActionEvent : public Event {
public:
    using Type = EventType<RateAppUserActionEvent>;

    static constexpr Type RATED{"RateAppUserActionEvent_RATED"};
    static constexpr Type CANCELLED{"RateAppUserActionEvent_CANCELLED"};

    explicit RateAppUserActionEvent(Type type, int stars = -1) : Event(type), rating(stars) {}

    Value fields() const override { return Value::object({{"rating", rating}}); }

    const int rating;
};

// He has written what he misses, or closed the form.
class RateAppFeedbackEvent : public Event {
public:
    using Type = EventType<RateAppFeedbackEvent>;

    static constexpr Type SUBMITED{"RateAppFeedbackEvent_SUBMITED"};
    static constexpr Type CANCELLED{"RateAppFeedbackEvent_CANCELLED"};

    explicit RateAppFeedbackEvent(Type type, std::string feedback = {}) : Event(type), msg(std::move(feedback)) {}

    const std::string msg;
};

// The server is to hear how it went, with what he has written.
class RateAppSendMetricsEvent : public Event {
public:
    static constexpr EventType<RateAppSendMetricsEvent> SEND{"RateAppSendMetricsEvent_SEND"};

    explicit RateAppSendMetricsEvent(std::string feedback = {}) : Event(SEND), msg(std::move(feedback)) {}

    const std::string msg;
};

// How he stands to this version has changed.
class RateAppSaveCookieEvent : public Event {
public:
    static constexpr EventType<RateAppSaveCookieEvent> SAVE{"RateAppSetCookieEvent_SAVE"};

    using Event::Event;
};

}  // namespace client::rateapp
