#pragma once
#include "debug/groups/ToolGroup.h"
#include "main/Gui.h"
#include "main/ui/panels/hud/HudPanelPersistent.h"

namespace debug::groups {

// Hides the layer of the experience bar, and has the line cycle name each line that it shows.
class UIGroup : public ToolGroup {
public:
    UIGroup() {
        Console::addCommand("toggleXP", [](const Value& isVisible) {
            if (Gui::persistentHud) Gui::persistentHud->getUI()->setVisible(isVisible.flag());
        });
        menu({0, 0, 4}, "ToggleXP").addItem("show", "toggleXP(true)")->addItem("hide", "toggleXP(false)");
        toggle({4, 0, 5}, "toggleLines", "toggleLines");
    }
};

}  // namespace debug::groups
