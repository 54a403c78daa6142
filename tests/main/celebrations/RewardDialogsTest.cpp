/*
 * Plays the client against a test server, both reached through a MachineVisit, and checks that the
 * dialogs which hand out coins, gems, keys or prizes book what is due, whichever way they are left
 * and whatever the server answers. Server faults, replies and player data are put in place before
 * the step that meets them; then a test taps through the dialog, waits for it to go and compares
 * balances with those noted earlier. GambleTest builds on the same fixture and adds the way to a
 * double-or-nothing offer whose outcome is known beforehand. Three plain tests check the rules
 * behind the wheel and the cards without a visit.
 */
#include <gtest/gtest.h>

#include "debug/gallery/DialogGallery.h"
#include "main/data/CollectionUserProgress.h"
#include "main/data/PlayableMachineThemeData.h"
#include "main/doubleyourwin/helpers/CardTurner.h"
#include "main/doubleyourwin/models/DoubleYourWinModel.h"
#include "main/doubleyourwin/views/DoubleYourWinDialog.h"
#include "main/shop/models/ShopModel.h"
#include "main/ui/dialogs/RewardDialogs.h"
#include "main/ui/dialogs/buycredit/AnnounceBuyPrizesDialog.h"
#include "main/ui/dialogs/dailyreward/DailyRewardDialog.h"
#include "main/ui/dialogs/levelup/LevelUpDialog.h"
#include "main/ui/dialogs/levelup/LevelUpWithGemsDialog.h"
#include "main/ui/dialogs/resume/ResumeBonusDialog.h"
#include "main/ui/dialogs/spinwin/anounce/AnnounceBaseDialog.h"
#include "server/Game.h"
#include "server/features/Achievements.h"
#include "server/features/QuestCards.h"
#include "support/Backstage.h"
#include "support/MachineVisit.h"

namespace {

using namespace client::doubleyourwin;
using client::ui::dialogs::dailyreward::DailyReward;
using client::ui::dialogs::dailyreward::DailyRewardDialog;
using client::ui::dialogs::levelup::AbstractLevelUpDialog;
using models::CardPickTypes;
using support::json;
using support::MachineVisit;

class RewardDialogsTest : public testing::Test {
protected:
    // The books are checked last because a balance may still be on its way while a dialog is open.
    // The extra run after the last dialog leaves time for requests and for a follow-up dialog's
    // effects.
    void settle() {
        visit.waitForNoDialog();
        visit.run(3);
        visit.expectBalancedBooks();
    }

    // The surprises must be set before the launch, since the greeting dialogs come up as part of
    // the start.
    void launchGreeted() {
        visit.server.setSurprises({server::Surprise::DAILY_REWARD, server::Surprise::WELCOME});
        visit.launch();
    }

