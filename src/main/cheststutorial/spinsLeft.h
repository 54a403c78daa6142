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

// None before the first spin, and once the box is won.
inline const SpinsLeft* spinsLeft(const ChestsModel& boxes) {
    using Line = ChestTutorialSoundEnum;
    static constexpr SpinsLeft ALL[] = {{"1/3", "twoMore", Line::TWO_MORE, "welcomeTwoMore", Line::WELCOME_TWO_MORE},
                                        {"2/3", "oneMore", Line::ONE_MORE, "welcomeOneMore", Line::WELCOME_ONE_MORE}};
    const auto* const found = std::ranges::find(ALL, boxes.spinCounterString, &SpinsLeft::counter);
    return found == std::end(ALL) ? nullptr : found;
}

}  // namespace client::cheststutorial
