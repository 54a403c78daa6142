// Suspense: what the calculators find, when the reels stop, what is seen and heard meanwhile, and that every hold ends.
#include <gmock/gmock.h>

#include <random>

#include "machine/MachineLineList.h"
#include "machine/component/anticipation/AnticipationManagerComponent.h"
#include "machine/component/anticipation/reelview/Tracer.h"
#include "machine/component/anticipation/standardgeneral/calculator/LinesCalculator.h"
#include "machine/component/anticipation/standardgeneral/calculator/ScatterCalculator.h"
#include "machine/component/reels/ReelsComponent.h"
#include "machine/settings/MachineSettings.h"
#include "support/Ear.h"
#include "support/FixtureVisit.h"

namespace {

using namespace machine::component::anticipation;
using namespace standardgeneral::calculator;
using support::Ear;
using testing::DoubleNear;
using testing::ElementsAre;
using testing::Pointwise;
using Grid = std::vector<std::vector<int>>;

// A word a reel, a character a row: a symbol's id in hex, or "." for one that matters to nobody.
Grid gridOf(const std::string& words) {
    // Fillers start at 6 on the first, third and fifth reel and at 9 on the second and fourth,
    // plus the row, so neighbouring reels share none and fillers cannot form a run. "1.. .1."
    // becomes 1, 7, 8 and 9, 1, 11. The grid opens with one empty reel for the first word; a
    // doubled space would leave a reel without rows.
    Grid grid(1);
    for (const char cell : words) {
        const int filler = (grid.size() % 2 ? 6 : 9) + static_cast<int>(grid.back().size());
        if (cell == ' ') {
            grid.emplace_back();
        } else {
            grid.back().push_back(cell == '.' ? filler : std::stoi(std::string(1, cell), nullptr, 16));
        }
    }
    return grid;
}

// The name is repeated in the closing tag, so it cannot carry attributes; elements that need them
// are written out by hand below.
std::string tag(const std::string& name, const std::string& content) {
    return "<" + name + ">" + content + "</" + name + ">";
}

// A row gives the kind of search, the number needed, the ids, the wilds, a digit a reel for the
// strips, the grid, and the state expected of each reel. The first row has its two on reels 0 and
// 1, so reels 2 and 3 read A and the last reads L. In the third the second one comes on the last
// reel, when no reel is left to wait for. The id "x" must not pass for 0, which is why strips and
// grid offer that symbol.
TEST(AnticipationCalculatorTest, TellsFromWhichReelAFeatureIsWithinReach) {
    const struct {
        bool followsLines;
        int minimum;
        std::string ids, wilds, strips, grid, states;
    } cases[] = {
        {false, 2, "1", "", "11111", "1.. ..1 ... ... ...", "--AAL"},
        {false, 2, "1", "", "11111", "1.1 ... ... ... ...", "-AAAL"},
        {false, 2, "1", "", "11111", "1.. ... ... ... .1.", "-----"},
        {false, 3, "1", "", "10101", "1.. ... ... ... ...", "-----"},
        {false, 2, "1", "", "11110", "1.. 1.. ... ... ...", "--AL-"},
        {false, 2, "1", "0", "11111", "1.. ... 0.. ... ...", "---AL"},
        {false, 2, "", "", "11111", "1.. 1.. ... ... ...", "-----"},
        {false, 2, "x", "", "00000", "0.. 0.. ... ... ...", "-----"},
        {true, 2, "1", "", "11111", "1.. 1.. 1.. ... ...", "--ALA"},
        {true, 2, "1", "", "11111", "1.. ..1 1.. ... ...", "-----"},
        {true, 2, "1", "0,5", "11111", ".0. .0. .1. .1. ...", "--AAL"},
        {true, 2, "1", "0,5", "11111", ".0. .5. .1. .1. ...", "-----"},
    };
    const MachineSettings settings;
    MachineLineList lines(settings);
    // Three straight lines, one a row across five reels. A 1 in the top row of one reel and in the
    // bottom row of the next is therefore a pair for the scatter search but not for this one.
    for (const int row : {0, 1, 2}) lines.lines().emplace_back(0).setRowList(std::vector(5, row));

    for (const auto& [followsLines, minimum, ids, wilds, strips, grid, expected] : cases) {
        const XmlSection xml =
            XmlSection::parse(tag("c", tag("minActivatingSymbols", std::to_string(minimum)) +
                                           tag("PrimarySearchSymbolIDs", ids) + tag("SymbolIDSearchedByWilds", wilds)));
        // Both calculators are made anew for each row of the table, so nothing found in one row
        // can reach the next.
        LinesCalculator onLines(xml, lines);
        ScatterCalculator anywhere(xml);
        // The cast gives both branches the common base type, so the conditional yields a reference
        // and no calculator is copied.
        AbstractCalulator& calculator = followsLines ? static_cast<AbstractCalulator&>(onLines) : anywhere;
        std::vector<AbstractCalulator::Reel> reels;
        // The size is read before the push, so it is the index of the reel being added. The digit
        // itself becomes the only symbol on the strip: with strips 11110 the last reel cannot
        // bring a 1, and L is expected on reel 3 instead of 4.
        for (const auto& column : gridOf(grid)) reels.push_back({column, {strips[reels.size()] - '0'}});
        calculator.calculate(reels);
        std::string states;
        // The state is used as an index into the letters: 0 is "-", 1 is A, 2 is L. Reordering the
        // enumerators would change what the table means.
        for (int reel = 0; reel < 5; ++reel) states += "-AL"[int(calculator.getReelAnticipationStateByReelID(reel))];
        EXPECT_EQ(states, expected) << ids << " in " << grid;
    }
}

// Symbol 1 is on the strips of reels 0, 2 and 4 only, and lands on reel 0 only. The group must
// list 0 and 2 as searched and name 4 as the reel where the search failed; reels 1 and 3, which
// cannot bring the symbol, appear in neither place.
TEST(AnticipationCalculatorTest, AGroupTellsWhereItsSearchEndedInVain) {
    const auto xml =
        XmlSection::parse("<c>" + tag("minActivatingSymbols", "3") + tag("PrimarySearchSymbolIDs", "1") + "</c>");
    ScatterCalculator calculator(xml);
    std::vector<AbstractCalulator::Reel> reels;
    for (const int onStrip : {1, 0, 1, 0, 1}) reels.push_back({{reels.empty() ? 1 : 9, 9, 9}, {onStrip}});
    calculator.calculate(reels);
    const AnticipationCalculatorLocationGroup& group = calculator.getAnticipationLocationGroups().front();
    EXPECT_THAT(group.searchedReelIDs, ElementsAre(0, 2));
    EXPECT_EQ(group.failReelID, 4);
    EXPECT_EQ(group.getTotalNumberOfLocationsFoundOnReelID(0), 1);
    EXPECT_FALSE(group.hasLocationsOnReelID(2));
}

const std::string LIGHT = tag("flashSymbolAnimation", "true") + tag("loopFrameName", "ReelAnticipationScatter_start");
const std::string SCATTERS = "<Calcultor type='scatter'>" + tag("PrimarySearchSymbolIDs", "1") + "</Calcultor>";

// The name completes the mode's key. NoDefaultMode passes "freespins", and its ordinary spins are
// expected to run without any delay or tracer.
std::string standard(const std::string& view, const std::string& mode = SCATTERS, const std::string& name = "default") {
    return tag("AnticipationStandardGeneralComponent",
               tag("settings", "<mode name='MachineModel_" + name + "'>" + mode + "</mode>" +
                                   tag("SymbolDisplay", tag("type", "pop")) +
                                   tag("ReelAnticipationDisplay", tag("type", view) + tag("settings", LIGHT))));
}
std::string special(const std::string& view, const std::string& light = LIGHT) {
    return tag("AnticipationSpecialFeatComponent",
               tag("settings", tag("viewType", view) + tag("reelBasicViewSettings", light)));
}
std::string legacy(const std::string& settings) {
    return tag("AnticipationLegacyFreeBonusComponent", tag("settings", settings));
}
const std::string STACK = "<AnticipationStdStackComponent/>";
const std::string THREE_REEL = "<AnticipationLegacyFreeBonusComponent template='Template3Reel'/>";
const std::string BUILD_UP = tag("freeSpinsPlayBuildUpSnd", "true");
const std::string LEGACY_LIGHT = legacy(BUILD_UP + tag("freeSpinsReelBasicViewSettings", LIGHT));

// Measures a spin from outside. openWith builds the fixture machine with the given groups, watch
// connects the signals and the clock, and spinTo clears the record before it starts a spin; tests
// then read landings, held and notices. Times are game seconds added up frame by frame, so they
// are no finer than a frame.
class Suspense : public support::FixtureVisit {
public:
    // The rules for free spins are captured by value, because the stored function may be kept
    // after this call. The pay table is emptied, so no grid wins by it.
    void openWith(const std::string& groups, bool respins = false, server::slots::FreeSpinRules freeSpins = {}) {
        changeTables = [freeSpins](server::slots::Tables& tables) {
            tables.freeSpins = freeSpins;
            tables.pays.clear();
        };
        // The pattern fits the end of the opening and of the closing tag alike, so both get the
        // new name and the XML stays well formed.
        if (!respins) changeXml.emplace_back("Respin>", "NoRespin>");
        // Changes are appended, not assigned: a test may put its own into changeXml before it
        // calls openWith, as the one about a reel without brakes does.
        changeXml.emplace_back("</Machine>", tag("AnticipationManager", tag("Groups", groups)) + "</Machine>");
        open();
        watch();
    }
    // Needs an open machine, so it comes after open. The handler for all reels reads the last
    // landing and relies on at least one reel having reported before it.
    void watch() {
        reels().signalSpinComplete.add(_listener.get(), [this](MachineReel&) { landings.push_back(_seconds); });
        reels().signalAllReelsComplete.add(_listener.get(), [this] { held = _seconds - landings.back(); });
        machine().getAnticipationManagerComponent().signalAntcipationReelComplete.add(
            _listener.get(), [this](int reel, int, bool isOver, IAnticipationComponent*) {
                notices += isOver ? 'x' : char('0' + reel);
            });
        eachFrame([this](double dt) { _seconds += dt; });
    }

