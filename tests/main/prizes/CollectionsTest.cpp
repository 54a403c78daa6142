/*
 * Plays the real game against a test server and checks the prize collections from the reels to the
 * paid reward. Collector puts a player into the old prize system on the server, and its fill, wish
 * and openReward set the stage: how many prizes are held, which reward comes, and the way into the
 * box. The tests then tap through the dialogs, take pictures and compare the game with the server.
 * State given to the server has to be there before the game opens, or be loaded by coming back.
 * The last two tests start without Collector and change the prize system through the settings
 * instead.
 */
#include "main/common/purchasing/managers/MultiXpManager.h"
#include "main/deepcut/views/LegacyPrizeSystemPromptInfoDialog.h"
#include "main/deepcut/views/LegacyPrizeSystemTogglePromptDialog.h"
#include "main/fb/RequestInManager.h"
#include "main/offers/OfferManager.h"
#include "main/prizes/views/CollectSymbolRewardDialog.h"
#include "main/prizes/views/CollectionPrizesBuyDialog.h"
#include "main/prizes/views/CollectionPrizesDialog.h"
#include "main/prizes/views/CollectionSunsettingDialog.h"
#include "main/prizes/views/TierCompleteDialog.h"
#include "main/settings/SettingsDialog.h"
#include "main/ui/dialogs/alert/VarDialog.h"
#include "main/ui/dialogs/error/ErrorDialog.h"
#include "main/ui/dialogs/invite/AskForPrizesDialog.h"
#include "main/ui/dialogs/invite/InviteDialogAppFriends.h"
#include "server/features/Collections.h"
#include "server/features/Friends.h"
#include "server/features/PrizeSystem.h"
#include "support/SocialPlayer.h"
#include "support/StoreSheet.h"
#include "zel/data/Cookie.h"
#include "zel/debug/Debugger.h"

// The prize collections of the old prize system, as a player meets them.
namespace {

using namespace client::prizes::views;
using client::settings::SettingsDialog;
using TogglePrompt = client::deepcut::views::LegacyPrizeSystemTogglePromptDialog;
using ToggleInfo = client::deepcut::views::LegacyPrizeSystemPromptInfoDialog;
using server::features::Collections;
using server::features::PrizeSystem;
using support::MachineVisit;
using support::StoreSheet;

// The answer to a spin that brings exactly one prize: a player who starts with none holds one
// after it, and a player with two of each symbol has a full set.
constexpr const char* PRIZE = R"({"cp": 1, "gp": 0, "fsw": 0})";

// A player of the old system with plenty of coins. The constructor prepares the server before any
// test body runs, so a test can fill its sets and open a machine straight away.
class Collector : public support::SocialPlayer {
public:
    // With the surprises emptied first, a test meets just those that it sets itself. Tests that
    // need videos or friends set them again before they open or launch.
    Collector() {
        server.setSurprises({});
        takeOldSystem();
    }

    // Sets the cohort and the coins together on the server's record. The friends' tests call it
    // once more after signing in and before they fill the sets, so that the signed-in player has
    // both.
    void takeOldSystem() {
        server.changePlayer([](server::Player& player) {
            player.record<PrizeSystem>().cohort = PrizeSystem::COLLECTIONS;
            player.coins = 100000;
        });
    }

