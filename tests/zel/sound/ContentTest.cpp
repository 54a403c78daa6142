/*
 * Plays the rendered sounds through the mixer and examines the samples that come out. One test
 * checks that the peak of each sound is neither too quiet nor too close to the limit, the other
 * that looping music has no click where it starts over.
 */
#include <gtest/gtest.h>

#include "platform/sound/Sound.h"
#include "support/Content.h"
#include "vq/sfx/Sounds.h"

// The sounds that the target content has rendered, played by the program itself.
namespace {

using namespace platform::sound;
namespace files = platform::files;

struct ContentTest : testing::Test {
    void SetUp() override { support::Content::install(); }

    static std::vector<float> hear(platform::Milliseconds time) {
        const double frames = platform::Seconds(time).count() * Mixer::RATE;
        // Two samples for each frame, left and right in turn, so one second needs 2 * RATE floats.
        std::vector<float> heard(2 * static_cast<std::size_t>(std::lround(frames)));
        Mixer::mix(heard);
        return heard;
    }
};

TEST_F(ContentTest, EverySoundIsHeardAndNoneIsCut) {
    const auto all = files::list(files::Folders::application() / "sounds");
    EXPECT_GT(all.size(), 20u);
    for (const auto& file : all) {
        if (file.filename().string().starts_with('.')) continue;  // the checksum that a large file has beside it
        const auto sound = base::create<Sound>();
        ASSERT_TRUE(sound->loadBytes(files::read(file).value())) << file;
        sound->play();
        float peak = 0;
        // Listens a little past the end, so this sound is over before the next file is played
        // through the same mixer.
        for (const float sample : hear(sound->length() + 10ms)) peak = std::max(peak, std::abs(sample));
        EXPECT_GT(peak, 0.05) << file;
        EXPECT_LT(peak, 0.9) << file;
    }
}

TEST_F(ContentTest, MusicLoopsWithoutASeam) {
    for (const auto& asset : {vq::sfx::LobbyMusicLoopS, vq::sfx::MachineLoadingS}) {
        const auto music = asset.create();
        ASSERT_TRUE(music->isLoaded()) << asset.className;
        const auto channel = music->play(0ms, 1);
        // Leaves 500 ms before the end, so the next 600 ms contain the seam and 100 ms after it.
        hear(music->length() - 500ms);
        const auto heard = hear(600ms);
        channel->stop();
        hear(10ms);
        // A click bends the wave more sharply than anything around it.
        const auto bend = [&](std::size_t i) { return std::abs(heard[i - 2] - 2 * heard[i] + heard[i + 2]); };
        const std::size_t seam = Mixer::RATE;  // 500 ms of two channels
        float around = 0;
        float atSeam = 0;
        for (std::size_t i = seam - 20'000; i < seam + 8000; ++i) {
            // The 40 samples on either side, 20 frames, count as the seam, and the rest is the
            // measure for it.
            float& sharpest = i + 40 > seam && i < seam + 40 ? atSeam : around;
            sharpest = std::max(sharpest, bend(i));
        }
        EXPECT_LT(atSeam, around) << asset.className;
    }
}

}  // namespace
