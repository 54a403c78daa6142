#pragma once
#include <algorithm>
#include <cstdint>

#include "server/Chance.h"

namespace server::slots {

// The numbers of a machine's jackpot, in coins.
struct JackpotRules {
    std::int64_t start = 0;
    std::int64_t trigger = 0;  // it is won on the way there
    std::int64_t minBet = 0;   // in total; a lower one neither adds nor wins
    std::int64_t growth = 0;   // a second, which stands for the bets of computer players
    std::int64_t rest = 0;     // seconds without one, after a computer player has won

    void fields(auto&& field) {
        field("start", start);
        field("trigger", trigger);
        field("minBet", minBet);
        field("growth", growth);
        field("rest", rest);
    }
};

// A jackpot that grows with the bets until one of them wins it. Where that is, is drawn as it starts: each step of the
// way from `start` to `trigger` ends it as likely as the one before. The last step would have to; so whoever waited for
// it finds that a computer player has won, as soon as it was reached. If the trigger is twice the start, players win on
// average 6.3 times what has been added: with 1/320 of each bet, 2 % of the bets come back.
struct Jackpot {
    static constexpr int STEPS = 40;
    static constexpr int STEPS_TO_HIT = 8;             // on average
    static constexpr std::int64_t PARTS = 320;         // of a coin, so that no bet's share is rounded
    static constexpr std::int64_t STARTS_SHARE = 500;  // a bet adds at most this part of the start

    std::int64_t parts = 0;
    std::int64_t hitPoint = 0;  // in coins; whoever knows it could wait for it

    static std::int64_t startOfStep(const JackpotRules& rules, int step) {
        return rules.start + 1 + (rules.trigger - rules.start - 1) * step / STEPS;
    }
    // `left` is what the winning bet has added beyond the last one's hit point.
    static Jackpot drawn(const JackpotRules& rules, Chance& chance, std::int64_t left = 0) {
        int step = 0;
        while (step < STEPS - 1 && chance.below(STEPS_TO_HIT) > 0) ++step;
        const std::int64_t from = startOfStep(rules, step);
        const std::int64_t length = step < STEPS - 1 ? startOfStep(rules, step + 1) - from : 1;
        return {rules.start * PARTS + left, from + chance.below(length)};
    }
    static std::int64_t highestShare(const JackpotRules& rules) { return rules.start * PARTS / STARTS_SHARE; }

    std::int64_t coins() const { return parts / PARTS; }
    bool isHit() const { return parts >= hitPoint * PARTS; }
    bool isForPlayers(const JackpotRules& rules) const { return hitPoint < startOfStep(rules, STEPS - 1); }
    bool suits(const JackpotRules& rules) const {
        return coins() >= rules.start && hitPoint > rules.start && hitPoint < rules.trigger;
    }

    void addBet(const JackpotRules& rules, std::int64_t bet) { parts += std::min(bet, highestShare(rules)); }

    // Lets time pass until it is hit, but not more than `seconds`; gives how many have passed.
    std::int64_t grow(const JackpotRules& rules, std::int64_t seconds) {
        if (rules.growth <= 0) return seconds;
        const std::int64_t perSecond = rules.growth * PARTS;
        const std::int64_t missing = std::max<std::int64_t>(0, hitPoint * PARTS - parts);
        const std::int64_t passed = std::min(seconds, (missing + perSecond - 1) / perSecond);
        parts += passed * perSecond;
        return passed;
    }

    // What was won; the next one begins.
    std::int64_t pay(const JackpotRules& rules, Chance& chance) {
        const std::int64_t won = hitPoint;
        *this = drawn(rules, chance, parts - won * PARTS);
        return won;
    }
};

}  // namespace server::slots
