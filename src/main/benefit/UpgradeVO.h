/*
 * Lists the kinds of upgrade with their picture, texts and progress, in one constant table that
 * has an entry for each value of the enum.
 */
#pragma once
#include <array>

namespace client::benefit {

// Something of which the player gets 10 % more with each upgrade.
struct UpgradeVO {
    enum Type { FREE_CHEST, AWARDED_CHEST, DAILY_QUEST, ROYAL_QUEST, XP };

    Type type;
    const char* picture;
    const char* title;
    const char* description;
    // 70 means that 30 per cent are still to go.
    int progression;  // in per cent of the way to the next
};

// Stands in the order of UpgradeVO::Type, so a type can serve as an index; keep both in step. The
// level is a part of the title's text, not a number to be read from here.
inline constexpr std::array<UpgradeVO, 5> UPGRADES{{
    {UpgradeVO::FREE_CHEST, "benefits.tabpageupgrades.FreeChestUpgrade", "Free Chest Upgrade 8",
     "Get 10% more coins in free chests.", 70},
    {UpgradeVO::AWARDED_CHEST, "benefits.tabpageupgrades.AwardedChestUpgrade", "Awarded Chest Upgrade 2",
     "Get 10% more coins in awarded chests.", 10},
    {UpgradeVO::DAILY_QUEST, "benefits.tabpageupgrades.DailyQuestUpgrade", "Daily Quest Upgrade 7",
     "Get 10% more coins from Daily Quests.", 80},
    {UpgradeVO::ROYAL_QUEST, "benefits.tabpageupgrades.RoyalQuestUpgrade", "Royal Quest Upgrade 3",
     "Get 10% more coins from Royal Quests.", 20},
    {UpgradeVO::XP, "benefits.tabpageupgrades.XpUpgrade", "XP per Spin Upgrade 6", "Get 10% more XP with every spin.",
     50},
}};

}  // namespace client::benefit
