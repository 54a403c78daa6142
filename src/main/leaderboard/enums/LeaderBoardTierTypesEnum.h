#pragma once
#include <array>

#include "Vocabulary.h"

namespace client::leaderboard::enums {

// The tiers of the tournament, from the lowest up. Their names are those of pictures and styles too.
struct LeaderBoardTierTypesEnum {
    std::string_view id;  // with the server
    std::string_view name;

    static const std::array<LeaderBoardTierTypesEnum, 5> TYPES;

    static const LeaderBoardTierTypesEnum* getTypeById(std::string_view id) {  // null if there is none
        const auto* const found = std::ranges::find(TYPES, id, &LeaderBoardTierTypesEnum::id);
        return found == TYPES.end() ? nullptr : found;
    }
    static int getIndexById(std::string_view id) {  // from 0; -1 if there is none
        const auto* const type = getTypeById(id);
        return type ? type->index() : -1;
    }
    int index() const { return static_cast<int>(this - TYPES.data()); }
};

inline constexpr std::array<LeaderBoardTierTypesEnum, 5> LeaderBoardTierTypesEnum::TYPES = {
    {{"1", "Bronze"}, {"2", "Silver"}, {"3", "Gold"}, {"4", "Platinum"}, {"5", "Diamond"}}};

}  // namespace client::leaderboard::enums

using client::leaderboard::enums::LeaderBoardTierTypesEnum;
