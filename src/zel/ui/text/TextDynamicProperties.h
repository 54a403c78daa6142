#pragma once
#include <string_view>

namespace zel::ui::text {

// Options that only some texts have, for code that does not know which text it holds. A text ignores those it lacks.
struct TextDynamicProperties {
    static constexpr std::string_view SCALE_X_TEXT_FIT = "TextDynamicProperties_SCALE_X_TEXT_FIT";  // a width
    static constexpr std::string_view FIXED_WIDTH = "TextDynamicProperties_FIXED_WIDTH";
    static constexpr std::string_view ATTACH_CENTER_H = "TextDynamicProperties_ATTACH_CENTER_H";  // an offset
    static constexpr std::string_view MULTILINE = "TextDynamicProperties_MULTILINE";
    static constexpr std::string_view MULTILINE_NO_WRAP = "TextDynamicProperties_MULTILINE_NO_WRAP";
    static constexpr std::string_view LINEWIDTH = "TextDynamicProperties_LINEWIDTH";
    static constexpr std::string_view TEXTFIELD = "TextDynamicProperties_TEXTFIELD";  // only to be read
};

}  // namespace zel::ui::text
