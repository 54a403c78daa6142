#pragma once
#include "debug/groups/ToolGroup.h"

namespace debug::groups {

// The frame rate, and a restart to measure the start again.
class ProfilerGroup : public ToolGroup {
public:
    ProfilerGroup() {
        button({0, 2, 4}, "Restart", "restart()");
        display({0, 4, 4}, "fps");
    }
};

}  // namespace debug::groups
