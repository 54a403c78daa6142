#pragma once
#include "machine/MachineBase.h"

namespace machine::theme {

// The base of a theme that opens and closes its rounds of free spins itself, with dialogs of its own.
class ThemedRoundsMachine : public MachineBase {
public:
    using MachineBase::MachineBase;

protected:
    bool opensRound() const;            // the award that is being announced; also one on the last free spin
    void showFreeSpinLook(bool shown);  // strips and backdrops
    void clearWins();                   // and the locked wilds
    void stopWinHighlighting();         // as that, and the lines do not come back
    void performAfter(DisplayDialog& dialog, const char* foregroundAction);
};

}  // namespace machine::theme
