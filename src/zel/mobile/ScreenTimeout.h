#pragma once

namespace zel::mobile {

// Keeps the screen awake while there is something to see, for a time or until further notice.
class ScreenTimeout {
public:
    // For `seconds`; 0: until clearScreenAwake(). Without `overwrite` no shorter than was asked for the last time.
    static void keepScreenAwake(double seconds = 0, bool overwrite = false);
    static void clearScreenAwake();
};

}  // namespace zel::mobile
