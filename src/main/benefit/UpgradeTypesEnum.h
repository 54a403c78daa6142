/*
 * Gives the picture and the name for the type number of an upgrade quest, by means of a constant
 * table with that number as its index.
 */
#pragma once
#include "Vocabulary.h"

namespace client::benefit {

// What a quest of upgrades is about. These numbers are not those of UpgradeVO.
struct UpgradeTypesEnum {
    int type;
    const char* icon;  // its picture
    const char* name;

    static const UpgradeTypesEnum CHEST, DAILY_QUEST, ROYAL_QUEST;
    // An entry's place must equal its type, as both lookups rely on it: 1 is DAILY_QUEST here, but
    // AWARDED_CHEST in UpgradeVO.
    static const std::array<UpgradeTypesEnum, 3> TYPES;  // by number

    // Throws std::out_of_range for anything but 0 to 2; the cast turns a negative number into a
    // huge index, which at() refuses too.
    static const char* getTextureByType(int type) { return TYPES.at(static_cast<std::size_t>(type)).icon; }
    static const char* getNameByType(int type) { return TYPES.at(static_cast<std::size_t>(type)).name; }
};

inline constexpr UpgradeTypesEnum UpgradeTypesEnum::CHEST{0, "benefits.tabpageupgrades.AwardedChestUpgrade",
                                                          "Awarded Chest"};
inline constexpr UpgradeTypesEnum UpgradeTypesEnum::DAILY_QUEST{1, "benefits.tabpageupgrades.DailyQuestUpgrade",
                                                                "Daily Quest"};
inline constexpr UpgradeTypesEnum UpgradeTypesEnum::ROYAL_QUEST{2, "benefits.tabpageupgrades.RoyalQuestUpgrade",
                                                                "Royal Quest"};
inline constexpr std::array<UpgradeTypesEnum, 3> UpgradeTypesEnum::TYPES{CHEST, DAILY_QUEST, ROYAL_QUEST};

}  // namespace client::benefit
