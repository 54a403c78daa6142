/*
 * Covers nodes that show something besides their own children: proxies that draw another node in a
 * second place and hand touches to it, stage text that lays a native field over the picture, and
 * freeze nodes that put a still picture in front of what was drawn before them. Most results are
 * read as a row of five letters, each for a field 20 pixels wide. Changes show up at the next
 * drawing, so a test draws again before it looks.
 */
#include "platform/drawing/Faces.h"
#include "platform/drawing/TextEditor.h"
#include "platform/drawing/TextField.h"
#include "zel/gpustage/RenderProcess.h"
#include "zel/gpustage/Scene.h"
#include "zel/gpustage/s2d/Freeze2d.h"
#include "zel/gpustage/s2d/Proxy2d.h"
#include "zel/gpustage/s2d/StageText2d.h"
#include "zel/gpustage/touch/SwipeEvent.h"

namespace {

using namespace zel::gpustage;
using base::geom::Rectangle;

struct ProxyTest : Scene {
    std::shared_ptr<s2d::Proxy2d> proxy(std::shared_ptr<s2d::Display2d> target, double x, double y) {
        auto node = base::create<s2d::Proxy2d>(std::move(target));
        node->setPosition(x, y);
        // Starts out in the root; a test that wants it elsewhere adds it to another parent
        // afterwards.
        screen.root().addChild(node);
        return node;
    }
};

TEST_F(ProxyTest, ShowsAHiddenNodeInSeveralPlacesAndPassesTouchesOn) {
    const auto reel = base::create<Container2d>();
    reel->addChild(box(0xFFFFFF, 0, 0));
    reel->setVisible(false);
    screen.root().addChild(reel);
    // The target is white, so the colour of each proxy shows unmixed, and neither touches the
    // other.
    proxy(reel, 20, 0)->setRgb(0xFF0000);
    proxy(reel, 60, 0)->setRgb(0x0000FF);
    EXPECT_EQ(fields(), ".r.b.");
    EXPECT_FALSE(reel->getVisible());

    int clicks = 0;
    reel->setTouch(true);
    reel->signalTouch.add(
        reel.get(), [&](const touch::SwipeEvent& event) { clicks += event.getType() == touch::SwipeEvent::CLICK; });
    // Hits the second proxy, which covers 60 to 80.
    screen.tap(70, 10);
    EXPECT_EQ(clicks, 0);  // hidden nodes take no touches, wherever they show
    reel->setVisible(true);
    screen.tap(30, 10);
    // Falls between the two proxies, so just the tap at 30 counts.
    screen.tap(50, 10);
    EXPECT_EQ(clicks, 1);
}

TEST_F(ProxyTest, TakesTouchesForATargetThatStandsNowhere) {
    // Has no parent at all; the proxy is its one link to the screen.
    const auto button = box(0xFFFFFF, 0, 0);
    int clicks = 0;
    button->setTouch(true);
    button->signalTouch.add(
        button.get(), [&](const touch::SwipeEvent& event) { clicks += event.getType() == touch::SwipeEvent::CLICK; });
    const auto panel = base::create<Container2d>();
    // The second argument shuts the children off from touches, so the first tap does not reach the
    // button and the second one does.
    panel->setTouch(true, false);
    screen.root().addChild(panel);
    panel->addChild(proxy(button, 20, 0));
    screen.tap(30, 10);
    panel->setTouch(true, true);
    screen.tap(30, 10);
    EXPECT_EQ(clicks, 1);
}

TEST_F(ProxyTest, CutsOnlyWhatItShowsItself) {
    const auto target = box(0xFFFFFF, 0, 0, 40, 20);
    screen.root().addChild(target);
    // The cut keeps its place within the target: the strip from 20 to 40 shows at 60 to 80, and
    // the field at 40 stays empty. The target itself is still drawn whole.
    proxy(target, 40, 0)->setSubRect(Rectangle{20, 0, 20, 20});
    EXPECT_EQ(fields(), "ww.w.");
    EXPECT_FALSE(target->getSubRect());
}

TEST_F(ProxyTest, NativeObjectsFollowTheirNodeAndLeaveWithIt) {
    platform::drawing::addFaces();
    const auto field = base::create<platform::drawing::TextField>();
    field->enableInput();
    const auto node = base::create<s2d::StageText2d>(field);
    node->setSize(20);
    node->setRect({0, 0, 60, 24});
    node->setPosition(10, 5);
    field->setDefaultFormat({.color = 0xFFFFFF});
    field->setText("Hello");
    const auto box = base::create<Container2d>();
    box->setScale(1.5, 1.5);
    box->addChild(node);
    screen.root().addChild(box);
    screen.shoot("stage-text");
    ASSERT_TRUE(screen.window->overlays().has(*field));
    const Rectangle shown = field->matrix().transformBounds(Rectangle{0, 0, field->width(), field->height()});
    // The field gets the place and scale of all its parents: 1.5 * 10 = 15 and 1.5 * 5 = 7.5, with
    // 1.5 * 60 = 90 by 1.5 * 24 = 36 for its size.
    EXPECT_NEAR(shown.x, 15, 0.001);
    EXPECT_NEAR(shown.y, 7.5, 0.001);
    EXPECT_NEAR(shown.width, 90, 0.001);
    EXPECT_NEAR(shown.height, 36, 0.001);
    // The format was set after setSize() and names no size, yet the 20 of the node holds.
    EXPECT_EQ(field->defaultFormat().size, 20);
    // Hiding a parent is enough; the field leaves with the next drawing.
    box->setVisible(false);
    screen.shoot();
    EXPECT_FALSE(screen.window->overlays().has(*field));
}

TEST_F(ProxyTest, AFrozenScreenStandsStillAndTakesNoTouches) {
    const auto moving = box(0xFFFFFF, 0, 0);
    const auto clipped = base::create<Container2d>();
    // The box inside reaches from 40 to 100, but only the field at 40 may show, in the frozen
    // picture too.
    clipped->setScissorRectangle(Rectangle{40, 0, 20, 20});
    clipped->addChild(box(0xFFFFFF, 40, 0, 60, 20));
    const auto freeze = base::create<s2d::Freeze2d>();
    const auto panel = base::create<Container2d>();
    // The freeze node stands away from the origin, and its picture must still cover the screen
    // from the corner on. The red box is moved back by as much, to (20, 0), and is drawn after the
    // freeze node, so it stays above the picture.
    panel->setPosition(30, 30);
    panel->addChild(freeze);
    panel->addChild(box(0xFF0000, -10, -30));
    screen.root().addChild(moving);
    screen.root().addChild(clipped);
    screen.root().addChild(panel);
    EXPECT_EQ(fields(), "wrw..");
    screen.stage->getRenderProcess()->setFreezeEnabled(true);
    // This drawing takes the picture, so the move that follows does not show.
    screen.stage->render();
    moving->setPosition(80, 0);
    EXPECT_EQ(fields(), "wrw..");
    // The frozen picture is darkened to 0.6 of its brightness: 0.6 * 255 = 153.
    EXPECT_NEAR(int(screen.shoot()->row(10)[10] & 255), 153, 1);
    // Enabling it once more takes a new picture, now with the box at 80.
    screen.stage->getRenderProcess()->setFreezeEnabled(true);
    EXPECT_EQ(fields(), ".rw.w");
    screen.stage->getRenderProcess()->setFreezeEnabled(false);
    // Full white again, without the darkening.
    EXPECT_EQ(screen.shoot()->row(10)[90], 0xFFFFFFFF);
}

// Costs much to draw, and so asks whether it will be seen.
struct Costly : s2d::Container2d {
    bool isDrawn = false;
    void render(zel::gpustage::RenderProcess& process) override {
        // Asked before anything else, so the mark below is set only when the node is really drawn.
        if (process.shouldSkip(*this)) return;
        isDrawn = true;
        s2d::Container2d::render(process);
    }
};

TEST_F(ProxyTest, WhatAFrozenScreenCoversNeedNotBeDrawn) {
    const auto below = base::create<Costly>();
    // Holds the freeze node, so it has to be drawn even while the screen is frozen, or the picture
    // would not appear.
    const auto around = base::create<Costly>();
    const auto above = base::create<Costly>();
    const auto freeze = base::create<s2d::Freeze2d>();
    below->addChild(box(0xFFFFFF, 0, 0));
    around->addChild(freeze);
    above->addChild(box(0xFF0000, 40, 0));
    for (const auto& node : {below, around, above}) screen.root().addChild(node);
    // Clears the marks, draws once and reports who took part. The picture has to look the same
    // each time, whoever was skipped.
    const auto drawn = [&] {
        for (const auto& node : {below, around, above}) node->isDrawn = false;
        EXPECT_EQ(fields(), "w.r..");
        return std::vector<bool>{below->isDrawn, around->isDrawn, above->isDrawn};
    };
    const std::vector<bool> all{true, true, true};
    EXPECT_EQ(drawn(), all);
    screen.stage->getRenderProcess()->setFreezeEnabled(true);
    EXPECT_EQ(drawn(), all) << "for the picture";
    // With the picture taken, the node below it is covered and skips its work; the one above comes
    // later in the order and is still needed.
    EXPECT_EQ(drawn(), (std::vector<bool>{false, true, true}));
    // Freezing is still enabled here, but without the node there is no picture to cover anything.
    freeze->removeSelf();
    EXPECT_EQ(drawn(), all) << "nothing covers it any more";
}

TEST_F(ProxyTest, WithinItsOwnTargetItShowsItOnce) {
    const auto target = base::create<Container2d>();
    target->addChild(box(0xFF0000, 0, 0));
    screen.root().addChild(target);
    // The target now contains a proxy of itself, so drawing it leads back into it. The inner round
    // must stop: one copy at 40 and no further one at 80.
    target->addChild(proxy(target, 40, 0));
    EXPECT_EQ(fields(), "r.r..");
    // The search for the touched node goes the same circle and has to come to an end as well.
    screen.tap(50, 10);
    target->removeChildren();  // they hold each other
}

}  // namespace
