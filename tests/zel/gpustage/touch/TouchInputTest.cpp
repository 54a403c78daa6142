/*
 * Sends pointer events to a screen with touchable boxes and compares what each node hears, written
 * as a string of names and letters. The tests cover the order of events, fingers that slide, roll
 * or drag, several fingers at once, cancelled input, and second clicks on a layout that has just
 * changed. Many results depend on time, so those tests hold the clock and step it. The last part
 * checks TouchData, the track of one finger, for direction and speed.
 */
#include "zel/gpustage/touch/TouchInput.h"

#include "platform/Clock.h"
#include "platform/window/NativeStage.h"
#include "zel/gpustage/Scene.h"
#include "zel/gpustage/touch/TouchData.h"

namespace {

using namespace zel::gpustage;
using platform::window::PointerEvent;
using touch::SwipeEvent;
using touch::TouchData;

// Events gather in `heard`; after() empties it, sends one event and returns what that event alone
// caused. Events sent in other ways need it cleared by hand.
struct TouchInputTest : Scene {
    // Notes what a node hears: its name and O(ver), o(ut), C(lick), D(own), U(p), M(ove).
    void listen(CoreDisplay& node, char name) {
        node.signalTouch.add(&node, [this, name](const SwipeEvent& event) {
            heard += name;
            // The event type is the index, so the letters must keep the order of the type's
            // values.
            heard += "OoCDUM"[event.getType()];
            heard += ' ';
        });
    }
    std::shared_ptr<Quad2d> button(char name, double x) {
        const auto node = box(0xFF0000, x, 0);
        node->setTouch(true);
        listen(*node, name);
        // Added last, a new button lies above the earlier ones and covers those at the same place.
        screen.root().addChild(node);
        return node;
    }
    std::string after(PointerEvent::Kind kind, double x, double y, int id = 2) {
        heard.clear();
        screen.touch(kind, x, y, id);
        return heard;
    }

