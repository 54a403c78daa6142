#pragma once
#include <memory>

#include "platform/device/Extension.h"

namespace platform::window {
class NativeStage;
}

namespace platform::push {

// Stands in for the service that sends notifications. It knows this device by a token, and sends nothing by itself; a
// notice that the game asks for stands before it, and opens it when it is touched.
class LocalPush : public device::Extension {
public:
    static inline std::weak_ptr<window::NativeStage> stage;  // where notices are shown

    base::Value call(std::string_view name, std::initializer_list<base::Value> arguments) override;

private:
    void registerDevice();
    void showNotice(const std::string& title, const std::string& text, const std::string& payload);
    void report(std::string code, std::string level);  // once the call under way has returned
};

}  // namespace platform::push
