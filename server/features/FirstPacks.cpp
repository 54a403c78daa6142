// Two offers for who has never paid: one as he opens a machine with hardly any coins, one when he can't pay a bet.
#include "server/features/Features.h"
#include "server/features/Purchases.h"
#include "server/features/Tutorial.h"

namespace server::features {

namespace {

constexpr const economy::Product& FIRST = economy::FIRST_PACKS[0];
constexpr const economy::Product& SPECIAL = economy::SPECIAL_PACKS[0];
constexpr int DESIGNS = 10;    // that the client has for the first; each day brings another
constexpr int PACKS_LEFT = 1;  // he gets it once in his life

struct SpecialOffer {
    static constexpr std::string_view KEY = "specialOffer";

    std::int64_t day = 0;    // of the last login
    bool isNewDay = false;   // and that was the first on it
    bool isOpen = false;     // in this session
    std::int64_t coins = 0;  // that the client showed last, until he has them

    void fields(auto&& field) {
        field("day", day);
        field("isNewDay", isNewDay);
        field("isOpen", isOpen);
        field("coins", coins);
    }
};

void decide(Game& game, Player& player) {
    SpecialOffer& offer = player.record<SpecialOffer>();
    offer.isNewDay = std::exchange(offer.day, game.clock.today()) != game.clock.today();
    offer.isOpen = game.surprises.contains(Surprise::BARGAINS) && offer.isNewDay &&
                   player.session >= economy::SPECIAL_SESSION && !player.record<Customer>().hasPaid &&
                   !isLearning(game, player) && !isSaleDay(game, player);  // which greets him with an offer of its own
    if (offer.isOpen) offer.coins = coinsOf(game, player, shopPackFor(SPECIAL)) * (100 + SPECIAL.extraPercent) / 100;
}

void configureFirstPacks(Game& game, Player& player, Value& configuration) {
    if (!game.surprises.contains(Surprise::BARGAINS)) return;
    Value special = pricePointOf(game, player, SPECIAL);
    special.set("nps", 1);
    configuration.set("nps_price_points", Value::list({special}));
    const bool isTooEarly = player.session == 1 || isLearning(game, player);
    if (player.record<Customer>().hasPaid || isTooEarly || !player.record<SpecialOffer>().isNewDay) return;
    Value price = pricePointOf(game, player, FIRST);
    price.set("ocr", coinsOf(game, player, shopPackFor(FIRST)));
    configuration.set("ftbEscalation", Value::object({{"PricePoint", price},
                                                      {"initialMins", economy::FIRST_PACK_MINUTES},
                                                      {"itemsLeft", PACKS_LEFT},
                                                      {"dlgId", 1 + game.clock.today() % DESIGNS}}));
}

// The client reads a missing number as NaN.
void tellSpecial(Game& game, Player& player, Value& udata) {
    const SpecialOffer& offer = player.record<SpecialOffer>();
    const bool isOpen = game.surprises.contains(Surprise::BARGAINS) && offer.isOpen;
    udata.set("npsoc", isOpen ? offer.coins : 0);
    udata.set("npsop", isOpen ? SPECIAL.extraPercent : 0);
}

// What he was shown, even if he has paid for something else since, or the store took until the next session. It comes
// once.
void paySpecial(Game& game, Player& player, const economy::Product& product, Value& reply) {
    if (!placeIn(economy::SPECIAL_PACKS, product)) return;
    SpecialOffer& offer = player.record<SpecialOffer>();
    const std::int64_t shown = std::exchange(offer.coins, 0);
    payCoins(player, shown > 0 ? shown : coinsOf(game, player, shopPackFor(SPECIAL)), reply);
    offer.isOpen = false;
}

}  // namespace

void addFirstPacks(Game& game) {
    game.atLogIn.add(decide);
    game.configuration.add(configureFirstPacks);
    game.userData.add(tellSpecial);
    game.afterPurchase.add(paySpecial);
}

}  // namespace server::features
