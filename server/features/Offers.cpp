// Offers that the server composes. Each names a pack of content that draws it, and the texts that fill the pack. One
// opens by itself, once a day; the others wait in the shop, or until the player has no coins.
#include "server/features/Features.h"
#include "server/features/Language.h"
#include "server/features/Purchases.h"
#include "server/features/StartUp.h"
#include "server/features/Tutorial.h"
#include "server/features/Vip.h"

namespace server::features {

namespace {

constexpr int LOW_BETS = 5;  // With so few left, the offer for an empty purse is made ready.

struct Offer {
    const char* id;
    std::string_view type;
    std::string_view pack;
    const char* title = "";  // where the pack leaves room for one
    const char* frenchTitle = "";
    bool isForToday = true;  // and then another begins, with a countdown to it
    bool isForVips = false;
};
constexpr std::string_view DIALOG = "dialog";  // the trigger that opens it also loads its pack
constexpr std::string_view TILE_PACK = "sales_new_highlight_offer_assets";
// By the place of the product that each sells.
constexpr Offer OFFERS[] = {
    {"DAILY_OFFER", DIALOG, "specialofferjustforyou_gems_coins_oa", "DEAL OF THE DAY", "OFFRE DU JOUR"},
    {"TabPageCoinsHeaderUI", "ui_placeholder", "shopdialog_onetimeonely_gems_coins_oa"},
    {"COINS_HIGHLIGHT", "buycoins_highlight", TILE_PACK, "BEST DEAL", "MEILLEURE OFFRE"},
    {"OOC_OFFER", DIALOG, "personalofferjustforyou_offer_assets", "KEEP PLAYING", "CONTINUEZ À JOUER", false},
    {"GEMS_HIGHLIGHT", "buygems_highlight", TILE_PACK, "VIP DEAL", "OFFRE VIP", true, true},
};
static_assert(std::size(OFFERS) == std::size(economy::OFFER_PACKS));
constexpr const Offer& DAILY = OFFERS[0];
constexpr const Offer& REFILL = OFFERS[3];
constexpr const Offer& ONE_TIME = OFFERS[economy::ONE_TIME_OFFER];

struct OfferBook {
    static constexpr std::string_view KEY = "offers";

    std::map<std::string, Day> bought;  // by the offer
    std::int64_t toldSession = 0;
    Day openDay;                   // on which the daily one was last to open,
    std::int64_t openSession = 0;  // and the session
    bool isShown = false;

