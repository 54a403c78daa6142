/*
 * Tells the client about the VIP tiers and picks the tier for a number of points. addVip hooks
 * both into the game: one callback adds the tier table to the configuration, the other the
 * player's points to the user data. Tier thresholds and percentages come from the economy tables.
 */
#include "server/features/Vip.h"

#include "server/Game.h"
#include "server/features/Features.h"
#include "server/features/Levels.h"

namespace server::features {

namespace {

using economy::VIP_TIERS;
using economy::VipTier;

void configureVip(Game&, Player&, Value& configuration) {
    Value tiers = Value::list();
    for (const VipTier& tier : VIP_TIERS) {
        tiers.push(Value::object({{"id", tier.id},
                                  {"name", tier.name},
                                  {"pointsRequired", tier.points},
                                  {"percentExtraCoinsOnPurchase", tier.extraOnPurchase},
                                  {"percentExtraBonusCoins", tier.extraHourly},
                                  {"percentExtraDailyBonusCoins", tier.extraDaily},
                                  {"percentExtraXpOnSpin", 0},  // the client's bar counts bets, and would fall behind
                                  {"accessSpecialOffers", int(tier.hasOffers)},
                                  {"accessPremiumSupport", 0}}));
    }
    configuration.set("vip", Value::object({{"tiers", tiers}}));
}

}  // namespace

const VipTier& vipTierAt(std::int64_t points) {
    // Points below every threshold still give the first tier, so there is something to return.
    const VipTier* reached = VIP_TIERS;
    for (const VipTier& tier : VIP_TIERS) {
        // The last match wins, so the tiers must stand in rising order: with thresholds of 0, 100
        // and 500, 250 points would give the second.
        if (tier.points <= points) reached = &tier;
    }
    return *reached;
}

void addVip(Game& game) {
    game.configuration.add(configureVip);
    game.userData.add([](Game&, Player& player, Value& udata) { udata.set("vip", player.vipPoints); });
    openAtLevel(game, economy::VIP_INFO_LEVEL, "vipInfo");
}

}  // namespace server::features
