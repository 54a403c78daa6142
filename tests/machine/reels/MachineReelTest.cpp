// A reel by itself, and the lines over the reels: no screen, no server.
#include <gtest/gtest.h>

#include <deque>

#include "machine/MachineLineList.h"
#include "machine/MachineReel.h"
#include "machine/component/reelforeground/OverlayVO.h"
#include "machine/settings/MachineSettings.h"
#include "machine/settings/XmlSection.h"
#include "support/Allocations.h"
#include "support/Backstage.h"
#include "zel/gpustage/texture/TextureManager.h"
#include "zel/gpustage/texture/source/ColorSource.h"

namespace {

using machine::Symbols;
using Rows = std::vector<int>;

constexpr double STEP = 1.0 / 60;
// The one symbol with a picture 150 wide. The others are 120 wide.
constexpr int WIDE_SYMBOL = 59;

std::shared_ptr<CoreTexture> blankTexture(double width) {
    return std::make_shared<CoreTexture>(
        std::make_shared<zel::gpustage::texture::source::ColorSource>(0, 1, width, 120), 1, 1, 0);
}

// The changes come last, so a tag named in them appears twice and the later one counts: with a
// MinDecelAmount of 0.5 added, the reel no longer stops as it does with 2.28.
ReelDynamics dynamicsWith(const std::string& changes = {}) {
    return ReelDynamics::FromXml(XmlSection::parse(R"(<ReelDynamics>
        <Speed>15.4</Speed> <ChargeAmount>-0.075</ChargeAmount> <ChargeTime>0.085</ChargeTime>
        <AccelAmount>1.8</AccelAmount> <AccelTime>0.29</AccelTime>
        <MinDecelAmount>2.28</MinDecelAmount> <MinDecelTime>0.35</MinDecelTime>
        <RewindAmount>-0.18</RewindAmount> <RewindTime>0.1</RewindTime>)" +
                                                   changes + "</ReelDynamics>"));
}

// Its strip has fifty symbols, each with its index for an id. Those from 50 on are on no strip.
struct MachineReelTest : testing::Test {
    MachineReelTest() {
        for (int id = 0; id <= WIDE_SYMBOL; ++id) {
            // Ids are handed out in order from 0, so table[id] is the symbol with that id.
            // column() depends on this.
            table.emplace_back(id, "", "", MachineSymbol::Playback{})
                .setTextures({.still = blankTexture(id == WIDE_SYMBOL ? 150 : 120)});
            if (id < 50) strip.push_back(&table.back());
        }
        build();
    }

    // Settings and strip have to be changed before this call, since the reel is made from them
    // here. The listener is added ahead of init(), and whatever init() reports is thrown away, so
    // a test counts from an empty list.
    void build(int startIndex = 20) {
        reel = create<MachineReel>(settings, strip, 0, startIndex, 6);
        reel->signalSpinComplete.add(reel.get(), [this] { reports.push_back(shown()); });
        reel->init();
        reports.clear();
    }
    Symbols column(const Rows& ids) const {
        Symbols symbols;
        for (const int id : ids) symbols.push_back(&table[id]);
        return symbols;
    }
    void run(double seconds) {
        // Rounds to whole ticks: 0.08 seconds is 4.8 steps and runs 5, and 0 seconds runs none.
        for (int i = 0; i < std::lround(seconds / STEP); ++i) reel->tick(STEP);
    }

    // What the display tree draws: each picture's id by its height.
    static void collect(const zel::gpustage::CoreDisplay& node, std::map<double, int>& pictures) {
        // A hidden group hides its children too, so the walk stops here.
        if (!node.getVisible()) return;
        if (const auto* group = dynamic_cast<const Container2d*>(&node)) {
            for (const auto& child : group->getChildren()) collect(*child, pictures);
        } else {
            pictures[static_cast<const Display2d&>(node).y()] = base::number::toInt32(node.getId());
        }
    }
    static std::map<double, int> drawn(const MachineReel::Display& layer) {
        std::map<double, int> pictures;
        collect(*layer, pictures);
        return pictures;
    }
    Rows shown(const MachineReel::Display& layer = nullptr) const {
        const auto pictures = drawn(layer ? layer : reel->getDisplay());
        Rows rows;
        // The heights must match exactly. A reel that is a fraction off its resting place gives -1
        // in these rows, so comparing with the result also proves that it came to rest in line.
        for (const double y : {-120, 0, 120}) rows.push_back(pictures.contains(y) ? pictures.at(y) : -1);
        return rows;
    }

