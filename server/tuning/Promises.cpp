/*
 * Checks one played spin against the tables and the state before it, and names the first rule that
 * doesn't hold. Landings come first, because the line check reads the grid that they confirm; then
 * come the wins, and last the free spins, locks, bag and bonus. Each step returns null if it finds
 * nothing, and the first text found ends the check.
 */
#include "server/tuning/Promises.h"

#include <utility>

namespace server::tuning {

using namespace slots;

namespace {

bool showsItsStrips(const Tables& tables, bool isFree, const Landing& landing) {
    for (int reel = 0; reel < tables.reelCount(); ++reel) {
        if (landing.grid[reel] != windowAt(tables.strips(isFree)[reel], landing.stops[reel], tables.rows)) return false;
    }
    return true;
}

// Read off the grid as a player would, without the engine's way of matching.
bool isOnTheReels(const Tables& tables, const FreeSpins& before, const Outcome& outcome, const LineWin& won) {
    const auto mix = std::ranges::find(tables.mixes, won.match.symbol, &Mix::symbol);
    std::int64_t coins = tables.pay(won.match.symbol, won.match.length) * outcome.lineBet;
    int wilds = 0;
    for (int reel = 0; reel < won.match.length; ++reel) {
        const int row = tables.lines[won.line][reel];
        const Symbol shown =
            before.isLocked(reel, row) ? WILD : opened(outcome.landing.grid[reel][row], outcome.mystery);
        const bool isInMix = mix != tables.mixes.end() && std::ranges::count(mix->of, shown) > 0;
        if (shown != won.match.symbol && !tables.substitutes(shown) && !isInMix) return false;
        // Substitutes count even where the winning symbol is one itself, and match.wilds has to
        // agree.
        wilds += tables.substitutes(shown);
        // Each double wild doubles the pay, unless the win is for double wilds themselves. A pay
        // of 20 at line bet 1 with two of them and a multiplier of 3 goes from 20 to 40, 80 and
        // then 240 coins.
        if (shown == DOUBLE_WILD && won.match.symbol != DOUBLE_WILD) coins *= 2;
    }
    return wilds == won.match.wilds && coins * (outcome.isFree ? before.multiplier : 1) == won.coins;
}

const char* brokenByLines(const Tables& tables, const FreeSpins& before, const Outcome& outcome) {
    // lineWins describe the last landing only, so what the first one won before a respin starts
    // the sum.
    std::int64_t sum = outcome.respin ? outcome.respin->firstWin : 0;
    int lastLine = -1;
    for (const LineWin& won : outcome.lineWins) {
        // Lines have to come in rising order: 2, 5, 5 fails, and so does 5, 2.
        if (won.line <= std::exchange(lastLine, won.line)) return "a line wins twice";
        if (won.coins <= 0 || !isOnTheReels(tables, before, outcome, won)) return "a win is not on the reels";
        sum += won.coins;
    }
    return sum == outcome.win ? nullptr : "the win is not the sum of its lines";
}

const char* brokenByLandings(const Tables& tables, const Outcome& outcome) {
    if (!showsItsStrips(tables, outcome.isFree, outcome.landing)) return "the grid is not the strips at their stops";
    if (outcome.beforeBump && !showsItsStrips(tables, outcome.isFree, *outcome.beforeBump)) {
        return "a bump leaves the strip";
    }
    if (!outcome.respin) return nullptr;
    if (outcome.beforeBump) return "a respin comes with a bump";
    for (int reel = 0; reel < tables.reelCount(); ++reel) {
        // respin->reels lists the reels that spun again, so a reel missing from it was held.
        const bool isHeld = std::ranges::count(outcome.respin->reels, reel) == 0;
        if (isHeld && outcome.respin->first.grid[reel] != outcome.landing.grid[reel]) return "a held reel has moved";
    }
    return outcome.respin->reels.empty() ? "a respin has no reels" : nullptr;
}

const char* brokenByFeatures(const Tables& tables, const FreeSpins& before, const Outcome& outcome) {
    const FreeSpins& after = outcome.after;
    const auto showsBonus = [](const Column& column) { return countOf(column, BONUS) > 0; };
    // A free spin uses one up: with 5 left and 10 won, 14 must remain.
    if (after.left != before.left - outcome.isFree + outcome.freeSpinsWon) return "free spins were miscounted";
    if (outcome.isFree && outcome.lineBet != before.lineBet) return "a free spin has another bet";
    // The end of a round clears the locks, so they are compared only while spins are left.
    if (after.left > 0 && (before.locked & ~after.locked) != 0) return "a wild came unlocked";
    if (after.left > 0 && outcome.freeSpinsWon == 0 && after.locked != before.locked) {
        return "a wild locked without a trigger";
    }
    if (after.left == 0 && after.locked != 0) return "a wild stays locked after its round";
    if (outcome.bag > 0 && (outcome.isFree || outcome.freeSpinsWon > 0 || outcome.hasBonus)) {
        return "a bag is not alone";
    }
    // At least one bonus symbol must be in view; their number isn't checked here.
    if (outcome.hasBonus && (!tables.bonus || std::ranges::none_of(outcome.landing.grid, showsBonus))) {
        return "a bonus has no game or no symbols";
    }
    return outcome.hasPrize ? "a prize came by chance" : nullptr;
}

}  // namespace

const char* brokenPromise(const Tables& tables, const FreeSpins& before, const Outcome& outcome) {
    if (const char* broken = brokenByLandings(tables, outcome)) return broken;
    if (const char* broken = brokenByLines(tables, before, outcome)) return broken;
    return brokenByFeatures(tables, before, outcome);
}

}  // namespace server::tuning
