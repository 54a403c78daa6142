/*
 * Looks at a 3D card through a Perspective3d view by reading the colours of the screen's fields.
 * The fixture nests card in view in middle, with middle at the centre of the 100 x 60 screen, so
 * coordinates in the card run from -50 to 50 and from -30 to 30. Tests turn the card or push it
 * back and then read the screen; the last one checks that settings and searches from outside end
 * at the view.
 */
#include "zel/gpustage/gpu/Perspective3d.h"

#include <numbers>

#include "zel/gpustage/Scene.h"
#include "zel/gpustage/texture/source/SolidMaskSource.h"
#include "zel/helper/MatrixHelper.h"

namespace {

using zel::gpustage::gpu::Container3d;
using zel::gpustage::gpu::Perspective3d;

struct Perspective3dTest : Scene {
    Perspective3dTest() {
        base::geom::Matrix4 aside;
        aside.prependTranslation(1000, 0);
        view->setTransform(aside);  // counts for nothing
        view->addChild(card);
        middle->setPosition(50, 30);
        middle->addChild(view);
        screen.root().addChild(middle);
    }
    // Builds the matrix afresh, so angles are absolute and one call does not add to another.
    void turn(double angle, double depth = 0) {
        base::geom::Matrix4 place;
        place.prependTranslation(0, 0, depth);
        place.prependRotationY(angle);
        card->setTransform(place);
    }

    std::shared_ptr<Container2d> middle = base::create<Container2d>();
    std::shared_ptr<Perspective3d> view = base::create<Perspective3d>();
    std::shared_ptr<Container3d> card = base::create<Container3d>();
};

TEST_F(Perspective3dTest, DepthDrawsTowardsTheParentsOrigin) {
    card->addChild(box(0xFF0000, -50, -30, 100, 60));
    EXPECT_EQ(fields(0), "rrrrr");
    turn(0, 800);
    EXPECT_EQ(fields(0), ".....");
    // At depth 800 the card shows at half its size, from 25 to 75 across and 15 to 45 down. Row 0
    // is read at y = 10, above the card, and row 1 at y = 30 through its middle.
    EXPECT_EQ(fields(1), ".rrr.");
    const auto picture = screen.shoot();
    EXPECT_EQ(picture->row(30)[24], 0xFF000000);
    EXPECT_EQ(picture->row(30)[26], 0xFFFF0000);
    screen.tap(50, 30);  // reaches nothing, and breaks nothing
}

TEST_F(Perspective3dTest, ACardShowsOneSideAtATime) {
    const auto back = base::create<Container3d>();
    // The flip turns the back's face away from the front's and mirrors it. Its box therefore lies
    // at the card's right end until the card turns round, and then at the left.
    back->setTransform(zel::helper::MatrixHelper::flipYMatrix());
    back->addChild(box(0x0000FF, -50, -10));
    card->addChild(box(0xFF0000, -50, -10));
    card->addChild(back);
    EXPECT_EQ(fields(1), "r....");
    turn(std::numbers::pi);
    EXPECT_EQ(fields(1), "b....");
    // Edge on, neither side has any width to show.
    turn(std::numbers::pi / 2);
    EXPECT_EQ(fields(1), ".....");
    turn(std::numbers::pi);
    view->setPerspectiveActive(false);
    EXPECT_EQ(fields(1), "b...r");  // flat, both sides show
}

TEST_F(Perspective3dTest, MasksTurnWithTheCard) {
    const auto source = std::make_shared<zel::gpustage::texture::source::SolidMaskSource>(0xFFFFFF, 1, 20, 20);
    const auto mask = base::create<Quad2d>(20, 20, screen.group->createTexture(source));
    mask->setPosition(-50, -10);
    card->setMask(mask);
    view->setMask(mask);  // counts for nothing
    const auto back = base::create<Container3d>();
    back->setTransform(zel::helper::MatrixHelper::flipYMatrix());
    back->addChild(box(0x0000FF, -50, -10, 100, 20));
    card->addChild(back);
    turn(std::numbers::pi);
    // The blue back spans the row, and the mask's 20 units at the left end swing over to the
    // right. The same mask applied unturned by the view would leave nothing of that field.
    EXPECT_EQ(fields(1), "....b");
}

TEST_F(Perspective3dTest, WhatIsSetForAWholeTreeStopsThere) {
    const auto node = box(0xFF0000, 0, 0);
    node->setId("inner");
    card->setId("card");
    card->addChild(node);
    // Both calls are made above the view, and neither may reach the nodes inside the card.
    middle->darkenChildren({});
    middle->setTouch(true);
    EXPECT_FALSE(node->getColor());
    EXPECT_FALSE(node->canTouch());
    EXPECT_EQ(screen.stage->findById("inner").size(), 0u);
    EXPECT_EQ(screen.stage->findById("card").size(), 0u) << "the view holds it";
}

}  // namespace
