// The shop, by touch. Whatever the player buys, game and server count the same after it.
#include <gtest/gtest.h>

#include "main/chests/views/ChestOpenDialog.h"
#include "main/shop/ShopDialogs.h"
#include "main/shop/views/ShopDialog.h"
#include "support/Holdings.h"
#include "support/MachineVisit.h"
#include "support/Shape.h"
#include "support/StoreSheet.h"

namespace {

using client::chests::views::ChestOpenDialog;
using client::shop::views::ShopDialog;

// Runs once for each entry of SHAPES, with the shape from GetParam.
struct ShopLooksTest : testing::TestWithParam<support::Shape> {
    support::Program program;
};

INSTANTIATE_TEST_SUITE_P(Shapes, ShopLooksTest, support::SHAPES, support::shapeName);

TEST_P(ShopLooksTest, EveryTabShowsItsGoods) {
    program.server.setSurprises({server::Surprise::TOURNAMENT});  // a better league brings more coins
    for (const char* language : {"", "fr_FR"}) {
        program.language = language;
        program.launch(GetParam());
        // French pictures get an extra mark in their names, so the two passes do not write over
        // each other.
        const std::string name = std::string("shop-") + GetParam().name + (*language ? "-fr-" : "-");
        program.shoot(name + "lobby");
        program.tap("*LOBBY_HUD_BUY_BTN*");
        program.waitForDialog<ShopDialog>();
        program.run(1);
        program.shoot(name + "coins");
        for (const char* tab :
             {"TabPageGems_TAB", "TabPageStickers_TAB", "TabPageChests_TAB", "TabPageExtras_TAB", "TabPageKeys_TAB"}) {
            program.tap(tab);
            program.run(0.5);
            // Skips the seven letters of TabPage and keeps four: TabPageGems_TAB gives Gems,
            // TabPageStickers_TAB gives Stic.
            program.shoot(name + std::string(tab).substr(7, 4));
        }
        // The next language takes effect with a new launch, so this run has to end first.
        program.end();
    }
}

struct ShopTest : testing::Test {
    void openShop() {
        program.tap("ButtonIDs_LOBBY_HUD_BUY_BTN");
        program.waitForDialog<ShopDialog>();
    }
    // Accepts the store's own sheet. A purchase for money does not go on until this is answered.
    void confirmInStore() { support::StoreSheet::answer(program, true); }
    // Changes a copy of the machine and adds it back under the same id. One key opens it before
    // the level does. The game learns of it while loading, so call this before launch or restart
    // afterwards.
    void lock(int machineId, int level) {
        program.server.with([&](server::Game& game) {
            server::Machine locked = game.catalogue.at(machineId);
            locked.unlockLevel = level;
            locked.keys = 1;
            game.catalogue.add(locked);
        });
    }
    // Compares everything held on both sides, not just coins, so it also notices a chip or key
    // that only one side has counted.
    void expectBalancedBooks() {
        program.run(4);  // what flies lands
        EXPECT_EQ(support::holdingsInGame(), support::holdingsOnServer(program.server.player()));
    }