    MachineVisit visit;
};

TEST_F(RewardDialogsTest, ANewPlayerTurnsTheWheelAndIsWelcomed) {
    launchGreeted();
    // Both the balance and the reward are noted before the claim, so that the expected sum comes
    // from what the player data promised and not from what the dialog paid.
    const std::int64_t before = visit.coins();
    const DailyReward reward(Core::userData->getPlayerData().dailyReward());
    visit.strip("daily-wheel-motion", 6, 12);
    visit.shoot("daily-wheel");
    visit.strip("daily-result-motion", 7.5, 16);
    visit.shoot("daily-total");
    visit.tap("Collect");
    visit.waitFor("Continue");
    visit.run(1.2);
    visit.shoot("welcome");
    visit.tap("Continue");
    settle();
    EXPECT_EQ(visit.coins(), before + reward.total());

    // A second start soon after the claim must show no dialog: neither the wheel nor the welcome
    // may come twice.
    visit.comeBack();
    visit.run(1);
    EXPECT_FALSE(visit.dialog());
}

TEST_F(RewardDialogsTest, TouchesHurryTheWheelAndASecondTapClaimsNothingMore) {
    launchGreeted();
    visit.waitForDialog<DailyRewardDialog>();
    int taps = 0;
    // The touch lands away from the button and hurries the wheel along. With a pause of 0.25 after
    // each tap, the limit below allows at most 15 taps, so Collect has to be ready after 3.75 of
    // running time.
    for (; !visit.canTap("Collect"); ++taps, visit.run(0.25)) visit.tapAt({20, 200});
    EXPECT_LT(taps, 16);

    visit.run(0.6);
    // The place of the button is read once, before the first tap. Tapping by coordinates lets the
    // second tap land there even when the button no longer accepts one, which a tap by name might
    // refuse to do.
    const Rectangle button = visit.boundsOf("Collect");
    // With the claim's exchange disturbed, the dialog stays open and its request stays in the
    // queue, where it can be counted.
    visit.server.faults().add({.kind = server::Fault::Kind::LOSE, .name = "claimDailyReward"});
    for (int i = 0; i < 2; ++i) visit.tapAt({button.x + button.width / 2, button.y + button.height / 2});
    visit.back();
    EXPECT_TRUE(visit.dialog<DailyRewardDialog>());
    // Two taps and the back key together may leave one claim in the queue. A second entry would
    // mean that one of them claimed again.
    EXPECT_EQ(Core::gameRequestManager->getProtocolRequestLength(), 1);
}

TEST_F(RewardDialogsTest, AWheelThatWasLeftComesAgainInTheLobby) {
    launchGreeted();
    visit.waitForDialog<DailyRewardDialog>();
    // Leaving by the back key does not claim the reward, so it is still due when the player
    // returns from a machine to the lobby.
    visit.back();
    visit.tap("Continue");
    visit.enter();
    visit.leave();
    visit.waitForDialog<DailyRewardDialog>();
    visit.tap("Collect");
    settle();
}

TEST_F(RewardDialogsTest, AServerThatIsBusyOncePaysAMomentLater) {
    launchGreeted();
    const std::int64_t before = visit.coins();
    const DailyReward reward(Core::userData->getPlayerData().dailyReward());
    // Long enough for the wheel to finish before the fault is put in, so that the failure meets
    // the claim and not the start.
    visit.run(15);
    visit.server.with([](server::Game& game) {
        // The flag lives in the lambda, which therefore has to be mutable. std::exchange yields
        // true at the first call and leaves false behind, so one call throws and later ones pass.
        game.userData.add([isBusy = true](server::Game&, server::Player&, Value&) mutable {
            if (std::exchange(isBusy, false)) throw server::Database::Busy("Another program holds the file");
        });
    });
    visit.tap("Collect");
    visit.tap("Continue");
    settle();
    // Exactly one reward: less would mean that the failed claim was lost, more that the repeated
    // one was paid twice.
    EXPECT_EQ(visit.coins(), before + reward.total());
}

TEST_F(RewardDialogsTest, AClaimThatIsTurnedDownPaysNothing) {
    visit.launch();
    // Three ways to be refused: a reply that succeeds but is marked expired, one that fails with
    // its own message, which is then shown as it is, and an empty one, which is treated as
    // expired. The 9 coins in the first reply must not be paid.
    for (const auto& [reply, alert] :
         {std::pair(R"({"reward": {"success": true, "expired": true, "coins": 9}})", "Reward expired"),
          std::pair(R"({"reward": {"success": false, "msg": "Too late"}})", "Too late"),
          std::pair("{}", "Reward expired")}) {
        // The lambda copies the pointer to a string literal, which stays valid after this round of
        // the loop. A reference to the loop's variable would not.
        visit.server.addMessage("claimDailyReward",
                                [answer = reply](server::Player&, const Value&) { return json(answer); });
        Dialog::openDailyReward(json(R"({"coins": 500, "values": []})"));
        visit.run(10);
        visit.tap("Collect");
        visit.waitFor(alert);
        visit.tap("OK");
        settle();
    }
}

TEST(DailyRewardTest, TheWheelStartsAtItsLargestAmountAndRepeatsAShortList) {
    const DailyReward reward(json(R"({"coins": 1, "values": [1, 2, 9, 4, 9]})"));
    // The largest amount is 9, first found at index 2, so the list is turned to 9, 4, 9, 1, 2.
    // Repeating these five fills 16 sectors: three full rounds and one more 9.
    EXPECT_EQ(reward.sectors, (std::vector<std::int64_t>{9, 4, 9, 1, 2, 9, 4, 9, 1, 2, 9, 4, 9, 1, 2, 9}));
    // The amount won is 1, which stands at 3, 8 and 13 on the repeated wheel. The first of them is
    // taken.
    EXPECT_EQ(reward.wonSector(), 3);
}

TEST_F(RewardDialogsTest, ALevelsRewardsAreBookedOnceOnEveryWayOut) {
    visit.launch();
    const PlayerData& player = Core::userData->getPlayerData();
    // With and without gems, and by button and by back key: four rounds in one visit. The balances
    // are noted afresh in each round because the earlier ones have already added to them.
    for (const int gems : {0, 4}) {
        for (const bool usesBackKey : {false, true}) {
            const std::int64_t coins = visit.coins();
            const double gemsBefore = player.getGems()->get();
            const double keys = player.keysCollected()->get();
            // The level is made up here and not reached by playing, so the checks below look at
            // the client's own balances.
            Dialog::openLevelUp(LevelData(Value::object(
                {{"level", 7}, {"prize", Value::object({{"cr", 2500}, {"gems", gems}})}, {"unlockKeys", 2}})));
            if (usesBackKey) visit.strip(gems ? "level-up-gems-motion" : "level-up-motion", 2, 12);
            visit.waitFor("2 Unlock Keys");
            // Backing out counts as collecting. If only the button booked the rewards, the rounds
            // with the back key would come out short.
            usesBackKey ? visit.back() : visit.tap("Collect");
            visit.run(3);
            EXPECT_FALSE(visit.dialog());
            EXPECT_EQ(visit.coins(), coins + 2500);
            EXPECT_EQ(player.getGems()->get(), gemsBefore + gems);
            EXPECT_EQ(player.keysCollected()->get(), keys + 2);
        }
    }
}

TEST_F(RewardDialogsTest, PlayingBringsALevel) {
    visit.open();
    // The loop watches the server's level, which leaves 1 as soon as a spin has earned enough. The
    // limit of 60 spins ends a run in which that does not happen, and the wait for the dialog then
    // fails.
    for (int spins = 0; spins < 60 && visit.server.player().level == 1; ++spins) {
        visit.spin(MachineVisit::LOSS);
        visit.waitForReels();
    }
    // Asking for the common base accepts the level-up dialog with gems as well as the one without.
    visit.waitForDialog<AbstractLevelUpDialog>();
    visit.run(1.2);
    visit.shoot("level-up");
    visit.tap("Collect");
    settle();
    // The keys are compared with the server's count, as this level and its rewards were dealt by
    // the server.
    EXPECT_EQ(Core::userData->getPlayerData().keysCollected()->get(), visit.server.player().keys);
}

TEST_F(RewardDialogsTest, AnUnfinishedBonusIsPaidUnlessTheServerRefuses) {
    // One round of the test: the request that the client must send, whether an earlier try has
    // left its mark in the crash cookie, the server's answer, and the coins that both sides must
    // then add.
    struct Case {
        const char* request;
        bool hasCrashedBefore;
        const char* reply;
        std::int64_t paid;
    };
    // The dialog below offers 5000 for a bonus that can be collected and 7000 as compensation. A
    // reply without "success" still pays; an explicit false does not. The order matters: the last
    // case needs the cookie that the case before it leaves behind.
    const Case cases[] = {
        {"bonusGameCollect", false, R"({"success": true})", 5000},
        {"bonusGameCollect", false, "{}", 5000},
        {"bonusGameCollect", false, R"({"success": false})", 0},
        {"bonusGameCompensation", true, R"({"success": true})", 7000},
    };
    visit.launch();
    for (const Case& c : cases) {
        // The handler adds the same sum to the server's player that the client is expected to
        // book, or the check of the books in settle would fail. It holds its own copy of the case.
        visit.server.addMessage(c.request, [c](server::Player& player, const Value&) {
            player.coins.add(c.paid);
            return json(c.reply);
        });
        // Without the cookie the dialog takes the bonus for one that is met for the first time and
        // sends bonusGameCollect. With it, the dialog asks for the compensation.
        if (!c.hasCrashedBefore) Core::bonusCrashCookie->clear();
        const std::int64_t before = visit.coins();
        Dialog::openResumeBonus(json(R"({"bm": 12, "bp": 5000, "bcomp": 7000})"));
        visit.tap("Collect");
        settle();
        EXPECT_EQ(visit.coins(), before + c.paid);
        // A first try leaves the cookie behind, even when it was refused; the compensation removes
        // it.
        EXPECT_EQ(Core::bonusCrashCookie->exists(), !c.hasCrashedBefore);
    }
}

TEST_F(RewardDialogsTest, TheStartOffersAnUnfinishedBonusAndListsMysteryPrizes) {
    // The unfinished bonus is written into the server's user data before the launch, because the
    // client learns of it while starting.
    visit.server.with([](server::Game& game) {
        game.userData.replace("pbg", 1);
        game.userData.replace("bm", MachineVisit::FLORAL);
        game.userData.replace("bp", 0);
    });
    visit.server.addMessage("bonusGameCompensationAmount",
                            [](server::Player&, const Value&) { return json(R"({"bcomp": 7000})"); });
    visit.server.configure("mysterPrizeAck",
                           R"([{"desc": "From <Ann>", "date": "today", "sm": 12, "symbols": "3,x,"}])");
    visit.launch();
    visit.waitFor("*Let's try it again.");
    // The first start offers to play the bonus again, and the button must become usable within the
    // given time.
    EXPECT_TRUE(visit.runUntil([&] { return visit.canTap("Play"); }, 2));

    // The bonus was offered but not played, so the next start offers the compensation of 7,000
    // coins instead. The list of prizes follows once that is collected, with the angle brackets in
    // its text shown as they are.
    visit.comeBack();
    visit.waitFor("*Compensation reward: 7,000 coins");
    visit.tap("Collect");
    visit.waitFor("From <Ann>");
    visit.back();
    settle();
}

TEST_F(RewardDialogsTest, BoughtPrizesArriveOnTheirMachineAndElsewhere) {
    visit.launch();
    const auto machine = MachineVisit::entryOf(MachineVisit::FLORAL);
    const int symbol = machine->getPrizeSymbolList().front();
    const auto progress =
        Core::collectionUserProgress->getMachineProgress(MachineVisit::FLORAL)->getSymbolProgress(symbol);
    // The reply names the prize by its symbol, as a string. Taking the symbol from the machine's
    // own list makes sure that the client has a progress entry for it.
    visit.server.addMessage("lastMysteryPrizePack", [symbol](server::Player&, const Value&) {
        return Value::object({{"prize", std::to_string(symbol)}});
    });
    int arrived = 0;
    // The listener is held by the test, so the connection lasts for both purchases, as does the
    // counter that its lambda refers to.
    const auto listener = create<Object>();
    progress->signalPrizeAdded.add(listener.get(), [&] { ++arrived; });

    Dialog::openAnnounceBuyPrizes(MachineVisit::FLORAL, 1);
    visit.waitFor("Prizes have now been added to your account!");
    EXPECT_EQ(arrived, 1);
    // The same purchase again, now with its machine open. The count must rise by one, from 1 to 2:
    // the prize may neither be missed nor be added twice on this other path.
    visit.enter();
    Dialog::openAnnounceBuyPrizes(MachineVisit::FLORAL, 1);
    visit.comeToRest();
    EXPECT_EQ(arrived, 2);
}

TEST_F(RewardDialogsTest, TheNewMachineOpensOnRequest) {
    visit.launch();
    debug::gallery::DialogGallery::open("NewMachineDialog");
    visit.tap("Yes, try now");
    // The machine opens some time after the tap, so the test waits for it before asking for its
    // theme data.
    visit.waitUntil([] { return MachineBase::open() != nullptr; }, "the machine");
    EXPECT_TRUE(visit.machine().getPlayableThemeData().hasBeenUnlockPromoted());
}

// Starts from a high level and brings the player to the gamble with a known run of outcomes.
class GambleTest : public RewardDialogsTest {
protected:
    // No new level comes between.
    GambleTest() { visit.setLevel(40); }

