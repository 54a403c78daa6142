#pragma once
#include "Vocabulary.h"

namespace client::ads {

// A moment at which an advert may be shown.
class ShowAdEvent : public Event {
public:
    static constexpr EventType<ShowAdEvent> SHOW{"AdEvent_SHOW"};
    static constexpr const char* BACK_TO_LOBBY = "back_to_lobby";

    explicit ShowAdEvent(std::string where, bool isAlways = false)
        : Event(SHOW), placement(std::move(where)), always(isAlways) {}

    Value fields() const override { return Value::object({{"placement", placement}, {"always", always}}); }

    const std::string placement;
    const bool always;
};

}  // namespace client::ads
