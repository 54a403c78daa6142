#pragma once
#include "server/bonus/Script.h"

namespace server::bonus {

// Six, nine or twelve shots, each of which hits a card. The prizes are the multipliers of the suits, in total bets.
class CardsScript : public Script {
public:
    Drawn draw(const Prizes& prizes, int lines, Chance& chance) const override;
    double meanPoints(const Prizes& prizes, int lines) const override;
    bool hasFixedPrizes() const override { return true; }
    void addCoins(base::Value& members, std::int64_t lineBet) const override;
};

}  // namespace server::bonus
