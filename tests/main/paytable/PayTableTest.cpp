/*
 * Opens the pay table at a machine, by its settings button, by an event or from the lobby, and
 * compares its texts with the tables the server pays by. Server data is copied out under the
 * server's own access, and the expected texts are computed from those copies, so a changed table
 * needs no change here. Most tests then walk through the tabs by their labels and read the boxes
 * by name. Where a test bends tables, XML or settings, it does so before the dialog is built from
 * them.
 */
#include "machine/settings/MachineSettings.h"
#include "main/cheststutorial/models/ChestTutorialModel.h"
#include "main/paytable/PayTableDialogs.h"
#include "main/paytable/events/PayTableDialogEvent.h"
#include "main/paytable/views/LobbyInfoDialog.h"
#include "main/paytable/views/PayTableDialog.h"
#include "main/paytable/views/PayTablePagePaytable3Reel.h"
#include "support/Ear.h"
#include "support/FixtureVisit.h"
#include "support/PayTableSheet.h"

namespace {

class PayTableTest : public testing::Test, public support::FixtureVisit {
protected:
    // The dialog belongs to the machine he is at, so one has to be entered first. The call returns
    // once the dialog is up.
    std::shared_ptr<PayTableDialog> openPayTable(int page) {
        PayTableDialog::openAt(page);
        return waitForDialog<PayTableDialog>();
    }
    // Returns a copy, so the caller can go on reading it after the server's access has ended.
    server::Machine served(int id) {
        server::Machine found;
        server.with([&](server::Game& game) { found = game.catalogue.at(id); });
        return found;
    }
};

TEST_F(PayTableTest, OnEveryMachineItShowsWhatTheServerPays) {
    std::vector<server::Machine> machines;
    server.with([&](server::Game& game) {
        for (const auto& [id, each] : game.catalogue.all()) {
            // Machines without lines are left out, since the sums below multiply by the number of
            // lines.
            if (!each.tables.lines.empty()) machines.push_back(each);
        }
    });
    server.changePlayer([](server::Player& player) { player.level = 100; });
    launch();
    for (const server::Machine& each : machines) {
        SCOPED_TRACE(each.name);
        enter(each.id);
        Core::dialogEngine->clearAll();  // a welcome
        openPayTable(PayTableDialog::PAGE_INFO);
        tap("Paytable");
        // The pays are held per coin on a line, so they are multiplied by the line bet. With 5
        // coins on each of 20 lines the heading must name a total bet of 100.
        const std::int64_t perLine = each.bets.front().perLine;
        const int lines = each.tables.lineCount();
        const auto amount = [](std::int64_t coins) { return std::to_string(coins); };
        EXPECT_TRUE(shows("* TOTAL BET OF " + amount(perLine * lines) + " COINS"));
        // The page has two forms, told apart by its background. The picture numbers its boxes by
        // place, the list by symbol, hence the two counters in the loop.
        const bool isPicture = shows("paytableBG");  // with numbers in the order of the symbols, and no lengths
        for (int symbol = 0, place = 0; symbol < std::ssize(each.tables.pays); ++symbol) {
            std::string expected;
            // Longest first, as the page writes them. At 5 coins a line, pays of 2000, 200, 50 and
            // 2 for five down to two symbols become " 5 10000 4 1000 3 250 2 10"; the picture
            // drops the lengths.
            for (int length = each.tables.reelCount(); length >= 2; --length) {
                const int pay = each.tables.pay(symbol, length);
                if (pay == 0) continue;
                expected += (isPicture ? "" : " " + std::to_string(length)) + " " + amount(pay * perLine);
            }
            // A symbol without pays has no box in the picture, so `place` must not move on or the
            // later boxes would be read one off.
            if (isPicture && expected.empty()) continue;
            // The list leaves out symbol 0 where the machine's settings hide the wild.
            const bool hidesWild = !machine().getMachineSettings().payTableSettings.showWildInPaytable;
            if (symbol == 0 && !isPicture && hidesWild) continue;
            const std::string box =
                isPicture ? "paytablePrizeTxt" + std::to_string(place++) : "payTableItem_" + std::to_string(symbol);
            // Each expected number starts with a space, so the shown text gets one too. A missing
            // box counts as empty: a symbol that pays nothing must have no box, and a stray one
            // fails.
            EXPECT_EQ(shows(box) ? " " + textOf(box) : "", expected) << "symbol " << symbol;
        }
        tap("Lines");
        EXPECT_TRUE(shows("payTableLine_" + std::to_string(lines)));
        EXPECT_FALSE(shows("payTableLine_" + std::to_string(lines + 1)));
        leave();
        waitForNoDialog();
    }
}

TEST_F(PayTableTest, TheSettingsOpenItAtThePaysAndItNamesTheServersFeatures) {
    MachineVisit::open();
    const server::Machine floral = served(FLORAL);
    tap(Gui::CONTAINER_ID_SETTINGS_BUTTON);
    tap("SettingsPayTableButton");
    // The settings button skips the first page and lands on the pays.
    waitFor("Page 2 of 4");
    EXPECT_TRUE(support::Ear::find("PayTableOpen"));

    // Builds the text from the server's award for that many scatters outside the free spins, such
    // as "3 8 free spins" where three of them bring eight.
    const auto award = [&](int count) {
        return std::to_string(count) + " " + std::to_string(floral.tables.freeSpins.award(count, false)) +
               " free spins";
    };
    EXPECT_EQ(textOf("payTableScatter"), award(5) + " " + award(4) + " " + award(3));

    tap("Special Symbols");
    waitFor("symbolbox_0");
    EXPECT_TRUE(shows("symbolbox_1"));
    // The third box exists exactly when the server's tables hold a bonus game.
    EXPECT_EQ(shows("symbolbox_2"), floral.tables.bonus.has_value());
}

// The info page has two pages of its own, shown as 1/2 and 2/2, and stands outside the pager,
// which counts the other four.
TEST_F(PayTableTest, ThePagerCountsAllButTheInfoPageWhichKeepsItsPlace) {
    MachineVisit::open();
    Core::eventBus->dispatchEvent(PayTableDialogEvent(PayTableDialogEvent::OPEN));
    waitFor("Daily Slots Tournament");
    EXPECT_TRUE(shows("1/2"));
    run(1);
    EXPECT_FALSE(canTap("NextPage") || canTap("PreviousPage") || shows("Page * of *"));
    drag("InfoSwipeArea", {-200, 0}, 0.12);
    EXPECT_TRUE(shows("2/2"));

    // This is the first page of the pager, so there is no way back from it, not even to the info
    // page.
    tap("Special Symbols");
    EXPECT_FALSE(canTap("PreviousPage"));
    for (const char* label : {"Page 2 of 4", "Page 3 of 4", "Page 4 of 4"}) {
        tap("NextPage");
        EXPECT_TRUE(shows(label));
    }
    EXPECT_FALSE(canTap("NextPage"));
    tap("PreviousPage");
    EXPECT_TRUE(shows("Malfunction voids all Pays and Plays."));
    // It was left at 2/2, and that second part must show again after the other tabs have been
    // visited.
    tap("Info");
    EXPECT_TRUE(shows("Boxes, Prizes and Goals"));

    leave();
    waitForNoDialog();
    // The event that opened the dialog at the machine must do nothing once he is in the lobby.
    Core::eventBus->dispatchEvent(PayTableDialogEvent(PayTableDialogEvent::OPEN));
    run(1);
    EXPECT_FALSE(dialog());
}

TEST_F(PayTableTest, ClosingItStartsTheLastStepOfTheTutorial) {
    using Stages = client::cheststutorial::enums::ChestTutorialStageTypeEnum;
    MachineVisit::open();
    int started = 0;
    Core::eventBus->add(Stages::LEGACY_PRIZE_TOGGLE->activateEventType, &machine(), [&] { ++started; });
    // The unrelated stage comes first, so the count must stay 0 and then become exactly 1. If
    // closing the dialog started the step at any stage, the first round would show it.
    for (const auto stage : {Stages::INFOBUTTON, Stages::LEGACY_PRIZE_TOGGLE}) {
        Core::injector->getInstance<ChestTutorialModel>().stagesRemaining = std::vector{stage};
        openPayTable(PayTableDialog::PAGE_INFO);
        tap("*PayTableDialog-CLOSE");
        EXPECT_EQ(started, stage == Stages::LEGACY_PRIZE_TOGGLE);
    }
}

TEST_F(PayTableTest, AThemeMaySplitThePaysListItsRewardsAndAddAPage) {
    using Box = machine::settings::paytable::SpecialSymbolInfoBoxes;
    changeTables = [](server::slots::Tables& tables) {
        // The pays run from two symbols up to five. At 5 coins a line they give the 10, 250, 1000
        // and 10000 read further down.
        tables.pays[0] = {2, 50, 200, 2000};
        // The awards are looked up by the number of scatters: three bring 8 spins, two bring 3.
        // Since two count just within the free spins, the two boxes below differ.
        tables.freeSpins = {.awards = {0, 0, 3, 8, 12}, .from = 3, .retriggerFrom = 2};
    };
    // The pairs name a symbol and an index into its pays. 0:3 is 2000 times 5, so 10000; 0:0 is 2
    // times 5, so 10; and symbol 77 does not exist, which has to give 0 and not fail.
    changeXml = {{"<Respin>", "<Paytables><Paytable><Indexes>0:3,0:0,77:1</Indexes></Paytable></Paytables><Respin>"}};
    open();
    auto& options = machine().getMachineSettings().payTableSettings;
    // Items 0 to 6 stand in the first list and those from 7 on in the second.
    options.splitPaytableIndex = 7;
    options.showWildInPaytable = true;
    options.showFreeSpins = false;
    options.specialPage.specialSymbolInfoBoxes.push_back({0, "Base game", {}, {Box::TYPE_BASE_GAME, 140}});
    options.specialPage.specialSymbolInfoBoxes.push_back({0, "Free spins", {}, {Box::TYPE_FREE_SPINS, 140}});
    auto tabs = PayTableDialog::standardTabs(machine());
    // The added tab goes behind the standard ones, which is why the pager now counts five pages.
    tabs.push_back({"Reels", create<client::paytable::views::PayTablePagePaytable3Reel>(machine())});
    show(create<PayTableDialog>(machine(), tabs));

    tap("Special Symbols");
    EXPECT_TRUE(shows("Page 1 of 5"));
    EXPECT_TRUE(textOf("baseGameBox").ends_with("3 8 free spins"));
    EXPECT_TRUE(textOf("freeSpinsBox").ends_with("3 8 free spins 2 3 free spins"));
    shoot("paytable-theme-special");
    tap("NextPage");
    EXPECT_EQ(textOf("payTableItem_0"), "5 10000 4 1000 3 250 2 10");
    EXPECT_TRUE(shows(support::Query("payTableItem_6").in("symbolListUI1")));
    EXPECT_TRUE(shows(support::Query("payTableItem_7").in("symbolListUI2")));
    shoot("paytable-theme-pays");
    machine().getMachineSettings().styleablePayTableDialog = true;
    tap("Reels");
    EXPECT_EQ(textOf("paytablePrizeTxt0") + " " + textOf("paytablePrizeTxt1") + " " + textOf("paytablePrizeTxt2"),
              "10000 10 0");
}

TEST_F(PayTableTest, TheLobbyShowsTheInfoPageAlone) {
    launch();
    Dialog::openLobbyInfoDialog();
    waitForDialog<client::paytable::views::LobbyInfoDialog>();
    EXPECT_TRUE(shows("1/2") && !shows("Rules"));
    // Going back from the first part leads round to the last one.
    tap(ButtonIDs::PAYTABLE_INFO_PAGE_NAVIGATOR_PREV_BUTTON);
    EXPECT_TRUE(shows("2/2"));
    shoot("paytable-lobby-info");
}

TEST_F(PayTableTest, ItFollowsAScreenThatNarrows) {
    MachineVisit::open(support::LONG_PHONE);
    openPayTable(PayTableDialog::PAGE_PAYS);
    // The screen changes while the table is open. After that the pager and the close button must
    // still be within reach.
    base::Gate::enter([this] { stage->resize(support::TABLET.width, support::TABLET.height); });
    run(0.1);
    shoot("paytable-narrowed");
    tap("NextPage");
    tap("*PayTableDialog-CLOSE");
    waitForNoDialog();
}

TEST_F(PayTableTest, EveryPageFitsEveryScreen) {
    for (const auto& [shape, locale] :
         {std::pair{support::TELEVISION, "en_US"}, {support::TABLET, "fr_FR"}, {support::LONG_PHONE, "fr_FR"}}) {
        language = locale;
        MachineVisit::open(shape);
        support::shootPayTable(*this, std::string("paytable-") + shape.name);
        end();
    }
}

}  // namespace
