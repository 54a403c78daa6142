/*
 * Plays through the staff menu and its debugger commands against a test server: who may open it,
 * what its pages change, and which dialogs it brings up. Most tests begin with openMenu(), then
 * press entries by their labels or send commands through run(). Effects are read from console
 * registers, from the game's models and from the server's own player, so a change made on one side
 * only is noticed. Frames pass only when a test runs the program, which decides what can be
 * checked at once and what has to wait.
 */
#include <gtest/gtest.h>

#include "base/Json.h"
#include "debug/Console.h"
#include "debug/gallery/DialogGallery.h"
#include "debug/profiles/Profile.h"
#include "machine/theme/TestSpins.h"
#include "main/app/RtAppMain.h"
#include "main/appnews/AppNewsDialog.h"
#include "main/data/PlayerData.h"
#include "main/data/UserData.h"
#include "main/quests/helpers/QuestStickerHelper.h"
#include "main/quests/models/QuestsModel.h"
#include "main/ui/dialogs/CHDialogEngine.h"
#include "main/ui/dialogs/debug/CharacterTestDialog.h"
#include "main/ui/dialogs/debug/DebugInfoDialog.h"
#include "main/ui/dialogs/debug/NumericStepperDialog.h"
#include "main/ui/dialogs/debug/SEODialog.h"
#include "main/ui/dialogs/debug/StaffDialogs.h"
#include "main/ui/dialogs/displaytracking/DisplayTrackingDialog.h"
#include "server/Game.h"
#include "support/Holdings.h"
#include "support/StaffMenu.h"
#include "support/StoreSheet.h"
#include "zel/data/Cookie.h"
#include "zel/debug/Debugger.h"

namespace {

using debug::Console;
using platform::window::PointerEvent;
namespace samples = client::ui::dialogs::debug;

class StaffToolsTest : public testing::Test {
protected:
    // Staff rights are given before the launch, so that the menu can open in the first session.
    // Without a profile the menu stays on the page it opens with.
    void openMenu(const std::string& profile = {}) {
        program.server.setStaff(true);
        program.launch();
        menu.toggle();
        if (!profile.empty()) menu.choose("Profile", profile);
    }

    // Steps no frames itself. What a command works out on the spot can be read right after it,
    // while a reply from the server needs program.run().
    static void run(const std::string& command) {
        base::Gate::enter([&] { zel::debug::Debugger::instance().runCommand(command); });
    }

