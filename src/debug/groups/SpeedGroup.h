#pragma once
#include "debug/groups/ToolGroup.h"

namespace debug::groups {

// The speed of the whole game: for good, or while a button is held.
class SpeedGroup : public ToolGroup {
public:
    SpeedGroup() {
        menu({0, 4, 4}, "Speed", "main_speed", {{"x1", "1"}, {"x2", "2"}, {"x10", "10"}, {"x1/30", "1/30"}});
        button({0, 2, 4}, "x1/20", "main_speed=1/20").setUpCommand("main_speed=1");
        button({0, 0, 4}, "10x", "main_speed=10").setUpCommand("main_speed=1");
    }
};

}  // namespace debug::groups
