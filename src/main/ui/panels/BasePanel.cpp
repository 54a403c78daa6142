/*
 * Switches the root UI's visibility and the open flag together, so that the two agree after either
 * call.
 */
#include "main/ui/panels/BasePanel.h"

namespace client::ui::panels {

void BasePanel::hide() {
    Log::debug(this, "hide");
    _rootUI->setVisible(false);
    _open = false;
}

void BasePanel::show() {
    Log::debug(this, "show");
    _rootUI->setVisible(true);
    _open = true;
}

}  // namespace client::ui::panels
