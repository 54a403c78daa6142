#pragma once
#include "main/chests/models/ChestsModel.h"
#include "main/cheststutorial/enums/ChestTutorialSoundEnum.h"

namespace client::cheststutorial {

// What she says when some of the three spins to the first box are made: after each, and to who comes back in between.
struct SpinsLeft {
    std::string_view counter;
    const char* call;
    const ChestTutorialSoundEnum& callLine;
    const char* welcome;
    const ChestTutorialSoundEnum& welcomeLine;
};

inline constexpr SpinsLeft SPINS_LEFT[] = {
    {"1/3", "twoMore", ChestTutorialSoundEnum::TWO_MORE, "welcomeTwoMore", ChestTutorialSoundEnum::WELCOME_TWO_MORE},
    {"2/3", "oneMore", ChestTutorialSoundEnum::ONE_MORE, "welcomeOneMore", ChestTutorialSoundEnum::WELCOME_ONE_MORE},
};

// None before the first spin, and once the box is won.
inline const SpinsLeft* spinsLeft(const ChestsModel& boxes) {
    const auto* const found = std::ranges::find(SPINS_LEFT, boxes.spinCounterString, &SpinsLeft::counter);
    return found == std::end(SPINS_LEFT) ? nullptr : found;
}

}  // namespace client::cheststutorial
