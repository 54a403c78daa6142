// What is for sale, and what a receipt of the store brings to whom. The store's signed text alone decides that; all
// else that a client sends with it is only kept.
#include "server/features/Purchases.h"

#include <algorithm>
#include <optional>
#include <span>

#include "base/Json.h"
#include "server/Game.h"
#include "server/features/DoubleXp.h"
#include "server/features/Features.h"
#include "server/features/Language.h"
#include "server/features/Lobby.h"
#include "server/features/LocalStore.h"
#include "server/features/PrizeSales.h"
#include "server/features/StartUp.h"
#include "server/features/Tournament.h"
#include "server/features/Tutorial.h"
#include "server/features/Vip.h"

namespace server::features {

namespace {

using economy::Product;
using Products = std::span<const Product>;

constexpr Products ALL_PRODUCTS[] = {economy::COIN_PACKS,      economy::GEM_PACKS,   economy::KEY_PACKS,
                                     economy::DOUBLE_XP_PACKS, economy::SALE_PACKS,  economy::OFFER_PACKS,
                                     economy::BUTTON_PACKS,    economy::FIRST_PACKS, economy::SPECIAL_PACKS,
                                     economy::RECOUP_PACKS,    economy::PIGGY_PACKS, economy::ADVERT_PACKS};
constexpr std::int64_t TIME_TO_PAY = 10 * 60;  // seconds that the store may take after the shop has closed
constexpr const char* SALE_PICTURES = "sale/externalassets/sales/";  // below a version, as all content

int vipPercent(const Player& player) {
    return vipTierAt(player.vipPoints).extraOnPurchase;
}

void configureProducts(Game& game, Player& player, Value& configuration) {
    configuration.set("pricePoints", pricePointsOf(game, player, economy::COIN_PACKS));
    configuration.set("gemPricePoints", pricePointsOf(game, player, economy::GEM_PACKS));
    const Products keys = hasLocks(game, player) ? Products(economy::KEY_PACKS) : Products();
    configuration.set("machineUnlockPricePoints", pricePointsOf(game, player, keys));
    configuration.set("xpPricePoints", pricePointsOf(game, player, economy::DOUBLE_XP_PACKS));
    // The client asks the store for its prices as it starts, and a sale may begin later.
    configuration.set("miscPricePoints", pricePointsOf(game, player, economy::SALE_PACKS));
}

void configureSale(Game& game, Player& player, Value& configuration) {
    if (!isSaleDay(game, player)) return;
    player.record<Customer>().seesSale = true;
    const Language& language = player.record<Language>();
    Value packs = pricePointsOf(game, player, economy::SALE_PACKS);
    for (std::size_t place = 0; place < packs.size(); ++place) {
        Value pack = packs[place];
        pack.set("ocr", coinsOf(game, player, economy::COIN_PACKS[place]));
    }
    std::ranges::reverse(*packs.listData());  // the shop shows them in this order, largest first
    const Value banner = Value::object({{"header", language.choose("COIN SALE", "PROMO")},
                                        {"time", language.choose("Ends in {time}", "Fin dans {time}")}});
    const Value dialog = Value::object({{"header", language.choose("COIN SALE", "PROMO")}});
    const std::string pictures = game.address().append(Pages::CONTENT).append(SALE_PICTURES);
    configuration.set("psale", Value::object({{"id", game.clock.today()},
                                              {"name", "periodic"},
                                              {"expiry", (game.clock.today() + 1) * Clock::DAY},
                                              {"replacement_price_points", packs},
                                              {"promo_dialog_url", pictures + "100.png"},
                                              {"promo_banner_url", pictures + "banner_100.png"},
                                              {"show_dialog_on_load", 1},
                                              {"strings", Value::object({{"banner", banner}, {"dialog", dialog}})}}));
}

// He may leave the shop open over the end of a sale, and gets what its tiles say.
void leaveShop(Game& game, Player& player) {
    Customer& customer = player.record<Customer>();
    if (isSaleDay(game, player) || !std::exchange(customer.seesSale, false)) return;
    customer.leftSale = game.clock.now();
}

// The labels of what the shop's amounts have in them.
void tellBonuses(Game& game, Player& player, Value& udata) {
    const Language& language = player.record<Language>();
    const TournamentStage stage = tournamentStageOf(game, player);
    if (const std::int64_t scale = economy::scaleAt(player.level); scale > 1) {
        udata.set("shop_xplb", std::string(language.choose("Level Bonus x", "Bonus de niveau x")) + keyOf(scale));
    }
    if (const int extra = vipPercent(player); extra > 0) udata.set("shop_vipb", "VIP " + language.extra(extra));
    if (const int extra = stage.tier().extraPercent; extra > 0) {
        udata.set("shop_lbtb", stage.tierName(language) + " " + language.extra(extra));
    }
    if (stage.step == TournamentStage::HIGHEST || !game.surprises.contains(Surprise::TOURNAMENT)) return;
    const TournamentStage next{(stage.tierIndex() + 1) * economy::TOURNAMENT_STAGES};
    udata.set("lbpbtb", std::string(language.choose("Reach the ", "Atteignez la ")) + next.tierName(language) +
                            std::string(language.choose(" of the daily tournament: ", " du tournoi du jour : ")) +
                            language.extra(next.tier().extraPercent) +
                            std::string(language.choose(" coins", " de pièces")));
}

// The store was slow to tell of them, and he had logged out.
void tellOfArrivals(Game&, Player& player, Value& configuration) {
    const std::set<std::string>& arrived = player.record<Customer>().arrived;
    if (arrived.empty()) return;
    std::string message(player.record<Language>().choose("Your purchase has arrived:", "Votre achat est arrivé :"));
    for (const std::string& name : arrived) message.append("\n").append(name);
    greet(configuration, message);
}

void tellCustomer(Game& game, Player& player, Value& udata) {
    udata.set("pu", int(player.record<Customer>().hasPaid));
    tellBonuses(game, player, udata);
}

struct Receipt {
    std::string order;
    std::int64_t buyer = 0;  // whoever brings it, if the order names nobody
    const Product* product = nullptr;
    std::string productId;  // may also name a machine
    std::int64_t time = 0;  // at which he ordered it
    std::int64_t day() const { return time / Clock::DAY; }
};

// Signature and signed text stand apart, or both in the receipt, as the App Store has it. Staff may also test without a
// store.
std::optional<Receipt> readReceipt(Game& game, const Player& player, const HttpRequest& request) {
    std::string data = request.variable("paymentdata");
    std::string signature = request.variable("psig");
    if (const std::string whole = request.form()["receipt"].text(); !whole.empty()) {
        const std::size_t end = std::min(whole.find(' '), whole.size());
        signature = whole.substr(0, end);
        data = whole.substr(std::min(end + 1, whole.size()));
    }
    const Value order = base::json::parse(data).value_or(Value());
    const std::string test = request.variable("storeReceipt");
    const std::string id = order["productId"].text();
    Receipt receipt{.order = order["orderId"].text(),
                    .buyer = order["developerPayload"].whole(),
                    .product = findProduct(id),
                    .productId = id,
                    .time = order["purchaseTime"].whole() / 1000};
    if (!isSignedByStore(game, data, signature)) {
        if (!player.isStaff || !test.starts_with("test-")) return std::nullopt;
        receipt.order = test;
        receipt.buyer = 0;
        receipt.time = game.clock.now();
    }
    return receipt.product ? std::optional(receipt) : std::nullopt;
}

// A bargain is for one purchase: the first pack and the offer that says so for once in a life, the others once a day.
bool isDue(Game& game, Player& player, const Receipt& receipt) {
    const Product& product = *receipt.product;
    if (placeIn(economy::SALE_PACKS, product)) {
        const Customer& customer = player.record<Customer>();
        return customer.seesSale || receipt.time <= customer.leftSale + TIME_TO_PAY;
    }
    const auto offer = placeIn(economy::OFFER_PACKS, product);
    const bool isForOnce = placeIn(economy::FIRST_PACKS, product) || offer == economy::ONE_TIME_OFFER;
    if (!isForOnce && !offer) return takePrizeProduct(game, player, product, receipt.productId);
    const auto [had, isFirst] = player.record<Customer>().bargains.try_emplace(product.id, receipt.day());
    return isFirst || (!isForOnce && std::exchange(had->second, receipt.day()) != receipt.day());
}

Value payOut(Game& game, Player& player, const Receipt& receipt) {
    const Product& product = *receipt.product;
    const std::int64_t coins = coinsOf(game, player, product);
    player.coins.add(coins);
    player.gems.add(product.gems);
    player.keys.add(product.keys);
    player.vipPoints += product.vipPoints();
    if (product.xpMinutes > 0) player.record<DoubleXp>().add(product.xpMinutes * 60);
    player.record<Customer>().hasPaid = true;

    const Value item = Value::object({{"sku", product.id},
                                      {"item_id", product.id},
                                      {"txn_id", receipt.order},
                                      {"xp_mins", product.xpMinutes},
                                      {"coins", coins}});
    Value reply = Value::object({{"usdPrice", product.cents / 100.0}, {"item", item}});
    if (coins > 0) reply.set("addedCredits", coins);
    if (product.gems > 0) reply.set("addedGems", product.gems);
    if (product.keys > 0) reply.set("addedMachineKeys", product.keys);
    if (product.xpMinutes > 0) reply.set("addedXPMins", product.xpMinutes);
    game.afterPurchase.run(game, player, product, reply);
    return reply;
}

// A sale may promise a locked machine to whoever buys, by order of the command line.
void openPromisedMachine(Game& game, Player& player, Value& reply) {
    const Value configuration = game.configuration.of(player);
    for (const char* sale : {"sale", "psale"}) {
        const auto machine = game.catalogue.all().find(int(configuration[sale]["vipMachineId"].whole()));
        if (machine == game.catalogue.all().end() || !isReleased(game, machine->second)) continue;
        player.record<Unlocked>().machines.insert(machine->first);
        reply.set("machine_unlocks", Value::list({machine->first}));
    }
}

// For a client that has nothing to count, but is done with the order.
Value withoutGoods(const Value& reply = {}) {
    Value nothing = Value::object({{"addedCredits", 0}});
    for (const auto& [name, value] : reply.members()) {
        if (name.starts_with("added")) nothing.set(name, 0);
    }
    return nothing;
}

// The client asks until it has an answer. In the same session it may have missed the first; in a later one it was told
// of the goods as it started.
Value paidBefore(const Player& player, const Database::Rows& paid) {
    const Value reply = base::json::parse(paid.text(2)).value();
    const bool isSameSession = paid.integer(0) == player.id && paid.integer(1) == player.session;
    return isSameSession ? reply : withoutGoods(reply);
}

Value deliver(Game& game, Player& player, Receipt& receipt) {
    if (!isDue(game, player, receipt)) receipt.product = &shopPackFor(*receipt.product);
    Customer& customer = player.record<Customer>();
    customer.percentAtOrder = receipt.time < customer.loggedIn ? customer.percentBefore : 0;
    Value reply = payOut(game, player, receipt);
    customer.percentAtOrder = 0;  // the shop's prices are those of now
    openPromisedMachine(game, player, reply);
    if (receipt.product->prizes > 0) payPrizePack(game, player, *receipt.product, receipt.productId, reply);
    game.database.run("INSERT INTO receipts (id, player, session, reply) VALUES (?, ?, ?, ?)", receipt.order, player.id,
                      player.session, base::json::write(reply));
    return reply;
}

// The store may tell of an order when its buyer has logged out. His client never counts these goods: it starts with
// them.
Value deliverToAbsent(Game& game, Player& buyer, Receipt& receipt) {
    const Value reply = deliver(game, buyer, receipt);
    const auto& [english, french] = receipt.product->name;
    buyer.record<Customer>().arrived.emplace(buyer.record<Language>().choose(english, french));
    game.players.save(buyer);
    return withoutGoods(reply);
}

// An error would restart the game each time it starts, so a bad receipt simply brings nothing.
Value answerReceipt(Game& game, Player& player, const HttpRequest& request) {
    const auto isAsked = [&](const char* test) { return player.isStaff && request.variable(test) == "1"; };
    std::optional<Receipt> receipt = readReceipt(game, player, request);
    if (!receipt || isAsked("die_with_nothing")) return withoutGoods();
    auto paid = game.database.query("SELECT player, session, reply FROM receipts WHERE id = ?", receipt->order);
    if (paid.next()) return paidBefore(player, paid);
    std::optional<Player> buyer = receipt->buyer > 0 ? game.players.findHeir(receipt->buyer) : player;
    if (!buyer) return withoutGoods();  // he has had his account deleted
    const Value reply =
        buyer->id == player.id ? deliver(game, player, *receipt) : deliverToAbsent(game, *buyer, *receipt);
    if (isAsked("die_before_recording")) throw Refusal("MSG_BAD_REQUEST", "By order of staff");
    return reply;
}

}  // namespace

// Never on the first day.
bool isSaleDay(Game& game, Player& player, std::int64_t day) {
    const std::int64_t known = day - player.record<Customer>().firstDay;
    return game.surprises.contains(Surprise::SALES) && !isLearning(game, player) && known > 0 &&
           known % economy::SALE_EVERY_DAYS == 0;
}

// Rank and league may change between the shop and the payment. He never gets less than it showed.
std::int64_t scaledCoins(Game& game, Player& player, std::int64_t coins) {
    Customer& customer = player.record<Customer>();
    int& shown = customer.extraPercent;
    shown = std::max(shown, vipPercent(player) + tournamentStageOf(game, player).tier().extraPercent);
    return coins * economy::scaleAt(player.level) * (100 + std::max(shown, customer.percentAtOrder)) / 100;
}

Value pricePointsOf(Game& game, Player& player, Products products) {
    Value points = Value::list();
    for (const Product& product : products) {
        points.push(Value::object({{"sku", product.id},
                                   {"item_id", product.id},
                                   {"price", product.cents / 100.0},
                                   {"ch", product.name.english},
                                   {"bc", product.extraPercent},
                                   {"cr", coinsOf(game, player, product)},
                                   {"gems", product.gems},
                                   {"machine_keys", product.keys},
                                   {"xp_mins", product.xpMinutes},
                                   {"vipPoints", product.vipPoints()}}));
    }
    return points;
}

void payCoins(Player& player, std::int64_t coins, Value& reply) {
    player.coins.add(coins);
    reply.set("addedCredits", coins);
    Value item = reply["item"];
    item.set("coins", coins);
}

const Product* findProduct(std::string_view id) {
    for (const Products products : ALL_PRODUCTS) {
        const auto found = std::ranges::find(products, id, &Product::id);
        if (found != products.end()) return &*found;
    }
    return findPrizeProduct(id);
}

const Product& shopPackFor(const Product& bargain) {
    const bool isForGems = bargain.gems > 0 && bargain.coins == 0;
    const Products shop = isForGems ? Products(economy::GEM_PACKS) : Products(economy::COIN_PACKS);
    return *std::ranges::find(shop, bargain.cents, &Product::cents);
}

void addPurchases(Game& game) {
    game.pages.add("callbacks/google_payments.php", answerReceipt);
    game.pages.add("callbacks/ios_verify_receipt.php", answerReceipt);
    game.messages.add("closeShopDlg", [](Game& all, Player& player, const Value&) {
        leaveShop(all, player);
        return Value();
    });
    game.configuration.add(configureProducts);
    game.configuration.add(configureSale);
    game.configuration.add(tellOfArrivals);
    game.initData.add([](Game&, Player& player, Value&) { player.record<Customer>().arrived.clear(); });
    game.userData.add(tellCustomer);
    game.atLogIn.add([](Game& all, Player& player) {
        Customer& customer = player.record<Customer>();
        if (customer.firstDay == 0) customer.firstDay = all.clock.today();
        if (customer.loggedIn / Clock::DAY != all.clock.today()) customer.percentBefore = 0;
        customer.percentBefore = std::max(customer.percentBefore, std::exchange(customer.extraPercent, 0));
        customer.loggedIn = all.clock.now();
        leaveShop(all, player);
    });
}

}  // namespace server::features
