#pragma once

namespace client {

// What belongs to the whole program, and where everybody finds it.
struct Core {
    static inline int screenPixelWidth = 0;
    static inline int screenPixelHeight = 0;
};

}  // namespace client
