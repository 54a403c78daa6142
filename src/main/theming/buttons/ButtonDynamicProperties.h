#pragma once
#include <string_view>

namespace client::theming::buttons {

// Options for code that does not know which button it holds. A button ignores those it lacks.
struct ButtonDynamicProperties {
    using Id = std::string_view;

    static constexpr Id FIXED_WIDTH = "ButtonDynamicProperties_FIXED_WIDTH";
    static constexpr Id LABEL_ID = "ButtonDynamicProperties_LABEL_ID";
    static constexpr Id LABEL_TEXT = "ButtonDynamicProperties_LABEL_TEXT";
    static constexpr Id SCALE_X_TEXT_FIT = "ButtonDynamicProperties_SCALE_X_TEXT_FIT";
    static constexpr Id SET_ICON_RGB = "ButtonDynamicProperties_SET_ICON_RGB";
};

}  // namespace client::theming::buttons

using client::theming::buttons::ButtonDynamicProperties;