    // Of each symbol of a machine, so many prizes; the sets of the first `collected` symbols are collected.
    void fill(int machineId, int prizes, int collected = 0, int tier = 0) {
        // The symbols come from the server's catalogue and are copied out first; the change of the
        // player then works on its own copy of the list, as the lambda captures by value.
        std::vector<int> symbols;
        server.with([&](server::Game& game) { symbols = game.catalogue.at(machineId).prizeSymbols; });
        server.changePlayer([=](server::Player& player) {
            // A symbol holds its number of prizes and the tier it has reached. A set counts as
            // collected when its symbol stands one tier above the machine: with prizes 3,
            // collected 1 and tier 0, the first symbol gets {3, 1} and the others {3, 0}. The
            // countdown runs below zero for later symbols, which does no harm.
            auto& progress = player.record<Collections>().machines[machineId];
            progress.tier = tier;
            for (int left = collected; const int symbol : symbols) {
                progress.symbols[symbol] = {prizes, tier + (left-- > 0 ? 1 : 0)};
            }
        });
    }
    // Chooses the reward of the boxes to come through a debug register. The choice stays until the
    // next wish, so one call serves several boxes. The tests that use it make the player staff
    // before they open the machine.
    void wish(const char* type) { zel::debug::Debugger::instance().setRegister("prize_reward", type); }
    // Goes from the machine to an opened box and leaves the reward on the screen, for the caller
    // to close. It needs an open machine with no dialog over it and at least one full set that is
    // not collected yet. The last three seconds let the opening play out before a test looks at
    // the text.
    void openReward() {
        tap("MachinePrizesButton");
        waitForDialog<CollectionPrizesDialog>();
        tap("COLLECT");
        waitForDialog<CollectSymbolRewardDialog>();
        tapReels();
        run(3);
    }
};

// Runs its tests once for each edition, that is, a screen shape with a language. Each test gets a
// fixture and therefore a player of its own.
struct CollectionsTest : testing::TestWithParam<support::Edition> {
    // The shape and the language are part of the name, so that editions do not overwrite each
    // other's pictures. A shape called tablet in fr_FR turns "set" into
    // "collection-tablet-fr_FR-set".
    std::string picture(const char* name) const {
        return std::string("collection-") + GetParam().shape.name + "-" + GetParam().language + "-" + name;
    }
    Collector program;
};

// Follows one set all the way: the third prize falls, the dialog opens by itself, the box is
// opened and closed, and the set is shown as collected.
TEST_P(CollectionsTest, APrizeFromTheReelsCompletesASet) {
    program.language = GetParam().language;
    // Two prizes of each symbol, so that the one from the reels makes three whichever symbol it
    // belongs to.
    program.fill(MachineVisit::FLORAL, 2);
    program.open(GetParam().shape);
    program.shoot(picture("machine"));
    program.spin(PRIZE);
    program.waitForDialog<CollectionPrizesDialog>();
    program.run(1);
    program.shoot(picture("set"));
    program.tap("COLLECT");
    program.waitForDialog<CollectSymbolRewardDialog>();
    program.strip(picture("box"), 2, 8);
    // The first tap opens the box. The same call further down closes the reward and leads back to
    // the collections.
    program.tapReels();
    program.strip(picture("opening"), 3, 8);
    program.run(1);
    program.shoot(picture("reward"));
    program.tapReels();
    program.waitForDialog<CollectionPrizesDialog>();
    program.run(1);
    program.shoot(picture("collected"));
    program.tap("*CollectionPrizesDialog-CLOSE");
    program.waitForNoDialog();
    // Game and server are compared once the machine has come to rest, so that no spin or payment
    // is still under way.
    program.comeToRest();
    program.expectBalancedBooks();
}

// Collecting the set that ends a tier brings a second box before the next tier is shown. The test
// also looks into the shop for packs and at the lobby afterwards.
TEST_P(CollectionsTest, TheLastSetOfATierBringsAGoldenBox) {
    program.language = GetParam().language;
    // The first eight symbols get {3, 1} and are done for tier 0. What remains at {3, 0} is the
    // set whose collection completes the tier.
    program.fill(MachineVisit::FLORAL, 3, 8);
    program.open(GetParam().shape);
    program.tap("MachinePrizesButton");
    program.waitForDialog<CollectionPrizesDialog>();
    program.tap("COLLECT");
    program.waitForDialog<CollectSymbolRewardDialog>();
    // Going back leaves the box without tapping it open. The set still counts as collected, for
    // the dialog of the completed tier follows.
    program.back();
    program.waitForDialog<TierCompleteDialog>();
    program.run(1);
    program.tapReels();
    program.strip(picture("tier-opening"), 2, 8);
    program.run(1);
    program.shoot(picture("tier"));
    program.tapReels();
    program.waitForDialog<CollectionPrizesDialog>();
    // The picture is of the new tier, so the change to it gets a moment to play out.
    program.run(1.5);
    program.shoot(picture("next-tier"));
    program.tap("*CollectionPrizesTitleBar_BUY*");
    program.waitForDialog<CollectionPrizesBuyDialog>();
    program.shoot(picture("packs"));
    program.back();
    program.waitForDialog<CollectionPrizesDialog>();
    program.back();
    program.waitForNoDialog();
    program.comeToRest();
    program.expectBalancedBooks();
    program.leave();
    program.strip(picture("lobby"), 8, 8);  // the tile's badges take turns
}

// The editions come from the shared list, and editionName makes the readable end of each test's
// name.
INSTANTIATE_TEST_SUITE_P(Screens, CollectionsTest, support::EDITIONS, support::editionName);

// Whatever was in the box, game and server count the same afterwards.
TEST(CollectionRewardsTest, EachKindIsShownAndPaid) {
    // Pairs the wished reward with the text that the opened box must show. The asterisk leaves
    // open what depends on the player or the deal, such as the amount of coins.
    const struct {
        const char* type;
        const char* text;
    } kinds[] = {{"coins", "*COINS!"},
                 {"prizeSymbols", "3 PRIZE SYMBOLS!"},
                 {"doubleXp", "*MINUTES DOUBLE XP ADDED!"},
                 {"xp", "*XP ADDED!"},
                 {"nextLevelUpCoinsMultiplier", "2X MORE COINS*"},
                 {"iap", "SUPER*"}};
    Collector program;
    program.server.setStaff(true);
    // Filled once for all six boxes. Each round collects another set, so the machine needs at
    // least six symbols, and each of them starts with three prizes.
    program.fill(MachineVisit::FLORAL, 3);
    program.open();
    for (const auto& kind : kinds) {
        program.wish(kind.type);
        program.openReward();
        EXPECT_TRUE(program.shows(kind.text)) << kind.type;
        program.shoot(std::string("collection-reward-") + kind.type);
        // A reward that offers something to buy has to be declined with its button; the others
        // close when the reels are tapped. Either way the collections must be back before the
        // round goes on.
        program.shows("NO, THANKS!") ? program.tap("NO, THANKS!") : program.tapReels();
        program.waitForDialog<CollectionPrizesDialog>();
        program.back();
        program.comeToRest();
        program.expectBalancedBooks();
    }
}

// Time that runs out during free spins would be lost to the player, so the bonus from the box is
// held while they last.
TEST(CollectionRewardsTest, DoubleExperienceFromABoxRunsOnceFreeSpinsAreOver) {
    Collector program;
    program.server.setStaff(true);
    program.setLevel(20);
    program.fill(MachineVisit::FLORAL, 3);
    program.open();
    program.wish("doubleXp");
    // The free spins are won before the box is opened, so the bonus arrives while they are still
    // to be played.
    program.winFreeSpins();
    program.openReward();
    program.tapReels();
    program.waitForDialog<CollectionPrizesDialog>();
    program.run(3);
    EXPECT_TRUE(Core::multiXpManager->isPaused());
    program.back();
    // Coming to rest lets the free spins finish. Afterwards the bonus must be both active and no
    // longer paused, since a paused one could count as active too.
    program.comeToRest();
    EXPECT_TRUE(Core::multiXpManager->isMultiXpActive());
    EXPECT_FALSE(Core::multiXpManager->isPaused());
}

// The deal in the box must still offer its button when the answer to the request named below is
// lost, and when it comes six seconds late.
TEST(CollectionRewardsTest, ADealWaitsForItsPrice) {
    using server::Fault;
    Collector program;
    program.server.setStaff(true);
    program.fill(MachineVisit::FLORAL, 3);
    program.open();
    program.wish("iap");
    const Fault faults[] = {{.kind = Fault::Kind::DROP},
                            {.kind = Fault::Kind::DELAY, .delay = std::chrono::seconds(6)}};
    // Each fault is taken by value, because the array is const and the name of the request is
    // filled in here. It must be in place before the box opens and the request goes out.
    for (Fault fault : faults) {
        fault.name = "remote/latestBootvars.php";
        program.server.faults().add(fault);
        program.openReward();
        program.shoot("collection-deal");
        EXPECT_TRUE(program.shows("BUY!"));
        program.tap("NO, THANKS!");
        program.waitForDialog<CollectionPrizesDialog>();
        program.back();
    }
}

// Also when the answer comes after he has closed the box.
TEST(CollectionRewardsTest, AVideoDoublesThem) {
    Collector program;
    program.server.setSurprises({server::Surprise::BARGAINS});
    program.server.setStaff(true);
    program.fill(MachineVisit::FLORAL, 3);
    program.open();
    program.wish("coins");
    // The first round lets the answer come in time, the second holds it back until the box has
    // been closed. Both must end with the same coins.
    for (const bool isLate : {false, true}) {
        program.waitUntil([] { return Core::offerManager->canWatchVideos(); }, "a video");
        // Noted before the box is opened, so that the difference holds the reward itself as well
        // as its doubling.
        const std::int64_t before = program.coins();
        program.openReward();
        program.shoot("collection-double");
        if (isLate) {
            // The delay is set after the box has opened and before the video is asked for, so it
            // meets the request that doubles the reward.
            program.server.faults().add(
                {.kind = server::Fault::Kind::DELAY, .name = "doubleUpMysteryBox", .delay = std::chrono::seconds(4)});
        }
        program.tap("Double Your Reward!");
        // The video lies in the front overlay. Its start has to be seen first; waiting just for an
        // empty overlay would succeed at once, before the video has begun.
        program.waitUntil([] { return Core::stage->overlays().front() != nullptr; }, "the video");
        program.waitUntil([] { return Core::stage->overlays().front() == nullptr; }, "its end");
        program.waitForDialog<CollectSymbolRewardDialog>();
        // After 0.2 seconds the answer delayed by four is still missing, so the box cannot show
        // 1000 yet. In the other round three seconds are enough for the new amount to appear.
        program.run(isLate ? 0.2 : 3);
        EXPECT_EQ(program.shows("1000 COINS!"), !isLate);
        program.tapReels();
        program.waitForDialog<CollectionPrizesDialog>();
        program.back();
        // Longer than the four seconds of delay, so the late doubling has arrived before the coins
        // are counted.
        program.run(6);
        program.comeToRest();
        // The box holds 500 coins and the video adds as many: from 100000 the player comes to
        // 101000, late answer or not.
        EXPECT_EQ(program.coins(), before + 1000);
        program.expectBalancedBooks();
        // A watched video leaves its time in the cookie, and that time is what keeps the next
        // advert away for a while.
        EXPECT_GT(Core::cookie->getData("AdsModel_lastAdShowTime")->get().number(), 0)
            << "an advert may follow at once";
    }
}

TEST(CollectionRewardsTest, WhoseDoublingFailsAreKeptAndTheVideoDoesNotCount) {
    Collector program;
    program.server.setSurprises({server::Surprise::BARGAINS});
    program.server.setStaff(true);
    program.fill(MachineVisit::FLORAL, 3);
    program.open();
    program.wish("coins");
    program.waitUntil([] { return Core::offerManager->canWatchVideos(); }, "a video");
    const std::int64_t before = program.coins();
    program.openReward();
    // With this register set, the tap on the doubling button ends in the error dialog. It is set
    // once the box is open, so the reward itself arrives as usual.
    zel::debug::Debugger::instance().getRegister("enable_advertisingSDK_prize_dbl")->set(true);
    program.tap("Double Your Reward!");
    program.waitForDialog<client::ui::dialogs::error::ErrorDialog>();
    EXPECT_TRUE(program.shows("Sorry, your reward could not be doubled.*"));
    program.shoot("collection-double-failed");
    program.tap("Continue");
    program.waitForDialog<CollectSymbolRewardDialog>();
    program.tapReels();
    program.waitForDialog<CollectionPrizesDialog>();
    program.back();
    program.run(6);
    program.comeToRest();
    // The plain reward without its doubling: 100000 becomes 100500, not 101000.
    EXPECT_EQ(program.coins(), before + 500);
    program.expectBalancedBooks();
}

// Asks a friend for a missing prize, meets the waiting time on a second try, and then collects a
// full set, after which the game offers to share coins.
TEST(CollectionFriendsTest, AreAskedForPrizesAndGetCoinsAfterASuccess) {
    using namespace client::ui::dialogs;
    Collector program;
    program.server.setSurprises({server::Surprise::FRIENDS});
    program.launchSignedIn();
    program.takeOldSystem();
    // The first symbol is collected already and the others have full sets. Symbol 3 is then set
    // back to one prize, so that the dialog offers both ASK and COLLECT.
    program.fill(MachineVisit::FLORAL, 3, 1);
    program.server.changePlayer([](server::Player& player) {
        player.record<Collections>().machines[MachineVisit::FLORAL].symbols[3] = {1, 0};
    });
    // The sets were changed after the launch, so the game has to start a new session to learn of
    // them.
    program.comeBack();
    program.enter();
    program.tap("MachinePrizesButton");
    program.waitForDialog<CollectionPrizesDialog>();
    program.shoot("collection-ask");
    program.tap("ASK");
    program.waitForDialog<invite::AskForPrizesDialog>();
    program.run(1);
    program.shoot("collection-ask-picker");
    program.tap({"InviteSelectItem", 0});
    program.tap("Send");
    program.tap("Pay and Send");
    program.waitForDialog<CollectionPrizesDialog>();
    program.run(1);
    // The same button now answers with the time left, since the first request has just been sent.
    program.tap("ASK");
    EXPECT_TRUE(program.shows("You can ask again in*"));
    program.shoot("collection-ask-wait");

    program.tap("COLLECT");
    program.waitForDialog<CollectSymbolRewardDialog>();
    program.back();
    program.waitForDialog<CollectionPrizesDialog>();
    program.back();
    // The offer to share waits until the player has closed the collections.
    program.waitForDialog<alert::VarDialog>();
    program.shoot("collection-share");
    program.tap("Share coins with friends");
    program.waitForDialog<invite::InviteDialogAppFriends>();
    program.back();
    program.comeToRest();
    program.expectBalancedBooks();
}

// The server hears of the prize only a moment after it was accepted.
TEST(CollectionFriendsTest, GiveTheLastPrizeOfASet) {
    using server::features::ComputerFriend;
    using server::features::Friends;
    Collector program;
    program.server.setSurprises({server::Surprise::FRIENDS});
    program.launchSignedIn();
    program.takeOldSystem();
    program.fill(MachineVisit::FLORAL, 1);
    program.server.changePlayer([](server::Player& player) {
        // Symbol 3 has two prizes and the others one, so the single gift can complete this set and
        // no other. Its subtype packs machine and symbol into one number: machine 12 with symbol 3
        // would be 12003.
        player.record<Collections>().machines[MachineVisit::FLORAL].symbols[3] = {2, 0};
        player.record<Friends>().inbox = {{.id = 90,
                                           .sender = ComputerFriend::uid(0),
                                           .type = "14",
                                           .subtype = std::to_string(MachineVisit::FLORAL * 1000 + 3)}};
    });
    program.comeBack();
    program.enter();
    // Accepts all that lies in the inbox directly, without the inbox dialog. The collections then
    // open by themselves, as the third prize has come.
    Core::requestInManager->acceptPrizeItems(client::fb::Requests(Core::requestInManager->getRequestsList()));
    program.waitForDialog<CollectionPrizesDialog>();
    program.tap("COLLECT");
    program.waitForDialog<CollectSymbolRewardDialog>();
    program.back();
    program.waitForDialog<CollectionPrizesDialog>();
    program.back();
    // Leaves time for the acceptance and the collection to reach the server before the two are
    // compared.
    program.run(3);
    program.comeToRest();
    program.expectBalancedBooks();
}

TEST(CollectionNoticeTest, FollowsTheFirstVisitOnly) {
    Collector program;
    // The value is JSON, hence the quotes inside the raw string and the line break written as an
    // escape. It is configured before the game opens and reads its settings.
    program.server.configure("prizeSunsetDialogContents",
                             R"("The prize collections end on December 31.\nCollect your rewards until then!")");
    program.open();
    program.tap("MachinePrizesButton");
    program.waitForDialog<CollectionPrizesDialog>();
    program.back();
    program.waitForDialog<CollectionSunsettingDialog>();
    program.run(1);
    program.shoot("collection-notice");
    program.tap("OK");
    program.waitForNoDialog();
    program.tap("MachinePrizesButton");
    program.waitForDialog<CollectionPrizesDialog>();
    program.back();
    // The notice came after the first closing, so it gets a second in which it could come again.
    // Without that pause its absence would prove nothing.
    program.run(1);
    EXPECT_FALSE(program.dialog<CollectionSunsettingDialog>());
    program.comeToRest();
}

// Buys twice through the store: first the deal inside a reward box, then a pack of prizes from the
// title bar.
TEST(CollectionStoreTest, SellsPacksAndTheCoinsOfABox) {
    Collector program;
    program.server.setStaff(true);
    program.fill(MachineVisit::FLORAL, 1);
    program.server.changePlayer([](server::Player& player) {
        player.record<Collections>().machines[MachineVisit::FLORAL].symbols[3] = {3, 0};
    });
    program.open();
    program.wish("iap");
    // Taps the button that starts a purchase and then accepts it on the sheet of the store.
    // Without that answer the purchase would stay open.
    const auto buy = [&](const char* button) {
        program.tap(button);
        StoreSheet::answer(program, true);
    };
    program.openReward();
    // Noted after the box has opened, so that a rise can come from the purchase alone.
    const std::int64_t before = program.coins();
    buy("BUY!");
    program.waitForDialog<CollectionPrizesDialog>();
    program.run(8);
    program.shoot("collection-bought-coins");
    EXPECT_GT(program.coins(), before);
    program.expectBalancedBooks();

    program.tap("*CollectionPrizesTitleBar_BUY*");
    program.waitForDialog<CollectionPrizesBuyDialog>();
    const std::int64_t prizes = support::prizesInGame();
    buy("BUY");
    program.run(4);
    program.shoot("collection-bought-pack");
    program.comeToRest();
    EXPECT_GT(support::prizesInGame(), prizes);
    program.expectBalancedBooks();
}

// A full set must stop the automatic spins, or the reels would go on turning beneath the dialog.
TEST(CollectionTurnTest, ACompleteSetEndsAutoSpin) {
    Collector program;
    program.fill(MachineVisit::FLORAL, 2);
    program.open();
    // The losses behind the prize are there for spins that should not happen: if auto spin went
    // on, it would turn without a win or another dialog to halt it.
    program.force({PRIZE, MachineVisit::LOSS, MachineVisit::LOSS, MachineVisit::LOSS});
    program.hold("SpinButton", 2);
    // Makes sure that auto spin had really begun; otherwise the unchanged count below would mean
    // nothing.
    EXPECT_TRUE(program.machine().autoSpinMode());
    program.waitForDialog<CollectionPrizesDialog>();
    program.run(1);
    const int spins = Core::spinCount;
    program.run(8);
    EXPECT_EQ(Core::spinCount, spins);
    program.shoot("collection-auto-spin");
    program.back();
    program.comeToRest();
    program.expectBalancedBooks();
}

// Free spins won under one prize system must still be there after the switch to the other,
// although the game restarts in between.
TEST(PrizeSystemTest, FreeSpinsOutliveTheSwitch) {
    MachineVisit program;
    program.open();
    program.spin(MachineVisit::FREE_SPINS);
    program.waitForReels();
    // Leaves the machine with the free spins unplayed, so that there is something to carry over.
    program.leave();
    program.tap("*SETTINGS_B*");
    program.waitForDialog<SettingsDialog>();
    program.tap("SettingsPrizeSystemToggle");
    program.waitForDialog<TogglePrompt>();
    program.tap("Disable");
    // The restart has to be seen beginning. The old session is still loaded at the tap, and
    // waiting just for loading to end could be satisfied by it.
    program.waitUntil([] { return !Core::app->isPreloaded(); }, "the restart");
    program.waitUntilLoaded();
    program.waitForNoDialog();
    EXPECT_TRUE(Core::userManager->currentPlayer()->hasLegacyPrizes());
    program.enter();
    EXPECT_GT(program.machine().getFreeSpinCount(), 0);
    program.comeToRest();
    program.expectBalancedBooks();
}

// Nothing is lost of either system while the player has the other.
TEST(PrizeSystemTest, ThePlayerTriesTheOldSystemForADay) {
    MachineVisit program;
    program.launch();
    const std::string before = support::holdingsInGame();
    program.tap("*SETTINGS_B*");
    program.waitForDialog<SettingsDialog>();
    program.shoot("prize-system-settings");
    program.tap("SettingsPrizeSystemToggle");
    program.waitForDialog<TogglePrompt>();
    program.shoot("prize-system-disable");
    program.tap("Disable");
    program.waitUntil([] { return !Core::app->isPreloaded(); }, "the restart");
    program.waitUntilLoaded();
    program.waitForNoDialog();
    EXPECT_EQ(support::holdingsInGame(), before);

    program.tap("*SETTINGS_B*");
    program.waitForDialog<SettingsDialog>();
    program.run(1);
    program.shoot("prize-system-wait");
    program.tap("SettingsPrizeSystemToggle");
    // Within the day the switch answers with an explanation instead of the question whether to
    // change.
    program.waitForDialog<ToggleInfo>();
    program.shoot("prize-system-info");
    program.tap("OK");
    program.tap("*SettingsDialog-CLOSE");
    program.enter();
    program.play(PRIZE);
    program.expectBalancedBooks();
    const std::int64_t prizes = support::prizesInGame();
    EXPECT_EQ(prizes, 1);

    // The session is ended before the server's clock moves a day on, so the next one starts with
    // the waiting time over.
    program.end();
    program.server.passTime(std::chrono::hours(24));
    program.comeBack();
    program.tap("*SETTINGS_B*");
    program.waitForDialog<SettingsDialog>();
    program.tap("SettingsPrizeSystemToggle");
    program.tap("Enable");
    program.waitUntil([] { return !Core::app->isPreloaded(); }, "the restart");
    program.waitUntilLoaded();
    EXPECT_FALSE(Core::userManager->currentPlayer()->hasLegacyPrizes());
    // The one prize won under the old system must still be counted after the return.
    EXPECT_EQ(support::prizesInGame(), prizes);
    program.expectBalancedBooks();
}

}  // namespace
