// The sale behind a button beside the machines: one product after the other, each for a while.
#include "server/features/Features.h"
#include "server/features/Purchases.h"
#include "server/features/Tutorial.h"

namespace server::features {

namespace {

constexpr const char* BUTTONS[] = {"coins_1", "coins_3", "chips_1", "chips_3"};  // of the products, by their place
// offersOf uses one place for both tables, so a product without its button, or the reverse, must
// not compile.
static_assert(std::size(BUTTONS) == std::size(economy::BUTTON_PACKS));

// The order of the places is the order of the offers; each place must be below the size of the
// tables.
Value offersOf(std::initializer_list<std::size_t> places) {
    Value offers = Value::list();
    for (const std::size_t place : places) {
        offers.push(Value::object({{"sku", economy::BUTTON_PACKS[place].id}, {"img_id", BUTTONS[place]}}));
    }
    return offers;
}

void configureButtonSale(Game& game, Player& player, Value& configuration) {
    if (!game.surprises.contains(Surprise::BARGAINS) || isLearning(game, player)) return;
    Value seconds = Value::list();
    for (const int each : economy::BUTTON_SECONDS) seconds.push(each);
    // Both groups get the same times and differ in their offers: places 1, 3, 0, 2 give coins_3,
    // chips_3, coins_1, chips_1, while 0, 2 give coins_1 and chips_1.
    configuration.set("offerbuttonsale",
                      Value::object({{"payingUserIntervalSecs", seconds},
                                     {"nonPayingUserIntervalSecs", seconds},
                                     {"payingUserOffers", offersOf({1, 3, 0, 2})},
                                     {"nonPayingUserOffers", offersOf({0, 2})},
                                     {"pricePoints", pricePointsOf(game, player, economy::BUTTON_PACKS)}}));
}

}  // namespace

void addButtonSale(Game& game) {
    game.configuration.add(configureButtonSale);
}

}  // namespace server::features
