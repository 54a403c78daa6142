#pragma once
#include "server/bonus/Script.h"

namespace server::bonus {

// Three reels of prizes in total bets, each of which stops on one of them.
class WishesScript : public Script {
public:
    Drawn draw(const Prizes& prizes, int lines, Chance& chance) const override;
    double meanPoints(const Prizes& prizes, int lines) const override;
    void addCoins(base::Value& members, std::int64_t lineBet) const override;
};

}  // namespace server::bonus
