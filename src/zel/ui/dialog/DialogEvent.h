/*
 * Carries a dialog to event listeners as opened or closed. It holds the dialog by reference, so it
 * must not be used after the dialog is gone; fields() gives only the class name.
 */
#pragma once
#include "base/ClassName.h"
#include "rigwork/Event.h"
#include "zel/ui/dialog/DisplayDialog.h"

namespace zel::ui::dialog {

// A dialog has opened, or has closed.
class DialogEvent : public ::rigwork::Event {
public:
    using Type = ::rigwork::EventType<DialogEvent>;
    static constexpr Type POST_OPENED{"DialogEvent.POST_OPENED"};
    static constexpr Type POST_CLOSED{"DialogEvent.POST_CLOSED"};

    DialogEvent(Type type, DisplayDialog& shown) : Event(type), dialog(shown) {}

    base::Value fields() const override { return base::Value::object({{"dialog", base::className(dialog)}}); }

    DisplayDialog& dialog;
};

}  // namespace zel::ui::dialog
