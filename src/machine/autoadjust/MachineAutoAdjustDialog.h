#pragma once
#include "main/ui/dialogs/ChromeUIDialog.h"

namespace machine::autoadjust {

// Offers to lower a bet that the balance no longer covers, now and after every turn.
class MachineAutoAdjustDialog : public ChromeUIDialog {
public:
    void initialise() override;

    Signal<> autoAdjustTrigger;
};

}  // namespace machine::autoadjust
