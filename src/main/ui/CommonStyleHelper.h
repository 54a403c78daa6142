/*
 * Gathers text styles as constant members, each made by style() from a size, a colour and a Look
 * with the less common settings. The members are filled when an instance is constructed, and each
 * takes its font from FontCore at that moment. An instance made before FontCore::init() would
 * therefore hold empty fonts, and one made before a repeated init() goes on using the earlier
 * items.
 */
#pragma once
#include "Vocabulary.h"
#include "main/ui/FontCore.h"

namespace client::ui {

// Ready-made styles for texts that are made in code, not through the sheets. They are shared: whoever changes one
// changes it for all. To be made after FontCore::init().
class CommonStyleHelper {
    using FilterList = platform::drawing::FilterList;

    // The optional part of a style, written with designated initialisers so that each constant
    // names just what it changes. C++ wants these in the order of declaration, so reordering the
    // fields breaks constants such as those that give both leading and filters.
    struct Look {
        std::optional<std::string> align{};
        std::optional<double> leading{};
        // Unset and empty are different. UIHelper::setup() and Label leave a text's filters alone
        // when this is unset, but an empty list is set on the text and replaces what it had.
        TextStyle::Filters filters{};
        // Evaluated anew for each Look that names no font, so it picks up the main font current at
        // that time.
        TextStyle::Font font = FontCore::mainAppFont;
    };

    static TextStyle style(double size, std::uint32_t color, Look look);
    static FilterList glow(std::uint32_t color, double blur, double strength);
    static FilterList titleShadow(double blur);

public:
    static constexpr std::string_view CONTEXT_DIALOG = "purchase_dialog";
    static constexpr std::string_view CONTEXT_BUTTON_LARGE_WHITE_TEXT = "white_text";
    static constexpr std::string_view CONTEXT_BUTTON_LARGE_YELLOW_TEXT = "yellow_text";
    // These two are plain names, not TextStyle objects like the other members that begin with
    // STYLE_.
    static constexpr std::string_view STYLE_BUYBUTTON = "BUY";
    static constexpr std::string_view STYLE_EARN_BUTTON = "EARN";

