/*
 * Leads a new player through the tutorial and disturbs him on the way: he quits, restarts, loses
 * his machine, wins a feature or gambles. arrive() adds the tutorial to the server's surprises and
 * launches, learnUntil() moves on to a named step, and step() is empty once the lesson is over,
 * which expectLearned() confirms together with the books and the freed buttons. What the hostess
 * says is read from the voice engine, and whether she can be seen from the alpha of her interface.
 */
#include "main/benefit/BenefitDialog.h"
#include "main/cheststutorial/enums/ChestTutorialSoundEnum.h"
#include "main/managers/sound/MusicEngine.h"
#include "main/managers/sound/SFXEngine.h"
#include "main/paytable/views/PayTableDialog.h"
#include "main/ui/panels/machine/MachinePanel.h"
#include "main/ui/panels/machine/hud/MachineHudPanel.h"
#include "main/ui/panels/machine/hud/buttons/MainMachineButton.h"
#include "main/ui/panels/machine/hud/buttons/SpinButton.h"
#include "main/voiceover/VoiceOverSoundEngine.h"
#include "server/features/QuestCards.h"
#include "support/Ear.h"
#include "support/NewPlayer.h"
#include "zel/gpustage/GpuStage.h"
#include "zel/rigwork/extensions/nativecommandmap/KeyboardEvent.h"

