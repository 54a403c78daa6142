#include "server/bonus/Script.h"

#include <map>
#include <stdexcept>
#include <string>

#include "server/bonus/CardsScript.h"
#include "server/bonus/CircusScript.h"
#include "server/bonus/StrikesScript.h"

namespace server::bonus {

const Script& Script::named(std::string_view name) {
    static const CardsScript CARDS(30);
    static const CircusScript CIRCUS;
    static const StrikesScript POTS(9, 2);
    static const std::map<std::string_view, const Script*> SCRIPTS = {
        {"cards", &CARDS},
        {"circus", &CIRCUS},
        {"pots", &POTS},
    };
    const auto found = SCRIPTS.find(name);
    if (found == SCRIPTS.end()) throw std::invalid_argument("No bonus script is called " + std::string(name));
    return *found->second;
}

base::Value Script::payTableOf(const Prizes& prizes) {
    base::Value table = base::Value::object();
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
    return sum / weights;
}

}  // namespace server::bonus