    // With no filters given, this style leaves those of the text as they are. The same holds for
    // every constant below without a .filters entry.
    const TextStyle STYLE_TITLE = style(24, 0xFFFFFF, {.align = "left"});
    const TextStyle STYLE_HEADER = style(22, 0xFFFFFF, {});
    // The glow is black with blur 4 in both directions and strength 5, which outlines the letters.
    // The leading of 10 spreads the lines apart.
    const TextStyle STYLE_CONTENT_MULTI_LINE = style(22, 0xFFFFFF, {.leading = 10, .filters = glow(0x000000, 4, 5)});
    const TextStyle STYLE_SUBHEADER = style(18, 0xFFFFFF, {});
    const TextStyle STYLE_LABELCONTROL = style(20, 0xFFFFFF, {});
    const TextStyle STYLE_NORMAL = style(18, 0xFFFFFF, {.align = "left"});
    const TextStyle STYLE_NORMAL_YELLOW = style(18, 0xFEAA1A, {.filters = glow(0x000000, 4, 5)});
    const TextStyle STYLE_BLACK = style(22, 0x000000, {});
    const TextStyle STYLE_GREY_TITLE = style(17, 0xDEDEDE, {.align = "left"});
    const TextStyle STYLE_MACHINE_HUD_BUTTONS = style(20, 0xFFDC5E, {.filters = glow(0x000000, 3, 12)});
    const TextStyle STYLE_COLOR_TEXT_BUTTON = style(20, 0xFFFFFF, {.filters = glow(0x007500, 5, 5)});
    const TextStyle STYLE_NORMAL_INPUT = style(18, 0x000000, {.align = "left"});
    const TextStyle STYLE_LARGE = style(26, 0xFFFFFF, {.align = "left"});
    const TextStyle STYLE_MEDIUM_CENTER = style(23, 0xFFFFFF, {.align = "center"});
    const TextStyle STYLE_MEDIUM_LEFT = style(23, 0xFFFFFF, {.align = "left"});
    const TextStyle STYLE_RAP_HEADER = style(26, 0xFFD879, {.align = "center"});
    const TextStyle STYLE_RAP_NORMAL = style(20, 0xFFFFFF, {.align = "center", .leading = 10});
    const TextStyle STYLE_RAP_SMALL = style(18, 0xFFFFFF, {.align = "center", .leading = 10});
    const TextStyle STYLE_SETTINGS_ICONLABEL = style(26, 0xFFFFFF, {});
    // The negative leading draws lines closer together. The explicit FilterList{} is not the same
    // as leaving it out: it takes off filters that the text already has.
    const TextStyle STYLE_TAB_ACTIVE = style(16, 0x000000, {.align = "left", .leading = -3, .filters = FilterList{}});
    const TextStyle STYLE_TAB_INACTIVE = style(16, 0xCCCCCC, {.align = "left", .leading = -3, .filters = FilterList{}});
    const TextStyle STYLE_FACEBOOK = style(26, 0x4381CE, {});
    const TextStyle STYLE_PAYTABLE_PAYOUT = style(18, 0xFFFFFF, {});
    const TextStyle STYLE_PAYTABLE_COUNT = style(18, 0x7F7F7F, {});
    const TextStyle STYLE_GAMERULES_TEXT = style(20, 0xFFFFFF, {});
    const TextStyle STYLE_PAYLINES_TEXT = style(20, 0xFFFFFF, {});
    const TextStyle STYLE_SPECIALSYMBOLS_TITLE = style(22, 0xFFFFFF, {});
    const TextStyle STYLE_SPECIALSYMBOLS_TEXT = style(14, 0xFFFFFF, {});
    // The three styles with this font read a field that FontCore::init() fills from its table of
    // faces, not from the theme, so the product's choice of main font does not touch them.
    const TextStyle STYLE_JUNGLE_FEVER_TEXT = style(35, 0xFFEA73, {.font = FontCore::jungleFeverFont});
    const TextStyle STYLE_JUNGLE_FEVER_NUMBER = style(60, 0xFFFFFF, {.font = FontCore::jungleFeverFont});
    const TextStyle STYLE_JUNGLE_FEVER_BUTTON = style(34, 0x054104, {.font = FontCore::jungleFeverFont});
    const TextStyle STYLE_HUD = style(30, 0xFFFFFF, {});
    const TextStyle STYLE_HUD_LEFT = style(30, 0xFFFFFF, {.align = "left"});
    const TextStyle STYLE_FACEBOOK_CONNECT = style(24, 0xFFFFFF, {});
    const TextStyle STYLE_STROKE_ICONLABEL_WHITE = style(24, 0xFFFFFF, {});
    const TextStyle STYLE_STROKE_ICONLABEL_BLUE = style(24, 0xFFFFFF, {});
    const TextStyle STYLE_STROKE_ICONLABEL_YELLOW = style(24, 0xFEAA1A, {});
    const TextStyle STYLE_STROKE_TITLE_WHITE = style(28, 0xFFFFFF, {});
    const TextStyle STYLE_STROKE_TITLE_YELLOW = style(28, 0xFEAA1A, {});
    const TextStyle STYLE_STROKE_LARGE_WHITE = style(28, 0xFFFFFF, {});
    const TextStyle STYLE_STROKE_LARGE_BLUE = style(28, 0x4381CE, {});
    // This pair differs in alignment alone, and like the tab styles it clears existing filters.
    // STYLE_STROKE_TEXT_WHITE therefore does not look the same as STYLE_STROKE_LARGE_WHITE on a
    // text that carries a filter.
    const TextStyle STYLE_STROKE_TEXT_WHITE = style(28, 0xFFFFFF, {.align = "left", .filters = FilterList{}});
    const TextStyle STYLE_STROKE_TEXT_CENTER_WHITE = style(28, 0xFFFFFF, {.align = "center", .filters = FilterList{}});
    // The shadow's blur follows the size of the title: 4 for this one at 35, and 2 for the small
    // one at 24. Its offset and strength are fixed in titleShadow().
    const TextStyle STYLE_STROKE_LARGE_YELLOW_TITLE = style(35, 0xFDCA12, {.filters = titleShadow(4)});
    const TextStyle STYLE_STROKE_SMALL_YELLOW_TITLE = style(24, 0xFDCA12, {.filters = titleShadow(2)});
    const TextStyle STYLE_STROKE_LARGE_WHITE_TITLE = style(28, 0xFFFFFF, {.filters = titleShadow(4)});
    const TextStyle STYLE_STROKE_URL = style(18, 0xFFFFFF, {.align = "center", .filters = glow(0x000000, 5, 5)});
    const TextStyle STYLE_LARGE_WHITE_BUTTON = style(24, 0xFFFFFF, {});
    const TextStyle STYLE_PAYTABLE_LINES = style(14, 0xFFFFFF, {});
    const TextStyle STYLE_STROKE_FRIENDS_INSTRUCTIONS_WHITE = style(24, 0xFFFFFF, {.filters = glow(0x000000, 4, 5)});
    const TextStyle STYLE_DOUBLE_WIN_BUTTON = style(24, 0xFFFFFF, {});
};

}  // namespace client::ui
