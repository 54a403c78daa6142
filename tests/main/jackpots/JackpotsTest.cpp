/*
 * Plays the jackpots through the whole program: the counters in the lobby and at the machines, the
 * celebration of a win, the news of others' wins and the end of a jackpot. JackpotVisit prepares
 * the player before the launch, and two fixtures build on it. One repeats its tests for each
 * screen shape and takes pictures; the other checks behaviour on a single screen. Wins are forced
 * through the JSON given to spin(), and the books are compared afterwards so that no win is lost
 * or paid twice.
 */
#include "main/jackpots/views/JackpotWinDialog.h"
#include "main/jackpots/views/JackpotsNowAvailableDialog.h"
#include "main/jackpots/views/JackpotsWinShareDialog.h"
#include "main/ui/dialogs/SystemDialogs.h"
#include "support/Ear.h"
#include "support/MachineVisit.h"

namespace {

using namespace client::jackpots::views;
using support::Shape;

struct JackpotVisit : support::MachineVisit {
    // Jackpots are the one surprise, so other offers do not come between. The level and the coins
    // are raised on the server before the launch.
    JackpotVisit() {
        server.setSurprises({server::Surprise::JACKPOTS});
        server.changePlayer([](server::Player& player) {
            player.level = 30;
            player.coins.add(200'000);
        });
    }
    // Needs an open machine, and takes its bet options to be in rising order.
    std::int64_t lowestBet() const { return machine().getTotalBetOptions().front(); }
};

class JackpotsLookTest : public testing::TestWithParam<Shape>, public JackpotVisit {
protected:
    JackpotsLookTest() {
        // The tablet runs in French, so the longer words are seen in a narrow layout without a
        // further round of tests. Texts that are looked for must then be chosen by language.
        if (GetParam().width == support::TABLET.width) language = "fr_FR";
        for (const int machine : {WILD_COMET, PEACOCK_TERRACE}) unlock(machine);
    }
    std::string nameOf(const std::string& scene) const {
        return "jackpots-" + std::string(GetParam().name) + "-" + scene;
    }
};

TEST_P(JackpotsLookTest, TheyGrowInTheLobbyAndBesideTheReels) {
    launch(GetParam());
    comeBack();
    comeBack();  // he knows the game now
    waitForDialog<JackpotsNowAvailableDialog>();
    run(1);
    shoot(nameOf("offer"));
    tap("OK");
    // The text is compared with itself two seconds later, so the test needs no particular value,
    // just a counter that moves.
    const std::string before = textOf("JackpotCounter");
    run(2);
    EXPECT_NE(textOf("JackpotCounter"), before);
    shoot(nameOf("lobby"));

    for (const int id : {FLORAL, WILD_COMET, PEACOCK_TERRACE}) {
        const std::string name = entryOf(id)->getIdName();
        enter(id);
        run(1);
        if (dialog()) dialog()->close();  // one of them greets him
        run(1);
        shoot(nameOf(name + "-grid"));
        // The lowest bet is chosen in the grid, and the meter must then name the minimum for the
        // jackpot.
        tap("Bet_" + std::to_string(lowestBet()));
        run(1);
        EXPECT_TRUE(shows(language == "fr_FR" ? "Mise min. : *" : "Min bet: *"));
        shoot(nameOf(name));
        tap("jpMeter");
        run(1);
        shoot(nameOf(name + "-explained"));
        // The second tap closes the explanation again before the machine is left.
        tap("jpMeter");
        leave();
        run(1);
    }
}

TEST_P(JackpotsLookTest, HisOwnWinIsCelebratedAndThoseOfOthersAreAnnounced) {
    open(GetParam());
    tapShade();  // closes the grid of bets
    run(1);
    spin(R"({"jackpot": 1, "gp": 0, "fsw": 0, "cp": 0})");
    waitForDialog<JackpotWinDialog>();
    strip(nameOf("win"), 11, 12);
    waitForDialog<JackpotsWinShareDialog>();
    run(1);
    shoot(nameOf("win-amount"));
    tap("OK");
    comeToRest();
    expectBalancedBooks();

    // Thirty hours pass on the server, time enough for others to win something that can be
    // announced.
    server.passTime(std::chrono::hours(30));
    waitFor("JACKPOT WINNER");
    run(1);
    shoot(nameOf("news"));
    tap("jpMeter");  // which is explained where the news stands
    run(0.5);
    EXPECT_FALSE(shows("JACKPOT WINNER"));
    tap("jpMeter");
    // The news must not come back once the explanation is closed, and the rest of it has to run
    // out within these 25 seconds.
    run(25);  // three at the most, each for some seconds
    EXPECT_FALSE(shows("JACKPOT WINNER"));
    expectBalancedBooks();  // also after some polls
}

INSTANTIATE_TEST_SUITE_P(Shapes, JackpotsLookTest, support::SHAPES, support::shapeName);

struct JackpotsTest : testing::Test, JackpotVisit {
    // The argument goes in front of the closing brace: "fsw": 1 makes {"jackpot": 1, "cp": 0,
    // "fsw": 1}. It must not be empty, or the comma before it would leave the JSON invalid.
    void winWith(const std::string& more) {
        spin(R"({"jackpot": 1, "cp": 0, )" + more + "}");
        waitForReels();
        comeToRest();
        expectBalancedBooks();
    }
};

TEST_F(JackpotsTest, AWinIsBookedOnceWhateverElseComes) {
    open();
    tapShade();
    run(1);
    // The jackpot comes together with another feature, first the one and then the other, and each
    // time the round is played out before the books are compared.
    winWith(R"("fsw": 1)");
    winWith(R"("bgw": 1, "fsw": 0)");

    spin(R"({"jackpot": 1})");
    // The machine is gone when the reply arrives, yet the win must be booked.
    leave();  // before the reply
    comeToRest();
    expectBalancedBooks();

    enter();
    spin(R"({"jackpot": 1})");
    waitForDialog<JackpotWinDialog>();
    run(1);
    // The player starts the game anew in the middle of the celebration, so the balance must not
    // depend on its being watched to the end.
    comeBack();
    expectBalancedBooks();
}

TEST_F(JackpotsTest, WhatOpensOverTheCelebrationIsHeardAlone) {
    // Both sounds of the celebration have to be heard for this to hold, while the check under the
    // alert demands that neither is.
    const auto isHeard = [] { return support::Ear::find("CoinCountUpS") && support::Ear::find("FireworksLoopS"); };
    open();
    tapShade();
    run(1);
    spin(R"({"jackpot": 1, "gp": 0, "fsw": 0, "cp": 0})");
    waitForDialog<JackpotWinDialog>();
    waitUntil(isHeard, "the celebration");
    client::Dialog::openAlert("Over it", "OK", true);
    waitFor("Over it");
    EXPECT_FALSE(support::Ear::find("CoinCountUpS") || support::Ear::find("FireworksLoopS"));
    tap("OK");
    waitUntil(isHeard, "the celebration to go on");
}

TEST_F(JackpotsTest, TheOfferLeadsToAMachineThatIsOpenToHim) {
    // Replaces level 30 from the constructor, so that one of the machines on offer is still
    // locked.
    setLevel(6);
    launch();
    comeBack();
    comeBack();
    waitForDialog<JackpotsNowAvailableDialog>();
    shoot("jackpots-offer-locked");
    // A locked machine answers with a tip and the offer stays open, which is why the next one can
    // be tapped in the same dialog.
    tap("Jackpot_ridurazoz");
    EXPECT_TRUE(shows("You need to unlock this game in the lobby first."));
    run(0.5);
    shoot("jackpots-offer-tip");
    tap("Jackpot_floral");
    waitUntil([] { return MachineBase::open() != nullptr; }, "the machine");
    EXPECT_FALSE(dialog());
    comeBack();
    run(3);
    EXPECT_FALSE(dialog()) << "he has seen it";
}

TEST_F(JackpotsTest, ItsEndIsToldAtTheMachine) {
    open();
    tapShade();
    EXPECT_TRUE(shows("jpMeter"));
    // An empty list tells the client that no jackpot is active any more. The meter has to vanish
    // at once, while the dialog about it is still open.
    server.addMessage("progressiveJackpots", [](server::Player&, const Value&) {
        return Value::object({{"activeJackpots", Value::list()}});
    });
    waitForDialog<JackpotDeactivatedDialog>();
    EXPECT_FALSE(shows("jpMeter"));
    tap("OK");
    waitForNoDialog();
}

}  // namespace
