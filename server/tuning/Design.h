#pragma once
#include <cstdint>
#include <optional>
#include <vector>

#include "server/slots/Tables.h"

namespace server::tuning {

// The numbers of a machine's description, from which the tuner makes strips and pays. content/machines/README.md says
// what each is for.
struct Design {
    struct Item {
        slots::Symbol id = 0;
        int rank = 0;  // 1 pays most, 0 nothing
        int paysFrom = 3;
        std::vector<int> reels;  // on which it may stand; empty for all
        int stack = 1;
        // Stacks on each of those reels. Without, scatter and bonus go by their targets, and others share the rest.
        std::optional<int> count;
        std::optional<int> freeSpinCount;

        bool isTrigger() const { return id == slots::SCATTER || id == slots::BONUS; }
        bool standsOn(int reel) const { return reels.empty() || std::ranges::count(reels, reel) > 0; }

        void fields(auto&& field) {
            field("id", id);
            field("rank", rank);
            field("paysFrom", paysFrom);
            field("reels", reels);
            field("stack", stack);
            field("count", count);
            field("freeSpinCount", freeSpinCount);
        }
    };

    // Shares are in per cent of the bets.
    struct Targets {
        double total = 95;
        double freeSpins = 0;  // 0: whatever awards and multiplier give
        double bonus = 15;
        double freeSpinsEvery = 120;
        double bonusEvery = 150;

        void fields(auto&& field) {
            field("total", total);
            field("freeSpins", freeSpins);
            field("bonus", bonus);
            field("freeSpinsEvery", freeSpinsEvery);
            field("bonusEvery", bonusEvery);
        }
    };

    slots::Tables rules;  // without strips and pays; the bonus prizes only in proportion
    std::vector<Item> symbols;
    Targets targets;
    int stops = 80;
    double rarity = 2;
    double payByRank = 1.3;
    double payByLength = 3.5;
    std::uint64_t seed = 1;
    int lockedRounds = 200000;  // of free spins, simulated for the worth of locked wilds

    int reelCount() const { return int(rules.lines.at(0).size()); }
    int lowestRank() const { return std::ranges::max(symbols, {}, &Item::rank).rank; }

    void fields(auto&& field) {
        field("rules", rules);
        field("symbols", symbols);
        field("targets", targets);
        field("stops", stops);
        field("rarity", rarity);
        field("payByRank", payByRank);
        field("payByLength", payByLength);
        field("seed", seed);
        field("lockedRounds", lockedRounds);
    }
};

}  // namespace server::tuning
