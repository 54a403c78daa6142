#pragma once
#include <set>

namespace server {

// Features that come to a player unasked, and so would stand between a test and what it tests. Each has a line here,
// and brings nothing unless `game.surprises` contains it. All are on, but for the tests' player: he gets those that his
// test names.
enum class Surprise {
    WELCOME,
    DAILY_REWARD,
    BOXES,     // won by playing
    STICKERS,  // won by a spin
    CARDS,
    SALES,
    OFFERS,
    BOOSTS,  // double experience, won by a spin
    JACKPOTS,
    TOURNAMENT,
    BARGAINS,  // special offers, the piggy bank, videos and adverts
    FRIENDS,
    TUTORIAL,
    COUNT,
};

using Surprises = std::set<Surprise>;

inline Surprises allSurprises() {
    Surprises all;
    for (int each = 0; each < int(Surprise::COUNT); ++each) all.insert(Surprise(each));
    return all;
}

}  // namespace server
