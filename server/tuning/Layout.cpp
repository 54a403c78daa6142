/*
 * Builds the strip of one reel from the design. shareTheRest first settles how many stacks each
 * symbol gets, then layOut shuffles them, parts equal neighbours and puts in last the symbols that
 * must stay apart. The seed and the order of the draws decide the result, so an added or moved
 * draw changes the strips.
 */
#include "server/tuning/Layout.h"

#include <cmath>
#include <stdexcept>

#include "server/Chance.h"

namespace server::tuning {

namespace {

using Stacks = std::vector<const Design::Item*>;

void shareTheRest(const Design& design, int reel, Counts& counts) {
    Stacks sharing;
    int stops = 0;
    for (const Design::Item& item : design.symbols) {
        // The test for a settled count must come before counts[item.id], which creates an entry of
        // 0 for a missing symbol.
        if (item.standsOn(reel) && !counts.contains(item.id)) sharing.push_back(&item);
        stops += counts[item.id] * item.stack;
    }
    if (sharing.empty()) throw std::invalid_argument("Every reel needs symbols without a count");
    const auto fullness = [&](const Design::Item* item) {
        const double weight = std::pow(design.rarity, double(item->rank) / design.lowestRank());
        return (counts[item->id] + 0.5) * item->stack / weight;
    };
    // The symbol that is emptiest for its weight gets the next stack. With rarity 2 and lowest
    // rank 8, rank 8 weighs 2 and rank 4 about 1.41. The last stack may overshoot: 79 stops and a
    // stack of 3 make 82.
    while (stops < design.stops) {
        const Design::Item* next = std::ranges::min(sharing, {}, fullness);
        ++counts[next->id];
        stops += next->stack;
    }
}

bool keepsItsDistance(const Design& design, const Design::Item& item) {
    if (item.stack > 1 || (item.id == slots::SCATTER && design.rules.freeSpins.inRun)) return false;
    return item.isTrigger() || (item.id == slots::WILD && !design.rules.sacks.empty());
}

// As far as the counts allow, no stack follows one of its own kind.
void separateTwins(Stacks& stacks, Chance& chance) {
    const std::size_t count = stacks.size();
    const auto hasTwin = [&](std::size_t at) {
        return stacks[at] == stacks[(at + 1) % count] || stacks[at] == stacks[(at + count - 1) % count];
    };
    for (std::size_t at = 0; at < count; ++at) {
        for (std::size_t tries = 0; hasTwin(at) && tries < count; ++tries) {
            const int other = chance.below(count);
            std::swap(stacks[at], stacks[other]);
            // A swap that leaves a twin at either place is undone, so a kept one makes no new
            // pair. In A A B C, swapping the first with B is undone; with C it gives C A B A.
            if (hasTwin(at) || hasTwin(other)) std::swap(stacks[at], stacks[other]);
        }
    }
}

}  // namespace

slots::Strip layOut(const Design& design, int reel, Counts counts, std::uint64_t seed) {
    shareTheRest(design, reel, counts);
    Stacks distant;
    Stacks others;
    for (const Design::Item& item : design.symbols) {
        Stacks& into = keepsItsDistance(design, item) ? distant : others;
        into.insert(into.end(), counts[item.id], &item);
    }
    Chance chance(seed);
    chance.shuffle(distant);
    chance.shuffle(others);
    separateTwins(others, chance);

    // Each distant symbol gets a stretch of its own, and keeps a window away from its end. From the back, so that the
    // stretches before it stay in place.
    const int stretch = distant.empty() ? 0 : int(others.size() / distant.size());
    for (int index = int(distant.size()) - 1; index >= 0; --index) {
        // At least rows - 1 other stacks must follow within the stretch. With 72 others, 4 distant
        // symbols and 3 rows, a stretch is 18 and the offset 0 to 16, which leaves 2 behind it.
        const int places = stretch - (design.rules.rows - 1) + 1;
        if (places < 1) throw std::invalid_argument("The strips are too short for so many scatter and bonus symbols");
        others.insert(others.begin() + index * stretch + chance.below(places), distant[index]);
    }

    slots::Strip strip;
    for (const Design::Item* item : others) strip.insert(strip.end(), item->stack, item->id);
    return strip;
}

}  // namespace server::tuning
