#pragma once
#include "server/bonus/Script.h"

namespace server::bonus {

// Nine covered dishes, and three picks. A dish may hold coins, further picks, both or nothing.
class DishesScript : public Script {
public:
    Drawn draw(const Prizes& prizes, int lines, Chance& chance) const override;
    double meanPoints(const Prizes& prizes, int lines) const override;
    void addCoins(base::Value& members, std::int64_t lineBet) const override;
};

}  // namespace server::bonus
