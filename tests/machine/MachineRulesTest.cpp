// What a machine reads and reckons without a screen: replies, its configuration, experience.
#include <gtest/gtest.h>

#include "machine/component/spinrequest/SpinCheats.h"
#include "machine/component/spinresult/SpinResultComponent.h"
#include "machine/component/templatevariable/TemplateVariableComponent.h"
#include "machine/models/FreeSpinsModel.h"
#include "machine/models/MachineModel.h"
#include "machine/settings/MachineSettings.h"
#include "machine/settings/XmlMachineSettings.h"
#include "machine/xpcalculator/MachineBetXPCalculator.h"
#include "main/common/time/TimeManager.h"
#include "support/Backstage.h"
#include "zel/debug/Debugger.h"

namespace {

using Ids = std::vector<int>;
using Result = SpinResultComponent;
using support::json;

// Feeds hand-written replies to one SpinResultComponent and asks it what it made of them. The
// component is built over settings, model, freeSpins and time, so these are declared before it and
// outlive it. A test may change settings between two parses and see the effect in the next. The
// model is built on the bus of backstage, which therefore comes first.
struct SpinResultTest : testing::Test {
    // Five lines make 0 to 4 the valid line ids, so a line with id 5 is one too many.
    SpinResultTest() { model.linesCount = 5; }

    // These members, over those of a spin that wins nothing.
    static Value reply(std::string_view members) {
        // Five reels of three symbols, each inner list one reel from its row 0 on. The tests count
        // on single cells: 16 lies on reel 1 in row 1, 13 on reel 2 in row 0.
        Value spinRes = json(R"({"r": [[3,4,5],[6,16,7],[13,1,9],[3,14,5],[6,7,8]], "p": 0, "wl": []})");
        const Value given = json(members);
        // A given member replaces the whole one of its name. A given r is thus the complete grid,
        // not a patch to it.
        for (const auto& [key, value] : given.members()) spinRes.set(key, value);
        return spinRes;
    }
    void parse(std::string_view members, std::string_view udata = "{}") {
        // Each reply gets its own startSpin, also where a test parses several in a row. The 7
        // matches the key "7" under which the udata of these tests files its locked cells.
        result->startSpin();
        result->parseResultResponse(reply(members), json(udata), 7);
    }
    Ids reel(int index, Result::State state) const { return result->getReelState(state).getReelSymbolIdList(index); }

    support::Backstage backstage;
    const std::shared_ptr<zel::debug::Debugger> debugger = create<zel::debug::Debugger>();
    MachineSettings settings;
    MachineModel model{*backstage.bus};
    FreeSpinsModel freeSpins;
    TimeManager time;
    const std::shared_ptr<Result> result = create<Result>(settings, model, freeSpins, time);
};

TEST_F(SpinResultTest, RefusesWhatCanNotBeShownOrPaid) {
    // A win that comes as text is still a number to the parser.
    EXPECT_TRUE(result->canParse(reply(R"({"p": "250"})")));
    // Each reply breaks one thing only: no grid, one reel instead of five, reels of one symbol, no
    // list of lines, a win that is null or negative, and a prr of the wrong shape.
    for (const char* broken : {R"({"r": null})", R"({"r": [[3,4,5]]})", R"({"r": [[3],[3],[3],[3],[3]]})",
                               R"({"wl": null})", R"({"p": null})", R"({"p": -5})", R"({"prr": [[1]]})"}) {
        EXPECT_FALSE(result->canParse(reply(broken))) << broken;
    }
}

TEST_F(SpinResultTest, DerivesWhatTheReelsShowAndWhatPays) {
    // Each member touches another cell. The 16 shows as 13 at first and turns into 4, the 13 of
    // reel 2 is displayed as 7. Sticker cells are counted row by row: 9 is 1 * 5 + 4, so row 1 of
    // reel 4, where 12 covers the 7.
    parse(R"({"preMys": [7], "postreplace": [{}, {"16": 4}], "stickers": [5, 9]})");
    EXPECT_EQ(reel(1, Result::STATE_RAW), (Ids{6, 16, 7}));
    EXPECT_EQ(reel(1, Result::STATE_FIRST_SPIN), (Ids{6, 13, 7}));
    EXPECT_EQ(reel(1, Result::STATE_MYSTERY_REPLACED), (Ids{6, 4, 7}));
    EXPECT_EQ(reel(2, Result::STATE_DISPLAY), (Ids{7, 1, 9}));
    EXPECT_EQ(reel(4, Result::STATE_DISPLAY), (Ids{6, 12, 8}));
    EXPECT_TRUE(result->isMysterySymbol(1, 1));
    EXPECT_FALSE(result->isMysterySymbol(2, 0));

    // Both grids are sent each time, and rreels decides which one the first spin shows: the 8s of
    // prr if there are reels to respin, otherwise the 9s of pbr.
    for (const bool hasRespin : {true, false}) {
        parse(R"({"pbr": [[9,9,9],[9,9,9],[9,9,9],[9,9,9],[9,9,9]],
                  "prr": [[8,8,8],[8,8,8],[8,8,8],[8,8,8],[8,8,8]], "rreels": )" +
              std::string(hasRespin ? "[1]}" : "null}"));
        EXPECT_EQ(reel(0, Result::STATE_PRE_BUMPED), (Ids{9, 9, 9}));
        EXPECT_EQ(reel(0, Result::STATE_FIRST_SPIN), hasRespin ? (Ids{8, 8, 8}) : (Ids{9, 9, 9}));
    }
}

