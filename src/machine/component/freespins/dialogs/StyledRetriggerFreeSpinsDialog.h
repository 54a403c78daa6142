#pragma once
#include "machine/component/freespins/dialogs/StyledFreeSpinsDialog.h"

namespace machine::component::freespins::dialogs {

// Tells for a moment how many free spins were added to a round.
class StyledRetriggerFreeSpinsDialog : public StyledFreeSpinsDialog {
public:
    StyledRetriggerFreeSpinsDialog(Style style, int numFreeSpins)
        : StyledFreeSpinsDialog(std::move(style), numFreeSpins) {}

    void initialise() override;
};

}  // namespace machine::component::freespins::dialogs
