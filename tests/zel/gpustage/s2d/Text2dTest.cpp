/*
 * Checks texts that are drawn into a texture as a whole and texts put together from ready glyphs.
 * The helpers make a style and a text node that already stands on the screen; the tests then
 * change the text, its fit or its group and look at the measures, the texture or the pixels.
 * Several changes take effect only with a later call or drawing, so the order of the steps
 * matters.
 */
#include "zel/gpustage/s2d/Text2d.h"

#include <gtest/gtest.h>

#include "base/Error.h"
#include "platform/drawing/Faces.h"
#include "platform/drawing/TextField.h"
#include "support/Screen.h"
#include "zel/font/FontItem.h"
#include "zel/gpustage/s2d/BitmapText2d.h"
#include "zel/gpustage/texture/CoreTexture.h"
#include "zel/gpustage/texture/bitmaptext/BitmapTextData.h"
#include "zel/gpustage/texture/source/TextureSourceI.h"
#include "zel/ui/text/TextStyle.h"

namespace {

using platform::drawing::Bitmap;
using platform::drawing::DropShadowFilter;
using platform::drawing::FilterList;
using platform::drawing::GlowFilter;
using zel::gpustage::s2d::BitmapText2d;
using zel::gpustage::s2d::Text2d;
using zel::gpustage::texture::bitmaptext::BitmapTextData;
using zel::gpustage::texture::source::TextureSourceI;
using zel::ui::text::TextStyle;

TextStyle styleOf(const std::string& font, double size, FilterList filters = {}) {
    // The fonts must be known before a style asks for one of them by name.
    platform::drawing::addFaces();
    return TextStyle(std::make_shared<zel::font::FontItem>(font), size, 0xFFFFFF, std::move(filters));
}

std::shared_ptr<Text2d> textIn(support::Screen& screen, const TextStyle& style, const std::string& text) {
    auto made = base::create<Text2d>(screen.group);
    // Format and filters come before the text, so that it is first set in its final look.
    made->setFormat(style.getFormat(), style.getFont()->isDeviceFont());
    made->setFilter(*style.getFilters());
    made->setText(text);
    screen.root().addChild(made);
    return made;
}

TEST(Text2d, FitsItsWidth) {
    support::Screen screen;
    const auto text = textIn(screen, styleOf("Quicksand", 20), "");
    // An empty text takes no texture at all.
    EXPECT_EQ(text->getTexture(), nullptr);
    text->setText("Free spins for everybody");
    // The natural size, before any fitting; the checks below are fractions of it.
    const double width = text->getTextWidth();
    const double height = text->getTextHeight();

    text->setFitMode(Text2d::SCALE_FIT, width / 2);
    EXPECT_EQ(text->getTextWidth(), width) << "seen only at the next rendering";
    // The same text again, yet setting it is enough to apply the new mode without a drawing.
    text->setText("Free spins for everybody");
    EXPECT_EQ(text->getWidth(), width / 2);
    // SCALE_FIT shrinks both ways, so half the width means half the height.
    EXPECT_EQ(text->getTextHeight(), height / 2);
    // There is room to spare now, and a text is not stretched to fill it: the scale goes back to
    // 1.
    text->updateFitWidth(width + 1);
    EXPECT_EQ(text->getDownScaleX(), 1);

    text->setFitMode(Text2d::SCALEX_FIT, width / 4);
    // Changing the colour also applies the pending mode. SCALEX_FIT narrows the text to a quarter
    // and leaves the height alone.
    text->setTextColor(0xFF0000);
    EXPECT_EQ(text->getDownScaleX(), 0.25);
    EXPECT_EQ(text->getTextHeight(), height);

    text->setFitMode(Text2d::DOT_FIT, width / 2);
    text->setMultiline(true, true, width);
    // DOT_FIT shortens the text itself instead of scaling it, so the field holds fewer letters and
    // ends in dots.
    EXPECT_LT(text->getTextField().textWidth(), width / 2);
    EXPECT_TRUE(text->getTextField().text().ends_with("..."));
}

TEST(Text2d, IsPackedWithOthersUntilItChangesOnTheScreen) {
    support::Screen screen;
    const auto text = textIn(screen, styleOf("Quicksand", 20), "Free spins");
    const auto hint = [&] { return text->getTexture()->getSource()->getUsageHint(); };
    // Not drawn yet, so a change still counts as setting the text up.
    text->setText("More free spins");
    EXPECT_EQ(hint(), 0u);
    screen.shoot();
    // Once it has been on the screen, a change marks its source as one that will change again.
    text->setText("The last free spin");
    EXPECT_EQ(hint(), TextureSourceI::DYNAMIC);
}

// What the GPU shows is what the text field would draw right there, pixel by pixel.
TEST(Text2d, IsCrispAtEveryScale) {
    for (const double scale : {1.0, 1.6, 2.13}) {
        support::Screen screen(400, 80, scale);
        const auto text = textIn(screen, styleOf("Quicksand", 16), "Jackpot 1,234 Été");
        // In screen pixels this is (6.4, 8.6) at any scale. The text should settle on whole
        // pixels, (6, 9), which is where the reference is drawn.
        text->setPosition(6.4 / scale, 8.6 / scale);  // between two pixels
        const auto shown = screen.shoot();
        Bitmap wanted(400, 80);
        // The same opaque black as behind the text on the screen, so that soft edges mix alike.
        wanted.fillRect(wanted.rectangle(), 0xFF000000);
        wanted.draw(text->getTextField(), {.matrix = {scale, 0, 0, scale, 6, 9}});
        int worst = 0;
        for (int i = 0; i < 400 * 80; ++i) {
            // White on black has equal colour parts, so comparing the lowest one is enough.
            worst = std::max(worst, std::abs(int(shown->pixels()[i] & 255) - int(wanted.pixels()[i] & 255)));
        }
        EXPECT_LE(worst, 24) << scale;
    }
}

TEST(BitmapText2d, LaysOutGlyphs) {
    support::Screen screen;
    TextStyle style = styleOf("Quicksand", 24);
    // Sets the step from one line to the next, which is the 30 in the height below.
    style.getFormat().leading = 30;
    const auto data = std::make_shared<BitmapTextData>(screen.group, style, "ABC 1");
    const auto text = base::create<BitmapText2d>(data);
    text->setText("AB\nC");
    const double a = data->getChar('A')->charWidth;
    // The widest line counts, and that is the first one with its two letters.
    EXPECT_DOUBLE_EQ(text->getWidth(), a + data->getChar('B')->charWidth);
    EXPECT_DOUBLE_EQ(text->getHeight(), 30 + data->getChar('C')->charHeight);
    try {
        // The data was made for the characters of "ABC 1", so this one is missing and must be
        // named in the error.
        text->setText("A€");
        FAIL();
    } catch (const base::Error& error) {
        EXPECT_STREQ(error.what(), "Bitmap font has no '€' character");
    }
    // The refused text leaves the node usable.
    text->setText("");
    EXPECT_EQ(text->getWidth(), 0);
}

TEST(Text2d, SheetOfStyles) {
    support::Screen screen(760, 430, 1);
    const FilterList outlined{GlowFilter{.color = 0x3A0A5E, .blurX = 4, .blurY = 4, .strength = 10, .quality = 2},
                              DropShadowFilter{.distance = 3, .angle = 90, .alpha = 0.7, .quality = 2}};
    const FilterList glowing{GlowFilter{.color = 0xFFC400, .blurX = 14, .blurY = 14, .strength = 2, .quality = 3}};
    double y = 4;
    for (const auto& [font, size] : {std::pair("Lobster", 44.0), std::pair("Quicksand", 26.0), std::pair("Slab", 18.0),
                                     std::pair("Quicksand", 12.0)}) {
        textIn(screen, styleOf(font, size, outlined), "Tom & Jerry won 1,234 Été Ωμέγα Жар")->setPosition(8, y);
        // Steps by one and a half times the font size plus 4. The eight rows take 332 pixels from
        // y = 4, so the digits start at 336 of 430.
        y += size * 1.5 + 4;
        textIn(screen, styleOf(font, size, glowing), "Tom & Jerry won 1,234 Été Ωμέγα Жар")->setPosition(8, y);
        y += size * 1.5 + 4;
    }
    // Holds the ten digits and the comma, which is all that the number below needs.
    const auto data =
        std::make_shared<BitmapTextData>(screen.group, styleOf("Leckerli", 40, outlined), "0123456789,",
                                         FilterList{GlowFilter{.color = 0xFF2090, .blurX = 12, .blurY = 12}});
    const auto digits = base::create<BitmapText2d>(data);
    digits->setText("9,876,543,210");
    digits->setPosition(8, y);
    screen.root().addChild(digits);
    const auto shown = screen.shoot("text-styles");
    // A rough check that the letters are there and stay pure white inside their outlines and
    // glows.
    EXPECT_GT(std::count_if(shown->begin(), shown->end(), [](std::uint32_t p) { return (p & 0xFFFFFF) == 0xFFFFFF; }),
              3000);
}

TEST(Text2d, ATextWhoseGroupWasDestroyedTakesNoTexture) {
    support::Screen screen;
    auto text = textIn(screen, styleOf("_sans", 20), "before");
    screen.shoot();
    // Emptying the screen's pointer first keeps the screen from using the destroyed group again,
    // while the text still has to cope with having lost it.
    std::exchange(screen.group, nullptr)->destroy();
    screen.shoot();
    // Would normally call for a new texture. With the group gone none may be made, or it would
    // turn up in the list of leaks.
    text->setText("after");
    screen.shoot();
    EXPECT_EQ(screen.textures->getDebugInfo()["leakedBaseTextureList"].size(), 0u);
    // Gives up the test's reference together with the place on the screen, so the text can go; its
    // end must not leave a texture behind either.
    std::exchange(text, nullptr)->removeSelf();
    EXPECT_EQ(screen.textures->getDebugInfo()["leakedBaseTextureList"].size(), 0u);
}

}  // namespace
