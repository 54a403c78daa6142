#pragma once
#include "Vocabulary.h"

namespace client::chests::events {

// A new box was announced, and flies to the tray.
class PrizeBoxAwardedDialogEvent : public Event {
public:
    static constexpr EventType<PrizeBoxAwardedDialogEvent> ANIMATION_FINISHED{
        "PrizeBoxAwardedDialogEvent_ANIMATION_FINISHED"};

    PrizeBoxAwardedDialogEvent() : Event(ANIMATION_FINISHED) {}
};

}  // namespace client::chests::events
