/*
 * Reaches the motor through the extension "vibration", created anew for each call; without one the
 * answer is an empty value.
 */
#include "platform/device/Vibrator.h"

#include "platform/device/Extension.h"

namespace platform::device {

namespace {

base::Value callVibrator(std::string_view name, std::initializer_list<base::Value> arguments = {}) {
    const auto extension = Extension::create("vibration", {});
    return extension ? extension->call(name, arguments) : base::Value();
}

}  // namespace

bool Vibrator::isSupported() {
    return callVibrator("isSupported").flag();
}

void Vibrator::vibrate(Milliseconds time) {
    // The time is passed as a bare number of milliseconds.
    if (isSupported()) callVibrator("vibrate", {time.count()});
}

}  // namespace platform::device
