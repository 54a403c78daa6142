#pragma once
#include "debug/groups/ToolGroup.h"

namespace debug::groups {

// How near the player is to the question for a rating, and what keeps it away.
class RateAppGroup : public ToolGroup {
protected:
    void setUp() override;

private:
    void spinsChosenH(const Value& spins);
    void show();

    ViewSlider* _spins = nullptr;
};

}  // namespace debug::groups
