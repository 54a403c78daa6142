/*
 * Drives the debug menu with pointer events and reads the outcome from registers, positions and
 * the number of open overlays. DebugViewTest joins a Debugger, which holds the registers and runs
 * commands, with a DebugView linked to a stage of 1000 x 600 units. Layout is in cells of 35
 * units, and the controls here are two cells high, so one of width 4 covers 140 x 70 and has its
 * middle at 70, 35. The pointer coordinates follow from that. A group has to be added and the menu
 * opened before touches can reach its controls.
 */
#include "zel/debug/view/DebugView.h"

#include <gtest/gtest.h>

#include "platform/drawing/DisplayContainer.h"
#include "platform/drawing/Faces.h"
#include "platform/drawing/Shape.h"
#include "platform/files/Folders.h"
#include "support/Screen.h"
#include "zel/debug/Debugger.h"
#include "zel/debug/view/GroupClass.h"
#include "zel/debug/view/ToggleButton.h"
#include "zel/debug/view/ViewGroup.h"
#include "zel/debug/view/ViewMenu.h"
#include "zel/debug/view/ViewPopup.h"
#include "zel/debug/view/ViewProfile.h"
#include "zel/debug/view/ViewRegisterLabel.h"
#include "zel/debug/view/ViewSlider.h"
#include "zel/gpustage/s2d/Quad2d.h"
#include "zel/helper/GpuHelper.h"

namespace {

using base::create;
using base::Value;
using base::geom::Point;
using platform::window::PointerEvent;
using zel::debug::Debugger;
using namespace zel::debug::view;

// The down command changes main_speed while the button is held, and the up command puts it back to
// 1. The values are expressions, so 1/20 is a division.
struct SpeedGroup : ViewGroup {
    SpeedGroup() {
        addItem(create<ViewButton>("10x", 4)->setDownCommand("main_speed=10")->setUpCommand("main_speed=1"), 0, 0);
        addItem(create<ViewButton>("x1/20", 4)->setDownCommand("main_speed=1/20")->setUpCommand("main_speed=1"), 0, 2);
        addItem(
            create<ViewMenu>("Speed", 4)->addRegisterSets("main_speed", {{"x1", "1"}, {"x2", "2"}, {"x1/30", "1/30"}}),
            0, 4);
    }
};

struct ReelGroup : ViewGroup {
    ReelGroup() {
        addItem(create<ToggleButton>("Slow reels", 5, "slow_reels"), 0, 0);
        addItem(create<ViewSlider>(9, "bounce", 0, 10, 1), 0, 2);
        addItem(create<ViewRegisterLabel>("bounce", 4, 2), 5, 0);
    }
};

// The popup names a register, not a group, so its content can be set later through machine_tests.
struct ToolsGroup : ViewGroup {
    ToolsGroup() {
        addItem(create<ViewPopup>("Reels", 4)->setGroupClassRegister("machine_tests"), 0, 0);
        addItem(create<ToggleButton>("Unlock all", 5, "unlock"), 4, 0);
        addItem(create<ViewRegisterLabel>("fps", 4), 9, 0);
    }
};

struct SpinProfile : ViewProfile {
    void apply(DebugView& view) override {
        ++applied;
        view.addGroup(create<SpeedGroup>(), 0, 0, DebugView::BOTTOM_RIGHT);
        view.addGroup(create<ToolsGroup>(), 0, 0, DebugView::TOP_LEFT);
    }
    int applied = 0;
};

class DebugViewTest : public testing::Test {
protected:
    DebugViewTest() {
        platform::drawing::addFaces();
        // Storage in a temporary folder of its own keeps what one test saves from the next.
        platform::files::Folders::setStorage(folder);
    }
    ~DebugViewTest() override { platform::files::remove(folder); }

