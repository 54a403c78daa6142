#pragma once
#include "platform/Clock.h"

namespace platform::device {

// The device's motor. A desktop has none.
class Vibrator {
public:
    static bool isSupported();
    static void vibrate(Milliseconds time);  // where it is supported
};

}  // namespace platform::device
