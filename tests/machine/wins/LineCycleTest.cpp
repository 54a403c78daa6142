// How wins are shown, on the first machine and on copies of it with other settings.
#include <gmock/gmock.h>

#include <numeric>

#include "machine/MachineSymbolList.h"
#include "machine/MachineTextureGroup.h"
#include "machine/component/bonus/BonusComponent.h"
#include "machine/component/display/DisplayComponent.h"
#include "machine/component/fiverow/FiveRowComponent.h"
#include "machine/component/linecycle/LineCycleComponent.h"
#include "machine/component/playsymbolsonreelstop/PlaySymbolsOnReelStopComponent.h"
#include "machine/component/symbolhighlight/ISymbolHighlightComponent.h"
#include "machine/settings/MachineSettings.h"
#include "machine/settings/XmlMachineSettings.h"
#include "main/ui/dialogs/endfreespin/EndFreeSpinDialog.h"
#include "support/Ear.h"
#include "support/FixtureVisit.h"
#include "support/MachinePackage.h"

namespace {

using namespace machine::component::linecycle;
using machine::component::symbolhighlight::manager::lines::HighlightTypes;
using support::Ear;
using testing::ElementsAre;

// The symbol that makes up the dipping line in TWO_LINES, ONE_LINE and MODEST.
constexpr int ACE = 7;

// By reel. Four roses in the middle row, one of them a wild, and three aces on a line that dips.
constexpr const char* TWO_LINES = R"({"symbols": [[7, 3, 10], [7, 3, 11], [9, 3, 7], [8, 0, 9], [5, 6, 4]], "cp": 0})";
// Only the three aces are left, at row 0 of reels 0 and 1 and row 2 of reel 2. The middle row
// reads 8, 3, 4, 5, 6 and wins nothing.
constexpr const char* ONE_LINE = R"({"symbols": [[7, 8, 10], [7, 3, 11], [9, 4, 7], [8, 5, 9], [5, 6, 4]], "cp": 0})";
// Wins in the same cells as TWO_LINES, but with three 6s and the wild in the middle row instead of
// roses.
constexpr const char* MODEST = R"({"symbols": [[7, 6, 10], [7, 6, 11], [9, 6, 7], [8, 0, 9], [5, 3, 4]], "cp": 0})";
constexpr const char* ALL_ROSES = R"({"symbols": [[3, 3, 3], [3, 3, 3], [3, 3, 3], [3, 3, 3], [3, 3, 3]], "cp": 0})";

// The lit cells, row by row.
constexpr const char* DARK = "..... ..... .....";
// These patterns name cells, not symbols, so this one also fits the 6s of MODEST.
constexpr const char* ROSES = "..... xxxx. .....";
constexpr const char* ACES = "xx... ..... ..x..";
constexpr const char* BOTH = "xx... xxxx. ..x..";

std::string section(const std::string& children, const std::string& attributes = {}) {
    return "<LineCycleComponent " + attributes + ">" + children + "</LineCycleComponent>";
}

std::string linesMode(const std::string& children) {
    return "<SymbolHighlightComponent type='SymbolHighlightModes_LINES'>" + children + "</SymbolHighlightComponent>";
}

// It points into the picture, which has to outlive it.
const std::uint32_t* pixelAt(const support::Picture& picture, Point place) {
    // One factor, taken from the height, serves both directions: a picture 1080 high of a screen
    // 540 high gives 2, and x = 100 falls on column 200. The place has to lie inside the picture,
    // as neither index is checked.
    const double pixels = picture->height() / Core::screenHeight;
    return picture->row(int(place.y * pixels)) + int(place.x * pixels);
}

void stopMovieOf(MachineBase& machine, int symbolId) {
    // The list hands out its symbols as const, hence the cast. Setting textures with nothing but
    // the still leaves the symbol without a movie.
    auto& symbol = const_cast<MachineSymbol&>(*machine.getSymbolList().getMachineSymbolById(symbolId));
    symbol.setTextures({.still = symbol.getStatic()});
}

struct Settings {
    explicit Settings(const std::string& xml) {
        const XmlMachineSettings machine(XmlSection::parse("<Machine>" + xml + "</Machine>"));
        // The helper writes its findings into lines and cycle through references, so they remain
        // after the helper and the parsed settings are gone. The mode has to be copied out before
        // that.
        LineCycleXMLSettingsHelper helper(machine, lines, cycle);
        helper.initialise();
        isZoom = helper.isZoom();
    }
    std::vector<double> times() const {
        // The tables below rely on this order: all lines, animated, static, stacks.
        return {cycle.cycleTimeAllLines, cycle.cycleTimeAnimated, cycle.cycleTimeStatic, cycle.cycleTimeStacks};
    }

