/*
 * Tries out the dialog engine on a real stage with dialogs that write down each thing that happens
 * to them. Adding a dialog only queues it; frame() draws a picture, after which the engine opens
 * what is due. The tests then compare the shared list of events, the number of destructions, the
 * shade's visibility and the children left in the engine's display. A dialog can also be told to
 * act at one of its own callbacks, which is how closing, clearing and failing from within are
 * tried.
 */
#include "zel/ui/dialog/DialogEngine.h"

#include <gtest/gtest.h>

#include "base/Error.h"
#include "base/Gate.h"
#include "platform/Clock.h"
#include "support/Screen.h"
#include "zel/gpustage/s2d/Quad2d.h"
#include "zel/gpustage/texture/source/ColorSource.h"
#include "zel/ui/dialog/IUrgentDialog.h"

namespace {

using zel::gpustage::s2d::Quad2d;
using zel::gpustage::texture::source::ColorSource;
using zel::ui::dialog::DialogClass;
using zel::ui::dialog::DialogEngine;
using zel::ui::dialog::DisplayDialog;
using zel::ui::dialog::isDialog;

using Told = std::vector<std::string>;

// A box of 120 x 80 that tells of everything that happens to it, and does what it is asked to at one of these points.
struct Dialog : DisplayDialog {
    // The list is held by reference and shared by all dialogs of a test, so it shows the order of
    // events between them; it has to outlive them.
    Dialog(std::string called, Told& told, std::shared_ptr<Quad2d> shown = nullptr)
        : name(std::move(called)), _told(told), _shown(std::move(shown)) {}

    void setUp() override {
        signalPreOpen.add(this, [this] { at("preOpen"); });
        signalPostOpen.add(this, [this] { at("postOpen"); });
        signalPreClose.add(this, [this] { at("preClose"); });
        signalPostClose.add(this, [this] { at("postClose"); });
        signalDestroyed.add(this, [this] { at("destroyed"); });
    }
    void initialise() override {
        initialiseDisplay(_shown ? _shown : base::create<Quad2d>(120, 80));
        _display->setTouch(true);
        at("initialise");
    }
    void processBounds() override {
        // Centres a box of 120 x 80: in bounds of 320 x 180 it stands at 100, 50. A picture of
        // another size gets the same corner, so one of 200 x 120 covers 100 to 300 across and 50
        // to 170 down.
        _display->setPosition(_bounds.width / 2 - 60, _bounds.height / 2 - 40);
        at("bounds");
    }
    void resizeH() override { at("resize"); }
    void onPause() override {
        DisplayDialog::onPause();
        at("pause");
    }
    void onResume() override {
        DisplayDialog::onResume();
        at("resume");
    }
    void tick(double) override { at("tick"); }
    void destroy() override {
        // Counted before at(), so a destruction counts even when the action at that point throws.
        ++destructions;
        at("destroy");
    }
    void at(const std::string& point) {
        // Written down before the action runs, so the event stands ahead of whatever the action
        // causes, and is kept if it throws.
        _told.push_back(name + " " + point);
        if (point == when) action();
    }

    std::string name;
    std::string when;
    // Has to be set whenever when names a point, since calling an empty function throws. It runs
    // each time that point is reached, so a tick may run it more than once.
    std::function<void()> action;
    int destructions = 0;

private:
    Told& _told;
    std::shared_ptr<Quad2d> _shown;
};
// Adds nothing but a type of its own, by which the engine's class checks tell adverts from other
// dialogs.
struct Advert : Dialog {
    using Dialog::Dialog;
};

// The second base is what makes it urgent to the engine; it behaves like any other Dialog.
struct Failure : Dialog, zel::ui::dialog::IUrgentDialog {
    using Dialog::Dialog;
};

struct DialogEngineTest : testing::Test {
    DialogEngineTest() {
        engine->init(*screen.group, *screen.stage);
        engine->setBounds({0, 0, 320, 180});
        screen.root().addChild(engine->getDisplay());
    }

    std::shared_ptr<Quad2d> quad(double width, double height, std::uint32_t color) {
        return base::create<Quad2d>(width, height, screen.group->createTexture(std::make_shared<ColorSource>(color)));
    }
    // Only queues the dialog; a frame has to follow before it can open.
    template <class D = Dialog>
    std::shared_ptr<D> add(const std::string& name, bool priority = false, bool openNext = false) {
        const auto dialog = base::create<D>(name, told);
        engine->addDialog(dialog, priority, openNext);
        return dialog;
    }
    // The dialog is on top afterwards only if its turn has come: without priority it waits behind
    // one that is already open.
    template <class D = Dialog>
    std::shared_ptr<D> show(const std::string& name, bool priority = false) {
        const auto dialog = add<D>(name, priority);
        frame();
        return dialog;
    }
    void frame() {
        base::Gate::enter([&] {
            // render() may return false without a picture, so it is called until one is drawn.
            // Being inside the gate, an exception thrown by a dialog that opens here goes to the
            // error handler.
            while (!screen.stage->render()) {
            }
        });
    }
    std::string onTop() { return engine->getActiveDialog() ? engine->getDialogByType<Dialog>()->name : ""; }