namespace {

using server::Surprise;
using support::NewPlayer;

// The hostess takes a new player by the hand.
class TutorialTest : public testing::Test, public NewPlayer {
protected:
    // Takes the set by value, so that the tutorial can be added to whatever the test asks for. The
    // server must have the set before launch().
    void arrive(server::Surprises surprises = {}) {
        surprises.insert(Surprise::TUTORIAL);
        server.setSurprises(surprises);
        launch();
    }
    // Names the first sound that is playing now. An empty result means silence, and some tests
    // wait for just that.
    static std::string spoken() {
        for (const auto& sound : Core::injector->getInstance<VoiceOverSoundEngine>().itemList()) {
            if (sound->isPlaying()) return support::Ear::nameOf(*sound);
        }
        return "";
    }
    // front() needs at least one element with this id, so ask only when her interface is on the
    // stage.
    static double shownAlpha() { return Core::gpuStage->findById("TutorialWelcomeUI").front()->getColor()->a; }
    static bool isSpinLit() { return Gui::machine->getHud()->getMainMachineButton().spinButton().isActive(); }
    void waitForLine(const ChestTutorialSoundEnum& line, Caller caller = Caller::current()) {
        // The stem drops folder and ending, which leaves the form that spoken() returns: a file
        // "a/b.mp3" would be compared as "b".
        const std::string name(platform::files::Path(line.fileName).stem().string());
        waitUntil([&] { return spoken() == name; }, "the line " + name, caller);
    }
    void expectLearned(Caller caller = Caller::current()) {
        comeToRest(caller);
        expectBalancedBooks(caller);
        EXPECT_EQ(step(), "");
        for (const char* free : {"MainMachineButton", "HomeButton", "GOALS", "ButtonIDs_LOBBY_HUD_CHESTS_BTN"}) {
            // Each button gets a wait of its own, and its name is the message if it does not come
            // free.
            waitUntil([&] { return canTap(free); }, free, caller);
        }
    }
};

class TutorialScreensTest : public TutorialTest, public testing::WithParamInterface<support::Edition> {};

TEST_P(TutorialScreensTest, EachStepShowsWhatToDo) {
    language = GetParam().language;
    server.setSurprises({Surprise::TUTORIAL});
    launch(GetParam().shape);
    for (int number = 1; !step().empty(); ++number) {
        const std::string now = step();
        run(4);
        // She gives way to a dialog: her alpha is 0 while one is open and 1 otherwise.
        EXPECT_EQ(shownAlpha(), dialog() ? 0 : 1) << now;
        if (MachineBase::open() && !dialog()) {
            // The spin button is lit only in the step that asks him to spin. Anywhere else at the
            // machine it must be dark.
            EXPECT_EQ(isSpinLit(), now == "welcome") << now;
        }
        shoot("tutorial-" + std::string(GetParam().shape.name) + "-" + std::to_string(number) + "-" + now);
        takeStep();
        // An assertion that stops the test, because a step that does not change would keep this
        // loop going for ever.
        ASSERT_NE(step(), now);
    }
    expectLearned();
}

INSTANTIATE_TEST_SUITE_P(Screens, TutorialScreensTest, support::EDITIONS, support::editionName);

TEST_F(TutorialTest, WhoeverQuitsGoesOnWhereHeWas) {
    arrive({Surprise::CARDS});
    // Each pair holds the step at which he quits and the step at which he finds himself again.
    // Most are the same, but introducingCard and introducingPrize both fall back to gotPrizes, so
    // the next round walks forward from there once more.
    const std::pair<const char*, const char*> steps[] = {
        {"machinepick", "machinepick"},    {"welcome", "welcome"},       {"gotBox", "gotBox"},
        {"bakingBox", "bakingBox"},        {"gotPrizes", "gotPrizes"},   {"introducingCard", "gotPrizes"},
        {"introducingPrize", "gotPrizes"}, {"infoButton", "infoButton"},
    };
    for (const auto& [at, resumed] : steps) {
        learnUntil(at);
        // The pick of a machine happens before one is open. At every other step he quits from a
        // machine, so it has to be there first.
        if (std::string(at) != "machinepick") waitUntil([] { return MachineBase::open() != nullptr; }, "his machine");
        comeBack();
        // Three states count as ready: no stages are active, he still has to pick a machine, or
        // his machine has opened. Waiting for the machine alone would hang at machinepick.
        waitUntil([] { return !tutorial().stagesActive() || step() == "machinepick" || MachineBase::open(); },
                  "his machine");
        EXPECT_EQ(step(), resumed) << "after " << at;
    }
    learnUntil("");
    expectLearned();
    comeBack();
    EXPECT_EQ(step(), "") << "he has found the paytable, but has not spun since";
    // One spin after the lesson and another return must not start it again.
    enter();
    play(LOSS);
    comeBack();
    EXPECT_EQ(step(), "");
    enter();
    expectLearned();
}

// There it is left to the system, which puts the window away.
TEST_F(TutorialTest, TheBackKeyClosesNothingAndLeavesOnlyTheBareLobby) {
    // Sends one Back key and tells whether the game has claimed it by preventing the default. If
    // not, the key is left to the system.
    const auto isTaken = [] {
        const zel::rigwork::extensions::nativecommandmap::KeyboardEvent key({"Back", true, false, false});
        Core::app->processBackButton(key);
        return key.isDefaultPrevented();
    };
    arrive();
    EXPECT_FALSE(isTaken());
    tap("*SETTINGS_B*");
    EXPECT_TRUE(isTaken());
    // The dialog can still be closed by its own button, which shows that the key was taken without
    // closing it.
    tap("*SettingsDialog-CLOSE");
    learnUntil("welcome");
    EXPECT_TRUE(isTaken());
    EXPECT_TRUE(Core::app->isMachineOpen());
}

TEST_F(TutorialTest, NoTabLeadsAwayFromHisFirstCard) {
    arrive();
    learnUntil("introducingCard");
    waitForDialog<client::benefit::BenefitDialog>();
    EXPECT_FALSE(canTap("TabPageVipStatus_TAB"));
    learnUntil("");
    expectLearned();
    tap("GOALS");
    // The same tab can be reached after the lesson, so the check above did not pass merely because
    // of a wrong name.
    tap("TabPageVipStatus_TAB");
}

// The buttons of boxes and goals rest from his machine to his first opened box. The lobby's have not seen that end.
using Break = std::tuple<const char*, bool>;  // at which step; whether he quits, or the game restarts
class TutorialBreakTest : public TutorialTest, public testing::WithParamInterface<Break> {};

TEST_P(TutorialBreakTest, FreesTheLobbyToo) {
    const auto& [at, quits] = GetParam();
    arrive();
    learnUntil(at);
    waitUntil([] { return MachineBase::open() != nullptr; }, "his machine");
    // Quitting begins a new visit, while restart() loads the game again within the running
    // program. The lobby's buttons must come free after both.
    if (quits) {
        comeBack();
    } else {
        Core::app->restart();
        waitUntilLoaded();
    }
    learnUntil("");
    comeToRest();
    leave();
    tap("GOALS");
    waitForDialog<client::benefit::BenefitDialog>();
    back();
    waitForNoDialog();
    tap("BOXES");
    EXPECT_TRUE(shows("PrizeBoxTray"));
}

// Three steps, each with a quit and with a restart, make six runs.
INSTANTIATE_TEST_SUITE_P(Steps, TutorialBreakTest,
                         testing::Combine(testing::Values("welcome", "gotBox", "bakingBox"), testing::Bool()));

// He learns at a machine that this program no longer has. The goals he may fill in the lobby.
class TutorialLostMachineTest : public TutorialTest, public testing::WithParamInterface<const char*> {};

TEST_P(TutorialLostMachineTest, GoesOnAtAnother) {
    constexpr int LOST = 999;
    const std::string at = GetParam();
    arrive({Surprise::CARDS});
    learnUntil(at);
    waitUntil([] { return MachineBase::open() != nullptr; }, "his machine");
    // The program ends first, so that the changed cards are what it meets at the next visit.
    end();
    server.changePlayer([](server::Player& player) {
        for (server::features::Card& card : player.record<server::features::QuestCards>().cards) card.machine = LOST;
    });
    comeBack();
    run(3);
    // The step is kept though no machine can open for it, and he waits in the lobby until he picks
    // another.
    EXPECT_EQ(step(), at);
    EXPECT_FALSE(MachineBase::open());
    // From gotPrizes he can go on without a machine, so here the lesson advances before the tile
    // is tapped.
    if (at == "gotPrizes") learnUntil("infoButton");
    shoot("tutorial-lost-" + at);
    tap("Tile_floral");
    learnUntil("");
    expectLearned();
}

INSTANTIATE_TEST_SUITE_P(Steps, TutorialLostMachineTest,
                         testing::Values("welcome", "gotBox", "bakingBox", "gotPrizes", "infoButton"));

TEST_F(TutorialTest, SheLetsHimSeeHisWinsAndCountsDown) {
    arrive();
    learnUntil("welcome");
    const std::pair<const char*, const ChestTutorialSoundEnum&> calls[] = {
        {"Two more!", ChestTutorialSoundEnum::TWO_MORE}, {"One more!", ChestTutorialSoundEnum::ONE_MORE}};
    // Two spins of the three that earn the box: after the first she says that two are left, after
    // the second that one is.
    for (const auto& [words, line] : calls) {
        waitUntil([this] { return canTap("SPIN"); }, "SPIN");
        spin(SMALL_WIN);
        waitForReels();
        run(2);
        // Two seconds after the reels stop she is still hidden, so that she does not cover the
        // lines of the win. She appears when she speaks.
        EXPECT_EQ(shownAlpha(), 0);
        waitForLine(line);
        run(1);
        EXPECT_EQ(shownAlpha(), 1);
        EXPECT_TRUE(shows(words));
        // The first three letters, "Two" or "One", keep the names of the pictures apart.
        shoot("tutorial-" + std::string(words).substr(0, 3));
    }
}

TEST_F(TutorialTest, WhoComesBackBetweenHisSpinsHearsHowManyAreLeft) {
    arrive();
    learnUntil("welcome");
    // The pairs hold pointers, because a pair deduced from the sounds themselves would copy them.
    // Deduction also turns both texts into const char*, which gives the list a single element type
    // though their lengths differ.
    for (const auto& [left, line] : {std::pair("two more times", &ChestTutorialSoundEnum::WELCOME_TWO_MORE),
                                     std::pair("once more", &ChestTutorialSoundEnum::WELCOME_ONE_MORE)}) {
        waitUntil([this] { return canTap("SPIN"); }, "SPIN");
        play(LOSS);
        // He returns after one spin and again after two, so the number she names must have
        // survived the visit before.
        comeBack();
        waitForLine(*line);
        run(1);
        EXPECT_TRUE(shows(std::string("Press the big button ") + left + ", and you will win a prize box."));
    }
}

TEST_F(TutorialTest, SheStaysOnAScreenThatNarrows) {
    server.setSurprises({Surprise::TUTORIAL});
    launch(support::LONG_PHONE);
    for (const char* at : {"machinepick", "infoButton"}) {
        learnUntil(at);
        run(3);
        stage->resize(support::TELEVISION.width, support::TELEVISION.height);
        run(1);
        shoot("tutorial-narrowed-" + std::string(at));
        // Back to the first shape, so that the next round begins wide and narrows again.
        stage->resize(support::LONG_PHONE.width, support::LONG_PHONE.height);
    }
}

// Whatever his third spin brings, he gets it, and his box too.
class TutorialLuckTest : public TutorialTest, public testing::WithParamInterface<const char*> {};

TEST_P(TutorialLuckTest, NothingThatHeWinsIsLost) {
    arrive({Surprise::JACKPOTS, Surprise::BOOSTS});
    // Must be set before the lesson passes the third spin, which happens inside learnUntil().
    thirdSpin = GetParam();
    learnUntil("gotPrizes");
    // The books are compared here, with the win of the third spin and the prizes of the box just
    // received, and once more at the end in expectLearned().
    expectBalancedBooks();
    learnUntil("");
    expectLearned();
}

INSTANTIATE_TEST_SUITE_P(ThirdSpin, TutorialLuckTest,
                         testing::Values(support::MachineVisit::FREE_SPINS, support::MachineVisit::BONUS_GAME,
                                         R"({"mbw": 1, "fsw": 0, "cp": 0})", R"({"jackpot": 1, "fsw": 0, "cp": 0})"));

// It is offered when he comes back, and his box waits.
TEST_F(TutorialTest, ABonusGameThatHeHasLeftComesFirst) {
    arrive();
    thirdSpin = BONUS_GAME;
    learnUntil("welcome");
    spinThrice();
    waitUntil([] { return Gui::bonus != nullptr; }, "the bonus game");
    comeBack();
    waitUntil([this] { return MachineBase::open() && canTap("Play"); }, "the offer");
    run(3);
    EXPECT_FALSE(shows("PrizeBox_0")) << "over the dialog";
    tap("Play");
    waitUntil([] { return Gui::bonus != nullptr; }, "the same game");
    run(3);
    EXPECT_FALSE(shows("PrizeBox_0")) << "over the game";
    // The box was held back behind the dialog and behind the game. It must still come in the end.
    waitForBox();
    learnUntil("");
    expectLearned();
}

TEST_F(TutorialTest, HisBoxEndsAutoSpin) {
    arrive();
    learnUntil("welcome");
    waitUntil([this] { return canTap("SPIN"); }, "SPIN");
    // One more loss is ready than the three spins that win the box, so it is the box and not a
    // lack of results that ends the automatic spins.
    force(LOSS, 4);
    hold("SPIN", 1.3);
    waitForBox();
    EXPECT_FALSE(machine().autoSpinMode());
    // Exactly one box: the spins that followed by themselves must not have won him a second.
    EXPECT_EQ(server.player().record<server::features::Boxes>().won, 1);
    learnUntil("");
    expectLearned();
}

TEST_F(TutorialTest, HeMayGambleWithWhatWonHisBox) {
    arrive();
    // The offer to double needs a win, so the spin that brings the box is made a small one.
    thirdSpin = SMALL_WIN;
    learnUntil("welcome");
    spinThrice();
    waitUntil([this] { return canTap("DOUBLE!"); }, "the offer");
    tap("DOUBLE!");
    tap("RED");
    // Nothing here decides whether RED wins. The box has to follow either way.
    waitForBox();
    learnUntil("");
    expectLearned();
}

// The daily wheel and the welcome come first. She waits for him, and he can touch them all the same.
TEST_F(TutorialTest, DialogsOfTheStartComeFirst) {
    arrive({Surprise::DAILY_REWARD, Surprise::WELCOME});
    waitForDialog<DisplayDialog>();
    run(3);
    // While the dialogs of the start are open she is neither seen nor heard. Her first line waits
    // until both have been closed.
    EXPECT_EQ(shownAlpha(), 0);
    EXPECT_EQ(spoken(), "");
    for (const char* button : {"Collect", "Continue"}) {
        waitUntil([&] { return canTap(button); }, button);
        tap(button);
    }
    waitForLine(ChestTutorialSoundEnum::LETS_PLAY);
    EXPECT_EQ(shownAlpha(), 1);

    learnUntil("gotBox");
    // A day later the wheel is due again, this time in the middle of the lesson, and the lesson
    // must still go on after it.
    server.passTime(std::chrono::days(1));
    comeBack();
    waitUntil([this] { return canTap("Collect"); }, "the wheel");
    tap("Collect");
    learnUntil("");
    expectLearned();
}

TEST_F(TutorialTest, MusicStepsBackWhileSheSpeaks) {
    arrive();
    waitForLine(ChestTutorialSoundEnum::LETS_PLAY);
    run(0.5);
    shoot("tutorial-speaks");
    // Asks whether the music is in a tween, so it is true only while the volume is moving. Just
    // after her line it is on its way back, and more than a second later it has settled and this
    // is false.
    const auto isQuiet = [] { return Core::musicEngine->isTweening(); };
    waitUntil([] { return spoken().empty(); }, "silence");
    run(0.1);
    EXPECT_TRUE(isQuiet()) << "it returns now";
    run(1.1);
    EXPECT_FALSE(isQuiet());

    // One line replaces the other, and without effects she is silent.
    learnUntil("welcome");
    waitForLine(ChestTutorialSoundEnum::WELCOME);
    // Her voice follows the switch for effects, so the next step passes without a word.
    Core::sfxEngine->setEnabled(false);
    learnUntil("gotBox");
    run(3);
    EXPECT_EQ(spoken(), "");
}

TEST_F(TutorialTest, AnOldPlayerMayHaveHisPrizesBack) {
    // Set before the launch. It adds one step after infoButton, which the usual lesson does not
    // have.
    server.configure("allowPrizeSystemToggle", "true");
    arrive();
    learnUntil("infoButton");
    takeStep();
    EXPECT_EQ(step(), "legacyPrizeToggle");
    run(3);
    shoot("tutorial-legacy");
    takeStep();
    expectLearned();
}

}  // namespace