    LineCycleXMLSettingsHelper::LinesSettings lines;
    LineCycleComponentSettings cycle;
    bool isZoom;
};

TEST(LineCycleSettingsTest, ReadsTimesAndMode) {
    // A time of its own goes before DefaultCycleTime, which goes before the template: with a
    // default of 3 and a static time of 1 the result is 3, 3, 1, 3. Text that is no number is
    // ignored, and template names must match in case. The last row is the exception, as the zoom
    // mode keeps its own times even against a CycleTimeAnimated of 4.
    const struct {
        std::string xml;
        std::vector<double> times;
        bool isZoom = false;
    } cases[] = {
        {"", {2, 2, 2, 2}},
        {section("<CycleTimeStatic>1</CycleTimeStatic><DefaultCycleTime>3</DefaultCycleTime>"), {3, 3, 1, 3}},
        {section("<DefaultCycleTime>soon</DefaultCycleTime>"), {2, 2, 2, 2}},
        {section("", "template='Template3Reel'"), {2.4, 2.4, 2.4, 2.4}},
        {section("", "template='template3reel'"), {2, 2, 2, 2}},
        {section("<DefaultCycleTime>1</DefaultCycleTime>", "template='Template3Reel'"), {1, 1, 1, 1}},
        {section("<CycleTimeAnimated>4</CycleTimeAnimated><SymbolHighlightComponent/>"), {2, 2.5, 1.5, 2}, true},
    };
    for (const auto& [xml, times, isZoom] : cases) {
        EXPECT_EQ(Settings(xml).times(), times) << xml;
        EXPECT_EQ(Settings(xml).isZoom, isZoom) << xml;
    }
}

TEST(LineCycleSettingsTest, AMachineChangesOnlyWhatItNamesOfItsTemplate) {
    const Settings read(
        section("<SymbolHighlightComponent><linesVisible>TRUE</linesVisible></SymbolHighlightComponent>",
                "template='Template3Reel'"));
    // Without a template, a highlight section that names no type means zoom. Here the template has
    // already settled the mode, and the section changes just the one value it holds.
    EXPECT_FALSE(read.isZoom);
    EXPECT_TRUE(read.lines.linesVisible);
    EXPECT_FALSE(read.lines.linesOnTop);
    EXPECT_EQ(read.lines.highlightType, HighlightTypes::NONE);
}

struct LineCycleTest : testing::Test, support::MachineVisit {
    LineCycleTest() { setLevel(40); }

    // The reels stand on this result, and nothing is shown yet.
    void land(const std::string& sections, const char* result = TWO_LINES) {
        package.set(sections);
        // The package is changed before this, since the machine reads its settings when it opens.
        open();
        play(result);
        // Playing the result has already shown its wins. They are cleared first, and the counter
        // and the ear are attached afterwards, so that a test counts and hears only what it starts
        // itself.
        cycle().clearResult();
        cycle().signalCycleComplete.add(listener.get(), [this] { ++completions; });
        ear.emplace(*this);
        ear->take();
    }
    void start() {
        cycle().showAll();
        cycle().startLineCycle();
    }

    LineCycleComponent& cycle() { return machine().getLineCycleComponent(); }
    template <class T>
    T& component() {
        // Fetches a component from the machine's own injector, for those that have no getter.
        return machine().machineInjector().getInstance<T>();
    }

    // A lit cell is bright in its corners, of which no symbol covers all.
    std::string litCells() {
        const support::Picture picture = look(Checks::NONE);
        // The four points lie 48 units from the centre in both directions, scaled with the
        // machine.
        const double corner = 48 * machine().getScale();
        std::string cells;
        for (int row = 0; row < 3; ++row) {
            if (row > 0) cells += ' ';
            for (int reel = 0; reel < 5; ++reel) {
                const Point centre = machine().getDisplayComponent().getGlobalSymbolPosition(reel, row);
                int bright = 0;
                for (const double x : {centre.x - corner, centre.x + corner}) {
                    for (const double y : {centre.y - corner, centre.y + corner}) {
                        // Bits 16 to 23 hold the red channel, and a corner counts as bright above
                        // 100 of 255.
                        bright += (*pixelAt(picture, {x, y}) >> 16 & 0xFF) > 100;
                    }
                }
                // Two bright corners of four are enough, so a symbol may cover the other two.
                cells += bright >= 2 ? 'x' : '.';
            }
        }
        return cells;
    }
    // What is lit in the middle of each of the next entries.
    std::vector<std::string> entries(int count, double seconds = 2) {
        std::vector<std::string> seen;
        for (int entry = 0; entry < count; ++entry) {
            // Looking halfway through an entry keeps clear of its borders. The second half is run
            // as well, so that one call can follow another without losing step.
            run(seconds / 2);
            seen.push_back(litCells());
            run(seconds / 2);
        }
        return seen;
    }

