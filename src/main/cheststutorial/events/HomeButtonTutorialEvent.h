#pragma once
#include "Vocabulary.h"

namespace client::cheststutorial::events {

// A level has brought keys, or none: the tutorial may point at the home button.
class HomeButtonTutorialEvent : public Event {
public:
    using Type = EventType<HomeButtonTutorialEvent>;
    static constexpr Type ATTEMPT{"HomeButtonTutorialEvent_ATTEMPT"};

    HomeButtonTutorialEvent(Type type, int keys) : Event(type), keys(keys) {}

    Value fields() const override { return Value::object({{"keys", keys}}); }

    const int keys;
};

}  // namespace client::cheststutorial::events

using client::cheststutorial::events::HomeButtonTutorialEvent;