    support::Program program;
    support::StaffMenu menu{program};
};

TEST_F(StaffToolsTest, OnlyTheServerMakesStaff) {
    program.launch();
    menu.toggle();
    // For other players the toggle does not even create the view, so the pointer is still null.
    EXPECT_EQ(Core::debugView, nullptr);

    program.server.setStaff(true);
    // Coming back is enough to bring the new rights; no fresh launch is needed.
    program.comeBack();
    menu.toggle();
    menu.choose("Profile", "Set Coins");

    // The menu stays for the next player, but moves none of his coins.
    program.server.setStaff(false);
    Core::app->restart();
    // Sent straight after the restart, before loading is through, so that a command given this
    // early is covered as well as the button pressed later.
    run("high()");
    program.waitUntilLoaded();
    const std::int64_t coins = program.server.player().coins;
    EXPECT_NE(coins, 999999);
    // The press below is meant to be refused, so the server's error is announced beforehand.
    program.allowError("MSG_NOT_STAFF");
    menu.press("0 coins");
    program.run(1);
    EXPECT_EQ(program.server.player().coins, coins);
}

TEST_F(StaffToolsTest, TwoFingersOpenAndCloseTheMenu) {
    openMenu();
    // The menu is open already, so the first touch with two fingers closes it and the second opens
    // it again.
    for (const bool isOpen : {false, true}) {
        for (const auto kind : {PointerEvent::DOWN, PointerEvent::UP}) {
            // Both fingers go down before either is lifted, at x = 640 and 660, which makes them
            // one gesture and not two taps.
            for (const int finger : {2, 3}) program.stage->sendPointer({kind, {600.0 + 20 * finger, 200}, finger});
        }
        program.run(1);
        EXPECT_EQ(menu.isOpen(), isOpen);
    }
}

TEST_F(StaffToolsTest, EveryProfileShowsItsGroups) {
    openMenu();
    EXPECT_TRUE(menu.shows("Bonus"));
    support::ContactSheet sheet("staff-profiles");
    // Goes through the registered layouts, so a new profile is covered without a change here.
    for (const auto& layout : debug::profiles::Profile::layouts()) {
        Console::set("debug_profile", layout.name);
        EXPECT_TRUE(menu.shows("Profile") || menu.shows("Advanced Tests")) << layout.name;
        sheet.add(program.look(), layout.name);
    }
}

TEST_F(StaffToolsTest, BalancesAreSetHereAndOnTheServer) {
    openMenu("Set Coins");
    const PlayerData& player = Core::userData->getPlayerData();
    // Each amount builds on the one before: 999999 and 1000 make 1000999, then 0, then 10. Taking
    // 1000 from 10 must end at 0 and not at -990, so the order of the rows counts.
    for (const auto& [button, coins] : {std::pair{"999999 coins", 999999},
                                        {"+1000 coins", 1000999},
                                        {"0 coins", 0},
                                        {"+10 coins", 10},
                                        {"-1000 coins", 0}}) {
        menu.press(button);
        program.run(0.2);
        EXPECT_EQ(player.getCoins()->get(), coins) << button;
        EXPECT_EQ(program.server.player().coins, coins) << button;
    }

    menu.choose("Profile", "Set Gems");
    menu.press("999999 chips");
    menu.choose("Profile", "Set Keys");
    menu.choose("Profile", "Spin");
    // They still act on keys, the balance chosen last, although the page has changed to Spin. Sent
    // without a frame between them they must add up to 0 + 10 + 10 = 20; if each started from the
    // last balance the server confirmed, the second ten would be lost.
    for (const char* command : {"zero()", "ten()", "ten()"}) run(command);  // before any reply
    program.run(1);
    EXPECT_EQ(program.server.player().gems, 999999);
    EXPECT_EQ(program.server.player().keys, 20);
    EXPECT_EQ(player.keysCollected()->get(), 20);
}

TEST_F(StaffToolsTest, CardsStickersAndBoxesComeToOrder) {
    program.server.setSurprises({server::Surprise::CARDS, server::Surprise::BOXES});
    openMenu("Cards(Quests)System");
    const auto pressAndRestart = [this](const char* system, const char* button) {
        menu.choose("Select Sub System", system);
        EXPECT_TRUE(menu.shows(system));
        menu.press(button);
        // Asked at once, waitUntilLoaded() could still find the old session loaded and return too
        // early.
        program.run(3);  // until it has started anew
        program.waitUntilLoaded();
    };
    // Both models are fetched once and read after several restarts, so the injector has to keep
    // the same objects throughout.
    const auto& cards = Core::injector->getInstance<client::quests::models::QuestsModel>().quests;
    const auto& boxes = Core::injector->getInstance<ChestsModel>();

    pressAndRestart("StickerPrizes (Stickers)", "giveAndApplyStickersForActiveQuests");
    for (const Quest& card : cards) {
        EXPECT_FALSE(card->isComplete());
        EXPECT_TRUE(QuestStickerHelper::allStickersCanBeApplied(
            *card, Core::injector->getInstance<ShopModel>().availableStickers));
    }
    pressAndRestart("StickerPrizes (Stickers)", "clearStickerInventory");
    EXPECT_EQ(support::stickersInGame(), 0);
    pressAndRestart("Prizes Boxes (Chests)", "fillChestTray");
    EXPECT_TRUE(boxes.isTrayFull);
    pressAndRestart("Prizes Boxes (Chests)", "setChestBakeTimesToPast");
    program.waitUntil([&] { return boxes.notificationOpenActive; }, "a box that can be opened");
    menu.press("Show Prizebox 'Start' Notification");
    program.run(1.5);  // the tray looks at its boxes once a second
    EXPECT_TRUE(program.shows("Start"));
    menu.choose("Select Sub System", "Cards (Quests)");
    menu.press("Show Card Completable 'Quest' Notification");
    program.run(0.2);
    program.shoot("staff-cards");
}

TEST_F(StaffToolsTest, ControlsReachTheirRegistersAndCommands) {
    openMenu();
    menu.choose("Speed", "x2");
    EXPECT_EQ(Console::get("main_speed").number(), 2);
    // This speed lasts only while the finger is down: 1/20 is 0.05, and letting go returns to 1,
    // not to the 2 chosen before.
    program.fingerDown(menu.placeOf("x1/20"));
    EXPECT_EQ(Console::get("main_speed").number(), 0.05);
    program.fingerUp();
    EXPECT_EQ(Console::get("main_speed").number(), 1);

    menu.choose("Profile", "Network");
    menu.choose("Source", "Wifi");
    EXPECT_TRUE(menu.shows("wifi"));
    menu.choose("Source", "Auto");
    EXPECT_FALSE(menu.shows("wifi"));
    for (const char* button : {"Delayed Texture Destroy", "Test", "updateudata"}) menu.press(button);

    // An assignment, a function call and a property in one command; the result lands in the
    // register named on the left.
    run("answer=fcntest(6,7)+Core.screenWidth");
    EXPECT_EQ(Console::get("answer").number(), 842);
    run("toggleFps()");
    program.run(1.5);
    program.shoot("staff-network");
    run("toggleFps()");
    // With the frame counter switched off again, the menu's own display must be back at the front
    // of the overlays.
    EXPECT_EQ(program.stage->overlays().front(), Core::debugView->getDisplay());
}

TEST_F(StaffToolsTest, ALocalNoticeOpensTheGameWithWhatItHolds) {
    openMenu("Network");
    std::vector<std::string> opened;
    program.stage->signalInvoke.add(program.main.get(), [&](const std::string& reason, const auto& arguments) {
        opened = {reason, arguments.front()};
    });
    // The notice left alone comes first. As nothing ever empties the record, the other order would
    // make the check for the ignored notice fail.
    for (const bool isTouched : {false, true}) {
        menu.press("Local notif");
        program.shoot("staff-notice", support::Program::Checks::NONE);
        support::StoreSheet::answer(program, isTouched);
        program.run(0.1);
        EXPECT_EQ(!opened.empty(), isTouched);
    }
    EXPECT_EQ(opened, (std::vector<std::string>{"openUrl", R"({"contentTitle":"title","type":"notification"})"}));
}

TEST_F(StaffToolsTest, ALockedMachineOpensForStaff) {
    program.server.with([](server::Game& game) {
        // Copies, not references: they have to outlive the catalogue, which is replaced by an
        // empty one below before they are added to it.
        auto locked = game.catalogue.at(12);
        // Keys and level are both set to 99, beyond what the new player has, so the first tap on
        // the tile asks for keys.
        locked.keys = locked.unlockLevel = 99;
        auto later = game.catalogue.at(15);
        later.release = std::numeric_limits<std::int32_t>::max();
        game.catalogue = server::Catalogue("");
        game.catalogue.add(locked);
        game.catalogue.add(later);
    });
    openMenu();
    program.tap("Tile_floral");
    program.waitFor("You need keys*");
    // This lifts the lock by keys but not the release date: the second machine still reports that
    // it is coming, while the first one opens.
    menu.press("Unlock All ");
    menu.toggle();
    program.tap("Tile_pirates");
    program.waitFor("This machine is coming soon!");
    program.tap("Tile_floral");
    program.waitFor("SPIN");
}

TEST_F(StaffToolsTest, ADeviceThatHasForgottenStartsAfresh) {
    openMenu("Advanced");
    Core::cookie->getData("mark")->set(true);
    menu.choose("Clear", "cookie");
    menu.choose("Clear", "cache");
    // The mark is sought in the whole written-out cookie, so it would be found under any key.
    EXPECT_EQ(Core::cookie->getAll().find("mark"), std::string::npos);
    menu.press("Restart");
    // Checked before a single frame has passed: the press itself has to drop the preloaded state.
    EXPECT_FALSE(Core::app->isPreloaded());
    program.waitUntilLoaded();
}

TEST_F(StaffToolsTest, TheGalleryOpensStepsAndRemembers) {
    openMenu("Debug Dialogs");
    menu.press("Open");
    program.waitFor("Alert text");
    menu.press("Close");
    program.waitForNoDialog();

    // A list is addressed by the entry it shows, which is still AlertDialog here.
    menu.choose("AlertDialog", "TextStyleTestTitleDialog");
    menu.press("Open");
    // One gallery row can hold several steps. Opening it shows the first, and each Next brings the
    // same texts in another size, from large to small.
    for (const char* size : {"LARGE", "MEDIUM", "SMALL"}) {
        program.run(1);
        menu.press("Next");
        program.waitFor("StyleContextTypes_UI_" + std::string(size) + " BODY_TEXT_1");
    }
    // Going back leaves the row altogether and opens the one before it, whatever step was reached.
    run("prevDialog()");
    program.waitForDialog<client::appnews::AppNewsDialog>();
    run("prevDialog()");
    program.waitForDialog<samples::SEODialog>();

    menu.choose("Profile", "Lobby Dialogs");
    menu.press("SEODialog");
    // Read before the keys, so that the check measures how far two Downs and one Up move the list
    // together: 240, give or take 1.
    const double top = menu.placeOf("ErrorDialog").y;
    program.key("Down");
    program.key("Down");
    program.key("Up");
    EXPECT_NEAR(menu.placeOf("ErrorDialog").y - top, 240, 1);
    program.shoot("staff-gallery", support::Program::Checks::NONE);
    menu.toggle();

    run("testDialog('FaqDialog')");  // the last
    program.run(1);
    // Drops the dialog without closing it, so that the next command meets an empty screen and has
    // only the end of the gallery to report.
    Core::dialogEngine->clearAll();
    run("nextDialog()");
    program.tap("Button text");
    program.waitFor("All dialogs have been viewed.");
}

TEST_F(StaffToolsTest, NextWorksOffARowsStepsFromTheLast) {
    openMenu("Lobby Dialogs");
    std::string steps;
    // The last step runs at once and the rest wait for Next. The string records the order: "2"
    // after this call, "21" after the press.
    debug::gallery::DialogGallery::runInTurn({[&] { steps += "1"; }, [&] { steps += "2"; }});
    EXPECT_EQ(steps, "2");
    menu.press("Next");
    EXPECT_EQ(steps, "21");
    EXPECT_TRUE(menu.shows("AlertDialog"));
}

TEST_F(StaffToolsTest, AThemesTestSpinsFollowEachOther) {
    openMenu();
    // One entry forces two results in turn; the other forces none and only adds a requirement.
    TestSpins tests("theme_test", {{"walk", "Walk", {"[[1]]", "[[2]]"}}, {"rich", "Rich", {}, R"({"p": 60})"}});
    // Builds a fresh spin request, lets the chosen test fill it in, and writes the requirements
    // followed by the forced result. An untouched request reads {}null, since a missing result is
    // written as null.
    const auto request = [&] {
        Value made = Value::object({{"requirements", Value::object()}});
        tests.apply(made);
        return base::json::write(made["requirements"]) + base::json::write(made["forcedSpinResult"]);
    };
    EXPECT_EQ(request(), "{}null");

    menu.press("Adv");
    menu.press("Machine Spin Adv");
    menu.choose("Test", "Walk");
    program.shoot("staff-theme-page");
    // The third request is back at the first result: the list starts over when it is used up.
    for (const char* expected : {"{}[[1]]", "{}[[2]]", "{}[[1]]"}) EXPECT_EQ(request(), expected);
    run("theme_test='rich'");
    EXPECT_EQ(request(), R"({"p":60}null)");
    run("theme_test='walk'");
    // The last walk request gave [[1]], so going on would give [[2]]. Choosing the test again
    // starts it from the beginning.
    EXPECT_EQ(request(), "{}[[1]]");
    menu.choose("Cancel All", "YES");
    EXPECT_EQ(request(), "{}null");
}

TEST_F(StaffToolsTest, TheInfoPageKeepsSecretsAndReadsNoMarkup) {
    openMenu();
    Core::config.set("asig", "secret-of-the-file");
    Core::config.set("note", "<b>bold</b>");
    // The token must stay off the page, while the name must appear with its tags as plain
    // characters.
    Core::cookie->getData("social")->set(Value::object({{"access_token", "secret,token"}, {"name", "<i>Ann</i>"}}));
    menu.press("Info");
    EXPECT_FALSE(menu.isOpen());
    // This is the text as displayed. Tags found in it were escaped; had they been taken as markup,
    // only the words between them would be left.
    const std::string page = program.waitForDialog<samples::DebugInfoDialog>()->webView().text();
    program.shoot("staff-info");

    for (const std::string& shown :
         std::vector<std::string>{"User id: " + Core::uid, "Android (fallback_sn)", "<b>bold</b>", "<i>Ann</i>"}) {
        EXPECT_NE(page.find(shown), std::string::npos) << shown;
    }
    // The one word "secret" covers the configured value and the token alike, as both begin with
    // it.
    for (const std::string& hidden : {Core::bootVars["ssig"].text(), std::string("secret")}) {
        EXPECT_EQ(page.find(hidden), std::string::npos) << hidden;
    }
}

TEST_F(StaffToolsTest, AControlClickListsWhatIsDrawnThere) {
    openMenu();
    // With the menu out of the way the click lands on the game itself.
    menu.toggle();
    // The key has to be held before the tap and let go after it, or the tap would count as an
    // ordinary one.
    program.stage->sendKey({"Left Ctrl", true, true, false});
    program.tapAt({400, 3});
    program.stage->sendKey({"Left Ctrl", false, false, false});
    program.waitForDialog<client::ui::dialogs::displaytracking::DisplayTrackingDialog>();
    EXPECT_TRUE(program.shows("Id: *"));
    EXPECT_FALSE(program.shows("Src File"));
    program.shoot("staff-inspector");
    program.back();
    program.waitForNoDialog();
}

TEST_F(StaffToolsTest, TheSampleDialogsAnswerTouches) {
    openMenu("Translations");
    menu.press(FontCore::toonishFont->getName());
    menu.toggle();
    const auto chart = program.waitForDialog<samples::CharacterTestDialog>();
    program.shoot("staff-characters");
    program.tapAt({400, 300});
    // The touch must have exchanged the grids, not laid one over the other.
    EXPECT_TRUE(program.shows("ReferenceGrid"));
    EXPECT_FALSE(program.shows("TestGrid"));
    chart->close();

    const auto stepper = Dialog::openNumericStepper("Test Message", INT32_MAX - 1);
    // Starts at 2147483646. The first step right gives 2147483647, the second wraps to
    // -2147483648, the third gives -2147483647, and the step left returns to -2147483648.
    for (const char* arrow : {"StepperRightA", "StepperRightA", "StepperRightA", "StepperLeftA"}) program.tap(arrow);
    EXPECT_EQ(program.textOf("StepperNumber"), "-2147483648");
    program.shoot("staff-stepper");
    stepper->close();

    Dialog::openTextStyleTestDialog();
    program.waitForDialog<samples::SEODialog>();
    // Four drags of 250 upwards are meant to reach the end of the text, and the pause lets the
    // scrolling settle before its last line is measured.
    for (int drags = 0; drags < 4; ++drags) program.dragAt({400, 350}, {0, -250});
    program.run(2);
    EXPECT_NEAR(program.boundsOf("WELCOME TO THE SALON*").bottom(), 390, 20) << "the end is in view";
    program.shoot("staff-long-text");
}

}  // namespace
