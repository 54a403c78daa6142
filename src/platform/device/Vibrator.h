#pragma once

namespace platform::device {

// The device's motor. A desktop has none.
class Vibrator {
public:
    static bool isSupported();
    static void vibrate(double milliseconds);  // where it is supported
};

}  // namespace platform::device
