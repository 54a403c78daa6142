#pragma once
#include "server/bonus/Script.h"

namespace server::bonus {

// Presents with coins, and with factors for all of them. A cake or a second chance is a wheel, which settles what is in
// them. The game ends with a present that says so, or with coins from a second chance.
class PresentsScript : public Script {
public:
    Drawn draw(const Prizes& prizes, int lines, Chance& chance) const override;
    double meanPoints(const Prizes& prizes, int lines) const override;
    void addCoins(base::Value& members, std::int64_t lineBet) const override;
};

}  // namespace server::bonus
