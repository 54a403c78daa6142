/*
 * Shows the payout of a finished round on a card that the derived theme describes. At its start it
 * asks for the card, adds a share button where sharing is possible, and lets the view build the
 * popup. A card without buttons gets a countdown instead, which tick() runs down to close the
 * dialog.
 */
#pragma once
#include "machine/theme/dialogs/DialogCardView.h"
#include "main/Core.h"
#include "main/ui/dialogs/endfreespin/EndFreeSpinDialog.h"
#include "main/ui/dialogs/invite/InviteDialogs.h"

namespace machine::theme::dialogs {

// Tells what a round of free spins has won on a theme's card, in place of the house's frame. One whose card has no
// button closes by itself.
class ThemedEndFreeSpinDialog : public EndFreeSpinDialog {
public:
    ThemedEndFreeSpinDialog(MachineBase& machine, int freeSpins, std::int64_t payout, std::string styleName = {})
        : EndFreeSpinDialog(freeSpins, payout), _view(*this, machine, std::move(styleName)) {}

    void initialise() override {
        // A copy of its own, so the share button can be added to it. The test for no buttons comes
        // first: a card that closes by itself is not given one.
        DialogCard shown = card(_payout);
        if (shown.buttons.empty()) {
            _timeLeft = SHOW_TIME;
        } else if (Dialog::canShare()) {
            // Put in front, so it is the first of the row. With a single button of the theme's
            // that makes two, the number that the view sets side by side.
            shown.buttons.insert(shown.buttons.begin(),
                                 {"BtnShare", {"shareLabel", local("Share")}, [this] { shareButtonClickedH(); }});
        }
        initialisePopup(_view.build(shown, _textureGroup), true);
        Log::debug(this, "initialised");
    }

protected:
    virtual DialogCard card(std::int64_t payout) const = 0;

    static DialogCard::Button okButton(const char* texture = "BtnSkip") {
        // The label fits what stands beside it: "Skip" next to a share button, "OK" where there is
        // none.
        return {texture, {"mainLabel", local(Dialog::canShare() ? "Skip" : "OK")}};
    }

    void setUp() override {
        EndFreeSpinDialog::setUp();
        _view.closeWithMachine();
    }

    void tick(double dt) override {
        EndFreeSpinDialog::tick(dt);
        // Without a countdown the first test returns and nothing is subtracted. With one, four
        // ticks of 0.5 take 2 to 0, and the fourth goes on to close.
        if (!_timeLeft || (*_timeLeft -= dt) > 0) return;
        // Emptied before the close, so later ticks during the closing don't call it again.
        _timeLeft.reset();
        close();
    }

private:
    static constexpr double SHOW_TIME = 2;  // seconds

    DialogCardView _view;
    std::optional<double> _timeLeft;
};

}  // namespace machine::theme::dialogs
