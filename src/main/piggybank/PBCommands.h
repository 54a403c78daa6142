/*
 * Turns three events into work on the piggy banks: a spin's result sets the balance of the spins'
 * bank, a purchase reply refreshes the banks it names, and coins paid for open the dialog of the
 * breaking. The first two only hand server values to PBModel, which tells the rest of the game
 * itself. The commands hold references into their events, so none may outlive its event.
 */
#pragma once
#include "main/Dialog.h"
#include "main/common/purchasing/events/PurchaseEvent.h"
#include "main/common/spins/SpinRequestEvent.h"
#include "main/piggybank/PBAccountEvent.h"
#include "main/piggybank/PBModel.h"
#include "main/piggybank/PBPurchaseCompleteDialog.h"

namespace client::piggybank {

// A spin has added to the bank.
class PBSpinResultProcessingCommand : public Command {
public:
    PBSpinResultProcessingCommand(const SpinRequestEvent& event, PBModel& model)
        : _saved(event.result["piggyBank"]["balance"]), _model(model) {}

    void execute() override {
        // A result that carries no balance leaves the bank as it was.
        if (_saved.isNumber()) _model.updateAccountBalance(PBModel::SPINS, _saved.whole());
    }

private:
    const Value& _saved;
    PBModel& _model;
};

// A purchase has broken the bank, or has mended it.
class PBGeneralPurchaseProcessingCommand : public Command {
public:
    PBGeneralPurchaseProcessingCommand(const common::purchasing::events::PurchaseEvent& event, PBModel& model)
        : _accounts(event.response["piggyBanks"]), _model(model) {}

    void execute() override { _model.updateAccounts(_accounts); }

private:
    const Value& _accounts;
    PBModel& _model;
};

// What was in the bank comes out.
class PBSessionPurchaseCompleteCommand : public Command {
public:
    PBSessionPurchaseCompleteCommand(const PBSessionPurchaseEvent& event, const PBModel& model)
        : _event(event), _model(model) {}

    void execute() override {
        const PBAccountVO* const account = _model.getAccount();
        // Without an account the coins are still shown; the empty address makes PBPicture stay
        // with the game's own picture.
        Dialog::open<PBPurchaseCompleteDialog>(Dialog::Turn::PRIORITY, _event.addedPbSpinsCoins,
                                               account ? account->smashUrl : "");
    }

private:
    const PBSessionPurchaseEvent& _event;
    const PBModel& _model;
};

}  // namespace client::piggybank
