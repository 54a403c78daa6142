/*
 * Holds the fixed table of card types and finds an entry by the server's number. Numbers from
 * outside go through isValid() before they are used with of().
 */
#pragma once
#include <array>

#include "Vocabulary.h"

namespace client::quests::enums {

// The kinds of quest cards. The server numbers them, and knows them by `name`.
struct QuestTypesEnum {
    int type;
    std::string_view icon;  // its picture
    std::string_view name;
    std::string_view uiName;  // as the player reads it

    // Only declared here, since the struct is not complete inside its own body; the values follow
    // below it.
    static const QuestTypesEnum DAILY, ROYAL, GAME, TUTORIAL, ANY_GAME, EXPLORE;
    static const std::array<QuestTypesEnum, 6> TYPES;  // by number

    static bool isValid(int type) { return type >= 0 && type < static_cast<int>(TYPES.size()); }
    // A number outside the table throws std::out_of_range; -1 does too, as the cast makes it a
    // huge index.
    static const QuestTypesEnum& of(int type) { return TYPES.at(static_cast<std::size_t>(type)); }
};

inline constexpr QuestTypesEnum QuestTypesEnum::DAILY{0, "quests.QuestDaily", "Daily", "Daily"};
inline constexpr QuestTypesEnum QuestTypesEnum::ROYAL{1, "quests.QuestRoyal", "Royal", "Major"};
inline constexpr QuestTypesEnum QuestTypesEnum::GAME{2, "quests.QuestGame", "Game", "Game"};
inline constexpr QuestTypesEnum QuestTypesEnum::TUTORIAL{3, "quests.QuestTutorial", "Tutorial", "Tutorial"};
inline constexpr QuestTypesEnum QuestTypesEnum::ANY_GAME{4, "quests.QuestGame", "Bonus", "Bonus"};
inline constexpr QuestTypesEnum QuestTypesEnum::EXPLORE{5, "quests.QuestGame", "Exploration", "Exploration"};
// The position must equal the entry's `type`, as with EXPLORE, which is 5 and stands at index 5. A
// new type goes at the end, and the array's size grows with it.
inline constexpr std::array<QuestTypesEnum, 6> QuestTypesEnum::TYPES = {DAILY,    ROYAL,    GAME,
                                                                        TUTORIAL, ANY_GAME, EXPLORE};

}  // namespace client::quests::enums
