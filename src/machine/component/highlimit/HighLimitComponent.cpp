/*
 * Opens a welcome dialog once a machine marked as high-limit has loaded. The mark is read in
 * initialise(), link() subscribes to the load signal, and the handler opens the dialog and keeps a
 * weak pointer to it, through which destroy() can close it.
 */
#include "machine/component/highlimit/HighLimitComponent.h"

#include "machine/MachineBase.h"
#include "machine/MachineTextureGroup.h"
#include "machine/component/highlimit/HighLimitWelcomeDialog.h"
#include "machine/settings/XmlMachineSettings.h"
#include "main/Dialog.h"

namespace machine::component::highlimit {

void HighLimitComponent::initialise() {
    // Only the exact text "true" counts; anything else leaves the machine an ordinary one.
    _isHighLimit = _xml.highLimit()["IsHighLimit"].text() == "true";
}

void HighLimitComponent::link(MachineBase& machine) {
    machine.signalLoadComplete.add(this, &HighLimitComponent::loadCompleteH);
}

void HighLimitComponent::loadCompleteH(MachineBase& machine) {
    if (_isHighLimit) _welcome = openWelcome(machine);
}

void HighLimitComponent::destroy() {
    if (const auto welcome = _welcome.lock()) welcome->closeAndCancelPending();
}

std::shared_ptr<DisplayDialog> HighLimitComponent::openWelcome(MachineBase& machine) {
    MachineTextureGroup& textures = machine.getMachineTextureGroup();
    // The bets are read now and copied, so a dialog that waits for its turn shows those of this
    // moment.
    return Dialog::open<HighLimitWelcomeDialog>(Dialog::Turn::LAST,
                                                HighLimitDialogViewModel{
                                                    .minbet = machine.getMinBet(),
                                                    .maxbet = machine.getMaxBet(),
                                                    .background = textures.getTextureId("highLimitDialogBg"),
                                                    .machineTextureGroup = weakFrom(&textures),
                                                    .machineIdName = machine.getPlayableThemeData().getIdName(),
                                                });
}

}  // namespace machine::component::highlimit
