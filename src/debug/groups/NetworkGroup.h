#pragma once
#include "debug/groups/ToolGroup.h"

namespace debug::groups {

// Makes the network worse, and tries what happens while the game waits for it.
class NetworkGroup : public ToolGroup {
public:
    NetworkGroup();
};

}  // namespace debug::groups
