/*
 * Leads one purchase from the check whether it is allowed to the paid-out goods, and settles a
 * single promise with the outcome. purchase asks the store after a second; the signals connected
 * in listen set the flags, and progressH goes on once the goods are paid out and consumed, in
 * either order. It then loads the prices anew, and pricesH resolves. Cancelling and errors go
 * through reject. Both ends meet in finish, which undoes what purchase has set up.
 */
#include "main/common/purchasing/SessionPurchase.h"

#include "main/Gui.h"
#include "main/common/purchasing/PurchaseDialogs.h"
#include "main/common/purchasing/StoreIds.h"
#include "main/ui/dialogs/SystemDialogs.h"
#include "main/ui/panels/ClickCatcher.h"
#include "rigwork/Context.h"

namespace client::common::purchasing {

namespace {

constexpr auto START_DELAY = 1s;

}  // namespace

Promise<bool> SessionPurchase::purchase(const Sku& sku, Signal<>& cancel, const std::string& source,
                                        std::int64_t customCoins) {
    if (isRefused(*sku)) {
        _result.reject(false);
        return _result.promise();
    }
    _isUnderWay = true;
    // The caller may hold nothing but the promise, so the context keeps this object until finish
    // releases it. A refused purchase returns before this and needs no finish.
    _context.detain(*this);
    _store.beginPurchase();
    listen(*sku, cancel);
    // Until the status dialog stands in front. The catcher would also keep the player from one that asks to try again.
    Gui::clickCatcher->preventClicks();
    _startTimer.once(START_DELAY, [this, sku, source, customCoins] {
        Gui::clickCatcher->allowClicks();
        _store.buyItem(*sku, source, customCoins);
    });
    return _result.promise();
}

bool SessionPurchase::isRefused(const StockKeepingUnit& sku) const {
    if (!_store.isBuyingEnabled()) {
        Dialog::openBuyDisabledDialog();
        return true;
    }
    if (_model.canPurchase(sku)) return false;
    if (!_model.blockedIAPMsg.empty()) Dialog::openIAPBlockDialog(_model.blockedIAPMsg);
    return true;
}

void SessionPurchase::listen(const StockKeepingUnit& sku, Signal<>& cancel) {
    cancel.addOnce(this, &SessionPurchase::reject);
    _errors.signalUnCaughtError.add(this, &SessionPurchase::uncaughtErrorH);
    _store.signalPurchaseCancelled.add(this, &SessionPurchase::reject);
    _store.signalPurchaseError.add(this, &SessionPurchase::reject);
    // An earlier order may come late, while he buys something else.
    const std::string productId = getFormatedIAPForStore(_billing, sku.rawInAppPriceID);
    // Payout and consumption count only after the success of this product: an older order that is
    // paid out meanwhile leaves _isPaidOut false.
    _store.signalPurchaseSuccess.add(
        this, [this, productId](const ItemBuyerPayoutTxn& txn) { _isBought = _isBought || txn.inAppPID == productId; });
    _store.payoutComponent().signalAllTranscationsComplete.add(this, [this] {
        _isPaidOut = _isBought;  // what it has said before was not about this purchase
        progressH();
    });
    _store.signalPurchaseConsumed.add(this, [this] {
        _isConsumed = _isBought;
        progressH();
    });
}

// A purchase may change what the store asks for others.
void SessionPurchase::progressH() {
    if (!_isPaidOut || !_isConsumed || !_isUnderWay) return;
    LocalizeComponent& prices = _store.localiseComponent();
    // Both signals lead to pricesH: the goods are paid out by now, so prices that can't be loaded
    // don't turn the purchase into a failure.
    prices.signalEmtpyPriceList.add(this, &SessionPurchase::pricesH);
    prices.signalRetriesFail.add(this, &SessionPurchase::pricesH);
    // Cleared before endPurchase, so that neither finish nor a further signal ends the purchase a
    // second time.
    _isUnderWay = false;
    _store.endPurchase();
    prices.loadPriceList();
}

void SessionPurchase::pricesH() {
    _result.resolve(true);
    finish();
}

void SessionPurchase::reject() {
    _result.reject(false);
    finish();
}

void SessionPurchase::uncaughtErrorH() {
    // Once the store has been asked, an uncaught error no longer ends the purchase, as the payment
    // may be going through.
    if (_startTimer.isRunning()) reject();
}

void SessionPurchase::finish() {
    // A running timer means that clicks are still blocked, since only its callback would have
    // allowed them again.
    if (_startTimer.isRunning()) {
        _startTimer.stop();
        Gui::clickCatcher->allowClicks();
    }
    if (std::exchange(_isUnderWay, false)) _store.endPurchase();
    // Has to stay last, as this object may be gone once the context lets go of it.
    _context.release(*this);
}

}  // namespace client::common::purchasing
