/*
 * Checks the transform that a node builds from its pivot, scale, turn and position, the way global
 * transforms run up through the parents, and the darkening laid over a node's colour. The nodes
 * stand free of a screen, so the results come straight from the setters and getters.
 */
#include "zel/gpustage/s2d/Display2d.h"

#include <gtest/gtest.h>

#include <numbers>

#include "zel/gpustage/s2d/Container2d.h"

namespace {

using base::geom::Point;
using zel::gpustage::ColorData;
using zel::gpustage::s2d::Container2d;
using zel::gpustage::s2d::Display2d;

void expectNear(const Point& actual, const Point& expected) {
    EXPECT_NEAR(actual.x, expected.x, 1e-4);
    EXPECT_NEAR(actual.y, expected.y, 1e-4);
}

TEST(Display2dTest, TurnsAndScalesAboutItsPivot) {
    const auto node = base::create<Display2d>();
    node->setPivot(10, 20);
    node->setPosition(100, 100);
    node->setScale(2, 2);
    expectNear(node->getTransform().transform(Point{10, 20}), {100, 100});
    // One unit right of the pivot becomes two on the outside: 100 + 2 * (11 - 10) = 102.
    expectNear(node->getTransform().transform(Point{11, 20}), {102, 100});
    node->setRotation(90);  // clockwise
    // The doubled offset (2, 0) turns to (0, 2): y grows downwards, so clockwise leads from right
    // to down.
    expectNear(node->getTransform().transform(Point{11, 20}), {100, 102});
    // Radians here, degrees in setRotation(). Half a turn makes the offset (-2, 0), hence 98.
    node->setAngle(std::numbers::pi);
    EXPECT_EQ(node->rotation(), 90);  // what was last set by that name
    expectNear(node->getTransform().transform(Point{11, 20}), {98, 100});
    node->setScale(0, 0);
    EXPECT_NE(node->getInvTransform().transform(Point{200, 100}).x, 0);  // there is a way back
    base::geom::Matrix4 own;
    own.prependTranslation(5, 5);
    node->setTransform(own);
    // The pivot still counts under a transform of one's own: 10 - 10 + 5 and 20 - 20 + 5.
    expectNear(node->getTransform().transform(Point{10, 20}), {5, 5});
    node->setX(0);  // the next setter brings the fields back
    // none
    expectNear(node->getTransform().transform(Point{10, 20}), {0, 100});
}

TEST(Display2dTest, GlobalPlacesLeaveTheTopmostContainerOut) {
    const auto root = base::create<Container2d>();
    const auto box = base::create<Container2d>();
    const auto node = base::create<Display2d>();
    root->setScale(3, 3);
    box->setPosition(10, 0);
    box->setScale(2, 2);
    node->setPosition(5, 5);
    expectNear(node->getGlobalTransform().transform(Point{}), {5, 5});
    box->addChild(node);
    // The box is now the topmost one, so neither its place nor its scale counts.
    expectNear(node->getGlobalTransform().transform(Point{}), {5, 5});
    root->addChild(box);
    // Now the box counts and the root's scale of 3 does not: 10 + 2 * 5 = 20 and 0 + 2 * 5 = 10.
    expectNear(node->getGlobalTransform().transform(Point{}), {20, 10});
    expectNear(box->getGlobalTransform().transform(Point{}), {10, 0});
}

TEST(Display2dTest, DarkeningKeepsTheColourThatItCovers) {
    const auto node = base::create<Display2d>();
    node->setAlpha(0.5);
    node->setRgb(0xFF0000);
    EXPECT_EQ(node->getColor(), (ColorData{1, 0, 0, 0.5}));
    node->darkenChildren({}, 0.6);
    // A second darkening changes nothing: the grey stays 0.6, and the alpha of 0.5 is kept all
    // along.
    node->darkenChildren({}, 0.1);
    EXPECT_EQ(node->getColor(), (ColorData{0.6, 0.6, 0.6, 0.5}));
    node->removeDarkening();
    EXPECT_EQ(node->getColor(), (ColorData{1, 0, 0, 0.5}));
    node->resetColor();
    node->darkenChildren({}, 0.6);
    node->removeDarkening();
    // Removing it twice does no harm, and a node that had no colour before ends with none.
    node->removeDarkening();
    EXPECT_FALSE(node->getColor());
}

}  // namespace
