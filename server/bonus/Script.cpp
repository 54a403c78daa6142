/*
 * Finds the script of a bonus game by its name, and works out what several scripts need from their
 * prizes. One class can serve many games, told apart by the numbers it is built with. The scripts
 * are shared and handed out as const, so what a draw settles goes into its Drawn and not into the
 * script.
 */
#include "server/bonus/Script.h"

#include <map>
#include <memory>
#include <stdexcept>
#include <string>

#include "server/bonus/AlikeScript.h"
#include "server/bonus/CardsScript.h"
#include "server/bonus/CircusScript.h"
#include "server/bonus/DishesScript.h"
#include "server/bonus/PagesScript.h"
#include "server/bonus/PicksScript.h"
#include "server/bonus/PresentsScript.h"
#include "server/bonus/RacesScript.h"
#include "server/bonus/StrikesScript.h"
#include "server/bonus/WishesScript.h"

namespace server::bonus {

const Script& Script::named(std::string_view name) {
    // Built at the first call and kept until the program ends, so the reference handed out stays
    // valid. The keys only point at their text, which suits literals but not a string put together
    // on the way.
    static const std::map<std::string_view, std::shared_ptr<const Script>> SCRIPTS = {
        {"cards", std::make_shared<CardsScript>()},
        {"circus", std::make_shared<CircusScript>()},
        {"crates", std::make_shared<StrikesScript>(9, 2)},
        {"crossbow", std::make_shared<StrikesScript>(12, 3)},
        {"detector", std::make_shared<PicksScript>(12, std::vector{4, 6, 8})},
        {"dishes", std::make_shared<DishesScript>()},
        {"ducks", std::make_shared<RacesScript>()},
        {"eggs", std::make_shared<AlikeScript>(15)},
        {"gems", std::make_shared<StrikesScript>(6, 1)},
        {"knives", std::make_shared<PicksScript>(7, std::vector{3, 4, 5})},
        {"merchants", std::make_shared<PagesScript>(5, 5)},
        {"mounds", std::make_shared<AlikeScript>(12)},
        {"pots", std::make_shared<StrikesScript>(9, 2)},
        {"presents", std::make_shared<PresentsScript>()},
        {"records", std::make_shared<StrikesScript>(15, 3)},
        {"sheep", std::make_shared<StrikesScript>(9, 1)},
        {"statues", std::make_shared<StrikesScript>(11, 3)},
        {"vases", std::make_shared<StrikesScript>(9, 2)},
        {"wishes", std::make_shared<WishesScript>()},
    };
    const auto found = SCRIPTS.find(name);
    if (found == SCRIPTS.end()) throw std::invalid_argument("No bonus script is called " + std::string(name));
    return *found->second;
}

base::Value Script::payTableOf(const Prizes& prizes) {
    base::Value table = base::Value::object();
    // The keys are places written as text, so the second prize is "1". STRIKE is -1 and has no
    // entry.
    for (std::size_t id = 0; id < prizes.size(); ++id) table.set(std::to_string(id), prizes[id].value);
    return table;
}

double Script::meanOf(const Prizes& prizes) {
    double sum = 0;
    double weights = 0;
    for (const auto& [points, weight] : prizes) {
        sum += double(points) * weight;
        weights += weight;
    }
    // Prizes of 10 and 50 with weights 3 and 1 give (30 + 50) / 4 = 20. The weights must not add
    // up to 0, so an empty list has no mean.
    return sum / weights;
}

}  // namespace server::bonus
