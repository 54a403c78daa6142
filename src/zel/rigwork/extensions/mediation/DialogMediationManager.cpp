/*
 * Ties the mediators of dialogs to two signals of the dialog engine: one leads to the mediator
 * map's mediate, the other to its unmediate. The manager keeps no list of dialogs itself.
 */
#include "zel/rigwork/extensions/mediation/DialogMediationManager.h"

#include "rigwork/MediatorMap.h"
#include "zel/ui/dialog/DisplayDialog.h"
#include "zel/ui/dialog/IDialogEngine.h"

namespace zel::rigwork::extensions::mediation {

void DialogMediationManager::beginListening() {
    _dialogEngine.signalDialogPostInitialise.add(this, &DialogMediationManager::postInitialiseH);
    _dialogEngine.signalDialogPreDestroy.add(this, &DialogMediationManager::preDestroyH);
}

// Has to name the same signals and handlers as beginListening, or a handler stays connected after
// the manager has stopped.
void DialogMediationManager::stopListening() {
    _dialogEngine.signalDialogPostInitialise.remove(this, &DialogMediationManager::postInitialiseH);
    _dialogEngine.signalDialogPreDestroy.remove(this, &DialogMediationManager::preDestroyH);
}

void DialogMediationManager::postInitialiseH(ui::dialog::DisplayDialog& dialog) {
    // A listener before this one may have ended it.
    if (!dialog.isDestroyed()) _mediatorMap.mediate(dialog);
}

void DialogMediationManager::preDestroyH(ui::dialog::DisplayDialog& dialog) {
    _mediatorMap.unmediate(dialog);
}

}  // namespace zel::rigwork::extensions::mediation
