#pragma once
#include "Vocabulary.h"

namespace client::chests::events {

// The tray of prize boxes is to be shown or hidden, or has been.
class ChestsPanelEvent : public Event {
public:
    using Type = EventType<ChestsPanelEvent>;

    static constexpr Type SHOW{"ChestsPanelEvent_SHOW"};
    static constexpr Type SHOWN{"ChestsPanelEvent_SHOWN"};
    static constexpr Type ATTEMPT_HIDE{"ChestsPanelEvent_ATTEMPT_HIDE"};  // unless a box is flying to it
    static constexpr Type HIDE{"ChestsPanelEvent_HIDE"};
    static constexpr Type POST_CLOSED{"ChestPanelEvent_POST_CLOSED"};

    using Event::Event;
};

}  // namespace client::chests::events

using client::chests::events::ChestsPanelEvent;
