/*
 * Checks sounds by the samples they put into the mixer, mostly without a sound device. Files are
 * made in memory, loaded into a Sound and played on a Channel; hear() then mixes a stretch of time
 * and returns the numbers to compare with the known wave. Completion goes another way: it reaches
 * the listener when the loop runs. The mixer and its voices are shared by the whole program, so a
 * test must not leave an endless sound playing.
 */
#include "platform/sound/Sound.h"

#include <gtest/gtest.h>

#include <numeric>

#include "platform/Clock.h"
#include "platform/Loop.h"
#include "platform/files/Files.h"
#include "platform/sound/Samples.h"
#include "platform/sound/SoundBytes.h"
#include "support/SoundFile.h"
#include "support/Waiting.h"

namespace {

using namespace platform::sound;
using platform::Clock;
using platform::Loop;
using support::SoundShape;
using support::tone;

// Counts completions instead of noting a flag, so that a second, unwanted signal shows.
struct Listener : base::Object {
    void completeH() { ++completed; }
    void errorH(const std::string& reason) { error = reason; }

    int completed = 0;
    std::string error;
};

struct SoundTest : testing::Test {
    SoundTest() { Clock::hold(); }
    ~SoundTest() override {
        // Tests that have already released the clock come through here too, so release() must bear
        // being called twice.
        Clock::release();
        hear(100ms);  // what was stopped leaves the mixer
    }

    std::shared_ptr<Sound> make(std::string file) {
        auto sound = base::create<Sound>();
        EXPECT_TRUE(sound->loadBytes(std::move(file)));
        return sound;
    }
    // 10 ms at each of the levels 0.1 to 0.4.
    std::shared_ptr<Sound> makeStaircase() {
        // The level is 0.1 times a whole number from 1 to 4: at 0 s int(1.001) gives 1, at 0.01 s
        // int(2.001) gives 2. The extra 0.001 keeps a rounding error at the edge of a step from
        // falling back to the step before.
        return make(support::soundFile({.milliseconds = 40}, [](double s, int) { return 0.1 * int(s * 100 + 1.001); }));
    }

    std::shared_ptr<Channel> play(Sound& sound, platform::Milliseconds start = 0ms, int repeats = 0,
                                  const Transform& transform = {}) {
        auto channel = sound.play(start, repeats, transform);
        // There is no channel when no voice is free or nothing is left to play, hence the check.
        // The signal belongs to the channel, not to the sound, so each playing is counted by
        // itself.
        if (channel) channel->signalComplete.add(listener.get(), &Listener::completeH);
        return channel;
    }

    // What the device would be given: interleaved stereo.
    static std::vector<float> hear(platform::Milliseconds time) {
        // For 10 ms at 44,100 frames a second this makes 441 frames, and so 882 floats. Each call
        // carries the mixer on from where the last one ended.
        const double frames = platform::Seconds(time).count() * Mixer::RATE;
        std::vector<float> heard(2 * static_cast<std::size_t>(std::lround(frames)));
        Mixer::mix(heard);
        return heard;
    }

