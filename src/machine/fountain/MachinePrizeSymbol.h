#pragma once
#include "Vocabulary.h"

namespace machine::fountain {

// A prize of a machine's collection to throw.
struct MachinePrizeSymbol {
    int symbolId = 0;
    int machineId = 0;
    double spawnX = 0;  // 0 is the middle of the screen
    double spawnY = 0;
    std::shared_ptr<UIQuad> symboldQuad{};  // its picture, where somebody has loaded it
};

}  // namespace machine::fountain