    // The menu of a new run of the program, on a screen of 1000 x 600 units.
    void start() {
        view = create<DebugView>();
        stage = create<platform::window::NativeStage>(
            platform::window::NativeStage::Options{.title = "test", .width = 1000, .height = 600});
        view->linkStage(stage, 1);
    }
    void open(std::shared_ptr<ViewGroup> group, int attachPoint = DebugView::TOP_LEFT) {
        start();
        view->addGroup(std::move(group), 0, 0, attachPoint);
        debugger.runCommand("menu()");
    }
    // The id tells fingers apart; a press and its release must carry the same one.
    void touch(PointerEvent::Kind kind, double x, double y, int id = 1) { stage->sendPointer({kind, {x, y}, id}); }
    void tap(double x, double y) {
        touch(PointerEvent::DOWN, x, y);
        touch(PointerEvent::UP, x, y);
    }
    Value reg(const char* name) { return debugger.getRegister(name)->get(); }
    // Popups and lists are children of the display's second child. The display is null while the
    // menu is closed, so this may be called only while it is open.
    std::size_t overlays() const {
        return std::static_pointer_cast<platform::drawing::DisplayContainer>(view->getDisplay()->childAt(1))
            ->numChildren();
    }
    static Point place(const ViewGroup& group) { return {group.getDisplay()->x, group.getDisplay()->y}; }

