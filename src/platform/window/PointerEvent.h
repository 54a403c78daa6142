#pragma once
#include <string>

#include "base/geom/Point.h"
#include "platform/Clock.h"

namespace platform::window {

constexpr auto LONGEST_DOUBLE_CLICK = 500ms;

struct PointerEvent {
    enum Kind { DOWN, MOVE, UP, CANCEL };  // CANCEL: it left for the system, and ends without a release

    Kind kind;
    base::geom::Point position;   // in stage pixels
    int id;                       // 1 is the mouse; every finger has its own
    Milliseconds lateness = 0ms;  // that it may have waited for a busy game

    // Whether it may be the second half of a double click on what has opened something then.
    bool isSecondClickSince(Milliseconds opening) const {
        return Clock::now() - lateness - opening < LONGEST_DOUBLE_CLICK;
    }
};

struct KeyEvent {
    std::string key;  // "Back", "Menu", "Return", "Left", "A" ...
    bool down;
    bool control;
    bool shift;
};

}  // namespace platform::window
