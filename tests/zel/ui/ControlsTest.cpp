/*
 * Drives buttons, two kinds of scrolling list and a scroll bar with made-up touches on a small
 * screen, and reads back what they signal and where their parts are. The clock is held for each
 * test, so a drag lasts just as long as its steps, and lists glide on when ticked. The row list
 * binds a few views to many entries; the grid list shows and hides items it holds and can have a
 * refresh item on top. Positions in both lists count rows, not pixels.
 */
#include <gtest/gtest.h>

#include "base/Error.h"
#include "platform/Clock.h"
#include "support/Allocations.h"
#include "support/Screen.h"
#include "zel/gpustage/s2d/Quad2d.h"
#include "zel/gpustage/touch/SwipeEvent.h"
#include "zel/layout/UISpacer.h"
#include "zel/layout/core/UIBox.h"
#include "zel/ui/button/CheckButton.h"
#include "zel/ui/control/GridScrollRefreshItem.h"
#include "zel/ui/control/NewScrollControl.h"
#include "zel/ui/control/ScrollItemData.h"
#include "zel/ui/control/ScrollItemView.h"
#include "zel/ui/control/TouchGridScrollControl.h"
#include "zel/ui/control/TouchScrollControl.h"

namespace {

using namespace zel::ui::button;
using namespace zel::ui::control;
using platform::Clock;
using platform::window::PointerEvent;
using zel::gpustage::s2d::Quad2d;
using zel::layout::core::UIBox;
using Told = std::vector<std::string>;

struct ControlsTest : testing::Test {
    ControlsTest() { Clock::hold(); }
    ~ControlsTest() override { Clock::release(); }

    // Moves a finger in steps of 20 ms.
    void drag(double x, double fromY, double toY, bool release = true) {
        screen.touch(PointerEvent::DOWN, x, fromY);
        for (int step = 1; step <= 5; ++step) {
            Clock::step(20ms);
            // From 60 to 40 the finger passes 56, 52, 48 and 44, so a list can take a speed from
            // the moves.
            screen.touch(PointerEvent::MOVE, x, fromY + (toY - fromY) * step / 5);
        }
        if (release) screen.touch(PointerEvent::UP, x, toY);
    }
    void place(const std::shared_ptr<UIBox>& box) {
        screen.root().addChild(box->getDisplay());
        box->processPosition();
    }

