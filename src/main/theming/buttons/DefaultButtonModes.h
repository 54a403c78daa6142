#pragma once
#include <string_view>
#include <vector>

namespace client::theming::buttons {

// What a button is for, which gives it its colour: STANDARD is purple, EARN green, PURCHASE gold, SOCIAL blue.
struct DefaultButtonModes {
    using Id = std::string_view;

    static constexpr Id PURCHASE = "ButtonModes_PURCHASE";
    static constexpr Id EARN = "ButtonModes_EARN";
    static constexpr Id SOCIAL = "ButtonModes_SOCIAL";
    static constexpr Id STANDARD = "ButtonModes_STANDARD";
    static constexpr Id DISABLED = "ButtonModes_DISABLED";
    static constexpr Id ACIVATED = "ButtonModes_ACIVATED";
    static constexpr Id BET_SELECTOR = "ButtonModes_BET_SELECTOR";

    static std::vector<Id> getButtonmodes() {
        return {PURCHASE, EARN, SOCIAL, STANDARD, DISABLED, ACIVATED, BET_SELECTOR};
    }
};

}  // namespace client::theming::buttons

using client::theming::buttons::DefaultButtonModes;
