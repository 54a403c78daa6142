/*
 * Gives a theme the steps it needs around its own free-spin dialogs: telling a new round from
 * added spins, switching the look of the reels, taking wins off the screen, and tying a foreground
 * action to a dialog's close. It keeps no state of its own; the helpers read and drive the
 * machine's components.
 */
#include "machine/theme/ThemedRoundsMachine.h"

#include "machine/component/foreground/ForegroundComponent.h"
#include "machine/component/freespins/IFreeSpinsComponent.h"
#include "machine/component/linecycle/LineCycleComponent.h"
#include "machine/component/lockedfreespin/LockedFreeSpinComponent.h"
#include "machine/component/spinresult/SpinResultComponent.h"

namespace machine::theme {

bool ThemedRoundsMachine::opensRound() const {
    // A count of 10 against an award of 10 opens a round; a count of 13 means that 3 spins were
    // left from before. Two zeros are equal too, so the answer has meaning while an award is at
    // hand.
    return getFreeSpinCount() == getSpinResultComponent().getFreeSpins();
}

void ThemedRoundsMachine::showFreeSpinLook(bool shown) {
    getFreeSpinsComponent().replaceReels(shown);
    getFreeSpinsComponent().fadeBackdrops(shown ? 1 : 0);
}

void ThemedRoundsMachine::clearWins() {
    getLineCycleComponent().clearUI();
    getLockedFreeSpinComponent().clear();
    getSpinResultComponent().clearLockedWilds();
}

void ThemedRoundsMachine::stopWinHighlighting() {
    getLineCycleComponent().showlinesOverride = true;
    clearWins();
}

void ThemedRoundsMachine::performAfter(DisplayDialog& dialog, const char* foregroundAction) {
    // The lambda keeps the bare pointer, so the action's text must outlive the dialog; a string
    // literal does.
    dialog.signalPostClose.addOnce(
        this, [this, foregroundAction] { getForegroundComponent().performAction(foregroundAction); });
}

}  // namespace machine::theme
