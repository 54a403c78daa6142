#pragma once
#include "machine/component/freespins/dialogs/StyledFreeSpinsDialog.h"

namespace machine::component::freespins::dialogs {

// Tells what a round of free spins has won. One that won nothing has pictures and styles of its own.
class StyledEndFreeSpinsDialog : public StyledFreeSpinsDialog {
public:
    StyledEndFreeSpinsDialog(Style style, int numFreeSpins, std::int64_t turnFreeSpinPayout)
        : StyledFreeSpinsDialog(std::move(style), numFreeSpins), _payout(turnFreeSpinPayout) {}

    void initialise() override;

private:
    const std::int64_t _payout;
};

}  // namespace machine::component::freespins::dialogs
