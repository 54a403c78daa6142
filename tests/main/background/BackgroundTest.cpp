/*
 * Checks how events on the bus become calls of play, pause and change on the background view. The
 * fixture wires the background into a fresh context and has a fake view mediated, which writes
 * those calls down as words. A test sends events through after() and compares the words. The wired
 * code remembers its state between the calls of one test, so their order matters.
 */
#include <gtest/gtest.h>

#include "base/Json.h"
#include "main/app/events/AppEvent.h"
#include "main/app/events/PreloadInitEvent.h"
#include "main/background/BgAnimationEvent.h"
#include "main/background/IBgUIBox.h"
#include "main/common/bootvars/BootvarsEvent.h"
#include "rigwork/Context.h"
#include "rigwork/Wiring.h"

namespace client {
// Declared by hand, so it must be kept equal to the definition; a changed parameter would only
// show when linking.
void wireBackground(rigwork::Wiring& w);
}

namespace {

using client::app::events::AppEvent;
using client::app::events::PreloadInitEvent;
using client::background::BgAnimationEvent;
using client::common::bootvars::BootvarsEvent;

// Writes down just the three calls that matter here, each with a space behind it, so that a
// sequence reads as one string.
struct Background : client::background::IBgUIBox, rigwork::View {
    void init(TextureGroup&, TextureGroup&) override {}
    void resizeH() override {}
    void destroy() override {}
    void hide() override {}
    void draw() override {}
    std::shared_ptr<zel::layout::core::UIObject> getUI() override { return nullptr; }
    void play() override { told += "play "; }
    void pause() override { told += "pause "; }
    void changeBackground() override { told += "change "; }
    std::string told;
};

struct BackgroundTest : testing::Test {
    BackgroundTest() {
        rigwork::Wiring wiring{context.injector(), context.injector().getInstance<rigwork::EventCommandMap>(),
                               mediators};
        client::wireBackground(wiring);
        mediators.mediate(view);
    }

    // Dispatches the events from left to right and hands out the words they caused. The record is
    // emptied by that, so each call starts afresh.
    template <class... E>
    std::string after(const E&... events) {
        (bus.dispatchEvent(events), ...);
        return std::exchange(view.told, {});
    }
    static BootvarsEvent configuration(const char* json) {
        return BootvarsEvent(BootvarsEvent::PROCESS, base::json::parse(json).value());
    }

    // Has to stand before bus and mediators: members are initialised in this order, and both are
    // references taken from its injector.
    rigwork::Context context;
    rigwork::EventDispatcher& bus = context.injector().getInstance<rigwork::EventDispatcher>();
    rigwork::MediatorMap& mediators = context.injector().getInstance<rigwork::MediatorMap>();
    Background view;

    const BgAnimationEvent play{BgAnimationEvent::PLAY};
    const BgAnimationEvent pause{BgAnimationEvent::PAUSE};
    const BgAnimationEvent forcePlay{BgAnimationEvent::FORCE_PLAY};
    const BootvarsEvent fast = configuration(R"({"deviceQualitySettings": {"enableBackgroundAnimation": true}})");
    const BootvarsEvent unsaid = configuration(R"({"deviceQualitySettings": {}})");
};

TEST_F(BackgroundTest, MovesWhileAScreenWishesSoOnDevicesThatMayShowIt) {
    // Before any configuration the switch is off: play is swallowed, while pause goes through.
    EXPECT_EQ(after(play, pause), "pause ");
    // A second play adds nothing while the background already moves. After a pause or a soft reset
    // the next play counts again.
    EXPECT_EQ(after(fast, play, play), "play ");
    EXPECT_EQ(after(pause, play), "pause play ");
    EXPECT_EQ(after(AppEvent(AppEvent::SOFT_RESET), play), "play ");
    // A configuration that does not name the switch turns it off, so only the pause is heard.
    EXPECT_EQ(after(pause, unsaid, play), "pause ");
    // A forced play heeds neither the switch nor that it already plays, hence two words for two
    // events.
    EXPECT_EQ(after(forcePlay, forcePlay, pause, play), "play play pause play ") << "it has turned the switch on";
}

TEST_F(BackgroundTest, ChangesWhenTheLobbyIsReadyWhileItIsShown) {
    const PreloadInitEvent ready(PreloadInitEvent::POST);
    EXPECT_EQ(after(ready), "change ");
    // Once unmediated, the view must hear nothing more, not even a forced play.
    mediators.unmediate(view);
    EXPECT_EQ(after(ready, forcePlay, pause), "");
}

}  // namespace