    // Members are destroyed from the last to the first, so the engine goes while the list and the
    // screen it works with are still there.
    support::Screen screen;
    Told told;
    std::shared_ptr<DialogEngine> engine = base::create<DialogEngine>();
};

TEST_F(DialogEngineTest, OpensDialogsOneByOneAfterTheNextFrame) {
    const auto first = add("first");
    add("second");
    // A dialog that waits for the frame does not count yet, but the engine is no longer empty.
    EXPECT_EQ(engine->getDialogCount(), 0);
    EXPECT_FALSE(engine->isEmpty());
    EXPECT_TRUE(engine->getModalContainer()->getVisible()) << "the shade comes one frame before its dialog";
    frame();
    EXPECT_EQ(told, (Told{"first initialise", "first bounds", "first preOpen", "first postOpen"}));
    // openNext puts it ahead of "second", which has been waiting longer.
    const auto next = add("next", false, true);
    frame();
    EXPECT_EQ(engine->getDialogCount(), 3);

    told.clear();
    first->close();
    // The next dialog opens within close(), and the closed one is destroyed only after that.
    EXPECT_EQ(told, (Told{"first preClose", "first postClose", "next initialise", "next bounds", "next preOpen",
                          "next postOpen", "first destroy", "first destroyed"}));
    engine->closeActive();
    EXPECT_EQ(onTop(), "second");
    engine->closeActive();
    EXPECT_TRUE(engine->isEmpty());
    EXPECT_FALSE(engine->getModalContainer()->getVisible());
}

TEST_F(DialogEngineTest, APriorityDialogPausesTheOneOnTopUnderTheShade) {
    const auto below = quad(320, 180, 0x2E8B57);
    below->setTouch(true);
    // At index 0 it lies under the engine's display, so touches come to it only if the engine lets
    // them through.
    screen.root().addChild(below, 0);
    int belowTouches = 0;
    int shadeTouches = 0;
    below->signalTouch.add(below.get(), [&] { ++belowTouches; });
    engine->getModalContainer()->signalTouch.add(below.get(), [&] { ++shadeTouches; });

    const auto first = base::create<Dialog>("first", told, quad(200, 120, 0xFFD700));
    engine->addDialog(first);
    frame();
    const auto urgent = base::create<Dialog>("urgent", told, quad(80, 60, 0xF4486B));
    engine->addDialog(urgent, true);
    frame();
    EXPECT_TRUE(first->isOpen());
    EXPECT_FALSE(first->isActive());
    const auto picture = screen.shoot("dialog_over_dialog");
    // The urgent picture covers 100 to 180 across and 50 to 110 down, so this pixel is inside it
    // and keeps its full colour.
    EXPECT_EQ(picture->row(90)[110] & 0xFFFFFF, 0xF4486Bu);
    // This pixel belongs to the paused dialog alone. Shaded once, its red is 255 * 0.6 = 153;
    // shaded twice it would be about 92.
    EXPECT_NEAR(picture->row(140)[200] >> 16 & 0xFF, 0xFF * 0.6, 2) << "the paused dialog is shaded once";
    EXPECT_NEAR(picture->row(10)[10] >> 8 & 0xFF, 0x8B * 0.6, 2);
    screen.tap(5, 5);
    EXPECT_EQ(belowTouches, 0);
    // One tap is signalled three times, and all three go to the shade.
    EXPECT_EQ(shadeTouches, 3);

    told.clear();
    engine->tick(0.1);
    urgent->close();
    engine->tick(0.1);
    // The lower dialog gets its bounds and resumes before the closed one is destroyed. Only the
    // dialog on top is ticked, first the urgent one and then the other.
    EXPECT_EQ(told, (Told{"urgent tick", "urgent preClose", "urgent postClose", "first bounds", "first resume",
                          "urgent destroy", "urgent destroyed", "first tick"}));
    first->setModal(false);
    engine->addDialog(base::create<Dialog>("last", told), true);
    frame();
    // Leaves the dialog that is not modal on top; the tap at 300, 5 is above its box.
    engine->closeActive();
    screen.tap(300, 5);
    EXPECT_EQ(belowTouches, 3) << "nothing keeps touches from the screen under a dialog that is not modal";
}

TEST_F(DialogEngineTest, TheSecondClickOnWhatOpensOrClosesAModalDialogIsIgnored) {
    const auto below = quad(320, 180, 0x3A86FF);
    below->setTouch(true);
    screen.root().addChild(below, 0);
    platform::Clock::hold(1s);
    // Taps, makes the change and asks whether another click at the same spot would be dropped. The
    // second that passes afterwards keeps the next round's tap from being taken for the second
    // click of this one.
    const auto ignoresAfter = [&](const std::function<void()>& change) {
        screen.tap(5, 5);
        change();
        const bool isIgnored = screen.stage->input().isSecondClick({5, 5});
        platform::Clock::step(1s);
        return isIgnored;
    };
    for (const bool isModal : {true, false}) {
        const auto dialog = base::create<Dialog>("dialog", told);
        dialog->setModal(isModal);
        EXPECT_EQ(ignoresAfter([&] { engine->addDialog(dialog); }), isModal) << "the next picture may take long";
        frame();
        EXPECT_EQ(ignoresAfter([&] { dialog->close(); }), isModal) << "announcements of wins hold nobody up";
    }
    add("dialog");
    frame();
    // The dialog is open and modal, but nothing changed after the tap, so it is the change that
    // matters and not the dialog being there.
    EXPECT_FALSE(ignoresAfter([] {})) << "its own buttons answer";
    const auto question = base::create<Dialog>("question", told);
    EXPECT_TRUE(ignoresAfter([&] { engine->addDialog(question, true); })) << "its button would ask twice";
    platform::Clock::release();
}

// Whatever a dialog does to itself, to the others or to the engine from any of its callbacks: each dialog is destroyed
// once, the next one opens, and nothing is left behind.
TEST_F(DialogEngineTest, AnyCallbackMayCloseAnyDialogOrClearTheEngine) {
    const char* const points[] = {"initialise", "bounds", "preOpen",  "postOpen",  "resize",  "pause",
                                  "resume",     "tick",   "preClose", "postClose", "destroy", "destroyed"};
    for (const std::string point : points) {
        for (const std::string what : {"close itself", "close the next", "clear", "purge", "fail"}) {
            SCOPED_TRACE(what + " at " + point);
            const bool isFailure = what == "fail";
            int failures = 0;
            // The gate hands over what a callback throws, so the test goes on and can count it.
            base::Gate::setErrorHandler([&](const std::exception_ptr&) { ++failures; });
            const auto self = add<Advert>("self");
            const auto next = add("next");
            int acted = 0;
            // Set after the dialog was added but before the frame, so that even "initialise" is
            // still to come.
            self->when = point;
            self->action = [&] {
                ++acted;
                if (what == "close itself") self->close();
                if (what == "close the next") next->closeAndCancelPending();
                if (what == "clear") engine->clearAll();
                if (what == "purge") engine->closePromoAndAdsDialogs(std::array<DialogClass, 1>{isDialog<Advert>});
                if (isFailure) throw base::Error("A dialog failed");
            };
            // Each call enters the gate by itself, so a failure in one step does not keep the
            // later ones from running.
            const auto step = [](auto call) { base::Gate::enter(call); };
            frame();
            // Together these steps lead through all twelve points: new bounds, a tick, a pause and
            // resume by the urgent dialog, and at last the close.
            step([&] { engine->setBounds({0, 0, 320, 180}); });
            step([&] { engine->tick(0.1); });
            const auto urgent = show("urgent", true);
            step([&] { urgent->close(); });
            step([&] { engine->tick(0.1); });
            step([&] { self->closeAndCancelPending(); });
            // In these cases "next" is gone by now, and after a failure it is left open which
            // dialog is on top.
            const bool isCleared = what == "clear" || what == "close the next";
            if (!isCleared && !isFailure) {
                EXPECT_EQ(onTop(), "next");
            }
            // Three rounds are enough for the three dialogs of a case, however many of them are
            // left.
            for (int i = 0; i < 3; ++i) {
                step([&] { engine->closeActive(); });
                step([&] { engine->tick(0.1); });
            }
            base::Gate::setErrorHandler(nullptr);

            // Without this, a point that was never reached would pass unnoticed.
            EXPECT_GE(acted, 1);
            EXPECT_EQ(failures, isFailure ? acted : 0);
            EXPECT_EQ(self->destructions, 1);
            EXPECT_EQ(next->destructions, 1);
            EXPECT_EQ(urgent->destructions, 1);
            EXPECT_TRUE(engine->isEmpty());
            EXPECT_FALSE(engine->getModalContainer()->getVisible());
            // At most the shade may remain; a second child would be a dialog's display left
            // behind.
            EXPECT_LE(engine->getDisplay()->getChildCount(), 1);
        }
    }
}

TEST_F(DialogEngineTest, ADialogAddedByAListenerOfTheFrameStillOpens) {
    // One listener before the engine's own, one after it.
    const auto listener = base::create<base::Object>();
    screen.stage->signalNextPostRender.add(listener.get(), [&] { add("early"); });
    add("first");
    screen.stage->signalNextPostRender.add(listener.get(), [&] { add("late"); });
    frame();
    // A second frame, for a dialog that was added too late to open after the first.
    frame();
    EXPECT_EQ(engine->getDialogCount(), 3);
}

TEST_F(DialogEngineTest, OnlyUrgentDialogsCoverAnUrgentOne) {
    show("below");
    show<Failure>("failure", true);
    show("gift", true);
    show<Failure>("report", true);
    show("wheel", true);
    add("next", false, true);
    frame();
    std::vector<std::string> order;
    // Takes the dialogs off one by one; each is noted before it is closed.
    while (!engine->isEmpty()) {
        order.push_back(onTop());
        engine->closeActive();
    }
    // "report" covers "failure" because both are urgent. "gift" and "wheel" have priority but must
    // wait under them, the later one ahead, and "next" goes before both.
    EXPECT_EQ(order, (std::vector<std::string>{"report", "failure", "next", "wheel", "gift", "below"}));
}

TEST_F(DialogEngineTest, DialogsEndedBeforeTheirTurnNeverOpen) {
    // Ends a dialog while it waits behind another, then closes that one so that its turn would
    // come. Returns how often it was initialised after it was ended.
    const auto queued = [&](auto end) {
        const auto top = show("top");
        const auto dialog = show("dialog");
        told.clear();
        end(*dialog);
        top->close();
        EXPECT_EQ(dialog->destructions, 1);
        EXPECT_TRUE(engine->isEmpty());
        return std::count(told.begin(), told.end(), "dialog initialise");
    };
    EXPECT_EQ(queued([](Dialog& dialog) { dialog.closeAndCancelPending(); }), 0);
    // After cancelOpen() it is still initialised when its turn comes, but it is destroyed then and
    // does not stay.
    EXPECT_EQ(queued([](Dialog& dialog) { dialog.cancelOpen(); }), 1);

    for (const bool cancels : {true, false}) {
        const auto pending = add("pending");
        // Ended before the frame that would open it: either way it is destroyed once, and the
        // shade that came with it goes again.
        cancels ? pending->closeAndCancelPending() : pending->close();
        frame();
        EXPECT_EQ(pending->destructions, 1);
        EXPECT_FALSE(engine->getModalContainer()->getVisible());
    }
    EXPECT_EQ(std::count(told.begin(), told.end(), "pending preOpen"), 0);
}

TEST_F(DialogEngineTest, TheBackKeyClosesThoseThatAllowIt) {
    const auto dialog = show("dialog");
    engine->processDefaultClose();
    EXPECT_TRUE(dialog->isOpen());
    dialog->enableDefaultClose();
    engine->processDefaultClose();
    EXPECT_TRUE(engine->isEmpty());
    // With nothing open, the key only has to do no harm.
    engine->processDefaultClose();
}

TEST_F(DialogEngineTest, ClearingLeavesWhatWasJustAdded) {
    const auto first = show("first");
    const auto second = show("second");
    add("new");
    told.clear();
    engine->clearAll();
    // The waiting dialog goes before the open one, and neither is told of a close.
    EXPECT_EQ(told, (Told{"second destroy", "second destroyed", "first destroy", "first destroyed"}));
    EXPECT_EQ(engine->getDisplay()->getChildCount(), 0);
    first->close();  // by an owner who does not know
    EXPECT_EQ(first->destructions, 1);
    frame();
    EXPECT_EQ(onTop(), "new");
    // The shade and the dialog.
    EXPECT_EQ(engine->getDisplay()->getChildCount(), 2);
}

TEST_F(DialogEngineTest, PurgesAdvertsWhereverTheyAre) {
    const std::array<DialogClass, 1> adverts{isDialog<Advert>};
    // Puts an advert in every place: one paused, one on top of it and one waiting its turn, with a
    // plain dialog behind; later one more that still waits for its frame.
    show<Advert>("top advert");
    show<Advert>("paused over", true);
    show<Advert>("advert");
    show("dialog");
    EXPECT_TRUE(engine->dialoglistContainsDialogClass(adverts));
    add<Advert>("new advert");
    engine->closePromoAndAdsDialogs(adverts);
    EXPECT_FALSE(engine->containsDialog<Advert>());
    EXPECT_EQ(onTop(), "dialog");
    EXPECT_EQ(engine->getDisplay()->getChildCount(), 2);
    engine->closeActive();

    add<Advert>("alone");
    // The shade is already up for the advert that was just added, so the purge has to take it down
    // as well.
    engine->closePromoAndAdsDialogs(adverts);
    EXPECT_FALSE(engine->getModalContainer()->getVisible()) << "no shade without its dialog";
    frame();
    EXPECT_TRUE(engine->isEmpty());
}

}  // namespace
