#pragma once
#include "server/bonus/Script.h"

namespace server::bonus {

// A board where no pick loses. How many the player has is drawn first, each of the choices as often as the others.
class PicksScript : public Script {
public:
    PicksScript(int items, std::vector<int> choices) : _items(items), _choices(std::move(choices)) {}

    Drawn draw(const Prizes& prizes, int lines, Chance& chance) const override;
    double meanPoints(const Prizes& prizes, int lines) const override;

private:
    int _items;
    std::vector<int> _choices;
};

}  // namespace server::bonus
