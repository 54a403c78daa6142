/*
 * Builds the table of collection tiers from the server's data and answers which span of prizes a
 * set covers. initData() fills the tiers with running totals, and getSetRange() turns these totals
 * into the start and end of a set. Entry 0 is a tier of zeros, so that the first real tier starts
 * from nothing.
 */
#include "main/data/CollectionData.h"

#include "main/Core.h"
#include "main/data/Record.h"

namespace client::data {

void CollectionData::initData(const Value& collections) {
    const Value& settings = Core::bootVars["collections"];
    const Value& askCosts = settings["askCosts"];

    // Keeps the zero entry and drops the tiers of an earlier call. The loop then stops at the
    // first number that is missing.
    _tiers.resize(1);
    for (int number = 1; collections["tiers"].has(std::to_string(number)); ++number) {
        const std::string key = std::to_string(number);
        const Value& tier = collections["tiers"][key];
        const int prizes = toInt(tier["np"]);
        // The total is read before the new tier is added, so it is that of the tier before. Tiers
        // of 10 and 20 prizes get 10 and 30.
        _tiers.push_back({.tierNumber = number,
                          .numPrizes = prizes,
                          .runningPrizes = base::number::toInt32(static_cast<double>(getTotalPrizesNeeded()) + prizes),
                          .coinRewards = tier["nc"].whole(),
                          .tierCompletionShareCoins = tier["ts"].whole(),
                          .setCompletionShareCoins = tier["ss"].whole(),
                          .askForPrizeCost = (askCosts.isList() ? askCosts[number] : askCosts[key]).whole(),
                          .prizePotValue = tier["ppv"].whole()});
    }

    _mysteryPacks.clear();
    for (const Value& pack : valuesOf(settings["mysteryPacks"])) {
        _mysteryPacks.push_back({.tierID = toInt(pack["tier"]),
                                 .numSymbols = toInt(pack["n"]),
                                 .price = pack.has("fbc") ? std::optional(toReal(pack["price"])) : std::nullopt,
                                 .fbcCurrencyConversions = pack["cc"]});
    }
    _allowAsking = Core::bootVars["allowAskingForPrizes"].toBool();
}

const CollectionTierData& CollectionData::getTier(int tierNumber) const {
    return _tiers[static_cast<std::size_t>(std::clamp(tierNumber, 0, getNumTiers()))];
}

CollectionData::SetRange CollectionData::getSetRange(int tiersCollected) const {
    if (tiersCollected < getNumTiers()) {
        return {getTier(tiersCollected).runningPrizes, getTier(tiersCollected + 1).runningPrizes};
    }
    // With tiers of 10 and 20, two collected tiers give 30 to 50 and three give 50 to 70.
    const std::int64_t size = _tiers.back().numPrizes;
    const std::int64_t start = getTotalPrizesNeeded() + (tiersCollected - getNumTiers()) * size;
    return {start, start + size};
}

}  // namespace client::data
