/*
 * Checks the sound engine's list of items, its fades, pauses and completion signals against a
 * clock that the tests move themselves. The fixture makes items from a one second tone, runs the
 * game in steps of a sixtieth of a second and can measure the mixer's output. A listener logs the
 * id of an item whenever it completes, so the tests can compare the order and number of endings.
 * One test lets the real clock run, because it loads streams from files.
 */
#include "zel/sound/SoundEngine.h"

#include <gtest/gtest.h>

#include "base/Gate.h"
#include "platform/Clock.h"
#include "platform/Loop.h"
#include "platform/files/Folders.h"
#include "support/SoundFile.h"
#include "support/Waiting.h"
#include "zel/sound/SoundItemStreamed.h"

namespace {

using platform::Clock;
using platform::Loop;
using platform::sound::Mixer;
using zel::sound::SoundEngine;
using zel::sound::SoundItem;

struct Listener : base::Object {
    void completeH(SoundItem& item) {
        // The mark shows that the item was ended by the engine's stop and not by itself.
        log += item.id + (engine->isStoppping() ? "!" : "") + " ";
        if (item.id == restart) {
            // Cleared before playing, so the item is started again just once.
            restart.clear();
            item.play();
        }
    }

    SoundEngine* engine = nullptr;
    std::string log;
    std::string restart;  // the item to start again at its end
};

struct SoundEngineTest : testing::Test {
    SoundEngineTest() {
        // From here on time moves only when a test runs steps.
        Clock::hold();
        listener->engine = engine.get();
    }
    ~SoundEngineTest() override { Clock::release(); }

    // A second of sound.
    std::shared_ptr<SoundItem> make(const char* id, int playCount = 1, double volume = 1) {
        // Rendered once and shared by the tests, as the tone is the same for all items.
        static const std::string file = support::tone({.milliseconds = 1000});
        auto sound = base::create<platform::sound::Sound>();
        sound->loadBytes(file);
        auto item = engine->createItem(std::move(sound), volume, playCount);
        item->id = id;
        item->signalComplete.add(listener.get(), &Listener::completeH);
        return item;
    }
    std::shared_ptr<SoundItem> play(const char* id, int playCount = 1, double volume = 1) {
        auto item = make(id, playCount, volume);
        item->play();
        return item;
    }

    // Whole steps of the game, with the sounds' own time.
    void run(double seconds) {
        // Rounded to whole steps: 1.1 seconds are 66.
        for (int step = static_cast<int>(std::lround(seconds * 60)); step > 0; --step) {
            // The clock moves first, and the engine's tick then sees the new time.
            Loop::step(1s / 60.0);
            base::Gate::enter([this] { ticks.tick(1 / 60.0); });
        }
    }

    // The loudest of the next 50 ms: a tone of volume 1 has 0.5.
    static double loudness() {
        // 50 ms of two channels.
        std::vector<float> heard(2 * Mixer::RATE / 20);
        Mixer::mix(heard);
        return *std::max_element(heard.begin(), heard.end());
    }

    std::string listed() const {
        std::string ids;
        for (const auto& item : engine->itemList()) ids += item->id;
        return ids;
    }