    void fields(auto&& field) {
        field("bought", bought);
        field("toldSession", toldSession);
        field("openDay", openDay);
        field("openSession", openSession);
        field("isShown", isShown);
    }
};

// Whoever has bought one gets it again the next day, unless it says "one time only".
bool isOpen(Game& game, Player& player, const Offer& offer) {
    if (offer.isForVips && !vipTierAt(player.vipPoints).hasOffers) return false;
    const auto& bought = player.record<OfferBook>().bought;
    const auto last = bought.find(offer.id);
    return last == bought.end() || (&offer != &ONE_TIME && last->second != game.clock.today());
}

std::vector<const Offer*> offersFor(Game& game, Player& player) {
    std::vector<const Offer*> offers;
    for (const Offer& offer : OFFERS) {
        if (isOpen(game, player, offer)) offers.push_back(&offer);
    }
    return offers;
}

Value textsOf(std::initializer_list<std::pair<std::string_view, Value>> texts) {
    Value list = Value::list();
    for (const auto& [id, value] : texts) list.push(Value::object({{"id", id}, {"value", value}}));
    return list;
}

Value actionsOf(const char* button, const Value& action) {
    return Value::object({{"id", button}, {"sequence", Value::list({action})}});
}

Value describe(const Offer& offer, const Language& language) {
    const bool isForGems = offer.isForVips;
    const char* amount =
        isForGems ? "{sku_1:gems|calculateCurrency(false,true)}" : "{sku_1:cr|calculateCurrency(false,true)}";
    const bool isOnTile = offer.pack == TILE_PACK;  // where no picture tells what the number counts
    const std::string_view chips = isForGems  ? ""
                                   : isOnTile ? language.choose("+sku_1:gems chips", "+sku_1:gems jetons")
                                              : "+sku_1:gems";
    Value texts = textsOf({{"TEXT_TITLE", language.choose(offer.title, offer.frenchTitle)},
                           {"TEXT_AMOUNT", amount},
                           {"TEXT_CHIPS", chips},
                           {"TEXT_BONUS", language.choose("+sku_1:bc%", "+sku_1:bc\u00a0%")}});
    if (offer.isForToday) texts.push(textsOf({{"TEXT_TIMER", "{timer}"}})[0]);
    const Value buy = Value::object({{"type", "buy"}, {"sku", "sku_1"}, {"notifyBackend", 1}});
    const Value close = Value::object({{"type", "close"}, {"notifyBackend", 1}});
    Value described =
        Value::object({{"id", offer.id},
                       {"type", offer.type},
                       {"assetSourceID", offer.pack},
                       {"packagesLeft", 1},
                       {"text_replacements", texts},
                       {"button_text_replacements", textsOf({{"BUTTON_BUY", "sku_1:price"}})},
                       {"button_actions", Value::list({actionsOf("BUTTON_BUY", buy), actionsOf("CLOSE", close)})}});
    if (offer.isForToday) described.set("expireActionSequence", Value::list({Value::object({{"type", "close"}})}));
    if (offer.type == DIALOG) {
        const Value sound = Value::object({{"type", "playSound"}, {"path", "open.somesfx"}});
        described.set("activateActionSequence", Value::list({sound}));
    }
    return described;
}

Value describeAll(Game& game, Player& player) {
    Value all = Value::list();
    for (const Offer* offer : offersFor(game, player)) all.push(describe(*offer, player.record<Language>()));
    return all;
}

// What each sells and until when: the client takes it only once it knows the store's prices.
Value updateAll(Game& game, Player& player) {
    Value updates = Value::list();
    for (const Offer* offer : offersFor(game, player)) {
        const economy::Product& product = economy::OFFER_PACKS[offer - OFFERS];
        Value update = Value::object({{"id", offer->id}, {"skus", textsOf({{"sku_1", product.id}})}});
        if (offer->isForToday) update.set("expiryTime", (game.clock.today() + 1) * Clock::DAY);
        updates.push(update);
    }
    return updates;
}

Value packOf(const Offer& offer) {
    return Value::object({{"id", offer.pack}});
}

// Those of the shop must be there when it opens.
Value shopPacksFor(Game& game, Player& player) {
    Value packs = Value::list();
    for (const Offer* offer : offersFor(game, player)) {
        if (offer->type != DIALOG) packs.push(packOf(*offer));
    }
    return packs;
}

Value openAfterASpin(const Offer& offer) {
    return Value::list({Value::object(
        {{"id", offer.id}, {"type", "MachineEvent_MACHINE_TURN_COMPLETE"}, {"trigger_action", "open"}})});
}

void configureOffers(Game& game, Player& player, Value& configuration) {
    if (!game.surprises.contains(Surprise::BARGAINS)) return;
    if (!configuration.has(IS_LATEST)) {
        configuration.set("playerSegmentationOffers", describeAll(game, player));
        configuration.set("segmentedPayerPricePoints", pricePointsOf(game, player, economy::OFFER_PACKS));
        return;
    }
    // A purchase takes all offers from the client, but not their prices.
    Value operations = Value::object({{"loadGenericAssets", shopPacksFor(game, player)},
                                      {"create", describeAll(game, player)},
                                      {"update", updateAll(game, player)}});
    const OfferBook& book = player.record<OfferBook>();
    const bool isStillToOpen = book.openDay == game.clock.today() && book.openSession == player.session &&
                               !book.isShown && isOpen(game, player, DAILY);
    if (isStillToOpen) operations.set("trigger", openAfterASpin(DAILY));
    configuration.set("offers", operations);
    configuration.set("segmentedPayerPricePoints", Value::list());
}

Value operationsIn(Value& reply) {
    if (!reply.has("offers")) reply.set("offers", Value::object());
    return reply["offers"];
}

void load(Value operations, const Value& packs) {
    if (!operations.has("loadGenericAssets")) operations.set("loadGenericAssets", Value::list());
    Value asked = operations["loadGenericAssets"];
    for (const Value& pack : packs.items()) asked.push(pack);
}

void pushOffers(Game& game, Player& player, Value& reply) {
    if (!game.surprises.contains(Surprise::BARGAINS) || isLearning(game, player)) return;
    OfferBook& book = player.record<OfferBook>();
    if (std::exchange(book.toldSession, player.session) == player.session) return;
    Value operations = operationsIn(reply);
    operations.set("update", updateAll(game, player));
    load(operations, shopPacksFor(game, player));
    const std::int64_t today = game.clock.today();
    if (player.session == 1 || book.openDay == today || !isOpen(game, player, DAILY)) return;
    book.openDay = today;
    book.openSession = player.session;
    book.isShown = false;
    operations.set("trigger", openAfterASpin(DAILY));
}

void noteAction(Player& player, const Value& message) {
    if (message["offerID"].text() == DAILY.id) player.record<OfferBook>().isShown = true;
}

// Each time that it closes, the client forgets its pack.
void prepareRefill(Game& game, Player& player, const Spin& spin, Value& reply) {
    if (!game.surprises.contains(Surprise::BARGAINS) || isLearning(game, player) ||
        player.coins >= LOW_BETS * spin.outcome.totalBet) {
        return;
    }
    load(operationsIn(reply), Value::list({packOf(REFILL)}));
}

// It opens at the end of a turn: once he plays the next one, it has been there, whatever the client tells.
void noteSpin(Game& game, Player& player, const Spin&, Value&) {
    OfferBook& book = player.record<OfferBook>();
    if (book.openDay == game.clock.today() && book.openSession == player.session) book.isShown = true;
}

}  // namespace

void addOffers(Game& game) {
    game.configuration.add(configureOffers);
    game.atReply.add(pushOffers);
    game.afterSpin.add(prepareRefill);
    game.afterSpin.add(noteSpin);
    game.messages.add("notifyActionComplete", [](Game&, Player& player, const Value& message) {
        noteAction(player, message);
        return Value();
    });
    game.afterPurchase.add([](Game& all, Player& player, const economy::Product& product, Value&) {
        const auto place = placeIn(economy::OFFER_PACKS, product);
        if (place) player.record<OfferBook>().bought[OFFERS[*place].id] = all.clock.today();
    });
}

}  // namespace server::features
