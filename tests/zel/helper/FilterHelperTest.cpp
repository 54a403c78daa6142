/*
 * Checks how filters on a display tree are scaled, restored, removed and written out as code, and
 * how much room they need around a picture. Scaling hands back the data that restoring needs, so a
 * caller has to keep it between the two calls. The bounds are worked out filter by filter, each
 * starting from the rectangle the one before it left.
 */
#include "zel/helper/FilterHelper.h"

#include <gtest/gtest.h>

#include "base/Error.h"
#include "platform/drawing/DisplayContainer.h"
#include "zel/helper/BitmapHelper.h"

namespace zel::helper {
namespace {

using base::geom::Rectangle;
using namespace platform::drawing;

TEST(FilterHelperTest, ScalesATreeAndRestoresIt) {
    auto tree = base::create<DisplayContainer>();
    auto child = base::create<DisplayContainer>();
    tree->addChild(child);
    tree->filters = {GlowFilter{.blurX = 4, .blurY = 6, .strength = 3}, ColorMatrixFilter{}};
    child->filters = {GradientBevelFilter{{.distance = 2, .angle = 30, .blurX = 1, .blurY = 2}}};
    const FilterList before = tree->filters;

    // Distances and blurs are lengths and double, down to the child's filters; strength and angle
    // stay. A ColorMatrixFilter has nothing to scale and passes through unchanged.
    const auto restoreData = FilterHelper::scaleFilters(*tree, 2);
    EXPECT_EQ(tree->filters, (FilterList{GlowFilter{.blurX = 8, .blurY = 12, .strength = 3}, ColorMatrixFilter{}}));
    EXPECT_EQ(child->filters, (FilterList{GradientBevelFilter{{.distance = 4, .angle = 30, .blurX = 2, .blurY = 4}}}));
    FilterHelper::restoreFilters(restoreData);
    EXPECT_EQ(tree->filters, before);
    FilterHelper::removeFilters(*tree);
    EXPECT_TRUE(tree->filters.empty() && child->filters.empty());
}

TEST(FilterHelperTest, WritesFiltersAsCode) {
    const GradientBevelFilter gradient{{.colors = {0xFF, 0}, .alphas = {0.5, 1}, .ratios = {0, 255}}};
    // Colors are written in hex without leading zeros, so 0 becomes 0x0. Values not set below,
    // such as the blur of 6, are the filters' defaults.
    const std::vector<std::string> expected{
        "new GlowFilter(0xff00a, 0.25, 6, 6, 2, 1, true, false)",
        "new GradientBevelFilter(4, 45, [0xff, 0x0], [0.5, 1], [0, 255], 4, 4, 1, 1, \"inner\", false)",
    };
    EXPECT_EQ(FilterHelper::filtersToCode({GlowFilter{.color = 0xFF00A, .alpha = 0.25, .inner = true}, gradient}),
              expected);
    EXPECT_THROW(FilterHelper::filtersToCode({ColorMatrixFilter{}}), base::Error);
    EXPECT_THROW(FilterHelper::filtersToCode({GradientGlowFilter{}}), base::Error);
}

TEST(BitmapHelperTest, FindsTheRoomForFilters) {
    const Rectangle bounds{0, 0, 100, 50};
    const DropShadowFilter shadow{.distance = 4, .angle = 0, .blurX = 2, .blurY = 2};
    const GlowFilter glow{.blurX = 8, .blurY = 8};
    EXPECT_EQ(BitmapHelper::calcFilterBounds({}), Rectangle{});
    EXPECT_EQ(BitmapHelper::calcFilterBounds({glow}, bounds), (Rectangle{-8, -8, 116, 66}));
    // The shadow alone would span 0 + 4 - 2 = 2 to 100 + 4 + 2 = 106, but the picture itself still
    // counts, so the left edge stays at 0.
    EXPECT_EQ(BitmapHelper::calcFilterBounds({shadow}, bounds), (Rectangle{0, -2, 106, 54}));
    // The glow gives -8 to 108 across; the shadow then reaches 108 + 4 + 2 = 114, which makes the
    // width 122. The default bevel adds nothing.
    EXPECT_EQ(BitmapHelper::calcFilterBounds({glow, shadow, BevelFilter{}}, bounds), (Rectangle{-8, -10, 122, 70}));
}

}  // namespace
}  // namespace zel::helper
