#pragma once
#include "main/Core.h"
#include "main/Gui.h"
#include "main/common/purchasing/managers/MultiXpManager.h"

namespace client::ui::dialogs::multiXp {

// All that was won or bought. A bonus game may lie below the dialog, as after a start: then it runs once that is over.
inline void startDoubleXp() {
    Core::multiXpManager->sendActivateDXpMessage();
    if (Gui::bonus) Core::multiXpManager->pause();
}

}  // namespace client::ui::dialogs::multiXp
