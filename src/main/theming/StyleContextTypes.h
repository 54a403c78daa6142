/*
 * Names the contexts as string constants, which callers put into a StyleContexts list and which
 * become the front part of ids in the style sheets. The match is by exact text, so a changed value
 * no longer finds the rows written for the old one.
 */
#pragma once
#include <string_view>

namespace client::theming {

// The situations in which a thing may be shown. A sheet styles it for one of them under "CONTEXT-ID".
struct StyleContextTypes {
    using Id = std::string_view;

    static constexpr Id UI_SMALL = "StyleContextTypes_UI_SMALL";
    static constexpr Id UI_MEDIUM = "StyleContextTypes_UI_MEDIUM";
    static constexpr Id UI_LARGE = "StyleContextTypes_UI_LARGE";
    static constexpr Id HIGHLIGHT_1 = "StyleContextTypes_HIGHLIGHT_1";
    static constexpr Id HIGHLIGHT_2 = "StyleContextTypes_HIGHLIGHT_2";
    static constexpr Id GLOBAL_FONT = "StyleContextTypes_GLOBAL_FONT";
    static constexpr Id DIALOG = "StyleContextTypes_DIALOG";
    static constexpr Id DIALOG_STRETCHED_FULL_SCREEN = "StyleContextTypes_DIALOG_STRETCHED_FULL_SCREEN";
    // The one context that switches AbstractThemeHelper to the full-screen background, frame and
    // border; the stretched one above does not.
    static constexpr Id DIALOG_FULLSCREEN = "StyleContextTypes_DIALOG_FULLSCREEN";
    static constexpr Id CHROME_PANEL = "StyleContextTypes_CHROME_PANEL";
    // Joined with a thing's id by a hyphen: HUD and OK make the row id "StyleContextTypes_HUD-OK".
    static constexpr Id HUD = "StyleContextTypes_HUD";
    static constexpr Id TAB = "StyleContextTypes_TAB";
    // The text has DIALOG_ in it though the name does not; the sheets have to use the text.
    static constexpr Id BODY_CONTEXT_1 = "StyleContextTypes_DIALOG_BODY_CONTEXT_1";
    static constexpr Id PAGING = "StyleContextTypes_PAGING";
    static constexpr Id DIALOG_HEADING_STYLE_1 = "StyleContextTypes_DIALOG_HEADING_STYLE_1";
    static constexpr Id SETTINGS_DIALOG = "StyleContextTypes_SETTINGS_DIALOG";
    static constexpr Id BALANCEXP = "StyleContextTypes_BALANCEXP";
    static constexpr Id PROFILE_DIALOG = "StyleContextTypes_PROFILE_DIALOG";
    static constexpr Id RYL_DIALOG = "StyleContextTypes_RYL_DIALOG";
    static constexpr Id PB_COOLDOWN_DIALOG = "StyleContextTypes_PB_COOLDOWN_DIALOG";
    static constexpr Id UPGRADE_COMPLETE_DIALOG = "StyleContextTypes_UPGRADE_COMPLETE_DIALOG";
    static constexpr Id STICKER_BOX_ITEM_SMALL = "StyleContextTypes_STICKER_BOX_ITEM_SMALL";
    static constexpr Id STICKER_BOX_ITEM_BIG = "StyleContextTypes_STICKER_BOX_ITEM_BIG";
};

}  // namespace client::theming

using client::theming::StyleContextTypes;
