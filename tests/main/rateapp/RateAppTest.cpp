/*
 * Plays until the game asks for a rating and follows each way to answer: five stars lead to the
 * store, two stars to a feedback form, and closing the dialog puts the question off. The 1000
 * coins of reward are read from the server's player, while the rating itself is read from the
 * game's model. Three tests disturb the rating request with server faults and check that the
 * reward is still paid.
 */
#include <gtest/gtest.h>

#include "main/rateapp/RateAppDialog.h"
#include "main/rateapp/RateAppDirectFlowDialog.h"
#include "main/rateapp/RateAppModel.h"
#include "main/rateapp/RateAppNegativeFeedbackDialog.h"
#include "main/rateapp/RateAppStoreOpeningDialog.h"
#include "platform/web/Browser.h"
#include "server/Economy.h"
#include "support/MachineVisit.h"

namespace {

using namespace client::rateapp;

class RateAppTest : public testing::Test {
protected:
    // Looked up at each call and not kept, so a test that has come back into the game reads the
    // current instance.
    static RateAppModel& model() { return Core::injector->getInstance<RateAppModel>(); }

    // A good win, after enough spins: the next spin gives way to the question.
    void comeToTheQuestion() {
        program.launch();
        program.enter();
        program.play(WIN);
        // Puts the count one past the threshold instead of playing all those spins. It has to
        // happen before tapReels, the tap that brings the dialog.
        model().spinsThisVersion = server::economy::SPINS_TO_RATING + 1;
        program.tapReels();
        program.waitForDialog<RateAppDialog>();
    }
    std::int64_t coins() { return program.server.player().coins; }
    // What he had before.
    std::int64_t rateBeforeARestart(server::Fault::Kind lost) {
        comeToTheQuestion();
        // With count -1 the fault stays until it is cleared below, so no attempt at the request
        // gets by before the restart.
        program.server.faults().add({.kind = lost, .name = "remote/rate.php", .count = -1});
        const std::int64_t before = coins();
        program.tap("5");
        program.tap("SUBMIT");
        program.waitForDialog<RateAppStoreOpeningDialog>();
        program.tap("OK");
        // Gives the report time to go out and meet the fault. Clearing the fault sooner would let
        // it through, and the restart would have nothing to overtake.
        program.run(1);
        program.server.faults().clear();
        base::Gate::enter([] { Core::app->restart(); });
        program.waitUntilLoaded();
        return before;
    }

    static constexpr const char* WIN = R"({"bw":1})";

    support::MachineVisit program;
};

TEST_F(RateAppTest, AGoodRatingIsPaidOnceAndAskedForNoMore) {
    comeToTheQuestion();
    const std::int64_t before = coins();
    program.shoot("rate");
    // Two taps, to show that the later star replaces the earlier one: the rating read below is 5.
    program.tap("2");
    program.tap("5");
    program.run(0.5);
    program.shoot("rate-five");
    std::string visited;
    // Added before SUBMIT, because the page is opened on the way to the next dialog and the signal
    // would otherwise pass unheard.
    platform::web::Browser::signalOpened.add(program.main.get(), [&](const std::string& url) { visited = url; });
    program.tap("SUBMIT");
    program.waitForDialog<RateAppStoreOpeningDialog>();
    program.shoot("rate-store");
    EXPECT_EQ(visited, program.server.serverPath() + "store/details?id=app.velvetqueensapp");
    // Losing and regaining the focus stands for the trip to the store. The dialog then goes
    // without a tap on OK.
    program.stage->sendActive(false);
    program.stage->sendActive(true);
    program.waitForNoDialog();
    program.waitUntil([&] { return coins() == before + 1000; }, "the reward");

    program.play(WIN);
    program.play();
    EXPECT_EQ(model().rating, 5);
    // Read once more after coming back, so the rating has to outlive the run that gave it.
    program.comeBack();
    EXPECT_EQ(model().rating, 5);
}

TEST_F(RateAppTest, ItsCoinsShowThoughTheAnswerGetsLost) {
    comeToTheQuestion();
    // The broken connection is reported as an error, which has to be allowed before the fault
    // strikes.
    program.allowError(".net::");
    program.server.faults().add({.kind = server::Fault::Kind::RESET, .name = "remote/rate.php"});
    const std::int64_t before = coins();
    program.tap("5");
    program.tap("SUBMIT");
    program.waitForDialog<RateAppStoreOpeningDialog>();
    program.tap("OK");
    program.waitUntil([&] { return coins() == before + 1000; }, "the reward");
    // Time for a late second credit to show before the books are compared.
    program.run(6);
    program.expectBalancedBooks();
}

TEST_F(RateAppTest, AReportThatARestartOvertakesGoesOutAgain) {
    const std::int64_t before = rateBeforeARestart(server::Fault::Kind::LOSE);
    // Waits for the sum, since here the payment may come only after the restart, when the report
    // is sent again.
    program.waitUntil([&] { return coins() == before + 1000; }, "the reward");
    program.run(6);
    program.expectBalancedBooks();
}

TEST_F(RateAppTest, AnAnswerThatARestartOvertakesAddsNothingToTheNewBalance) {
    const std::int64_t before = rateBeforeARestart(server::Fault::Kind::DROP);
    // A fixed run in place of a wait for the sum: a reward paid twice would end at 2000 more and
    // be noticed.
    program.run(6);
    EXPECT_EQ(coins(), before + 1000);
    program.expectBalancedBooks();
}

TEST_F(RateAppTest, WhoGivesFewStarsSaysWhatHeMisses) {
    comeToTheQuestion();
    program.tap("2");
    program.tap("SUBMIT");
    program.waitForDialog<RateAppNegativeFeedbackDialog>();
    program.tap("Submit");
    EXPECT_TRUE(program.dialog<RateAppNegativeFeedbackDialog>()) << "nothing is written yet";
    program.type("messageText", "More cats");
    program.shoot("rate-feedback");
    // Read after the empty form was refused, so the 1000 coins belong to the submit that has a
    // text.
    const std::int64_t before = coins();
    program.tap("Submit");
    program.waitForNoDialog();
    EXPECT_EQ(coins(), before + 1000);
}

TEST_F(RateAppTest, WhoDeclinesHasAWeeksRest) {
    comeToTheQuestion();
    program.tap("*CLOSE*");
    program.waitForNoDialog();
    // Two good wins right after the refusal pass without the question.
    program.play(WIN);
    program.play(WIN);
    // Eight days, one more than the week of rest. The spin count is not set again, so a win and
    // the next spin are enough to bring the question back.
    program.server.passTime(std::chrono::days(8));
    program.comeBack();
    program.enter();
    program.play(WIN);
    program.tapReels();
    program.waitForDialog<RateAppDialog>();
    Core::dialogEngine->clearAll();  // one that never ends properly holds no spin either
    program.run(0.1);
    EXPECT_FALSE(model().isRating());
}

TEST_F(RateAppTest, TheLobbyLeadsToIt) {
    program.launch(support::TABLET);
    program.shoot("lobby-news-and-rate");
    program.tap("RATE");
    program.waitForDialog<RateAppDirectFlowDialog>();
    program.shoot("rate-direct");
    program.tap("LATER");
    program.waitForNoDialog();
    EXPECT_EQ(model().rating, RateAppModel::NOT_RATED);
}

}  // namespace
