#pragma once
#include "machine/component/freespins/dialogs/StyledFreeSpinsDialog.h"

namespace machine::component::freespins::dialogs {

// Tells how many free spins were won, and waits until the player starts them.
class StyledStartFreeSpinsDialog : public StyledFreeSpinsDialog {
public:
    StyledStartFreeSpinsDialog(Style style, int numFreeSpins) : StyledFreeSpinsDialog(std::move(style), numFreeSpins) {}

    void initialise() override;
};

}  // namespace machine::component::freespins::dialogs
