#pragma once
#include "Vocabulary.h"

namespace bonus::rurazazazude {

// A duck's way along its lane, in steps of the game. Its seed decides where it hurries and where it dawdles.
class DuckMotion {
public:
    DuckMotion() = default;  // it has arrived
    DuckMotion(std::uint32_t seed, std::size_t steps);

    // For the ducks of one race, from the first to arrive to the last.
    static std::vector<DuckMotion> forRace(std::size_t ducks);

    bool hasArrived() const { return _step == _way.size(); }
    double getNextXpos() { return _way[_step++]; }  // as a part of the lane, until it has arrived

private:
    std::vector<double> _way;  // after each step
    std::size_t _step = 0;
};

}  // namespace bonus::rurazazazude
