#pragma once
#include "debug/groups/ToolGroup.h"

namespace debug::groups {

// Only records the choice: which server is played on is a matter of the command line.
class ServerGroup : public ToolGroup {
public:
    ServerGroup() {
        Console::addCommand("setServer", [](const Value& name) { Console::set("server_source", name); });
        menu({0, 0, 3}, "Server")
            .addItem("Prod", "setServer('prod')")
            ->addItem("Staging", "setServer('staging')")
            ->addItem("Dev", "setServer('dev')");
        display({3, 0, 3}, "server_source");
    }
};

}  // namespace debug::groups
