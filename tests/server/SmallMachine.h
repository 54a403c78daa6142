#pragma once
#include "server/Machine.h"

// Its lowest bet, and a spin that wins nothing on it, as GameServer::forceSpin() reads it.
constexpr int BET = 30;
constexpr const char* NOTHING = R"({"symbols": [[6,7,8],[6,7,8],[6,7,8],[6,7,8],[6,7,8]]})";

// A machine whose spins can be worked out by hand: three straight lines, the middle one first, at 10 or 100 coins each.
inline server::Machine smallMachine(int id = 1) {
    const server::slots::Strip strip{3, 4, 5, 0, 6, 7, 1, 8, 9, 2, 5, 14, 9, 7};
    server::slots::Tables tables{.reels = {5, strip},
                                 .lines = {{1, 1, 1, 1, 1}, {0, 0, 0, 0, 0}, {2, 2, 2, 2, 2}},
                                 .pays = {{}, {}, {}, {2, 30, 75, 150}, {0, 5, 10, 20}},
                                 .freeSpins = {.awards = {0, 0, 0, 2, 4}, .multiplier = 3},
                                 .bonus = server::slots::BonusRules{"pots", {{10, 3}, {70, 1}}}};
    return {.id = id, .prizeSymbols = {3, 4}, .bets = {{10, 1}, {100, 50}}, .tables = tables};
}
