/*
 * Lays out and draws text in several faces and checks lines, widths, character boxes and painted
 * pixels. The fixture registers the faces before a test names one, and gives each test a field
 * that sizes itself to its text. Widths are mostly compared with one another rather than with
 * fixed numbers, so the tests don't hang on the exact measures of a face. The last test also saves
 * a picture of the faces to look at.
 */
#include "platform/drawing/TextField.h"

#include <fstream>

#include <gtest/gtest.h>

#include "base/Text.h"
#include "platform/drawing/Bitmap.h"
#include "platform/drawing/Faces.h"
#include "support/Shots.h"

namespace platform::drawing {
namespace {

class TextFieldTest : public testing::Test {
protected:
    void SetUp() override {
        addFaces();
        field->setEmbedded(true);
        field->setAutoSize("left");
        field->setDefaultFormat({.font = "Quicksand", .size = 20, .color = 0xFFFFFF});
    }

    double widthIn(const std::string& font, const std::string& text) {
        field->setDefaultFormat({.font = font});
        field->setText(text);
        return field->textWidth();
    }

    std::vector<std::string> linesOf(const std::string& text) {
        field->setText(text);
        std::vector<std::string> shown;
        for (const auto& line : field->lines()) shown.push_back(base::text::cut(text, line.first, line.length));
        return shown;
    }

