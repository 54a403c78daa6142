/*
 * Tests the win announcements and the prize wheel: how long they stay, when they let the player go
 * on, how the counted win reaches the machine's display, and what is left when he leaves in the
 * middle. Some tests open the dialogs directly through open(), with a Host set as
 * IAnnounceHost::current in place of the machine, so that they can choose its sound and read the
 * win shown. Others force a spin in a real machine and wait for what it brings. After real turns
 * the books must balance.
 */
#include <gtest/gtest.h>

#include "base/ClassName.h"
#include "machine/component/announcement/AnnounceComponentEvent.h"
#include "machine/component/prize/PrizeComponent.h"
#include "machine/models/WinAmountDisplayNumber.h"
#include "main/Dialog.h"
#include "main/managers/sound/SFXEngine.h"
#include "main/ui/dialogs/prizewheel/PrizeWheelDialog.h"
#include "main/ui/dialogs/spinwin/FireworkManager.h"
#include "main/ui/dialogs/spinwin/anounce/AnnounceMegaBigWinDialog.h"
#include "main/ui/dialogs/spinwin/anounce/FeatureAnnouncements.h"
#include "main/ui/dialogs/spinwin/anounce/numbercountup/BitmapNumberCountup.h"
#include "platform/Clock.h"
#include "support/MachineVisit.h"
#include "vq/sfx/Sounds.h"
#include "zel/debug/DebugRegister.h"
#include "zel/debug/Debugger.h"

namespace {

using namespace client::ui::dialogs::spinwin::anounce;
using client::ui::dialogs::prizewheel::PrizeWheelDialog;

// Stands in for a machine whose win sound the test plays.
struct Host : IAnnounceHost {
    bool hasThreeReels() const override { return threeReels; }
    double getScale() const override { return 0.5; }
    double getVOffset() const override { return 0; }
    std::int64_t getShownWin() const override { return shown; }
    void showWin(std::int64_t win) override { shown = win; }
    // Both ways of showing a win end in the same field, so a test can read it whichever of them
    // the dialog uses.
    void showCountedWin(std::int64_t win) override { shown = win; }
    std::shared_ptr<SoundItem> getSoundToCountBy() const override { return sound; }
    bool hasDurationBrackets() const override { return false; }
    bool hasOwnCountSounds(std::int64_t) const override { return false; }

    bool threeReels = false;
    std::int64_t shown = 0;
    // Null at first, and the count then goes by its own duration. Once set, the count follows the
    // position of this sound.
    std::shared_ptr<SoundItem> sound;
};

class AnnouncementsTest : public testing::Test {
protected:
    template <class D, class... Args>
    std::shared_ptr<D> open(Args... args) {
        // Queued behind whatever is already waiting, so it need not be open at once; hence the
        // wait before it is handed out.
        const auto dialog = Dialog::open<D>(Dialog::Turn::LAST, args...);
        visit.runUntil([&] { return dialog->isOpen(); });
        return dialog;
    }

    std::shared_ptr<Host> launchWithHost() {
        visit.launch();
        // The launch may bring dialogs of its own. They have to be gone, or those of the test
        // would queue behind them.
        visit.waitForNoDialog();
        const auto host = std::make_shared<Host>();
        IAnnounceHost::current = host;
        return host;
    }

