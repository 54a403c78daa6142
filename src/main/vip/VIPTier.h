#pragma once
#include "Vocabulary.h"

namespace client::vip {

// A rank of the VIP programme. The server applies its bonuses; the game only shows them.
struct VIPTier {
    static constexpr std::string_view STARLIGHT = "starlight";
    static constexpr std::string_view NEON = "neon";
    static constexpr std::string_view GOLD = "gold";
    static constexpr std::string_view PRESTIGE = "prestige";
    static constexpr std::string_view ROYALTY = "royalty";
    static constexpr std::string_view LUXURY = "luxury";
    static constexpr std::string_view DIAMOND = "diamond";
    static constexpr std::string_view SKYLINE = "skyline";
    static constexpr std::string_view SUPREME = "supreme";

    static std::uint32_t getBadgeTextColor(int tierIndex);

    std::string nameTitleCase() const;
    std::string getVIPThemeName() const;          // empty for an id that has no pictures
    std::string getVIPThemeLocationName() const;  // its picture; for such an id that of the first tier

    int index = 0;
    std::string id;
    std::string name;
    int requiredPoints = 0;
    bool isFinalTier = false;
    double extraCoinsOnPurchasePercent = 0;
    double extraHourlyBonusCoinsPercent = 0;  // a given name, which nobody reads
    double extraDailyBonusCoinsPercent = 0;
    double extraXPPerSpinPercent = 0;
    bool grantsAccessToSpecialOffers = false;
    bool grantsPremiumPlayerSupport = false;
};

// Every log-in brings a new table, so tiers are shared.
using Tier = std::shared_ptr<const VIPTier>;
using Tiers = std::vector<Tier>;

}  // namespace client::vip
