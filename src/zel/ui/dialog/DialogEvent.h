#pragma once
#include "rigwork/Event.h"

namespace zel::ui::dialog {

class DisplayDialog;

// A dialog has opened, or has closed.
class DialogEvent : public ::rigwork::Event {
public:
    using Type = ::rigwork::EventType<DialogEvent>;
    static constexpr Type POST_OPENED{"DialogEvent.POST_OPENED"};
    static constexpr Type POST_CLOSED{"DialogEvent.POST_CLOSED"};

    DialogEvent(Type type, DisplayDialog& shown) : Event(type), dialog(shown) {}

    DisplayDialog& dialog;
};

}  // namespace zel::ui::dialog