    platform::files::Path folder = platform::files::temporary();
    // Declared before the stage and the view, so it is destroyed after them.
    Debugger debugger;
    std::shared_ptr<platform::window::NativeStage> stage;
    std::shared_ptr<DebugView> view;
};

TEST_F(DebugViewTest, RemembersItsProfile) {
    const auto spin = create<SpinProfile>();
    const auto others = create<SpinProfile>();
    // Profiles are added after the start, so a remembered one is applied when it is added.
    const auto startWithProfiles = [&] {
        start();
        view->addProfile("memory", others);
        view->addProfile("spin", spin);
        view->addProfile("ui", others);
    };
    startWithProfiles();
    EXPECT_EQ(spin->applied, 0);
    debugger.setRegister("debug_profile", "spin");
    debugger.setRegister("debug_profile", "spin");  // the same again puts the groups back
    debugger.setRegister("advanced_tests", "none of this name");
    EXPECT_EQ(spin->applied, 2);
    startWithProfiles();
    EXPECT_EQ(spin->applied, 3);
    EXPECT_EQ(others->applied, 0);
}

TEST_F(DebugViewTest, GroupsAreCountedFromTheirEdge) {
    start();
    struct Case {
        int attachPoint;
        int x;
        int y;
        Point place;
    };
    // The group is 8 cells wide and 4 high, 280 x 140. At the top right, one cell in gives x =
    // 1000 - 280 - 35 = 685; at the bottom right y = 600 - 140 = 460; at the middle y = (600 -
    // 140) / 2 - 35 = 195, so there y counts upwards.
    for (const Case& c :
         {Case{DebugView::TOP_LEFT, 1, 2, {35, 70}}, Case{DebugView::TOP_RIGHT, 1, 0, {685, 0}},
          Case{DebugView::BOTTOM_RIGHT, 0, 0, {720, 460}}, Case{DebugView::MIDDLE_LEFT, 0, 1, {0, 195}}}) {
        const auto group = create<ViewGroup>();
        const auto first = create<ViewButton>("first", 4);
        group->addItem(first, 0, 0);
        group->addItem(create<ViewButton>("second", 4), 4, 2);
        view->addGroup(group, c.x, c.y, c.attachPoint);
        view->toggle();
        EXPECT_EQ(place(*group), c.place);
        // The first control is the one at the corner.
        EXPECT_EQ(first->getDisplay()->x, c.attachPoint & 8 ? 140 : 0);
        // When mirrored, the first button lies behind the second one's 140 units across or 70
        // down.
        EXPECT_EQ(first->getDisplay()->y, c.attachPoint & (2 | 32) ? 70 : 0);
        view->toggle();
        EXPECT_EQ(group->getDisplay(), nullptr);
    }
}

TEST_F(DebugViewTest, ResizingKeepsItOpenOrClosed) {
    const auto group = create<SpeedGroup>();
    open(group, DebugView::BOTTOM_RIGHT);
    view->setDimensions(2000, 800);
    // At scale 2 the stage measures 1000 x 400 units, so the group of 140 x 210 at the bottom
    // right starts at 860, 190.
    EXPECT_EQ(view->getDisplay()->scaleX, 2);
    EXPECT_EQ(place(*group), (Point{860, 190}));
    view->toggle();
    view->setDimensions(1000, 600);
    EXPECT_EQ(view->getDisplay(), nullptr);
}

TEST_F(DebugViewTest, ButtonsActWhilePressedAndOnClicks) {
    const auto group = create<ViewGroup>();
    group->addItem(create<ViewButton>("Hold", 4)
                       ->setDownCommand("speed=10")
                       ->setUpCommand("speed=1")
                       ->setClickedCommand("clicked=true"),
                   0, 0);
    group->addItem(create<ToggleButton>("Toggle", 4, "switch"), 4, 0);
    open(group);
    touch(PointerEvent::DOWN, 70, 35);
    EXPECT_EQ(reg("speed"), Value(10));
    touch(PointerEvent::UP, 900, 500, 2);  // another finger
    EXPECT_EQ(reg("speed"), Value(10));
    // The finger lifts outside the button, which runs the up command but is no click.
    touch(PointerEvent::UP, 900, 500);
    EXPECT_EQ(reg("speed"), Value(1));
    EXPECT_TRUE(reg("clicked").isNull());
    tap(70, 35);
    EXPECT_EQ(reg("clicked"), Value(true));

    tap(200, 35);
    EXPECT_EQ(reg("switch"), Value(true));
    tap(200, 35);
    EXPECT_EQ(reg("switch"), Value(false));
}

TEST_F(DebugViewTest, WhatAHeldButtonSwitchedOnEndsWithoutTheMenu) {
    debugger.setRegister("tests", GroupClass::of<SpeedGroup>());
    const auto group = create<ViewGroup>();
    group->addItem(create<ViewPopup>("Speed", 4)->setGroupClassRegister("tests"), 0, 0);
    open(group);
    tap(70, 35);
    ASSERT_EQ(overlays(), 1u);
    touch(PointerEvent::DOWN, 200, 35);  // the popup's first button
    EXPECT_EQ(reg("main_speed"), Value(10));
    view->toggle();
    EXPECT_EQ(reg("main_speed"), Value(10));
    // The menu is closed, yet the release must still run the up command, or main_speed would stay
    // at 10.
    touch(PointerEvent::UP, 200, 35);
    EXPECT_EQ(reg("main_speed"), Value(1));
}

TEST_F(DebugViewTest, SlidersFollowThePointerInSteps) {
    const auto group = create<ViewGroup>();
    group->addItem(create<ViewSlider>(9, "steps", 0, 10, 1), 0, 0);
    group->addItem(create<ViewSlider>(9, "free", 0.5, 1.5), 0, 2);
    open(group);
    // The track is 305 units long and starts 5 units in: (152 - 5) / 305 * 10 = 4.8, which the
    // step of 1 rounds to 5.
    touch(PointerEvent::DOWN, 152, 35);
    EXPECT_EQ(reg("steps"), Value(5.0));
    touch(PointerEvent::MOVE, 700, 500);
    EXPECT_EQ(reg("steps"), Value(10.0));
    touch(PointerEvent::MOVE, 2, 35);
    EXPECT_EQ(reg("steps"), Value(0.0));
    touch(PointerEvent::MOVE, 152, 35);
    view->toggle();
    // Closing the menu ended the drag; otherwise this move would give 10.
    touch(PointerEvent::MOVE, 300, 35);
    EXPECT_EQ(reg("steps"), Value(5.0));
    touch(PointerEvent::UP, 300, 35);
    view->toggle();
    // A quarter along the track gives 0.5 + 0.25 * 1 = 0.75, and with no step given it isn't
    // rounded.
    tap(5 + 305 / 4.0, 105);
    EXPECT_DOUBLE_EQ(reg("free").number(), 0.75);
}

TEST_F(DebugViewTest, MenusScrollFirstAndThenRunWhatIsChosen) {
    const auto menu = create<ViewMenu>("Speed", 4);
    // Values are expressions, so a text needs its own quotes.
    menu->addRegisterSets("speed", {{"Fast", "'very fast'"}, {"2"}, {"3"}});
    std::vector<std::string> chosen;
    menu->itemClickedSignal.add(menu.get(), [&](const std::string& label) { chosen.push_back(label); });
    const auto group = create<ViewGroup>();
    group->addItem(menu, 0, 0);
    open(group);
    tap(70, 35);
    ASSERT_EQ(overlays(), 1u);
    touch(PointerEvent::DOWN, 70, 35);
    // A press that moves scrolls the list and chooses nothing on release, so the register is still
    // null.
    touch(PointerEvent::MOVE, 70, 95);  // down by one entry
    touch(PointerEvent::UP, 70, 95);
    EXPECT_TRUE(reg("speed").isNull());
    tap(70, 95);
    EXPECT_EQ(reg("speed"), Value("very fast"));
    EXPECT_EQ(chosen, std::vector<std::string>{"Fast"});
    EXPECT_EQ(overlays(), 0u);

    tap(70, 35);
    tap(600, 300);  // elsewhere
    EXPECT_EQ(overlays(), 0u);
}

TEST_F(DebugViewTest, PopupsOpenBesideTheirControlAndStayWhileUsed) {
    struct Inner : ViewGroup {
        Inner() {
            addItem(create<ViewMenu>("Menu", 4)->addItem("entry", "entry=1"), 0, 0);
            addItem(create<ToggleButton>("Toggle", 4, "switch"), 4, 0);
        }
    };
    const auto group = create<ViewGroup>();
    group->addItem(create<ViewPopup>("Nothing yet", 4)->setGroupClassRegister("tests"), 0, 0);
    group->addItem(create<ViewPopup>("Inner", 4)->setGroupClass(GroupClass::of<Inner>()), 0, 2);
    open(group, DebugView::TOP_RIGHT);
    // The register tests is not set, so there is no group to open.
    tap(930, 35);
    EXPECT_EQ(overlays(), 0u);
    tap(930, 105);
    ASSERT_EQ(overlays(), 1u);
    const double left = 860 - 8 * 35;  // mirrored: the inner menu is at the right
    // 580 + 210 = 790 is the middle of the inner menu, whose list becomes the second overlay.
    tap(left + 210, 105);
    EXPECT_EQ(overlays(), 2u);
    tap(left + 70, 105);  // the list's margin lies over it, and scrolls
    EXPECT_EQ(overlays(), 2u);
    tap(left + 70, 67);  // the edge of the popup itself
    EXPECT_EQ(overlays(), 1u);
    tap(left + 70, 105);
    EXPECT_EQ(reg("switch"), Value(true));
    EXPECT_EQ(overlays(), 1u);
}

TEST_F(DebugViewTest, RegisterLabelsShowWhatIsThere) {
    struct Label : ViewRegisterLabel {
        using ViewRegisterLabel::ViewRegisterLabel;
        std::string shown() const { return label(); }
    };
    // The 2 is the number of decimals, which applies to numbers and not to texts; null shows a
    // dash.
    const auto label = create<Label>("value", 4, 2);
    EXPECT_EQ(label->shown(), "-");
    for (const auto& [value, shown] :
         std::vector<std::pair<Value, std::string>>{{3.14159, "3.14"}, {"fast", "fast"}, {nullptr, "-"}, {2, "2.00"}}) {
        debugger.setRegister("value", value);
        EXPECT_EQ(label->shown(), shown);
    }
}

TEST_F(DebugViewTest, EditModeDragsGroupsByCells) {
    const auto group = create<ViewGroup>();
    group->addItem(create<ToggleButton>("Toggle", 8, "switch"), 0, 0);
    open(group, DebugView::TOP_RIGHT);
    debugger.setRegister("debug_editMode", true);
    touch(PointerEvent::DOWN, 900, 35);
    touch(PointerEvent::MOVE, 870, 35);
    touch(PointerEvent::MOVE, 830, 35);  // starts the drag
    EXPECT_EQ(place(*group).x, 720);
    // From the press the pointer is now 71 to the left and 75 down, two whole cells of 35 each
    // way.
    touch(PointerEvent::MOVE, 829, 110);
    EXPECT_EQ(place(*group), (Point{720 - 70, 70}));
    // The group stops at the top and 17 cells from where it began, though the pointer has gone 40
    // cells to the left.
    touch(PointerEvent::MOVE, -500, -500);
    EXPECT_EQ(place(*group), (Point{720 - 17 * 35, 0}));
    touch(PointerEvent::UP, -500, -500);
    touch(PointerEvent::MOVE, 900, 35);
    EXPECT_EQ(place(*group).x, 720 - 17 * 35);
    EXPECT_TRUE(reg("switch").isNull());

    // Also after the menu was closed and opened.
    view->toggle();
    view->toggle();
    // The group now spans 125 to 405, so 300 is on the toggle, but in edit mode a tap doesn't
    // switch it.
    tap(300, 35);
    EXPECT_TRUE(reg("switch").isNull());
    debugger.setRegister("debug_editMode", false);
    tap(300, 35);
    EXPECT_EQ(reg("switch"), Value(true));
}

TEST_F(DebugViewTest, OpensOverTheDrawnGame) {
    // At a scale of 1.6 the 1280 x 720 pixels make 800 x 450 units. Taps on this screen are in
    // pixels, so 500, 56 is 312.5, 35 in the menu.
    support::Screen screen(1280, 720, 1.6);
    const auto salon = create<platform::drawing::Shape>();
    salon->fillRadial({{0xB02A6E, 1, 0}, {0x360A35, 1, 1}}, {400, 200}, 500);
    salon->drawRect({0, 0, 800, 450});
    for (int reel = 0; reel < 5; ++reel) {
        salon->fillLinear({{0xFFE28A, 1, 0}, {0xD9801F, 1, 1}}, {0, 80}, {0, 360});
        salon->drawRoundRect({130.0 + 110 * reel, 80, 100, 280}, 12);
        salon->fillLinear({{0x2A0A2C, 1, 0}, {0x6A2CC4, 1, 0.5}, {0x2A0A2C, 1, 1}}, {0, 84}, {0, 356});
        salon->drawRoundRect({134.0 + 110 * reel, 84, 92, 272}, 9);
    }
    screen.root().addChild(zel::helper::GpuHelper::quad2dFromDisplay(salon, *screen.group));

    view = create<DebugView>();
    view->linkStage(screen.window, 1.6);
    view->addProfile("spin", create<SpinProfile>());
    debugger.setRegister("debug_profile", "spin");
    debugger.setRegister("machine_tests", GroupClass::of<ReelGroup>());
    debugger.setRegister("fps", "59.94");
    debugger.setRegister("bounce", 6);
    const auto without = screen.shoot();
    view->toggle();
    const auto open = screen.shoot("debug-menu");
    // The first pixel lies on the Reels control, the second in the middle of the screen, where the
    // menu draws nothing.
    EXPECT_NE(open->row(56)[30], without->row(56)[30]);
    EXPECT_EQ(open->row(360)[640], without->row(360)[640]);

    screen.tap(500, 56);  // "Unlock all"
    screen.tap(100, 56);  // "Reels"
    screen.shoot("debug-menu-popup");
    // In units this is 737.5, 275, in the uppermost of the group's three rows: at the bottom right
    // the order is turned round, so the menu added last is on top.
    screen.tap(1180, 440);  // "Speed"
    screen.shoot("debug-menu-list");
    screen.tap(600, 600);
    debugger.setRegister("debug_editMode", true);
    screen.touch(PointerEvent::DOWN, 1180, 600);
    screen.shoot("debug-menu-edit");
    screen.touch(PointerEvent::UP, 1180, 600);
}

}  // namespace
