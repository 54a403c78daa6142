#pragma once
#include "machine/component/freespins/dialogs/StyledFreeSpinsDialog.h"

namespace machine::component::freespins::dialogs {

// Tells what a round of free spins has won. One that won nothing has pictures and styles of its own.
class StyledEndFreeSpinsDialog : public StyledFreeSpinsDialog {
public:
    StyledEndFreeSpinsDialog(Style style, int numFreeSpins, std::int64_t turnFreeSpinPayout)
        : StyledFreeSpinsDialog(std::move(style), numFreeSpins), _payout(turnFreeSpinPayout) {
        enableDefaultClose();
    }

    void initialise() override;

protected:
    bool closesOnTap() const override { return _secondsShown >= DEAF_SECONDS && StyledFreeSpinsDialog::closesOnTap(); }
    void tick(double dt) override {
        StyledFreeSpinsDialog::tick(dt);
        _secondsShown += dt;
    }

private:
    void shareButtonClickedH();

    static constexpr double DEAF_SECONDS = 1;  // who taps through the spins still sees what they have won

    const std::int64_t _payout;
    double _secondsShown = 0;
};

}  // namespace machine::component::freespins::dialogs
