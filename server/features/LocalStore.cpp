// The store of the device, as far as it isn't the device itself: it knows products, accounts and orders, and nothing of
// players. README.md lists its pages.
#include "server/features/LocalStore.h"

#include "base/Json.h"
#include "base/Text.h"
#include "server/Digest.h"
#include "server/features/Features.h"
#include "server/features/Language.h"
#include "server/features/Purchases.h"

namespace server::features {

namespace {

constexpr std::size_t MAX_NAME = 64;
constexpr std::size_t MAX_LISTED = 1000;
constexpr int KEPT_ORDERS = 1000;  // consumed ones, for who asks again

// The codes of the store's own billing library.
constexpr int ITEM_UNAVAILABLE = 4;
constexpr int ITEM_ALREADY_OWNED = 7;

constexpr const char* COLUMNS = "SELECT id, product, time, finished, payload FROM store_orders WHERE ";

std::string sign(Game& game, const std::string& data) {
    auto key = game.database.query("SELECT key FROM store_key");
    if (!key.next()) throw std::runtime_error("The store has no key");
    return hmac(key.text(0), data);
}

Value describeOrder(Game& game, const Database::Rows& row) {
    const std::string data = base::json::write(Value::object({{"orderId", row.text(0)},
                                                              {"productId", row.text(1)},
                                                              {"purchaseTime", row.integer(2) * 1000},
                                                              {"developerPayload", row.text(4)}}));
    return Value::object({{"orderId", row.text(0)},
                          {"productId", row.text(1)},
                          {"time", row.integer(2)},
                          {"isFinished", row.integer(3) != 0},
                          {"developerPayload", row.text(4)},
                          {"data", data},
                          {"signature", sign(game, data)}});
}

std::string textIn(const Value& form, std::string_view member) {
    const std::string text = form[member].text();
    if (text.size() > MAX_NAME) throw Refusal("MSG_BAD_REQUEST", std::string(member));
    return text;
}

std::string nameIn(const Value& form, std::string_view member) {
    const std::string name = textIn(form, member);
    if (name.empty()) throw Refusal("MSG_BAD_REQUEST", std::string(member));
    return name;
}

std::string priceOf(const economy::Product& product) {
    const std::string cents = keyOf(100 + product.cents % 100).substr(1);
    return "$" + keyOf(product.cents / 100) + "." + cents;
}

Value listProducts(Game&, const Value& form) {
    const Language language{form["lang"].text()};
    Value products = Value::list();
    for (const std::string& id : base::text::split(form["ids"].text(), ",")) {
        if (products.size() == MAX_LISTED) break;
        const economy::Product* product = findProduct(id);
        if (!product) continue;
        products.push(Value::object({{"id", id},
                                     {"title", language.choose(product->name.english, product->name.french)},
                                     {"price", priceOf(*product)}}));
    }
    return Value::object({{"products", products}});
}

Value buyProduct(Game& game, const Value& form) {
    Database& database = game.database;
    const std::string account = nameIn(form, "account");
    const std::string attempt = nameIn(form, "attempt");
    const std::string product = form["product"].text();
    const std::string sameAttempt = std::string(COLUMNS) + "account = ? AND attempt = ?";
    if (auto order = database.query(sameAttempt, account, attempt); order.next()) {
        return Value::object({{"order", describeOrder(game, order)}});
    }
    if (product.size() > MAX_NAME || !findProduct(product)) return Value::object({{"code", ITEM_UNAVAILABLE}});
    if (database.integer("SELECT 1 FROM store_orders WHERE account = ? AND product = ? AND consumed = 0", account,
                         product)) {
        return Value::object({{"code", ITEM_ALREADY_OWNED}});
    }
    database.run("INSERT INTO store_orders (id, account, attempt, product, time, payload) VALUES (?, ?, ?, ?, ?, ?)",
                 "VQ-" + randomToken(), account, attempt, product, game.clock.now(), textIn(form, "developerPayload"));
    database.run("DELETE FROM store_orders WHERE consumed = 1 AND number <= ?", database.lastId() - KEPT_ORDERS);
    auto order = database.query(sameAttempt, account, attempt);
    order.next();
    return Value::object({{"order", describeOrder(game, order)}});
}

Value listOrders(Game& game, const Value& form) {
    auto row = game.database.query(std::string(COLUMNS) + "account = ? AND consumed = 0 ORDER BY number",
                                   nameIn(form, "account"));
    Value orders = Value::list();
    while (row.next()) orders.push(describeOrder(game, row));
    return Value::object({{"orders", orders}});
}

Value setOnOrder(Game& game, const Value& form, const std::string& changes) {
    const std::string account = nameIn(form, "account");
    const std::string id = nameIn(form, "orderId");
    game.database.run("UPDATE store_orders SET " + changes + " WHERE account = ? AND id = ?", account, id);
    const bool isKnown =
        game.database.integer("SELECT 1 FROM store_orders WHERE account = ? AND id = ?", account, id) != 0;
    return Value::object({{"success", isKnown}});
}

void addStorePage(Game& game, const std::string& name, Value (*answer)(Game&, const Value& form)) {
    game.pages.addOpen("store/" + name, [answer](Game& all, const HttpRequest& request) {
        return Pages::json(answer(all, request.form()));
    });
}

// For whoever follows "market://details?id=..." from a device without a store: to this game's page, or to another's.
HttpAnswer showDetails(Game&, const HttpRequest&) {
    return Pages::notice(
        "This stands in for a page of the app store.<br>There is no store: nothing can be downloaded here, and "
        "ratings stay on this computer."
        "<p lang=fr>Ceci remplace une page de la boutique.<br>Il n’y a pas de boutique : rien n’est à télécharger ici, "
        "et les notes restent sur cet ordinateur.");
}

}  // namespace

bool isSignedByStore(Game& game, const std::string& data, const std::string& signature) {
    return sha256(signature) == sha256(sign(game, data));  // digests, whose comparison tells nothing by its time
}

void addLocalStore(Game& game) {
    game.pages.addOpen("store/details", showDetails);
    addStorePage(game, "products", listProducts);
    addStorePage(game, "buy", buyProduct);
    addStorePage(game, "orders", listOrders);
    addStorePage(game, "finish", [](Game& all, const Value& form) { return setOnOrder(all, form, "finished = 1"); });
    addStorePage(game, "consume",
                 [](Game& all, const Value& form) { return setOnOrder(all, form, "finished = 1, consumed = 1"); });
}

}  // namespace server::features
