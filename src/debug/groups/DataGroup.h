#pragma once
#include "debug/groups/ToolGroup.h"
#include "main/Core.h"
#include "main/managers/files/IFileManager.h"
#include "zel/data/Cookie.h"

namespace debug::groups {

// Makes the device forget its settings, the account among them, or its downloads.
class DataGroup : public ToolGroup {
public:
    DataGroup() {
        Console::addCommand("clearCache", [](auto) { Core::fileManager->clear(); });
        Console::addCommand("clearCookie", [](auto) { Core::cookie->clear(); });
        menu({0, 0, 4}, "Clear").addItem("cookie", "clearCookie()")->addItem("cache", "clearCache()");
    }
};

}  // namespace debug::groups
