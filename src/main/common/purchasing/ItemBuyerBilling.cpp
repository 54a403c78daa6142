// What the store tells of purchases. One that is paid stands in the queue, on the disk, before the store may forget it.
#include "main/Core.h"
#include "main/analytics/AnalyticsManager.h"
#include "main/common/purchasing/ItemBuyer.h"
#include "main/common/purchasing/PurchaseDialogs.h"
#include "main/common/purchasing/StoreIds.h"
#include "main/ui/dialogs/SystemDialogs.h"
#include "main/ui/dialogs/error/ErrorDialogProperties.h"

namespace client::common::purchasing {

using platform::store::Billing;

namespace {

constexpr auto FAILURE_DELAY = 1500ms;  // in which the status can be read
constexpr auto OWNED_DELAY = 10s;       // until a store that is too slow is asked again what has been paid
constexpr const char* RECOVERED = "RECOVERED_TRANSACTION";
constexpr const char* SERVICE_UNAVAILABLE = "2";
constexpr const char* ALREADY_OWNED = "7";
// These codes end the purchase as a cancellation, without an error dialog.
constexpr std::string_view CANCELLED_CODES[] = {"1", "-1005"};

// By the codes of the billing library.
const std::map<std::string, std::string, std::less<>> FAILURES{{SERVICE_UNAVAILABLE, "SERVICE_UNAVAILABLE"},
                                                               {"3", "BILLING_UNAVAILABLE"},
                                                               {"4", "ITEM_UNAVAILABLE"},
                                                               {"5", "DEVELOPER_ERROR"},
                                                               {"6", "ERROR"},
                                                               {ALREADY_OWNED, "ITEM_ALREADY_OWNED"},
                                                               {"8", "ITEM_NOT_OWNED"},
                                                               {"-1", "SERVICE_DISCONNECTED"},
                                                               {"-2", "FEATURE_NOT_SUPPORTED"}};

// Gives the id under which a purchase enters the payout queue. Without a receipt, an admin gets
// one made up from the player's and the transaction's id, such as "test-12-34" for 12 and 34; for
// others the lack is logged and the transaction id serves.
std::string receiptOf(const platform::store::Purchase& purchase) {
    if (!purchase.receipt.empty()) return purchase.receipt;
    if (Core::isAdmin) return "test-" + Core::naid + "-" + purchase.transactionId;
    Core::logError("purchase.orderId not found on purchase for non admin", "GP_ORDER_ID_NOT_FOUND");
    return purchase.transactionId;
}

}  // namespace

// Runs in the constructor, so the handlers are in place before start sets up the store. A
// successful set-up leads straight to the question of what is owned, and the answer to that makes
// the store ready.
void ItemBuyer::listenToStore() {
    _billing.signalSetUp.add(this, [this](bool isSuccess) {
        if (isSuccess) return _billing.findOwned();
        Log::warn(this, "The store can't be set up");
    });
    _billing.signalOwned.add(this, &ItemBuyer::ownedH);
    _billing.signalOwnedFailed.add(this, [this] {
        // A failed query still counts as ready, so that prices and waiting payouts are not held
        // up; the question is put again after 10 seconds.
        storeReadyH();
        _ownedTimer.once(OWNED_DELAY, [this] { _billing.findOwned(); });
    });
    _billing.signalUpdated.add(this, &ItemBuyer::updatedH);
    _billing.signalPurchaseFailed.add(this, &ItemBuyer::purchaseFailedH);
    _billing.signalFinished.add(this, &ItemBuyer::finishedH);
    _billing.signalConsumed.add(this, &ItemBuyer::consumedH);
    _payouts->signalTransactionComplete.add(this, &ItemBuyer::transactionCompleteH);
}

void ItemBuyer::ownedH(const Purchases& owned) {
    // Owned purchases join the queue first, so that the payout which readiness may start already
    // finds them there.
    takeOver(owned);
    storeReadyH();
}

// The store may be asked again during a purchase: its answer must not end the wait for that.
void ItemBuyer::storeReadyH() {
    const bool wasReady = std::exchange(_isStoreReady, true);
    // The first answer goes through even during a purchase. Later ones do so only while none is in
    // progress.
    if (!wasReady || !sessionPurchaseInProgress()) readinessH();
}

// Asks the store to sell, or reports why it can't. Refusals take the delayed path, because buyItem
// has only just opened the status dialog and the player should be able to read it.
void ItemBuyer::startPurchase(const std::string& productId) {
    switch (_billing.availability()) {
        case Billing::Availability::AVAILABLE:
            // The store may tell of it when somebody else plays: so the order names its buyer.
            if (!_billing.buy(getFormatedIAPForStore(_billing, productId), Core::naid)) {
                failPurchaseSoon("Product not available");
            }
            return;
        case Billing::Availability::UPGRADE_REQUIRED:
            return failPurchaseSoon("Update required. Please update your store application and restart the game.");
        case Billing::Availability::UNKNOWN:
        case Billing::Availability::NOT_AVAILABLE:
            return failPurchaseSoon("Purchases not available.");
    }
}

// Sorts the store's news by state. Paid purchases are gathered and taken over together after the
// loop, so a list with one paid and one failed entry shows the error and still queues the paid
// one.
void ItemBuyer::updatedH(const Purchases& purchases) {
    using State = Purchase::State;
    Purchases paid;
    for (const Purchase& purchase : purchases) {
        switch (purchase.state) {
            case State::PURCHASING:
                break;
            case State::PURCHASED:
                paid.push_back(purchase);
                break;
            // It may take days, and then comes as purchased.
            case State::DEFERRED:
                // The wait in the game ends here, but the purchase is not finished with the store,
                // because it is still open.
                cancelPurchase();
                Dialog::openAuthorisationPending();
                break;
            case State::FAILED:
                _billing.finish(purchase);
                failPurchase(purchase.error);
                break;
            case State::REFUNDED:
            case State::RESTORED:
            case State::REMOVED:
            case State::CANCELLED:
            case State::NOT_ALLOWED:
                // Nothing is to be paid out for these, so they are finished at once, and finishedH
                // goes no further with them.
                _billing.finish(purchase);
                cancelPurchase();
                break;
        }
    }
    takeOver(paid);
}

// The App Store keeps an order until it is paid out.
void ItemBuyer::takeOver(const Purchases& paid) {
    const char* const type = _billing.isAppStore() ? ItemBuyerPayoutTxn::APPLE : ItemBuyerPayoutTxn::ANDROID;
    for (const Purchase& purchase : paid) {
        // With no purchase started in this run the source is empty, and the transaction is marked
        // as recovered, as when the store reports one left from an earlier run.
        const auto txn = std::make_shared<ItemBuyerPayoutTxn>(receiptOf(purchase), purchase,
                                                              _source.empty() ? RECOVERED : _source, type);
        // An App Store order that the queue accepts is held back until transactionCompleteH
        // finishes it. Other orders, and those for which addTxn returns false, are finished right
        // away.
        if (_payouts->addTxn(txn) && _billing.isAppStore()) {
            _unconsumed.push_back(purchase);
        } else {
            _billing.finish(purchase);
        }
        signalPurchaseSuccess.dispatch(*txn);
    }
    // Before log-in is complete the transactions just wait in the queue; readinessH sends them
    // later.
    if (!paid.empty() && _isAppReady) _payouts->sendNextPendingTxn();
}

// Second step for a paid purchase: once finished, it is consumed, and consumedH hears the result.
// If finishing fails, consuming is skipped and the purchase is treated as one that the store still
// holds.
void ItemBuyer::finishedH(const Purchase& purchase, bool isSuccess) {
    if (purchase.state != Purchase::State::PURCHASED) return;
    if (isSuccess) return _billing.consume(purchase);
    consumedH(purchase, false);
}

void ItemBuyer::consumedH(const Purchase& purchase, bool isSuccess) {
    // Removing the entry before it may be added again keeps a transaction from standing in the
    // list twice, however often the store fails on it.
    std::erase_if(_unconsumed, [&](const Purchase& each) { return each.transactionId == purchase.transactionId; });
    if (!isSuccess) {
        Log::warn(this, "The store still holds", purchase.transactionId);
        _unconsumed.push_back(purchase);
    }
    // Sent after a failure too, so a listener is not left waiting for a store that did not let go.
    signalPurchaseConsumed.dispatch();
}

// A second chance: until it is consumed, the product can't be bought again.
void ItemBuyer::transactionCompleteH(const ItemBuyerPayoutTxn& txn) {
    // Walks over a copy, because finishing can lead to finishedH and consumedH, which change the
    // list itself. Entries of other transactions are left alone.
    for (const Purchase& purchase : Purchases(_unconsumed)) {
        if (txn.buyerData["transactionId"] == purchase.transactionId) _billing.finish(purchase);
    }
}

void ItemBuyer::purchaseFailedH(const std::string& code) {
    if (std::ranges::find(CANCELLED_CODES, code) != std::end(CANCELLED_CODES)) return cancelPurchase();
    // It may be paid, and only the answer lost.
    if (code == ALREADY_OWNED || code == SERVICE_UNAVAILABLE) _billing.findOwned();
    const auto failure = FAILURES.find(code);
    // A code that the table lacks, such as "99", becomes ERROR_UNKNOWN.
    failPurchase(failure == FAILURES.end() ? "ERROR_UNKNOWN" : failure->second);
}

// Ends the wait without telling the player anything; a deferred purchase gets its own dialog from
// updatedH.
void ItemBuyer::cancelPurchase() {
    Core::analyticsManager->logEvent("iap_cancel");
    _payouts->hideStatusDialog();
    signalPurchaseCancelled.dispatch();
}

// The status dialog is hidden before the error opens. The message serves as a key for the
// localised text, and an empty one falls back to a general failure.
void ItemBuyer::failPurchase(const std::string& message) {
    _payouts->hideStatusDialog();
    Dialog::openError(ui::dialogs::error::ErrorDialogProperties(
        Core::localString->load(message.empty() ? "Purchase failed" : message)));
    signalPurchaseError.dispatch();
}

void ItemBuyer::failPurchaseSoon(const std::string& message) {
    // A soft reset stops this timer, so a failure from the old session does not open its dialog in
    // the next one.
    _failureTimer.once(FAILURE_DELAY, [this, message] { failPurchase(message); });
}

}  // namespace client::common::purchasing
