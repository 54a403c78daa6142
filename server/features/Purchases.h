#pragma once
#include <algorithm>
#include <cstdint>
#include <map>
#include <optional>
#include <set>
#include <span>
#include <string>
#include <string_view>

#include "server/Economy.h"
#include "server/Game.h"

namespace server::features {

struct Customer {
    static constexpr std::string_view KEY = "customer";

    bool hasPaid = false;
    Day firstDay;           // from which sales are counted
    int extraPercent = 0;   // of coins, the most that the shop may have shown him since he logged in
    int percentBefore = 0;  // and before that, on this day or when he last came
    Time<> loggedIn;
    bool seesSale = false;                         // its prices may stand in his open shop, also after its end
    Time<> leftSale;                               // the time at which he closed that
    std::map<std::string, std::int64_t> bargains;  // that he had, with the day
    std::set<std::string> arrived;  // the names of what was paid out while somebody else played; he is told of them
    int percentAtOrder = 0;         // of the order that is paid out now, if he made it before he logged in; not stored

    void fields(auto&& field) {
        field("hasPaid", hasPaid);
        field("firstDay", firstDay);
        field("extraPercent", extraPercent);
        field("percentBefore", percentBefore);
        field("loggedIn", loggedIn);
        field("seesSale", seesSale);
        field("leftSale", leftSale);
        field("bargains", bargains);
        field("arrived", arrived);
    }
};

const economy::Product* findProduct(std::string_view id);              // or none
const economy::Product& shopPackFor(const economy::Product& bargain);  // of the same price

// As the client reads what is for sale.
Value pricePointsOf(Game& game, Player& player, std::span<const economy::Product> products);
inline Value pricePointOf(Game& game, Player& player, const economy::Product& product) {
    return pricePointsOf(game, player, {&product, 1})[0];
}

bool isSaleDay(Game& game, Player& player, std::int64_t day);
inline bool isSaleDay(Game& game, Player& player) {
    return isSaleDay(game, player, game.clock.today());
}
std::int64_t scaledCoins(Game& game, Player& player, std::int64_t coins);  // as all that is sold for money
inline std::int64_t coinsOf(Game& game, Player& player, const economy::Product& product) {
    return scaledCoins(game, player, product.coins);
}

// For a product that names no coins, since their number is the player's own.
void payCoins(Player& player, std::int64_t coins, Value& reply);

// The place of a product in its list, or none.
inline std::optional<std::size_t> placeIn(std::span<const economy::Product> products, const economy::Product& product) {
    const auto found = std::ranges::find(products, std::string_view(product.id), &economy::Product::id);
    return found == products.end() ? std::nullopt : std::optional<std::size_t>(found - products.begin());
}

}  // namespace server::features