    MachineSettings settings;
    // A deque, because the strip keeps pointers into it while it grows: adding at the end leaves
    // existing elements where they are, which a vector would not.
    std::deque<MachineSymbol> table;
    Symbols strip;
    std::shared_ptr<MachineReel> reel;
    std::vector<Rows> reports;
};

TEST_F(MachineReelTest, LandsOnItsResultHoweverItMovesAndWheneverItIsTold) {
    for (const char* changes : {
             "",
             "<MinDecelAmount>0.5</MinDecelAmount>",
             "<DecelType>linear</DecelType><RewindType>elastic</RewindType>",
             "<RewindAmount>0.4</RewindAmount>",
             "<RewindAmount>-1.6</RewindAmount>",
             "<ChargeAmount>-2.5</ChargeAmount>",
             "<ChargeTime/><AccelTime/><MinDecelTime/><RewindTime/>",
             "<AccelTime>soon</AccelTime><MinDecelAmount>-9</MinDecelAmount>",
         }) {
        for (const int buffer : {1, 2}) {
            // The replies fall at the start, within the 0.085 seconds of charging, during
            // acceleration, at full speed and after a long wait.
            for (const double replyAfter : {0.0, 0.08, 0.3, 1.2, 30.0}) {
                SCOPED_TRACE(testing::Message() << changes << " buffer " << buffer << " reply " << replyAfter);
                settings.minimumVisibleBuffer = buffer;
                build();
                reel->spin(dynamicsWith(changes));
                run(replyAfter);
                // Symbols 50 to 52 are on no strip, so seeing them proves that the result was put
                // in and not merely passed by.
                reel->applyResult(column({50, 51, 52}), 0, 10, true);  // far too soon
                run(3);
                EXPECT_EQ(reports, (std::vector<Rows>{{50, 51, 52}}));
                // The result takes indexes 10 to 12, so the strip has to carry on with 9 above it
                // and 13 below.
                EXPECT_EQ(drawn(reel->getDisplay()).at(-240), 9);
                EXPECT_EQ(drawn(reel->getDisplay()).at(240), 13);

                reel->spin(dynamicsWith());
                // A tick of no time lets the new spin set itself up without moving. The old result
                // must still stand in its rows.
                reel->tick(0);
                EXPECT_EQ(shown(), (Rows{50, 51, 52})) << "it jumps as the next spin starts";
            }
        }
    }
}

TEST_F(MachineReelTest, WindsBackAndNeverJerksAlsoWhenItsStopIsMoved) {
    for (const double replyAfter : {0.05, 0.7, 9.0}) {
        build();
        reel->spin(dynamicsWith());
        double position = 0;
        double speed = 0;
        double lowest = 0;
        for (int step = 0; reel->isActive(); ++step) {
            const auto before = drawn(reel->getDisplay());
            // The stop is first set 3 seconds after the reply, and half a second later, 30 ticks
            // on, it is moved to the earliest time possible. Both changes meet a reel in motion.
            if (step == std::lround(replyAfter / STEP)) reel->applyResult(column({50, 51, 52}), replyAfter + 3, 10);
            if (step == std::lround(replyAfter / STEP) + 30) reel->setFinishTime(reel->getMinStopTime());
            // A tick of no time makes the reel take in the new plan but not move, so a picture
            // that changes here would be a visible jump.
            reel->tick(0);
            EXPECT_EQ(drawn(reel->getDisplay()), before) << "a plan is seen at step " << step;

            reel->tick(STEP);
            const double now = (reel->getAbsolutePosition() - position) / STEP;
            // Speed is in symbols per second. From one tick to the next it may change by less than
            // 2.5, against a full speed of 15.4.
            EXPECT_LT(std::abs(now - speed), 2.5) << step;
            position = reel->getAbsolutePosition();
            speed = now;
            lowest = std::min(lowest, position);
        }
        // The lowest point is the ChargeAmount of -0.075, the short pull back before the reel sets
        // off.
        EXPECT_NEAR(lowest, -0.075, 0.005);
        // Left at its first stop the reel would have turned until replyAfter + 3, so this shows
        // that the earlier time was taken up.
        EXPECT_LT(reel->getSpinTime(), replyAfter + 1.3);
        EXPECT_EQ(shown(), (Rows{50, 51, 52}));
    }
}

