/*
 * Opens the dialog that fits the state of the spins' bank: the countdown while it is being mended,
 * otherwise the offer to break it.
 */
#include "main/piggybank/PiggyBankDialogs.h"

#include "main/Core.h"
#include "main/piggybank/BreakThePBDialog.h"
#include "main/piggybank/PBCoolDownDialog.h"

namespace client::Dialog {

void openPiggyBank() {
    const auto& model = Core::injector->getInstance<PBModel>();
    const PBAccountVO* const account = model.getAccount();
    if (!account) return;
    if (account->coolDown) {
        open<piggybank::PBCoolDownDialog>(Turn::PRIORITY, model);
    } else {
        // Keeps its own copy of the account, while the countdown follows the live model.
        open<piggybank::BreakThePBDialog>(Turn::PRIORITY, *account);
    }
}

}  // namespace client::Dialog
