#pragma once
#include "server/bonus/Script.h"

namespace server::bonus {

// Up to three races, each for those who did well enough in the last. Every place is as likely as the others.
class RacesScript : public Script {
public:
    Drawn draw(const Prizes& prizes, int lines, Chance& chance) const override;
    double meanPoints(const Prizes& prizes, int lines) const override;
};

}  // namespace server::bonus
