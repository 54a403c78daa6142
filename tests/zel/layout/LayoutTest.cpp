/*
 * Checks the layout tree: how groups size themselves from their children, place them, move their
 * display nodes and tell listeners what came and went. Sizes travel upwards from leaf to group,
 * and positions then follow from the group's size, its padding and each child's alignment or
 * attachment. Most expected numbers are sums of these and can be redone by hand. Later tests
 * change the tree from inside its own listeners, where ownership and the order of removing and
 * adding matter. The mediator test also sets the shared zel::Host, which it has to empty again.
 */
#include <gtest/gtest.h>

#include "base/Error.h"
#include "rigwork/EventDispatcher.h"
#include "zel/Host.h"
#include "zel/gpustage/s2d/Container2d.h"
#include "zel/gpustage/s2d/Quad2d.h"
#include "zel/layout/MediatedUIBox.h"
#include "zel/layout/UIHBox.h"
#include "zel/layout/UISpacer.h"
#include "zel/layout/UIVBox.h"
#include "zel/layout/core/UIObjectEvent.h"

namespace {

using base::create;
using zel::gpustage::s2d::Container2d;
using zel::gpustage::s2d::Quad2d;
using zel::layout::MediatedUIBox;
using zel::layout::UIHBox;
using zel::layout::UISpacer;
using zel::layout::UIVBox;
using zel::layout::core::UIBox;
using zel::layout::core::UIGroup;
using zel::layout::core::UIObject;
using zel::layout::core::UIObjectEvent;

using Places = std::vector<std::pair<double, double>>;

// A leaf with a node to show.
struct Leaf : UIObject {
    Leaf(double width, double height, std::string id = {}) : UIObject(std::move(id)) {
        // The calculated size is what a group measures, so it has to agree with the node from the
        // start.
        _display = create<Quad2d>(width, height);
        _calcWidth = width;
        _calcHeight = height;
    }
};

Places placesIn(const UIGroup& group) {
    Places places;
    for (const auto& child : group.childList()) places.emplace_back(child->getX(), child->getY());
    return places;
}

TEST(UIBox, GrowsWithItsChildrenAndPlacesThemByAttachmentThenByAlignment) {
    const auto leaf = create<Leaf>(30, 10);
    const auto wide = create<Leaf>(50, 20);
    const auto box = create<UIBox>();
    box->setAlign(UIObject::RIGHT, UIObject::TOP);
    box->setPadding(10);
    with(box, {leaf, wide});
    // The widest child and both paddings give 50 + 20 = 70. The right edge then puts leaf at 70 -
    // 10 - 30 = 30.
    EXPECT_EQ(box->getWidth(), 70);
    EXPECT_EQ(box->getHeight(), 40);
    EXPECT_EQ(placesIn(*box), (Places{{30, 10}, {10, 10}}));

    struct {
        void (UIObject::*attachH)(double);
        void (UIObject::*attachV)(double);
        double boxWidth, boxHeight, x, y;
    } const cases[] = {
        {&UIObject::attachLeft, &UIObject::attachTop, 95, 75, 55, 55},  // pushes the far edge away
        {&UIObject::attachRight, &UIObject::attachBottom, 70, 40, -15, -25},
        {&UIObject::attachCenterH, &UIObject::attachCenterV, 70, 40, 65, 60},
    };
    // The cases share one leaf, so each attachment also has to replace the one before it.
    for (const auto& c : cases) {
        (*leaf.*c.attachH)(45);
        (*leaf.*c.attachV)(45);
        EXPECT_EQ(box->getWidth(), c.boxWidth);
        EXPECT_EQ(box->getHeight(), c.boxHeight);
        EXPECT_EQ(placesIn(*box).front(), std::make_pair(c.x, c.y));
    }

    wide->setIgnoreSize();
    // Now leaf alone counts, 30 + 20 = 50, and wide lands at 50 - 10 - 50 = -10.
    EXPECT_EQ(box->getWidth(), 50);
    EXPECT_EQ(wide->getX(), -10);  // still aligned at the right edge
}

TEST(UIBox, FillsItsGroupWhateverItsOwnSizeAndTakesNoRoomThere) {
    const auto inner = create<UIBox>();
    const auto leaf = create<Leaf>(20, 20);
    const auto filling = with(create<UIBox>(), {inner});
    const auto box = with(create<UIBox>(), {filling, leaf});
    inner->setFillMode();
    filling->setFixedSize(500, 500);
    // It fills across only, so its fixed width of 500 gives way while its fixed height still
    // counts. That is why box is 20 wide, from the leaf, but 500 high.
    filling->setFillMode(true, false);
    EXPECT_EQ(box->getWidth(), 20);
    EXPECT_EQ(box->getHeight(), 500);
    box->setFixedSize(200, 100);
    box->setPadding(5);
    // The width passes down two levels: 200 less the paddings of 5 on either side.
    EXPECT_EQ(inner->getWidth(), 190);
    EXPECT_EQ(inner->getHeight(), 500);
    leaf->setFixedSize(30, 30);  // a change elsewhere comes round to the same
    EXPECT_EQ(filling->getWidth(), 190);
}

TEST(UIHBox, PutsChildrenSideBySideWithGapsAndSpacers) {
    const auto row = with(create<UIHBox>("row"), {create<Leaf>(10, 4), create<Leaf>(20, 4), create<Leaf>(30, 4)});
    row->setAlignH(UIObject::LEFT);
    row->setPaddingL(2);
    row->setGap(5);
    // 2 + 10 + 5 + 20 + 5 + 30 = 72, with gaps between children but none after the last.
    EXPECT_EQ(row->getWidth(), 72);
    EXPECT_EQ(placesIn(*row), (Places{{2, 0}, {17, 0}, {42, 0}}));

    // The spacer is a child like the others and gets gaps on both sides: the next one starts at 17
    // - 8 + 5 = 14. Having no height, it is centered at 2 in a row 4 high.
    row->addChild(create<UISpacer>(-8), 1);
    // A hidden child keeps its place in the row.
    row->childList().back()->setVisible(false);
    row->childList().back()->attachCenterH(100);  // not on this axis
    EXPECT_EQ(placesIn(*row), (Places{{2, 0}, {17, 2}, {14, 0}, {39, 0}}));

    row->setAlignH(UIObject::RIGHT);
    EXPECT_EQ(row->childList().front()->getX(), 2);  // not before the next layout
    row->setFixedWidth(100);
    // The contents are now 69 wide, so they move by 100 - 69 = 31, and the left padding of 2 comes
    // on top.
    EXPECT_EQ(row->childList().front()->getX(), 33);
    // An empty row must not count a gap of minus one.
    EXPECT_EQ(create<UIHBox>()->getWidth(), 0);
}

TEST(UIVBox, PutsChildrenBelowEachOther) {
    const auto column = with(create<UIVBox>(), {create<Leaf>(10, 4), create<Leaf>(20, 6)});
    column->addSpacer(10);
    column->setGap(1);
    EXPECT_EQ(column->getHeight(), 22);
    // Down the column a gap of 1 follows each child, 4 + 1 = 5 and 5 + 6 + 1 = 12. Across it each
    // is centered in the width of 20, the spacer without width at 10.
    EXPECT_EQ(placesIn(*column), (Places{{5, 0}, {0, 5}, {10, 12}}));
}

TEST(Layout, MovesTheDisplayOfALeafAndTheContainerOfAGroup) {
    const auto leaf = create<Leaf>(20, 20);
    const auto group = with(create<UIBox>(), {leaf});
    group->setPadding(10);
    const auto root = with(create<UIBox>(), {group, create<Leaf>(100, 100)});
    leaf->setOffset(3, 4);
    group->setOffset(1, 1);
    // The padding of 10 plus the leaf's own offset. The group is 40 wide and centered in 100, so
    // its container stands at 30 + 1.
    EXPECT_EQ(leaf->getDisplay()->getPosition(), (base::geom::Point{13, 14}));
    EXPECT_EQ(group->getDisplay()->getPosition(), (base::geom::Point{31, 31}));
    // An object's global position leaves out its own offset but takes in those of the groups
    // above: 30 + 1 + 10 = 41.
    EXPECT_EQ(leaf->getGlobalPosition(), (base::geom::Point{41, 41}));
    EXPECT_EQ(group->getGlobalPosition(), (base::geom::Point{30, 30}));
    EXPECT_EQ(root->getWidth(), 100);
}

TEST(Layout, DrawsChildrenInTheirOrderUntilOneIsBroughtToTheTop) {
    const auto row = create<UIHBox>();
    const auto first = create<Leaf>(1, 1), second = create<Leaf>(1, 1), behind = create<Leaf>(1, 1);
    with(row, {first, second});
    row->addChild(behind, 0);
    // This changes the drawing order and not the child order, so the layout still finds first at
    // index 1.
    row->bringToTop(*first);
    EXPECT_EQ(row->getChildIndex(*first), 1);
    std::vector<std::shared_ptr<zel::gpustage::CoreDisplay>> drawn;
    // With one id for the three nodes, the search collects them in the order in which they are
    // drawn.
    for (const auto& leaf : {first, second, behind}) leaf->getDisplay()->setId("leaf");
    row->getContainer()->findById("leaf", drawn);
    EXPECT_EQ(drawn, (decltype(drawn){behind->getDisplay(), second->getDisplay(), first->getDisplay()}));
}

// Writes down what it hears, with the ids of the groups and objects.
struct Witness : base::Object {
    void layoutH(const UIObjectEvent& event) {
        // Cuts off the common prefix; a type shorter than that would make substr throw.
        const auto type = event.type().substr(std::string_view("UIObjectEvent_").size());
        heard.push_back(std::string(type) + " " + event.toGrp.id + "/" + event.object.id);
    }
    std::vector<std::string> heard;
};

TEST(Layout, TellsEveryGroupAboveWhatCameAndWent) {
    const auto inner = create<UIVBox>(nullptr, "inner");
    const auto middle = with(create<UIGroup>(nullptr, "middle"), {inner});
    const auto root = with(create<UIBox>(nullptr, "root"), {middle});
    const auto witness = create<Witness>();
    for (UIGroup* group : std::initializer_list<UIGroup*>{inner.get(), middle.get(), root.get()}) {
        group->signalLayout.add(witness.get(), &Witness::layoutH);
    }
    const auto leaf = create<Leaf>(1, 1, "leaf");
    inner->addChild(leaf);
    // Each group on the way up reports the same event, and it names the group that took the leaf,
    // not the one reporting.
    EXPECT_EQ(witness->heard, std::vector<std::string>(3, "ADDED inner/leaf"));

    witness->heard.clear();
    root->addChild(leaf);  // leaves the other group first
    const std::string left = "REMOVED inner/leaf";
    // The removal is heard from inner, middle and root, the adding from root alone, as nothing
    // stands above it.
    EXPECT_EQ(witness->heard, (std::vector<std::string>{left, left, left, "ADDED root/leaf"}));

    witness->heard.clear();
    root->removeChildren();
    // Direct children are reported in their order; inner goes along inside middle without an event
    // of its own.
    EXPECT_EQ(witness->heard, (std::vector<std::string>{"REMOVED root/middle", "REMOVED root/leaf"}));
    EXPECT_EQ(root->getContainer()->getChildCount(), 0);
    EXPECT_EQ(root->getWidth(), 0);
    EXPECT_EQ(middle->getParent(), nullptr);
}

TEST(Layout, LetsAViewBuildItsChildrenWhileItIsMade) {
    struct Panel : UIBox {
        // Listener, child and padding are set up before create has returned an owner for the
        // panel, so none of these calls may depend on one.
        Panel() : UIBox(nullptr, "panel") {
            signalLayout.add(this, [this](const UIObjectEvent& event) { heard = event.object.id; });
            addChild(create<Leaf>(30, 20, "icon"));
            setPadding(5);
        }
        std::string heard;
    };
    const auto panel = create<Panel>();
    EXPECT_EQ(panel->heard, "icon");
    EXPECT_EQ(with(create<UIBox>(), {panel})->getWidth(), 40);
}

TEST(Layout, SurvivesListenersThatTakeThingsAway) {
    auto root = create<UIBox>(nullptr, "root");
    const auto owner = create<Witness>();
    root->signalLayout.add(owner.get(), [&](const UIObjectEvent& event) {
        if (event.type() == UIObjectEvent::ADDED.name) {
            // Removing the object raises REMOVED while ADDED is still being told. The branch below
            // then drops the last outside hold on root, so group and leaf must live on until the
            // running calls return.
            event.object.remove();
        } else {
            owner->heard.push_back(event.object.id);
            root.reset();
        }
    });
    root->addChild(create<Leaf>(1, 1, "only held by its group"));
    EXPECT_EQ(owner->heard, std::vector<std::string>{"only held by its group"});
    EXPECT_EQ(root, nullptr);
}

TEST(MediatedUIBox, AsksForItsMediatorsWheneverItIsShown) {
    const auto bus = create<rigwork::EventDispatcher>();
    const auto witness = create<Witness>();
    for (const auto& type : {UIObjectEvent::MEDIATE, UIObjectEvent::UNMEDIATE}) {
        bus->add(type, witness.get(), &Witness::layoutH);
    }
    zel::Host::fill(bus.get());
    const auto box = create<MediatedUIBox>(nullptr, "box");
    const auto group = create<UIBox>(nullptr, "group");
    group->addChild(box);
    group->bringToTop(*box);
    box->destroy();
    // Being brought to the top counts as being shown again, hence the second MEDIATE. destroy ends
    // the mediation but leaves the box in its group.
    EXPECT_EQ(witness->heard, (std::vector<std::string>{"MEDIATE box/box", "MEDIATE box/box", "UNMEDIATE box/box"}));
    EXPECT_TRUE(group->hasChild(*box));

    // A mediator that takes the box away at once.
    bus->add(UIObjectEvent::MEDIATE, witness.get(), [](const UIObjectEvent& event) { event.object.remove(); });
    group->addChild(box);
    // The listener removes the box while addChild is still at work, which must not attach the
    // display afterwards.
    EXPECT_EQ(box->getDisplay()->getParent(), nullptr);
    // The bus is local to this test, so the host must not keep it for later ones.
    zel::Host::fill(static_cast<rigwork::EventDispatcher*>(nullptr));
}

TEST(Layout, NoObjectEndsUpInItselfOrInTwoGroups) {
    const auto leaf = create<Leaf>(10, 10);
    const auto inner = with(create<UIBox>(), {leaf});
    const auto outer = with(create<UIBox>(), {inner});
    EXPECT_THROW(inner->addChild(inner), base::Error);
    EXPECT_THROW(inner->addChild(outer), base::Error);
    // Both refused calls must leave the tree as it was.
    EXPECT_EQ(inner->getParent(), outer.get());

    const auto other = create<UIBox>();
    // Taking leaf out of inner fires this listener, which gives it to other before outer has it.
    // The outer call must notice the new parent and give up, so outer still holds inner alone.
    inner->signalLayout.addOnce(inner.get(), [&] { other->addChild(leaf); });
    outer->addChild(leaf);
    EXPECT_EQ(leaf->getParent(), other.get());
    EXPECT_EQ(outer->getChildCount(), 1);
}

}  // namespace
