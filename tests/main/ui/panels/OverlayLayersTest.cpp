/*
 * Covers what lies above the rest of the interface: a framed panel that blocks the screen, tips at
 * a point, tooltips tied to a trigger, and a balloon. They are mostly judged by what can be seen
 * or tapped after a given time. Times are therefore set just before and just after each limit, and
 * a change of a duration or a fade in the code has to be followed here.
 */
#include "main/app/RtAppMain.h"
#include "main/ui/panels/ChromeUIPanel.h"
#include "main/ui/panels/ClickCatcher.h"
#include "main/ui/panels/tip/infoballoon/InfoBalloon.h"
#include "main/ui/panels/tip/mousetip/MouseTipManagerPanel.h"
#include "main/ui/panels/tip/touchtip/TouchTipManagerPanel.h"
#include "support/ControlsTest.h"

namespace client::ui::panels {
namespace {

using tip::infoballoon::InfoBalloon;
using tip::mousetip::MouseTipItem;

class OverlayLayersTest : public support::ControlsTest {
protected:
    std::shared_ptr<UIObject> star(double left, double top, const char* id) {
        return place(theme().picture("common.Star"), left, top, id);
    }
    static std::shared_ptr<MouseTipItem> explain(const std::shared_ptr<UIObject>& trigger, const char* message,
                                                 const MouseTipItem::Options& options = {}) {
        return Gui::mouseTip->addMouseTip(create<MouseTipItem>(message, trigger, options));
    }
};

TEST_F(OverlayLayersTest, AFramedPanelBlocksTheScreenUntilItIsClosedOrTheGameRestarts) {
    const auto opener = theme().button(group, "Rules");
    place(opener->getUI(), 20, 20);
    place(theme().button(group, "Other")->getUI(), 20, 100);
    const auto content = with(create<UIBox>(), {theme().text(group, "Three crowns win")});
    content->setFixedSize(320, 160);
    const auto panel = create<ChromeUIPanel>(content, *group, theme(), ChromeUIPanel::Options{.refButton = opener});
    opener->signalClicked.add(listener.get(), [&] { panel->show(); });

    program.tap("Rules");
    program.shoot("chrome-panel");
    // While the panel is open the button named as its refButton is not seen, whereas the other one
    // is merely out of reach.
    EXPECT_FALSE(program.shows("Rules"));
    EXPECT_FALSE(program.canTap("Other"));
    program.tap(ButtonIDs::DIALOG_CLOSE);
    EXPECT_TRUE(program.canTap("Other"));

    program.tap("Rules");
    // The restart comes while the panel is still open, so nobody has closed it or released the
    // blocked clicks.
    Core::app->restart();
    program.waitUntil([] { return Core::app->isPreloaded(); }, "the next log-in");
    program.waitForNoDialog();
    EXPECT_FALSE(Gui::clickCatcher->isOpen());
    // Blocking the clicks anew must not bring back the panel from before the restart.
    Gui::clickCatcher->preventClicks();
    EXPECT_FALSE(program.shows("Three crowns win"));
    program.look();
}

TEST_F(OverlayLayersTest, ATouchTipStaysOnTheScreenForItsTimeOrUntilATap) {
    Gui::touchTip->openTip({0, 0}, "First");
    Gui::touchTip->openTip({Core::screenWidth, Core::screenHeight}, "Please leave a review", 2);
    // There is one tip at a time, and the second replaces the first at once.
    EXPECT_FALSE(program.shows("First"));
    program.run(1.9);
    program.shoot("touch-tip");
    program.run(0.3);
    program.tapAt({10, 10});
    // At 2.2 seconds its time of 2 is over, yet it can still be seen, and the tap does not cut
    // that short. By 2.5 seconds it is gone.
    EXPECT_TRUE(program.shows("Please leave a review"));
    program.run(0.3);
    EXPECT_FALSE(program.shows("Please leave a review"));

    Gui::touchTip->openTip({400, 200}, "Such a long message is wrapped, since no screen is wide enough for it", 6, 30);
    program.shoot("touch-tip-long");
    // Here the tap comes long before the 6 seconds are over, and one frame later the tip has to be
    // gone.
    program.tapAt({60, 60});
    program.frame();
    EXPECT_FALSE(program.shows("*long message*"));
}

TEST_F(OverlayLayersTest, ATooltipOpensAtATouchOnEverySideUntilTheNextPress) {
    const struct {
        const char* id;
        Point place;
        MouseTipItem::Direction direction;
    } triggers[] = {
        {"below", {0, 20}, MouseTipItem::BOTTOM},
        {"above", {740, 380}, MouseTipItem::TOP},
        {"left", {400, 200}, MouseTipItem::LEFT},
        {"right", {300, 100}, MouseTipItem::RIGHT},
    };
    support::ContactSheet sheet("tooltips", 2);
    for (const auto& [id, at, direction] : triggers) {
        explain(star(at.x, at.y, id), "Spin to earn experience and levels", {.direction = direction, .textWidth = 170});
        program.tap(id);
        program.frame();
        // The four tooltips share one text, so a single find means that the press on this trigger
        // has also closed the tooltip of the one before.
        EXPECT_EQ(support::Sight().find("Spin to earn*").size(), 1u) << id;
        sheet.add(program.look(), id);
    }
    program.shoot("tooltip");
    // A press on an empty place is enough to close the last one.
    program.tapAt({600, 20});
    EXPECT_FALSE(program.shows("Spin to earn*"));
}

TEST_F(OverlayLayersTest, ATooltipEndsByItselfOrWithItsTrigger) {
    Signal<> open;
    // The signal above is declared first and so outlives the trigger and the tooltip that listens
    // to it.
    auto trigger = star(300, 100, "star");
    explain(trigger, "Keys", {.activateSignal = &open, .autoDeactivate = true, .autoDeactivateTimeSeconds = 2s});
    open.dispatch();
    program.run(1.8);
    EXPECT_TRUE(program.shows("Keys"));
    program.run(0.4);
    EXPECT_FALSE(program.shows("Keys"));

    open.dispatch();
    program.run(0.1);
    EXPECT_TRUE(program.shows("Keys"));
    // The test gives up its own pointer together with the place on the screen, so that it does not
    // keep the trigger alive.
    std::exchange(trigger, nullptr)->remove();
    program.frame();
    EXPECT_FALSE(program.shows("Keys"));
    // The tooltip has to let go of the signal as well, or a later dispatch would reach a tooltip
    // without a trigger.
    EXPECT_EQ(open.getListenerCount(), 0);
}

TEST_F(OverlayLayersTest, ABalloonFadesAfterFiveSeconds) {
    const auto balloon = place(create<InfoBalloon>(), 200, 150);
    // The balloon does not run by itself here; the program ticks it in each frame, and the copied
    // pointer keeps it alive.
    program.eachFrame([=](double dt) { balloon->tick(dt); });
    balloon->setContents(theme().text(group, "Prize boxes are awarded every 100 spins."), {.parentPositionX = 400});
    program.run(4.9);
    // Just before five seconds it must be fully opaque, and at 6.2 seconds the fade has run to
    // exactly zero.
    EXPECT_EQ(balloon->alpha(), 1);
    program.shoot("balloon");
    program.run(1.3);
    EXPECT_EQ(balloon->alpha(), 0);
}

}  // namespace
}  // namespace client::ui::panels
