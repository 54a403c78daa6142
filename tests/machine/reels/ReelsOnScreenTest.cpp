// The reels of an open machine, as the player sees them.
#include "machine/MachineSymbolList.h"
#include "machine/MachineTextureGroup.h"
#include "machine/component/background/BackgroundComponent.h"
#include "machine/component/display/DisplayComponent.h"
#include "machine/component/highlimit/HighLimitWelcomeDialog.h"
#include "machine/component/machineinnerhud/MachineInnerHudComponent.h"
#include "machine/component/reelforeground/ReelForegroundOverlayView.h"
#include "machine/component/reels/ReelsComponent.h"
#include "machine/settings/MachineSettings.h"
#include "machine/settings/XmlSection.h"
#include "machine/styler/MachineAutoStyler.h"
#include "main/Dialog.h"
#include "main/data/UserManager.h"
#include "support/MachinePackage.h"
#include "support/MachineVisit.h"

namespace {

using support::MachineVisit;

// When things happen to the reels, by their own clock.
struct ReelWatch : Object, ReelModifier {
    explicit ReelWatch(ReelsComponent& reels) {
        reels.addReelModifier(*this);
        // Keyed by reel id, 0 to 4. A new spin overwrites these times, whereas thuds and ends go
        // on adding up over the visit.
        reels.signalSpinComplete.add(this, [this](MachineReel& reel) { stops[reel.getId()] = reel.getSpinTime(); });
        reels.signalAllReelsComplete.add(this, [this] { ++ends; });
    }

    // The count is raised before it is returned, so the answer is true from the first stop on.
    bool playStopSfx(MachineReel&, SoundItem*) override { return ++thuds; }
    // While this is true the reels may have finished, but their common end is not signalled.
    bool postSpinDelayComplete() override { return holds; }
    // Delays the fourth reel, the last but one, so that its order with the last reel can be turned
    // round.
    double getReelStopDelay(MachineReel& reel) override { return reel.getId() == 3 ? delay : 0; }

    std::array<double, 5> stops{};
    int thuds = 0;
    int ends = 0;
    bool holds = false;
    double delay = 0;
};

struct ReelsTest : testing::Test {
    void open() {
        visit.open();
        // Needs the open machine, whose reels it registers with. Opening again would need a new
        // watch.
        watch = create<ReelWatch>(reels());
    }
    ReelsComponent& reels() const { return visit.machine().getReelsComponent(); }
    void expectResultShown() const {
        for (const auto& reel : reels().getReels()) {
            for (int row = 0; row < 3; ++row) {
                // Compares what stands on the reels with the result the visit holds, so it means
                // something only after the reels have come to rest.
                EXPECT_EQ(reel->symbolAt(row)->getId(), visit.result().getReelSymbolIdList(reel->getId())[row]);
            }
        }
    }

