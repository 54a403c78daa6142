#pragma once
#include "server/bonus/Script.h"

namespace server::bonus {

// A board of prizes and strikes, which the last strike ends. No game ends before its first prize.
class StrikesScript : public Script {
public:
    StrikesScript(int items, int strikes) : _items(items), _strikes(strikes) {}

    Drawn draw(const Prizes& prizes, int lines, Chance& chance) const override;
    double meanPoints(const Prizes& prizes, int lines) const override;

private:
    int _items;
    int _strikes;
};

}  // namespace server::bonus