TEST_F(MachineReelTest, StopsAtTheEarliestWithRoomForItsResult) {
    struct Case {
        const char* changes;
        double time;
        double position;
    };
    // The smaller deceleration amount stops the reel sooner but three symbols further on, at 23
    // and not 20. Both positions are whole numbers and are compared exactly.
    for (const Case& each : {Case{"", 1.874675, 20}, Case{"<MinDecelAmount>0.5</MinDecelAmount>", 1.759091, 23}}) {
        build();
        reel->spin(dynamicsWith(each.changes));
        run(1.2);
        EXPECT_NEAR(reel->getMinStopTime(), each.time, 1e-5);
        // Asking for the very time the reel names as its earliest must be granted without another
        // round. From 1.2 seconds that is 0.67 seconds away, well within the second that follows.
        reel->applyResult(column({1, 2, 3}), reel->getMinStopTime());
        run(1);
        EXPECT_EQ(reel->getAbsolutePosition(), each.position);
    }
}

TEST_F(MachineReelTest, AllocatesNothingWhileItRuns) {
    reel->setBackground(blankTexture(120), blankTexture(120));
    reel->setRepeatingBackgroundTiles({blankTexture(120), blankTexture(120)});
    // The fixture's listener builds maps and vectors at the landing, and those allocations would
    // be counted against the reel.
    reel->signalSpinComplete.removeAll();
    const auto allocatedIn = [this](double seconds) {
        const std::size_t before = allocations;
        run(seconds);
        return allocations - before;
    };
    reel->spin(dynamicsWith());
    EXPECT_EQ(allocatedIn(5), 0U);
    // Stands outside the measured stretches, as column() allocates. The stop at 8 seconds lies
    // within the next stretch, from 5 to 9, so the landing is measured too.
    reel->applyResult(column({50, 51, 52}), 8, 10);
    EXPECT_EQ(allocatedIn(4), 0U);
    EXPECT_FALSE(reel->isActive());
}

TEST_F(MachineReelTest, BumpsTheShortWayRoundAndReportsThreeTimes) {
    struct Case {
        int before;
        int after;
        // The way from before to after, taken the short way round the 50 symbols and counted as
        // movement of the position. From 1 to 49 is 1 - 49 + 50 = 2 steps forward, from 49 to 1 is
        // 49 - 1 - 50 = -2, and from 5 to 2 is simply 3.
        int slide;
    };
    // Wraps at the end of the strip: index 49 gives 49, 0, 1.
    const auto stripAt = [](int index) { return Rows{index, (index + 1) % 50, (index + 2) % 50}; };
    for (const auto& [before, after, slide] : {Case{1, 49, 2}, Case{49, 1, -2}, Case{5, 2, 3}}) {
        build();
        reel->spin(dynamicsWith());
        reel->applyResult(column(stripAt(before)), 1.5, before);
        reel->applyPostBumpResult(column(stripAt(after)), after);
        run(2);
        const double landed = reel->getAbsolutePosition();
        ASSERT_TRUE(reel->hasBump());
        reel->doBump();
        run(1);
        // The result before the bump is reported twice and the one after it once, when the slide
        // has ended.
        EXPECT_EQ(reports, (std::vector{stripAt(before), stripAt(before), stripAt(after)}));
        EXPECT_EQ(reel->getAbsolutePosition(), landed + slide);
        EXPECT_EQ(reel->resultSymbolList(), column(stripAt(after)));
    }
}

TEST_F(MachineReelTest, StartsWhereItIsToldOrClearOfSymbolsToAvoid) {
    EXPECT_EQ(shown(), (Rows{20, 21, 22}));
    // Indexes wrap in both directions: -52 + 100 = 48, and the rows run on over the end to 0.
    build(-52);
    EXPECT_EQ(shown(), (Rows{48, 49, 0}));

    settings.reelStartPositionsAvoidIds = {4, 9, 14, 21, 26, 31, 36, 41};
    build(MachineReel::NO_INDEX);
    // Rows 15 to 17 lie clear between the avoided 14 and 21. Adding 18 below spoils this place
    // although 18 would not be in the three rows.
    EXPECT_EQ(shown(), (Rows{15, 16, 17}));
    settings.reelStartPositionsAvoidIds.push_back(18);
    build(MachineReel::NO_INDEX);  // no such place: any will do
    EXPECT_NE(shown()[0], -1);
}