    // Spins until a win is on offer whose first picks on a colour come out so. Answers that win.
    std::int64_t sitDown(const std::vector<bool>& outcomes) {
        // The server deals the numbers, so the test cannot choose them and spins again until they
        // fit. Coming to rest first ends the previous win and its offer before the next spin.
        for (bool fits = false; !fits;) {
            visit.comeToRest();
            visit.spin(MachineVisit::SMALL_WIN);
            visit.waitForReels();
            const Value& results = visit.machine().getLastSpinObject()["doubleYourWin"]["results"];
            // A number of at least 0.5 means that a pick on a colour wins. For {true, true} the
            // numbers 0.7 and 0.5 fit, while 0.7 and 0.4 lead to another spin. Numbers beyond the
            // length of the list asked for are not looked at.
            fits = std::ranges::equal(outcomes, results.items().first(outcomes.size()), {}, {},
                                      [](const Value& result) { return result.number() >= 0.5; });
        }
        visit.waitFor("DOUBLE!");
        visit.run(0.7);
        visit.shoot("gamble-offer");
        const Rectangle button = visit.boundsOf("DOUBLE!");
        // The button is tapped twice in the same place, as a hasty player would, and this must
        // still lead to the one dialog that is waited for next.
        for (int i = 0; i < 2; ++i) visit.tapAt({button.x + button.width / 2, button.y + button.height / 2});
        visit.waitForDialog<views::DoubleYourWinDialog>();
        visit.run(0.6);
        return visit.result().getTotalWin();
    }
};

TEST_F(GambleTest, TwoColoursQuadrupleTheWin) {
    visit.open();
    const std::int64_t stake = sitDown({true, true});
    // Noted after the win, which is therefore already part of this balance. A stake of 100 grows
    // to 200 and then 400, so collecting adds 300, three times the stake.
    const std::int64_t before = visit.server.player().coins;
    visit.tap("RED");
    visit.strip("gamble-win-motion", 2.4, 16);
    visit.tap("BLACK");
    visit.run(1.3);
    visit.shoot("gamble");
    visit.tap("COLLECT");
    visit.comeToRest();
    EXPECT_EQ(visit.server.player().coins, before + 3 * stake);
    visit.expectBalancedBooks();
    // A win that has been gambled with may not be offered again.
    EXPECT_FALSE(visit.shows("DOUBLE!"));
    visit.play(MachineVisit::LOSS);
    visit.expectBalancedBooks();
}

TEST_F(GambleTest, APickCountsThoughTheLastIsStillUnanswered) {
    visit.open();
    const std::int64_t stake = sitDown({true, true});
    const std::int64_t before = visit.server.player().coins;
    // The fault hits the message that reports a pick. The picks must count all the same, so the
    // sum at the end is that of an undisturbed gamble.
    visit.server.faults().add({.kind = server::Fault::Kind::DROP, .name = "doubleYourWinCardPicked"});
    for (const char* button : {"RED", "BLACK", "COLLECT"}) {
        visit.tap(button);
        visit.run(3);
    }
    visit.comeToRest();
    EXPECT_EQ(visit.server.player().coins, before + 3 * stake);
    visit.expectBalancedBooks();
}

TEST_F(GambleTest, TheAchievementThatItCompletesIsInHandAtOnce) {
    constexpr int DOUBLED_TWICE = server::features::FIRST_ACHIEVEMENT + 6;
    visit.server.setSurprises({server::Surprise::CARDS});
    visit.open();
    // The card is changed while the machine is already open, so the client cannot have learned of
    // the completed achievement at its start.
    visit.server.changePlayer([](server::Player& player) {
        server::features::Card& card = player.record<server::features::QuestCards>().cards.front();
        card.machine = 0;
        // The last slot of the first card is made to wait for this achievement, which the two
        // right picks below then complete.
        card.slots.back() = {DOUBLED_TWICE, 1, 0};
    });
    sitDown({true, true});
    for (const char* button : {"RED", "BLACK", "COLLECT"}) {
        visit.tap(button);
        visit.run(3);
    }
    visit.comeToRest();
    // Looked up in the same visit, without a restart: the client must have received the sticker
    // along with the gamble.
    EXPECT_TRUE(Core::injector->getInstance<ShopModel>().getStickerVOById(std::to_string(DOUBLED_TWICE)));
}

TEST_F(GambleTest, ALostStakeCannotBeCollected) {
    visit.open();
    const std::int64_t stake = sitDown({false});
    const std::int64_t before = visit.server.player().coins;
    // A pick on a suit needs at least 0.75 to win. The number here is below 0.5, so it loses just
    // as a colour would.
    visit.tap("heartGambleButton");
    // Checked directly after the tap, before the card has been shown, as the loss is not yet
    // visible then and a quick tap must not rescue the stake.
    EXPECT_FALSE(visit.canTap("COLLECT"));
    visit.run(1.6);
    visit.shoot("gamble-lost");
    // Nothing is tapped here: after a loss the dialog closes by itself.
    visit.waitForNoDialog();
    EXPECT_FALSE(visit.machine().getLineCycleComponent().isPlaying());  // of a win that is gone
    visit.waitFor("SpinButton");
    visit.strip("gamble-lost-after", 1.6);
    visit.comeToRest();
    // The stake was part of the balance since the spin, so losing takes exactly that amount away
    // again.
    EXPECT_EQ(visit.server.player().coins, before - stake);
    visit.expectBalancedBooks();
}

TEST_F(GambleTest, TheLastPickCollectsByItself) {
    // With a single pick allowed, the first right card is also the last, and the test never taps
    // COLLECT.
    visit.server.configure("doubleYourWin",
                           R"({"isEnabled": true, "maxIterations": 1, "previousCards": ["h", "x", "s"]})");
    visit.open();
    sitDown({true});
    visit.tap("RED");
    EXPECT_TRUE(visit.runUntil([&] { return !visit.dialog<views::DoubleYourWinDialog>(); }, 4));
    visit.comeToRest();
    visit.expectBalancedBooks();
}

TEST_F(GambleTest, AWinThatMysterySymbolsHideIsNotYetOnOffer) {
    visit.open(support::TELEVISION, MachineVisit::PEARL_PIRATES);
    // A fixed result, so that the win and the symbols that hide it are the same in each run.
    visit.spin(R"({"cp": 0, "symbols": [[7, 7, 7, 7], [16, 16, 16, 7], [7, 7, 7, 7], [8, 9, 8, 9], [3, 4, 3, 4]]})");
    visit.waitForReels();
    visit.waitFor("DOUBLE!");
    // The offer may appear only together with the announcement. Had it come as soon as the reels
    // stood still, the announcement would be further away than 0.1.
    EXPECT_TRUE(visit.runUntil([&] { return visit.dialog<AnnounceBaseDialog>() != nullptr; }, 0.1));
}

TEST_F(GambleTest, AnOfferDoesNotWaitForTheNextVisit) {
    visit.open();
    visit.play(MachineVisit::SMALL_WIN);
    EXPECT_TRUE(visit.shows("DOUBLE!"));
    // Leaving the machine gives up the offer; the win itself is not at stake.
    visit.leave();
    visit.enter();
    visit.run(1);
    EXPECT_FALSE(visit.shows("DOUBLE!"));
}

TEST(GambleRulesTest, TheCardAgreesWithTheServersNumber) {
    for (const models::CardPickVO& pick : CardPickTypes::PICKS) {
        // One card in two has the right colour and one in four the right suit, so the winning
        // numbers begin at 0.5 and 0.75. The limit itself wins, while 0.49 and 0.74 lose.
        const double least = pick.isColour() ? 0.5 : 0.75;
        EXPECT_TRUE(helpers::CardTurner::wins(pick, least));
        EXPECT_FALSE(helpers::CardTurner::wins(pick, least - 0.01));
        // Ten cards for a loss at even turns and ten for a win at odd ones. The card that is shown
        // has to match the outcome that was asked for.
        for (int turn = 0; turn < 20; ++turn) {
            EXPECT_EQ(pick.winsOn(helpers::CardTurner::turn(pick, turn % 2)), turn % 2);
        }
    }
}

TEST(GambleRulesTest, OnlyNumbersOfferPicks) {
    models::DoubleYourWinModel model;
    model.init(true, {}, 3);
    // The limit is 3 picks, so four numbers still give 3. Counting ends at the first entry that is
    // no number: in the second list the last 0.9 is out of reach behind the "x", which leaves 1.
    for (const auto& [results, picks] : {std::pair("[0.1, 0.2, 0.3, 0.4]", 3), std::pair(R"([0.9, "x", 0.9])", 1),
                                         std::pair("[null]", 0), std::pair("{}", 0)}) {
        // The model is used again for each list, so the new results must replace the old ones
        // completely.
        model.setResults(json(results));
        EXPECT_EQ(model.getRemainingPicks(), picks) << results;
        EXPECT_EQ(model.isOffered(), picks > 0) << results;
    }
}

}  // namespace
