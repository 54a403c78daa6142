/*
 * Sees to it that watched videos are paid, even if the game ends before the server has answered.
 * Each transaction is written to the cookie when it is added, and sent one at a time: a reply sets
 * its state and then sends the next that is pending. init() reads the stored ones back and takes
 * up the sending again.
 */
#include "main/offers/AdvertisingSDKPayoutComponent.h"

#include "main/Core.h"
#include "main/app/settings/AppSettings.h"
#include "main/common/offerack/OfferAcknowledgementEvent.h"
#include "main/ui/dialogs/error/ErrorDialogProperties.h"
#include "zel/data/Cookie.h"

namespace client::offers {

using common::offerack::OfferAcknowledgementEvent;

namespace {

constexpr const char* STORED = "FyberTxns";
constexpr auto KEPT = 14 * 24h;

}  // namespace

void AdvertisingSDKPayoutComponent::init() {
    // Without this a second init() would hold each stored transaction twice.
    _txns.clear();
    const Value stored = Core::cookie->getData(STORED)->get();
    for (const Value& data : stored.items()) {
        auto txn = AdvertisingSDKPayoutTxn::fromData(data);
        // Drops what is 14 days old or older. The cookie itself keeps those entries until the next
        // save().
        if (txn.time > _time.serverTimeMs() - KEPT) _txns.push_back(std::move(txn));
    }
    sendNextPendingTxn();
}

// Counts videos watched for coins that neither this component nor the given list knows as paid. Of
// three such transactions, one RECORDED and one whose id is in the list, one is left. Failed ones
// count as well.
int AdvertisingSDKPayoutComponent::countUnpaidVideos(const Value& paid) const {
    return static_cast<int>(std::ranges::count_if(_txns, [&](const AdvertisingSDKPayoutTxn& txn) {
        const auto isIt = [&](const Value& id) { return id.text() == txn.id; };
        return txn.type == "coins" && txn.state != txn.RECORDED && std::ranges::none_of(paid.items(), isIt);
    }));
}

// Only stores the transaction; sending it takes a call of sendNextPendingTxn().
void AdvertisingSDKPayoutComponent::addTxn(const std::string& type) {
    // The seed is raised each time, so two transactions made under the same request counter still
    // get different ids.
    _txns.push_back(
        {.id = _server.getNextRequestId(_bootvars.counter() + 1) + std::to_string(++_sessionTransactionSeed),
         .type = type,
         .time = _time.serverTimeMs(),
         .appVersion = Core::settings->version});
    save();
}

void AdvertisingSDKPayoutComponent::save() const {
    Value stored = Value::list();
    for (const AdvertisingSDKPayoutTxn& txn : _txns) stored.push(txn.getSaveData());
    Core::cookie->getData(STORED)->set(stored);
    Core::cookie->commit();
}

// True if a request is under way or has just been sent, false if nothing is pending. The loop runs
// to the end, so of several pending ones the last in the list, the newest added, goes first.
bool AdvertisingSDKPayoutComponent::sendNextPendingTxn(bool callLatestBootvars) {
    AdvertisingSDKPayoutTxn* next = nullptr;
    for (AdvertisingSDKPayoutTxn& txn : _txns) {
        if (txn.state == txn.SENDING) return true;
        if (txn.state == txn.PENDING) next = &txn;
    }
    if (next) send(*next, callLatestBootvars);
    return next;
}

// A request that fails restarts the game, and the next start sends it again.
void AdvertisingSDKPayoutComponent::send(AdvertisingSDKPayoutTxn& txn, bool callLatestBootvars) {
    // Set before the request goes out, so that another call in the meantime does not start a
    // second one.
    txn.state = txn.SENDING;
    const auto request = create<ServerRequest>("remote/clientFyberCompletion.php");
    request->addGetVar("type", txn.type);
    request->addGetVar("trans_id", txn.id);
    request->addGetVar("time", txn.time.count());
    if (txn.isFromCookie) request->addGetVar("from_cookie", 1);
    // Keeps the id and not the reference: adding a transaction while the request runs may move the
    // list's elements in memory.
    _server.executeRequest(request).then(this, [this, id = txn.id, callLatestBootvars](const Value& reply) {
        repliedH(id, reply);
        if (!callLatestBootvars) return;
        _eventBus.dispatchEvent(OfferAcknowledgementEvent(OfferAcknowledgementEvent::LOAD_OFFERS_IN_SESSION));
    });
}

void AdvertisingSDKPayoutComponent::repliedH(const std::string& id, const Value& reply) {
    const auto txn = std::ranges::find(_txns, id, &AdvertisingSDKPayoutTxn::id);
    // The transaction may be gone, as init() refills the list; the reply is then passed over.
    if (txn != _txns.end()) {
        if (reply["status"].text() == "ok") {
            txn->state = txn->RECORDED;
            save();
        } else {
            // No longer PENDING, so the call below goes on to others instead of sending this one
            // again and again.
            txn->state = txn->FAILED_IN_SESSION;
            if (!txn->isFromCookie) restart();  // else one that is never paid would do so at every log-in
        }
    }
    sendNextPendingTxn();
}

void AdvertisingSDKPayoutComponent::restart() {
    ErrorDialogProperties properties(Core::localString->load(
        "Oops, something went wrong paying out your video. Your coins are safe but we need to restart."));
    properties.title.clear();
    properties.continueButtonLabel = Core::localString->load("Restart");
    properties.toSplash = false;
    properties.multiline = true;
    Core::fatalError(properties);
}

}  // namespace client::offers