    support::MachineVisit visit;
};

TEST_F(AnnouncementsTest, EachLetsThePlayerGoOnAndClosesInItsOwnTime) {
    // No measured age is below zero, so -1 can stand for a signal that did not come.
    constexpr double NEVER = -1;
    // Holds a function and not a dialog, because each may be opened only when its turn comes in
    // the loop. Both times are seconds since the dialog was open.
    struct Case {
        std::function<std::shared_ptr<AnnounceBaseDialog>()> open;
        const char* text;
        double continues;
        double closes;
    };
    // The second argument of the wins is the length of the count in seconds. They close 3.6 s
    // after its end: 2 gives 5.6 and 0.5 gives 4.1. The plain and the big win let the player go on
    // when the count ends, the super and mega win 2 s later, so 0.5 gives 2.5 for the mega win.
    const Case cases[] = {
        {[&] { return open<AnnounceNegativeWinDialog>(90); }, "90", 0, 2.5},
        {[&] { return open<AnnounceWinDialog>(1200, 1); }, "WIN", 1, 4.6},
        {[&] { return open<AnnounceBigWinDialog>(5000, 2); }, "BIG WIN!", 2, 5.6},
        {[&] { return open<AnnounceBigWinDialog>(7000, 0.5); }, "7000", 0.5, 4.1},  // on the nodes of the last
        {[&] { return open<AnnounceSuperWinDialog>(5000, 2); }, "SUPER*", 4, 5.6},
        {[&] { return open<AnnounceMegaBigWinDialog>(5000, 0.5); }, "5000", 2.5, 4.1},
        {[&] { return open<AnnouncePrizeDialog>(); }, "PRIZE", 0.8, 2.5},
        {[&] { return open<AnnounceBonusDialog>(4); }, "BIG BONUS GAME!", NEVER, 2.5},
        {[&] { return open<AnnounceFiveRowDialog>(); }, "5 IN A ROW!", NEVER, 2.5},
        {[&] { return open<AnnounceScatterDialog>(); }, "FREE SPINS!", NEVER, 2.5},
    };
    launchWithHost();
    for (const Case& c : cases) {
        SCOPED_TRACE(c.text);
        const auto dialog = c.open();
        const platform::Milliseconds start = platform::Clock::now();
        const auto age = [start] { return Seconds(platform::Clock::now() - start).count(); };
        double continued = NEVER;
        dialog->signalContinue.add(dialog.get(), [&] { continued = age(); });
        // After one second the two half-second counts have reached the number that is looked for,
        // and even the shortest dialog, with 2.5 s, is still open.
        visit.run(1);
        EXPECT_TRUE(visit.shows(c.text));
        visit.waitForNoDialog();
        // Without the signal continued is still NEVER, which is then also the expected value.
        EXPECT_NEAR(continued, c.continues, 0.1);
        EXPECT_NEAR(age(), c.closes, 0.15);
    }
}

TEST_F(AnnouncementsTest, TakingTheWinHurriesTheCountAndSaysHowFarItWas) {
    const auto host = launchWithHost();
    // The count takes 2 s, so taking the win after 0 or 1 s interrupts it, while after 2.5 s it is
    // already complete.
    for (const auto& [after, state] : {std::pair(0.0, AnnounceBaseDialog::STATE_FORCE_CLOSE_BEFORE_COMPETE),
                                       std::pair(1.0, AnnounceBaseDialog::STATE_FORCE_CLOSE_BEFORE_COMPETE),
                                       std::pair(2.5, AnnounceBaseDialog::STATE_FORCE_CLOSE_AFTER_COMPLETE)}) {
        // Otherwise the win of the round before would satisfy the check at the end.
        host->shown = 0;
        // The win is too large for 32 bits, so a narrower number on its way to the host would
        // show.
        const auto dialog = open<AnnounceBigWinDialog>(5'000'000'000, 2);
        visit.run(after);
        dialog->forceFinish();
        EXPECT_EQ(dialog->forceCloseState(), state);
        // However early the win is taken, 1.1 s later the dialog is closed and the full win is
        // shown.
        visit.run(1.1);
        EXPECT_TRUE(dialog->isClosed());
        EXPECT_EQ(host->shown, 5'000'000'000);
    }

    int completions = 0;
    const auto prize = open<AnnouncePrizeDialog>();
    prize->signalEarlyComplete.add(prize.get(), [&] { ++completions; });
    prize->forceFinish();
    visit.waitForNoDialog();
    // The prize is hurried and then closes; a second signal on closing would make this 2.
    EXPECT_EQ(completions, 1);
}

TEST_F(AnnouncementsTest, TheCountFollowsTheWinSoundAndOutlivesIt) {
    const auto host = launchWithHost();
    host->sound = Core::sfxEngine->playQuickSfx(vq::sfx::LobbyMusicLoopS);
    open<AnnounceWinDialog>(100'000, 20);
    visit.run(2);
    // The count is to be complete 2 s before the sound ends, so the share shown is position /
    // (length - 2 s). With a sound of 10 s, at 2 s that would be 2 / 8 of the win, or 25,000. The
    // 20 s given to the dialog play no part while a sound leads.
    EXPECT_NEAR(static_cast<double>(host->shown),
                1e5 * (host->sound->getPosition() / (host->sound->getSoundLength() - 2s)), 1000);

    // A sound that goes away must not leave the count hanging: the full win is shown almost at
    // once, long before the 20 s are over, and the dialog then closes by itself.
    host->sound = nullptr;
    visit.run(0.2);
    EXPECT_EQ(host->shown, 100'000);
    EXPECT_TRUE(visit.runUntil([&] { return !visit.dialog(); }, 3.2));
}

TEST_F(AnnouncementsTest, ThreeReelsShowOnlyTheTitleWhileTheirHudCounts) {
    const auto host = launchWithHost();
    host->threeReels = true;
    open<AnnounceBigWinDialog>(4321, 1);
    // Past the end of the 1 s count, so the host must have the full win by now although the dialog
    // never shows the number.
    visit.run(1.5);
    EXPECT_TRUE(visit.shows("BIG WIN!"));
    EXPECT_FALSE(visit.shows("4321"));
    EXPECT_EQ(host->shown, 4321);
}

TEST_F(AnnouncementsTest, TitlesFitUnderThreeReels) {
    visit.setLevel(60);
    visit.open(support::TELEVISION, support::MachineVisit::WILD_COMET);
    support::ContactSheet sheet("announce-three-reels", 2);
    // Closes each dialog by hand, for it would otherwise stay for seconds and the next one would
    // wait behind it.
    const auto look = [&](const auto& dialog) {
        visit.run(1.5);
        sheet.add(visit.look());
        dialog->close();
    };
    look(open<AnnounceWinDialog>(100, 2));
    look(open<AnnounceBigWinDialog>(100, 2));
    look(open<AnnounceSuperWinDialog>(100, 2));
    look(open<AnnounceMegaBigWinDialog>(100, 2));
}

TEST_F(AnnouncementsTest, TheBitmapNumberStaysWithinItsWidth) {
    visit.launch();
    numbercountup::BitmapNumberCountup number(0.75, 50);
    // Set directly, without a count, since only the width of the finished text matters.
    number.setText("1,234,567,890");
    EXPECT_LE(number.getBounds().width, 271);
}

TEST_F(AnnouncementsTest, ASpinIsAnnouncedByItsGrade) {
    struct Case {
        const char* forced;
        // Besides naming the pictures, this is the end of the trigger id: the event's type, an
        // underscore and this name.
        std::string dialog;
        bool hasFireworks;
    };
    const Case cases[] = {
        {R"({"bw": 1, "sbw": 0, "fiar": 0, "fsw": 0})", "AnnounceBigWinDialog", false},
        {R"({"sbw": 1, "mbw": 0, "fiar": 0, "fsw": 0})", "AnnounceSuperWinDialog", true},
        {R"({"mbw": 1, "fsw": 0})", "AnnounceMegaBigWinDialog", true},
    };
    visit.setLevel(40);  // no new level comes between
    visit.open();
    std::vector<std::string> triggers;
    const auto listener = create<Object>();
    // Both types write into one list in the order they come, so the first entry must be the start
    // of the announcement and the second its end.
    for (const auto type : {AnnounceComponentEvent::SET_ANNOUNCE, AnnounceComponentEvent::ANNOUNCE_COMPLETE}) {
        Core::eventBus->add(type, listener.get(),
                            [&](const AnnounceComponentEvent& e) { triggers.push_back(e.triggerId()); });
    }
    for (const Case& c : cases) {
        triggers.clear();
        visit.spin(c.forced);
        visit.waitUntil([&] { return !triggers.empty(); }, "an announcement");
        visit.strip("announce-" + c.dialog + "-motion", 2.4, 12);
        visit.shoot("announce-" + c.dialog);
        // Looked at before comeToRest(), while the announcement is still up; the big win is the
        // one grade here without fireworks.
        EXPECT_EQ(Gui::fireworkManager->isSpawning(), c.hasFireworks);
        visit.comeToRest();
        // Has to end the test on failure, because the next lines read two entries.
        ASSERT_GE(triggers.size(), 2U);
        EXPECT_EQ(triggers[0], "AnnounceComponentEvent_SET_ANNOUNCE_" + c.dialog);
        EXPECT_EQ(triggers[1], "AnnounceComponentEvent_ANNOUNCE_COMPLETE_" + c.dialog);
        visit.expectBalancedBooks();
    }
}

TEST_F(AnnouncementsTest, LeavingOrRestartingInMidCountLeavesNothingBehind) {
    visit.open();
    // The first round leaves the machine in mid-count, the second restarts the game. The enter()
    // at the end of a round puts the player back in the machine, for the second round and then for
    // the last picture.
    for (const bool restarts : {false, true}) {
        visit.spin(R"({"sbw": 1, "fiar": 0, "fsw": 0})");
        visit.waitForDialog<AnnounceFireworksDialog>();
        if (restarts) {
            Core::automateRestart();
            // Gives the restart a moment to begin, so that the wait is for the new game and is not
            // met by the old one.
            visit.run(0.1);
            visit.waitUntilLoaded();
        } else {
            visit.leave();
        }
        visit.run(2);
        EXPECT_FALSE(visit.dialog<AnnounceBaseDialog>());
        EXPECT_FALSE(Gui::fireworkManager->isSpawning());
        visit.comeToRest();
        visit.expectBalancedBooks();
        visit.enter();
    }
    // A further announcement must work as usual after both interruptions.
    open<AnnounceBigWinDialog>(777, 0.5);
    visit.run(1);
    visit.shoot("announce-after-restart");
}

TEST_F(AnnouncementsTest, ThePrizeWheelCanBeStoppedOnceItTurnsAndTheTurnGoesOn) {
    visit.open();
    // The debugger is a single instance, so the forced prize type would last beyond this test; it
    // is set back to "auto" at the end.
    auto* const prizeType = zel::debug::Debugger::instance().getRegister(PrizeComponent::REGISTER_PRIZE_TYPE);
    prizeType->set("wheel");
    visit.spin(R"({"cp": 1, "gp": 0, "fsw": 0})");
    visit.waitUntil([&] { return visit.dialog<PrizeWheelDialog>() != nullptr; }, "the wheel");
    visit.strip("prize-wheel-motion", 1.2);
    // The button must not take a tap yet; half a second later it does.
    EXPECT_FALSE(visit.canTap("StopButton"));
    visit.run(0.5);
    visit.tap("StopButton");
    visit.run(4.3);
    visit.shoot("prize-wheel");
    // With the 4.3 s before the picture, the wheel has at most 7.9 s from the stop until it is
    // gone.
    EXPECT_TRUE(visit.runUntil([&] { return !visit.dialog<PrizeWheelDialog>(); }, 3.6));
    // Coming to rest shows that the turn, which the wheel had held up, has gone on to its end.
    visit.comeToRest();
    visit.expectBalancedBooks();
    prizeType->set("auto");
}

}  // namespace
