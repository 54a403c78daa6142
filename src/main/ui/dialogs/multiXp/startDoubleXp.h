#pragma once
#include "machine/MachineBase.h"
#include "main/Core.h"
#include "main/Gui.h"
#include "main/common/purchasing/managers/MultiXpManager.h"

namespace client::ui::dialogs::multiXp {

// All that was won or bought. A bonus game may lie below the dialog, as after a start, or free spins, if the store was
// late or a prize box was opened in them: then it runs once they are over.
inline void startDoubleXp() {
    Core::multiXpManager->sendActivateDXpMessage();
    const auto machine = MachineBase::open();
    if (Gui::bonus || (machine && machine->getFreeSpinCount() > 0)) Core::multiXpManager->pause();
}

}  // namespace client::ui::dialogs::multiXp
