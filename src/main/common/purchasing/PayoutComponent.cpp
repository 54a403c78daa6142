/*
 * Carries bought orders from the settings store to the game server until their goods are paid out.
 * The constructor loads them, addTxn queues a new one and sendNextPendingTxn starts a round: send
 * puts the order on its way, repliedH hands a confirmed reply to the payout, and paidOutH or fail
 * clears _sending and calls sendNextPendingTxn again. _sending is the lock of this loop: while it
 * is set, no second order goes out. An unconfirmed reply ends the round early, and a session taken
 * over elsewhere leaves the lock set until restartH.
 */
#include "main/common/purchasing/PayoutComponent.h"

#include "constants/ServerClientErrors.h"
#include "main/Core.h"
#include "main/app/settings/AppSettings.h"
#include "main/common/bootvars/Spoof.h"
#include "main/common/purchasing/PerformTransactionPayout.h"
#include "main/common/purchasing/PurchaseDialogs.h"
#include "main/common/time/TimeManager.h"
#include "main/net/ServerManager.h"
#include "main/ui/dialogs/SystemDialogs.h"
#include "main/ui/dialogs/error/ErrorDialogProperties.h"
#include "main/ui/dialogs/status/StatusDialog.h"
#include "zel/data/Cookie.h"
#include "zel/debug/DebugRegister.h"
#include "zel/debug/Debugger.h"

