#pragma once
#include <functional>
#include <initializer_list>
#include <memory>
#include <string>
#include <string_view>

#include "base/Object.h"
#include "base/Signal.h"
#include "base/Value.h"

namespace platform::device {

// Services of the device behind calls by name. A call that the device doesn't know, or can't answer, gives nothing.
class Extension : public base::Object {
public:
    // Null if the device has no such extension.
    static std::shared_ptr<Extension> create(std::string_view id, std::string_view contextType);

    // Another device's extensions, or a test's; null: this one's own again.
    using Maker = std::function<std::shared_ptr<Extension>(std::string_view id, std::string_view contextType)>;
    static void setMaker(Maker maker);

    virtual base::Value call(std::string_view name, std::initializer_list<base::Value> arguments = {}) = 0;

    // What the device reports by itself: a code, and a text that may be missing. Never inside a call.
    base::Signal<const std::string&, const base::Value&> signalStatus;
};

}  // namespace platform::device
