/*
 * Checks the strip of quads that a line builds from its points: how many there are, where their
 * corners lie and what they paint. The tests draw first and read the corners afterwards, then
 * change the points and draw again. The strip is made up of straight parts, turns and, where asked
 * for, round caps.
 */
#include "zel/gpustage/s2d/Line2d.h"

#include "zel/gpustage/Scene.h"

namespace {

using zel::gpustage::s2d::Line2d;

// Gives the tests a look at the vertices that Line2d keeps to its subclasses.
struct Line : Line2d {
    using Line2d::Line2d;

    // Corners as x, y and place across the texture.
    std::vector<std::array<float, 3>> corners() const {
        std::vector<std::array<float, 3>> found;
        for (const Vertex& vertex : _vertices) found.push_back({vertex.position.x, vertex.position.y, vertex.u});
        return found;
    }
};

struct Line2dTest : Scene {
    std::shared_ptr<Line> line(double thickness, std::uint32_t color, bool caps = true, double quality = 10) {
        auto node = base::create<Line>(screen.group->createTexture(Line2d::createBasicSource(thickness, color)),
                                       thickness, quality, caps, caps);
        screen.root().addChild(node);
        return node;
    }
};

TEST_F(Line2dTest, TurnsRoundACorner) {
    const auto bent = line(2, 0xFF0000, false);
    bent->addPath({{0, 0}, {10, 0}, {10, 10}});
    screen.shoot();
    const auto corners = bent->corners();
    // Four corners to a quad: one quad for each straight part and five for the right-angled turn.
    // A cap, which is a half turn, takes ten at the same quality.
    ASSERT_EQ(corners.size(), 4U * (1 + 5 + 1));
    // The line is 2 thick, so its edges run 1 beside the path. On the inner side both straight
    // parts stop at (9, 1), where their edges meet; on the outer side they reach the corner's full
    // length, and the turn fills the gap.
    const std::vector<std::array<float, 3>> first{{10, -1, 0}, {0, -1, 0}, {9, 1, 1}, {0, 1, 1}};
    const std::vector<std::array<float, 3>> last{{9, 10, 1}, {9, 1, 1}, {11, 10, 0}, {11, 0, 0}};
    for (std::size_t i = 0; i < 4; ++i) {
        for (std::size_t part = 0; part < 3; ++part) {
            EXPECT_NEAR(corners[i][part], first[i][part], 1e-5) << i;
            EXPECT_NEAR(corners[corners.size() - 4 + i][part], last[i][part], 1e-5) << i;
        }
    }
}

TEST_F(Line2dTest, BuildsAgainAfterEveryChange) {
    const auto node = line(10, 0xFF0000);
    node->addPoint(20, 30);
    node->addPoint(20, 30);
    EXPECT_EQ(fields(1), ".....");  // a single point, though given twice
    node->addPoint(60, 30);
    screen.shoot();
    // Ten quads for each cap and one for the straight part; the point given twice adds none.
    EXPECT_EQ(node->corners().size(), 4U * (10 + 1 + 10));
    // The second row of fields, 20 pixels to a letter: from x = 20 to 60 the line covers the
    // second and third.
    EXPECT_EQ(fields(1), ".rr..");
    node->addPoint(100, 30);
    EXPECT_EQ(fields(1), ".rrrr");
    EXPECT_EQ(node->corners().size(), 4U * (10 + 2 + 10));  // straight on needs no corner
    node->clear();
    EXPECT_EQ(fields(1), ".....");
}

TEST_F(Line2dTest, ALineThatTurnsBackStaysWhereItIs) {
    const auto node = line(10, 0xFF0000);
    // On a full turn back the edges of both parts are parallel and meet nowhere, so a corner
    // worked out from their crossing would fly off. With half the thickness of 5, the line should
    // span about 25 to 75.
    node->addPath({{30, 30}, {70, 30}, {40, 30}});
    screen.shoot();
    for (const auto& corner : node->corners()) {
        EXPECT_GT(corner[0], 20);
        EXPECT_LT(corner[0], 80);
    }
}

// For people to look at.
TEST(Line2dPicture, AWinLineIsSmooth) {
    support::Screen screen{640, 360};
    const auto draw = [&](std::uint32_t color, double width, double alpha) {
        // The texture is made for a thickness of 20 and then drawn 40 and 16 wide.
        const auto texture = screen.group->createTexture(Line2d::createBasicSource(20, color, alpha));
        const auto node = base::create<Line2d>(texture, width);
        node->addPath({{40, 180}, {160, 60}, {280, 300}, {400, 60}, {480, 60}, {600, 180}});
        screen.root().addChild(node);
    };
    draw(0xFFFFFF, 40, 0.5);
    draw(0xFFB000, 16, 1);
    const auto picture = screen.shoot("line");
    // The middle of the level part from 400 to 480. The narrow opaque line lies on top, so its
    // colour comes out unmixed.
    EXPECT_EQ(picture->row(60)[440], 0xFFFFB000);
}

}  // namespace
