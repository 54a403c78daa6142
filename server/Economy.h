// All that the house gives and asks for, in one place, where a designer tunes it. A feature's file under features/ says
// how its numbers fit the others'. Only what belongs to one machine stands with that: its bets, pays and lock, in
// content/machines/TEMPLATE/machine.toml.
//
// A machine keeps 5 % of what is bet on it. What returns with the play must stay below that, also under double
// experience; what comes by the day may not, and is small beside an evening's bets.
#pragma once
#include <cmath>
#include <cstdint>

namespace server::economy {

// Multiplies what a player gets by the day or buys, so that it keeps its worth beside his growing bets.
constexpr std::int64_t scaleAt(int level) {
    return 1 + level / 25;
}

// A new player
constexpr std::int64_t FIRST_COINS = 50000;
constexpr std::int64_t FIRST_GEMS = 25;

// Once in his life
constexpr std::int64_t COINS_FOR_CONNECTING = 25000;
constexpr std::int64_t COINS_FOR_THE_FIRST_SHARE = 2500;

// The daily wheel: its sixteen sectors at scale 1, all equally likely. They bring 10,000 on average.
constexpr std::int64_t WHEEL[] = {50000, 2000, 6000, 3500, 15000, 2500, 8000,  4000,
                                  25000, 3000, 7000, 4500, 12000, 5000, 10000, 5500};
constexpr int STREAK_PERCENT_A_DAY = 10;
constexpr int MAX_STREAK_PERCENT = 100;

// One step of the ladder of experience: what fills it, and what reaching it brings.
struct Level {
    static constexpr int HIGHEST = 3000;

    std::int64_t span = 0;
    std::int64_t coins = 0;
    int gems = 0;
    int keys = 0;
    int vipPoints = 0;

    // Experience is coins bet. The early prizes are generous; later ones give back 1 % of what the level took.
    static Level at(int number) {
        const std::int64_t span = 500 + std::llround(10 * number * std::sqrt(number)) * 100;
        return {.span = span,
                .coins = 2000 + (span + 5000) / 10000 * 100,  // in hundreds
                .gems = number % 5 == 0 ? 5 + number / 25 : 0,
                .keys = 1,
                .vipPoints = 5 + number / 2};
    }
};

// A rank of the VIP programme, with its extras in per cent. The client's pictures and colours go by this order.
struct VipTier {
    const char* id;
    const char* name;
    std::int64_t points;  // at which it starts
    int extraOnPurchase;
    int extraHourly;
    int extraDaily;
    bool hasOffers;
    bool hasSupport;
};

constexpr VipTier VIP_TIERS[] = {
    {"starlight", "Starlight", 0, 0, 0, 0, false, false},
    {"neon", "Neon", 100, 10, 10, 10, false, false},
    {"gold", "Gold", 600, 25, 20, 25, true, false},
    {"prestige", "Prestige", 3000, 50, 35, 50, true, false},
    {"royalty", "Royalty", 12000, 75, 50, 75, true, true},
    {"luxury", "Luxury", 50000, 100, 75, 100, true, true},
    {"diamond", "Diamond", 200000, 150, 100, 150, true, true},
    {"skyline", "Skyline", 750000, 200, 150, 200, true, true},
    {"supreme", "Supreme", 2000000, 300, 200, 300, true, true},
};

// The sets of a machine's prize symbols, one after the other; the last one repeats.
struct CollectionTier {
    int prizes;  // that each symbol needs
    std::int64_t coins;
    std::int64_t coinsForSharingTier;
    std::int64_t coinsForSharingSet;
    std::int64_t coinsForSparePrize;
    std::int64_t askCost;
};

constexpr CollectionTier COLLECTION_TIERS[] = {
    {3, 10000, 500, 100, 250, 100},
    {5, 25000, 1000, 200, 500, 200},
    {8, 60000, 2000, 400, 1000, 400},
    {12, 150000, 4000, 800, 2000, 800},
};

}  // namespace server::economy