    support::Screen screen{320, 180};
};

struct LookButton : BaseButton {
    using BaseButton::BaseButton;
    void setState(int state) override {
        // The base goes first, so that the state noted is the one it settled on.
        BaseButton::setState(state);
        states.push_back(_currentState);
    }
    void applyPulse(double intensity) override { brightest = std::max(brightest, intensity); }
    std::vector<int> states;
    double brightest = 0;
};

TEST_F(ControlsTest, AButtonFollowsItsTouches) {
    const auto quad = base::create<Quad2d>(40, 20);
    quad->setPosition(100, 50);
    screen.root().addChild(quad);
    const auto button = base::create<LookButton>(quad);
    Told told;
    button->signalPressed.add(button.get(), [&] { told.push_back("pressed"); });
    button->signalRolledOut.add(button.get(), [&] { told.push_back("out"); });
    button->signalGlobalReleased.add(button.get(), [&] { told.push_back("released"); });
    button->signalClicked.add(button.get(), [&] { told.push_back("clicked"); });

    screen.tap(120, 60);
    EXPECT_EQ(told, (Told{"pressed", "released", "clicked"}));
    EXPECT_EQ(button->states, (std::vector<int>{BaseButton::UP_STATE, BaseButton::DOWN_STATE, BaseButton::UP_STATE}));

    told.clear();
    // Released at 160, well below the button, which ends at 70: out comes first and no click
    // follows.
    drag(120, 60, 160);
    EXPECT_EQ(told, (Told{"pressed", "out", "released"}));

    told.clear();
    screen.touch(PointerEvent::DOWN, 120, 60);
    // A cancelled touch reports the release before the roll-out, the other way round from the
    // drag, and does not click either.
    screen.touch(PointerEvent::CANCEL, 120, 60);
    EXPECT_EQ(told, (Told{"pressed", "released", "out"}));
    EXPECT_EQ(button->states.back(), BaseButton::UP_STATE);

    // This press starts beside the button, at 80 where it begins at 100, and slides onto it.
    screen.touch(PointerEvent::DOWN, 80, 60);
    screen.touch(PointerEvent::MOVE, 120, 60);
    quad->setPosition(200, 50);
    screen.touch(PointerEvent::UP, 120, 60);
    EXPECT_EQ(button->states.back(), BaseButton::UP_STATE) << "it has moved away from under the finger";

    screen.touch(PointerEvent::DOWN, 220, 60);
    screen.stage->ignoreInputFor(1s);  // an advert opens
    EXPECT_EQ(button->states.back(), BaseButton::UP_STATE);
    // Lets the second pass, so that the tap below is silent because of setActive and not because
    // input is ignored.
    Clock::step(1s);

    told.clear();
    quad->setPosition(100, 50);
    button->setActive(false);
    screen.tap(120, 60);
    EXPECT_TRUE(told.empty());
    EXPECT_EQ(button->states.back(), BaseButton::DISABLED_STATE);
}

TEST_F(ControlsTest, AButtonPulsesFourTimes) {
    const auto button = base::create<LookButton>(base::create<Quad2d>(10, 10));
    int finished = 0;
    int ticks = 0;
    button->signalPulseFinish.add(button.get(), [&] { ++finished; });
    // The bound of 1000 ends the loop should the signal not come. 184 ticks are about 3.07
    // seconds, on average 46 ticks a pulse.
    for (button->pulseButton(); finished == 0 && ticks < 1000; ++ticks) button->tick(1.0 / 60);
    EXPECT_EQ(ticks, 184);
    EXPECT_NEAR(button->brightest, 2.5, 0.001);
}

TEST_F(ControlsTest, AToggleHasChangedBeforeOthersHearOfTheClick) {
    const auto quad = base::create<Quad2d>(40, 20);
    const auto mark = base::create<Quad2d>(10, 10);
    screen.root().addChild(quad);
    const auto toggle = base::create<CheckButton>(quad, mark);
    // Starts as true, so that false can come from the listener alone; the toggle is checked to
    // begin with.
    bool seen = true;
    toggle->signalClicked.add(toggle.get(), [&] { seen = toggle->isChecked(); });
    screen.tap(10, 10);
    EXPECT_FALSE(seen);
    EXPECT_FALSE(mark->getVisible());
}

// An entry that remembers the view it is bound to, until the list takes the view away.
struct Line : ScrollItemData {
    explicit Line(int n) : number(n) {}
    void setItemView(ScrollItemView& shownBy) override { view = &shownBy; }
    void removeItemView() override { view = nullptr; }

    int number;
    ScrollItemView* view = nullptr;
};

struct ScrollListTest : ControlsTest {
    void SetUp() override {
        list = base::create<TouchScrollControl>();
        // Five views are enough: a window of 3.5 rows at position 0.9 reaches to 4.4 and touches
        // rows 0 to 4.
        for (int i = 0; i < 5; ++i) {
            views.push_back(base::create<ScrollItemView>(base::create<zel::layout::UISpacer>(80, 20)));
        }
        list->setupGrid({.width = 80, .height = 20, .viewCount = 3.5}, views);
        for (int i = 0; i < 10; ++i) list->addItem(std::make_shared<Line>(i));
        place(list->getBox());
    }
    // Which entries are shown, from the top.
    std::vector<int> shown() const {
        // Sorted by height on the screen. Two views at the same place would fall together, so an
        // overlap shows up as a missing number.
        std::map<double, int> lines;
        for (const auto& view : views) {
            if (view->getDataProvider()) {
                lines[view->getUI()->getY()] = static_cast<Line&>(*view->getDataProvider()).number;
            }
        }
        std::vector<int> numbers;
        for (const auto& [y, number] : lines) numbers.push_back(number);
        return numbers;
    }

