#include "platform/adverts/LocalAdverts.h"

#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "platform/Clock.h"
#include "platform/window/NativeStage.h"

namespace {

using platform::Loop;
using platform::adverts::LocalAdverts;
using platform::window::NativeStage;
using testing::ElementsAre;
using Trouble = LocalAdverts::Trouble;

struct LocalAdvertsTest : testing::Test {
    LocalAdvertsTest() {
        platform::Clock::hold();
        // One generic lambda serves signals of different types. Only the name is copied into the
        // listener, as it must outlive this call.
        const auto hear = [this](auto& signal, const char* name) {
            signal.add(kit.get(), [this, name] { heard.push_back(name); });
        };
        hear(kit->signalVideoStarted, "started");
        hear(kit->signalVideoRewarded, "rewarded");
        hear(kit->signalVideoClosed, "closed");
        hear(kit->signalVideoFailed, "failed");
        hear(kit->signalAdvertReady, "ready");
        hear(kit->signalAdvertLoadFailed, "nothing loaded");
        hear(kit->signalAdvertClosed, "advert closed");
        hear(kit->signalAdvertFailed, "advert failed");
    }
    ~LocalAdvertsTest() override { platform::Clock::release(); }

    // Checks that the calls before it have signalled nothing yet, moves the time on, and hands
    // over what was heard. The list is left empty, so each call returns only the news of its own
    // stretch of time.
    std::vector<std::string> after(platform::Milliseconds time) {
        EXPECT_TRUE(heard.empty()) << "never inside the call";
        Loop::step(time);
        return std::exchange(heard, {});
    }

    // The kit is built on the stage, so the stage comes first and is destroyed after it.
    std::shared_ptr<NativeStage> stage = base::create<NativeStage>(NativeStage::Options{.title = "test"});
    std::shared_ptr<LocalAdverts> kit = base::create<LocalAdverts>(*stage);
    std::vector<std::string> heard;
};

TEST_F(LocalAdvertsTest, AVideoEarnsItsRewardOnlyWhole) {
    kit->showVideo("SelfServe");
    EXPECT_THAT(after(10ms), ElementsAre("failed")) << "not started yet";
    ASSERT_TRUE(kit->start("key"));
    kit->showVideo("SelfServe");
    kit->showVideo("SelfServe");
    // The second request fails while the first video runs, and the order of the two signals is
    // left open. The video is still running after 4900 ms and has ended by 5100 ms, with the
    // reward before the closing.
    EXPECT_THAT(after(4900ms), testing::UnorderedElementsAre("started", "failed")) << "one at a time";
    EXPECT_THAT(after(200ms), ElementsAre("rewarded", "closed"));

    kit->showVideo("SelfServe");
    EXPECT_THAT(after(1s), ElementsAre("started"));
    // Back ends the video after one second without a reward. The list is read directly, since
    // after() demands that nothing was heard before it steps. The 9 seconds that follow show that
    // the reward does not come late.
    stage->sendKey({"Back", true, false, false});
    EXPECT_THAT(std::exchange(heard, {}), ElementsAre("closed"));
    EXPECT_THAT(after(9s), ElementsAre());
}

TEST_F(LocalAdvertsTest, AnAdvertIsLoadedForEachShow) {
    kit->start("key");
    kit->loadAdvert();
    EXPECT_THAT(after(10ms), ElementsAre("ready"));
    kit->showAdvert("DefaultInterstitial");
    EXPECT_THAT(after(5100ms), ElementsAre("advert closed"));
    // The one loaded advert was used up by the first show, so a second show without loading fails.
    kit->showAdvert("DefaultInterstitial");
    EXPECT_THAT(after(10ms), ElementsAre("advert failed"));
}

TEST_F(LocalAdvertsTest, ATestOrdersItsTrouble) {
    kit->start("key");
    kit->setTrouble(Trouble::NOTHING_TO_SHOW);
    EXPECT_FALSE(kit->hasVideo());
    kit->loadAdvert();
    EXPECT_THAT(after(10ms), ElementsAre("nothing loaded"));
    // Here a video is offered and fails only when shown, without a "started" before it. With
    // NOTHING_TO_SHOW it is not even offered.
    kit->setTrouble(Trouble::SHOW_FAILS);
    EXPECT_TRUE(kit->hasVideo());
    kit->showVideo("SelfServe");
    EXPECT_THAT(after(10ms), ElementsAre("failed"));
}

}  // namespace
