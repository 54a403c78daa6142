#pragma once
#include <algorithm>
#include <array>

#include "Vocabulary.h"

namespace client::stickers::vos {

// A sticker's type is its rarity, or the achievement that earns it.
struct StickerTypes {
    static constexpr std::string_view COMMON = "common";
    static constexpr std::string_view RARE = "rare";
    static constexpr std::string_view EPIC = "epic";

    static constexpr std::string_view ACHIEVEMENT_SPIN = "AchievementSpin";
    static constexpr std::string_view ACHIEVEMENT_WIN_CUMULATIVE = "AchievementWinCumulative";
    static constexpr std::string_view ACHIEVEMENT_WIN = "AchievementWin";
    static constexpr std::string_view ACHIEVEMENT_WIN_STREAK = "AchievementWinStreak";
    static constexpr std::string_view ACHIEVEMENT_WIN_BONUS = "AchievementWinBonus";
    static constexpr std::string_view ACHIEVEMENT_WIN_BIG = "AchievementWinBig";
    static constexpr std::string_view ACHIEVEMENT_WIN_DOUBLE_UP = "AchievementWinDoubleUp";
    static constexpr std::string_view ACHIEVEMENT_LOSE_STREAK = "AchievementLoseStreak";
    static constexpr std::string_view ACHIEVEMENT_BET = "AchievementBet";
    static constexpr std::string_view ACHIEVEMENT_DOUBLE_UP_USE = "AchievementDoubleUpUse";
    static constexpr std::string_view ACHIEVEMENT_WIN_COUNT = "AchievementWinCount";
    static constexpr std::string_view ACHIEVEMENT_BET_MULTIPLE = "AchievementWinBetMultiple";

    static constexpr std::array ACHIEVEMENT_STICKERS = {
        ACHIEVEMENT_SPIN,      ACHIEVEMENT_WIN_CUMULATIVE, ACHIEVEMENT_WIN,           ACHIEVEMENT_WIN_STREAK,
        ACHIEVEMENT_WIN_BONUS, ACHIEVEMENT_WIN_BIG,        ACHIEVEMENT_WIN_DOUBLE_UP, ACHIEVEMENT_LOSE_STREAK,
        ACHIEVEMENT_BET,       ACHIEVEMENT_DOUBLE_UP_USE,  ACHIEVEMENT_WIN_COUNT,     ACHIEVEMENT_BET_MULTIPLE};
    // Their progress shows as soon as it arrives; that of the others would give the result of the spin away.
    static constexpr std::array UPDATE_BEFORE_SPIN_COMPLETE = {ACHIEVEMENT_SPIN, ACHIEVEMENT_BET,
                                                               ACHIEVEMENT_DOUBLE_UP_USE, ACHIEVEMENT_WIN_DOUBLE_UP};

    static bool isAchievement(std::string_view type) { return std::ranges::count(ACHIEVEMENT_STICKERS, type) > 0; }
    static bool isUpdatedBeforeSpinComplete(std::string_view type) {
        return std::ranges::count(UPDATE_BEFORE_SPIN_COMPLETE, type) > 0;
    }

    // The rarity that the server writes as "c", "r" or "e"; empty for any other key.
    static constexpr std::string_view getTypeByKey(std::string_view key) {
        if (key == "c") return COMMON;
        if (key == "r") return RARE;
        if (key == "e") return EPIC;
        return {};
    }
};

}  // namespace client::stickers::vos
