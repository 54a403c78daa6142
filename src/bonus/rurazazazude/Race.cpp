/*
 * Turns the server's result into the races to be run. Each stage gives the place of the player's
 * duck and the coins by place, and the list ends with the race in which the duck drops out, or
 * with the final. If one of the win switches is on, fakePlace() replaces the places, but the coins
 * remain the server's.
 */
#include "bonus/rurazazazude/Race.h"

#include "base/Random.h"
#include "bonus/Points.h"
#include "debug/Console.h"

namespace bonus::rurazazazude {

namespace {

bool isSwitchedOn(const char* name) {
    return debug::Console::get(name).toBool();
}

// The first places for a race that is to be won, the others for the rest.
std::size_t fakePlace(std::size_t race) {
    const std::size_t qualifiers = race + 1 < std::size(Race::POOL) ? Race::POOL[race + 1] : 1;
    const bool wins = isSwitchedOn(Race::WIN_REGISTERS[race]);
    // In the first race three of five qualify, so a win draws a place from 0 to 2, and a loss 3 or
    // 4.
    const std::size_t from = wins ? 0 : qualifiers;
    const std::size_t places = wins ? qualifiers : Race::POOL[race] - qualifiers;
    return from + static_cast<std::size_t>(base::random() * static_cast<double>(places));
}

}  // namespace

std::vector<Race> Race::read(const Value& result) {
    const bool isFake = std::ranges::any_of(WIN_REGISTERS, isSwitchedOn);
    const auto bet = static_cast<double>(result["betAmount"].whole());
    std::vector<Race> races;
    for (std::size_t number = 0; number < std::size(POOL); ++number) {
        const Value& stage =
            result["stages"][number].isMissing() ? result["stages"][std::to_string(number)] : result["stages"][number];
        Race race;
        const auto last = static_cast<std::int64_t>(POOL[number]) - 1;
        // The server counts from 1. The clamp keeps the place inside this race's pool.
        race.place = static_cast<std::size_t>(std::clamp<std::int64_t>(stage["place"].whole(1) - 1, 0, last));
        if (isFake) race.place = fakePlace(number);
        for (std::size_t place = 0; place < POOL[number]; ++place) {
            race.coins.push_back(coinsFor(stage["winAmounts"][place], bet));
        }
        races.push_back(race);
        // With three to qualify, place 2 leads to another race, and place 3 ends the list.
        if (number + 1 == std::size(POOL) || race.place >= POOL[number + 1]) break;
    }
    return races;
}

}  // namespace bonus::rurazazazude
