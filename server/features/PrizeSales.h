#pragma once
#include <cstdint>
#include <string>
#include <string_view>
#include <vector>

#include "server/Economy.h"
#include "server/Game.h"

namespace server::features {

struct PrizeSales {
    static constexpr std::string_view KEY = "prizeSales";

    std::vector<std::string> deals;  // won and not bought, the newest last
    std::vector<std::string> packs;  // paid for; the client has yet to ask what was in them

    void fields(auto&& field) {
        field("deals", deals);
        field("packs", packs);
    }
};

// How many times the shop's coins a deal has.
constexpr std::int64_t timesOf(const economy::Product& deal) {
    return 1 + deal.extraPercent / 100;
}
const economy::Product& dealOf(std::int64_t times);

// A deal, or a pack of prizes, whose id ends with that of its machine: "prizes_15_m7". Or none.
const economy::Product* findPrizeProduct(std::string_view id);

// Whether a payment brings the product: not a deal that was not won, nor prizes of a machine that is gone.
bool takePrizeProduct(Game& game, Player& player, const economy::Product& product, std::string_view id);
void payPrizePack(Game& game, Player& player, const economy::Product& pack, std::string_view id, Value& reply);

}  // namespace server::features