TEST_F(SpinResultTest, KeepsNoIndexThatLeadsNowhere) {
    parse(R"({"ridx": [1,2,3,4], "pbridx": [1,2,3,4,5], "rreels": [4,9,-1,4], "fiar": 1, "p": 70,
              "wl": [{"id": 5, "numPos": 5, "win": 50}, {"id": 1, "numPos": 3, "win": 20, "highlights": [0,7,2]}]})",
          R"({"pfs": {"lws": {"7": {"s": 2, "wpos": [[1,1],[5,0],[0,-1]]}}}})");
    // Four stops for five reels are dropped as a whole, not used for the first four. The five in
    // pbridx, sent without a pbr, give -1 as well.
    EXPECT_EQ(result->getReelIndexPostBump(0), -1);
    EXPECT_EQ(result->getReelIndexPreBumped(0), -1);
    // Reels 9 and -1 do not exist and the second 4 is a duplicate, so one 4 is left.
    EXPECT_EQ(result->getRespinReels(), Ids{4});
    // The line with id 5 is gone, and with it the only one of five symbols. That is why fiar alone
    // does not make a five in a row below, while the total stays the 70 of p.
    ASSERT_EQ(result->getLineResultList().size(), 1u);
    EXPECT_EQ(result->getLineResultList()[0].getHightlights(), (Ids{0, 2}));
    EXPECT_FALSE(result->hasFiveInARow());
    EXPECT_EQ(result->getTotalWin(), 70);
    EXPECT_EQ(result->getCurrentLockedWilds(), (machine::Cells{{1, 1}}));
}

TEST_F(SpinResultTest, SortsItsLinesAndPaysTheBagApart) {
    const char* win = R"({"p": 9000000000, "bag": {"win": 300, "bw": 1}, "fiar": 1, "wl": [
        {"id": 0, "numPos": 5, "symbolId": 4, "win": 50}, {"id": 1, "numPos": 4, "win": 400},
        {"id": 2, "numPos": 5, "symbolId": 3, "win": "120"}]})";
    // Here only symbol 4 may be shared. The best five is made of symbol 3, hence no share.
    settings.fiveInARowShareLimitSymbolIDs = {{4}};
    parse(win);
    // The bag is part of p and is taken out of it: 9,000,000,000 - 300. The sum needs more than 32
    // bits.
    EXPECT_EQ(result->getTotalWin(), 8'999'999'700);
    EXPECT_EQ(result->getBag().winAmount, 300);
    // The line that pays most comes first, here id 1 with 400. It names no highlights, so its
    // numPos of 4 gives positions 0 to 3.
    EXPECT_EQ(result->getLineResultList()[0].getHightlights(), (Ids{0, 1, 2, 3}));
    // Two lines have five symbols. The one with the higher win counts, 120 against 50, although it
    // comes later and its win is text.
    EXPECT_EQ(result->getFiveRowLineResult()->getLineId(), 2);
    EXPECT_TRUE(result->hasFiveInARow());
    EXPECT_FALSE(result->hasFiveInARowShare());

    settings.fiveInARowIgnoreSymbolIDs = {3};
    parse(win);
    EXPECT_FALSE(result->hasFiveInARow());
}

