/*
 * Draws a DebugGraph and the DrawDebug shapes into a Bitmap and checks single pixels. The graph is
 * 200 x 100 units for x from 0 to 10 and y from 0 to 1, growing upwards, so the point 4, 0.5 lands
 * at 80, 50.
 */
#include "zel/draw/DebugGraph.h"

#include <gtest/gtest.h>

#include "platform/drawing/Bitmap.h"
#include "platform/drawing/Shape.h"
#include "zel/draw/DrawDebug.h"

namespace {

using platform::drawing::Bitmap;

TEST(DebugGraph, PlotsPointsAndMarks) {
    zel::draw::DebugGraph graph(200, 100, 0, 0, 10, 1);
    graph.addVertical(2.5);
    graph.addPoint(4, 0.5);
    // Leaves a margin of 20 pixels around the graph, so that what is drawn beyond its edge can be
    // read too, as at y = -5.
    const auto pixelAt = [&](int x, int y) {
        Bitmap picture(240, 140);
        picture.draw(*graph.getDisplay(), {.matrix = {1, 0, 0, 1, 20, 20}, .smoothing = false});
        return picture.row(20 + y)[20 + x];
    };
    const std::uint32_t backing = pixelAt(150, 20);
    EXPECT_NEAR(backing >> 24, 0.3 * 255, 1);
    // 2.5 of 10 is x = 50, and the line may fall on either side of that pixel border.
    EXPECT_TRUE(pixelAt(49, 50) == 0xFFFF00FF || pixelAt(50, 50) == 0xFFFF00FF);
    EXPECT_EQ(pixelAt(80, 50), backing);  // one point is no line yet

    // 1.1 lies at y = -10, so the line runs from 50 up past the top edge.
    graph.addPoint(4, 1.1);  // beyond the range, and not cut off
    const auto isRed = [&](int y) { return pixelAt(79, y) == 0xFFFF0000 || pixelAt(80, y) == 0xFFFF0000; };
    EXPECT_TRUE(isRed(40));
    EXPECT_TRUE(isRed(-5));
    EXPECT_FALSE(isRed(60));
}

TEST(DrawDebug, DrawsCrossesAndRectangles) {
    const auto rectangle = zel::draw::DrawDebug::shapeRect(5, 6, 20, 10, 0x00FF00);
    EXPECT_EQ(rectangle->bounds(), (base::geom::Rectangle{5, 6, 20, 10}));
    Bitmap picture(80, 80);
    picture.draw(*rectangle, {});
    EXPECT_EQ(picture.row(6)[5], 0xFF00FF00);
    EXPECT_EQ(picture.row(5)[5], 0u);

    picture.draw(*zel::draw::DrawDebug::shapeX(), {.matrix = {1, 0, 0, 1, 40, 40}, .smoothing = false});
    for (const int at : {15, 60}) {
        EXPECT_EQ(picture.row(at)[at], 0xFFFF00FF) << at;
        EXPECT_EQ(picture.row(at)[79 - at], 0xFFFF00FF) << at;
    }
}

}  // namespace
