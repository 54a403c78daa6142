/*
 * Names the text modes as string constants and lists the numbered headings and body texts. The
 * strings are themselves the ids of rows in the text style sheets, used bare and qualified by
 * contexts, so a changed value no longer finds its rows.
 */
#pragma once
#include <string_view>
#include <vector>

namespace client::theming::texts {

// The general roles of a text. One of mode UNDEFINED takes its whole look from its style id.
struct TextMode {
    using Id = std::string_view;

    static constexpr Id HEADING_1 = "TextMode_HEADING_1";
    static constexpr Id HEADING_2 = "TextMode_HEADING_2";
    static constexpr Id HEADING_3 = "TextMode_HEADING_3";
    static constexpr Id HEADING_4 = "TextMode_HEADING_4";
    static constexpr Id HEADING_5 = "TextMode_HEADING_5";
    static constexpr Id HEADING_6 = "TextMode_HEADING_6";
    static constexpr Id UNDEFINED = "TextMode_UNDEFINED";
    static constexpr Id BODY_TEXT_1 = "TextMode_BODY_TEXT_1";
    static constexpr Id BODY_TEXT_2 = "TextMode_BODY_TEXT_2";
    static constexpr Id BODY_TEXT_3 = "TextMode_BODY_TEXT_3";
    static constexpr Id BODY_TEXT_4 = "TextMode_BODY_TEXT_4";
    static constexpr Id BODY_TEXT_5 = "TextMode_BODY_TEXT_5";
    static constexpr Id BODY_TEXT_6 = "TextMode_BODY_TEXT_6";
    static constexpr Id DROPDOWN_TEXT = "TextMode_DROPDOWN_TEXT";

    // Makes a new vector at each call, in rising order. Its views point to literals and stay valid
    // after the vector is gone. A new heading has to be entered here as well as above.
    static std::vector<Id> getHeadingTypes() {
        return {HEADING_1, HEADING_2, HEADING_3, HEADING_4, HEADING_5, HEADING_6};
    }
    // UNDEFINED and DROPDOWN_TEXT are in neither of the two lists.
    static std::vector<Id> getBodyTextTypes() {
        return {BODY_TEXT_1, BODY_TEXT_2, BODY_TEXT_3, BODY_TEXT_4, BODY_TEXT_5, BODY_TEXT_6};
    }
};

}  // namespace client::theming::texts

using client::theming::texts::TextMode;
