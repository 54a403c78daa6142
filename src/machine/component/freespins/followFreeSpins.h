#pragma once
#include "machine/component/freespins/FreeSpinComponentEvent.h"
#include "main/common/spins/SpinEvent.h"

namespace machine::component::freespins {

// Tells the owner when free spins begin, or go on after a restart, and when their end has been shown.
template <class O>
void followFreeSpins(EventDispatcher& eventBus, O* owner, void (O::*changed)(bool areRunning)) {
    const auto begin = [owner, changed] { (owner->*changed)(true); };
    eventBus.add(FreeSpinComponentEvent::BEGIN_FREE_SPINS_DIALOG, owner, begin);
    eventBus.add(SpinEvent::PENDING_FREE_SPIN_RESUMED, owner, begin);
    eventBus.add(FreeSpinComponentEvent::END_FREE_SPINS_DIALOG_SHOWN, owner,
                 [owner, changed] { (owner->*changed)(false); });
}

}  // namespace machine::component::freespins

using machine::component::freespins::followFreeSpins;