TEST_F(SpinResultTest, LocksCellsOnlyAfterASpinThatWonFreeSpins) {
    const char* locked = R"({"pfs": {"lws": {"7": {"s": 5, "wpos": [[2,1],[3,1]]}}}})";
    // The first reply wins no free spins, the second wins five. The cells that come with the
    // second do not count for that spin itself but for the one after it.
    parse("{}", locked);
    parse(R"({"fs": 5})", locked);
    EXPECT_FALSE(result->isLockedSymbol(2, 1));

    parse(R"({"freeSpinUsed": 1})", R"({"pfs": {"lws": {"7": {"s": 0, "wpos": [[2,1]]}}}})");
    // Row 1 turns into 0 on reels 2 and 3. The reply just parsed names only reel 2, so reel 3
    // shows that the cells are those of the reply before.
    EXPECT_EQ(reel(2, Result::STATE_LOCKED_WILD_REPLACED), (Ids{13, 0, 9}));
    EXPECT_EQ(reel(3, Result::STATE_LOCKED_WILD_REPLACED), (Ids{3, 0, 5}));
    // With s at 0 no spins are left to lock cells for, though the udata still lists one.
    EXPECT_TRUE(result->getCurrentLockedWilds().empty());
}

TEST_F(SpinResultTest, IsPickedByThePatternsOfAConfiguration) {
    parse(R"({"p": 500, "postreplace": [{}, {"16": 13}]})");
    result->setBetTotalAmount(100);
    // One digit for each property, in a fixed order that the patterns made from XML share.
    EXPECT_EQ(result->getMaskedSpinResultProperties(), "1101000000");
    // Attributes that are absent demand nothing, and TRUE is read in any case. A 2 for
    // containsBonus matches where "true" does not, so it leaves that property open.
    const std::pair<const char*, bool> cases[] = {{"<a/>", true},
                                                  {R"(<a isPositiveWin="TRUE" containsBonus="2"/>)", true},
                                                  {R"(<a containsBonus="true"/>)", false},
                                                  {R"(<a wonSomething="1"/>)", false}};
    for (const auto& [xml, matches] : cases) {
        const std::string pattern = Result::createMaskedPropertiesFromXML(XmlSection::parse(xml));
        EXPECT_EQ(Result::matchesMask(pattern, result->getMaskedSpinResultProperties()), matches) << xml;
    }
}

TEST(SpinCheatsTest, LaterWishesWinAndAStartUpKeyForcesOneSpin) {
    using machine::component::spinrequest::SpinCheats;
    const support::Backstage backstage;
    const auto debugger = create<zel::debug::Debugger>();
    // Builds a fresh request each time, so whatever carries over comes from the registers or
    // bootVars. The comparison is of written text, so the order of keys counts too.
    const auto request = [] {
        Value built = json(R"({"requirements": {}})");
        SpinCheats::applyRegisters(built);
        SpinCheats::applyForcedStops(built, 2);
        return base::json::write(built);
    };
    debugger->setRegister("bracket_min", 2);
    debugger->setRegister("reel_1_index", 9);
    Core::bootVars = json(R"({"forcedSpin": {"indexes": [1, 2]}, "requirements": "{\"bw\": 1}"})");
    // The start-up requirements and stops win over the registers, and are used up by this request.
    EXPECT_EQ(request(), R"({"requirements":{"bw":1},"forcedSpinResult":{"symbols":[],"indexes":[1,2]}})");
    // The registers are still set but yield nothing yet: bracket_min stands alone, and only one of
    // the two reels has a stop.
    EXPECT_EQ(request(), R"({"requirements":{}})");

    debugger->setRegister("spin_cheat_win", "win");
    debugger->setRegister("spin_cheat_prize", true);
    debugger->setRegister("reel_0_index", 4);
    // The prize is applied after the win and decides. With reel 0 set too, both stops are known
    // and are sent as 4 and 9.
    EXPECT_EQ(request(), R"({"requirements":{"gp":0,"p":0,"cp":1},"forcedSpinResult":{"symbols":[],"indexes":[4,9]}})");
}

