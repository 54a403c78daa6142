#pragma once
#include <map>
#include <string_view>
#include <vector>

#include "server/Economy.h"
#include "server/Game.h"

namespace server::features {

// The prize symbols that a player has collected on each machine, under the names by which the client reads them.
struct Collections {
    static constexpr std::string_view KEY = "collections";

    struct Symbol {
        int prizes = 0;  // of all tiers together
        int lastTierCollected = 0;

        void fields(auto&& field) {
            field("np", prizes);
            field("c", lastTierCollected);
        }
    };
    struct Progress {
        int tier = 0;
        std::map<int, Symbol> symbols;
        int prizes = 0;         // in this tier, spare ones too
        std::int64_t bets = 0;  // that brought them

        void fields(auto&& field) {
            field("ltc", tier);
            field("symbols", symbols);
            field("prizes", prizes);
            field("bets", bets);
        }
        // The tables name amounts for the first bet: this is one at the player's own.
        std::int64_t atHisBets(std::int64_t amount) const {
            return prizes > 0 ? amount * bets / (prizes * Machine::FIRST_BET) : amount;
        }
    };

    std::map<int, Progress> machines;

    void fields(auto&& field) { field("machines", machines); }
};

// Counts a prize; one beyond a complete set pays coins instead. The client does the same by itself.
void awardPrize(Player& player, int machineId, int symbol, std::int64_t bet = Machine::FIRST_BET);
// Draws and counts so many of a machine that has prize symbols.
std::vector<int> awardPrizes(Game& game, Player& player, const Machine& machine, int count);

std::int64_t priceOfAsking(Player& player, int machineId);  // a friend for a prize

// In the old prize system a paid spin may bring a prize, where it covers nothing that counts. Comes before the reply.
void dropPrize(Game& game, Player& player, Spin& spin);

struct CompleteSet {
    const Machine& machine;
    const Collections::Progress& progress;
    const economy::CollectionTier& tier;
    bool isLast;  // of its tier
};
// Marks the set that a message names as collected; refuses one that lacks prizes, or was collected before.
CompleteSet collectSet(Game& game, Player& player, const Value& message);

}  // namespace server::features
