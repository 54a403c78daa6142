#pragma once
#include "Vocabulary.h"

namespace client::chests::events {

// The way of a new box into the tray.
class PrizeBoxEvent : public Event {
public:
    using Type = EventType<PrizeBoxEvent>;

    static constexpr Type FLY_TO_TRAY_STARTED{"PrizeBoxEvent_FLY_TO_TRAY_STARTED"};
    static constexpr Type FLY_TO_TRAY_FINISHED{"PrizeBoxEvent_FLY_TO_TRAY_FINISHED"};
    static constexpr Type FLY_TO_TRAY_FINISHED_SILENT{"PrizeBoxEvent_FLY_TO_TRAY_FINISHED_SILENT"};  // unannounced

    using Event::Event;
};

}  // namespace client::chests::events