    std::shared_ptr<Listener> listener = base::create<Listener>();
};

TEST_F(SoundTest, PlaysItsPassesFromTheStartWithVolumeAndPan) {
    const auto sound = makeStaircase();
    EXPECT_EQ(sound->length().count(), 40);
    // Repeats go back to the start that was asked for: from 20 ms with 2 repeats, .3 and .4 are
    // heard three times. A pan of -1 silences the right side, and 0.5 halves the left. A start at
    // the very end, 40 ms, gives silence whatever the repeats. The closing 0 shows that a sound
    // ends, and keeps it out of the next case.
    const struct {
        platform::Milliseconds start;
        int repeats;
        Transform transform;
        std::vector<float> left;  // in the middle of each 10 ms
        std::vector<float> right;
    } cases[] = {
        {0ms, 0, {}, {.1f, .2f, .3f, .4f, 0}, {.1f, .2f, .3f, .4f, 0}},
        {0ms,
         1,
         {0.5, 0},
         {.05f, .1f, .15f, .2f, .05f, .1f, .15f, .2f, 0},
         {.05f, .1f, .15f, .2f, .05f, .1f, .15f, .2f, 0}},
        {20ms, 2, {1, -1}, {.3f, .4f, .3f, .4f, .3f, .4f, 0}, {0, 0, 0, 0, 0, 0, 0}},
        {20ms, 0, {1, 0.5}, {.15f, .2f, 0}, {.3f, .4f, 0}},
        {40ms, 5, {}, {0}, {0}},
    };
    for (const auto& c : cases) {
        const auto channel = play(*sound, c.start, c.repeats, c.transform);
        const auto heard = hear(10ms * static_cast<double>(c.left.size()));
        for (std::size_t i = 0; i < c.left.size(); ++i) {
            // Frame 330 of 441 lies well away from both edges of the step. For step 1 it is frame
            // 771, so the left sample is at 1542 and the right one at 1543.
            const std::size_t middle = 2 * (441 * i + 330);
            EXPECT_NEAR(heard[middle], c.left[i], 0.001) << c.start.count() << " ms, left, step " << i;
            EXPECT_NEAR(heard[middle + 1], c.right[i], 0.001) << c.start.count() << " ms, right, step " << i;
        }
    }
}

TEST_F(SoundTest, WhatRepeatsForEverComesBackToItsBeginning) {
    const auto sound = makeStaircase();
    // With -1 for repeats the sound goes back to 0, not to the start as counted repeats do: after
    // the .4 at 30 ms comes .1.
    const auto channel = play(*sound, 30ms, -1);
    const auto heard = hear(90ms);
    int step = 0;
    for (const float level : {.4f, .1f, .2f, .3f, .4f, .1f, .2f, .3f, .4f}) {
        EXPECT_NEAR(heard[2 * (441 * static_cast<std::size_t>(step++) + 330)], level, 0.001) << "step " << step;
    }
    // It would never end by itself and would sound on into the next test.
    channel->stop();
}

TEST_F(SoundTest, TellsTheEndOnTheGamesThreadInTheSoundsOwnTime) {
    const auto sound = make(tone({.milliseconds = 100}));
    // From 50 ms with one repeat it plays 50 ms twice, so it ends after 100 ms: not yet at 80, but
    // by 120. Nothing is mixed by hand here; stepping the loop is enough to move the position.
    const auto twice = play(*sound, 50ms, 1);
    const auto stopped = play(*sound);
    play(*sound);  // nobody holds its channel: it plays on, and tells nobody
    Loop::step(40ms);
    EXPECT_NEAR(twice->position().count(), 90, 1);
    stopped->stop();
    Loop::step(40ms);
    EXPECT_EQ(listener->completed, 0);
    Loop::step(40ms);
    // One, not three: the stopped channel and the one nobody holds are silent about their end.
    EXPECT_EQ(listener->completed, 1);
    Loop::step(1s);
    EXPECT_EQ(listener->completed, 1);
}

TEST_F(SoundTest, PlaysThroughTheDevice) {
    // The device plays in real time, so the clock has to run.
    Clock::release();
    if (!Mixer::openDevice()) GTEST_SKIP() << "no sound device; SDL_AUDIODRIVER=dummy stands in for one";
    const auto sound = make(tone({.milliseconds = 100}));
    const auto channel = play(*sound, 0ms, 1);
    for (int i = 0; i < 3000 && listener->completed == 0; ++i) {
        // Moves the pan through -1, 0 and 1 while the device is playing. The completion is heard
        // only in runDue(), so the loop must go on running; 3000 turns keep a silent device from
        // hanging the test.
        channel->setTransform({0.5, i % 3 - 1.0});
        std::this_thread::sleep_for(std::chrono::milliseconds(1));
        Loop::runDue();
    }
    EXPECT_EQ(listener->completed, 1);
    // The position counts within the pass: two passes of 100 ms end at 100, not at 200.
    EXPECT_NEAR(channel->position().count(), 100, 1);
    Mixer::closeDevice();
}

TEST_F(SoundTest, HasNoVoiceForThe33rdSoundUntilOneIsFree) {
    const auto sound = make(tone());
    std::vector<std::shared_ptr<Channel>> channels;
    for (std::size_t i = 0; i < Mixer::VOICES; ++i) channels.push_back(play(*sound));
    EXPECT_TRUE(channels.back());
    EXPECT_FALSE(play(*sound));
    channels.front()->stop();
    // Takes the voice just freed. Its channel is dropped at once, but the sound keeps the voice
    // until its end.
    EXPECT_TRUE(play(*sound));
    // Voices come free when their sounds end, although the vector still holds the channels.
    Loop::step(200ms);
    EXPECT_TRUE(play(*sound));
    const auto loud = hear(20ms);
    // However many voices are added up, no sample may rise above full level.
    EXPECT_LE(*std::max_element(loud.begin(), loud.end()), 1.f);
}

// A sine that ends where it begins goes on as if there were no seam, kept or streamed, at any rate.
TEST_F(SoundTest, LoopsWithoutASeam) {
    const SoundShape shapes[] = {
        {.format = support::WAV, .milliseconds = 1000, .rate = 22'050},
        {.format = support::OGG, .milliseconds = 1000, .channels = 2},
        {.format = support::OGG, .milliseconds = 6000, .channels = 2},
        {.format = support::WAV, .milliseconds = 6000, .rate = 48'000},
    };
    for (const auto& shape : shapes) {
        const auto sound = make(tone(shape));
        EXPECT_EQ(sound->length().count(), shape.milliseconds);
        const auto channel = play(*sound, 0ms, 2);
        const auto heard = hear(3 * platform::Milliseconds(shape.milliseconds));
        double worst = 0;
        // Both sides carry the same sine, so i / 2 turns a sample's index into its frame. The last
        // 200 samples, 100 frames, are left out here and only have to be loud, which shows that
        // the third pass is not cut short.
        for (std::size_t i = 0; i + 200 < heard.size(); ++i) {
            worst = std::max(worst, std::abs(heard[i] - support::sine(double(i / 2) / Mixer::RATE)));
        }
        EXPECT_LT(worst, 0.035) << shape.milliseconds << " ms at " << shape.rate;
        EXPECT_GT(*std::max_element(heard.end() - 200, heard.end()), 0.45);
        // Sample 400 is frame 200, about 4.5 ms after the end, and must be exactly silent.
        EXPECT_EQ(hear(10ms)[400], 0);
    }
}

TEST_F(SoundTest, IsHeardWhileItStillArrives) {
    const std::string file = tone({.format = support::OGG, .milliseconds = 30'000, .channels = 2});
    const auto bytes = std::make_shared<SoundBytes>();
    const auto channel = Mixer::play(std::make_shared<Samples>(bytes, Samples::STREAMED, 1s), 0ms, 0, {});
    std::vector<float> heard;
    for (std::size_t at = 0; at < file.size(); at += 50'000) {
        // Each piece is followed by 20 s of mixing, so the mixer runs dry again and again before
        // the next one comes.
        bytes->append(std::string_view(file).substr(at, 50'000));
        // Faster than it comes: the silence in between is not part of the sound.
        for (int i = 0; i < 20; ++i) {
            const platform::Milliseconds before = channel->position();
            const auto next = hear(1s);
            // The position moves only by what was really played. If it gains 250 ms, that is
            // 11,025 frames, and the first 22,050 floats are kept; the silence behind them is
            // dropped.
            const auto played = static_cast<std::size_t>(std::lround((channel->position() - before).count() * 44.1));
            heard.insert(heard.end(), next.begin(), next.begin() + 2 * static_cast<std::ptrdiff_t>(played));
        }
    }
    // Until this is called, running dry means waiting; afterwards it means the end.
    bytes->finish();
    const auto rest = hear(30s);
    // More than 50,000 frames, over a second, were heard before the file was complete.
    EXPECT_GT(heard.size(), 100'000u);
    heard.insert(heard.end(), rest.begin(), rest.end());
    // Compares 29 of the 30 seconds. A lost or doubled frame at any join would shift the wave for
    // good, so it would show here.
    for (std::size_t i = 0; i < 2 * 44'100 * 29; ++i) {
        ASSERT_NEAR(heard[i], support::sine(double(i / 2) / Mixer::RATE), 0.03) << "at sample " << i;
    }
}

TEST_F(SoundTest, LoadsFromAUrlOrTellsWhyNot) {
    // Loading takes real time, which runUntil() waits for.
    Clock::release();
    const auto folder = platform::files::temporary();
    platform::files::write(folder / "good.ogg", tone({.format = support::OGG, .milliseconds = 500}));
    platform::files::write(folder / "bad.ogg", "OggS, or so it says");
    const struct {
        const char* name;
        bool loads;
    } cases[] = {{"good.ogg", true}, {"bad.ogg", false}, {"missing.ogg", false}};
    for (const auto& c : cases) {
        const auto told = base::create<Listener>();
        const auto sound = base::create<Sound>();
        sound->signalComplete.add(told.get(), &Listener::completeH);
        sound->signalError.add(told.get(), &Listener::errorH);
        sound->load("file://" + (folder / c.name).string());
        EXPECT_TRUE(sound->play()) << "may be played before it has come";
        EXPECT_TRUE(support::runUntil([&] { return told->completed || !told->error.empty(); })) << c.name;
        // Exactly one completion for a good file and none for the others, which give an error
        // instead.
        EXPECT_EQ(told->completed, c.loads) << c.name;
        EXPECT_EQ(told->error.empty(), c.loads) << c.name;
        EXPECT_EQ(sound->length().count(), c.loads ? 500 : 0);
        // Before loading ended even the bad files gave a channel; once the failure is known there
        // is none.
        EXPECT_EQ(sound->play() != nullptr, c.loads);
    }
    platform::files::remove(folder);
}

// Whatever stands in a file: it is refused, or plays to some end.
TEST_F(SoundTest, SurvivesDamagedFiles) {
    // A fixed seed gives the same damage in every run, so a failure can be repeated. The product
    // wraps at 32 bits, and the shift drops the low bits, which vary least in such a generator.
    // The limit must not be 0, hence the check for an empty file below.
    std::uint32_t chance = 1;
    const auto random = [&](std::size_t below) {
        chance = chance * 1'664'525 + 1'013'904'223;
        return (chance >> 8) % below;
    };
    testing::internal::CaptureStderr();  // the MP3 decoder comments on what it finds
    for (const int format : {support::WAV, support::OGG, support::MP3}) {
        const std::string whole = tone({.format = format, .milliseconds = 300, .channels = 2});
        ASSERT_GT(whole.size(), 500u);
        for (int round = 0; round < 150; ++round) {
            // Every third round cuts the file short. Then up to seven bytes are overwritten: in
            // odd rounds anywhere, in even ones within the first 100, where the headers are.
            std::string file = whole.substr(0, round % 3 == 0 ? random(whole.size()) : whole.size());
            for (std::size_t i = random(8); i > 0 && !file.empty(); --i) {
                file[random(round % 2 ? file.size() : std::min<std::size_t>(file.size(), 100))] = char(random(256));
            }
            const auto sound = base::create<Sound>();
            if (!sound->loadBytes(std::move(file))) {
                EXPECT_FALSE(sound->play());
                continue;
            }
            const auto channel = sound->play(random(2) * 100ms, 1);
            // Written as a comparison that must hold, it also fails for NaN.
            for (const float sample : hear(700ms)) ASSERT_TRUE(std::abs(sample) <= 1);
            // Damage may have made the sound longer than the 700 ms heard; its voice must be free
            // for the next round.
            channel->stop();
        }
    }
    testing::internal::GetCapturedStderr();
}

}  // namespace
