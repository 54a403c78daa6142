// What a machine sounds like: its win tunes, the loop player and the playlist player.
#include <gmock/gmock.h>

#include "machine/component/audio/AudioJumper.h"
#include "machine/component/spinmusic/ISpinMusicComponent.h"
#include "machine/component/spinmusic/xmlplayer/SpinMusicTriggerEvent.h"
#include "machine/component/winsfx/WinSfxComponent.h"
#include "main/ui/dialogs/error/ErrorDialog.h"
#include "support/Ear.h"
#include "support/MachinePackage.h"
#include "support/MachineVisit.h"

namespace {

using support::Ear;
using testing::ElementsAre;
using testing::SizeIs;

constexpr const char* LOOP = "SpinLoop";
constexpr const char* FREE_LOOP = "SpinLoopFreeSpins";
constexpr const char* WHIR = "NoMusicReelLoopS";
// Stands for a sound that isn't playing at all, which the tests keep apart from volume 0, where a
// sound runs on muted.
constexpr double SILENT = -1;

// Holds a machine visit whose sounds can be checked. The package has to be filled before listen()
// or openWithLoops() opens the machine, and music(), tunes() and bets() need that machine to be
// open.
struct SpinMusicTest : testing::Test, support::MachineVisit {
    SpinMusicTest() { setLevel(40); }

    void listen() {
        open();
        // The ear is made only once the machine is open, so a test must not reach through the
        // optional before listen() has run.
        ear.emplace(*this);
    }
    // Wraps the options in the settings of the looping music component, then opens the machine. An
    // empty string leaves each option at its default, which the tests show to be the ducking loop.
    void openWithLoops(const std::string& options) {
        package.set("<Sound><LegacySpinMusicComponent>" + options + "</LegacySpinMusicComponent></Sound>");
        listen();
    }

    ISpinMusicComponent& music() { return machine().getSpinMusicComponent(); }
    WinSfxComponent& tunes() { return machine().getWinSfxComponent(); }
    // Turns a ratio into an amount of money at the current total bet. With a bet of 100,
    // bets(5.01) is 501. A bet below 50 would round the extra hundredth away, and 5.01 could no
    // longer be told from 5.
    std::int64_t bets(double count) { return std::llround(count * double(machine().getCurrentTotalBet())); }

    // A spin, as only the music hears of it.
    void turn(const ISpinMusicComponent::Outcome& outcome) {
        music().startSpin(outcome.freeSpinsModeEnabled);
        // Each turn lasts exactly one second between its start and its result. The positions and
        // volumes expected below count on that second.
        run(1);
        music().allReelsCompleted(outcome);
        music().machineTurnComplete(outcome.freeSpinsModeEnabled);
    }

