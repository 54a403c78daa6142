#pragma once
#include "server/bonus/Script.h"

namespace server::bonus {

// A board with about as many of each kind of prize. The first kind that is found three times is what the player wins.
class AlikeScript : public Script {
public:
    explicit AlikeScript(int items) : _items(items) {}  // more than two of each kind

    Drawn draw(const Prizes& prizes, int lines, Chance& chance) const override;
    double meanPoints(const Prizes& prizes, int /*lines*/) const override { return meanOf(prizes); }

private:
    int _items;
};

}  // namespace server::bonus
