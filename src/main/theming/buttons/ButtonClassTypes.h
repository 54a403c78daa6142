#pragma once
#include <string_view>

namespace client::theming::buttons {

// The parts that a button is made of, as the sheets know them.
struct ButtonClassTypes {
    using Id = std::string_view;

    static constexpr Id BUTTONCHROME = "ButtonClassTypes_BUTTONCHROME";
    static constexpr Id TEXT = "ButtonClassTypes_TEXT";
    static constexpr Id ICON = "ButtonClassTypes_ICON";
};

}  // namespace client::theming::buttons
