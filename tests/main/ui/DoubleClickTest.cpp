/*
 * Plays a player who taps everything twice, and checks that the second tap neither answers,
 * closes, buys nor spins what the first has brought up. Player data and surprises are set on the
 * server before the program starts, by launch() into the lobby or by open() at a machine.
 * clickTwice() finds its target by name, while tests that need exact timing keep a point and tap
 * it themselves. Where money could be lost, the holdings noted beforehand are compared with those
 * afterwards.
 */
#include "debug/gallery/DialogGallery.h"
#include "main/app/settings/LocalSettings.h"
#include "main/chests/models/ChestSettingsModel.h"
#include "main/ui/dialogs/gdpr/GDPRDialog.h"
#include "main/ui/dialogs/invite/AskForPrizesConfirmDialog.h"
#include "server/features/Boxes.h"
#include "support/MachineVisit.h"
#include "support/StoreSheet.h"

namespace {

// Many people click everything twice. The second click must not hit what the first has opened, or what lay beneath.
class DoubleClickTest : public testing::Test, public support::MachineVisit {
protected:
    // The spin count is compared with zero and not with an earlier value, so this fits only tests
    // in which nothing has spun yet.
    void expectNothingPaid(const std::string& before) {
        EXPECT_EQ(support::holdingsInGame(), before);
        EXPECT_EQ(Core::spinCount, 0);
    }
};

// Every step of a way is clicked twice, so the second click of the last step falls on the question
// just opened. Had it answered, the question would be gone and its answer button no longer shown.
TEST_F(DoubleClickTest, DoesNotAnswerTheQuestionThatItOpens) {
    const struct {
        std::vector<const char*> way;
        const char* answer;
    } questions[] = {
        {{"*SETTINGS_B*", "Delete Account"}, "Delete My Account"},
        {{"*LOBBY_HUD_BUY_BTN*", "TabPageChests_TAB", "Lucky Box"}, "*CHEST_CONFIRMATION*"},
        {{"*LOBBY_HUD_BUY_BTN*", "TabPageExtras_TAB", "Keys"}, "*BUY_KEYS_BUTTON"},
    };
    server.changePlayer([](server::Player& player) { player.gems = player.keys = 40; });
    launch();
    for (const auto& [way, answer] : questions) {
        for (const char* step : way) clickTwice(step);
        EXPECT_TRUE(shows(answer)) << answer;
        // A way can leave several dialogs stacked, so they are closed one after another until the
        // next way can begin in the bare lobby.
        while (dialog()) {
            dialog()->close();
            run(1);
        }
    }
}

TEST_F(DoubleClickTest, FollowsNoLinkOfThePageThatItOpens) {
    launch();
    tap("*SETTINGS_B*");
    clickTwice("SettingsPrivacyButton");  // where the way back is then
    EXPECT_TRUE(dialog<client::ui::dialogs::gdpr::GDPRDialog>());
}

TEST_F(DoubleClickTest, HitsNothingBelowWhatItCloses) {
    const struct {
        const char* dialog;
        const char* button;
    } ways[] = {
        {"AlertDialog", "Button text"}, {"RateAppDirectFlowDialog", "LATER"},
        {"UpdateDialog", "Later"},      {"ErrorDialog", "Continue"},
        {"ShopDialog", "*CLOSE"},       {"SettingsDialog", "*CLOSE"},
        {"SalesDialog", "*CLOSE*"},
    };
    server.changePlayer([](server::Player& player) { player.keys = 10; });
    launch();
    const std::string before = support::holdingsInGame();
    // The lobby has to come first: enter() goes to the machine and nothing leads back.
    for (const bool isAtMachine : {false, true}) {
        if (isAtMachine) enter();
        for (const auto& [dialog, button] : ways) {
            SCOPED_TRACE(dialog);
            debug::gallery::DialogGallery::open(dialog);
            waitForDialog<DisplayDialog>();
            run(1);  // posters come one by one
            // The dialog may have others with it, so the count is relative: of three open, two
            // must remain. One left would mean that the second click had closed another as well.
            const int others = Core::dialogEngine->getDialogCount() - 1;
            clickTwice(button);
            EXPECT_EQ(Core::dialogEngine->getDialogCount(), others);
            Core::dialogEngine->clearAll();
            // A click that fell through to a tile or to the way home would have changed this.
            EXPECT_EQ(Core::app->isMachineOpen(), isAtMachine);
            expectNothingPaid(before);
        }
    }
}

// The store's sheet is refused twice, 0.2 seconds apart. The shop alone may remain, so any dialog
// that the second no brings up would make the count 2.
TEST_F(DoubleClickTest, OnTheStoresNoAsksForNoOtherPack) {
    launch();
    tap("*LOBBY_HUD_BUY_BTN*");
    tap("$1.99");
    support::StoreSheet::answer(*this, false);
    run(0.2);
    support::StoreSheet::answer(false);
    run(1);
    EXPECT_FALSE(support::StoreSheet::isOpen());
    EXPECT_EQ(Core::dialogEngine->getDialogCount(), 1);
}

// The first click starts the unlock, which puts "Open Now" where the second click lands. If that
// counted, a dialog would come up.
TEST_F(DoubleClickTest, StartsAnUnlockAndAsksForNoChips) {
    server.changePlayer([](server::Player& player) {
        player.record<server::features::Boxes>().tray[0] = {.type = "gold", .seconds = 3600, .loot = {.coins = 1000}};
    });
    launch();
    tap("*LOBBY_HUD_CHESTS_BTN");
    clickTwice("PrizeBox_0");
    EXPECT_TRUE(shows("Open Now"));
    EXPECT_FALSE(dialog());
}

// Two flips cancel each other out, so a second click that counted would leave the old value. That
// is why the value is checked after each pair of clicks and not only at the end.
TEST_F(DoubleClickTest, FlipsASwitchOnce) {
    launch();
    tap("*SETTINGS_B*");
    const auto hasEffects = [] { return client::app::settings::LocalSettings::sfxCookie->get().toBool(); };
    clickTwice("SettingsSfxToggle");
    EXPECT_FALSE(hasEffects());
    clickTwice("SettingsSfxToggle");
    EXPECT_TRUE(hasEffects());
    back();
    waitForNoDialog();

    debug::gallery::DialogGallery::open("AskForPrizesConfirmDialog");
    for (const char* step : {"AutoConfirm", "Pay and Send"}) clickTwice(step);
    EXPECT_FALSE(client::ui::dialogs::invite::AskForPrizesConfirmDialog::needsConfirmation());

    tap("*LOBBY_HUD_CHESTS_BTN");
    clickTwice("PrizeEventsToggle");
    EXPECT_FALSE(Core::injector->getInstance<client::chests::models::ChestSettingsModel>().eventsEnabled);
}

TEST_F(DoubleClickTest, OpensTheTrayAndClosesItAndHitsNothingBelow) {
    server.changePlayer([](server::Player& player) { player.keys = 40; });
    launch();
    const std::string before = support::holdingsInGame();
    for (const bool isAtMachine : {false, true}) {
        if (isAtMachine) enter();
        const char* const button = isAtMachine ? "BOXES" : "*LOBBY_HUD_CHESTS_BTN";
        // The tray is closed once by its own button and once by the button that opened it. Each
        // round must end with a closed tray, because the next begins by opening it.
        for (const char* end : {"PrizeBoxTray-CLOSE", button}) {
            clickTwice(button);
            EXPECT_TRUE(shows("PrizeBoxTray"));
            clickTwice(end);
            EXPECT_FALSE(shows("PrizeBoxTray")) << end;
        }
        EXPECT_EQ(Core::app->isMachineOpen(), isAtMachine);
        expectNothingPaid(before);
    }
}

TEST_F(DoubleClickTest, OpensTheBubbleOfTheBalanceAndClosesIt) {
    launch();
    clickTwice("BalanceXpPanel");
    EXPECT_TRUE(shows("*XP required*"));
    clickTwice("BalanceXpPanel");
    EXPECT_FALSE(shows("*XP required*"));
}

TEST_F(DoubleClickTest, ExplainsTheMeterOfTheJackpot) {
    server.setSurprises({server::Surprise::JACKPOTS});
    setLevel(30);
    open();
    tapReels();  // which closes the bets
    // The first pair of clicks must leave the explanation open and the second pair must leave it
    // closed, so each pair counts as one click.
    for (const bool isExplained : {true, false}) {
        clickTwice("jpMeter");
        EXPECT_EQ(shows("The jackpot meter fills up*"), isExplained);
    }
}

// With just two pages, two steps forward lead from 1/2 back to 1/2. A second click that counted
// would therefore show as a page that has not changed.
TEST_F(DoubleClickTest, TurnsToTheOtherOfTwoPages) {
    launch();
    tap("*LOBBY_HUD_NEWS_BTN");
    waitFor("1/2");
    for (const char* page : {"2/2", "1/2"}) {
        clickTwice("*NAVIGATOR_NEXT_BUTTON");
        EXPECT_TRUE(shows(page));
    }
}

// In the first lesson no bets lie over the reels.
TEST_F(DoubleClickTest, OnATileSpinsNothingAndSpinAnswersAtOnce) {
    server.setSurprises({server::Surprise::TUTORIAL});
    launch();
    waitUntil([this] { return canTap("Tile_floral"); }, "the tile");
    const std::string before = support::holdingsInGame();
    // The place is kept because the tile cannot be looked up any more once the machine has
    // replaced the lobby.
    const Point tile = boundsOf("Tile_floral").middle();
    while (!MachineBase::open()) {
        tapAt(tile);
        run(0.1);
    }
    // The loop ends as soon as the machine is open, so this tap comes about 0.1 seconds after the
    // last one on the tile and falls on the new screen. It must be swallowed, yet the tap on SPIN
    // right after it, at another place, must count.
    tapAt(tile);
    run(0.1);
    expectNothingPaid(before);
    tapAt(boundsOf("SPIN").middle());
    run(0.1);
    EXPECT_EQ(Core::spinCount, 1);
}

TEST_F(DoubleClickTest, OnSpinStopsTheReels) {
    open();
    tapReels();  // which closes the bets
    comeToRest();
    const Point place = boundsOf("MainMachineButton").middle();
    const auto framesOfSpin = [&](bool stops) {
        // Both spins are forced to lose, so that a win does not make one of them longer and spoil
        // the comparison.
        server.forceSpin(LOSS);
        tapAt(place);
        run(0.1);
        if (stops) tapAt(place);
        const int frames = framesUntilReelsStand();
        // The reels must rest before the next round, or its first tap would stop a spin instead of
        // starting one.
        comeToRest();
        return frames;
    };
    const int patient = framesOfSpin(false);
    // If the patient spin takes 120 frames, the stopped one may take 99 at most.
    EXPECT_LT(framesOfSpin(true), patient - 20);
}

// Only one tap is made here, as soon as the lobby shows. The guard against second clicks must not
// swallow it, though the way home was tapped shortly before.
TEST_F(DoubleClickTest, ComingHomeHoldsNobodyUp) {
    open();
    tap("*LOBBY_BTN*");
    waitUntil([this] { return !Core::app->isMachineOpen() && shows("Tile_floral"); }, "the lobby");
    tapAt(boundsOf("Tile_floral").middle());
    EXPECT_TRUE(Core::app->isMachineOpen());
}

// Choosing a bet closes the choice, so the second click falls on what lay beneath and could start
// a spin at the new bet.
TEST_F(DoubleClickTest, ChoosesABetAndSpinsNothing) {
    open();
    const std::string before = support::holdingsInGame();
    clickTwice("Bet_300");
    EXPECT_EQ(textOf("Bet"), "300");
    expectNothingPaid(before);
    clickTwice("BetHitZone");
    EXPECT_TRUE(shows("BetSelectorPopout"));
    clickTwice("Bet_30000");  // it is locked, and the grid closes all the same
    EXPECT_FALSE(shows("BetSelectorPopout"));
    expectNothingPaid(before);
}

}  // namespace
