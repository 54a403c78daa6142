/*
 * Turns the server's result into what the three stages play: the hits, the wheel's slots with the
 * stops on them, and the hats. Stages are read by position, 0 to 2, and points become coins by way
 * of the bet. An unplayed wheel has no rolls and unplayed hats are absent, which is how the game
 * screen knows where the show ends.
 */
#include "bonus/circus/CircusResult.h"

#include "bonus/Points.h"

namespace bonus::circus {

namespace {

using Type = SymbolData::Type;

constexpr std::size_t SLOTS = 12;
constexpr std::string_view TWO_COLLECTS = "snnhnncnnhnn";
constexpr std::ptrdiff_t FEWEST_HATS = 3;
// Row n is for n + 3 hats, so five hats use the third row. Every row has twelve letters, one for
// each slot.
constexpr std::string_view BY_HATS[] = {"snhnhncnnhnn", "snhnhncnhnhn", "shnhnhcnhnhn", "shnhnhchnhnh",
                                        "shhnhhchnhnh", "shhnhhchhnhh", "shhhhhchhhhn", "shhhhhchhhhh"};

CircusResult::Strength strengthOf(const std::string& letter) {
    using enum CircusResult::Strength;
    // An unknown letter counts as weak, and a weak hit pays nothing.
    return letter == "c" ? CLOWN : letter == "s" ? STRONG : letter == "m" ? MEDIUM : WEAK;
}

std::string_view patternFor(const std::vector<SymbolData>& symbols) {
    if (std::ranges::count(symbols, Type::COLLECT, &SymbolData::getType) == 2) return TWO_COLLECTS;
    const std::ptrdiff_t row = std::ranges::count(symbols, Type::HAT, &SymbolData::getType) - FEWEST_HATS;
    return row >= 0 && row < std::ssize(BY_HATS) ? BY_HATS[row] : "";
}

// Each kind fills its slots from its last symbol backwards. Symbols that fit no pattern stay in the server's order.
std::vector<SymbolData> arranged(std::vector<SymbolData> symbols) {
    std::vector<SymbolData> slots;
    // The copy is reversed, so a search from its front finds the last symbol of a kind. Erasing
    // what was found keeps a symbol from being used twice.
    std::vector<SymbolData> left(symbols.rbegin(), symbols.rend());
    for (const char kind : patternFor(symbols)) {
        const auto next = std::ranges::find(left, static_cast<Type>(kind), &SymbolData::getType);
        // A missing kind leaves fewer than twelve slots, and the server's order is then used
        // below.
        if (next == left.end()) break;
        slots.push_back(*next);
        left.erase(next);
    }
    if (slots.size() == SLOTS) return slots;
    symbols.resize(std::min(symbols.size(), SLOTS));
    return symbols;
}

std::vector<SymbolData> readSlots(const Value& entry, double bet) {
    std::vector<SymbolData> symbols;
    for (const Value& symbol : entry["symbols"].items()) {
        const std::int64_t id = symbol.whole();
        const auto isThis = [id](const Value& hat) { return hat.whole() == id; };
        // Ids 0 and 1 keep their own types even when listed for the next stage, since getType
        // looks at them first.
        symbols.push_back({id, coinsFor(entry["payTable"][std::to_string(id)], bet),
                           std::ranges::any_of(entry["nextStageSymbols"].items(), isThis)});
    }
    return arranged(std::move(symbols));
}

std::optional<CircusResult::Hats> readHats(const Value& entry, double bet) {
    if (entry["chosen"].items().empty()) return std::nullopt;
    CircusResult::Hats hats;
    hats.prizeId = entry["chosen"].items().front().whole();
    // The amount stays empty if the chosen id is not in the pay table.
    for (const auto& [id, points] : entry["payTable"].members()) {
        if (id == std::to_string(hats.prizeId)) {
            hats.amount = coinsFor(points, bet);
        } else {
            hats.others.push_back(coinsFor(points, bet));
        }
    }
    return hats;
}

}  // namespace

CircusResult CircusResult::read(const Value& result) {
    const auto bet = static_cast<double>(result["betAmount"].whole());
    const Value& stages = result["stages"];
    CircusResult read;
    for (const Value& pick : stages[0]["picks"].items()) {
        read.hits.push_back({strengthOf(pick["strength"].text()), coinsFor(pick["win"], bet)});
    }
    read.slots = readSlots(stages[1], bet);
    for (const Value& id : stages[1]["chosen"].items()) {
        // A stop is a place among the arranged slots and not an id, so the slots must be read
        // first. On the wheel of TestResult, ids 1 and 8 become slots 0 and 2. Ids that match no
        // slot are dropped.
        const auto slot = std::ranges::find(read.slots, id.whole(-1), &SymbolData::id);
        if (slot != read.slots.end()) read.rolls.push_back(static_cast<std::size_t>(slot - read.slots.begin()));
    }
    read.hats = readHats(stages[2], bet);
    return read;
}

}  // namespace bonus::circus
