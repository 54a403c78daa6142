/*
 * Checks how markup becomes styled text, that is, characters and runs of formats. The reader turns
 * a result back into one line of text, so each case is a pair of strings. The second test sends
 * names through the escaping first and expects them back letter by letter.
 */
#include "platform/drawing/Markup.h"

#include <gtest/gtest.h>

#include "base/Text.h"

namespace platform::drawing {
namespace {

// Each run as its text and, in brackets, what its format says.
std::string read(std::string_view markup) {
    // The base format has size 10 and colour 0, and only what differs from it is shown, so empty
    // brackets mean plain text.
    const StyledText text = readMarkup(markup, {.size = 10, .color = 0});
    std::string shown;
    std::size_t start = 0;
    for (const StyledText::Run& run : text.runs) {
        const TextFormat& f = run.format;
        // Run lengths count whole characters and not bytes, so the text is cut in UTF-32 and
        // encoded afterwards.
        shown += base::text::encode(std::u32string_view(text.characters).substr(start, run.length)) + "[";
        if (f.bold.value_or(false)) shown += "b";
        if (f.italic.value_or(false)) shown += "i";
        if (f.underline.value_or(false)) shown += "u";
        if (f.color != 0u) shown += "c" + std::to_string(*f.color);
        if (f.size != 10.0) shown += "s" + std::to_string(int(*f.size));
        if (f.font) shown += "f" + *f.font;
        if (f.align) shown += "a" + *f.align;
        shown += "]";
        start += run.length;
    }
    return shown;
}

TEST(MarkupTest, ReadsTagsAndForgivesTheRest) {
    // A size with a sign is relative: 10 + 4 = 14. Closing an outer tag also ends the inner ones,
    // so "c" is plain after the </b>. Unknown tags vanish but their content stays, while a "<"
    // that begins no tag remains as text, and bad values leave the format as it was.
    const std::pair<std::string, std::string> cases[] = {
        {"You won <font color='#0000FF'>100</font> coins", "You won []100[c255] coins[]"},
        {"<FONT SIZE=\"+4\" face='A B'>big</FONT>", "big[s14fA B]"},
        {"<b>a<i>b</b>c", "a[b]b[bi]c[]"},
        {"a<br>b<br/>c", "a\nb\nc[]"},
        {"<p align=\"center\">a</p><p>b</p>", "a[acenter]\nb[]"},
        {"Tom & Jerry <3 1 < 2 > 0 &x; &", "Tom & Jerry <3 1 < 2 > 0 &x; &[]"},
        {"&lt;b&gt; &amp;&quot;&apos;&#233;&#xE9;&#0;", "<b> &\"'éé&#0;[]"},
        {"<player>Ann</player>", "Ann[]"},
        {"never closed <b", "never closed <b[]"},
        {"<u>still open", "still open[u]"},
        {"<font color=red size=>x</font></b>", "x[]"},
    };
    for (const auto& [markup, expected] : cases) EXPECT_EQ(read(markup), expected) << markup;
}

TEST(MarkupTest, EscapedTextShowsAsItIs) {
    for (const char* name : {"Ann <Bob> Lee", "<font size='900'>Zoë", "&lt; & &#65;", "</b>"}) {
        const StyledText shown = readMarkup("<b>" + base::text::escapeMarkup(name) + "</b>", {});
        EXPECT_EQ(base::text::encode(shown.characters), name);
        // A single run means that nothing in the name acted as a tag: an unescaped "</b>" would
        // have ended the bold.
        EXPECT_EQ(shown.runs.size(), 1u) << name;
    }
}

}  // namespace
}  // namespace platform::drawing