    // Members are destroyed in reverse order, so the visit and its machine go first and the reels
    // do not outlast the watch they were given by reference.
    std::shared_ptr<ReelWatch> watch;
    MachineVisit visit;
};

// Neither a line nor a scatter.
constexpr const char* NO_SUSPENSE = R"({"symbols": [[3,4,5],[6,7,8],[3,4,9],[6,7,8],[4,5,6]]})";

TEST_F(ReelsTest, LandFromLeftToRightOrTogetherWhenStopped) {
    open();
    visit.spin(NO_SUSPENSE);
    visit.strip("reels-start", 0.6, 12);
    visit.run(0.4);
    visit.strip("reels-land", 1.5, 12);
    visit.comeToRest();
    const ReelDynamics& dynamics = reels().getStandardReelDynamics();
    for (int reel = 0; reel < 5; ++reel) {
        // The last reel stops at minSpinTime and each one before it an interval sooner, so the
        // first stops four intervals earlier.
        EXPECT_NEAR(watch->stops[reel], dynamics.minSpinTime - (4 - reel) * dynamics.reelStopInterval, 0.02);
    }
    EXPECT_EQ(watch->thuds, 5);
    expectResultShown();

    visit.spin(NO_SUSPENSE);
    // The reels must be turning but still short of their planned stops, so that the stop has
    // something to cut short.
    visit.run(0.4);
    visit.machine().stopNow();
    visit.comeToRest();
    // An exact match and not a near one: a stop asked for by the player lands the five reels at
    // one and the same time.
    EXPECT_EQ(std::ranges::count(watch->stops, watch->stops[0]), 5);
    EXPECT_LT(watch->stops[0], 1.5);
    // One end for each of the two spins. The stop brings no extra one.
    EXPECT_EQ(watch->ends, 2);
    expectResultShown();
}

TEST_F(ReelsTest, AModifierDelaysAReelAndHoldsTheEnd) {
    open();
    watch->delay = 2;
    watch->holds = true;
    visit.spin(NO_SUSPENSE);
    visit.run(8);
    // Reel 3 would stop one interval before reel 4. Held back by 2 seconds it lands 2 minus that
    // interval after it, which also shows that reel 4 does not wait.
    EXPECT_NEAR(watch->stops[3] - watch->stops[4], 2 - reels().getStandardReelDynamics().reelStopInterval, 0.03);
    EXPECT_TRUE(reels().areReelsFinished());
    EXPECT_EQ(watch->ends, 0);
    watch->holds = false;
    // Nothing is called to resume the ending. Clearing the flag is enough, as the modifier is
    // asked again while the reels wait.
    visit.run(1);
    EXPECT_EQ(watch->ends, 1);
}

TEST_F(ReelsTest, ScattersPopAsTheyLandAndThePrizeSymbolIsDrawn) {
    // The settings have to be in the package before the machine is opened with them.
    support::MachinePackage package(visit.server);
    package.set(
        "<AnticipationManager><Groups><AnticipationBasicReplaceComponent><settings><activeSymbols>1</activeSymbols>"
        "</settings></AnticipationBasicReplaceComponent></Groups></AnticipationManager>");
    open();
    // Symbol 1, the active one, appears once, in the middle row of the last reel. Its pop
    // therefore begins after that reel has landed.
    visit.spin(R"({"symbols": [[3,4,5],[6,7,8],[3,4,9],[6,7,8],[4,1,5]]})");
    visit.waitUntil([this] { return reels().areReelsFinished(); }, "the last reel");
    // The reels stand still, but the end is held until the pop is over.
    EXPECT_EQ(watch->ends, 0);
    visit.strip("reels-pop", 0.5);
    visit.comeToRest();
    EXPECT_EQ(watch->ends, 1);

    const MachineSymbol* prize = visit.machine().getSymbolList().getMachineSymbolById(MachineSymbolData::SRV_ID_PRIZE);
    // Reel 4 and row 2 count from 0: the bottom place on the last reel.
    reels().replaceDisplay(4, 2, prize->getStaticQuad());
    visit.shoot("reels-prize");
}

TEST_F(ReelsTest, TheBackdropFadesToFreeSpinsAndMayTurnBackAtAnyPoint) {
    open();
    BackgroundComponent& background = visit.machine().getBackgroundComponent();
    const auto usual = background.getBgTexture();
    background.setFade(1, 1);
    // Turned back before any time has passed, the fade must leave the usual texture in place and
    // not the one it had set out for.
    background.setFade(0, 1);
    visit.run(2);
    EXPECT_EQ(background.getBgTexture(), usual);

    background.setFade(1, 1);
    visit.run(0.3);
    // Asking a second time for the same goal in the middle of a fade must not disturb its arrival.
    background.setFade(1, 1);
    visit.strip("backdrop-fade", 1.2, 4);
    EXPECT_NE(background.getBgTexture(), usual);
}

TEST_F(ReelsTest, AnOverlayChangesByATransitionOrACut) {
    using namespace machine::component::reelforeground;
    const auto item = [](const std::string& id) {
        return LibraryItemVO(
            XmlSection::parse("<i id='" + id + "'><frameStartLabel>MachineForeground</frameStartLabel></i>"));
    };
    // The old item takes 2 seconds to leave. The new one below names no time of its own.
    const AnimationTriggerTweenVO going(XmlSection::parse("<t toAlpha='0' time='2'/>"));
    const AnimationTriggerTweenVO coming(XmlSection::parse("<t fromAlpha='0' fromScale='3'/>"));
    open();
    ReelForegroundOverlayView view;
    view.setup(visit.machine().getMachineTextureGroup());
    const auto scales = [&] {
        std::vector<double> found;
        for (const auto& shown : view.getDisplay()->getChildren()) {
            found.push_back(static_cast<Display2d&>(*shown).getScaleX());
        }
        return found;
    };

    view.setLibraryItem(item("MachineForegroundA"), std::nullopt, coming);
    view.setLibraryItem(item("Missing"), going, coming);
    // The first item stands at full size at once although its tween starts from 3, and the item
    // that cannot be found leaves it as it is.
    EXPECT_EQ(scales(), std::vector{1.0});
    view.setLibraryItem(item("MachineForegroundA"), going, coming);
    // During a transition both items are children, the leaving one first and the new one at its
    // starting scale of 3.
    EXPECT_EQ(scales(), (std::vector{1.0, 3.0}));
    view.tick(1.5);
    // At 1.5 seconds the new item has reached its size, while the old one has half a second of
    // fading left and is still there.
    EXPECT_EQ(scales(), (std::vector{1.0, 1.0}));
    view.tick(60);
    EXPECT_EQ(scales(), std::vector{1.0});

    view.setLibraryItem(item("MachineForegroundA"), going, coming);
    view.setLibraryItem(item("MachineForegroundA"), going, coming);
    // The second change comes before the first has moved on, so the items on show are cut and just
    // the newest remains, at the start of its tween.
    EXPECT_EQ(scales(), std::vector{3.0});
}

TEST_F(ReelsTest, AStyleSheetCorrectsTheScreensOwnShape) {
    open();
    MachineBase& machine = visit.machine();
    const auto styler = machine::styler::MachineAutoStyler::beginFor(machine);
    const double scale = machine.getScale();
    styler->styleMachine(R"(<styles><element id="ASPECT_RATIO_4_3" scaleAdjustment="3"/></styles>)");
    // The rule is for another screen shape, so even a factor of 3 changes nothing.
    EXPECT_EQ(machine.getScale(), scale);

    styler->styleMachine(R"(<styles><element id="ASPECT_RATIO_16_9" scaleAdjustment="1"/></styles>)");
    // Measured under a sheet with an adjustment of 1, so that the 1.5 that follows can be checked
    // as a plain factor.
    const double plain = machine.getScale();
    styler->styleMachine(R"(<styles>
        <element id="ASPECT_RATIO_16_9" scaleAdjustment="1.5" titleOffsetPositionV="-200" titleScale="0.5"/></styles>)");
    EXPECT_DOUBLE_EQ(machine.getScale(), 1.5 * plain);
    // The offset becomes the title's y as it stands, without the machine's scale.
    EXPECT_EQ(machine.getBackgroundComponent().getTitle()->y(), -200);
    EXPECT_THROW(styler->styleMachine("<nonsense/>"), base::Error);
}

TEST_F(ReelsTest, TheHighLimitWelcomeClosesOnAnyTapAndDoesNotOutliveItsMachine) {
    using namespace machine::component::highlimit;
    open();
    MachineTextureGroup& textures = visit.machine().getMachineTextureGroup();
    // Has to be set before the dialog is made, as the dialog takes its layout from the group's
    // styles.
    textures.setMetaData("high.styles", R"(<styles><element id="HighLimitWelcomeDialog_horizUI" gap="30"/></styles>)");
    // The dialog gets the texture group as a weak reference, so holding these bets does not keep
    // the machine's textures alive. The upper bet is beyond 32 bits.
    const HighLimitDialogViewModel bets{5'000, 25'000'000'000'000, reels().getReel(0).symbolAt(0)->getStatic(),
                                        weakFrom(&textures), "high"};
    const auto title = visit.machine().getBackgroundComponent().getTitle();

    visit.show(create<HighLimitWelcomeDialog>(bets));
    EXPECT_EQ(visit.textOf("HighLimitWelcomeDialog_costMinText"), "5,000");
    // The dialog hides the machine's title while it is open and has to bring it back when it
    // closes.
    EXPECT_FALSE(title->getVisible());
    visit.shoot("high-limit");
    // A point near the left edge, to show that no particular button has to be hit.
    visit.tapAt({60, 200});
    visit.waitForNoDialog();
    EXPECT_TRUE(title->getVisible());

    visit.leave();
    visit.run(2);
    // The machine is gone by now, so the weak reference in the bets is empty. The dialog has to
    // close by itself, without a tap.
    const auto late = Dialog::open<HighLimitWelcomeDialog>(Dialog::Turn::LAST, bets);
    visit.run(1);
    EXPECT_TRUE(late->isClosed());
}

TEST_F(ReelsTest, TheInnerHudShowsBalanceBetAndWinOverUnlitDigits) {
    open();
    visit.play(MachineVisit::LOSS);
    MachineBase& machine = visit.machine();
    // Switched on before the component is made and the display tree is built again, so that both
    // find it enabled.
    machine.getMachineSettings().hudComponentEnabled = true;
    const auto hud = machine.machineInjector().instantiateUnmapped<MachineInnerHudComponent>();
    Signal<std::int64_t> bet;
    Signal<std::string> win;
    hud->initialise(150, bet, win);
    machine.getDisplayComponent().buildDisplayTree();
    machine.getDisplayComponent().getUI()->setOffset(0, -110);
    // A signal reaches those listening at that moment, so the values are sent after initialise().
    bet.dispatch(123'456'789'012);
    win.dispatch("1,500");
    visit.shoot("inner-hud", MachineVisit::Checks::NONE);
    // The bet fills all twelve places of the display. Separators are left out, so the win of 1,500
    // is found as 1500 over a row of unlit zeros.
    EXPECT_TRUE(visit.shows("123456789012"));
    EXPECT_TRUE(visit.shows("000000000000"));
    EXPECT_TRUE(visit.shows("1500"));
}

struct MachineShapeTest : testing::TestWithParam<support::Shape> {};

TEST_P(MachineShapeTest, TheBackdropFillsTheScreenAndTheReelsFitIt) {
    MachineVisit visit;
    visit.open(GetParam());
    visit.play(MachineVisit::LOSS);
    visit.shoot(std::string("machine-") + GetParam().name);
    const DisplayComponent& display = visit.machine().getDisplayComponent();
    const double scale = display.getScale();

    const auto backdrop = GpuHelper::quad2dFromTexture(visit.machine().getBackgroundComponent().getBgTexture());
    // Works out where the backdrop lies on the screen: its pivot is at the screen's centre, moved
    // down by the vertical offset. A picture 2000 wide with its pivot at 1000 and a scale of 0.5
    // covers 1000, from 500 left of the centre to 500 right of it.
    const Rectangle covered{Core::screenWidth / 2 - backdrop->getPivotX() * scale,
                            Core::screenHeight / 2 + display.getVOffset() - backdrop->getPivotY() * scale,
                            backdrop->getWidth() * scale, backdrop->getHeight() * scale};
    // Two opposite corners are enough for an upright rectangle. The half unit of slack takes up
    // rounding.
    EXPECT_TRUE(covered.inflated(0.5, 0.5).contains({0, 0}));
    EXPECT_TRUE(covered.inflated(0.5, 0.5).contains({Core::screenWidth, Core::screenHeight}));
    EXPECT_FALSE(display.isBackgroundInvalidated());

    // The positions checked are single points, so the screen is narrowed by 60 scaled units on
    // each side to leave room for the symbols around them.
    const Rectangle inner = Rectangle{0, 0, Core::screenWidth, Core::screenHeight}.inflated(-60 * scale, -60 * scale);
    EXPECT_TRUE(inner.contains(display.getGlobalSymbolPosition(0, 0)));
    // The first reel's top row and the last reel's bottom row are opposite corners of the grid, so
    // the places between them fit as well.
    EXPECT_TRUE(inner.contains(display.getGlobalSymbolPosition(4, 2)));
    EXPECT_NEAR(display.getGlobalSymbolPosition(2, 1).x, Core::screenWidth / 2, 8);
}

// Runs the shape test once for each entry in SHAPES and names each run after its shape.
INSTANTIATE_TEST_SUITE_P(Shapes, MachineShapeTest, support::SHAPES, support::shapeName);

}  // namespace