TEST(MachineSettingsTest, TheConfigurationOverridesWhatItNames) {
    MachineSettings settings;
    EXPECT_EQ(settings.getSymbolX(0), -312);
    EXPECT_EQ(settings.getSymbolY(0, true), -120);

    settings.bottomHackSymbols = Ids{3};
    settings.reelOffset = {1, 2};
    settings.setXmlSettings(XmlSection::parse(R"(<GeneralSettings>
        <rowCount>4.9</rowCount><reelCount>none</reelCount><symbolWidth>wide</symbolWidth>
        <useWinBracketSounds>True</useWinBracketSounds><showLineNumbers>1</showLineNumbers>
        <bottomHackSymbols/><useSymbolSideHackDictionary>0,1</useSymbolSideHackDictionary>
        <reelOffset>5</reelOffset><boundSettings>-300,-250,140,740</boundSettings></GeneralSettings>)"));
    // Fractions are cut, not rounded: 4.9 gives 4. Text that is no number still leaves a usable
    // value.
    EXPECT_EQ(settings.rowCount, 4);
    EXPECT_EQ(settings.reelCount, 1);
    EXPECT_EQ(settings.symbolWidth, 120);
    EXPECT_TRUE(settings.useWinBracketSounds);
    // Only the word true switches a flag on, in any case; 1 does not.
    EXPECT_FALSE(settings.showLineNumbers);
    // An empty element keeps the list set before, and a point with one number instead of two keeps
    // the old point.
    EXPECT_EQ(settings.bottomHackSymbols, Ids{3});
    EXPECT_EQ(settings.useSymbolSideHackDictionary, std::set{1});
    EXPECT_EQ(settings.reelOffset, (Point{1, 2}));
    // The rectangle is centred on x = 0: width 740, left edge -370. Its top is the first number,
    // -300.
    EXPECT_EQ(settings.boundSettings.boundList[DesignViewSafeZone::ASPECT_RATIO_4_3].bounds,
              (Rectangle{-370, -300, 740, 470}));
}

TEST(MachineSettingsTest, ASectionIsMergedWithTheTemplateThatItNames) {
    const XMLComponentTemplate templates[] = {{"T", "<s><settings><a>1</a><b>2</b></settings></s>"}};
    const auto section = [](const std::string& name) {
        return XmlSection::parse("<s template='" + name + "'><own/><settings><b>5</b><c>6</c></settings></s>");
    };
    // Both ways of merging agree inside the settings: a comes from the template, b is in both and
    // the section's 5 wins, c is the section's own.
    for (const XmlSection& merged : {section("T").appendedToTemplate(templates, "settings"),
                                     section("T").overridingTemplate(templates, "settings")}) {
        const XmlSection all = merged["settings"];
        EXPECT_EQ(all["a"].text() + all["b"].text() + all["c"].text(), "156");
    }
    EXPECT_TRUE(section("T").overridingTemplate(templates, "settings")["own"].exists());
    // Template names are compared with regard to case, so "t" finds none and a is missing.
    EXPECT_FALSE(section("t").appendedToTemplate(templates, "settings")["settings"]["a"].exists());
}

TEST(MachineSettingsTest, AVariableIsThatOfItsContextOrElseTheLast) {
    const auto variables = create<TemplateVariableComponent>(XmlMachineSettings(XmlSection::parse(R"(<m>
        <TemplateVariables><variable id="a" context="X">1</variable><variable id="a" context="Z">2</variable>
        <variable id="SPIN">GO</variable></TemplateVariables></m>)")));
    // The first argument is the fallback, returned only when no variable has the id. An unknown
    // context such as Y takes the last entry, 2.
    EXPECT_EQ(variables->getNumber(9, "a", "X"), 1);
    EXPECT_EQ(variables->getNumber(9, "a", "Y"), 2);
    EXPECT_EQ(variables->getNumber(9, "b"), 9);
    EXPECT_EQ(variables->getString("SPIN"), "GO");
}

TEST(MachineBetXPCalculatorTest, RoundsMoreCoarselyAsTheBetGrows) {
    machine::xpcalculator::MachineBetXPCalculator calculator;
    // Index 7 and index -1 lie outside the three steps and both take the last. Small results are
    // rounded to ones, 1501.5 to 1502; larger ones lose more digits, 30,862.5 becoming 30,860 and
    // 370,350 becoming 370,300.
    calculator.setSteps({1.5, 0.25, 0.012345});
    const std::tuple<int, std::int64_t, std::int64_t> cases[] = {
        {0, 1001, 1502}, {1, 250'002, 62'500}, {7, 30'000'000, 370'300}, {-1, 2'500'000, 30'860}};
    for (const auto& [index, bet, xp] : cases) EXPECT_EQ(calculator.xpForBet(index, bet), xp) << bet;
}

}  // namespace