namespace client::common::purchasing {

using State = ItemBuyerPayoutTxn::State;

namespace {

// Orders that are no longer pending stay this long, so that addTxn still knows their ids if they
// are handed in again. A settled one of 23 hours ago is loaded, one of 25 hours ago is not; a
// pending one is loaded at any age.
constexpr auto KEPT = 24h;

// By which staff has the server fail over a receipt.
struct StaffTest {
    const char* registerName;
    const char* variable;
    const char* status;
};
constexpr StaffTest STAFF_TESTS[] = {
    {"testServerDuplicate", "die_with_nothing",
     "you are currently testing a possiblity where the client is attempting to payout on a item that is already "
     "purchased.\nPlease note this test can only be carried out on device."},
    {"testServerPayoutFail", "die_before_recording",
     "you are currently testing a possiblity where our server has a database or write error for this transaction.\n"
     "Please note this test can only be carried out on device."},
};

}  // namespace

PayoutComponent::PayoutComponent(const PurchaseMetaDataComponent& metaData)
    : _metaData(metaData), _stored(Core::cookie->getData("ItemBuyerTxns")), _txns(Spoof::addSpoofDelayTransaction({})) {
    const Milliseconds oldest = Core::timeManager->serverTimeMs() - KEPT;
    for (const Value& saved : _stored->get().items()) {
        auto txn = std::make_shared<ItemBuyerPayoutTxn>(saved);
        if (txn->isPending() || txn->time > oldest) _txns.push_back(std::move(txn));
    }
}

PayoutComponent::~PayoutComponent() = default;

// A second provider of the same type replaces the first. Until one is registered, a reply that
// holds only its member counts as unconfirmed in repliedH.
void PayoutComponent::registerPayoutProvider(std::shared_ptr<IClientPayoutInterface> provider) {
    const std::string type(provider->getType());
    _providers[type] = std::move(provider);
}

// Queues without sending; sendNextPendingTxn has to be called for it to go out. An id that is in
// the list, pending or settled, is turned down, so that a repeated order isn't queued twice.
bool PayoutComponent::addTxn(Txn txn) {
    if (std::ranges::any_of(_txns, [&](const Txn& known) { return known->id == txn->id; })) return false;
    if (txn->inAppPID.empty()) Log::error(this, "ERROR:txn itemid not found", txn->id);  // it can't be sent
    _txns.push_back(std::move(txn));
    save();
    return true;
}

// Writes the whole list anew, settled orders included, since their ids guard against repeats after
// a restart.
void PayoutComponent::save() const {
    Value saved = Value::list();
    for (const Txn& txn : _txns) saved.push(txn->getSaveData());
    _stored->set(saved);
    Core::cookie->commit();
}

void PayoutComponent::sendNextPendingTxn() {
    if (_sending) return;
    const auto next = std::ranges::find_if(_txns.rbegin(), _txns.rend(),
                                           [](const Txn& txn) { return txn->isPending() && txn->canBeSent(); });
    if (next != _txns.rend()) return send(*next);
    // Reached also when there was nothing to send from the start, so listeners hear the signal
    // even if no order went out.
    hideStatusDialog();
    signalAllTranscationsComplete.dispatch();
}

void PayoutComponent::send(Txn txn) {
    showStatusDialog();
    _sending = std::move(txn);
    _request = createTxnRequest(*_sending);
    for (const StaffTest& test : STAFF_TESTS) {
        // With both registers on, both variables are sent and the text of the later test stays on
        // the screen, as each call replaces the dialog before it.
        if (!Core::isAdmin || !zel::debug::Debugger::instance().getRegister(test.registerName)->get().toBool()) {
            continue;
        }
        _request->addGetVar(test.variable, 1);
        showStatusDialog(test.status);
    }
    _request->signalComplete.add(this, [this] { repliedH(_request->getJSONResponse()); });
    _request->signalError.add(this, [this] {  // where no reply comes, the player is asked to try again
        Log::warn(this, "txnRequestErrorH");
        // Another device has taken the session over. The restart that follows sends it again.
        if (_request->getErrorMessageId() == constants::ServerClientErrors::OLD_SESSION) return hideStatusDialog();
        fail();
    });
    Core::server->executeRequest(_request);
}

// Whatever is not from Apple is sent as an Android order. What both kinds need is added here, with
// the whole record of purchase attempts as post data.
std::shared_ptr<ServerRequest> PayoutComponent::createTxnRequest(const ItemBuyerPayoutTxn& txn) const {
    auto request = txn.type == ItemBuyerPayoutTxn::APPLE ? createAppleRequest(txn) : createAndroidRequest(txn);
    request->appendGetObject(Value::object({{"smid", txn.machineId},
                                            {"origin", txn.source},
                                            {"fid", Core::bootVars["fid"]},
                                            {"release", Core::settings->version}}));
    if (txn.isFromCookie) request->addGetVar("from_cookie", 1);
    request->addPostVar("trans", _metaData.getMetaDataSerialised());
    return request;
}

std::shared_ptr<ServerRequest> PayoutComponent::createAndroidRequest(const ItemBuyerPayoutTxn& txn) {
    auto request = ServerRequest::withRetry("callbacks/google_payments.php");
    const Value& bought = txn.buyerData;
    request->appendGetObject(Value::object({{"storeReceipt", txn.id},
                                            {"order_id", txn.id},
                                            {"call_type", "PURCHASE_SUCCEEDED"},
                                            {"psig", bought["signature"]},
                                            {"paymentdata", bought["response"]},
                                            {"developerPayload", bought["developerPayload"]},
                                            {"itemType", bought["itemType"]}}));
    return request;
}

std::shared_ptr<ServerRequest> PayoutComponent::createAppleRequest(const ItemBuyerPayoutTxn& txn) {
    auto request = ServerRequest::withRetry("callbacks/ios_verify_receipt.php");
    const Value& bought = txn.buyerData;
    request->addPostVar("call_type", "PURCHASE_SUCCEEDED");
    request->addPostVar("storeReceipt", bought["receipt"]);
    request->addPostVar("receipt", bought["receipt"]);
    if (bought.has("localeId")) request->addPostVar("localeId", bought["localeId"]);
    request->addPostVar("transactionId", bought["transactionId"]);
    request->addPostVar("origin", txn.source);
    return request;
}

// The order is confirmed if the reply has a member that a registered provider answers for,
// whatever its value. With a provider for addedCredits, a reply where that is 0 still runs the
// payout, which records the order without paying coins.
void PayoutComponent::repliedH(const Value& reply) {
    const bool isConfirmed =
        std::ranges::any_of(_providers, [&](const auto& provider) { return reply.has(provider.first); });
    if (!isConfirmed) return authorisationPendingH();
    // It keeps references to the order and to _providers, not copies. The order stays alive after
    // _sending is cleared because _txns holds it too.
    _payout = create<PerformTransactionPayout>(*_sending, reply, _providers);
    _payout->execute().then(this, [this](bool) { paidOutH(); }).otherwise(this, [this] {
        Log::warn(this, "PerformTransactionPayout error");
        fail();
    });
}

// The payout has marked the order RECORDED by now, and save stores that before any listener runs.
// _sending has to be empty before the last call, which would otherwise return at once; the local
// txn keeps the order for the signal.
void PayoutComponent::paidOutH() {
    const Txn txn = std::exchange(_sending, nullptr);
    _payout.reset();
    _request.reset();
    save();
    signalTransactionComplete.dispatch(*txn);
    sendNextPendingTxn();
}

// The state is changed before the next search, which has to pass over this order, or it would be
// sent again without end. If _sending is empty already, only the queue goes on.
void PayoutComponent::fail() {
    if (const Txn failed = std::exchange(_sending, nullptr)) failed->state = State::FAILED_IN_SESSION;
    sendNextPendingTxn();
}

// Stops the round here; other pending orders wait for another call of sendNextPendingTxn. _sending
// must be set, as it is used without a check.
void PayoutComponent::authorisationPendingH() {
    std::exchange(_sending, nullptr)->state = State::FAILED_IN_SESSION;
    hideStatusDialog();
    Dialog::openAuthorisationPending();
    signalAllTranscationsComplete.dispatch();
}

// Unlike fail, this leaves the state of the order as it was, so the next search can find it again.
// The request is cancelled first, since a late reply would meet an empty _sending in repliedH.
void PayoutComponent::restartH() {
    if (_request) Core::server->cancel(*_request);
    _request.reset();
    _payout.reset();
    _sending.reset();
}

void PayoutComponent::showStatusDialog(const std::string& message) {
    hideStatusDialog();
    _status = Dialog::openStatus(Core::localString->load(message));
}

// The pointer is weak, so a dialog that is gone already needs no closing. _status is let go before
// the dialog is closed, so a further call finds nothing to do.
void PayoutComponent::hideStatusDialog() {
    const auto open = _status.lock();
    _status.reset();
    if (!open || open->isClosed()) return;
    if (open->isPaused()) return open->skipClose();  // under another dialog nobody would see it go
    open->closeAndCancelPending();
}

}  // namespace client::common::purchasing
