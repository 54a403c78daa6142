#pragma once
#include "debug/groups/ToolGroup.h"

namespace debug::groups {

// Moves the reels of the machine that is open when it is made. While the first stands beyond 0, spins stop there too.
class ReelsGroup : public ToolGroup {
protected:
    void setUp() override;

private:
    void addReel(int reel, int stripLength);
    void niceStopsH(const Value& set);
    void moveReels();

    std::vector<ViewSlider*> _sliders;
};

}  // namespace debug::groups