    std::shared_ptr<TextField> field = base::create<TextField>();
};

TEST_F(TextFieldTest, EveryFaceIsFoundUnderItsOwnName) {
    const double plain = widthIn(Fonts::PLAIN, "Balance 123");
    EXPECT_NE(widthIn("Quicksand", "Balance 123"), plain);
    EXPECT_NE(widthIn("Lobster", "Balance 123"), widthIn("Leckerli", "Balance 123"));
    // A name that was never added falls back to the plain face instead of failing.
    EXPECT_EQ(widthIn("Nobody", "Balance 123"), plain);
    // A character that the face lacks comes from the plain one.
    EXPECT_EQ(widthIn("Lobster", "Ωδ"), widthIn(Fonts::PLAIN, "Ωδ"));
    // Without embedding, the added faces are passed over even when their name is right.
    field->setEmbedded(false);
    EXPECT_EQ(widthIn("Lobster", "Balance 123"), plain);
}

TEST_F(TextFieldTest, DamagedFacesAreRefused) {
    std::ifstream whole(FACES + "truetype/quicksand/Quicksand-Bold.ttf", std::ios::binary);
    const std::string bytes((std::istreambuf_iterator<char>(whole)), {});
    // Nothing at all, a mere beginning and half a file: each must be refused when it is added, not
    // when a letter is first drawn.
    for (std::size_t length : {std::size_t(0), std::size_t(300), bytes.size() / 2}) {
        EXPECT_FALSE(Fonts::addBytes("Cut", bytes.substr(0, length))) << length;
    }
    EXPECT_FALSE(Fonts::has("Cut"));
    EXPECT_TRUE(Fonts::has("Quicksand"));
}

TEST_F(TextFieldTest, WrapsAndBreaksLines) {
    // A field of a single line keeps the break as a character within its only line.
    EXPECT_EQ(linesOf("one\ntwo"), (std::vector<std::string>{"one\ntwo"}));
    field->setMultiline(true);
    // A carriage return and line feed together make one break, and two breaks in a row leave an
    // empty line between them.
    EXPECT_EQ(linesOf("one\ntwo\r\n\nend"), (std::vector<std::string>{"one", "two", "", "end"}));

    field->setWordWrap(true);
    EXPECT_EQ(linesOf("no width was ever set").size(), 1u);
    field->setWidth(110);
    // The space at which a line wraps stays at the end of that line, so the pieces joined together
    // give the whole text again.
    EXPECT_EQ(linesOf("Free spins for you"), (std::vector<std::string>{"Free spins ", "for you"}));
    // The word has 29 letters; shorter lines show that it was broken within, since it has no space
    // to wrap at.
    for (const std::string& line : linesOf("Unbreakablelongwordwithoutend")) EXPECT_LT(line.size(), 29u);
    EXPECT_LE(field->textWidth(), 106);
    // Narrower than any letter; an accent of its own stays with its letter.
    field->setWidth(1);
    EXPECT_EQ(linesOf("o e\u0301a"), (std::vector<std::string>{"o ", "e\u0301", "a"}));
}

TEST_F(TextFieldTest, LeadingMarginsAndAlignmentPlaceTheLines) {
    field->setMultiline(true);
    field->setDefaultFormat({.align = "right", .leftMargin = 2, .rightMargin = 1, .leading = -3});
    field->setText("a longer line\nshort");
    const auto& lines = field->lines();
    EXPECT_DOUBLE_EQ(lines[1].y, lines[0].ascent + lines[0].descent - 3);
    EXPECT_NEAR(lines[1].x + lines[1].width, lines[0].x + lines[0].width, 0.01);
    // The 3 is the left margin of 2 and the right one of 1, which textWidth leaves out.
    EXPECT_EQ(field->width(), std::ceil(field->textWidth() + 3 + 2 * TextField::GUTTER));

    const double before = field->textWidth();
    field->applyFormat({.letterSpacing = 2});
    // The longer line has 13 characters, so it grows by 26; the tolerance of 2.01 leaves open
    // whether the last one is followed by spacing too.
    EXPECT_NEAR(field->textWidth(), before + 2 * 13, 2.01);
}

TEST_F(TextFieldTest, MeasuresCharacters) {
    field->setText("Hélène");
    double x = TextField::GUTTER;
    // Positions count characters, not bytes: é and è take two bytes each in UTF-8, yet there are
    // six boxes, each starting where the one before ends.
    for (std::size_t i = 0; i < 6; ++i) {
        const auto box = field->characterBounds(i);
        ASSERT_TRUE(box);
        EXPECT_NEAR(box->x, x, 0.01);
        EXPECT_EQ(field->characterAt({box->x + box->width / 2, 2}), i);
        x = box->right();
    }
    EXPECT_EQ(field->characterAt({x + 1, 2}), std::nullopt);
    EXPECT_EQ(field->characterBounds(6), std::nullopt);
}

TEST_F(TextFieldTest, KeepsItsProportionsAtEverySize) {
    field->setText("Jackpot 1,234,567");
    const double width = field->textWidth();
    for (double size : {7.0, 11.0, 33.0, 200.0}) {
        field->applyFormat({.size = size});
        // The width was measured at size 20, so size 7 must give 0.35 of it; advances rounded to
        // whole pixels would miss the tolerance of a thousandth.
        EXPECT_NEAR(field->textWidth(), width * size / 20, 0.001 * width * size / 20);
    }
}

// Letters swing out of their boxes in these faces: bounds that are too small would cut them off in a texture.
TEST_F(TextFieldTest, EverythingDrawnLiesInItsBounds) {
    Bitmap sheet(760, 420);
    sheet.fillRect(sheet.rectangle(), 0xFF3A1E5C);
    double y = 4;
    for (const char* font : {"Quicksand", "Lobster", "Leckerli", "Slab", Fonts::PLAIN}) {
        field->setDefaultFormat({.font = font, .size = 46});
        field->setMarkup("fjÖrdJ Été Ωμέγα <i>Жар Qg</i>");
        const base::geom::Rectangle bounds = field->bounds();
        Bitmap one(900, 200);
        // Drawn 50 pixels in from the corner, so that what swings out to the left or above still
        // lands on the bitmap and is seen.
        one.draw(*field, {.matrix = {1, 0, 0, 1, 50, 50}});
        int painted = 0;
        for (int row = 0; row < one.height(); ++row) {
            for (int column = 0; column < one.width(); ++column) {
                if (one.row(row)[column] >> 24 == 0) continue;
                ++painted;
                // The centre of the pixel, moved back by those 50, is compared in the field's own
                // coordinates; one pixel more on each side allows for smoothed edges.
                const bool isInside = bounds.inflated(1, 1).contains({column + 0.5 - 50, row + 0.5 - 50});
                ASSERT_TRUE(isInside) << font << " " << column - 50 << " " << row - 50;
            }
        }
        // An empty drawing would pass the loop above, so enough pixels must have been painted.
        EXPECT_GT(painted, 3000) << font;
        field->filters = {GlowFilter{.color = 0x000000, .blurX = 4, .blurY = 4, .strength = 10}};
        sheet.draw(*field, {.matrix = {1, 0, 0, 1, 10, y}});
        // The glow is only for the sheet; left on, it would paint outside the bounds that the next
        // face is checked against.
        field->filters = {};
        y += 82;
    }
    support::saveShot(sheet, "text-faces");
}

}  // namespace
}  // namespace platform::drawing