    zel::tick::TickProvider ticks;
    std::shared_ptr<SoundEngine> engine = base::create<SoundEngine>(ticks);
    std::shared_ptr<Listener> listener = base::create<Listener>();
};

TEST_F(SoundEngineTest, ListsWhatPlaysUntilItsLastPassEnds) {
    play("a");
    const auto twice = play("b", 2);
    // A play count of 0 repeats until the item is stopped.
    const auto forever = play("c", 0);
    EXPECT_EQ(listed(), "abc");
    run(1.1);
    EXPECT_EQ(listed(), "bc");
    EXPECT_FALSE(twice->isComplete());
    run(1);
    EXPECT_TRUE(twice->isComplete());
    run(10);
    EXPECT_EQ(listed(), "c");
    EXPECT_TRUE(forever->isPlaying());
    EXPECT_EQ(listener->log, "a b ");
}

TEST_F(SoundEngineTest, PlayingAgainEndsTheFirstRun) {
    const auto item = play("a");
    run(0.5);
    item->play();
    // The run that was cut short is reported as complete, though the item itself is playing again.
    EXPECT_EQ(listener->log, "a ");
    EXPECT_FALSE(item->isComplete());
    EXPECT_EQ(listed(), "a");
    // Only 0.9 seconds into the second run. It would be over by now if it had gone on from the
    // first.
    run(0.9);
    EXPECT_TRUE(item->isPlaying());

    listener->restart = "a";
    run(0.2);
    EXPECT_EQ(listener->log, "a a ");
    EXPECT_TRUE(item->isPlaying()) << "started again from its own end";
    EXPECT_EQ(listed(), "a");
    run(1.1);
    EXPECT_EQ(listed(), "");
}

TEST_F(SoundEngineTest, SwitchedOffItPausesAndGoesOnWhereItWas) {
    const auto once = play("a");
    const auto forever = play("b", 0);
    run(0.5);
    engine->setEnabled(false);
    EXPECT_TRUE(engine->isTweening());
    run(0.2);
    EXPECT_FALSE(once->isPlaying());
    // A paused item reports 0, although the engine remembers where to go on.
    EXPECT_EQ(once->getPosition().count(), 0);
    EXPECT_EQ(listed(), "ab");

    // What starts now runs its time in silence.
    play("c");
    EXPECT_EQ(loudness(), 0);
    run(2);
    EXPECT_EQ(listener->log, "c ");

    engine->setEnabled(true);
    // 500 ms before the switch and about 90 more during the fade.
    EXPECT_NEAR(once->getPosition().count(), 590, 20);
    run(0.1);
    EXPECT_GT(loudness(), 0.5);
    // Half a second since the engine was switched on, more than the roughly 410 ms that were left.
    run(0.4);
    EXPECT_EQ(listener->log, "c a ");
    run(5);
    EXPECT_TRUE(forever->isPlaying());

    // Off and on within the fade: nothing was paused.
    play("d");
    engine->setEnabled(false);
    run(0.04);
    engine->setEnabled(true);
    // The fade turns round from where it is, about half way, and does not start over from 0.
    EXPECT_NEAR(engine->getVolume(), 0.5, 0.15);
    run(0.1);
    EXPECT_EQ(engine->getVolume(), 1);
    EXPECT_EQ(listed(), "bd");
}

TEST_F(SoundEngineTest, FadedTo0ItStaysPausedUntilSwitchedOffAndOn) {
    const auto item = play("a", 0);
    engine->fadeTo(0.2, 0.5);
    run(0.6);
    EXPECT_NEAR(loudness(), 0.1, 0.01);
    engine->fadeTo(1, 0, 0.2);
    EXPECT_NEAR(loudness(), 0.5, 0.01);
    engine->fadeTo(0, 0);
    EXPECT_FALSE(item->isPlaying());
    engine->fadeTo(1, 0);
    run(0.1);
    // The volume is back at 1, but that alone does not wake an item that was paused at 0.
    EXPECT_FALSE(item->isPlaying());
    item->stop();
    EXPECT_TRUE(item->isComplete());
    // A paused item can still be stopped, and it reports its end like a playing one.
    EXPECT_EQ(listener->log, "a ");

    item->play();
    engine->fadeTo(0, 0);
    listener->restart = "a";
    item->stop();
    EXPECT_EQ(listener->log, "a a ") << "started again from its own end";
    EXPECT_FALSE(item->isComplete());
}

TEST_F(SoundEngineTest, FadesItemsAndStopsThemAtTheEndOfAFade) {
    const auto item = play("a", 0, 0.5);
    item->setVolume(1, 0.5);
    run(0.25);
    // Half way from 0.5 to 1.
    EXPECT_NEAR(item->getVolume(), 0.75, 0.02);
    item->fadeStop(0.3);
    EXPECT_TRUE(item->isFadeStopping());
    // Fading everything in does not save an item that is on its way out: it still ends 0.3 seconds
    // after fadeStop.
    engine->allItemsFadeIn();
    run(0.35);
    EXPECT_EQ(listener->log, "a ");
    EXPECT_EQ(listed(), "");
    EXPECT_EQ(loudness(), 0);
    play("b", 0)->fadeStop();  // at once
    EXPECT_EQ(listener->log, "a b ");
}

TEST_F(SoundEngineTest, OneItemSilencesTheOthersWhileItPlays) {
    const auto music = play("a", 0, 0.75);
    const auto leaving = play("b", 0);
    const auto solo = make("c");
    solo->playWhileOtherSoundsFadeOut(0.3);
    run(0.5);
    EXPECT_EQ(music->getVolume(), 0);
    EXPECT_EQ(solo->getVolume(), 1);
    leaving->fadeStop(5);
    // 1.1 seconds after its start the solo has ended, and the others are on their way back.
    run(0.6);
    EXPECT_EQ(listed(), "ab");
    run(0.4);
    EXPECT_NEAR(music->getVolume(), 0.75, 1e-9);
    // It was already fading to its stop, so it is not brought back with the music.
    EXPECT_EQ(leaving->getVolume(), 0);

    // A second one before the first has ended: the music still comes back as loud as it was.
    const auto second = make("d");
    solo->playWhileOtherSoundsFadeOut();
    run(0.1);
    // The music is part of the way down here. That passing volume must not be taken for the one to
    // return to.
    second->playWhileOtherSoundsFadeOut();
    run(2);
    EXPECT_NEAR(music->getVolume(), 0.75, 1e-9);

    // Taken off the list, it still brings the others back at its end.
    solo->playWhileOtherSoundsFadeOut();
    solo->removeFromSoundEngine();
    run(0.5);
    EXPECT_EQ(music->getVolume(), 0);
    run(1);
    EXPECT_NEAR(music->getVolume(), 0.75, 1e-9);
}

TEST_F(SoundEngineTest, StopEndsPlayingAndPausedItemsAndSaysThatItDoes) {
    play("a", 0);
    engine->setEnabled(false, 0);
    play("b");
    make("c")->playWhileOtherSoundsFadeOut();
    engine->stop();
    // The switched off engine paused a at once, and b and c play in silence. All three are ended
    // with the engine marked as stopping.
    EXPECT_EQ(listener->log, "a! b! c! ");
    EXPECT_EQ(listed(), "");
    EXPECT_FALSE(engine->isStoppping());
}

TEST_F(SoundEngineTest, SetPositionPlaysFromThereWithoutListing) {
    const auto item = make("a", 3);
    item->setPosition(700ms);
    EXPECT_EQ(listed(), "");
    EXPECT_EQ(item->getPosition().count(), 700);
    // 300 ms were left of the tone, so 350 are enough to end it.
    run(0.35);
    EXPECT_EQ(listener->log, "a ") << "one pass, whatever the play count";
    item->setStartPosition(900ms);
    item->play();
    EXPECT_EQ(item->getPosition().count(), 900);
}

TEST_F(SoundEngineTest, AnItemWithoutAVoiceIsListedAndMayTryAgain) {
    const auto broken = engine->createItem(nullptr);
    broken->play();
    broken->play();
    EXPECT_FALSE(broken->isPlaying());
    // Playing twice lists the item once. Without a sound it has no end to reach, so it stays
    // listed until the engine stops.
    EXPECT_EQ(engine->itemList().size(), 1u);
    run(3);
    EXPECT_FALSE(broken->isComplete());
    engine->stop();
    EXPECT_TRUE(engine->itemList().empty());
}

TEST_F(SoundEngineTest, ALouderEngineFadesWithoutAJump) {
    struct VoiceEngine : SoundEngine {
        explicit VoiceEngine(zel::tick::TickProvider& provider) : SoundEngine(provider) { _maxVolume = 1.5; }
    };
    engine = base::create<VoiceEngine>(ticks);
    play("a", 0);
    // The tone's 0.5 times the engine's maximum of 1.5.
    EXPECT_NEAR(loudness(), 0.75, 0.01);
    engine->fadeTo(0.5, 1);
    // The fade starts from the present level and not from 1, which would be heard as a drop to
    // 0.5.
    EXPECT_NEAR(loudness(), 0.75, 0.01);
    run(1.1);
    // Half of the earlier 0.75.
    EXPECT_NEAR(loudness(), 0.375, 0.01);
}

TEST_F(SoundEngineTest, PlaysTheProgramsOwnSoundsAndStreams) {
    // Streams are loaded in real time, which the held clock would not let pass.
    Clock::release();
    const auto folder = platform::files::temporary();
    platform::files::write(folder / "sounds/TestS.ogg", support::tone({.format = support::OGG}));
    platform::files::Folders::setApplication(folder);
    constexpr platform::sound::SoundAsset SOUNDS[] = {{"vq.sfx::TestS"}};
    // With one sound to choose from, the random choice is certain.
    const auto quick = engine->playQuickRandomSfx(SOUNDS, 0.5);
    EXPECT_EQ(quick->soundID, "vq.sfx::TestS");
    EXPECT_EQ(quick->getSoundLength().count(), 100);
    EXPECT_TRUE(quick->isPlaying());

    const auto streamed = engine->createStreamedItem("file://" + (folder / "sounds/TestS.ogg").string());
    const auto missing = engine->createStreamedItem("file://" + (folder / "sounds/None.ogg").string());
    int errors = 0;
    missing->signalError.add(listener.get(), [&] { ++errors; });
    missing->play();
    streamed->play();
    EXPECT_TRUE(support::runUntil([&] { return errors > 0 && streamed->isComplete(); }));
    EXPECT_EQ(errors, 1);
    // A stream that cannot be opened reports an error and does not count as complete.
    EXPECT_FALSE(missing->isComplete());
    platform::files::remove(folder);
}

}  // namespace
