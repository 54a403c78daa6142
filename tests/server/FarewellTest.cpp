/*
 * Checks, with requests such as a client sends, that a rating is paid once a version, that the
 * news count the machines, and that a player who withdraws his consent is deleted. Time is moved
 * on the server's clock, and a start-up must follow, for that is when the tests expect an account
 * to go. Deletions are read from the database itself, since no reply would tell of them.
 */
#include "tests/server/Session.h"
#include "tests/server/SmallMachine.h"

namespace {

// What the settings and the lobby offer beside the game: rating it, its news, and leaving it for good.
class FarewellTest : public Session {
protected:
    FarewellTest() {
        server.setSurprises({});
        server.with([](server::Game& game) { game.catalogue.add(smallMachine()); });
    }

    // The text is pasted behind FROM, so that a condition can follow the table's name, as in
    // players WHERE record LIKE '%coins%'.
    std::int64_t count(const std::string& table) {
        std::int64_t rows = 0;
        server.with([&](server::Game& game) { rows = game.database.integer("SELECT COUNT(*) FROM " + table); });
        return rows;
    }
    void leave() { EXPECT_TRUE(post("gdpr.php", "consented=0")["success"].flag()); }
};

TEST_F(FarewellTest, ARatingOrAWordIsRewardedOnceAVersion) {
    server.configure("latestVersion", R"("3.8.5")");
    const std::int64_t before = coins();
    const auto rate = [&](const std::string& form) { return post("remote/rate.php", form)["addedCredits"].whole(-1); };
    for (const char* form : {"rating=0&rated=1", "rating=3&sent_feedback=0&feedback_message=", "rating=99"}) {
        EXPECT_EQ(rate(form), 0) << form;
    }
    EXPECT_EQ(rate("rating=2&sent_feedback=1&feedback_message=More+cats"), 1000);
    EXPECT_EQ(rate("rating=5"), 0);
    server.configure("latestVersion", R"("3.8.6")");
    // A new last number is no new version: 3.8.6 pays nothing after 3.8.5, but 3.9.0 does.
    EXPECT_EQ(rate("rating=5"), 0);
    server.configure("latestVersion", R"("3.9.0")");
    EXPECT_EQ(rate("rating=5&flow_start_date=7"), 1000);
    // The repeated flow_start_date is told 1000 again but not paid again: the coins rise by 2000
    // in all, once for 3.8.5 and once for 3.9.0.
    EXPECT_EQ(rate("rating=5&flow_start_date=7"), 1000) << "the client has not heard it";
    EXPECT_EQ(rate("rating=5&flow_start_date=8"), 0);
    restart();
    EXPECT_FALSE(configuration["rateAppEnable"].flag(true)) << "another device would promise it again";
    EXPECT_EQ(rate("rating=5&flow_start_date=7"), 0) << "the balance that he has just read has them";
    EXPECT_EQ(coins(), before + 2000);
    server.configure("latestVersion", R"("3.10.0")");
    restart();
    EXPECT_TRUE(configuration["rateAppEnable"].flag());
    rate("rating=5&flow_start_date=" + std::string(100000, '7'));
    EXPECT_LT(base::json::write(server.player().saved()).size(), 10000u) << "each request reads and writes it";
}

TEST_F(FarewellTest, TheNewsCountTheMachines) {
    restart();
    EXPECT_NE(configuration["appNews"][0]["content"].text().find(" 1 "), std::string::npos)
        << "the machines that there are";
    EXPECT_EQ(post("remote/push_notif.php", "reg_id=x&timezone=0").size(), 0u);
}

TEST_F(FarewellTest, WhoPlaysAgainStays) {
    leave();
    server.passTime(std::chrono::days(29));
    restart();
    ask("spin", {{"sm", 1}, {"tbet", BET}});
    // Twice 29 days are more than the month, but the spin between them has called off the leaving.
    server.passTime(std::chrono::days(29));
    const Value old = configuration;
    restart();
    EXPECT_EQ(configuration["uid"].text(), old["uid"].text());
}

TEST_F(FarewellTest, WhoLeavesIsGoneAfterAMonth) {
    post("remote/reportProblem.php", "type=MSG_MOBILE_REPORT&email=me");
    post("remote/stat.php", "step=1");
    leave();
    const Value old = configuration;
    server.passTime(std::chrono::days(30));
    EXPECT_EQ(count("players WHERE record LIKE '%coins%'"), 1);
    // The first start-up after 30 days deletes nothing, so the new account makes two rows. The
    // next, a day later, leaves one.
    const Value other = client->startUp();
    EXPECT_EQ(count("players WHERE record LIKE '%coins%'"), 2) << "the clock may be wrong today";
    server.passTime(std::chrono::days(1));
    client->startUp(other);
    EXPECT_EQ(count("players WHERE record LIKE '%coins%'"), 1);
    EXPECT_EQ(count("reports") + count("statistics"), 0);
    restart();
    EXPECT_NE(configuration["uid"].text(), old["uid"].text());
    EXPECT_EQ(coins(), 50000);
}

TEST_F(FarewellTest, ASocialAccountCanBeginAnew) {
    const auto logIn = [&] {
        return client->http("POST", "/slots/remote/bootvars.php?fb_sig_network=net&fb_sig_user=1234&access_token=t")
            .json();
    };
    enter(logIn());
    server.changePlayer([](server::Player& player) { player.coins = 7; });
    leave();
    for (const int days : {30, 1}) {
        server.passTime(std::chrono::days(days));
        client->startUp();
    }
    enter(logIn());
    // The network's id stays the same, but the record is new: 50000 coins instead of the 7.
    EXPECT_EQ(configuration["uid"].text(), "1234");
    EXPECT_EQ(coins(), 50000);
}

}  // namespace
