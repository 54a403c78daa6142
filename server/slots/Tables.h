#pragma once
#include <algorithm>
#include <optional>
#include <string>
#include <vector>

#include "server/slots/Symbols.h"

namespace server::slots {

struct Weighted {
    int value = 0;
    int weight = 1;

    void fields(auto&& field) {
        field("value", value);
        field("weight", weight);
    }
};

// Any of several symbols in a line pay as one that stands on no strip: "any bar".
struct Mix {
    Symbol symbol = 0;
    std::vector<Symbol> of;

    void fields(auto&& field) {
        field("symbol", symbol);
        field("of", of);
    }
};

struct FreeSpinRules {
    std::vector<int> awards;  // by the number of scatters, the last for any more; empty if scatters give none
    int from = 3;             // scatters that a paid spin needs
    int retriggerFrom = 3;    // and a free one
    int multiplier = 1;
    bool inRun = false;       // scatters and specials count, on consecutive reels from the left
    bool locksWilds = false;  // the specials of a trigger stay, as wilds

    int scattersIn(const Column& column) const {
        return countOf(column, SCATTER) + (inRun ? countOf(column, SPECIAL) : 0);
    }
    int award(int scatters, bool isFree) const {
        if (awards.empty() || scatters < (isFree ? retriggerFrom : from)) return 0;
        return awards[std::min<std::size_t>(scatters, awards.size() - 1)];
    }

    void fields(auto&& field) {
        field("awards", awards);
        field("from", from);
        field("retriggerFrom", retriggerFrom);
        field("multiplier", multiplier);
        field("inRun", inRun);
        field("locksWilds", locksWilds);
    }
};

struct BonusRules {
    static constexpr int FROM = 3;  // bonus symbols, anywhere

    std::string script;
    std::vector<Weighted> prizes;  // in bets per line

    void fields(auto&& field) {
        field("script", script);
        field("prizes", prizes);
    }
};

// Reels that show the symbol are held, and the others spin once more. Both landings pay their lines.
struct RespinRules {
    Symbol symbol = WILD;
    int from = 1;  // held reels

    bool holds(const Column& column) const { return countOf(column, symbol) > 0; }
    // No scatter or bonus symbol is taken away again.
    bool lets(const Column& column) const { return countOf(column, SCATTER) + countOf(column, BONUS) == 0; }

    void fields(auto&& field) {
        field("symbol", symbol);
        field("from", from);
    }
};

// One award of the trigger "wild, wild, bonus" on the three middle reels.
struct Sack {
    int weight = 1;
    int bets = 0;  // a bag of so many total bets; never in a free spin
    int freeSpins = 0;
    int multiplier = 1;
    bool bonus = false;

    static bool helpsTrigger(int reel, const Column& column) {
        const int wilds = countOf(column, WILD);
        const int bonuses = countOf(column, BONUS);
        return wilds == (reel == 1 || reel == 2) && bonuses == (reel == 3);
    }
    int weightIn(bool isFree) const { return isFree && bets > 0 ? 0 : weight; }

    void fields(auto&& field) {
        field("weight", weight);
        field("bets", bets);
        field("freeSpins", freeSpins);
        field("multiplier", multiplier);
        field("bonus", bonus);
    }
};

// All that decides the spins of one machine.
struct Tables {
    using Line = std::vector<int>;  // its row on each reel

    int rows = 3;
    std::vector<Strip> reels;
    std::vector<Strip> freeSpinReels;  // empty: the same
    std::vector<Line> lines;
    std::vector<std::vector<int>> pays;  // [symbol][length - 2], in bets per line
    std::vector<Mix> mixes;
    std::vector<Weighted> mystery;  // the symbols that it may be
    FreeSpinRules freeSpins;
    std::optional<BonusRules> bonus;
    std::optional<RespinRules> respin;
    std::vector<Sack> sacks;
    int bumpEvery = 0;  // one in so many wins lands a stop short at first; it changes no odds

    // The last symbol of the sacks' trigger is a wild too.
    bool substitutes(Symbol symbol) const { return isWild(symbol) || (symbol == BONUS && !sacks.empty()); }
    int reelCount() const { return int(reels.size()); }
    int lineCount() const { return int(lines.size()); }
    const std::vector<Strip>& strips(bool isFree) const {
        return isFree && !freeSpinReels.empty() ? freeSpinReels : reels;
    }
    bool hasOnStrips(Symbol symbol, bool isFree) const {
        return std::ranges::any_of(strips(isFree),
                                   [&](const Strip& strip) { return std::ranges::count(strip, symbol) > 0; });
    }
    int pay(Symbol symbol, int length) const {
        return symbol < pays.size() && length - 2 < std::ssize(pays[symbol]) ? pays[symbol][length - 2] : 0;
    }

    void check() const;  // throws std::invalid_argument if they can't be played

    void fields(auto&& field) {
        field("rows", rows);
        field("reels", reels);
        field("freeSpinReels", freeSpinReels);
        field("lines", lines);
        field("pays", pays);
        field("mixes", mixes);
        field("mystery", mystery);
        field("freeSpins", freeSpins);
        field("bonus", bonus);
        field("respin", respin);
        field("sacks", sacks);
        field("bumpEvery", bumpEvery);
    }
};

}  // namespace server::slots
