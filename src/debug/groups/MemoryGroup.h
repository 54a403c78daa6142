#pragma once
#include "debug/groups/ToolGroup.h"
#include "platform/files/Files.h"

namespace debug::groups {

// How the game bears a full memory and a full disk. What its tests make ends with the test, and with the group.
class MemoryGroup : public ToolGroup {
public:
    MemoryGroup();
    ~MemoryGroup() override;

    void createDisplay(zel::debug::view::DebugView& view, bool flipH, bool flipV) override;
    void destroyDisplay() override;

protected:
    void setUp() override;

private:
    struct Fill;  // of the disk

    void performTest();
    void fillSpace();
    void fillOn();

    std::shared_ptr<Object> _crowd;  // what a test has put on the screen
    std::unique_ptr<Fill> _fill;
};

}  // namespace debug::groups
