#pragma once
#include "Vocabulary.h"

namespace pugi {
class xml_node;
}

namespace machine::fountain {

// Where and how fast a fountain's coins come out.
struct FountainSettings {
    static constexpr double COIN_SCALE = 1.5;
    static constexpr double SECONDS_PER_COIN = 0.2;

    // A machine's `Fountain` element.
    static FountainSettings fromXml(const pugi::xml_node& xml);

    Point centerOffset;  // from the middle of the screen
    double coinScale = COIN_SCALE;
    double secondsPerCoin = SECONDS_PER_COIN;  // 0: all at once
};

}  // namespace machine::fountain