TEST_F(MachineReelTest, SkipsUnknownSymbolsAndRefusesAStripOfNothingElse) {
    strip = {&table[7], nullptr, &table[8]};
    build();
    // The unknown symbol is left out, so the upper rows hold 7 and 8. The sum accepts either
    // order.
    EXPECT_EQ(shown()[0] + shown()[1], 15);
    reel->setPreMysterySymbol(&table[13]);
    reel->debugMoveToIndex(0);
    // With a symbol set to stand in for it, the unknown place is back: index 1 shows 13 between
    // its neighbours 7 and 8.
    EXPECT_EQ(shown(), (Rows{7, 13, 8}));

    strip = {nullptr, nullptr};
    EXPECT_THROW(build(), base::Error);
    EXPECT_THROW(ReelDynamics::turningFromXml({}), base::Error);
}

TEST_F(MachineReelTest, RowsAreReplacedHiddenAndKeptThroughASwap) {
    const auto guest = create<Quad2d>(120, 120);
    guest->setId("77");
    reel->replaceDisplay(1, guest);
    reel->setBotvisibleSymbolCount(2);
    reel->replaceSymbolList(column({55, 56}), false, {55, 56});
    reel->hideRow(0, false);
    // The new strip is not seen yet: row 2 still shows 22 from the old one, and the guest stays in
    // row 1 through the swap.
    EXPECT_EQ(shown(), (Rows{-1, 77, 22}));
    reel->showAllRows();

    reel->spin(dynamicsWith());
    run(2);
    // Once the reel has turned, it has let go of the guest. No result was given, so it is still
    // spinning, and the pictures it draws come from the new strip of 55 and 56.
    EXPECT_EQ(guest->getParent(), nullptr);
    for (const auto& [y, id] : drawn(reel->getDisplay())) EXPECT_GE(id, 55);

    reel->replaceSymbolList(strip, true, {}, 3, true);
    // With these arguments the swap leaves the rows undrawn, even though the strip is a full one.
    EXPECT_TRUE(drawn(reel->getDisplay()).empty());
}

TEST_F(MachineReelTest, SymbolsOverhangOnlyAtRestAndWideOnesLieOnTop) {
    settings.useSymbolTopHack = true;
    settings.useSymbolSideHackDictionary = {50, WIDE_SYMBOL};
    build();
    // The second child is the container that clips the symbols, so the order of the display's
    // children matters here.
    const auto& window = static_cast<Container2d&>(*reel->getDisplay()->getChildren()[1]);
    reel->spin(dynamicsWith());
    reel->applyResult(column({50, 51, WIDE_SYMBOL}), 1.5);
    run(1);
    // The upper edge is that of the top row: its centre is at -120 and half a symbol is 60. The
    // other sides lie far outside, so only the top is cut while the reel turns.
    EXPECT_EQ(window.getScissorRectangle(), (Rectangle{-1000, -180, 2000, 2000}));
    run(1);
    EXPECT_FALSE(window.getScissorRectangle());
    // Symbol 50 is also in the side dictionary, but in the top row it goes to the background
    // layer. Symbol 59 at the bottom goes to the side layer, and 51 stays in the reel.
    EXPECT_EQ(shown(reel->getBackgroundReelDisplay()), (Rows{50, -1, -1}));
    EXPECT_EQ(shown(), (Rows{-1, 51, -1}));
    EXPECT_EQ(shown(reel->getSideDisplay()), (Rows{-1, -1, WIDE_SYMBOL}));
    reel->setSideHackActive(false);
    EXPECT_EQ(shown(), (Rows{50, 51, WIDE_SYMBOL}));
}

using Course = MachineLine::Path;

MachineLine lineThrough(const Rows& rows) {
    MachineLine line(0);
    for (int reel = 0; reel < std::ssize(rows); ++reel) {
        // Reels are 128 apart and row 1 lies at height 0, so rows 0, 1 and 2 are at -128, 0 and
        // 128. Each box is 96 wide and high.
        line.addRow(rows[reel], {reel * 128.0, (rows[reel] - 1) * 128.0}, {}, 96, 96);
    }
    return line;
}

TEST(MachineLineTest, LeavesItsButtonLevelWhereItCan) {
    MachineLine falling = lineThrough({0, 1, 2});
    falling.addStart({-200, -160}, 128, 0, true);
    falling.addEnd(400, true);
    // The line keeps to the button's height of -160 until it meets the slope through the first two
    // reels. That slope falls 128 over 128, so it is at -160 when x is -32. The first reel's own
    // point (0, -128) lies on it and is dropped.
    EXPECT_EQ(falling.linePath(), (Course{{-200, -160}, {-32, -160}, {128, 0}, {256, 128}, {400, 128}}));

    MachineLine fromTheRight = lineThrough({0, 0, 1});
    fromTheRight.addStart({400, 100}, 128, 0, false);
    fromTheRight.addEnd(-90, false);
    // Here the line goes straight from the button to the last reel's point. The path still runs
    // from left to right, although the button is on the right.
    EXPECT_EQ(fromTheRight.linePath(), (Course{{-90, -128}, {0, -128}, {128, -128}, {256, 0}, {400, 100}}));
}

