#include "platform/drawing/Filter.h"

#include <gtest/gtest.h>

#include "platform/drawing/DisplayContainer.h"
#include "platform/drawing/Shape.h"
#include "platform/drawing/Shots.h"

namespace platform::drawing {
namespace {

std::shared_ptr<Shape> badge() {
    auto shape = base::create<Shape>();
    shape->fillLinear({{0xFFE066, 1, 0}, {0xE07B00, 1, 1}}, {0, 0}, {0, 60});
    shape->drawRoundRect({0, 0, 80, 60}, 14);
    shape->fill(0x7A1FA2);
    shape->drawCircle({40, 30}, 16);
    return shape;
}

TEST(FilterTest, SheetOfAll) {
    const std::vector<FilterList> lists{
        {},
        {BlurFilter{6, 6, 3}},
        {BlurFilter{20, 1, 1}},
        {GlowFilter{.color = 0x00AAFF, .blurX = 16, .blurY = 16, .strength = 2, .quality = 3}},
        {GlowFilter{.color = 0x301000, .blurX = 4, .blurY = 4, .strength = 10, .quality = 2}},
        {GlowFilter{.color = 0xFF0000, .blurX = 16, .blurY = 16, .strength = 2, .quality = 3, .inner = true}},
        {GlowFilter{.color = 0xFF0000, .blurX = 16, .blurY = 16, .quality = 3, .knockout = true}},
        {DropShadowFilter{.distance = 8, .alpha = 0.6, .blurX = 8, .blurY = 8, .quality = 3}},
        {DropShadowFilter{.distance = 6, .blurX = 6, .blurY = 6, .quality = 2, .inner = true}},
        {DropShadowFilter{.distance = 8, .blurX = 6, .blurY = 6, .quality = 2, .hideObject = true}},
        {BevelFilter{.distance = 4, .highlightAlpha = 0.8, .shadowAlpha = 0.6, .blurX = 5, .blurY = 5, .quality = 3}},
        {BevelFilter{.distance = 4, .blurX = 5, .blurY = 5, .quality = 3, .type = "outer"}},
        {GradientGlowFilter{.distance = 0,
                            .colors = {0xFFFF00, 0xFF0000, 0x0000FF},
                            .alphas = {0, 1, 1},
                            .ratios = {0, 80, 255},
                            .blurX = 20,
                            .blurY = 20,
                            .strength = 2,
                            .quality = 3,
                            .type = "outer"}},
        {GradientBevelFilter{{.distance = 5,
                              .colors = {0x002080, 0x000000, 0xFFFFFF},
                              .alphas = {1, 0, 1},
                              .ratios = {0, 128, 255},
                              .blurX = 5,
                              .blurY = 5,
                              .quality = 3}}},
        {ColorMatrixFilter{{.3, .6, .1, 0, 0, .3, .6, .1, 0, 0, .3, .6, .1, 0, 0, 0, 0, 0, 1, 0}}},
        {GlowFilter{.color = 0xFFFFFF, .blurX = 5, .blurY = 5, .strength = 10, .quality = 2},
         DropShadowFilter{.distance = 6, .alpha = 0.7, .blurX = 8, .blurY = 8, .quality = 2}},
    };
    Bitmap sheet(4 * 130, 4 * 110);
    sheet.fillRect(sheet.rectangle(), 0xFF8899AA);
    auto all = base::create<DisplayContainer>();
    for (std::size_t i = 0; i < lists.size(); ++i) {
        auto one = badge();
        one->x = 25 + 130 * double(i % 4);
        one->y = 25 + 110 * double(i / 4);
        one->filters = lists[i];
        all->addChild(one);
    }
    sheet.draw(*all, {});
    saveShot(sheet, "filters");
}

}  // namespace
}  // namespace platform::drawing