    ReelsComponent& reels() { return machine().getReelsComponent(); }
    // The clock runs on, since only differences of times are used. An empty held afterwards means
    // that the new spin has not ended yet.
    void forget() {
        landings.clear();
        notices.clear();
        held.reset();
    }
    // Takes exactly the first three rows of a reel, so a shorter word in a grid would be read past
    // its end.
    static std::string resultOf(const Grid& grid) {
        std::string json;
        for (const auto& rows : grid) {
            json += (json.empty() ? "[" : ",[") + std::to_string(rows[0]) + "," + std::to_string(rows[1]) + "," +
                    std::to_string(rows[2]) + "]";
        }
        return R"({"cp": 0, "symbols": [)" + json + "]}";
    }
    void spinTo(const Grid& grid) {
        forget();
        spin(resultOf(grid));
    }
    // The reply is awaited too. With a count of 0 it is the only thing awaited, so a test can
    // press STOP without waiting for a reel to land.
    void waitForLandings(std::size_t count) {
        waitUntil([&] { return result().hasResult() && landings.size() >= count; }, "reels to land");
    }
    // By how much each reel was later than its turn.
    std::vector<double> delays() {
        // The size of the list is the index of the reel at hand. With an interval of 0.3 s,
        // landings at 5.0, 5.3 and 7.1 s give delays of 0, 0 and 1.5 s. A delay carries over to
        // the reels after it, as they are all measured from the first landing.
        std::vector<double> all;
        const double interval = reels().getStandardReelDynamics().reelStopInterval;
        for (const double at : landings) all.push_back(at - landings[0] - interval * double(all.size()));
        return all;
    }
    // For each reel: no tracer, or one that will Succeed or fail.
    std::string tracers() {
        // One character a reel, written at the reel's id, so ids must lie between 0 and 4. Should
        // a reel have two tracers, the one found last decides.
        std::string all = "-----";
        const std::function<void(const Container2d&)> search = [&](const Container2d& container) {
            if (const auto* tracer = dynamic_cast<const reelview::Tracer*>(&container)) {
                all[tracer->reel().reelId] = tracer->reel().isActive ? 'S' : 'f';
            }
            for (const auto& child : container.getChildren()) {
                if (const auto* inner = dynamic_cast<const Container2d*>(child.get())) search(*inner);
            }
        };
        // Climbs from the reels to the topmost container before searching down, so a tracer is
        // found wherever it hangs in the scene, also outside the reel display.
        const Container2d* top = reels().getReelDisplay().get();
        while (const auto* parent = dynamic_cast<const Container2d*>(top->getParent())) top = parent;
        search(*top);
        return all;
    }

