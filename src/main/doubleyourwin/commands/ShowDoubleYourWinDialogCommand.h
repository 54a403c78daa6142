/*
 * Opens the card table for an offered win: it marks the offer as shown, settles and pauses the
 * machine, takes the stake from the player's coins and passes it to the dialog with the previous
 * cards.
 */
#pragma once
#include "Vocabulary.h"
#include "machine/IMachine.h"
#include "machine/component/linecycle/LineCycleComponent.h"
#include "machine/component/spinresult/SpinResultComponent.h"
#include "main/data/PlayerData.h"
#include "main/data/UserManager.h"
#include "main/doubleyourwin/DoubleYourWinDialogs.h"
#include "main/doubleyourwin/models/DoubleYourWinDialogVM.h"
#include "main/doubleyourwin/models/DoubleYourWinModel.h"

namespace client::doubleyourwin::commands {

// Takes the spin's win out of the balance and onto the card table, once.
class ShowDoubleYourWinDialogCommand : public Command {
public:
    ShowDoubleYourWinDialogCommand(models::DoubleYourWinModel& model, std::shared_ptr<IMachine> machine,
                                   UserManager& users)
        : _model(model), _machine(std::move(machine)), _users(users) {}

    void execute() override {
        if (!_machine || !_model.isOffered()) return;
        // Marked before the rest, so that the offer is used up by the time the balance changes.
        _model.dialogShown();
        // Must come before the subtraction, which relies on the win being in the balance. With
        // 1000 coins and a win of 200 still flying, the balance goes to 1200 and back to 1000, and
        // 200 lie on the table.
        _machine->takeWin(/*fromGamble=*/true);  // books what was still flying
        // CollectWinningsCommand and DoubleLoseCommand undo this pause.
        _machine->getLineCycleComponent().pause(true);

        const std::int64_t stake = _machine->getSpinResultComponent().getTotalWin();
        ActiveNumber& coins = *_users.currentPlayer()->getCoins();
        Log::debug(this, "Gambling", "balance", coins.get(), "totalWin", stake);
        coins.subtract(static_cast<double>(stake));
        Dialog::openDoubleYourWinDialog({stake, _model.previousCards()});
    }

private:
    models::DoubleYourWinModel& _model;
    const std::shared_ptr<IMachine> _machine;
    UserManager& _users;
};

}  // namespace client::doubleyourwin::commands
