/*
 * Opens the dialogs around buying with money, and logs when a shop is opened. The functions keep
 * no state: they fill in texts and properties and hand over to the general openers. Where they
 * choose a turn, bought keys get PRIORITY and goods that come late get LAST.
 */
#include "main/common/purchasing/PurchaseDialogs.h"

#include "main/Core.h"
#include "main/analytics/AnalyticsManager.h"
#include "main/app/RtAppMain.h"
#include "main/common/purchasing/managers/OutstandingPaymentCompletedDialog.h"
#include "main/common/purchasing/managers/keys/KeyPurchaseSuccessDialog.h"
#include "main/ui/dialogs/SystemDialogs.h"
#include "main/ui/dialogs/error/ErrorDialogProperties.h"

namespace client::Dialog {

void reportPurchaseDialog() {
    const std::string machine = Core::app->getCurrentMachineIdName();
    // Outside of any machine the name is empty, and no_theme is logged in its place.
    Core::analyticsManager->logEvent("buy_coins_dialog_open",
                                     Value::object({{"location", machine.empty() ? "no_theme" : machine}}));
}

void openBuyDisabledDialog() {
    openAlert(Core::localString->load("Failed to connect to Google Play. Please ensure you have a Google Play account "
                                      "setup on your device."),
              {}, true);
}

void openAuthorisationPending() {
    XMLLocalString& local = *Core::localString;
    // The error dialog is borrowed for something that is no error, so its title is emptied and its
    // report button switched off.
    ErrorDialogProperties properties(
        local.load("Authorization of your payment is pending. We will notify you when "
                   "the payment has completed processing."));
    properties.title.clear();
    properties.continueButtonLabel = local.load("OK");
    properties.hasReportButton = false;
    properties.multiline = true;
    properties.toSplash = false;
    openError(properties);
}

Opened<common::purchasing::managers::keys::KeyPurchaseSuccessDialog> openKeyPurchaseSuccessDialog(
    std::int64_t keysAmount) {
    return open<common::purchasing::managers::keys::KeyPurchaseSuccessDialog>(Turn::PRIORITY, keysAmount);
}

void openDelayedGoods(const common::purchasing::managers::DelayedGoods& goods, std::int64_t amount,
                      Milliseconds transactionTimeMs, std::function<void(Point from)> collect) {
    using common::purchasing::managers::OutstandingPaymentCompletedDialog;
    const auto dialog = open<OutstandingPaymentCompletedDialog>(Turn::LAST, goods, amount, transactionTimeMs);
    // addOnce lets collect run once at most, so a repeated signal doesn't hand out the goods
    // again.
    dialog->signalCollect.addOnce(dialog.get(), std::move(collect));
}

}  // namespace client::Dialog
