/*
 * Fills three strips with prizes, stops each at a random place and pays the sum of what it stops
 * on. Prizes are in total bets but points in bets per line, so draw and meanPoints both multiply
 * by the lines. addCoins needs the members that draw has made, and turns the same stops into
 * coins.
 */
#include "server/bonus/WishesScript.h"

#include <algorithm>

#include "server/Fields.h"

namespace server::bonus {

using base::Value;

namespace {

constexpr int REELS = 3;
constexpr int STRIP = 54;

// The top prize stands at the head of each strip, and nowhere else.
struct Split {
    explicit Split(const Script::Prizes& prizes) : others(prizes) {
        const auto top = std::ranges::max_element(others, {}, &slots::Weighted::value);
        highest = top->value;
        // A lone prize stays among the others, or there would be nothing to fill the strips with.
        // It then takes every place.
        if (others.size() > 1) others.erase(top);
    }

    int highest;
    Script::Prizes others;
};

}  // namespace

Script::Drawn WishesScript::draw(const Prizes& prizes, int lines, Chance& chance) const {
    const Split split(prizes);
    Value strips = Value::list();
    Value stops = Value::list();
    std::int64_t bets = 0;
    for (int reel = 0; reel < REELS; ++reel) {
        std::vector<int> strip{split.highest};
        while (std::ssize(strip) < STRIP) strip.push_back(chance.weighted(split.others).value);
        const int stop = chance.below(STRIP);
        bets += strip[stop];
        strips.push(toValue(strip));
        stops.push(stop);
    }
    return {bets * lines, Value::object({{"prizeList", strips}, {"prizeStops", stops}, {"payLines", lines}})};
}

double WishesScript::meanPoints(const Prizes& prizes, int lines) const {
    const Split split(prizes);
    // The top prize has 1 place of 54 and the others share 53. With 100 on top and a mean of 10
    // below, a reel brings (100 + 530) / 54, about 11.7 total bets.
    return REELS * lines * (split.highest + (STRIP - 1) * meanOf(split.others)) / STRIP;
}

void WishesScript::addCoins(Value& members, std::int64_t lineBet) const {
    Value wins = Value::list();
    for (std::size_t reel = 0; reel < REELS; ++reel) {
        const std::int64_t stop = members["prizeStops"][reel].whole();
        // One amount for each reel; together they make the points of draw times lineBet.
        wins.push(members["prizeList"][reel][std::size_t(stop)].whole() * members["payLines"].whole() * lineBet);
    }
    members.set("prizeWins", wins);
}

}  // namespace server::bonus