    std::vector<double> landings;
    std::optional<double> held;  // from the last landing to the end of the spin
    std::string notices;         // the reel of each landing symbol, and "x" for an end

private:
    const std::shared_ptr<Object> _listener = create<Object>();
    double _seconds = 0;
};

// What one grid must lead to. Delays and held are in seconds, with one delay for each reel in the
// order of landing.
struct Spin {
    std::string grid;
    std::vector<double> delays;
    std::string tracers;  // as each reel has them while it spins
    std::string notices;
    double held = 0;
};
// Without spins of its own a setting still goes through the rounds with STOP, on a grid common to
// such settings.
struct Setting {
    std::string name;
    std::string groups;
    std::vector<Spin> spins;
    bool respins = false;
};
// Also supplies the names of the test cases, so a setting's name must be unique and made of
// letters and digits.
void PrintTo(const Setting& setting, std::ostream* out) {
    *out << setting.name;
}

// Delays add up: 0, 0, 1.5, 3, 4.5 means that reels 2, 3 and 4 are each held 1.5 s longer than the
// one before. The two Fire spins differ only in the scatter on the last reel, which adds a 4 to
// the notices and keeps the spin open for 2.15 s after the last landing. The table is built from
// the strings above it, so it must stay below them: globals of a file are initialised in order.
const Setting SETTINGS[] = {
    {"Bullets",
     standard("BULLET"),
     {{"1.. .1. ... ..1 ...", {0, 0, 3, 4.5, 6}, "--SSS", "013x"},
      {"... .1. ... ... ...", {0, 0, 1.5, 1.5, 1.5}, "-----", "1x"},
      {"1.. ... ... ... ...", {0, 0, 0, 0, 0}, "-----", "0x"}}},
    {"Fire",
     standard("FIRE", SCATTERS + tag("Symbols", tag("buildUpSound", "none") +
                                                    tag("delayFinishOffsetTimeIfSymbolOnLastReel", "9"))),
     {{"1.. .1. ... ... ...", {0, 0, 1.5, 3, 4.5}, "--SSS", "01x"},
      {"1.. .1. ... ... 1..", {0, 0, 1.5, 3, 4.5}, "--SSS", "01x4", 2.15}}},
    {"Diamonds",
     standard("DIAMOND", "<Calcultor>" + tag("PrimarySearchSymbolIDs", "3") + "</Calcultor>" +
                             tag("Reels", tag("longReelSlowDown", "true") + tag("bumpDelay", "0"))),
     {{".3. .3. .3. .3. ...", {0, 0, 1.5, 1.5, 1.5}, "--SSS", "0123x"}}},
    {"NoDefaultMode",
     standard("BASIC", SCATTERS, "freespins"),
     {{"1.. .1. ... ... ...", {0, 0, 0, 0, 0}, "-----", "x"}}},
    {"NoView", standard("?"), {{"1.. .1. ... ... ...", {0, 0, 3, 3, 3}, "-----", "01"}}},
    {"Run",
     special("BASIC"),
     {{"1.. e.. .1. ..e 1..", {0, 1, 2.85, 4.7, 6.55}, "--SSS", "", 1.1},
      {"1.1 e.. ... 1.. ...", {0, 1, 2.85, 2.85, 2.85}, "--f--", ""},
      {"1.. e.. 1.. 1.. ...", {0, 1, 2.85, 4.7, 6.55}, "--SSf", "", 0.1},
      {"111 ... ... ... ...", {0, 1, 1, 1, 1}, "-----", ""},
      {"... 1.. 1.. 1.. ...", {0, 0, 0, 0, 0}, "-----", ""}}},
    {"RunOfFrames",
     special("BASIC", tag("type", "Glow") + tag("reflect", "true") + tag("leftReflectOffset", "50") +
                          tag("loopFrameNumber", "2") + tag("reelGroupAnimationMode", "2") +
                          tag("playSchoolBellSoundOnFlash", "true")),
     {{"1.. e.. .1. ..e 1..", {0, 1, 2.85, 4.7, 6.55}, "--SSS", ""}}},
    {"RunOfFire", special("?"), {{"1.1 e.. .1. ..e ...", {0, 1, 2.85, 4.7, 6.55}, "--SSf", "", 1.2}}},
    {"Stars",
     STACK,
     {{"555 505 .5. 5.. ..5", {0, 0, 1.9, 3.8, 5.7}, "--SSS", "", 1.95},
      {"555 505 .5. 5.. ...", {0, 0, 1.9, 3.8, 5.7}, "--SSf", "", 1.4},
      {"555 555 ... 5.. ...", {0, 0, 1.9, 1.9, 1.9}, "--f--", ""},
      {"000 000 .5. ... ...", {0, 0, 1.9, 1.9, 1.9}, "--f--", ""},
      {"555 545 555 ... ...", {0, 0, 0, 0, 0}, "-----", ""}}},
    {"Legacy",
     LEGACY_LIGHT,
     {{"1.. ... .1. ... ..1", {0, 0, 0, 2, 3.5}, "---fS", "02x4x", 1.1},
      {"... 1.. .1. ... ...", {0, 0, 0.5, 2.5, 4}, "---ff", "12xx"},
      {"1.. ... ... ... 1..", {0, 0, 0, 0, 0}, "-----", "0x"}}},
    {"LegacyWithRespins", LEGACY_LIGHT, {{"... 1.. .1. ... ...", {0, 0, 2, 2.5, 4}, "---ff", "12xx"}}, true},
    {"LegacyWithoutView", legacy(""), {{"... 1.. .1. ... ...", {0, 0, 0.5, 1, 1}, "-----", "12"}}},
    {"LegacyWithAlternatives",
     legacy(tag("freeSpinsAntAlternativeReelIDSearchLookup", "<reelSymbolIDs/>" + tag("reelSymbolIDs", "3,5")) +
            tag("freeSpinsReelBasicViewSettings", LIGHT)),
     {{"1.. .5. .5. ... ...", {0, 0, 0.5, 2, 3.5}, "--fff", "01xx"}}},
    {"LegacyOfOne",
     legacy(tag("freeSpinsReelTrigger", "1") + tag("freeSpinsScatterArrangement", "false") +
            "<freeSpinsDiamondViewSettings/>"),
     {{"1.. ... ... ... ...", {0, 0, 0, 0, 0}, "-----", "0xx", 1.3}}},
    // A reel that slows down for long needs a run-up, and may be a little later than it was asked to be.
    {"ThreeReelTemplate",
     THREE_REEL,
     {{"1.. .1. ..1 ... ...", {0, 0, 2.14, 2.61, 2.5}, "--S--", "01x2x"},
      {"... .1. ..1 ... ...", {0, 0, 0, 0, 0}, "-----", "x"}}},
    {"AllAtOnce",
     standard("STAR") + standard("FIRE") + special("BULLET") + STACK + LEGACY_LIGHT +
         "<AnticipationBasicReplaceComponent/>",
     {}},
};

struct AnticipationTest : testing::TestWithParam<Setting>, Suspense {
    // After each landing it looks at the reel that is next to land, because a tracer may be gone
    // once its reel has stopped. The first reel has none before it and is entered as "-".
    void expectSpin(const Spin& expected) {
        SCOPED_TRACE(expected.grid);
        spinTo(gridOf(expected.grid));
        std::string seen = "-";
        for (std::size_t reel = 1; reel < 5; ++reel) {
            waitForLandings(reel);
            seen += tracers()[reel];
        }
        waitForReels();
        // Leaves time for notices and pictures that outlast the reels; only after that must the
        // last tracer be gone.
        run(2.1);
        EXPECT_EQ(seen, expected.tracers);
        EXPECT_THAT(delays(), Pointwise(DoubleNear(0.04), expected.delays));
        EXPECT_EQ(notices, expected.notices);
        // A spin that has not ended counts as -1, which is too far from any expected value to
        // pass.
        EXPECT_NEAR(held.value_or(-1), expected.held, 0.08);
        EXPECT_EQ(tracers(), "-----");
    }
};

// First come the exact expectations for the setting's own spins, then 21 rounds that ask only that
// the spin and the turn come to an end and the sounds stop, whatever lands and whenever STOP is
// pressed.
TEST_P(AnticipationTest, ReelsWaitAsTheResultDeservesAndEveryHoldEnds) {
    openWith(GetParam().groups, GetParam().respins);
    for (const Spin& each : GetParam().spins) expectSpin(each);

    // STOP comes before the first landing, after each, or never; on its own grids, and on those of chance.
    std::mt19937 chance(18);
    // Rounds 0 to 6 play the setting's first grid, once for each moment of STOP. Rounds 7 to 20
    // start with two reels full of 5 and scramble the reels from round % 3 on: round 8 keeps reels
    // 0 and 1, round 9 scrambles all five.
    for (std::size_t round = 0; round < 21; ++round) {
        Grid grid = gridOf(round < 7 && !GetParam().spins.empty() ? GetParam().spins[0].grid : "555 555 ... ... ...");
        for (std::size_t reel = round % 3; round >= 7 && reel < grid.size(); ++reel) {
            // Ten equal chances a cell: two for symbol 1, one each for 14, 5, 3 and 0, and four to
            // keep what is there. The seed is fixed, so a failing round comes again with the same
            // grid.
            for (int& id : grid[reel]) id = std::array{1, 1, 14, 5, 3, 0, id, id, id, id}[chance() % 10];
        }
        spinTo(grid);
        // From 0 to 5 it is the number of landings before STOP, and 6 means no STOP. With 5 all
        // reels are down, and STOP falls into whatever hold remains after them.
        if (const std::size_t stopAfter = round % 7; stopAfter <= 5) {
            waitForLandings(stopAfter);
            run(0.05);
            machine().stopNow();
            // No frame passes in between, so STOP itself has to take the tracers away.
            EXPECT_EQ(tracers(), "-----");
        }
        // An assertion, because a spin that hangs would spoil all later rounds; 40 s is far more
        // than the longest delays in the table.
        ASSERT_TRUE(runUntil([&] { return held.has_value(); }, 40)) << "round " << round;
        waitUntil([&] { return machine().isTurnComplete(); }, "the turn to end");
        EXPECT_FALSE(Ear::find("Anticipation") || Ear::find("BonusAnticipationProlongedS") ||
                     Ear::find("StackedAnticipationProlongedS"));
    }
}

INSTANTIATE_TEST_SUITE_P(, AnticipationTest, testing::ValuesIn(SETTINGS), testing::PrintToStringParamName());

struct SuspenseTest : testing::Test, Suspense {};

// Opens the machine through MachineVisit and not through openWith, so none of the groups above are
// added and watch has to be called here. Three spins follow: suspense in vain, suspense with a
// scatter on the last reel, and one that is left in the middle of the hold, where the sound must
// stop although the reels have not finished.
TEST_F(SuspenseTest, TwoScattersPopTheMusicDucksAndTheNextReelBurns) {
    setLevel(60);
    MachineVisit::open();
    watch();
    Ear ear(*this);
    spinTo(gridOf(".1. 1.. ... ... ..."));
    waitForLandings(2);
    strip("suspense-start", 0.6);
    run(0.6);
    shoot("suspense");
    EXPECT_THAT(ear.take("FreeSpin"), ElementsAre("FreeSpinAnticipation1", "FreeSpinAnticipation2"));
    EXPECT_TRUE(Ear::find("Anticipation"));
    EXPECT_NEAR(Ear::volumeOf("SpinLoop"), 0.3, 0.01);
    waitForReels();
    EXPECT_FALSE(Ear::find("Anticipation"));
    comeToRest();

    spinTo(gridOf(".1. 1.. ... ... ..1"));
    waitForLandings(4);
    run(1.4);
    strip("suspense-won", 1.8, 12);
    EXPECT_LT(ear.takePeak(), 0.9f);
    comeToRest();

    spinTo(gridOf(".1. 1.. ... ... ..."));
    waitForLandings(2);
    leave();
    EXPECT_FALSE(Ear::find("Anticipation"));
}

// The deceleration time is set to 0 before openWith adds its groups. The tolerance of 2 s asks
// only for the rough size of the delays. Reel 1 is then reported as landed once more after the
// spin; no tracer may appear, and the notices must stay at the "01x" of the spin itself.
TEST_F(SuspenseTest, ABumpStartsNothingAnewAndAReelWithoutBrakesIsSlowedToo) {
    changeXml = {{"<MinDecelTime>0.3<", "<MinDecelTime>0<"}};
    openWith(standard("BASIC", SCATTERS + tag("Reels", tag("longReelSlowDown", "true"))));
    spinTo(gridOf("1.. .1. ... ... ..."));
    waitForReels();
    EXPECT_THAT(delays(), Pointwise(DoubleNear(2), {0.0, 0.0, 4.0, 5.5, 7.0}));
    machine().getAnticipationManagerComponent().reelSpinComplete(reels().getReel(1));
    EXPECT_EQ(tracers(), "-----");
    EXPECT_EQ(notices, "01x");
}

// On the same first two reels ThreeReelTemplate holds the third for more than 2 s, so five
// landings within 1.5 s show that STOP has cancelled the delay.
TEST_F(SuspenseTest, StopEndsTheDelaysOfEveryController) {
    openWith("<AnticipationInlineGeneralComponent/>" + THREE_REEL);
    spinTo(gridOf("1.. .1. ... ... ..."));
    waitForLandings(0);
    machine().stopNow();
    run(1.5);
    EXPECT_EQ(landings.size(), 5U);
}

// The first grid wins two free spins, and the two scatters of the next win two more, which makes
// the four grids that are forced. As two are enough within the round, one scatter on reel 0
// already starts the suspense: reel 1 fails and reel 2 succeeds.
TEST_F(SuspenseTest, FreeSpinsMayTakeFewerScattersToWinMore) {
    openWith(legacy(BUILD_UP + tag("freeSpinsReelReTrigger", "2") + tag("freeSpinsReelBasicViewSettings", LIGHT)),
             false, {.awards = {0, 0, 2}, .retriggerFrom = 2});
    spinTo(gridOf("1.. .1. ..1 ... ..."));
    for (const char* grid :
         {"1.. ... .1. ... ...", "1.. ... ... ... ...", "... ... ... ... ...", "... ... ... ... ..."}) {
        force(resultOf(gridOf(grid)));
    }
    waitFor("btnTapToStart");
    // Clears the landings of the paid spin, so that the two awaited below belong to the first free
    // spin.
    forget();
    tap("btnTapToStart");
    waitForLandings(2);
    EXPECT_EQ(tracers(), "-fS--");
    strip("suspense-retrigger-spin", 4, 16);
    waitFor("2 More Spins");
    comeToRest();
    expectBalancedBooks();
}

TEST_F(SuspenseTest, AFlashThatIsCutShortLeavesNothingWhite) {
    openWith(special("BASIC", LIGHT + tag("delayGroupAnimationFinishTime", "0.3")));
    const auto whitePixels = [&] {
        // Counts pixels whose three colour channels are all at least 192: 0xC0FFD0 counts,
        // 0xBFFFFF does not. White that belongs to the scene counts too, so the test compares two
        // moments, 0.2 and 0.5 s after the fourth landing, and asks that over a quarter has gone.
        return std::ranges::count_if(*look(), [](auto pixel) { return (pixel & 0xC0C0C0) == 0xC0C0C0; });
    };
    spinTo(gridOf("111 111 111 ... ..."));
    waitForLandings(4);
    run(0.2);
    const auto flashing = whitePixels();
    run(0.3);
    EXPECT_LT(whitePixels(), flashing * 3 / 4);
}

// Takes the steps of opening one by one and then runs for a fixed 10 s, as it cannot count on a
// machine that becomes ready. The error is announced first, and the XML is changed before install.
TEST_F(SuspenseTest, ARunRefusesAViewWhosePicturesAreMissing) {
    expectError("CANNOT IMPLEMENT VIEW RESOURCE INCOMPLETE");
    changeXml = {{"</Machine>", tag("AnticipationManager", tag("Groups", special("BASIC", ""))) + "</Machine>"}};
    install();
    setLevel(60);
    launch();
    Core::app->gotoMachineFromLobby(entryOf(FIXTURE), false);
    run(10);
}

struct TracerTest : testing::TestWithParam<std::string>, Suspense {};

// By the delays of Run, reel 2 lands about 1.85 s and an interval after reel 1, and reel 3 about
// 3.7 s and two intervals after it. The check comes 2.9 s after reel 1, while reel 3 is still
// awaited.
TEST_P(TracerTest, RunsAlongItsReel) {
    openWith(special(GetParam()));
    spinTo(gridOf("1.1 e.. .1. ..e ..."));
    waitForLandings(2);
    run(0.7);
    shoot("tracer-" + GetParam());
    strip("tracer-" + GetParam() + "-run", 2.2, 12);
    EXPECT_EQ(tracers()[3], 'S');
}

INSTANTIATE_TEST_SUITE_P(, TracerTest, testing::Values("BULLET", "DIAMOND", "FIRE", "STAR"),
                         [](const auto& each) { return each.param; });

}  // namespace
