#pragma once
#include <string>

#include "base/geom/Point.h"

namespace platform::window {

constexpr double LONGEST_DOUBLE_CLICK = 500;  // milliseconds

struct PointerEvent {
    enum Kind { DOWN, MOVE, UP, CANCEL };  // CANCEL: it left for the system, and ends without a release

    Kind kind;
    base::geom::Point position;  // in stage pixels
    int id;                      // 1 is the mouse; every finger has its own
    double lateness = 0;         // milliseconds that it may have waited for a busy game
};

struct KeyEvent {
    std::string key;  // "Back", "Menu", "Return", "Left", "A" ...
    bool down;
    bool control;
    bool shift;
};

}  // namespace platform::window