    std::shared_ptr<TouchScrollControl> list;
    std::vector<std::shared_ptr<ScrollItemView>> views;
};

TEST_F(ScrollListTest, EntriesForgetTheViewsThatAreCleared) {
    const auto line = std::make_shared<Line>(-1);
    list->addItem(line, 0);
    EXPECT_TRUE(line->view);
    list->clear();
    EXPECT_FALSE(line->view);
}

TEST_F(ScrollListTest, BindsItsFewViewsToWhatIsInSight) {
    EXPECT_EQ(shown(), (std::vector<int>{0, 1, 2, 3, 4}));
    const auto third = std::find_if(views.begin(), views.end(), [](const auto& v) {
        return static_cast<Line&>(*v->getDataProvider()).number == 2;
    });
    const auto kept = (*third)->getDataProvider();
    // Entry 2 stays with its view, now at (2 - 2.5) * 20 = -10, while views that fell out of sight
    // take the new entries.
    list->setScroll(2.5);
    EXPECT_EQ(shown(), (std::vector<int>{2, 3, 4, 5, 6}));
    EXPECT_EQ((*third)->getDataProvider(), kept);
    EXPECT_EQ(kept ? (*third)->getUI()->getY() : 0, -10);
    // Ten entries less 3.5 in sight leave 6.5 as the end. Four entries remain, so one view is
    // unbound.
    list->setScroll(99);
    EXPECT_EQ(list->getScroll(), 6.5);
    EXPECT_EQ(shown(), (std::vector<int>{6, 7, 8, 9}));
}

TEST_F(ScrollListTest, FollowsTheFingerAndGlidesOn) {
    // Half a pixel is too little to count as a drag.
    drag(10, 60, 59.5);
    EXPECT_EQ(list->getScroll(), 0);
    // 20 pixels are one row. The finger stays down, so nothing glides yet.
    drag(10, 60, 40, false);
    EXPECT_NEAR(list->getScroll(), 1, 0.001);
    screen.touch(PointerEvent::UP, 10, 40);
    // Five seconds of frames, enough for the glide to die out; the further tick must then change
    // nothing.
    for (int i = 0; i < 300; ++i) list->tick(1.0 / 60);
    double rest = list->getScroll();
    EXPECT_GT(rest, 2);
    list->tick(1);
    EXPECT_EQ(list->getScroll(), rest);

    // Another finger leaves it alone, also once the system has taken the first.
    drag(10, 60, 50, false);
    rest = list->getScroll();
    screen.touch(PointerEvent::DOWN, 200, 60, 2);
    screen.touch(PointerEvent::MOVE, 200, 20, 2);
    EXPECT_EQ(list->getScroll(), rest);
    screen.touch(PointerEvent::CANCEL, 10, 50);
    screen.touch(PointerEvent::MOVE, 200, 60, 2);
    EXPECT_EQ(list->getScroll(), rest);
}

TEST_F(ScrollListTest, FollowsTheFingerInAWindowThatHasGrown) {
    screen.stage->setScale(2);
    // At twice the scale 40 pixels of the window are 20 of the list, again one row.
    drag(10, 100, 60, false);
    EXPECT_NEAR(list->getScroll(), 1, 0.001);
}

TEST_F(ScrollListTest, MovesWithoutAllocating) {
    // Goes to the far end and back first, so that whatever grows on first use has done so before
    // the count.
    list->setScroll(6);
    list->setScroll(0);
    const std::size_t before = allocations;
    for (double position = 0; position < 6; position += 0.1) list->setScroll(position);
    EXPECT_EQ(allocations, before);
}

struct GridListTest : ControlsTest {
    void SetUp() override {
        list = base::create<TouchGridScrollControl>();
        list->setupGrid(80, 20, true, 3);
    }
    void fill(int count) {
        for (int i = 0; i < count; ++i) {
            const auto face = base::create<UIBox>();
            face->setFixedSize(80, 20);
            list->addItem(base::create<GridScrollItem>(face), -1, true);
        }
        list->initialise();
        place(list->getBox());
    }
    void tick(double seconds) {
        // Small frames instead of one big step, so that animations pass through their states in
        // between.
        for (double t = 0; t < seconds; t += 1.0 / 60) list->tick(1.0 / 60);
    }
    std::shared_ptr<TouchGridScrollControl> list;
};

TEST_F(GridListTest, HidesWhatIsOutOfSightAndClosesUpBehindAShrinkingEntry) {
    fill(10);
    EXPECT_EQ(list->getMaxScroll(), 8);
    list->setScroll(2.5);
    const auto& items = list->itemList();
    EXPECT_FALSE(items[1]->getUI()->getVisible());
    EXPECT_TRUE(items[2]->getUI()->getVisible());
    EXPECT_FALSE(items[7]->getUI()->getVisible());
    // Entries 2 and 3 lie above it: 20 + 20 = 40. With entry 3 shrunk to 5 it is 20 + 5 = 25.
    EXPECT_EQ(items[4]->getUI()->getY(), 40);
    items[3]->isRemoved = true;
    items[3]->getUI()->setFixedHeight(5);
    list->updateScroll();
    EXPECT_EQ(items[4]->getUI()->getY(), 25);
    const Told expected{"min", "none", "max"};
    Told limits;
    list->_signalHitLimit.add(list.get(), [&](const std::string& limit) { limits.push_back(limit); });
    for (const double position : {0.0, 4.0, 20.0}) list->setScroll(position);
    EXPECT_EQ(limits, expected);
}

TEST_F(GridListTest, MovesWithoutAllocating) {
    fill(10);
    const std::size_t before = allocations;
    for (double position = 0; position < 6; position += 0.1) list->setScroll(position);
    EXPECT_EQ(allocations, before);
}

TEST_F(GridListTest, PulledPastItsRefreshItemItWaitsForTheRefresh) {
    const auto refresh = base::create<GridScrollRefreshItem>(base::create<zel::layout::UISpacer>(80, 20));
    list->addRefreshItem(refresh);
    EXPECT_THROW(list->addRefreshItem(refresh), base::Error);
    fill(10);
    // With a refresh item the list comes to rest at 2, which leaves room for it above the entries.
    EXPECT_EQ(list->getScroll(), 2);

    drag(10, 20, 30);  // not far enough: it snaps back
    tick(1);
    EXPECT_EQ(list->getScroll(), 2);
    EXPECT_EQ(refresh->state(), GridScrollRefreshItem::STATE_SHOW);

    drag(10, 10, 50);
    EXPECT_EQ(refresh->state(), GridScrollRefreshItem::STATE_REFRESHING);
    tick(3);
    // Stays at 1, a row short of its rest, until retreatRefresh is called.
    EXPECT_EQ(list->getScroll(), 1);
    list->retreatRefresh();
    EXPECT_EQ(refresh->state(), GridScrollRefreshItem::STATE_RETREAT_AFTER_LOAD);
    tick(1);
    EXPECT_EQ(list->getScroll(), 2);
    EXPECT_EQ(refresh->state(), GridScrollRefreshItem::STATE_SHOW);

    drag(10, 10, 50);
    tick(3);
    list->retreatRefresh();
    // 0.6 seconds leave the list on its way from 1 to 2, which the assertion makes sure of; a tap
    // right then must not strand it there.
    tick(0.6);
    ASSERT_GT(list->getScroll(), 1);
    screen.tap(10, 30);  // within one frame
    tick(1);
    EXPECT_EQ(list->getScroll(), 2);
    EXPECT_EQ(refresh->state(), GridScrollRefreshItem::STATE_SHOW);
    drag(10, 50, 10);
    EXPECT_GT(list->getScroll(), 2);
}

TEST_F(ControlsTest, AScrollBarStepsAndFollowsTheFinger) {
    const auto track = base::create<UIBox>();
    const auto scrubber = base::create<UIBox>();
    track->setFixedSize(20, 150);
    scrubber->setFixedSize(20, 24);
    const auto bar = base::create<NewScrollControl>(150, scrubber, track);
    for (const auto& box : {track, scrubber}) {
        const auto face = base::create<Quad2d>(20, box == track ? 150 : 50);
        box->getContainer()->addChild(face);
        place(box);
    }
    int updates = 0;
    bar->signalUpdated.add(bar.get(), [&] { ++updates; });
    // The scrubber takes 5 / (10 + 5) of the 150, which is 50, and so has 100 pixels to travel.
    bar->setRange(0, 10, 5);
    EXPECT_EQ(scrubber->getHeight(), 50);
    bar->setValue(99);
    EXPECT_EQ(bar->getValue(), 10);
    EXPECT_EQ(scrubber->getOffsetY(), 100);
    // Passing false keeps the change quiet: the one update counted came from the call with 99.
    bar->setValue(0, false);
    EXPECT_EQ(updates, 1);
    screen.tap(10, 120);  // below the scrubber: one step
    EXPECT_EQ(bar->getValue(), 1);
    // 50 of the 100 pixels are half the range: 1 + 5 = 6. At value 1 the scrubber lies from 10 to
    // 60, so 20 takes hold of it.
    drag(10, 20, 70);  // half of its way
    EXPECT_NEAR(bar->getValue(), 6, 0.001);

    const auto quad = base::create<Quad2d>(20, 20);
    quad->setPosition(100, 0);
    screen.root().addChild(quad);
    // The first button steps forward, from 6 to 7; the second is not on the screen and is not
    // tapped.
    bar->setScrollButtons(base::create<BaseButton>(quad), base::create<BaseButton>(base::create<Quad2d>(1, 1)));
    screen.tap(110, 10);
    EXPECT_NEAR(bar->getValue(), 7, 0.001);
    // Disabling covers the buttons as well as the track.
    bar->enabled(false);
    screen.tap(110, 10);
    screen.tap(10, 120);
    EXPECT_NEAR(bar->getValue(), 7, 0.001);
}

}  // namespace
