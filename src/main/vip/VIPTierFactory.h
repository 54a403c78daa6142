/*
 * Turns one server record into a shared, unchanging tier, with its place in the list supplied by
 * the caller.
 */
#pragma once
#include "main/data/Record.h"
#include "main/vip/VIPTier.h"

namespace client::vip {

// Reads a tier of the start-up configuration.
class VIPTierFactory {
public:
    // The index must be the tier's position in the list, counted from 0, since getNextTier looks
    // up index + 1 there and getBadgeTextColor picks a colour by it.
    Tier produceFromServerData(const Value& record, int index, bool isFinal) const {
        // A record without a name is called by its id.
        return std::make_shared<VIPTier>(VIPTier{
            .index = index,
            .id = record["id"].text(),
            .name = record["name"].text(record["id"].text()),
            .requiredPoints = data::toInt(record["pointsRequired"]),
            .isFinalTier = isFinal,
            .extraCoinsOnPurchasePercent = record["percentExtraCoinsOnPurchase"].number(),
            .extraHourlyBonusCoinsPercent = record["percentExtraBonusCoins"].number(),
            .extraDailyBonusCoinsPercent = record["percentExtraDailyBonusCoins"].number(),
            .extraXPPerSpinPercent = record["percentExtraXpOnSpin"].number(),
            .grantsAccessToSpecialOffers = record["accessSpecialOffers"].looselyEquals(1),
            .grantsPremiumPlayerSupport = record["accessPremiumSupport"].looselyEquals(1),
        });
    }
};

}  // namespace client::vip