TEST(MachineLineTest, IsCutAwayInAndBetweenTheBoxesOfAWin) {
    MachineLine straight = lineThrough({1, 1, 1, 1, 1});
    // Boxes reach 48 to either side, so after reel 2 at 256 the line begins again at 304. The gaps
    // between the winning boxes are cut as well, and 7 and -1, which name no reel, are passed
    // over.
    EXPECT_EQ(straight.getResultRuns({0, 1, 2, 7, -1}), (std::vector<Course>{{{304, 0}, {384, 0}, {512, 0}}}));
    straight.addStart({-128, 0}, 128, 0, true);
    straight.addEnd(640, true);
    EXPECT_EQ(straight.getResultRuns({0, 1, 2}),
              (std::vector<Course>{{{-128, 0}, {-48, 0}}, {{304, 0}, {384, 0}, {512, 0}, {640, 0}}}));

    EXPECT_TRUE(lineThrough({1, 1, 1}).getResultRuns({0, 1, 2}).empty());
    // A jump of two rows leaves a visible piece between the boxes. The line falls 256 over 128, so
    // it leaves the first box at height -80, where x is 24, and enters the next at 80, where x is
    // 104.
    EXPECT_EQ(lineThrough({0, 2, 2}).getResultRuns({0, 1, 2}), (std::vector<Course>{{{24, -80}, {104, 80}}}));
}

TEST(MachineLineTest, LinesThatDoNotFitTheGridAreRefused) {
    const MachineSettings settings;
    const auto manager = create<TextureManager>();
    const auto textures = manager->createTextureGroup();
    // In turn: fewer lines than announced, a line for three reels where the grid has five, a row 3
    // where the rows end at 2, and 51 lines announced with none given.
    for (const char* data : {R"({"maxLines": 2, "lines": [[1,1,1,1,1]]})", R"({"maxLines": 1, "lines": [[1,1,1]]})",
                             R"({"maxLines": 1, "lines": [[1,1,3,1,1]]})", R"({"maxLines": 51})"}) {
        EXPECT_THROW(MachineLineList(settings).createLines(support::json(data), *textures), base::Error) << data;
    }
}

TEST(ReelOverlayTest, PicksTheFirstTriggerOfTheModeThatNoStateBlocks) {
    using machine::component::reelforeground::OverlayVO;
    const auto trigger = [](const std::string& attributes, const std::string& item) {
        // One library item to a trigger, so the random choice made further down has a single
        // outcome.
        return "<animationtrigger " + attributes + "><libraryitems><libraryItem id='" + item +
               "'><frameStartLabel>in</frameStartLabel></libraryItem></libraryitems></animationtrigger>";
    };
    const auto mode = [](const std::string& id, const std::string& triggers) {
        return "<mode id='" + id + "'><animationtriggers>" + triggers + "</animationtriggers></mode>";
    };
    const auto read = [](const std::string& modes) { return OverlayVO(XmlSection::parse("<s>" + modes + "</s>")); };

    const OverlayVO overlay =
        read(mode("MachineModel_default", trigger("id='A' blockStates='X,SALE'", "one") + trigger("id='A'", "two")) +
             mode("free", trigger("id='B'", "three")));
    const auto picked = [&](const char* inMode, const char* id, bool sale) {
        const auto* found = overlay.getAnimationTriggerVO(inMode, id, {{"SALE", sale}});
        return found ? found->getRandomLibraryItem()->id : "";
    };
    EXPECT_EQ(picked("", "A", false), "one");
    EXPECT_EQ(picked("", "A", true), "two");
    // A mode that is present answers for itself: free has no trigger for A, and the default mode's
    // triggers are not tried in its place.
    EXPECT_EQ(picked("free", "A", false), "");
    EXPECT_EQ(picked("free", "B", false), "three");

    // A sheet has to contain the MachineModel_default mode.
    EXPECT_THROW(read(mode("free", "")), base::Error);
    EXPECT_THROW(read(mode("MachineModel_default", trigger("id='A'", ""))), base::Error);
}

}  // namespace
