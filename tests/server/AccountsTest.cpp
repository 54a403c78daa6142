#include "base/Url.h"
#include "server/features/Lobby.h"
#include "tests/server/Session.h"

namespace {

using server::Player;
using server::features::Unlocked;

class AccountsTest : public Session {
protected:
    Value bootVars(const std::string& query) {
        return client->http("POST", "/slots/remote/bootvars.php?installId=i1&" + query).json();
    }
    Value social(const std::string& uid, const std::string& more = "&access_token=t") {
        return bootVars("fb_sig_network=net&fb_sig_user=" + uid + more);
    }
    // Both requests of a merge, as the client sends them.
    Value merge(const Value& local, const std::string& uid, const std::string& award = {}) {
        const std::string from = local["uid"].text();
        const std::string signature = local["ssig"].text();
        bootVars("fb_sig_network=fallback_sn&action=snmerge&fb_sig_user=" + from + "&ssig=" + signature + award);
        return social(uid, "&access_token=t&action=snmerge&snuid=" + from + "&snssig=" + signature);
    }
};

TEST_F(AccountsTest, ASocialAccountOpensToItsTokenOrSignatureOnly) {
    EXPECT_EQ(social("1234", "")["err"].text(), "MSG_UNRECOGNISED_USER");
    const Value account = social("1234");
    EXPECT_EQ(account["uid"].text(), "1234");
    EXPECT_EQ(social("1234", "&access_token=other")["err"].text(), "MSG_UNRECOGNISED_USER");
    EXPECT_EQ(social("1234", "&ssig=" + account["ssig"].text())["uid"].text(), "1234");
    EXPECT_EQ(social(configuration["uid"].text())["err"].text(), "MSG_UNRECOGNISED_USER");
    EXPECT_TRUE(bootVars("fb_sig_network=fallback_sn&fb_sig_user=-1&ac_check=true").has("response_type"));
}

TEST_F(AccountsTest, ASocialNumberDoesNotBlockNewInstalls) {
    const std::string taken = server::keyOf(configuration["uid"].whole() + 2);
    social(taken);
    social("-1");
    const Value newcomer = client->startUp();
    EXPECT_TRUE(newcomer.has("uid"));
    EXPECT_NE(newcomer["uid"].text(), taken);
}

TEST_F(AccountsTest, AMergeMovesEverythingAndCopiesNothing) {
    server.changePlayer([](Player& player) {
        player.coins = 77;
        player.record<Unlocked>().machines = {4};
    });
    const Value local = configuration;
    enter(merge(local, "1234"));
    EXPECT_EQ(ask("uData")["cr"].whole(), 77);
    EXPECT_EQ(configuration["u"][0].whole(), 4);

    EXPECT_EQ(client->ask(Client::login(local))["err"].text(), "MSG_UNRECOGNISED_USER");
    enter(merge(local, "5678"));
    EXPECT_EQ(coins(), server::Books().coins);
}

TEST_F(AccountsTest, ConnectingPaysOnce) {
    const std::int64_t awarded = coins() + configuration["fbcc"].whole();
    merge(configuration, "1234", "&awardCoins=true");
    EXPECT_EQ(coins(), awarded);
    merge(client->startUp(), "1234", "&awardCoins=true");
    EXPECT_EQ(coins(), awarded);
}

TEST_F(AccountsTest, OnlyANewPlayerIsWelcomed) {
    EXPECT_TRUE(base::url::decode(configuration["onload_message"].text()).starts_with("Welcome to"));
    restart();
    EXPECT_FALSE(configuration.has("onload_message"));
}

TEST_F(AccountsTest, OnlyStaffSetTheirBalances) {
    const auto isAdmin = [&] { return configuration.has("globatriumvanex80617"); };
    EXPECT_FALSE(isAdmin());
    EXPECT_EQ(ask("updateUser", {{"newVals", Value::object({{"cr", 5}})}})["err"].text(), "MSG_NOT_STAFF");

    server.setStaff(true);
    restart();
    EXPECT_TRUE(isAdmin());
    EXPECT_EQ(ask("updateUser", {{"newVals", Value::object({{"cr", 5000000000}})}})["udata"]["cr"].whole(), 5000000000);
    EXPECT_EQ(ask("updateUser", {{"newVals", Value::object({{"kc", 3}})}})["udata"]["kc"].whole(), 3);
    for (const Value& bad : {Value(-1), Value(1.5), Value("many"), Value(1e300), Value(nullptr)}) {
        EXPECT_EQ(ask("updateUser", {{"newVals", Value::object({{"cr", 1}, {"gems", bad}})}})["err"].text(),
                  "MSG_BAD_REQUEST")
            << bad.toText();
    }
    EXPECT_EQ(coins(), 5000000000);
}

TEST_F(AccountsTest, StatisticsKeepNoSignature) {
    const std::string signature = configuration["ssig"].text();
    post("remote/ss.php", "stats=" + base::url::encode(R"([{"ty":7,"s":")" + signature + R"("}])"));
    server.with([&](server::Game& game) {
        auto rows = game.database.query("SELECT record FROM statistics");
        ASSERT_TRUE(rows.next());
        EXPECT_NE(rows.text(0).find(R"("ty":7)"), std::string::npos);
        EXPECT_EQ(rows.text(0).find(signature), std::string::npos);
    });
}

TEST(DatabaseTest, AnOlderFileIsUpgradedAndANewerOneLeftAlone) {
    const Folder folder;
    const std::string path = folder.path / "players.db";
    server::Database(path).runScript(R"(PRAGMA user_version = 0;
        INSERT INTO players (uid, session, record) VALUES ('7', 1, '{"cr":123,"gems":4}'))");
    {
        server::Database database(path);
        EXPECT_EQ(server::Players(database).find("7")->coins, 123);
        database.runScript("PRAGMA user_version = 1000");
    }
    EXPECT_THROW(server::Database{path}, std::runtime_error);
}

}  // namespace
