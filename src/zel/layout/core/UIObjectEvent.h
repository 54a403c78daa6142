#pragma once
#include "rigwork/Event.h"
#include "zel/rigwork/extensions/eventdispatching/IMuteableEvent.h"

namespace zel::layout::core {

class UIGroup;
class UIObject;

// A layout object was added to a group or taken out of one; or a box asks for its mediators, or gives them up. Both
// objects live as long as the event is dispatched.
class UIObjectEvent : public ::rigwork::Event, public rigwork::extensions::eventdispatching::IMuteableEvent {
public:
    using Type = ::rigwork::EventType<UIObjectEvent>;
    static constexpr Type ADDED{"UIObjectEvent_ADDED"};
    static constexpr Type REMOVED{"UIObjectEvent_REMOVED"};
    static constexpr Type MEDIATE{"UIObjectEvent_MEDIATE"};
    static constexpr Type UNMEDIATE{"UIObjectEvent_UNMEDIATE"};

    UIObjectEvent(Type type, UIGroup& toGrp, UIObject& object) : Event(type), toGrp(toGrp), object(object) {}

    bool isMuted() const override { return true; }  // there are hundreds for every screen

    UIGroup& toGrp;  // the group that the object came to or left; a box that asks for mediators is its own
    UIObject& object;
};

}  // namespace zel::layout::core
