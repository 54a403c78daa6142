#include "server/features/Vip.h"

#include "server/Game.h"
#include "server/features/Features.h"

namespace server::features {

namespace {

// The client's pictures and colours go by this order.
constexpr VipTier VIP_TIERS[] = {
    {"starlight", "Starlight", 0, 0, 0, 0, false, false},
    {"neon", "Neon", 100, 10, 10, 10, false, false},
    {"gold", "Gold", 600, 25, 20, 25, true, false},
    {"prestige", "Prestige", 3000, 50, 35, 50, true, false},
    {"royalty", "Royalty", 12000, 75, 50, 75, true, true},
    {"luxury", "Luxury", 50000, 100, 75, 100, true, true},
    {"diamond", "Diamond", 200000, 150, 100, 150, true, true},
    {"skyline", "Skyline", 750000, 200, 150, 200, true, true},
    {"supreme", "Supreme", 2000000, 300, 200, 300, true, true},
};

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
                                  {"accessPremiumSupport", int(tier.hasSupport)}}));
    }
    configuration.set("vip", Value::object({{"tiers", tiers}}));
}

}  // namespace

const VipTier& VipTier::at(std::int64_t points) {
    const VipTier* reached = VIP_TIERS;
    for (const VipTier& tier : VIP_TIERS) {
        if (tier.points <= points) reached = &tier;
    }
    return *reached;
}

void addVip(Game& game) {
    game.configuration.add(configureVip);
    game.userData.add([](Game&, Player& player, Value& udata) { udata.set("vip", player.vipPoints); });
}

}  // namespace server::features
