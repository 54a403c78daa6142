/*
 * Turns a finished spin into the object that the client reads, under the client's short keys.
 * spinResultOf creates one result and passes it by reference to the helpers, which write separate
 * members, so their order does not matter. A helper that finds nothing to tell writes nothing.
 * setGrades is shared: it marks the line wins on the result itself and a bag on the object nested
 * in it.
 */
#include "server/features/SpinResult.h"

#include <span>

#include "server/Fields.h"

namespace server::features {

using base::Value;

namespace {

void setLanding(Value& result, const char* gridKey, const char* stopsKey, const slots::Tables& tables,
                const slots::Landing& landing) {
    Value grid = Value::list();
    for (int reel = 0; reel < tables.reelCount(); ++reel) {
        // The grid is cut to the rows this machine shows, so cells beyond them are not sent.
        grid.push(toValue(std::span(landing.grid[reel]).first(tables.rows)));
    }
    result.set(gridKey, grid);
    result.set(stopsKey, toValue(std::span(landing.stops).first(tables.reelCount())));
}

void setLineWins(Value& result, const slots::Outcome& outcome) {
    Value lines = Value::list();
    for (const auto& [line, match, coins] : outcome.lineWins) {
        lines.push(Value::object(
            {{"id", line}, {"numPos", match.length}, {"symbolId", match.symbol}, {"win", coins}, {"wc", match.wilds}}));
    }
    result.set("wl", lines);
    // The same sum that playSpin adds to the player's coins, so the total shown agrees with the
    // balance.
    result.set("p", outcome.win + outcome.bag);
    setGrades(result, outcome.grade());
    if (outcome.hasFiveInARow()) result.set("fiar", 1);
}

void setMystery(Value& result, const slots::Tables& tables, const slots::Outcome& outcome) {
    // Also when none is in view: those that pass by wear the same face.
    if (tables.hasOnStrips(slots::STAND_IN, outcome.isFree)) result.set("preMys", Value::list({outcome.mystery}));
    const auto isClosed = [](const slots::Column& column) { return slots::countOf(column, slots::MYSTERY) > 0; };
    if (std::ranges::none_of(outcome.landing.grid, isClosed)) return;
    const Value opening = Value::object({{keyOf(slots::MYSTERY), outcome.mystery}});
    // The list holds the same entry once for each reel: five reels give five equal objects.
    result.set("postreplace", Value::list(Value::List(tables.reels.size(), opening)));
}

void setAwards(Value& result, const Spin& spin) {
    const slots::Outcome& outcome = spin.outcome;
    if (outcome.isFree) result.set("freeSpinUsed", 1);
    if (outcome.freeSpinsWon > 0) result.set("fs", outcome.freeSpinsWon);
    if (outcome.isFree || outcome.freeSpinsWon > 0) result.set("fsm", outcome.multiplier);
    if (outcome.hasBonus) result.set("bgw", 1);
    if (spin.prizeSymbol) result.set("cps", *spin.prizeSymbol);
    if (outcome.bag > 0) {
        Value bag = Value::object({{"win", outcome.bag}});
        // The bag is graded by itself against the whole bet, and its marks go into its own object,
        // apart from those of the line wins.
        setGrades(bag, slots::gradeOf(outcome.bag, outcome.totalBet));
        result.set("bag", bag);
    }
}

}  // namespace

Value spinResultOf(const Spin& spin) {
    const slots::Tables& tables = spin.machine.tables;
    const slots::Outcome& outcome = spin.outcome;
    Value result = Value::object();
    setLanding(result, "r", "ridx", tables, outcome.landing);
    if (outcome.beforeBump) setLanding(result, "pbr", "pbridx", tables, *outcome.beforeBump);
    if (outcome.respin) {
        setLanding(result, "prr", "prridx", tables, outcome.respin->first);
        result.set("prp", outcome.respin->firstWin);
        result.set("rreels", toValue(outcome.respin->reels));
    }
    setMystery(result, tables, outcome);
    setLineWins(result, outcome);
    setAwards(result, spin);
    return result;
}

void setGrades(Value& result, slots::Grade grade) {
    // The marks add up, by the order of the grades: SUPER sets `bw` and `sbw`, MEGA sets all
    // three.
    if (grade >= slots::Grade::BIG) result.set("bw", 1);
    if (grade >= slots::Grade::SUPER) result.set("sbw", 1);
    if (grade >= slots::Grade::MEGA) result.set("mbw", 1);
}

}  // namespace server::features
