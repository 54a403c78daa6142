/*
 * Lays out one row of controls that run console commands by name, with a register shown at its
 * end. The remote debugger's host serves both as a menu label and, quoted, as the command's
 * argument.
 */
#pragma once
#include "debug/groups/ToolGroup.h"
#include "devconfig/DevConfig.h"

namespace debug::groups {

// Logs and facts. Its commands are those of DebugSetup.
class DebuggerGroup : public ToolGroup {
public:
    DebuggerGroup() {
        const std::string& host = devconfig::DevConfig::remoteDebuggerHost;
        menu({0, 0, 4}, "Debug")
            .addItem(host, "remote(" + Console::quoted(host) + ")")
            ->addItem("Send log", "sendlog()");
        button({4, 0, 4}, "Test", "test()");
        button({8, 0, 2}, "Info", "showDebugInfo()");
        button({10, 0, 4}, "updateudata", "updateudata()");
        display({14, 0, 12}, "MachineInfo");
    }
};

}  // namespace debug::groups