    // The server it works on belongs to the base class and therefore exists before it.
    support::MachinePackage package{server};
    std::optional<Ear> ear;
    // Owns the callbacks given to the signals and lives as long as the test does.
    const std::shared_ptr<Object> listener = create<Object>();
    int completions = 0;
};

TEST_F(LineCycleTest, TheFirstMachineShowsItsLinesUntilTheNextSpin) {
    open();
    spin(MODEST);
    waitForReels();
    strip("wins-floral", 9, 12);
    comeToRest();
    cycle().clearResult();
    start();
    run(0.5);
    shoot("wins-floral-line");
    // Half a second into the cycle the first line stands alone, without the aces that showAll had
    // lit as well.
    EXPECT_EQ(litCells(), ROSES);
    strip("wins-floral-cycle", 3.3, 12);
    spin(LOSS);
    EXPECT_FALSE(cycle().isPlaying());
    comeToRest();
    EXPECT_EQ(litCells(), DARK);
}

TEST_F(LineCycleTest, GoesRoundWithVoicesOnlyTheFirstTimeAndCompletesOnce) {
    land(section(""));
    cycle().showAll();
    EXPECT_EQ(litCells(), BOTH);
    cycle().startLineCycle();
    EXPECT_THAT(entries(1), ElementsAre(ROSES));
    cycle().startLineCycle();  // changes nothing
    run(1);
    EXPECT_EQ(litCells(), ACES);
    EXPECT_THAT(ear->take(), ElementsAre("Symbolrose", "ComboWild", "SymbolA"));

    // The pause comes 3 seconds into a round of two lines of 2 seconds each. If the 5 seconds
    // counted, the round would be complete at once; instead it takes 1 more second, between the
    // checks at 3.8 and 4.1.
    cycle().pause(true);
    run(5);
    cycle().pause(false);
    run(0.8);
    EXPECT_EQ(completions, 0);
    run(0.3);
    EXPECT_EQ(completions, 1);
    // From the second round on, an entry with all lines comes before the single ones. No symbol is
    // heard again, and neither these rounds nor endCycle add to the completions.
    EXPECT_THAT(entries(4), ElementsAre(BOTH, ROSES, ACES, BOTH));
    cycle().endCycle();
    EXPECT_EQ(completions, 1);
    EXPECT_THAT(ear->take("Symbol"), ElementsAre());
}

TEST_F(LineCycleTest, ASymbolOnManyLinesSpeaksAsLoudlyForEach) {
    land(section(""), ALL_ROSES);
    start();
    std::vector<double> volumes;
    for (int line = 0; line < 3; ++line) {
        // Half a second before the check and 1.5 after it make up the 2 seconds of one line, so
        // the loop keeps step with the cycle.
        run(0.5);
        volumes.push_back(Ear::volumeOf("Symbolrose"));
        run(1.5);
    }
    EXPECT_THAT(volumes, ElementsAre(1, 1, 1));
}

TEST_F(LineCycleTest, SkipsNeverDropARealLine) {
    land(
        section("<SkipFirstShowAllLineCycleAlways>true</SkipFirstShowAllLineCycleAlways>"
                "<SkipRemainingShowAllLinesCycles>true</SkipRemainingShowAllLinesCycles>"));
    cycle().showAll();
    EXPECT_EQ(litCells(), DARK);
    cycle().startLineCycle();
    // Both entries that show all lines are skipped, so the second round begins straight with the
    // roses. The first round still counts as completed.
    EXPECT_THAT(entries(3), ElementsAre(ROSES, ACES, ROSES));
    EXPECT_EQ(completions, 1);
}

TEST_F(LineCycleTest, StartsEarlyUnlessASmallWinWouldHoldUpFreeSpins) {
    land(section("", "template='Template3Reel5PlusLines'"), ONE_LINE);
    for (const int freeSpinsLeft : {3, 0}) {
        // The second pass uses the same result, so what the first one left is cleared, including
        // the flag that a started cycle sets.
        cycle().clearResult();
        cycle().showlinesOverride = false;
        cycle().checkForEarlyLinesAnimation(freeSpinsLeft);
        cycle().showAll();
        // The early start is due about 2 seconds after the wins are shown: not yet at 1.9, but by
        // 2.1. With 3 free spins left it never comes.
        run(1.9);
        EXPECT_FALSE(cycle().isPlaying());
        run(0.2);
        EXPECT_EQ(cycle().isPlaying(), freeSpinsLeft == 0);
        EXPECT_EQ(cycle().showlinesOverride, freeSpinsLeft == 0);
    }
}

TEST_F(LineCycleTest, LinesLeaveLockedOutCellsAlone) {
    land(section(""));
    // Reel 1, row 1, is the second rose of the line, hence the gap in the middle row below.
    machine().getSymbolHighlightComponent().setHighlightLockout(1, 1, true);
    cycle().showAll();
    EXPECT_EQ(litCells(), "xx... x.xx. ..x..");
    // The lockout binds only the lines; asked for directly, the cell lights up all the same.
    machine().getSymbolHighlightComponent().showCurrentSymbolAt(1, 1);
    EXPECT_EQ(litCells(), BOTH);
}

struct Look {
    // Used in the test's name through the operator below and in the name of the picture, so it
    // holds letters only.
    const char* name;
    std::string xml;

