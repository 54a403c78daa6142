/*
 * Creates the curtain's layer if the settings ask for it, and runs callbacks by their id. Without
 * that setting _fgContainer stays null, which a derived theme has to allow for.
 */
#include "machine/component/foreground/ForegroundComponent.h"

#include "machine/MachineBase.h"
#include "machine/component/display/DisplayComponent.h"
#include "machine/settings/MachineSettings.h"

namespace machine::component::foreground {

void ForegroundComponent::initialise() {
    if (!_machine.getMachineSettings().freeSpinsForeground) return;
    _fgContainer = create<Container2d>();
    _machine.getDisplayComponent().setForeGroundDisplay(_fgContainer);
}

void ForegroundComponent::performCallback(const std::string& callbackId) {
    // An id without a callback is ignored, and the lookup adds no entry for it.
    if (const auto found = _callbacks.find(callbackId); found != _callbacks.end()) found->second.dispatch();
}

}  // namespace machine::component::foreground