    support::MachineVisit program;
};

TEST_F(ShopTest, MoneyBuysCoinsChipsAndKeys) {
    program.launch();
    openShop();
    // The coins come first, and that pack can bring keys as well, which adds a dialog with an OK
    // to tap.
    for (const auto& [tab, price] : {std::pair{"TabPageCoinsForMoney_TAB", "$19.99"}, {"TabPageGems_TAB", "$4.99"}}) {
        program.tap(tab);
        program.tap(price);
        confirmInStore();
        program.strip(std::string("shop-bought-") + tab, 6);
        if (program.shows("OK")) program.tap("OK");  // there were keys too
        program.waitForDialog<ShopDialog>();
        expectBalancedBooks();
    }
    // The start of 50,000 plus the pack of 1,300,000.
    EXPECT_EQ(program.server.player().coins, 50'000 + 1'300'000);
    // A start of 25 chips, then 25 and 110 from the two purchases.
    EXPECT_EQ(program.server.player().gems, 25 + 25 + 110);
    program.tap("TabPageKeys_TAB");
    program.tap("$4.99");
    confirmInStore();
    program.run(5);
    program.shoot("shop-keys-bought");
    program.tap("OK");
    program.waitForDialog<ShopDialog>();
    expectBalancedBooks();

    program.tap("TabPageExtras_TAB");
    // Trades keys gained above for 10,000 coins, so this part relies on the purchases before it.
    program.tap("Keys");
    program.run(1);
    program.shoot("shop-trade-in");
    program.tap("ButtonIDs_BUY_KEYS_BUTTON");
    program.waitFor("10,000 coins");
    program.run(1);
    program.shoot("shop-traded-in");
    program.tap("OK");
    program.waitForDialog<ShopDialog>();
    expectBalancedBooks();
}

TEST_F(ShopTest, WhatIsBoughtAfterAnotherDeviceHasLoggedInIsPaidByTheRestart) {
    program.launch();
    openShop();
    // Opening a second session for the same player on the server stands for a login elsewhere. The
    // session of the running game is then out of date, and its next request is turned down.
    program.server.with([](server::Game& game) {
        server::Player player = game.players.latest().value();
        game.players.openSession(player);
    });
    // Announced before the purchase, because the refusal is reported as an error.
    program.expectError("HttpManager");
    program.tap("$4.99");
    confirmInStore();
    program.waitFor("There's another * session active elsewhere.*");
    program.tap("Ok");
    program.waitUntilLoaded();
    // The store has taken the money although the server refused the report. After the restart the
    // purchase is credited: 50,000 and 275,000 make 325,000.
    expectBalancedBooks();
    EXPECT_EQ(program.server.player().coins, 50'000 + 275'000);
}

TEST_F(ShopTest, TheFreeBoxFillsUpEveryHour) {
    program.launch();
    openShop();
    program.strip("shop-free-box-ready", 5);
    program.tap("FreeBox");
    program.waitForDialog<ChestOpenDialog>();
    program.strip("shop-free-box", 4);
    // Taps the middle of the screen until the box is done, so the test does not depend on how many
    // steps the opening has.
    while (program.dialog<ChestOpenDialog>()) {
        program.tapAt({Core::screenWidth / 2, Core::screenHeight / 2});
        program.run(1);
    }
    expectBalancedBooks();
    program.shoot("shop-free-box-waits");
    // The box held 2,500 coins on top of the starting 50,000.
    EXPECT_EQ(program.server.player().coins, 52'500);
    program.tap("*ShopDialog-CLOSE");
    program.waitForNoDialog();
    program.shoot("shop-free-box-lobby");
}

TEST_F(ShopTest, WhoCannotBetIsLedToTheCoins) {
    // Three coins are too few for a bet, so SPIN opens the shop instead of turning the reels.
    program.server.changePlayer([](server::Player& player) { player.coins = 3; });
    program.open();
    program.shoot("shop-machine");
    program.tap("SPIN");
    program.waitForDialog<ShopDialog>();
    program.tap("*ShopDialog-CLOSE");
    program.waitForNoDialog();
    // The shop was closed once already; the button must still open it.
    program.tap("ButtonIDs_LOBBY_HUD_BUY_BTN");
    program.waitForDialog<ShopDialog>();
}

TEST_F(ShopTest, ChipsBuyCoinsOnThePageWithoutATab) {
    program.launch();
    // This page has no tab to tap, so the test asks for it by name.
    Dialog::openShopDialog("test", ShopPages::COINS_FOR_CHIPS);
    program.waitForDialog<ShopDialog>();
    program.shoot("shop-coins-for-chips");
    program.tap("12,500");
    program.run(0.5);
    program.shoot("shop-coins-for-chips-ask");
    program.tap("*CONFIRM_BUTTON");
    program.waitForDialog<ShopDialog>();
    expectBalancedBooks();
    // 50,000 and the 12,500 just bought.
    EXPECT_EQ(program.server.player().coins, 62'500);
    // This pack costs 10 chips, and after the first purchase fewer than that are left. Confirming
    // therefore leads to an offer of chips instead of coins.
    program.tap("5,000");
    program.tap("*CONFIRM_BUTTON");
    program.waitFor("Buy Chips");
    program.run(0.5);
    program.shoot("shop-no-chips");
    program.tap("Buy Chips");
    program.waitForDialog<ShopDialog>();
    EXPECT_TRUE(program.shows("$1.99"));
}

TEST_F(ShopTest, WhatAServerDoesNotTellCostsWhatWasAsked) {
    program.launch();
    // Puts another handler in place of the usual one. It books the purchase but answers with an
    // empty object, so the game has to count with the price and coins it sent itself.
    program.server.addMessage("purchaseCoinsWithGems", [](server::Player& player, const Value& message) {
        player.gems.spend(static_cast<int>(message["numGems"].whole()));
        player.coins.add(message["expectedCoins"].whole());
        return Value::object({});
    });
    Dialog::openShopDialog("test", "");
    program.waitForDialog<ShopDialog>();
    EXPECT_TRUE(program.shows("TabPageGems")) << "the page of who names none";
    // Switches the open dialog to the page without a tab, as no tap could lead there.
    program.dialog<ShopDialog>()->activatePage(ShopPages::COINS_FOR_CHIPS);
    program.tap("5,000");
    program.tap("*CONFIRM_BUTTON");
    program.waitForDialog<ShopDialog>();
    expectBalancedBooks();
    // 25 chips at the start less the 10 that were asked.
    EXPECT_EQ(program.server.player().gems, 15);
}

TEST_F(ShopTest, ASaleMayPromiseAMachine) {
    // Has to be set before launch, as the game takes up the sale while it loads.
    program.server.configure("psale", R"({"id": 7, "vipMachineId": 4})");
    program.launch();
    program.tap("Tile_beach");
    program.waitFor("Purchase now to unlock");
    openShop();
    // A purchase made during the sale opens the promised machine. The same tile that named the
    // condition above then leads to the reels, with no restart between.
    program.tap("$1.99");
    confirmInStore();
    program.run(3);
    program.tap("*ShopDialog-CLOSE");
    program.waitForNoDialog();
    program.tap("Tile_beach");
    program.waitFor("SPIN");
}

TEST_F(ShopTest, WhatATileSaysArrivesAlsoAfterTheSale) {
    program.server.setSurprises({server::Surprise::SALES});
    program.launch();
    program.end();
    // The days pass between two runs, so the sale is found at the second launch.
    program.server.passTime(std::chrono::days(server::economy::SALE_EVERY_DAYS));
    program.launch();
    program.tap("*CLOSE*");  // the sale's poster
    program.waitForNoDialog();
    openShop();
    // Thirty hours go by with the shop open. The sale is over by then, but the tiles still show
    // its 200,000.
    program.passTime(std::chrono::hours(30));
    program.run(1);
    // The first round buys from the old tile and must get the 200,000 it promised. The shop is
    // then closed and opened, which renews the tiles, and the same price buys 100,000.
    for (const auto& [coins, isSale] : {std::pair{200'000, true}, {100'000, false}}) {
        EXPECT_EQ(program.shows("200,000"), isSale);
        const std::int64_t before = program.server.player().coins;
        program.tap("$1.99");
        confirmInStore();
        program.waitForDialog<ShopDialog>();
        expectBalancedBooks();
        EXPECT_EQ(program.server.player().coins, before + coins);
        program.tap("*ShopDialog-CLOSE");
        program.waitForNoDialog();
        openShop();
    }
}

TEST_F(ShopTest, KeysAreNotSoldWhereTheyOpenNothing) {
    program.language = "fr_FR";
    // High enough that each game is open by level.
    program.setLevel(100);
    program.launch(support::TABLET);
    openShop();
    program.tap("TabPageKeys_TAB");
    EXPECT_TRUE(program.shows("All games are open!"));
    EXPECT_FALSE(program.shows("ShopTile_0"));
    program.shoot("shop-keys-done");
}

TEST_F(ShopTest, KeysAreSoldUntilTheLastGameIsOpenAndAgainOnceANewOneComes) {
    // Opens the shop, looks, and closes it again, so it can be called repeatedly from the lobby.
    // Goods and notice exclude each other: exactly one of them has to show.
    const auto sellsKeys = [this] {
        openShop();
        program.tap("TabPageKeys_TAB");
        const bool sells = program.shows("ShopTile_0");
        EXPECT_NE(program.shows("All games are open!"), sells);
        program.back();
        program.waitForNoDialog();
        return sells;
    };
    // With machines 1 to MOON_MASQUERADE open, CRAB_COVE, locked below, is the last one that a key
    // can open.
    for (int machineId = 1; machineId <= program.MOON_MASQUERADE; ++machineId) program.unlock(machineId);
    lock(program.CRAB_COVE, 100);
    program.server.changePlayer([](server::Player& player) { player.keys = 1; });
    program.launch();
    EXPECT_TRUE(sellsKeys());
    // The tap spends the player's single key on the machine, after which nothing is left to open.
    program.tap("Tile_" + program.entryOf(program.CRAB_COVE)->getIdName());
    program.run(5);
    EXPECT_FALSE(sellsKeys());

    lock(program.VOLCANO_VALLEY, 100);
    // The new lock was set on the server while the game ran, so the game has to load again to know
    // of it.
    Core::app->restart();
    program.waitUntilLoaded();
    EXPECT_TRUE(sellsKeys());
}

TEST_F(ShopTest, KeysAreNoLongerSoldOnceALevelOpensTheLastGameBehindTheShop) {
    for (int machineId = 1; machineId <= program.MOON_MASQUERADE; ++machineId) program.unlock(machineId);
    lock(program.CRAB_COVE, 10);
    program.server.changePlayer([](server::Player& player) {
        // One point short of the next level, so a single spin lifts the player to 10, where the
        // machine locked above opens.
        player.level = 9;
        player.xp = server::economy::Level::at(9).span - 1;
    });
    program.open();
    program.allowError(".net::");
    program.server.faults().add({.name = "spin", .count = -1});  // the reply comes once the page is open
    program.spin(program.LOSS);
    // The shop is opened while the spin still waits for its reply, so the keys are on offer at
    // first.
    program.tap("BUY");
    program.tap("TabPageKeys_TAB");
    EXPECT_TRUE(program.shows("ShopTile_0"));
    // From here the spin gets through. The reply brings the new level, and the open page has to
    // change on its own.
    program.server.faults().clear();
    program.waitFor("All games are open!");
    EXPECT_FALSE(program.shows("ShopTile_0"));
}

TEST_F(ShopTest, FitsAWindowThatGetsNarrower) {
    program.launch();
    openShop();
    // Resized with the shop open; the taps below show that tab and close button can still be
    // reached.
    program.stage->resize(support::TABLET.width, support::TABLET.height);
    program.run(0.5);
    program.shoot("shop-narrowed");
    program.tap("TabPageKeys_TAB");
    program.tap("*ShopDialog-CLOSE");
    program.waitForNoDialog();
}

TEST_F(ShopTest, ChipsBuyPrizes) {
    program.launch();
    openShop();
    program.tap("TabPageStickers_TAB");
    program.tap("Pair of Dice");
    program.run(1);
    program.shoot("shop-prize");
    const std::int64_t gems = program.server.player().gems;
    // The price is read from the button's label, so the test holds whatever the prize costs.
    const std::int64_t price = base::number::toInt64(base::number::fromText(program.textOf("*BUY_SINGLE*")));
    program.tap("*BUY_SINGLE*");
    program.run(0.3);
    // A second tap at the same spot 0.3 seconds after the first. Only one price may be taken for
    // the two.
    program.tapAt(program.boundsOf("*BUY_SINGLE*").middle());
    program.run(2);
    EXPECT_EQ(program.server.player().gems, gems - price) << "a double click buys one";
    program.shoot("shop-prize-bought");
    // The button for several goes once a single prize is left. Buying one at a time until then
    // leads to the last one, whose sale must turn the page to SOLD OUT.
    while (program.shows("*BUY_SEVERAL*")) {
        program.tap("*BUY_SINGLE*");
        program.run(1);
    }
    program.shoot("shop-prize-last");
    program.tap("*BUY_SINGLE*");
    program.waitFor("SOLD OUT");
    expectBalancedBooks();
}

}  // namespace