    std::string heard;
};

TEST_F(TouchInputTest, RunsFromTheOutermostContainerInwards) {
    const auto panel = base::create<Container2d>();
    panel->addChild(box(0xFFFFFF, 0, 0));
    const auto inner = box(0xFF0000, 0, 0);
    panel->addChild(inner);
    // With false the children take touches as well, so the inner box hears them without a setTouch
    // of its own. With true, further down, the panel keeps them to itself.
    panel->setTouch(true, false);
    button('x', 0);  // below the panel
    screen.root().addChild(panel);
    listen(screen.root(), 'r');
    listen(*panel, 'p');
    listen(*inner, 'b');
    EXPECT_EQ(after(PointerEvent::DOWN, 10, 10), "rD pD bD ");
    EXPECT_EQ(after(PointerEvent::UP, 10, 10), "rU rC pU pC bU bC ");
    panel->setTouch(true, true);
    EXPECT_EQ(after(PointerEvent::DOWN, 10, 10), "rD pD ");
}

TEST_F(TouchInputTest, AFingerSlidesFromOneButtonToTheNext) {
    button('a', 0);
    button('b', 20);
    // No finger is down yet, so a move reaches nobody.
    EXPECT_EQ(after(PointerEvent::MOVE, 10, 10), "");
    after(PointerEvent::DOWN, 10, 10);
    EXPECT_EQ(after(PointerEvent::MOVE, 12, 10), "aM ");
    EXPECT_EQ(after(PointerEvent::MOVE, 30, 10), "ao bO bM ");
    // The button the finger slid to gets the click, though the press began on its neighbour.
    EXPECT_EQ(after(PointerEvent::UP, 30, 10), "bU bC ");
    EXPECT_EQ(after(PointerEvent::UP, 30, 10), "");
}

TEST_F(TouchInputTest, WhatComesUnderAFingerIsNotClicked) {
    button('a', 0);
    listen(screen.root(), 'r');
    EXPECT_EQ(after(PointerEvent::DOWN, 10, 10), "rD aD ");
    const auto dialog = button('d', 0);
    // The dialog hears the finger lift but is not clicked, since the press did not begin on it.
    // The root was there at both moments and gets its click.
    EXPECT_EQ(after(PointerEvent::UP, 10, 10), "rU rC dU ");
    dialog->removeSelf();
    after(PointerEvent::DOWN, 10, 10);
    EXPECT_EQ(after(PointerEvent::UP, 10, 10), "rU rC aU aC ");
}

// A thumb that comes down beside a button and rolls onto it means that button, if it could be touched then.
TEST_F(TouchInputTest, AThumbThatRollsClicksWhatStoodThere) {
    const auto b = button('b', 20);
    platform::Clock::hold(1s);
    // Presses at 18, just left of b at 20, and lifts at 22, upon it. The second in between keeps
    // one try from counting as a second click after the last.
    const auto rollsOnto = [&](const std::function<void()>& meanwhile) {
        platform::Clock::step(1s);
        after(PointerEvent::DOWN, 18, 10);
        meanwhile();
        return after(PointerEvent::UP, 22, 10);
    };
    EXPECT_EQ(rollsOnto([] {}), "bU bC ");
    EXPECT_EQ(rollsOnto([&] { b->setPosition(15, 0); }), "bU ") << "it came to the finger";
    b->setPosition(20, 0);
    // Now the press itself lands on another button, and b is clicked all the same.
    button('a', 0);
    EXPECT_EQ(rollsOnto([] {}), "bU bC ");

    const auto cover = button('c', 20);
    EXPECT_EQ(rollsOnto([&] { cover->removeSelf(); }), "bU ") << "it was covered";
    EXPECT_EQ(rollsOnto([&] { screen.root().addChild(cover); }), "cU ") << "it has just come";
    cover->removeSelf();
    // Out of reach at the press, and only then moved under the thumb.
    b->setPosition(80, 0);
    EXPECT_EQ(rollsOnto([&] { b->setPosition(20, 0); }), "bU ") << "it has slid in";
    b->setVisible(false);
    EXPECT_EQ(rollsOnto([&] { b->setVisible(true); }), "bU ") << "it was hidden";
    platform::Clock::release();
}

TEST_F(TouchInputTest, AButtonThatMovesTakesAFingerAlong) {
    screen.stage->setScale(2);
    const auto a = button('a', 0);
    after(PointerEvent::DOWN, 10, 10);
    a->setPosition(50, 30);
    // At scale 2 the button now begins at (100, 60) in the window, far from the finger at 11. It
    // hears that the finger is out, yet still gets the click, because the button moved and not the
    // finger.
    EXPECT_EQ(after(PointerEvent::MOVE, 11, 10), "ao ");
    EXPECT_EQ(after(PointerEvent::UP, 11, 10), "aU aC ");

    // (110, 70) is again on the button. It then moves off beneath a new one, so neither of them is
    // clicked.
    after(PointerEvent::DOWN, 110, 70);
    a->setPosition(0, 0);
    button('c', 0);
    EXPECT_EQ(after(PointerEvent::UP, 110, 70), "") << "it was covered";
}

TEST_F(TouchInputTest, AFingerThatDragsClicksNothingThoughAnotherHasComeDown) {
    const double inch = screen.window->dpi();
    const auto row = button('r', 0);
    after(PointerEvent::DOWN, 10, 10, 1);
    after(PointerEvent::MOVE, 10, 10 + inch, 1);
    // The row follows the finger as in a scrolled list, so it is still under it at the end. The
    // inch of travel alone has to prevent the click, even after a second finger has come down.
    row->setPosition(0, inch);
    after(PointerEvent::DOWN, 200, 10, 2);
    EXPECT_EQ(after(PointerEvent::UP, 10, 10 + inch, 1), "rU ");
}

TEST_F(TouchInputTest, AThumbThatTremblesOnTheEdgeLeavesTheOthersTheirClicks) {
    const double inch = screen.window->dpi();
    button('a', 0);
    after(PointerEvent::DOWN, 310, 90 + inch, 1);
    after(PointerEvent::MOVE, 310, 90, 1);  // in the long time that it lies there
    after(PointerEvent::DOWN, 10, 10, 2);
    // The thumb has travelled an inch in all, which must not count against finger 2, whose own
    // press never moved.
    after(PointerEvent::MOVE, 311, 90, 1);
    EXPECT_EQ(after(PointerEvent::UP, 10, 10, 2), "aU aC ");
}

TEST_F(TouchInputTest, ASecondClickHitsOnlyWhatTheFirstCould) {
    platform::Clock::hold(1s);
    // Clicks at 18, lets something happen, and clicks again 200 ms later, `beside` units to the
    // right. Only what the second lift causes is returned.
    const auto secondAfter = [&](const std::function<void()>& meanwhile, double beside = 0) {
        platform::Clock::step(1s);
        after(PointerEvent::DOWN, 18, 10);
        after(PointerEvent::UP, 18, 10);
        meanwhile();
        platform::Clock::step(200ms);
        after(PointerEvent::DOWN, 18 + beside, 10);
        return after(PointerEvent::UP, 18 + beside, 10);
    };
    const auto a = button('a', 0);
    button('b', 20);
    EXPECT_EQ(secondAfter([] {}), "aU aC ");
    // 22 lies on b, which already stood there uncovered at the first click.
    EXPECT_EQ(secondAfter([] {}, 4), "bU bC ") << "its neighbour";
    const auto screenBefore = button('s', 0);
    EXPECT_EQ(secondAfter([&] { screenBefore->removeSelf(); }), "") << "it was uncovered";
    EXPECT_EQ(secondAfter([&] { screen.root().addChild(screenBefore); }), "") << "it has come";
    screenBefore->removeSelf();
    // Two more clicks fall on the shade before it goes. The button beneath was covered during
    // them, so the next click must not reach it, although it took the very first.
    const auto whoClicksOn = [&] {  // while a screen loads, whose shade has come and gone
        screen.root().addChild(screenBefore);
        for (int click = 0; click < 2; ++click) {
            platform::Clock::step(200ms);
            after(PointerEvent::DOWN, 18, 10);
            after(PointerEvent::UP, 18, 10);
        }
        screenBefore->removeSelf();
    };
    EXPECT_EQ(secondAfter(whoClicksOn), "") << "it was covered";

    const auto item = base::create<Container2d>();
    item->addChild(box(0xFF0000, 0, 0));
    listen(*item, 'i');
    screen.root().addChild(item);
    // While it takes no touches, the first click passes through it to the button below.
    EXPECT_EQ(secondAfter([&] { item->setTouch(true); }), "iU iC ") << "it was shown, and took no touches yet";
    item->removeSelf();

    const auto tapOfAnotherFinger = [&] {
        after(PointerEvent::DOWN, 18, 10, 3);
        // Finger 4 stays down, so the second click also comes while another finger rests
        // elsewhere.
        after(PointerEvent::DOWN, 90, 50, 4);
        after(PointerEvent::UP, 18, 10, 3);
    };
    EXPECT_EQ(secondAfter(tapOfAnotherFinger), "aU aC ");

    const auto list = base::create<Container2d>();
    list->setTouch(true, false);
    screen.root().addChild(list);
    const auto addRow = [&](char name) {
        // button() puts the row into the root first, and the list takes it from there.
        list->removeChildren();
        list->addChild(button(name, 0));
    };
    addRow('r');
    // The row is new but the list around it is not, which is enough for the click to count.
    EXPECT_EQ(secondAfter([&] { addRow('n'); }), "nU nC ") << "a list may make its rows anew";
    EXPECT_EQ(secondAfter([&] { screen.stage->ignoreSecondClick(); }), "");
    platform::Clock::release();
}

TEST_F(TouchInputTest, ASecondClickDoesNotHitWhatHasJustComeUnderIt) {
    const auto wide = box(0xFF0000, 0, 0, 320, 20);
    wide->setTouch(true);
    listen(*wide, 'w');
    screen.root().addChild(wide);
    platform::Clock::hold(1s);
    const auto isHeard = [&](double x) {
        const std::string down = after(PointerEvent::DOWN, x, 10);
        return down + after(PointerEvent::UP, x, 10) == "wD wU wC ";
    };
    // The second click is dropped when ignoreSecondClick was called after the first click, the
    // second follows within 500 ms and lies close by. 499 ms at 4 units is dropped; 500 ms, or 100
    // units away, is heard. Time runs from the first click and not from the change: a change at
    // 400 ms drops a click at 450 but not at 600. A negative value puts the change before the
    // first click, where it has no effect on the second.
    const struct {
        platform::Milliseconds changes;  // after the first click
        platform::Milliseconds clicks;
        double beside;
        bool isHeard;
    } seconds[] = {{0ms, 100ms, 0, false},   {0ms, 499ms, 4, false},  {0ms, 500ms, 0, true},   {0ms, 100ms, 100, true},
                   {400ms, 450ms, 0, false}, {400ms, 600ms, 0, true}, {-450ms, 100ms, 0, true}};
    for (const auto& second : seconds) {
        SCOPED_TRACE(second.clicks.count());
        platform::Clock::step(1s);
        // The change comes either here, ahead of the first click, or after it, but not both.
        if (second.changes < 0ms) screen.stage->ignoreSecondClick();
        platform::Clock::step(std::max<platform::Milliseconds>(0ms, -second.changes));
        EXPECT_TRUE(isHeard(10));
        platform::Clock::step(std::max<platform::Milliseconds>(0ms, second.changes));
        if (second.changes >= 0ms) screen.stage->ignoreSecondClick();
        platform::Clock::step(second.clicks - std::max<platform::Milliseconds>(0ms, second.changes));
        EXPECT_EQ(isHeard(10 + second.beside), second.isHeard);
    }
    screen.stage->ignoreSecondClick();
    platform::Clock::step(700ms);
    // The last click was 700 ms ago. Taking off the 300 ms by which the event is late leaves 400,
    // still within the 500.
    EXPECT_TRUE(screen.stage->input().isSecondClick({10, 10}, 300ms)) << "that a busy game hears late";
    platform::Clock::release();
}

TEST_F(TouchInputTest, AClickEndsWhereTheFingerHasTravelledTooFar) {
    const double inch = screen.window->dpi();
    const auto wide = box(0xFF0000, 0, 0, 1000, 20);
    wide->setTouch(true);
    listen(*wide, 'w');
    screen.root().addChild(wide);
    // The finger returns to its starting point before it lifts, so the farthest travel counts and
    // not the final distance. The limit lies between a tenth and a quarter of an inch.
    for (const auto& [inches, expected] : {std::pair{0.1, "wU wC "}, {0.25, "wU "}}) {
        after(PointerEvent::DOWN, 10, 10);
        after(PointerEvent::MOVE, 10 + inches * inch, 10);
        EXPECT_EQ(after(PointerEvent::UP, 10, 10), expected) << inches;
    }
}

TEST_F(TouchInputTest, CancellingKeepsNodesFromTheRest) {
    button('a', 0);
    listen(screen.root(), 'r');
    int stageEvents = 0;
    screen.stage->signalTouch.add(screen.stage.get(), [&] { ++stageEvents; });
    bool all = false;
    // The listener reads `all` by reference, so the later assignment changes what the next press
    // cancels.
    screen.root().signalTouch.add(&screen.root(), [&](const SwipeEvent& event) {
        if (event.getType() == SwipeEvent::DOWN) event.getStage().cancelTouch(all);
    });
    EXPECT_EQ(after(PointerEvent::DOWN, 10, 10), "rD ");
    EXPECT_EQ(stageEvents, 2);
    // With false only the press was kept from the nodes further in; the same finger's next move
    // reaches them again.
    EXPECT_EQ(after(PointerEvent::MOVE, 11, 10), "rM aM ");
    all = true;
    after(PointerEvent::DOWN, 30, 10, 3);
    // With true the tracks of both fingers end, so the lift of the first is not heard either.
    EXPECT_EQ(screen.stage->getTouchCount(), 0);
    EXPECT_EQ(after(PointerEvent::UP, 10, 10), "");
}

TEST_F(TouchInputTest, NoTrackOutlivesItsFinger) {
    button('a', 0);
    after(PointerEvent::DOWN, 10, 10, 2);
    after(PointerEvent::DOWN, 10, 10, 3);
    EXPECT_EQ(screen.stage->getTouchCount(), 2);
    screen.stage->setInputEnabled(false);
    EXPECT_EQ(after(PointerEvent::UP, 10, 10, 2), "");
    screen.stage->setInputEnabled(true);
    // The lift that came while input was off told no node, but it still ended its track; only
    // finger 3 is left.
    EXPECT_EQ(screen.stage->getTouchCount(), 1);
    heard.clear();
    screen.window->sendActive(false);  // into the background
    // Losing the foreground ends the touch with an "out" and without a click.
    EXPECT_EQ(heard, "ao ") << "the button looks pressed for ever";
    EXPECT_EQ(screen.stage->getTouchCount(), 0);

    platform::Clock::hold(1s);
    int interactions = 0;
    screen.stage->signalInteraction.add(screen.stage.get(), [&] { ++interactions; });
    screen.stage->ignoreInputFor(500ms);
    EXPECT_EQ(after(PointerEvent::DOWN, 10, 10), "");
    EXPECT_EQ(interactions, 0);
    // The pause ends at exactly 500 ms: this press is already taken.
    platform::Clock::step(500ms);
    EXPECT_EQ(after(PointerEvent::DOWN, 10, 10), "aD ");
    platform::Clock::release();
}

TEST_F(TouchInputTest, ANodeMayGoInItsOwnTouch) {
    auto node = button('a', 0);
    node->signalTouch.add(node.get(), [&] {
        // The listener runs again for the "out" that follows, when the pointer is already empty.
        // Both the tree and this test let go of the node while its own signal is running, so the
        // input has to keep it alive until then.
        if (node) node->removeSelf();
        node.reset();
    });
    EXPECT_EQ(after(PointerEvent::DOWN, 10, 10), "aD ");
    EXPECT_EQ(after(PointerEvent::MOVE, 11, 10), "ao ");
    EXPECT_EQ(after(PointerEvent::UP, 10, 10), "");
}

TEST(TouchDataTest, NamesTheDirectionOfTheLastSteps) {
    const auto direction = [](std::vector<base::geom::Point> way) {
        TouchData track;
        track.setStart(way[0]);
        for (std::size_t i = 1; i < way.size(); ++i) track.setMove(way[i]);
        return track.getDirection();
    };
    EXPECT_EQ(direction({{0, 0}}), TouchData::DIRECTION_NONE);
    EXPECT_EQ(direction({{5, 5}, {5, 5}}), TouchData::DIRECTION_NONE);
    EXPECT_EQ(direction({{0, 0}, {10, 1}, {20, 2}}), TouchData::DIRECTION_HORIZONTAL_LEFT_RIGHT);
    EXPECT_EQ(direction({{0, 0}, {1, 10}}), TouchData::DIRECTION_VERTICAL_DOWN);
    // The long way to the right is old by then; of the last steps, 9 up outweighs 1 to the left. Y
    // grows downwards, so a negative step is up.
    EXPECT_EQ(direction({{0, 0}, {100, 0}, {100, 0}, {100, -9}, {99, -9}}), TouchData::DIRECTION_VERTICAL_UP);
    EXPECT_EQ(direction({{0, 0}, {-10, 5}}), TouchData::DIRECTION_HORIZONTAL_RIGHT_LEFT);
}

TEST(TouchDataTest, AveragesTheSpeedOfTheLastSteps) {
    platform::Clock::hold(0ms);
    TouchData track;
    track.setStart({0, 0});
    EXPECT_EQ(track.calcDeltaAverage(), (base::geom::Point{}));
    // 10 units in each 100 ms make 100 a second. The track keeps no more than 99 positions, yet
    // still knows its start: the deltas are the earlier point minus the latest, here 0 - 1500 and
    // 1490 - 1500.
    for (int i = 1; i <= 150; ++i) {
        platform::Clock::step(100ms);
        track.setMove({10.0 * i, 0});
    }
    EXPECT_NEAR(track.calcDeltaAverage().x, 100, 0.01);
    EXPECT_EQ(track.getPositionList().size(), 99U);
    EXPECT_EQ(track.getStartDelta().x, -1500);
    EXPECT_EQ(track.getLastDelta().x, -10);
    platform::Clock::step(100ms);
    // A jump of 100 units in 100 ms, 1000 a second. Over two steps the older speed weighs 0.6 and
    // the newer 0.4, so 60 + 400 = 460.
    track.setMove({1600, 0});
    EXPECT_NEAR(track.calcDeltaAverage(1).x, 1000, 0.01);
    EXPECT_NEAR(track.calcDeltaAverage(2, 0.6).x, 100 * 0.6 + 1000 * 0.4, 0.01);
    EXPECT_NEAR(track.getDuration().count(), 15.1, 1e-9);

    track.setStart({0, 0});
    // The held clock has not moved since the start, so the elapsed time is zero and a plain
    // division would give an infinite speed.
    track.setMove({3, 0});
    EXPECT_LT(track.calcDeltaAverage().x, 1000) << "a press and its first move come at once";
    platform::Clock::release();
}

TEST_F(TouchInputTest, TakesTouchesByTheirPlatformNames) {
    button('a', 0);
    // A name that is not known has no effect: the press before it and the lift after it still make
    // one click.
    for (const char* type : {"touchBegin", "unknown", "touchEnd"}) screen.stage->debugTouch(10, 10, type, 3);
    EXPECT_EQ(heard, "aD aU aC ");
}

}  // namespace
