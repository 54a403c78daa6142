/*
 * Checks each filter by its colour at one telling point, then that clipping does not change a
 * filter's result, and that senseless numbers do no harm. One table of cases serves the first two
 * tests, and all three draw the same badge. The first test puts the badges on one sheet over a
 * plain background, which the expected colours include; the second draws on empty bitmaps and
 * compares them with each other.
 */
#include "platform/drawing/Filter.h"

#include <gtest/gtest.h>

#include "platform/drawing/DisplayContainer.h"
#include "platform/drawing/Shape.h"
#include "support/Shots.h"

namespace platform::drawing {
namespace {

// A rounded box of 80 by 60 with a gradient from top to bottom and a plain circle around its
// centre (40, 30). The points in the table rely on these measures.
std::shared_ptr<Shape> badge() {
    auto shape = base::create<Shape>();
    shape->fillLinear({{0xFFE066, 1, 0}, {0xE07B00, 1, 1}}, {0, 0}, {0, 60});
    shape->drawRoundRect({0, 0, 80, 60}, 14);
    shape->fill(0x7A1FA2);
    shape->drawCircle({40, 30}, 16);
    return shape;
}

struct Case {
    std::string what;
    FilterList filters;
    base::geom::Point place;  // from the badge's top-left corner
    // The colour after blending with the sheet's background 0xFF8899AA. Where a case expects that
    // very value, nothing may have been drawn there.
    std::uint32_t color;
};

std::vector<Case> cases() {
    // Some values can be worked out. The half-transparent black shadow halves the background: 0x88
    // becomes 0x44. The grey of the circle 0x7A1FA2 is .3 * 122 + .6 * 31 + .1 * 162 = 71, which
    // is 0x47. In the last case the filters run in order, so the shadow is that of the badge with
    // its outline and reaches farther down than the badge's own would.
    return {
        {"nothing", {}, {-2, 30}, 0xFF8899AA},
        {"blur", {BlurFilter{6, 6, 3}}, {0, 30}, 0xFFC2A467},
        {"blur to the sides", {BlurFilter{20, 1, 1}}, {40, -1}, 0xFF8899AA},
        {"glow", {GlowFilter{.color = 0x00AAFF, .blurX = 16, .blurY = 16, .quality = 3}}, {-3, 30}, 0xFF1EA7EF},
        {"outline",
         {GlowFilter{.color = 0x301000, .blurX = 4, .blurY = 4, .strength = 10, .quality = 2}},
         {-2, 30},
         0xFF301000},
        {"inner glow",
         {GlowFilter{.color = 0xFF0000, .blurX = 16, .blurY = 16, .quality = 3, .inner = true}},
         {1, 30},
         0xFFFD1807},
        {"knocked out glow",
         {GlowFilter{.color = 0xFF0000, .blurX = 16, .blurY = 16, .quality = 3, .knockout = true}},
         {40, 30},
         0xFF8899AA},
        {"shadow",
         {DropShadowFilter{.distance = 8, .alpha = 0.5, .blurX = 4, .blurY = 4, .quality = 3}},
         {82, 40},
         0xFF444D55},
        {"shadow from below",
         {DropShadowFilter{.distance = 8, .angle = 270, .blurX = 2, .blurY = 2}},
         {40, -4},
         0xFF000000},
        {"inner shadow",
         {DropShadowFilter{.distance = 6, .angle = 0, .blurX = 2, .blurY = 2, .inner = true}},
         {2, 30},
         0xFF000000},
        {"shadow alone",
         {DropShadowFilter{.distance = 8, .color = 0x0000FF, .blurX = 6, .blurY = 6, .hideObject = true}},
         {40, 30},
         0xFF0000FF},
        {"bevel", {BevelFilter{.distance = 4, .blurX = 5, .blurY = 5, .quality = 3}}, {40, 1}, 0xFFFFF3C9},
        {"bevel in the shade",
         {BevelFilter{.distance = 4, .blurX = 5, .blurY = 5, .quality = 3}},
         {40, 58},
         0xFF4E2B01},
        {"outer bevel",
         {BevelFilter{.distance = 4, .blurX = 5, .blurY = 5, .quality = 3, .type = "outer"}},
         {40, 61},
         0xFF2F353B},
        {"gradient glow",
         {GradientGlowFilter{.distance = 0,
                             .colors = {0xFFFF00, 0xFF0000, 0x0000FF},
                             .alphas = {0, 1, 1},
                             .ratios = {0, 80, 255},
                             .blurX = 20,
                             .blurY = 20,
                             .strength = 2,
                             .quality = 3,
                             .type = "outer"}},
         {-1, 30},
         0xFF1300EC},
        {"gradient bevel",
         {GradientBevelFilter{{.distance = 5,
                               .colors = {0x002080, 0x000000, 0xFFFFFF},
                               .alphas = {1, 0, 1},
                               .ratios = {0, 128, 255},
                               .blurX = 5,
                               .blurY = 5,
                               .quality = 3}}},
         {40, 59},
         0xFF272F6A},
        {"grey",
         {ColorMatrixFilter{{.3, .6, .1, 0, 0, .3, .6, .1, 0, 0, .3, .6, .1, 0, 0, 0, 0, 0, 1, 0}}},
         {40, 30},
         0xFF474747},
        {"shadow of an outline",
         {GlowFilter{.color = 0xFFFFFF, .blurX = 5, .blurY = 5, .strength = 10, .quality = 2},
          DropShadowFilter{.distance = 6, .angle = 90, .blurX = 2, .blurY = 2}},
         {40, 67},
         0xFF000000},
    };
}

// The largest difference in any of the four bytes, alpha included. A sum would let many tiny
// differences look like one big one.
int farthest(std::uint32_t a, std::uint32_t b) {
    int most = 0;
    for (int shift = 0; shift < 32; shift += 8) {
        most = std::max(most, std::abs(int(a >> shift & 0xFF) - int(b >> shift & 0xFF)));
    }
    return most;
}

TEST(FilterTest, DrawsEachOne) {
    const std::vector<Case> all = cases();
    // Five columns and four rows of cells give room for 20 cases; with more, the sheet must grow,
    // or the reading below would leave it.
    Bitmap sheet(5 * 130, 4 * 110);
    sheet.fillRect(sheet.rectangle(), 0xFF8899AA);
    auto badges = base::create<DisplayContainer>();
    for (std::size_t i = 0; i < all.size(); ++i) {
        auto one = badge();
        // A margin of 25 on each side fills the cell: 25 + 80 + 25 = 130 across and 25 + 60 + 25 =
        // 110 down. Case 7 sits in column 2 of row 1, at (285, 135).
        one->x = 25 + 130 * double(i % 5);
        one->y = 25 + 110 * double(i / 5);
        one->filters = all[i].filters;
        badges->addChild(one);
    }
    sheet.draw(*badges, {});
    support::saveShot(sheet, "filters");
    for (std::size_t i = 0; i < all.size(); ++i) {
        const DisplayObject& one = *badges->childAt(i);
        // The place is relative to the badge, so for case 7, the shadow at (82, 40), the pixel
        // read is (367, 175).
        const std::uint32_t drawn = sheet.row(int(one.y + all[i].place.y))[int(one.x + all[i].place.x)];
        // Up to 8 steps of difference are allowed for rounding in blur and blending.
        EXPECT_LE(farthest(drawn, all[i].color), 8) << all[i].what << " " << std::hex << drawn;
    }
}

// The view cuts what is drawn, never what the filters see.
TEST(FilterTest, LooksTheSameThroughAnyClip) {
    for (const Case& one : cases()) {
        const auto shape = badge();
        shape->filters = one.filters;
        Bitmap whole(140, 120);
        // Moved by 30 both ways, the badge has 30 free pixels on each side for what a filter draws
        // beyond its edge.
        whole.draw(*shape, {.matrix = {1, 0, 0, 1, 30, 30}});
        Bitmap pieces(140, 120);
        for (int x = 0; x < 140; x += 35) {
            for (int y = 0; y < 120; y += 24) {
                // Four by five tiles cover the bitmap without overlap, and their borders cut
                // through the badge. A filter that saw only its tile would leave seams there.
                pieces.draw(*shape, {.matrix = {1, 0, 0, 1, 30, 30}, .clip = {{double(x), double(y), 35, 24}}});
            }
        }
        int most = 0;
        for (int i = 0; i < 140 * 120; ++i) most = std::max(most, farthest(whole.pixels()[i], pieces.pixels()[i]));
        EXPECT_LE(most, 16) << one.what;  // round corners come out a little different
    }
}

// Nothing is compared: the test passes if drawing comes to an end without a crash or an error.
// Besides the wild numbers it gives a negative and a huge quality, ratios outside 0 to 255, fewer
// alphas than colours and a colour matrix with only two entries.
TEST(FilterTest, BearsAnyNumbers) {
    const double wild[] = {std::nan(""), INFINITY, -INFINITY, 1e300, -5};
    for (const double number : wild) {
        const auto shape = badge();
        shape->filters = {GlowFilter{.blurX = number, .blurY = number, .strength = number, .quality = 2},
                          DropShadowFilter{.distance = number, .angle = number, .alpha = number, .quality = -4},
                          GradientBevelFilter{{.colors = {1, 2}, .alphas = {number}, .ratios = {-7, 900}}},
                          BlurFilter{2, 2, 1000}, ColorMatrixFilter{{number, number}}};
        Bitmap bitmap(20, 20);
        bitmap.draw(*shape, {});
    }
}

}  // namespace
}  // namespace platform::drawing
