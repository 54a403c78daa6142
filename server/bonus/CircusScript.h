#pragma once
#include "server/bonus/Script.h"

namespace server::bonus {

// Three stages: hits on a high striker, of which a clown opens the wheel, on which a hat opens the magician's hats.
class CircusScript : public Script {
public:
    Drawn draw(const Prizes& prizes, int lines, Chance& chance) const override;
    double meanPoints(const Prizes& prizes, int lines) const override;

private:
    struct Stage {
        std::int64_t points = 0;
        base::Value entry = base::Value::list();  // of one that is not played
        bool opensNext = false;
    };

    static Stage drawHits(const Prizes& prizes, Chance& chance);
    static Stage drawWheel(const Prizes& prizes, Chance& chance);
    static Stage drawHats(const Prizes& prizes, Chance& chance);
};

}  // namespace server::bonus
