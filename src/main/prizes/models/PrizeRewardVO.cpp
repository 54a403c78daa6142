/*
 * Reads a server reply into a reward and merges a second one into it. A table maps each known type
 * to the member that holds its amount, so reading is one lookup for all types. Entries of unknown
 * type are skipped.
 */
#include "main/prizes/models/PrizeRewardVO.h"

namespace client::prizes {

namespace {

struct Kind {
    std::string_view type;
    std::string_view amount;  // the member that holds it
};

constexpr Kind KINDS[] = {
    {PrizeRewardVO::COINS, "addedCredits"},
    {PrizeRewardVO::PRIZE_SYMBOLS, "addedPrizes"},
    {PrizeRewardVO::DOUBLE_XP, "addedXPMins"},
    {PrizeRewardVO::XP, "addedXP"},
    {PrizeRewardVO::NEXT_LEVELUP_COINS_MULTIPLIER, "value"},
    {PrizeRewardVO::IAP, "saleMultiplier"},
};

}  // namespace

// For example, type "coins" with addedCredits 500 gives value 500, while "prizeSymbols" with
// addedPrizes [3, 3, 7] gives those three symbols, duplicates included, and value 3. Entries after
// the first known one are not read.
PrizeReward PrizeRewardVO::read(const Value& reply, int machineId) {
    for (const Value& prize : reply["prizes"].items()) {
        const auto* const kind = std::ranges::find(KINDS, prize["type"].text(), &Kind::type);
        if (kind == std::end(KINDS)) continue;
        const Value& amount = prize[kind->amount];
        auto reward = std::make_shared<PrizeRewardVO>(PrizeRewardVO{.type = std::string(kind->type),
                                                                    .value = amount.whole(),
                                                                    .doubleUpAble = prize["allowDoubleUp"].flag(),
                                                                    .machineID = machineId,
                                                                    .iapId = prize["iapId"].text()});
        for (const Value& symbol : amount.items()) reward->addedPrizes.push_back(data::toInt(symbol));
        // For symbols the amount is a list, so the value is its length.
        if (kind->type == PRIZE_SYMBOLS) reward->value = std::ssize(reward->addedPrizes);
        return reward;
    }
    return nullptr;
}

// Value and list grow together: 3 symbols and 2 more give value 5 and a list of five.
void PrizeRewardVO::add(const PrizeRewardVO& more) {
    value += more.value;
    std::ranges::copy(more.addedPrizes, std::back_inserter(addedPrizes));
}

}  // namespace client::prizes
