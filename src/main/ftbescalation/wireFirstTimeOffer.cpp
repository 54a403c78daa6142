/*
 * Offers the first-purchase dialog when a machine has finished loading. The command asks the
 * shared model whether the offer is due for the player's balance, marks it as shown and opens the
 * dialog with that same model.
 */
#include "machine/events/MachineEvent.h"
#include "main/common/purchasing/PurchaseDialogs.h"
#include "main/common/purchasing/managers/loadCoinOffer.h"
#include "main/data/PlayerData.h"
#include "main/data/UserManager.h"
#include "main/ftbescalation/FTBEscalationDialog.h"
#include "main/leaderboard/models/LeaderBoardModel.h"

namespace client {

namespace {

// At a machine that has just opened. Who stands in the tournament is spared it.
class FTBEscalationOpenCommand : public Command {
public:
    FTBEscalationOpenCommand(FTBEscalationModel& model, const LeaderBoardModel& leaders, const UserManager& users)
        : _model(model), _leaders(leaders), _users(users) {}

    void execute() override {
        if (_leaders.rank() != LeaderBoardModel::NO_RANK) return;
        // Read once, so that the logged message and the decision below are about the same number
        // of coins.
        const double balance = _users.currentPlayer()->getCoins()->get();
        Log::debug(this, "FTBEscalation Should Show Dialog? -- " + _model.getShouldShowDialogLoggingMessage(balance));
        if (!_model.isDue(balance)) return;
        // Set when the dialog is asked for, not when it appears, so a later run of the command
        // already finds it set.
        _model.hasBeenShown = true;
        Dialog::reportPurchaseDialog();
        Dialog::open<FTBEscalationDialog>(Dialog::Turn::PRIORITY, _model);
    }

private:
    FTBEscalationModel& _model;
    const LeaderBoardModel& _leaders;
    const UserManager& _users;
};

}  // namespace

void wireFirstTimeOffer(Wiring& w) {
    // A single instance, because the flag that one command sets has to be seen by the next.
    w.single<FTBEscalationModel>();
    w.on<FTBEscalationOpenCommand>(MachineEvent::LOAD_COMPLETE);
}

void loadFirstTimeOffer(const app::PlayerLoad& load) {
    loadCoinOffer<FTBEscalationModel>(load);
}

}  // namespace client
