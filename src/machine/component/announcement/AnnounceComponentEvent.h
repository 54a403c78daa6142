#pragma once
#include "machine/Forward.h"

namespace machine::component::announcement {

// A dialog has become the machine's announcement, or has completed.
class AnnounceComponentEvent : public Event {
public:
    using Type = EventType<AnnounceComponentEvent>;
    static constexpr Type SET_ANNOUNCE{"AnnounceComponentEvent_SET_ANNOUNCE"};
    static constexpr Type ANNOUNCE_COMPLETE{"AnnounceComponentEvent_ANNOUNCE_COMPLETE"};

    AnnounceComponentEvent(Type type, std::shared_ptr<AnnounceBaseDialog> dialog)
        : Event(type), annouceDialog(std::move(dialog)) {}

    // As configurations name it: "AnnounceComponentEvent_SET_ANNOUNCE_AnnounceBigWinDialog".
    std::string triggerId() const;

    const std::shared_ptr<AnnounceBaseDialog> annouceDialog;
};

}  // namespace machine::component::announcement

using machine::component::announcement::AnnounceComponentEvent;
