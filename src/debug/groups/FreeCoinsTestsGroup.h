/*
 * Registers one command and its button, which act out the collecting of free coins without a real
 * box.
 */
#pragma once
#include "debug/groups/ToolGroup.h"
#include "main/Core.h"
#include "main/app/RtAppMain.h"
#include "main/offers/FreeCoinsCollectedEvent.h"
#include "main/offers/FreeCoinsModel.h"

namespace debug::groups {

// What follows when the player has emptied his free box.
class FreeCoinsTestsGroup : public ToolGroup {
public:
    FreeCoinsTestsGroup() {
        Console::addCommand("testFCM", [](auto) {
            // Before the preload is over, a press does nothing.
            if (!Core::app->isPreloaded()) return;
            Core::injector->getInstance<client::offers::FreeCoinsModel>().forceCollectCountAdmin();
            // Sent after the model has changed, so that listeners find its new state.
            Core::eventBus->dispatchEvent(client::offers::FreeCoinsCollectedEvent());
        });
        button({0, 0, 12}, "Test IOS push notif free coins", "testFCM()");
    }
};

}  // namespace debug::groups
