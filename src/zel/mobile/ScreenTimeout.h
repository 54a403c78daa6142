#pragma once
#include "platform/Clock.h"

namespace zel::mobile {

// Keeps the screen awake while there is something to see, for a time or until further notice.
class ScreenTimeout {
public:
    // 0: until clearScreenAwake(). Without `overwrite` no shorter than was asked for the last time.
    static void keepScreenAwake(platform::Seconds time = 0s, bool overwrite = false);
    static void clearScreenAwake();
};

}  // namespace zel::mobile
