/*
 * Plays a store by asking a server for JSON. Every request goes through ask, which keeps a Call in
 * a list, and send, which repeats it until a usable reply or the last try leads to end and its
 * callback. A purchase is a chain: buy looks up the product, showSheet asks the player, order
 * places it, and one flag bars a second purchase until the chain has ended. setUpStore must come
 * first, since it sets the address and the account that the requests use.
 */
#include "platform/store/LocalStore.h"

#include <algorithm>
#include <random>

#include "base/Json.h"
#include "base/Number.h"
#include "base/Text.h"
#include "base/Url.h"
#include "platform/Loop.h"
#include "platform/device/Preferences.h"
#include "platform/net/HttpStream.h"
#include "platform/social/LocalDialog.h"
#include "platform/window/NativeStage.h"

namespace platform::store {

using base::Value;
using device::Preferences;

namespace {

constexpr const char* ACCOUNT = "store_account";
// The first one included. If none is answered, the caller hears of it after 3 waits of 10 s and 2
// pauses of 0.5 s, that is 31 s.
constexpr int TRIES = 3;
constexpr auto PATIENCE = 10s;  // that a reply may take
constexpr auto PAUSE = 500ms;
constexpr const char* SERVICE_UNAVAILABLE = "2";
constexpr const char* USER_CANCELLED = "1";
constexpr const char* ITEM_UNAVAILABLE = "4";

std::string makeName() {
    std::random_device random;
    std::string name;
    for (int i = 0; i < 6; ++i) name += base::number::toRadix(random(), 36);
    return name;
}

// Made at the first use and kept in the preferences, so that orders are found again after a
// restart.
std::string knownAccount() {
    std::string account = Preferences::get(ACCOUNT);
    if (!account.empty()) return account;
    account = makeName();
    Preferences::set(ACCOUNT, account);
    return account;
}

}  // namespace

// One request with all its tries. The list of calls owns it; its timer and stream belong to it and
// go with it.
struct LocalStore::Call {
    std::string page;
    std::string form;
    Answered answered;
    int tries = TRIES;
    std::unique_ptr<net::HttpStream> stream;
    Timer timer;
};

LocalStore::~LocalStore() = default;

// Puts back the prefix that serverName cuts off: with the prefix "app." the server's "gold" is
// "app.gold" to the game. Without a prefix both names are the same.
Purchase LocalStore::readOrder(const Value& order) const {
    const std::string id = order["orderId"].text();
    const std::string productId = _appStorePrefix + order["productId"].text();
    const std::string data = order["data"].text();
    const std::string signature = order["signature"].text();
    // Here signature and data travel together in the receipt, parted by a space, and their own
    // fields stay empty.
    if (isAppStore()) {
        return {.productId = productId,
                .transactionId = id,
                .receipt = signature + " " + data,
                .localeId = "en_US@currency=USD"};
    }
    return {.productId = productId,
            .transactionId = id,
            .receipt = id,
            .data = data,
            .signature = signature,
            .developerPayload = order["developerPayload"].text()};
}

std::vector<Product> LocalStore::readProducts(const Value& reply) const {
    std::vector<Product> products;
    for (const Value& product : reply["products"].items()) {
        products.push_back({_appStorePrefix + product["id"].text(), product["title"].text(), product["price"].text()});
    }
    return products;
}

Billing::Availability LocalStore::availability() const {
    return _address.empty() ? Availability::UNKNOWN : Availability::AVAILABLE;
}

void LocalStore::setUpStore(const std::string& address) {
    _address = address + "store/";
    _account = knownAccount();
    // Posted, so that the signal comes after this call has returned. The store may be gone by
    // then, hence the weak pointer.
    Loop::post([self = weak_from_this()] {
        if (const auto store = self.lock()) static_cast<LocalStore&>(*store).signalSetUp.dispatch(true);
    });
}

void LocalStore::findProducts(const std::vector<std::string>& ids) {
    std::vector<std::string> names;
    for (const std::string& id : ids) names.push_back(serverName(id));
    askProducts(base::text::join(names, ","), [this](const Value& reply) {
        // A missing reply means that all tries have failed. A reply without products is still a
        // success, with an empty list.
        if (reply.isMissing()) return signalProductsFailed.dispatch();
        signalProducts.dispatch(readProducts(reply));
    });
}

void LocalStore::findOwned() {
    ask("orders", Value::object({{"account", _account}}), [this](const Value& reply) {
        if (reply.isMissing()) return signalOwnedFailed.dispatch();
        Purchases owned;
        for (const Value& order : reply["orders"].items()) owned.push_back(readOrder(order));
        signalOwned.dispatch(owned);
    });
}

bool LocalStore::buy(const std::string& productId, const std::string& developerPayload) {
    // From here on each way out must clear the flag, or no further purchase could begin:
    // failPurchase does it, and so does a successful order.
    if (_address.empty() || _isBuying) return false;
    _isBuying = true;
    // The product is asked for anew, as the sheet shows its title and price and the caller gives
    // just the id.
    askProducts(serverName(productId), [this, developerPayload](const Value& reply) {
        if (reply.isMissing()) return failPurchase(SERVICE_UNAVAILABLE);
        const std::vector<Product> found = readProducts(reply);
        if (found.empty()) return failPurchase(ITEM_UNAVAILABLE);
        showSheet(found.front(), developerPayload);
    });
    return true;
}

void LocalStore::showSheet(const Product& product, const std::string& developerPayload) {
    const auto sheet = social::LocalDialog::show(
        _stage, {"STORE", product.title + "\n" + product.price, "Local test store. No money is taken.", "BUY"});
    // The id is copied, because the product belongs to a list that is gone when the player
    // answers.
    sheet->signalEnd.add(this, [this, id = product.id, developerPayload](bool isAccepted) {
        if (isAccepted) return order(id, developerPayload);
        failPurchase(USER_CANCELLED);
    });
}

// The name of the attempt keeps an order whose reply was lost from being made twice.
void LocalStore::order(const std::string& productId, const std::string& developerPayload) {
    // The attempt is named once, before the first try. Since ask encodes the form a single time,
    // every repetition carries the same name.
    const Value form = Value::object({{"account", _account},
                                      {"product", serverName(productId)},
                                      {"attempt", makeName()},
                                      {"developerPayload", developerPayload}});
    ask("buy", form, [this](const Value& reply) {
        if (reply.isMissing()) return failPurchase(SERVICE_UNAVAILABLE);
        // The server has answered but refuses. Its code is passed on as it is, and the request is
        // not repeated.
        if (reply.has("code")) return failPurchase(reply["code"].toText());
        // Cleared before the signal, so that a listener may start the next purchase at once.
        // failPurchase keeps the same order.
        _isBuying = false;
        signalUpdated.dispatch({readOrder(reply["order"])});
    });
}

void LocalStore::failPurchase(const std::string& code) {
    _isBuying = false;
    signalPurchaseFailed.dispatch(code);
}

void LocalStore::finish(const Purchase& purchase) {
    // The purchase is copied into the callback, since the reply comes after the caller's reference
    // may have ended.
    ask("finish", Value::object({{"account", _account}, {"orderId", purchase.transactionId}}),
        [this, purchase](const Value& reply) { signalFinished.dispatch(purchase, reply["success"].toBool()); });
}

void LocalStore::consume(const Purchase& purchase) {
    ask("consume", Value::object({{"account", _account}, {"orderId", purchase.transactionId}}),
        [this, purchase](const Value& reply) { signalConsumed.dispatch(purchase, reply["success"].toBool()); });
}

void LocalStore::askProducts(const std::string& ids, Answered answered) {
    const char* language = social::LocalDialog::isFrench() ? "fr_FR" : "en_US";
    ask("products", Value::object({{"ids", ids}, {"lang", language}}), std::move(answered));
}

void LocalStore::ask(const std::string& page, Value form, Answered answered) {
    const auto call = std::make_shared<Call>();
    call->page = page;
    call->form = base::url::encodeVariables(form);
    call->answered = std::move(answered);
    // The list must hold the call before it is sent: the handlers have only weak pointers to it.
    _calls.push_back(call);
    send(call);
}

void LocalStore::send(const std::shared_ptr<Call>& call) {
    // Counted before sending, so 0 in the fail handler means that this was the last try.
    --call->tries;
    // A strong pointer in the handlers would make a ring, as the call itself owns the stream and
    // the timer that hold them.
    const std::weak_ptr<Call> sent = call;
    const auto fail = [this, sent] {
        const auto failed = sent.lock();
        if (!failed) return;
        // This try is over, also if only the time ran out. A new stream is made for the next one.
        failed->stream.reset();
        if (failed->tries == 0) return end(failed, {});
        failed->timer.once(PAUSE, [this, sent] { send(sent.lock()); });
    };
    call->timer.once(PATIENCE, fail);
    call->stream = std::make_unique<net::HttpStream>(
        net::HttpCall{.url = _address + call->page, .body = call->form, .whole = true},
        net::HttpStream::Handlers{.completed =
                                      [this, sent, fail] {
                                          const auto answered = sent.lock();
                                          const auto reply = base::json::parse(answered->stream->read());
                                          // What is not a JSON object, such as an error page,
                                          // counts as a failed try and is repeated.
                                          if (!reply || !reply->isObject()) return fail();
                                          end(answered, *reply);
                                      },
                                  .failed = [fail](const net::Failure&) { fail(); }});
}

void LocalStore::end(const std::shared_ptr<Call>& call, const Value& reply) {
    // Keeps the call alive after it has left the list, until its callback has run. The callback
    // may ask again and so change the list, which is why the erasing comes first.
    const auto ended = call;
    std::erase(_calls, ended);
    ended->timer.stop();
    ended->answered(reply);
}

}  // namespace platform::store
