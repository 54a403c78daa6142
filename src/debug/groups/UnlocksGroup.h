#pragma once
#include "debug/groups/ToolGroup.h"
#include "main/Core.h"
#include "main/background/BgAnimationEvent.h"

namespace debug::groups {

// Opens locked machines, and moves the background on a device that is thought too slow for it.
class UnlocksGroup : public ToolGroup {
public:
    UnlocksGroup() {
        using client::background::BgAnimationEvent;
        Console::addCommand("ForceBgPlay", [](auto) {
            Log::debug(typeid(UnlocksGroup), "Forcing the background animation to play.");
            Core::eventBus->dispatchEvent(BgAnimationEvent(BgAnimationEvent::FORCE_PLAY));
        });
        toggle({0, 0, 5}, "Unlock All ", "lobby_cheat_machine_unlock");
        button({5, 0, 3}, "Play BG", "ForceBgPlay()");
    }
};

}  // namespace debug::groups
