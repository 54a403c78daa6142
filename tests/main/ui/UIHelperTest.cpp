/*
 * Checks the helper that makes and styles texts, strikes prices through and stretches pictures.
 * The helper remembers the text it made last, and that shared state outlives a single call, so the
 * order of createText() and setup() matters and the fixture clears it after each test. Expected
 * sizes come from the screen's pixel size, which the last test sets itself.
 */
#include "main/ui/UIHelper.h"

#include <gtest/gtest.h>

#include "base/Error.h"
#include "base/Gate.h"
#include "main/Core.h"
#include "platform/drawing/Faces.h"
#include "support/Screen.h"
#include "zel/gpustage/texture/source/ColorSource.h"
#include "zel/layout/UIBitmapText.h"
#include "zel/layout/UIText.h"
#include "zel/layout/UIVBox.h"
#include "zel/ui/text/TextStyle.h"

namespace {

using client::ui::StruckText;
using client::ui::UIHelper;
using platform::drawing::FilterList;
using platform::drawing::GlowFilter;
using zel::gpustage::texture::source::ColorSource;
using zel::ui::text::TextStyle;

struct UIHelperTest : testing::Test {
    UIHelperTest() { platform::drawing::addFaces(); }
    ~UIHelperTest() override {
        // Passing through the gate makes the helper let go of its last text. This has to happen
        // here, before the screen that the text belongs to is destroyed as a member.
        base::Gate::enter([] {});
    }

    TextStyle style(double size, TextStyle::Filters filters = std::nullopt) {
        return TextStyle(std::make_shared<zel::font::FontItem>("Quicksand"), size, 0xFFF4DC, std::move(filters));
    }
    support::Screen screen{640, 480};
};

// Without a target, setup() styles the text made last, and only once: a second call throws until
// createText() makes another. With a target it can be repeated freely.
TEST_F(UIHelperTest, StylesTheLastTextOnceAndAnyOtherAsOftenAsAsked) {
    const auto first = UIHelper::createText(screen.group);
    UIHelper::setup(style(20, FilterList{GlowFilter{}}), "Free spins");
    EXPECT_EQ(UIHelper::getText(), first);
    EXPECT_THROW(UIHelper::setup(style(20), "Again"), base::Error);

    // An empty string keeps the words that are there.
    UIHelper::setup(style(30), "", first.get());
    EXPECT_EQ(first->getText(), "Free spins");
    EXPECT_EQ(first->getTextFilters().size(), 1u);  // a style without filters keeps them
    // An empty list of filters is not the same as none given: it takes the old ones away.
    UIHelper::setup(style(30, FilterList{}), "More", first.get());
    EXPECT_TRUE(first->getTextFilters().empty());

    UIHelper::createText(screen.group);
    UIHelper::setup(style(20), "Again");
    EXPECT_EQ(UIHelper::getText()->getText(), "Again");
    base::Gate::enter([] {});
    EXPECT_EQ(UIHelper::getText(), nullptr);  // no screen's texts are held any longer than needed
}

TEST_F(UIHelperTest, StrikesTextsThroughAboutTheirMiddle) {
    const auto column = base::create<zel::layout::UIVBox>(base::create<zel::gpustage::s2d::Container2d>());
    screen.root().addChild(column->getDisplay());
    column->setFixedSize(640, 480);
    column->setGap(10);
    for (const unsigned align : {1u, 2u, 3u}) {
        const StruckText look{.align = align, .lineColor = 0xF4486B, .lineThickness = 4, .doubleLine = align > 1};
        const auto lines = UIHelper::drawLineText("1,250 coins", screen.group, style(24), look);
        const auto cross = UIHelper::drawCrossLineText("$ 9.99", screen.group, style(24), look);
        for (const auto& box : {lines, cross}) {
            column->addChild(box);
            const auto text = box->childList().front()->getGlobalBounds();
            for (const auto& line : box->childList()) {
                EXPECT_NEAR(line->getGlobalPosition().x + line->getWidth() / 2, text.x + text.width / 2, 1);
            }
        }
    }
    column->addChild(UIHelper::getBuiltBitmapText("1234", screen.group, style(16), 0.5, 2));
    screen.shoot("struck_texts");
}

TEST_F(UIHelperTest, StretchesPicturesToTheScreenAxisByAxis) {
    client::Core::screenPixelWidth = 2560;
    client::Core::screenPixelHeight = 1440;
    const auto sizeOf = [&](auto stretch, double width, double height) {
        const auto texture = screen.group->createTexture(std::make_shared<ColorSource>(0));
        const auto quad = create<UIQuad>(create<Quad2d>(width, height, texture));
        stretch(quad);
        return Point{quad->getWidth(), quad->getHeight()};
    };
    // Each axis is only ever enlarged: 3000 already exceeds 2560 and stays, while 1000 grows to
    // 1440. The other function also shrinks, so 3200 becomes 2560.
    EXPECT_EQ(sizeOf(&UIHelper::scaleQuadUpToFullScreen, 3000, 1000), (Point{3000, 1440}));
    EXPECT_EQ(sizeOf(&UIHelper::scaleQuadUpToFullScreen, 3000, 2000), (Point{3000, 2000}));
    EXPECT_EQ(sizeOf(&UIHelper::scaleQuadToFullScreen, 3200, 1000), (Point{2560, 1440}));
    client::Locator::emptyAll();
}

}  // namespace
