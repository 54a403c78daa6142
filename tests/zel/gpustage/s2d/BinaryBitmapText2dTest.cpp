/*
 * Lays out text from a made-up bitmap font and checks where the glyphs begin. The font has no
 * texture, because positions depend on its numbers alone. Text exposes the first corner of every
 * glyph's four vertices, and textOf() gives a text whose shown measures are half of the record's:
 * letters advance by 12, full stops by 8, and lines lie 30 apart and are 20 high.
 */
#include "zel/gpustage/s2d/BinaryBitmapText2d.h"

#include <gtest/gtest.h>

#include "base/Error.h"
#include "zel/gpustage/texture/allocator/atlas/BinaryBitmapFont.h"

namespace {

using zel::gpustage::s2d::BinaryBitmapText2d;
using zel::gpustage::texture::allocator::atlas::BinaryBitmapFont;

// Shows where its glyphs begin.
struct Text : BinaryBitmapText2d {
    using BinaryBitmapText2d::BinaryBitmapText2d;

    std::vector<std::pair<int, int>> places() const {
        std::vector<std::pair<int, int>> found;
        // A glyph takes four vertices in a row, and the first of them is the corner where it
        // begins.
        for (std::size_t i = 0; i < _vertices.size(); i += 4) {
            found.emplace_back(std::lround(_vertices[i].position.x), std::lround(_vertices[i].position.y));
        }
        return found;
    }
};

using Places = std::vector<std::pair<int, int>>;

// Letters and the space are 24 wide in the record, the full stop 16; the text shows them at half that.
std::shared_ptr<Text> textOf(const std::string& text) {
    auto font = std::make_shared<BinaryBitmapFont>(nullptr, 60, 40);
    for (char letter : std::string("abcdefghijAV ")) {
        font->addChar(letter, {.boundR = 20, .boundB = 40, .uvR = 1, .uvB = 1, .advance = 24});
    }
    font->addChar('.', {.boundR = 10, .boundB = 40, .advance = 16});
    // Shown at half size, this pair takes 2 units off.
    font->addKerning('A', 'V', -4);
    auto made = base::create<Text>(font);
    made->setText(text);
    return made;
}

TEST(BinaryBitmapText2d, LaysOutOneLine) {
    EXPECT_EQ(textOf("")->getHeight(), 20);
    const auto text = textOf("AVa b\nc");
    // V stands at 12 and the a at 12 + 12 - 2 = 22. The space moves b on to 46 without a glyph of
    // its own, and the line break ends the text before c.
    EXPECT_EQ(text->places(), (Places{{0, 0}, {12, 0}, {22, 0}, {46, 0}}));
    EXPECT_EQ(text->getWidth(), 58);
    text->setGap(3);
    // The gap follows letters but not the space: from 28 the a leads to 28 + 15 = 43, and the
    // space to 43 + 12 = 55.
    EXPECT_EQ(text->places(), (Places{{0, 0}, {15, 0}, {28, 0}, {55, 0}}));
    EXPECT_EQ(text->getWidth(), 58);
}

TEST(BinaryBitmapText2d, WrapsWholeWords) {
    const auto text = textOf("abcd efgh");
    text->setMultiline(true, true, 100);
    // On one line h would stand at 96 and pass the width of 100, so the whole word goes down and
    // the space between leaves no trace.
    EXPECT_EQ(text->places(), (Places{{0, 0}, {12, 0}, {24, 0}, {36, 0}, {0, 30}, {12, 30}, {24, 30}, {36, 30}}));
    EXPECT_EQ(text->getWidth(), 108);
    EXPECT_EQ(text->getHeight(), 50);

    // Without a space the letter that passes the width ends the line.
    text->setText("abcdefghij");
    text->setMultiline(true, true, 50);
    // The e runs from 48 to 60, past the width of 50, and still stays; f opens the next line.
    EXPECT_EQ(text->places()[4], (std::pair{48, 0}));
    EXPECT_EQ(text->places()[5], (std::pair{0, 30}));

    text->setText("a\r\nb");
    // The carriage return and the line feed break the line separately, so b lands two lines down.
    EXPECT_EQ(text->places(), (Places{{0, 0}, {0, 60}}));
    text->setMultiline(true, false);
    text->setGap(5);
    text->setText("ab\nab");
    EXPECT_EQ(text->places(), (Places{{0, 0}, {17, 0}, {0, 30}, {17, 30}}));
}

TEST(BinaryBitmapText2d, FitsAndAligns) {
    const auto text = textOf("abcdefghij");
    text->setFitMode(BinaryBitmapText2d::DOT_FIT, 100);
    // Six letters take 72 and three full stops 24, together 96. A seventh letter would make 108,
    // more than the 100 allowed.
    EXPECT_EQ(text->places(), (Places{{0, 0}, {12, 0}, {24, 0}, {36, 0}, {48, 0}, {60, 0}, {72, 0}, {80, 0}, {88, 0}}));

    text->setFitMode(BinaryBitmapText2d::SCALEX_FIT, 59);  // the ink is 118 wide
    EXPECT_EQ(text->places()[2], (std::pair{12, 0}));
    EXPECT_EQ(text->getWidth(), 59);

    // The text is narrower than 200 and is not stretched, which leaves 200 - 118 = 82 to the right
    // alignment and half of that to the centred one.
    text->setFitMode(BinaryBitmapText2d::SCALEX_FIT, 200);
    text->setAlignH("right");
    EXPECT_EQ(text->places()[0], (std::pair{82, 0}));
    text->setAlignH("center");
    EXPECT_EQ(text->places()[0], (std::pair{41, 0}));
}

TEST(BinaryBitmapText2d, MissingCharactersAreErrors) {
    const auto text = textOf("ab");
    try {
        text->setText("aé");
        FAIL();
    } catch (const base::Error& error) {
        // The character is two bytes long in UTF-8, and the message must name it whole.
        EXPECT_STREQ(error.what(), "Bitmap font has no 'é' character");
    }
    EXPECT_THROW(text->setText("aé"), base::Error) << "the same text fails again";
}

TEST(BinaryBitmapText2d, AMissingGlyphLeavesWhatWasShown) {
    const auto text = textOf("abc");
    const Places before = text->places();
    // The a is known and the question mark is not, so the failure comes partway through and must
    // not leave half a layout behind.
    EXPECT_THROW(text->setText("a?"), base::Error);
    EXPECT_EQ(text->places(), before);
    EXPECT_EQ(text->getWidth(), 36);
}

}  // namespace
