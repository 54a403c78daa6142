// Offers that the server composes. Each names a pack of content that draws it, and the texts that fill the pack. One
// opens by itself, once a day; the others wait in the shop, or until the player has no coins.
#include "server/features/Bargains.h"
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
    const char* type;
    const char* pack;
    const char* title;
    const char* frenchTitle;
    bool isForToday = true;  // and then another begins, with a countdown to it
    bool isForVips = false;
};
// By the place of the product that each sells.
constexpr Offer OFFERS[] = {
    {"DAILY_OFFER", "dialog", "offer_daily", "DEAL OF THE DAY", "OFFRE DU JOUR"},
    {"TabPageCoinsHeaderUI", "ui_placeholder", "offer_strip", "TODAY ONLY", "AUJOURD’HUI SEULEMENT"},
    {"COINS_HIGHLIGHT", "buycoins_highlight", "offer_coins", "BEST DEAL", "MEILLEURE OFFRE"},
    {"OOC_OFFER", "dialog", "offer_refill", "KEEP PLAYING", "CONTINUEZ À JOUER", false},
    {"GEMS_HIGHLIGHT", "buygems_highlight", "offer_gems", "VIP DEAL", "OFFRE VIP", true, true},
};
static_assert(std::size(OFFERS) == std::size(economy::OFFER_PACKS));
constexpr const Offer& DAILY = OFFERS[0];
constexpr const Offer& REFILL = OFFERS[3];

struct OfferBook {
    static constexpr std::string_view KEY = "offers";

    std::map<std::string, std::int64_t> bought;  // the day, by the offer
    std::int64_t toldSession = 0;
    std::int64_t openDay = 0;      // on which the daily one was last to open,
    std::int64_t openSession = 0;  // and the session
    bool isShown = false;          // there, for certain

    void fields(auto&& field) {
        field("bought", bought);
        field("toldSession", toldSession);
        field("openDay", openDay);
        field("openSession", openSession);
        field("isShown", isShown);
    }
};

// Whoever has bought one gets it again the next day.
bool isOpen(Game& game, Player& player, const Offer& offer) {
    if (offer.isForVips && !vipTierAt(player.vipPoints).hasOffers) return false;
    const auto& bought = player.record<OfferBook>().bought;
    const auto last = bought.find(offer.id);
    return last == bought.end() || last->second != game.clock.today();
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
    Value texts = textsOf({{"TITLE", language.choose(offer.title, offer.frenchTitle)}, {"AMOUNT", amount}});
    if (offer.isForToday) texts.push(textsOf({{"TIMER", "{timer}"}})[0]);
    const Value buy = Value::object({{"type", "buy"}, {"sku", "sku_1"}, {"notifyBackend", 1}});
    const Value close = Value::object({{"type", "close"}});
    Value described =
        Value::object({{"id", offer.id},
                       {"type", offer.type},
                       {"assetSourceID", offer.pack},
                       {"packagesLeft", 1},
                       {"text_replacements", texts},
                       {"button_text_replacements", textsOf({{"BUY", "sku_1:price"}})},
                       {"button_actions", Value::list({actionsOf("BUY", buy), actionsOf("CLOSE", close)})}});
    if (offer.isForToday) described.set("expireActionSequence", Value::list({close}));
    if (&offer == &DAILY) {
        const Value sound = Value::object({{"type", "playSound"}, {"path", "open"}, {"notifyBackend", 1}});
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

Value openAfterASpin(const Offer& offer) {
    return Value::list({Value::object(
        {{"id", offer.id}, {"type", "MachineEvent_MACHINE_TURN_COMPLETE"}, {"trigger_action", "open"}})});
}

void configureOffers(Game& game, Player& player, Value& configuration) {
    if (!hasBargains(game)) return;
    if (!configuration.has(IS_LATEST)) {
        configuration.set("playerSegmentationOffers", describeAll(game, player));
        configuration.set("segmentedPayerPricePoints", pricePointsOf(game, player, economy::OFFER_PACKS));
        return;
    }
    // A purchase takes all offers from the client, but not their prices.
    Value operations = Value::object({{"create", describeAll(game, player)}, {"update", updateAll(game, player)}});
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

void pushOffers(Game& game, Player& player, Value& reply) {
    if (!hasBargains(game) || isLearning(game, player)) return;
    OfferBook& book = player.record<OfferBook>();
    if (std::exchange(book.toldSession, player.session) == player.session) return;
    Value operations = operationsIn(reply);
    operations.set("update", updateAll(game, player));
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
    if (!hasBargains(game) || isLearning(game, player) || player.coins >= LOW_BETS * spin.outcome.totalBet) return;
    operationsIn(reply).set("loadGenericAssets", Value::list({Value::object({{"id", REFILL.pack}})}));
}

}  // namespace

void addOffers(Game& game) {
    game.configuration.add(configureOffers);
    game.atReply.add(pushOffers);
    game.afterSpin.add(prepareRefill);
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
