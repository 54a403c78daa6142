/*
 * Turns the wishes in a request into a spin that meets them. The constructor splits them in two:
 * what the reels must show is passed on to the slot code, while the rest becomes a list of tests.
 * play then draws spins until one passes all the tests, or the limit is reached. The wish for a
 * jackpot is merely kept for the caller, and play does not look at it.
 */
#include "server/features/Cheat.h"

#include <limits>

#include "server/Fields.h"
#include "server/features/Stickers.h"

namespace server::features {

using base::Value;
using slots::Grade;
using slots::Outcome;

namespace {

constexpr int MAX_CHEAT_DRAWS = 1000000;  // about a second, in which the server answers nobody else

// A requirement that says "with" by a number above 0, and "without" by 0.
struct Trait {
    const char* key;
    // A plain function pointer, which lambdas without captures convert to, so the table can be
    // constexpr.
    bool (*isIn)(const Outcome&);
};

constexpr Trait TRAITS[] = {
    {"fsw", [](const Outcome& spin) { return spin.freeSpinsWon > 0; }},
    {"fs", [](const Outcome& spin) { return spin.freeSpinsWon > 0; }},
    {"bgw", [](const Outcome& spin) { return spin.hasBonus; }},
    {"bag", [](const Outcome& spin) { return spin.bag > 0; }},
    {"fiar", [](const Outcome& spin) { return spin.hasFiveInARow(); }},
    {"prp", [](const Outcome& spin) { return spin.respin.has_value(); }},
    {"gp", [](const Outcome& spin) { return spin.win > 0; }},
    {"bw", [](const Outcome& spin) { return spin.grade() == Grade::BIG; }},
    {"sbw", [](const Outcome& spin) { return spin.grade() == Grade::SUPER; }},
    {"mbw", [](const Outcome& spin) { return spin.grade() == Grade::MEGA; }},
};

// The respin menu asks for the wins of both landings in numbers of its own, of which this one means "none".
constexpr int NO_RESPIN_WIN = 10;

}  // namespace

Cheat::Cheat(const Value& forced, const Value& requirements) {
    using Stops = std::vector<std::optional<int>>;
    // The request may be a bare list, which is then the symbols themselves, or an object with
    // parts.
    _forced = {.stops = fromValue<Stops>(forced["indexes"]),
               .symbols = fromValue<std::vector<std::vector<int>>>(forced.isList() ? forced : forced["symbols"]),
               .mystery = fromValue<std::optional<int>>(forced["mys"][0]),
               .stopsBeforeBump = fromValue<Stops>(forced["pbridx"]),
               .prize = requirements["cp"].flag()};
    const Value& stickers = requirements["stickers"];  // the menu sends a list
    // A list counts as a wish even if it is empty.
    _wantsSticker = stickers.isList() || stickers.flag();
    _wantsJackpot = requirements["jackpot"].flag();
    requireFeatures(requirements);
    requireWin(requirements);
}

void Cheat::requireFeatures(const Value& requirements) {
    for (const Trait& trait : TRAITS) {
        if (!requirements.has(trait.key)) continue;
        const bool isWanted = requirements[trait.key].number() > 0;
        // The reference stays valid for as long as the test lives, because TRAITS is static.
        _requirements.push_back([&trait, isWanted](const Outcome& spin) { return trait.isIn(spin) == isWanted; });
    }
}

void Cheat::requireWin(const Value& requirements) {
    // A missing number becomes -1, which sets no requirement, unlike 0, which asks for a spin
    // without win or bag.
    const double whole = requirements["p"].number(-1);
    const double first = requirements["prp"].number();
    if (whole == 0) _requirements.push_back([](const Outcome& spin) { return spin.win + spin.bag == 0; });
    if (whole > 0 && first > 0) {
        // With 30 in whole and 20 in first, both landings must win: 20 is above 10, and 30 above
        // 20. With 20 and 10 the first must not win, but there must be line wins.
        _requirements.push_back([whole, first](const Outcome& spin) {
            return spin.respin && (spin.respin->firstWin > 0) == (first > NO_RESPIN_WIN) &&
                   spin.lineWins.empty() == (whole <= first);
        });
    }
    if (requirements.has("winRatioMin") || requirements.has("winRatioMax")) {
        const double least = requirements["winRatioMin"].number();
        const double most = requirements["winRatioMax"].number(std::numeric_limits<double>::max());
        _requirements.push_back([least, most](const Outcome& spin) {
            // Converted first, as whole numbers would cut the fraction off: a win of 150 on a bet
            // of 100 is 1.5. Both bounds are included.
            const double ratio = double(spin.win) / double(spin.totalBet);
            return ratio >= least && ratio <= most;
        });
    }
}

Outcome Cheat::play(const Machine& machine, const slots::FreeSpins& before, std::int64_t lineBet,
                    Chance& chance) const {
    slots::Forced forced = _forced;
    // A machine without prize symbols has none to force.
    if (machine.prizeSymbols.empty()) forced.prize = false;
    for (int drawn = 1;; ++drawn) {
        Outcome outcome = slots::play(machine.tables, before, lineBet, chance, forced);
        const auto isMet = [&](const Requirement& requirement) { return requirement(outcome); };
        const bool hasRoom = !_wantsSticker || hasRoomForSticker(machine.tables, outcome);
        // The last draw is returned whatever it is, so the loop ends. Without any wishes the first
        // one passes.
        if (drawn == MAX_CHEAT_DRAWS || (hasRoom && std::ranges::all_of(_requirements, isMet))) return outcome;
    }
}

}  // namespace server::features
