#pragma once
#include "machine/fountain/MachineFountainOverlay.h"
#include "main/Gui.h"
#include "main/ui/dialogs/spinwin/anounce/AnnounceNumberDialog.h"

namespace client::ui::dialogs::buycredit {

// Counts bought coins up while they pour out of the fountain, which books them unless it is there for show.
class AnnounceBuyCreditDialog : public spinwin::anounce::AnnounceNumberDialog {
public:
    explicit AnnounceBuyCreditDialog(std::int64_t buyAmount, bool addToBalance = true)
        : AnnounceNumberDialog(buyAmount, POUR_TIME, {.isRoyal = true, .isModal = true}), _addToBalance(addToBalance) {
        Log::debug(this, "_buyAmount:", buyAmount, ", _addToBalance:", addToBalance);
    }

    void initialise() override {
        AnnounceNumberDialog::initialise();
        if (_winAmount > 0) Gui::fountainOverlay->spawnCoinsForTimePeriod(POUR_TIME, _addToBalance ? _winAmount : 0);
    }

private:
    static constexpr double POUR_TIME = 5;  // seconds

    const bool _addToBalance;
};

}  // namespace client::ui::dialogs::buycredit
