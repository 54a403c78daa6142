/*
 * Plays a game of up to three stages in one go and adds up their points. draw runs the hits first,
 * and each later stage only if the one before has set opensNext; a stage that is not reached is a
 * default Stage without points. meanPoints calculates the mean of the same game from the same
 * constants, so a change to how a stage draws has to be matched there.
 */
#include "server/bonus/CircusScript.h"

#include <numeric>

#include "server/Fields.h"

namespace server::bonus {

namespace {

using base::Value;

constexpr int HITS[] = {4, 5, 6};
constexpr int WEAK_PERCENT = 25;
constexpr int CLOWN_PERCENT = 65;

constexpr int SLOTS = 12;
constexpr int SPIN_AGAIN = 1;
constexpr int FIRST_PRIZE_SLOT = 2;  // after "collect" and "spin again", which are worth nothing
// How many slots at the end of the wheel show a hat. They must stay fewer than the slots that hold
// prizes.
constexpr int HAT_SLOTS[] = {4, 5, 6};
constexpr int MOST_ROLLS = 3;
constexpr int WHEEL_FACTOR = 3;

constexpr int HAT_FACTORS[] = {3, 5, 8, 14};  // the crowd cheers for the last two

double average(const auto& numbers) {
    return std::accumulate(std::begin(numbers), std::end(numbers), 0.0) / double(std::size(numbers));
}

}  // namespace

Script::Drawn CircusScript::draw(const Prizes& prizes, int, Chance& chance) const {
    const Stage hits = drawHits(prizes, chance);
    const Stage wheel = hits.opensNext ? drawWheel(prizes, chance) : Stage();
    const Stage hats = wheel.opensNext ? drawHats(prizes, chance) : Stage();
    return {hits.points + wheel.points + hats.points,
            Value::object({{"stages", Value::list({hits.entry, wheel.entry, hats.entry})}})};
}

// One hit is sure to pay, and only that one may be the clown.
CircusScript::Stage CircusScript::drawHits(const Prizes& prizes, Chance& chance) {
    // Whether the wheel opens is decided before the hits are drawn; the clown only shows it.
    Stage stage{.opensNext = chance.below(100) < CLOWN_PERCENT};
    const int count = chance.among(HITS);
    const int sure = chance.below(count);
    Value picks = Value::list();
    for (int hit = 0; hit < count; ++hit) {
        const bool isWeak = hit != sure && chance.below(100) < WEAK_PERCENT;
        const std::int64_t win = isWeak ? 0 : chance.weighted(prizes).value;
        // A win below the mean prize is shown as medium, others as strong. The clown replaces this
        // label, but the hit keeps its win.
        const char* strength = isWeak ? "w" : double(win) < meanOf(prizes) ? "m" : "s";
        picks.push(Value::object({{"strength", hit == sure && stage.opensNext ? "c" : strength}, {"win", win}}));
        stage.points += win;
    }
    stage.entry = Value::object({{"picks", picks}});
    return stage;
}

CircusScript::Stage CircusScript::drawWheel(const Prizes& prizes, Chance& chance) {
    // The two slots without a prize come first, so a slot's index is also its id on the wheel. The
    // ten others are worth three times a drawn prize.
    Prizes slots(FIRST_PRIZE_SLOT, {0});
    while (std::ssize(slots) < SLOTS) slots.push_back({chance.weighted(prizes).value * WHEEL_FACTOR});
    std::vector<int> ids(SLOTS);
    std::iota(ids.begin(), ids.end(), 0);
    // The last ids are the hats: with five of them, 7 to 11.
    const std::vector<int> hats(ids.end() - chance.among(HAT_SLOTS), ids.end());

    std::vector<int> rolls;
    do {
        const int id = chance.below(SLOTS);
        // A third roll may not be "spin again": it is dropped and rolled anew. So the list holds
        // at most two of those and ends with a slot that counts.
        if (id != SPIN_AGAIN || std::ssize(rolls) + 1 < MOST_ROLLS) rolls.push_back(id);
    } while (rolls.empty() || rolls.back() == SPIN_AGAIN);

    // The last roll alone pays. A hat pays its slot's prize and opens the next stage as well.
    return {slots[rolls.back()].value,
            Value::object({{"symbols", toValue(ids)},
                           {"payTable", payTableOf(slots)},
                           {"nextStageSymbols", toValue(hats)},
                           {"chosen", toValue(rolls)}}),
            rolls.back() >= hats.front()};
}

// One drawn prize scales all four hats: a prize of 10 makes them 30, 50, 80 and 140, each equally
// likely.
CircusScript::Stage CircusScript::drawHats(const Prizes& prizes, Chance& chance) {
    const auto unit = chance.weighted(prizes).value;
    Prizes hats;
    for (const int factor : HAT_FACTORS) hats.push_back({unit * factor});
    const int chosen = chance.below(hats.size());
    return {hats[chosen].value, Value::object({{"payTable", payTableOf(hats)}, {"chosen", Value::list({chosen})}})};
}

// The wheel's last roll is any slot but "spin again".
double CircusScript::meanPoints(const Prizes& prizes, int) const {
    // In mean prizes: the sure hit and three quarters of the four others on average make 4. The
    // wheel adds 30/11 and the hats 5/11 of 7.5, together about 6.14, which count at 65 percent.
    // The whole game is worth about 7.99.
    const double hits = 1 + (average(HITS) - 1) * (1 - WEAK_PERCENT / 100.0);
    const double wheel = (SLOTS - FIRST_PRIZE_SLOT) * WHEEL_FACTOR / (SLOTS - 1.0);
    const double hats = average(HAT_SLOTS) / (SLOTS - 1) * average(HAT_FACTORS);
    return meanOf(prizes) * (hits + CLOWN_PERCENT / 100.0 * (wheel + hats));
}

}  // namespace server::bonus
