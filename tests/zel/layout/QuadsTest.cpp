/*
 * Checks layout objects that wrap a display node: scaled quads, fills, lines and the helpers that
 * turn drawings into quads. Layout places the upper left corner of an object, while a node is
 * placed by its pivot, so many expected positions contain the pivot times the scale. The color and
 * line tests draw on a support::Screen and read single pixels back, as sizes alone would not show
 * whether something appears in the right place.
 */
#include <gtest/gtest.h>

#include "platform/drawing/Shape.h"
#include "support/Screen.h"
#include "zel/gpustage/s2d/Quad2d.h"
#include "zel/helper/GpuHelper.h"
#include "zel/layout/UILine.h"
#include "zel/layout/UIQuad.h"
#include "zel/layout/UISolidFill.h"
#include "zel/layout/core/UIBox.h"

namespace {

using base::create;
using base::geom::Point;
using zel::gpustage::s2d::Quad2d;
using zel::helper::GpuHelper;
using zel::layout::UIDisplayFill;
using zel::layout::UILine;
using zel::layout::UIQuad;
using zel::layout::UISolidFill;
using zel::layout::core::UIBox;
using zel::layout::core::UIObject;

TEST(UIQuad, TakesTheRoomOfItsScaleWithItsCornerInPlace) {
    const auto node = create<Quad2d>(40, 20);
    node->setPivot(10, 5);
    const auto quad = create<UIQuad>(node);
    const auto box = with(create<UIBox>(), {quad});
    box->setPadding(3);
    // Padding plus pivot, 3 + 10 and 3 + 5. At scale 2 the pivot counts double, 3 + 20 and 3 + 10,
    // and the corner stays at 3.
    EXPECT_EQ(node->getPosition(), (Point{13, 8}));
    quad->setScale(2, 2);
    EXPECT_EQ(box->getWidth(), 86);
    EXPECT_EQ(node->getPosition(), (Point{23, 13}));

    quad->scaleToHeight(10);
    EXPECT_EQ(quad->getWidth(), 20);
    EXPECT_EQ(node->getScaleX(), 0.5);
    // Half of 200 is 100, so the scale is 100 / 40 = 2.5 and the height 50. The fixed height that
    // follows changes the vertical scale alone.
    quad->scaleToContainerPercentageWidth(0.5, 200);
    EXPECT_EQ(quad->getHeight(), 50);
    quad->setFixedHeight(20);
    EXPECT_EQ(node->getScaleX(), 2.5);
    EXPECT_EQ(node->getScaleY(), 1);
}

TEST(Fills, CoverTheirBoxWithoutWideningIt) {
    const auto inside = create<Quad2d>(10, 10);
    const auto whole = create<Quad2d>(4, 4);
    const auto box = with(create<UIBox>(), {create<UIDisplayFill>(inside), create<UISolidFill>(whole)});
    box->setPadding(5);
    // Neither fill adds to the size; the 10 is padding alone.
    EXPECT_EQ(box->getWidth(), 10);
    box->setFixedSize(100, 60);
    // UIDisplayFill stays within the padding, 100 - 10 by 60 - 10, while UISolidFill covers the
    // padding too. Scale times the node's own size gives the size shown.
    EXPECT_EQ(inside->getPosition(), (Point{5, 5}));
    EXPECT_EQ(inside->getScaleX() * 10, 90);
    EXPECT_EQ(inside->getScaleY() * 10, 50);
    EXPECT_EQ(whole->getPosition(), (Point{0, 0}));
    EXPECT_EQ(whole->getScaleX() * 4, 100);
    EXPECT_EQ(whole->getScaleY() * 4, 60);
}

TEST(GpuHelper, MakesQuadsThatStandWhereTheirDrawingDoes) {
    support::Screen screen;
    const auto shape = create<platform::drawing::Shape>();
    shape->drawRect({-10, -20, 40, 60});
    const auto quad = GpuHelper::quad2dFromDisplay(shape, *screen.group);
    EXPECT_EQ((Point{quad->getWidth(), quad->getHeight()}), (Point{40, 60}));
    // The drawing starts at -10, -20, and the pivot makes up for it, so a quad placed at 0, 0
    // covers the same spot.
    EXPECT_EQ((Point{quad->getPivotX(), quad->getPivotY()}), (Point{10, 20}));
    // This scales a quad that keeps its size of 40 by 60, whereas the fixed-height version below
    // has 20 by 30 as its own size.
    EXPECT_EQ(GpuHelper::scaleQuadToHeight(quad, 30)->getScaleX(), 0.5);
    const auto fixed = GpuHelper::quad2dFromFixedHeightDisplay(shape, 30, *screen.group);
    EXPECT_EQ((Point{fixed->getWidth(), fixed->getHeight()}), (Point{20, 30}));

    const auto color = GpuHelper::colorQuad(*screen.group, 0xFF0000, 0.5);
    color->setDimensions(100, 20);
    // The quad itself measures 4 by 4, so 100 by 20 needs scales of 25 and 5.
    EXPECT_EQ((Point{color->getScaleX(), color->getScaleY()}), (Point{25, 5}));
    screen.root().addChild(color);
    // Half of full red over black comes to 0x7F.
    EXPECT_EQ(screen.shoot()->row(10)[50], 0xFF7F0000u);
}

TEST(UILine, CrossesTheMiddleOfItsBox) {
    support::Screen screen(160, 120);
    const auto line = create<UILine>(screen.group);
    const auto box = create<UIBox>(create<zel::gpustage::s2d::Container2d>());
    screen.root().addChild(box->getDisplay());
    box->setFixedSize(160, 120);
    box->addChild(line);
    line->setLength(80);
    line->setColor(0x00FF00);
    EXPECT_EQ(line->getWidth(), 1);
    // The line takes a width of 1 in the layout, while its only child carries the real length.
    EXPECT_EQ(line->getChildCount(), 1);
    EXPECT_EQ(line->childList().front()->getWidth(), 80);
    const auto picture = screen.shoot("line");
    // Counts from the middle of the 160 by 120 picture, with y pointing down.
    const auto colorAt = [&](int x, int y) { return picture->row(60 + y)[80 + x]; };
    // The line falls from upper left to lower right and reaches 40 from the middle. The point 24,
    // 24 is about 34 away and on it, 32, 32 about 45 away and past its end.
    for (const int at : {-24, 0, 24}) EXPECT_EQ(colorAt(at, at), 0xFF00FF00u) << at;
    for (const int at : {-32, 32}) EXPECT_EQ(colorAt(at, at), 0xFF000000u) << at;
    EXPECT_EQ(colorAt(24, -24), 0xFF000000u);
}

TEST(UIQuad, KeepsItsProportionsThroughASizeOfNothing) {
    const auto quad = create<UIQuad>(create<Quad2d>(40, 20));
    quad->scaleToHeight(0);
    // The current size is nothing by now, so the proportions must come from the node's own 40 by
    // 20.
    quad->scaleToHeight(10);
    EXPECT_EQ(quad->getWidth(), 20);
    const auto flat = create<UIQuad>(create<Quad2d>(40, 0));
    flat->scaleToHeight(10);
    // A node without height gives no ratio to scale by, so the width stays as it was.
    EXPECT_EQ(flat->getWidth(), 40);
}

}  // namespace
