/*
 * Exercises the display tree: moving nodes between containers, added and removed signals,
 * flattened pictures, hit tests, and locks or shades set on a whole subtree. Most tests build a
 * few boxes under the screen's root, change the tree and read the fields back. A node has one
 * parent at a time, so adding it elsewhere takes it out of where it was. Several tests change the
 * tree from inside its own signals, where the container at work may lose its children or its last
 * owner.
 */
#include "zel/gpustage/s2d/Container2d.h"

#include "base/Error.h"
#include "zel/gpustage/HitTestProcess.h"
#include "zel/gpustage/Scene.h"

namespace {

using namespace zel::gpustage;
using base::geom::Rectangle;

struct Container2dTest : Scene {
    std::shared_ptr<Container2d> container(Container2d& parent) {
        auto made = base::create<Container2d>();
        parent.addChild(made);
        return made;
    }
};

TEST_F(Container2dTest, ChildrenMoveWithinAndBetweenContainers) {
    const auto left = container(screen.root());
    const auto right = container(screen.root());
    right->setPosition(40, 0);
    const auto red = box(0xFF0000, 0, 0);
    const auto green = box(0x00FF00, 0, 0);
    left->addChild(red);
    left->addChild(green);
    EXPECT_EQ(fields(), "g....");
    // Adding a child again moves it. At index 0 it lies beneath red, and without an index it goes
    // back on top.
    left->addChild(green, 0);
    EXPECT_EQ(fields(), "r....");
    left->addChild(green);
    EXPECT_EQ(left->getChildCount(), 2);
    // An index past the end counts as the end.
    right->addChild(green, 99);
    EXPECT_EQ(fields(), "r.g..");
    left->removeChild(*green);  // not its child any more
    EXPECT_EQ(green->getParent(), right.get());
    right->removeChildren();
    EXPECT_EQ(fields(), "r....");
}

TEST_F(Container2dTest, TheWholeSubtreeHearsThatItEntersAndLeaves) {
    const auto outer = base::create<Container2d>();
    const auto leaf = box(0xFF0000, 0, 0);
    std::string heard;
    leaf->signalAdded.add(leaf.get(), [&] { heard += "+"; });
    leaf->signalRemoved.add(leaf.get(), [&] { heard += "-"; });
    container(*outer)->addChild(leaf);
    // The tree is not on the stage yet, so joining a parent is not heard.
    EXPECT_EQ(heard, "");
    screen.root().addChild(outer);
    screen.root().addChild(outer);
    outer->removeSelf();
    // Adding outer a second time to the same parent counts as leaving and entering: "+", then
    // "-+", then "-" for the removal.
    EXPECT_EQ(heard, "+-+-");

    // Whoever takes a node out again as it enters leaves it in order.
    const auto guard = outer->signalAdded.add(outer.get(), [&] { outer->removeSelf(); });
    screen.root().addChild(outer);
    EXPECT_FALSE(outer->getRoot() || leaf->getRoot());
    outer->signalAdded.remove(guard);
    heard.clear();
    screen.root().addChild(outer);
    EXPECT_EQ(heard, "+");
}

TEST_F(Container2dTest, PicturesWithinPicturesFollowWhatChanges) {
    const auto outer = container(screen.root());
    const auto inner = container(*outer);
    const auto red = box(0xFF0000, 0, 0);
    inner->addChild(red);
    outer->flatten();
    inner->flatten();  // after the outer one
    EXPECT_EQ(fields(), "r....");
    // The new box sits in the inner picture, and the outer picture that contains it must be
    // recorded again too.
    inner->addChild(box(0x00FF00, 20, 0));
    EXPECT_EQ(fields(), "rg...");
    inner->unflatten();
    red->setVisible(false);
    EXPECT_EQ(fields(), ".g...");
    inner->flatten();
    // Draws once, so that the pictures are recorded before inner changes its parent.
    fields();
    screen.root().addChild(inner);  // on its own
    fields();
    red->setVisible(true);
    EXPECT_EQ(fields(), "rg...");
    red->setPosition(60, 0);
    EXPECT_EQ(fields(), "rg...");  // moves don't count
    inner->setVisible(false);
    // Reading the fields draws the frame on which inner is hidden. Without that frame there would
    // be no new recording below, and red would not appear at its new place, x = 60.
    EXPECT_EQ(fields(), ".....");
    inner->setVisible(true);
    EXPECT_EQ(fields(), ".g.r.");  // a frame unseen, and it is recorded anew
}

TEST_F(Container2dTest, APictureMayLoseOneOfItsTextureGroups) {
    const auto outer = container(screen.root());
    outer->addChild(box(0xFF0000, 0, 0));
    const auto other = screen.textures->createTextureGroup("other");
    const auto source = std::make_shared<texture::source::ColorSource>(0x0000FF);
    const auto lost = base::create<Quad2d>(20, 20, other->createTexture(source));
    lost->setPosition(20, 0);
    outer->addChild(lost);
    outer->flatten();
    EXPECT_EQ(fields(), "rb...");
    // The recorded picture still refers to a texture of this group. The rest of the picture has to
    // outlive it.
    other->destroy();
    for (int frame = 0; frame < 5; ++frame) fields();
    // What is drawn now must not show a second time in place of what was lost.
    const auto faded = container(screen.root());
    faded->addChild(box(0x00FF00, 60, 0));
    faded->setAlpha(0.5);
    for (int frame = 0; frame < 5; ++frame) {
        const auto picture = screen.shoot();
        EXPECT_EQ(picture->row(10)[10], 0xFFFF0000) << frame;
        // Half of 255 over black is about 128. The same box blended twice would come to about 191.
        EXPECT_NEAR(int((picture->row(10)[70] >> 8) & 255), 128, 1) << frame;
    }
}

TEST_F(Container2dTest, HitsStandInTheOrderOfDelivery) {
    const auto panel = container(screen.root());
    const auto low = box(0xFF0000, 0, 0);
    const auto high = box(0x00FF00, 10, 0);
    panel->addChild(low);
    panel->addChild(high);
    panel->setTouch(true);
    const auto hits = [&](double x, double y, bool singleHit = false) {
        HitTestProcess process(x, y);
        const bool hit = panel->hitTest(process, singleHit);
        // The mark stands for the return value and the letters for the list, because the two can
        // differ.
        std::string found = hit ? "!" : "";
        for (const HitData& data : process.getHitDataList()) {
            found += data.display == panel ? 'p' : data.display == low ? 'l' : 'h';
        }
        return found;
    };
    // The panel comes before its children, and of the children the topmost comes first. A single
    // hit stops after that one.
    EXPECT_EQ(hits(15, 5), "!phl");
    EXPECT_EQ(hits(15, 5, true), "!ph");
    EXPECT_EQ(hits(5, 5), "!pl");
    EXPECT_EQ(hits(40, 5), "");
    low->setTouchBorder(0, 10);
    // The border adds 10 above and below the box of 20, so it now ends at 30, which itself lies
    // outside.
    EXPECT_EQ(hits(5, 29), "!pl");
    EXPECT_EQ(hits(5, 30), "");
    panel->setTounchBounds(Rectangle{0, 0, 50, 20});
    // The panel's own bounds put it in the list, yet with no child hit the call returns false.
    EXPECT_EQ(hits(40, 5), "p");
    EXPECT_EQ(hits(50, 5), "");
    EXPECT_EQ(hits(15, 5), "!phl");
    panel->setScissorRectangle(Rectangle{0, 0, 12, 20});
    // The right edge of the scissor rectangle still counts as inside, unlike that of the bounds
    // above.
    EXPECT_EQ(hits(12, 5), "!phl");
    EXPECT_EQ(hits(13, 5), "");
    panel->setVisible(false);
    EXPECT_EQ(hits(5, 5), "");
}

TEST_F(Container2dTest, LocksAndShadesAllButTheExceptions) {
    const auto group = container(screen.root());
    const auto button = container(*group);
    const auto face = box(0xFFFFFF, 0, 0);
    button->addChild(face);
    // Reaches the face as well, but the second argument keeps just the button from blocking
    // touches, as the checks after the restore show.
    button->setTouch(true, false);
    button->setId("a");
    const auto plain = box(0xFFFFFF, 20, 0);
    group->addChild(plain);

    // An exception covers the subtree below the named node, so the face stays open with its
    // button.
    screen.root().tempDisableTouch({"a"});
    EXPECT_TRUE(button->canTouch() && face->canTouch());
    EXPECT_FALSE(plain->canBlockTouch());
    screen.root().tempDisableTouch({});
    // The second lock finds everything locked already. It must not save that as the state to
    // return to, since one restore has to bring back the original.
    screen.root().tempDisableTouch({});
    EXPECT_FALSE(button->canTouch() || face->canTouch());
    EXPECT_TRUE(screen.root().canTouch());
    screen.root().restoreTempBlockTouch();
    EXPECT_TRUE(button->canTouch() && face->canTouch() && face->canBlockTouch() && plain->canBlockTouch());
    EXPECT_FALSE(button->canBlockTouch() || plain->canTouch());

    screen.root().darkenChildren({"a"}, 0.25);
    // At 0.25 the plain white box falls below the 127 that fields() takes for lit, while the
    // exception keeps its full white.
    EXPECT_EQ(fields(), "w....");
    button->removeDarkening();
    screen.root().removeDarkening();
    EXPECT_EQ(fields(), "ww...");
}

TEST_F(Container2dTest, ListenersMayMoveAnything) {
    const auto left = container(screen.root());
    const auto right = container(screen.root());
    right->setPosition(40, 0);
    const auto red = box(0xFF0000, 0, 0);
    const auto green = box(0x00FF00, 20, 0);
    left->addChild(red);
    left->addChild(green);
    // Moves green away while removeChildren() is still at work on left. The removal must then
    // leave green with its new parent.
    red->signalRemoved.addOnce(red.get(), [&] { right->addChild(green); });
    left->removeChildren();
    EXPECT_EQ(green->getParent(), right.get());
    EXPECT_EQ(green->getRoot(), &screen.root());
    EXPECT_EQ(fields(), "...g.");

    green->signalRemoved.addOnce(green.get(), [&] { screen.root().addChild(green); });
    // Leaving right fires the listener, which puts green under the root before left has received
    // it. The listener's move wins.
    left->addChild(green);
    EXPECT_EQ(left->getChildCount() + right->getChildCount(), 0);
    EXPECT_EQ(green->getParent(), &screen.root());

    EXPECT_THROW(left->addChild(left), base::Error);
    // The inner container is already a child of left, so this would close a circle. The check
    // after it shows that the refusal leaves left in place.
    EXPECT_THROW(container(*left)->addChild(left), base::Error);
    EXPECT_EQ(left->getParent(), &screen.root());
}

TEST_F(Container2dTest, ListenersMayDropTheContainer) {
    const auto red = box(0xFF0000, 0, 0);
    const auto green = box(0x00FF00, 20, 0);
    // Three ways to make red leave its container, each of which sets off the listener below.
    const std::function<void(Container2d&)> changes[] = {[](Container2d& c) { c.removeChildren(); },
                                                         [](Container2d& c) { c.removeSelf(); },
                                                         [&](Container2d& c) { c.addChild(red); }};
    for (const auto& change : changes) {
        auto dropped = container(screen.root());
        const std::weak_ptr<Container2d> watched = dropped;
        dropped->addChild(red);
        dropped->addChild(green);
        int removals = 0;
        const auto counting = green->signalRemoved.add(green.get(), [&] { ++removals; });
        // Empties the variable first and keeps the container in a temporary until removeSelf()
        // returns. Then the last owner is gone, while the call made through the bare reference is
        // still running.
        red->signalRemoved.addOnce(red.get(), [&] { std::exchange(dropped, nullptr)->removeSelf(); });
        change(*dropped);
        EXPECT_TRUE(watched.expired());
        EXPECT_FALSE(red->getParent() || red->getRoot() || green->getParent() || green->getRoot());
        // Two removals overlap here, the one under way and the listener's, yet green may hear of
        // its leaving just once.
        EXPECT_EQ(removals, 1);
        // Green lives on into the next round, where a listener left behind would write to a
        // counter that no longer exists.
        green->signalRemoved.remove(counting);
    }
}

}  // namespace
