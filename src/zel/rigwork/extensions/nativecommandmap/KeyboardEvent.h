/*
 * Carries a key notice of the platform window as an event, whose type follows from the notice's
 * down flag. The logged fields show the key only, since the type already tells press from release.
 */
#pragma once
#include "platform/window/NativeStage.h"
#include "rigwork/Event.h"

namespace zel::rigwork::extensions::nativecommandmap {

// A key of the device was pressed or let go.
class KeyboardEvent : public ::rigwork::Event {
public:
    using Type = ::rigwork::EventType<KeyboardEvent>;
    static constexpr Type KEY_DOWN{"keyDown"};
    static constexpr Type KEY_UP{"keyUp"};

    explicit KeyboardEvent(const platform::window::KeyEvent& pressed)
        : Event(pressed.down ? KEY_DOWN : KEY_UP), key(pressed) {}

    base::Value fields() const override { return base::Value::object({{"key", key.key}}); }

    platform::window::KeyEvent key;
};

}  // namespace zel::rigwork::extensions::nativecommandmap
