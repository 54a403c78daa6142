/*
 * Renders text and single glyphs into bitmaps laid out like a page, and adds up the alpha that
 * lands inside the picture and in its padding. Much alpha in the padding means that the measured
 * size is too small and neighbours on a real page would be touched. The last test checks how a
 * text is shortened to a width, which changes the field itself.
 */
#include "zel/gpustage/texture/source/TextSource.h"

#include <gtest/gtest.h>

#include "platform/drawing/Bitmap.h"
#include "platform/drawing/Faces.h"
#include "platform/drawing/TextField.h"
#include "zel/gpustage/texture/bitmaptext/BitmapTextSource.h"

namespace {

using base::geom::Rectangle;
using platform::drawing::Bitmap;
using platform::drawing::GlowFilter;
using platform::drawing::TextField;
using zel::gpustage::texture::bitmaptext::BitmapTextSource;
using zel::gpustage::texture::source::RenderSourceI;
using zel::gpustage::texture::source::TextSource;

constexpr int PADDING = 2;

// The faces are added before the format names one of them. The field grows with its text.
std::shared_ptr<TextField> fieldIn(const std::string& font, const std::string& text) {
    platform::drawing::addFaces();
    auto field = base::create<TextField>();
    field->setEmbedded(true);
    field->setAutoSize("left");
    field->setDefaultFormat({.font = font, .size = 30, .color = 0xFFFFFF});
    field->setText(text);
    return field;
}

// As an allocator does it: the page is as large as the texture with its padding. `spilt` is what falls into that.
struct Page {
    Page(RenderSourceI& source, double scale, bool rotated = false)
        : bitmap(int(std::ceil((rotated ? source.getHeight() : source.getWidth()) * scale)) + 2 * PADDING,
                 int(std::ceil((rotated ? source.getWidth() : source.getHeight()) * scale)) + 2 * PADDING) {
        source.render(bitmap, bitmap.rectangle(), PADDING, scale, rotated);
        const Rectangle inside = bitmap.rectangle().inflated(-PADDING, -PADDING);
        // A pixel is judged by its centre, so none lies on the border: with a padding of 2, column
        // 1 (1.5) is spilt and column 2 (2.5) is shown.
        for (int y = 0; y < bitmap.height(); ++y) {
            for (int x = 0; x < bitmap.width(); ++x) {
                const int alpha = int(bitmap.row(y)[x] >> 24);
                (inside.contains({x + 0.5, y + 0.5}) ? shown : spilt) += alpha;
            }
        }
    }

    Bitmap bitmap;
    int shown = 0;
    int spilt = 0;
};

TEST(TextSource, NothingOfATextIsCutOff) {
    for (const char* font : {"Lobster", "Leckerli", "Quicksand"}) {
        // Letters that reach beyond their own advance, an accent on a capital and a descender; the
        // glow then widens the outline on all sides.
        const auto field = fieldIn(font, "fjÉgf");
        field->filters = {GlowFilter{.color = 0, .blurX = 4, .blurY = 4, .strength = 10}};
        TextSource source(field, false);
        for (double scale : {0.75, 1.0, 2.5}) {
            const Page page(source, scale);
            const Page onItsSide(source, scale, true);
            EXPECT_GT(page.shown, 0);
            // A fifth of a percent is allowed for faint edges: of 50,000 shown, fewer than 100 may
            // be spilt.
            EXPECT_LT(page.spilt, page.shown / 500) << font << scale;
            EXPECT_NEAR(onItsSide.shown, page.shown, page.shown * 0.03);
        }
    }
}

TEST(TextSource, NothingOfAGlyphIsCutOff) {
    for (const char* font : {"Lobster", "Leckerli", "Quicksand"}) {
        const auto field = fieldIn(font, "");
        for (char32_t character : U"fJ7,QÉ") {
            // The loop runs over the array of the literal, so it also meets the terminating zero.
            if (character == 0) continue;
            for (const double blur : {0.0, 4.0}) {
                platform::drawing::FilterList filters;
                if (blur > 0) filters = {GlowFilter{.color = 0, .blurX = blur, .blurY = blur, .strength = 10}};
                BitmapTextSource source(field, character, filters);
                const int alone = Page(source, 1).shown;
                // Sources share one field, so making another must not change what the first one
                // renders.
                const BitmapTextSource other(field, U'M', {});  // in the same field
                EXPECT_EQ(Page(source, 1).shown, alone);
                for (double scale : {0.75, 1.0, 2.0, 3.0}) {
                    const Page page(source, scale);
                    EXPECT_GT(page.shown, 0);
                    // The division is in integers, so for a tiny glyph the limit can be 0; "at
                    // most" still lets a clean one pass.
                    EXPECT_LE(page.spilt, page.shown / 500) << font << " " << int(character) << " " << scale;
                }
            }
        }
    }
}

TEST(TextSource, CutsWithDots) {
    const auto field = fieldIn("Quicksand", "Été à la plage");
    TextSource whole(field, false, 1000);
    EXPECT_EQ(field->text(), "Été à la plage");
    // Measured while the field holds the whole text. Counted in characters, index 8 is the space
    // after "la". The dots have to fit in as well, so "la" goes, and so does the space before the
    // dots.
    const double eighth = field->characterBounds(8)->x + 1;
    TextSource cut(field, false, eighth);
    EXPECT_EQ(field->text(), "Été à...");
    // The two share a field that has been cut since, so the first source has to keep its own
    // width.
    EXPECT_LT(cut.getWidth(), whole.getWidth());
    TextSource tiny(field, false, 5);
    // The dots stay even where there is no room for them.
    EXPECT_EQ(field->text(), "...");
}

}  // namespace