    // The server comes from a base class, so it already exists when this member is built from it.
    support::MachinePackage package{server};
    std::optional<Ear> ear;
};

TEST_F(SpinMusicTest, TheFirstMachineNeverClipsAndFallsSilentWhenLeft) {
    constexpr float FULL_SCALE = 0.9f;  // as the mixer rounds it off
    listen();
    for (const char* result :
         {LOSS, SMALL_WIN, R"({"fiar": 1, "fsw": 0, "cp": 0})", R"({"mbw": 1, "fsw": 0})", FREE_SPINS}) {
        play(result);
        const float peak = ear->takePeak();
        EXPECT_GT(peak, 0.1) << result;
        EXPECT_LT(peak, FULL_SCALE) << result;
    }
    spin(FREE_SPINS);
    // Leaving has something to silence only while both the loop and the whir sound. Without this
    // wait the checks after leave() could pass with nothing having played.
    waitUntil([] { return Ear::find(FREE_LOOP) && Ear::find(WHIR); }, "a free spin");
    leave();
    run(3);
    // Sounds from outside the machine may go on after the visit, so only those loaded from the
    // machine's own folder count as left over.
    for (const auto& sound : Ear::sounding()) {
        EXPECT_THAT(sound->getUrl(), testing::Not(testing::HasSubstr("machine/")));
    }
    EXPECT_FALSE(Ear::find(WHIR));
}

TEST_F(SpinMusicTest, AWinsRatioPicksItsTuneAndItsTime) {
    package.set(
        "<WinSfx><WinRatioBrackets>1, 5x,10,20</WinRatioBrackets>"
        "<WinDurationBrackets>1,2,3,4</WinDurationBrackets></WinSfx>");
    listen();
    // The bonus brings its own bet, so the ratio is 700 / 100 = 7, which lies between the bounds 5
    // and 10. It is asked before the first spin of the visit.
    EXPECT_EQ(tunes().getWinBracketSnd(700, BonusResult{.betAmount = 100})->id, "Win3") << "a resumed bonus";
    play(LOSS);
    const struct {
        double ratio;
        const char* tune;
        double seconds;
    } cases[] = {{0.5, "Win2", 1}, {5, "Win2", 1}, {5.01, "Win3", 2}, {20, "Win5", 3}, {20.01, "Win6", 4}};
    // A bound belongs to the bracket below it: 5 bets still last 1 second and 5.01 last 2, just as
    // 20 last 3 and 20.01 last 4. A win below the first bound gets the first duration too. The
    // case of 5 also shows that the "5x" in the settings is read as 5.
    for (const auto& [ratio, tune, seconds] : cases) {
        EXPECT_EQ(tunes().getWinBracketSnd(bets(ratio))->id, tune) << ratio;
        EXPECT_EQ(tunes().getOverrideDuration(bets(ratio)), seconds) << ratio;
    }
}

TEST_F(SpinMusicTest, WithoutDurationsTheCountEndsBeforeTheTuneWhichATakenWinSkipsForward) {
    package.set("<WinSfx/>");
    listen();
    play(LOSS);
    const auto tune = tunes().getWinBracketSnd(bets(100));
    // With no brackets set, the duration follows from the tune itself, less two seconds: a tune of
    // 12 seconds would give a count of 10.
    EXPECT_NEAR(tunes().getOverrideDuration(bets(100)), Seconds(tune->getSoundLength()).count() - 2, 1e-9);

    machine::component::audio::JumpPoints points;
    // Jump points are looked up by the tune's id, so this one takes effect only because a win of
    // 100 bets picks Win6.
    points.add("Win6", 10s);
    tune->play();
    // The first jump moves the tune to 10 seconds, and one second of play brings it to 11. The
    // second finds the only point already behind it and leaves the position alone, so another
    // second gives 12. A jump back would show 11 again.
    for (const double reached : {11'000, 12'000}) {
        machine::component::audio::AudioJumper(points, *tune).jumpPosition();
        run(1);
        EXPECT_NEAR(tune->getPosition().count(), reached, 50);
    }
}

TEST_F(SpinMusicTest, FreeSpinsMayHaveTunesAndBracketsOfTheirOwn) {
    package.addSound("FSWin1", 3)
        .addSound("FSWin2", 3)
        .set(
            "<WinSfx><WinRatioBrackets>0,1000</WinRatioBrackets><WinDurationBrackets>1,2</WinDurationBrackets>"
            "<FSWinRatioBrackets>0,1</FSWinRatioBrackets><FSWinDurationBrackets>3,4</FSWinDurationBrackets></WinSfx>");
    listen();
    spin(FREE_SPINS);
    waitForReels();
    // The spin that wins the free spins is still judged by the ordinary brackets: 20 bets lie
    // between 0 and 1000, which gives 1 second.
    EXPECT_EQ(tunes().getOverrideDuration(bets(20)), 1);
    server.forceSpin(R"({"bw": 1, "fiar": 0, "fsw": 0, "cp": 0})");
    waitUntil([] { return Ear::find("FSWin2") != nullptr; }, "the tune of a big free spin");
    // The same amount now goes by the free spin brackets, where 20 is above 1, so the second
    // duration applies.
    EXPECT_EQ(tunes().getOverrideDuration(bets(20)), 4);
    tunes().playTakeWinSfx();
    EXPECT_TRUE(Ear::find("FSWin1"));
}

TEST_F(SpinMusicTest, SmallFreeSpinWinsPingOverTheMusicAndLargerOnesDuckIt) {
    openWithLoops("");
    // There is one ping for each tenth of a bet: 1.5 gives 15 and 2.4 gives 24. Half a tenth still
    // earns one, while no win earns none. From 2.5 bets on the count is 0, since such a win ducks
    // the music instead.
    for (const auto& [ratio, pings] : {std::pair{0.0, 0}, {0.05, 1}, {1.5, 15}, {2.4, 24}, {2.5, 0}}) {
        EXPECT_EQ(tunes().getNumberOfSmallWinFreeSpinSounds(bets(ratio)), pings) << ratio;
    }
    music().startSpin(true);
    // Half a bet is small enough for pings, so this call has to leave the loop at full volume,
    // which is checked after the pings.
    music().duckSpinMusicWin(bets(0.5), 3);
    EXPECT_TRUE(tunes().playSmallWinFreeSpinSound(bets(0.5)));
    run(2);
    EXPECT_THAT(ear->take("FreespinsWintunePing"), SizeIs(6));
    EXPECT_EQ(Ear::volumeOf(FREE_LOOP), 1);
    EXPECT_EQ(Ear::volumeOf(LOOP), SILENT);

    music().duckSpinMusicWin(bets(5), 3);
    run(1.1);
    EXPECT_NEAR(Ear::volumeOf(FREE_LOOP), 0.2, 1e-9);
    // The end of the count brings the volume back, not the 3 seconds handed to the duck: only 1.1
    // of them have passed here, and 2.2 at the last check.
    Gui::fountainOverlay->signalCountupComplete.dispatch();
    run(1.1);
    EXPECT_NEAR(Ear::volumeOf(FREE_LOOP), 1, 1e-9);
}

TEST_F(SpinMusicTest, TheDuckingLoopRunsThroughLossesStopsForAWinAndFadesWhenIdle) {
    openWithLoops("");
    // Opening the machine starts the loop by itself. Taking that start here lets the later check
    // see whether a loss starts it anew.
    EXPECT_THAT(ear->take(LOOP), SizeIs(1));
    music().startSpin(false);
    EXPECT_EQ(Ear::volumeOf(WHIR), 2);
    music().duckAnticipation();
    run(0.8);
    EXPECT_NEAR(Ear::volumeOf(LOOP), 0.3, 1e-9);
    music().cancelAnticipationDuck();
    turn({});
    EXPECT_FALSE(Ear::find(WHIR));
    EXPECT_THAT(ear->take(LOOP), SizeIs(0));

    // A win ends the loop, and the start of the next spin brings it back. That turn is a loss, so
    // the loop outlives it and the idle time can be measured from its end.
    turn({.wonSomething = true});
    EXPECT_EQ(Ear::volumeOf(LOOP), SILENT);
    turn({});
    // The loop is still at full volume 29 seconds after the turn and gone after 36, so the idle
    // fade falls wholly between the two.
    run(29);
    EXPECT_EQ(Ear::volumeOf(LOOP), 1);
    run(7);
    EXPECT_EQ(Ear::volumeOf(LOOP), SILENT);
}

TEST_F(SpinMusicTest, WithoutDuckingALoopGoesOnWhereTheWinStoppedIt) {
    openWithLoops("<DuckMusic>false</DuckMusic><StartStopSpinMusicOnWin>true</StartStopSpinMusicOnWin>");
    run(3);
    const double before = Ear::find(LOOP)->getPosition().count();
    turn({.wonSomething = true});
    EXPECT_EQ(Ear::volumeOf(LOOP), SILENT);
    run(2);
    turn({});
    ASSERT_TRUE(Ear::find(LOOP));
    // The loop plays for one second of the winning turn and one of the next, which makes 2000 ms.
    // The two silent seconds between them don't count; had the loop run on unheard, it would be
    // 4000 ms further.
    EXPECT_NEAR(Ear::find(LOOP)->getPosition().count(), before + 2000, 100);
    run(10.2);
    EXPECT_EQ(Ear::volumeOf(LOOP), SILENT);
}

TEST_F(SpinMusicTest, WithoutDuckingALoopMayFadeOutUnderAWinAndInAgain) {
    openWithLoops(
        "<DuckMusic>false</DuckMusic><FadeOutSpinLoopDuration>2</FadeOutSpinLoopDuration>"
        "<FadeInSpinLoopDuration>2</FadeInSpinLoopDuration>");
    turn({.wonSomething = true});
    // After one second of the two-second fade the volume is half, and after two it is 0. The loop
    // is muted then but not stopped, as SILENT would be -1 and outside the tolerance.
    for (const double volume : {0.5, 0.0}) {
        run(1);
        EXPECT_NEAR(Ear::volumeOf(LOOP), volume, 0.05);
    }
    turn({});
    // The fade back in starts with the spin, so the one second of the turn has already brought it
    // halfway.
    EXPECT_NEAR(Ear::volumeOf(LOOP), 0.5, 0.05);

    run(8);  // into the idle fade, whose stop must not follow the next spin
    turn({});
    run(3);
    EXPECT_EQ(Ear::volumeOf(LOOP), 1);
}

TEST_F(SpinMusicTest, TheDuckingLoopMayEndWithEveryLoss) {
    openWithLoops("<stopTweenFix>true</stopTweenFix>");
    // The second round shows that a loop ended by a loss starts again with the next spin.
    for (int spins = 0; spins < 2; ++spins) {
        turn({});
        EXPECT_EQ(Ear::volumeOf(LOOP), 1);
        run(0.4);
        EXPECT_EQ(Ear::volumeOf(LOOP), SILENT);
    }
}

TEST_F(SpinMusicTest, BackgroundsByChanceNeverRepeat) {
    for (const char* name : {"ReelsBG_1", "ReelsBG_2", "ReelsBG_3"}) package.addSound(name, 9);
    openWithLoops("<randomSpinSound>true</randomSpinSound>");
    // Each turn is a win because a win ends the background, so the next spin has to choose a new
    // one. Losses would let the same one run on.
    for (int spins = 0; spins < 20; ++spins) turn({.wonSomething = true});
    const Ear::Names heard = ear->take("ReelsBG");
    EXPECT_EQ(std::ranges::adjacent_find(heard), heard.end());
    EXPECT_THAT(std::set(heard.begin(), heard.end()), SizeIs(3));
    const auto skips = [](const std::string& one, const std::string& next) {
        // Tells a step that passes over a name from one that follows the order. From 1 to 3 gives
        // (2 + 3) % 3 = 2, a skip; from 3 to 1 gives (-2 + 3) % 3 = 1, the next in turn. With
        // repeats ruled out, no other remainder occurs.
        return (next.back() - one.back() + 3) % 3 == 2;
    };
    EXPECT_NE(std::adjacent_find(heard.begin() + 2, heard.end(), skips), heard.end()) << "they took turns";
}

TEST_F(SpinMusicTest, ALoopStartsAtASliceAndThenFromItsBeginning) {
    openWithLoops("<numSpinSoundSlices>4</numSpinSoundSlices><weightedSpinSoundSliceIds>3</weightedSpinSoundSliceIds>");
    // The win ends the loop that opening the machine began, so the next turn starts one afresh at
    // the chosen slice.
    turn({.wonSomething = true});
    turn({});
    const auto loop = Ear::find(LOOP);
    const double slice = loop->getSoundLength().count() / 4;
    EXPECT_NEAR(loop->getPosition().count(), 3 * slice + 1000, 100);
    // The loop is one second into its last quarter, so playing for another quarter takes it past
    // the end. It then stands at 1000 ms from the beginning; had it returned to its slice, it
    // would stand at 3 * slice + 1000 again.
    run(slice / 1000);
    EXPECT_NEAR(loop->getPosition().count(), 1000, 20);
}

TEST_F(SpinMusicTest, BackgroundsTakeTurnsAfterAnIntro) {
    for (const char* name : {"ReelsBG_1", "ReelsBG_2", "ReelsBG_3", "ReelsBG_5", "MachineIntro", "MachineAmbient"}) {
        package.addSound(name, 9);
    }
    package.addSound("EarlyStop", 1);
    openWithLoops("");
    EXPECT_THAT(ear->take("Machine"), ElementsAre("MachineAmbient", "MachineIntro"));
    for (int spins = 0; spins < 4; ++spins) turn({.wonSomething = true});
    // The turns run through the unbroken numbers and then return to 1. ReelsBG_5 is in the package
    // but isn't played, because there is no ReelsBG_4 before it.
    EXPECT_THAT(ear->take("ReelsBG"), ElementsAre("ReelsBG_1", "ReelsBG_2", "ReelsBG_3", "ReelsBG_1"));
    EXPECT_FALSE(Ear::find("MachineAmbient"));

    // Only the loop of free spins gives way to an early stop.
    for (const bool isFreeSpin : {false, true}) {
        // The ordinary spin must come first. No time passes between the rounds, so an early stop
        // sound from the free spin would still be playing and spoil the check for the ordinary
        // one.
        music().startSpin(isFreeSpin);
        music().earlyStop();
        EXPECT_EQ(Ear::find("EarlyStop") != nullptr, isFreeSpin);
    }
    EXPECT_EQ(Ear::volumeOf(FREE_LOOP), SILENT);
}

using Refusal = std::pair<const char*, const char*>;
// Each case pairs settings that can't be loaded with the text of the error they must raise.
struct BadSoundSettingsTest : SpinMusicTest, testing::WithParamInterface<Refusal> {};

TEST_P(BadSoundSettingsTest, EndTheLoadWithTheirReason) {
    const auto [xml, reason] = GetParam();
    package.set(xml);
    // The expected error is announced before the launch, and the machine is entered by hand
    // instead of through listen(), because this load ends in a dialog.
    expectError(reason);
    allowError("");
    launch();
    tap("Tile_floral");
    waitForDialog<client::ui::dialogs::error::ErrorDialog>();
    EXPECT_FALSE(MachineBase::open());
}

INSTANTIATE_TEST_SUITE_P(Sounds, BadSoundSettingsTest,
                         testing::Values(Refusal{"<Sound/>", "sound xml not defined for legacy component"},
                                         Refusal{"<WinSfx><WinDurationBrackets>1,2</WinDurationBrackets></WinSfx>",
                                                 "WINDURATION BRACKETS"}));

// Writes the settings for a machine with a play list "p" and an empty one. The cue "go" names the
// empty list and an unknown one before "p", so selecting has to pass over both. The helpers below
// build the pieces of XML that the tests put together.
struct PlayListTest : SpinMusicTest {
    // The sounds a, b and c last a second, `long` ten. The cues "go" and "next" select, "stop" stops.
    void openWith(const std::string& playList, const std::string& triggers = {}, const std::string& composite = {}) {
        std::string tracks, notes;
        // Each name becomes both a track and a note of the same sound, so simple and composite
        // play lists can use the same letters.
        for (const std::string name : {"a", "b", "c", "long"}) {
            package.addSound("t" + name, name == "long" ? 10 : 1);
            const std::string attributes = " id='" + name + "' location='machine/t" + name + ".somesfx'/>";
            tracks += "<track" + attributes;
            notes += "<note" + attributes;
        }
        package.set(
            "<Sound><XMLPlayerSpinMusicComponent><tempoScale>0.5</tempoScale>"
            "<playLists><playList id='p'>" +
            playList +
            "</playList><playList id='empty'/></playLists>"
            "<tracks><standard><dictionary>" +
            tracks +
            "</dictionary></standard>"
            "<composite><dictionary>" +
            notes + "</dictionary><tracks>" + composite +
            "</tracks></composite></tracks>"
            "<mode name='MachineModel_default'><applicationSoundTriggers>" +
            on("go", "<selectPlayList id='empty,nobody,p'/>") +
            on("next", "<selectPlayList id='p' forceNextTrack='true'/><stopPlayList id='p'/>") +
            on("stop", "<stopPlayList id='p'/>") + triggers +
            "</applicationSoundTriggers></mode></XMLPlayerSpinMusicComponent></Sound>");
        listen();
    }
    static std::string on(const std::string& cue, const std::string& actions) {
        return "<soundTrigger id='SpinMusicTriggerEvent_GENERAL-" + cue + "'>" + actions + "</soundTrigger>";
    }
    static std::string selection(const std::string& type, const std::string& children = {}) {
        return "<trackSelectionType type='PlayListTrackSelectionTypes_" + type + "'>" + children +
               "</trackSelectionType>";
    }
    static std::string completion(const std::string& type) {
        return "<trackComplete type='PlayListTrackCompleteTypes_" + type + "'/>";
    }
    static void cue(const std::string& id) {
        // The event's type and id together make up the trigger's id: cue("go") sets off
        // "SpinMusicTriggerEvent_GENERAL-go", the form that on() writes.
        Core::eventBus->dispatchEvent(SpinMusicTriggerEvent(SpinMusicTriggerEvent::GENERAL, id));
    }
    // The tracks and notes that start in this time.
    std::string hear(double seconds) {
        run(seconds);
        std::string heard;
        // The leading "t" that openWith() puts before each name is cut off again, so "tb" and "ta"
        // are heard as "ba". Taking the names also clears them, so hear(0) tells what has started
        // since the last call.
        for (const std::string& name : ear->take("t")) heard += name.substr(1);
        return heard;
    }
};

TEST_F(PlayListTest, ASequenceGoesOnByItselfAndAtTheNextVisit) {
    openWith("<trackIDS>a,b</trackIDS>" + selection("SEQUENCE", "<order>b,a,b</order>") + completion("SELECT"));
    cue("go");
    cue("go");
    // Tracks of one second start at 0, 1, 2 and 3 seconds: the order b, a, b and then its first
    // again. The second "go" changes nothing, as the list is already playing.
    EXPECT_EQ(hear(3.5), "babb");
    leave();
    EXPECT_EQ(hear(3), "");
    enter();
    cue("go");
    // The list keeps its place between visits: the last track was the first of the order, so the
    // next is the second, "a".
    EXPECT_EQ(hear(0.5), "a");
    cue("stop");
    EXPECT_EQ(hear(3), "");
}

TEST_F(PlayListTest, ChanceNeverRepeatsATrack) {
    openWith("<trackIDS>a,b</trackIDS>" + completion("SELECT"));
    cue("go");
    // Six tracks start within 5.5 seconds. With two tracks and no repeats only the first is left
    // to chance, hence two possible answers.
    EXPECT_THAT(hear(5.5), testing::AnyOf("ababab", "bababa"));
}

TEST_F(PlayListTest, WeightsMayRepeatATrack) {
    openWith("<trackIDS>a,b,c</trackIDS>" + selection("WEIGHTED", "<weightings>a,a,a,b</weightings>") +
             completion("SELECT"));
    cue("go");
    const std::string heard = hear(40);
    // Three of the four weights are "a", so about 30 of 40 tracks should be. "c" is among the
    // tracks but has no weight, so it isn't picked.
    EXPECT_NEAR(std::ranges::count(heard, 'a'), 30, 8);
    EXPECT_EQ(std::ranges::count(heard, 'c'), 0);
}

TEST_F(PlayListTest, AJumpIsNoCompletion) {
    openWith("<trackIDS>long</trackIDS>" + selection("RANDOM_START_POINT", "<jumpPoints>2000,6000</jumpPoints>") +
                 completion("SELECT"),
             on("jump", "<selectPlayList id='p' forceNextTrack='true'/>"));
    std::set<long> starts;
    for (int jumps = 0; jumps < 2; ++jumps) {
        cue("jump");
        run(0.2);
        // The position 0.2 seconds after the jump, 2.2 or 6.2, rounds to its jump point. If
        // cutting off the old track counted as its completion, one more start would be chosen and
        // the two jumps could end at the same point.
        starts.insert(std::lround(Seconds(Ear::find("tlong")->getPosition()).count()));
    }
    EXPECT_THAT(starts, ElementsAre(2, 6));
}

TEST_F(PlayListTest, ConditionsPickTriggersAndADuckLeavesAFadeBehind) {
    const std::string reelsStand = "<soundTrigger id='SoundTriggerIDTypes_ALL_REELS_COMPLETED' ";
    openWith(
        "<trackIDS>long</trackIDS>" + completion("LOOP_BACK"),
        "<soundTrigger id='SoundTriggerIDTypes_INITIALISE' wonSomething='false'><selectPlayList id='p'/></soundTrigger>"
        "<soundTrigger id='SpinEvent_SPIN_TRIGGERED'><selectPlayList id='p'/></soundTrigger>" +
            reelsStand + "wonSomething='true'><stopPlayList id='p'/></soundTrigger>" + reelsStand +
            "wonSomething='TRUE'><duckPlayList id='p'><fadeVolume>0.25</fadeVolume></duckPlayList></soundTrigger>");
    EXPECT_EQ(hear(1), "") << "before the first result no condition is met";
    play(LOSS);
    EXPECT_EQ(Ear::volumeOf("tlong"), 1);
    spin(SMALL_WIN);
    waitForReels();
    run(19);
    // Both triggers wait for the same event, but the win ducks the list and doesn't end it, as it
    // still plays at a quarter of its volume. The fade that follows ends at 0 with the track still
    // running.
    EXPECT_EQ(Ear::volumeOf("tlong"), 0.25);
    run(3.1);
    EXPECT_EQ(Ear::volumeOf("tlong"), 0);
}

TEST_F(PlayListTest, AnnouncementsAreCuesByTheirClass) {
    openWith("<trackIDS>a</trackIDS>",
             "<soundTrigger id='AnnounceComponentEvent_SET_ANNOUNCE_AnnounceMegaBigWinDialog'>"
             "<selectPlayList id='p'/></soundTrigger>");
    play(SMALL_WIN);
    // No more time needs to pass, since play() has already run through the result. A small win
    // doesn't show the dialog that the trigger names.
    EXPECT_EQ(hear(0), "");
    play(R"({"mbw": 1, "fsw": 0, "cp": 0})");
    EXPECT_EQ(hear(0), "a");
}

TEST_F(PlayListTest, CompositeTracksPlayTheirNotesFromABeatOn) {
    const auto track = [](const std::string& id, const std::string& type, const std::string& more) {
        return "<compositeTrack id='" + id + "' type='CompositeTrackTypes_" + type + "'><noteIDS>a,b</noteIDS>" + more +
               "<noteSelectionType "
               "type='CompositeNoteSelectionTypes_SEQUENCE'><order>a,a,a,b</order></noteSelectionType>"
               "<notesInterval>0.5</notesInterval><notePlayCount>4</notePlayCount></compositeTrack>";
    };
    openWith("<trackIDS>mono,poly,mute</trackIDS>" + selection("SEQUENCE", "<order>mono,poly,mute,mono</order>"), {},
             track("mono", "MONOPHONIC", "") + track("poly", "POLYPHONIC", "<channelLimit>2</channelLimit>") +
                 track("mute", "POLYPHONIC", "<channelLimit>0</channelLimit>"));
    for (const std::size_t together : {1, 2}) {
        cue("next");
        waitUntil([] { return Ear::find("ta") != nullptr; }, "the beat");
        // The notes last a second and follow half a second apart, so 0.6 seconds in the second has
        // begun while the first could still sound. The monophonic track has cut it off, and the
        // polyphonic one keeps both.
        run(0.6);
        Ear::Names sounding;
        for (const auto& sound : Ear::sounding()) {
            if (sound->getVolume() > 0) sounding.push_back(Ear::nameOf(*sound));  // the lobby's loop runs on, muted
        }
        EXPECT_EQ(sounding, Ear::Names(together, "ta"));
        // The play count of 4 is met after the first note, which makes five: the order a, a, a, b
        // and then "a" again.
        EXPECT_EQ(hear(3), "aaaba");
    }
    // With no channels allowed, the track takes its turn in the sequence but plays no note.
    cue("next");
    EXPECT_EQ(hear(3), "");
    cue("next");
    cue("stop");  // before its beat
    EXPECT_EQ(hear(3), "");
}

TEST_F(PlayListTest, NotesComeByChanceOrByWeight) {
    const auto track = [](const std::string& type, const std::string& children) {
        return "<compositeTrack id='" + type + "'><noteIDS>a,b,c</noteIDS><notePlayCount>39</notePlayCount>" +
               "<noteSelectionType type='CompositeNoteSelectionTypes_" + type + "'>" + children +
               "</noteSelectionType></compositeTrack>";
    };
    openWith("<trackIDS>RANDOM,WEIGHTED</trackIDS>" + selection("SEQUENCE", "<order>RANDOM,WEIGHTED</order>"), {},
             track("RANDOM", "") + track("WEIGHTED", "<weightings>a,a,a,b</weightings>"));
    cue("next");
    const std::string random = hear(22);
    // The whole text must match, so there are exactly 40 notes: the first and 39 more. The first
    // by chance is "b" or "c", not "a".
    EXPECT_THAT(random, testing::MatchesRegex("[bc][abc]{39}"));
    EXPECT_EQ(std::ranges::adjacent_find(random), random.end());
    cue("next");
    const std::string weighted = hear(22);
    EXPECT_THAT(weighted, testing::MatchesRegex("[ab]{40}"));
    // As with the weighted tracks, three weights in four make about 30 of the 40 notes "a", and
    // "c" can't occur.
    EXPECT_NEAR(std::ranges::count(weighted, 'a'), 30, 8);
}

}  // namespace