    friend std::ostream& operator<<(std::ostream& out, const Look& look) { return out << look.name; }
};

struct LineLooksTest : LineCycleTest, testing::WithParamInterface<Look> {};

TEST_P(LineLooksTest, ShowsEveryLineAndCompletes) {
    land(GetParam().xml);
    support::ContactSheet sheet(std::string("wins-") + GetParam().name, 2);
    cycle().showAll();
    run(0.4);
    sheet.add(look(), "all lines");
    cycle().startLineCycle();
    run(0.6);
    sheet.add(look(), "one line");
    // Together with the 0.6 seconds above this makes 5.2, enough for two lines even at 2.5 seconds
    // each.
    run(4.6);
    EXPECT_EQ(completions, 1);
    // Looks differ in how often a symbol is heard, so only the two expected voices are asked for.
    EXPECT_THAT(ear->take("Symbol"), testing::IsSupersetOf({"Symbolrose", "SymbolA"}));
    cycle().clearResult();
    EXPECT_EQ(litCells(), DARK);
}

INSTANTIATE_TEST_SUITE_P(
    Looks, LineLooksTest,
    testing::Values(Look{"boxes", section("")},
                    Look{"lines", section(linesMode("<highlightType>HighlightTypes_LINES</highlightType>"))},
                    Look{"yellow", section("", "template='TemplateYellowBoxes'")},
                    Look{"behind", section("", "template='Template3Reel5PlusLines'")},
                    Look{"hidden", section("", "template='Template3Reel'")},
                    Look{"zoom", section("<SymbolHighlightComponent/>")}),
    testing::PrintToStringParamName());

TEST_F(LineCycleTest, AZoomSinksBackByItselfAndSoundsWhenItIsFull) {
    land(section("<SymbolHighlightComponent/>"));
    cycle().showAll();
    // The ace is heard at once and again when the zoom has grown, together with the wild.
    EXPECT_THAT(ear->take(), ElementsAre("SymbolA"));
    run(0.3);
    EXPECT_THAT(ear->take(), ElementsAre("SymbolA", "ComboWild"));
    run(1.8);
    EXPECT_NE(litCells(), DARK);
    // Nothing clears the result here: something is still lit after 2.1 seconds, and by 2.6 the
    // symbols have gone back without help.
    run(0.5);
    EXPECT_EQ(litCells(), DARK);
}

struct ZoomTilesTest : testing::Test, support::FixtureVisit {};

TEST_F(ZoomTilesTest, EachSymbolIsLiftedOnItsTile) {
    // Has to be set before open(), as the machine reads the changed settings there.
    changeXml = {{"SymbolHighlightModes_LINES", "SymbolHighlightModes_ZOOM"}};
    open();
    play(TWO_LINES);
    stopMovieOf(machine(), ACE);  // whose lit cell would hide the tile
    // The wins shown by play() are cleared so that the zoom starts from the beginning, and 0.4
    // seconds later it can be seen raised.
    machine().getLineCycleComponent().clearResult();
    machine().getLineCycleComponent().showAll();
    run(0.4);
    shoot("wins-zoom-tiles");
    const auto isGreenAboveTheWindow = [this] {
        const Point centre = machine().getDisplayComponent().getGlobalSymbolPosition(0, 0);
        // A point up and to the left of the first reel's top symbol, outside its cell at rest.
        // Only a lifted tile reaches it.
        const Point place{centre.x - 65 * machine().getScale(), centre.y - 80 * machine().getScale()};
        // The picture is a temporary that lives to the end of this statement, so the pixel is
        // copied out at once.
        const std::uint32_t pixel = *pixelAt(look(Checks::NONE), place);
        // Green has to be more than twice as strong as red, which also rules out black.
        return (pixel >> 8 & 0xFF) > 2 * (pixel >> 16 & 0xFF);
    };
    EXPECT_TRUE(isGreenAboveTheWindow());
    run(2.5);
    EXPECT_FALSE(isGreenAboveTheWindow());
}

TEST_F(LineCycleTest, ThreeReelsAreShadedAfterALossAndDarkenedBehindAWin) {
    open(support::TELEVISION, WILD_COMET);
    back();
    run(1);
    const auto brightness = [this] {  // of the top row, which wins nothing
        const support::Picture picture = look(Checks::NONE);
        const std::uint32_t* row = pixelAt(picture, machine().getDisplayComponent().getGlobalSymbolPosition(0, 0));
        // Adds up the green channel of 80 pixels across the centre of the first cell, at most 80 *
        // 255 = 20400.
        return std::accumulate(row - 40, row + 40, 0,
                               [](int sum, std::uint32_t pixel) { return sum + int(pixel >> 8 & 0xFF); });
    };
    support::ContactSheet sheet("wins-three-reels", 2);
    for (const char* result : {R"({"symbols": [[4, 5, 3], [3, 6, 7], [8, 8, 6]], "cp": 0})",
                               R"({"symbols": [[4, 5, 3], [3, 5, 7], [8, 5, 6]], "cp": 0})"}) {
        // The first result has 5, 6, 8 in its middle row and loses; the second has 5, 5, 5 and
        // wins. In both, the first cell holds a 4 that is part of no win.
        play(result);
        sheet.add(look(), std::to_string(this->result().getTotalWin()));
        const int dimmed = brightness();
        cycle().clearResult();
        sheet.add(look(), "cleared");
        // The same symbol is measured before and after clearing, so its own colours do not matter,
        // only the shade over it.
        EXPECT_LT(dimmed, 0.8 * brightness()) << result;
    }
}

TEST_F(LineCycleTest, AWindowFullOfOneStackShowsItsMovieAndHoldsNothingUp) {
    land(section("<ShowStackIDs>4_4_4</ShowStackIDs><ShowStackIDs>3_3_3</ShowStackIDs>"), LOSS);
    machine().getMachineTextureGroup().loadAtlasFromBytes(
        platform::files::read(support::Content::install() / "fixtures/stacks.ztex").value());
    spin(FREE_SPINS);
    waitForReels();
    // Queues losses for all free spins but the last, which gets the full window; an award of 3
    // gives LOSS, LOSS, ALL_ROSES. The number is read from the result, so the test does not depend
    // on the size of the award.
    for (int left = result().getFreeSpins(); left > 0; --left) server.forceSpin(left > 1 ? LOSS : ALL_ROSES);
    waitUntil([this] { return result().isLargeWin() && result().isLastFreeSpin(); }, "the last free spin");
    waitUntil([this] { return machine().isTurnComplete(); }, "the end of its turn");
    run(0.5);
    shoot("wins-stacks");
    EXPECT_EQ(litCells(), "xxxxx xxxxx xxxxx");
    EXPECT_THAT(ear->take("Symbolrose"), testing::SizeIs(1)) << "for the five in a row, and for no line";

    waitForDialog<client::ui::dialogs::endfreespin::EndFreeSpinDialog>();
    comeToRest();
    expectBalancedBooks();
}

TEST_F(LineCycleTest, SymbolsMayWobbleOrBlink) {
    land(section(linesMode("<linesVisible>false</linesVisible><animateOnShowAll>true</animateOnShowAll>")));
    // Set on the running machine, and before showAll, which starts the symbols. The roses get the
    // turning movement, and the ace, having lost its movie, counts as static and blinks.
    machine().getMachineSettings().symbolAnimationOverideLookup[3] = {"ROTATING"};
    machine().getMachineSettings().blinkStaticSymbols = true;
    stopMovieOf(machine(), ACE);
    cycle().showAll();
    EXPECT_EQ(litCells(), "..... ...x. .....");  // only the wild plays its movie
    strip("wins-wobble-blink", 0.44, 4);
}

TEST_F(LineCycleTest, ChosenSymbolsPlayReelByReelWhenTheyHaveLanded) {
    land(R"(<PlaySymbolsOnReelStopComponentSettings><settings>
                <staggerReelAnimationDelaySeconds>0.5</staggerReelAnimationDelaySeconds>
                <playSymbolIDSDictionary>0,10,9,9</playSymbolIDSDictionary>
            </settings></PlaySymbolsOnReelStopComponentSettings>)");
    auto& stage = component<PlaySymbolsOnReelStopComponent>();
    stage.signalPlaySymbolsOnReelStopShown.add(listener.get(), [this] { ++completions; });
    ASSERT_TRUE(stage.playSymbolsOnReelStop());
    run(3);  // earlier stages take nothing off its time
    stage.showSymbols();
    // Looks at 0.25 and 0.75 seconds: first the 10 on reel 0, then the 9 on reel 2. Reel 1 has no
    // chosen symbol and costs no delay, so reel 3 follows at 1 second with its wild and its 9.
    EXPECT_THAT(entries(2, 0.5), ElementsAre("..... ..... x....", "..x.. ..... x...."));
    run(0.25);
    EXPECT_EQ(litCells(), "..x.. ...x. x..x.");
    EXPECT_EQ(completions, 0);
    run(2);
    EXPECT_EQ(completions, 1);
}

TEST_F(LineCycleTest, ChosenSymbolsThatPlayTogetherAreStartedOnce) {
    package.set(R"(<PlaySymbolsOnReelStopComponentSettings><settings>
                       <playSymbolIDSDictionary>4,10</playSymbolIDSDictionary>
                   </settings></PlaySymbolsOnReelStopComponentSettings>)");
    open();
    spin(ONE_LINE);
    waitForReels();
    run(0.1);
    // No delay is configured here, so the 10 on reel 0 and the 4s on reels 2 and 4 light up
    // together.
    EXPECT_EQ(litCells(), "..... ..x.. x...x");

    const Point crown = machine().getDisplayComponent().getGlobalSymbolPosition(2, 1);
    const auto rowOfPixels = [&] {
        const support::Picture picture = look(Checks::NONE);
        const std::uint32_t* centre = pixelAt(picture, crown);
        // Copies the 80 pixels, since the picture goes away with this call. The parentheses
        // matter: braces would make a vector of two pointers.
        return std::vector(centre - 40, centre + 40);
    };
    const auto before = rowOfPixels();
    run(0.4);
    // A movie that was started over and over would stand at its beginning; after 0.4 seconds it
    // has to have moved on.
    EXPECT_NE(rowOfPixels(), before);
    comeToRest();
}

TEST_F(LineCycleTest, FiveInARowAndTheBonusSymbolsReportOnceUnlessCleared) {
    land(section(""));
    auto& fiveRow = component<FiveRowComponent>();
    fiveRow.signalFiveRowShown.add(listener.get(), [this] { ++completions; });
    fiveRow.showFiveRow(result().getLineResultList().front(), 2);
    EXPECT_THAT(entries(2), ElementsAre(ROSES, ROSES));
    EXPECT_THAT(ear->take(), ElementsAre("Symbolrose", "ComboWild"));
    EXPECT_EQ(completions, 1);

    fiveRow.showFiveRow(result().getLineResultList().back(), 2);
    // Clearing right after the start cannot take back the ace's voice, but it does stop the
    // report, so the counter stays at 1.
    fiveRow.clear();
    run(3);
    EXPECT_THAT(ear->take(), ElementsAre("SymbolA"));
    EXPECT_EQ(completions, 1);

    auto& bonus = component<BonusComponent>();
    bonus.signalBonusShown.removeAll();  // no game was won
    // Uses the same counter as the five in a row, which is why one bonus report brings it to 2.
    bonus.signalBonusShown.add(listener.get(), [this] { ++completions; });
    bonus.showBonus(3);
    run(7);
    EXPECT_THAT(ear->take(), ElementsAre("Symbolchest"));
    EXPECT_EQ(completions, 2);
}

}  // namespace
