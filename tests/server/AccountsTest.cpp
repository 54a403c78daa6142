/*
 * Logs in the way a client does and checks who may open which account, what a merge carries from a
 * guest's game into a social account, and what the server refuses. The helpers of the fixture
 * build the login requests, a guest being known by his uid and signature and a social player by
 * his uid with a token or a signature. The field configuration holds the login reply that the
 * session works with, while a plain social() or merge() just returns its reply, and enter() takes
 * such a reply up. Several tests therefore keep a copy of the old configuration, to come back
 * later with credentials that should have lost their force.
 */
#include "base/Url.h"
#include "server/features/Lobby.h"
#include "server/features/Profiles.h"
#include "server/features/Purchases.h"
#include "server/features/Spins.h"
#include "tests/server/Session.h"
#include "tests/server/SmallMachine.h"

namespace {

using server::Player;
using server::features::Unlocked;

class AccountsTest : public Session {
protected:
    // Refusals come back as a reply with "err" in it, so callers can look at that as at any other
    // field.
    Value bootVars(const std::string& query) {
        return client->http("POST", "/slots/remote/bootvars.php?installId=i1&" + query).json();
    }
    // What is passed as more replaces the token altogether, so an empty string makes a login with
    // no proof at all.
    Value social(const std::string& uid, const std::string& more = "&access_token=t") {
        return bootVars("fb_sig_network=net&fb_sig_user=" + uid + more);
    }
    // The account is an earlier login reply, from which the guest's number and signature are
    // taken.
    Value local(const Value& account, const std::string& more = {}) {
        return bootVars("fb_sig_network=fallback_sn&fb_sig_user=" + account["uid"].text() +
                        "&ssig=" + account["ssig"].text() + more);
    }
    static std::string mergeOf(const Value& local) {
        // Added to a social login, this names the guest's account and proves with its signature
        // that the game is his to move.
        return "&action=snmerge&snuid=" + local["uid"].text() + "&snssig=" + local["ssig"].text();
    }
    void spinOnce() {
        // The change falls on the account that the latest login opened, so the place of this call
        // within a test decides who has played.
        server.changePlayer([](Player& player) { player.record<server::features::Spins>().count = 1; });
    }
    // Both requests of a merge, as the client sends them.
    Value merge(const Value& account, const std::string& uid) {
        // This reply is dropped on purpose: the game moves with the second request, which carries
        // the proofs of both accounts.
        local(account, "&action=snmerge");
        return social(uid, "&access_token=t" + mergeOf(account));
    }
};

TEST_F(AccountsTest, ASocialAccountOpensToItsTokenOrSignatureOnly) {
    EXPECT_EQ(social("1234", "")["err"].text(), "MSG_UNRECOGNISED_USER");
    // The first login with a token creates the account and ties it to that token, which is why
    // another token is refused below while the signature is accepted.
    const Value account = social("1234");
    EXPECT_EQ(account["uid"].text(), "1234");
    EXPECT_EQ(social("1234", "&access_token=other")["err"].text(), "MSG_UNRECOGNISED_USER");
    EXPECT_EQ(social("1234", "&ssig=" + account["ssig"].text())["uid"].text(), "1234");
    // The number of a guest's account must not open as a social one, whatever token comes with it.
    EXPECT_EQ(social(configuration["uid"].text())["err"].text(), "MSG_UNRECOGNISED_USER");
    EXPECT_TRUE(bootVars("fb_sig_network=fallback_sn&fb_sig_user=-1&ac_check=true").has("response_type"));
}

TEST_F(AccountsTest, TheFirstDeviceHearsOfTheSecond) {
    enter(social("1234"));
    social("1234");  // which gets a signature of its own
    EXPECT_EQ(ask("uData")["err"].text(), "MSG_OLD_SESSION");
    EXPECT_EQ(post("remote/rate.php", "rating=5")["err"].text(), "MSG_OLD_SESSION");
    // A fresh connection with the old login must fail as well, or the first device could simply
    // connect again.
    client->connect();
    EXPECT_EQ(client->ask(Client::login(configuration))["err"].text(), "MSG_OLD_SESSION");
}

TEST_F(AccountsTest, ASocialNumberDoesNotBlockNewInstalls) {
    // Lies just ahead of the first guest's number, where a new install might otherwise be placed.
    // The social player takes it first.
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
    // The 77 coins arrive together with the gift for connecting, which the guest's configuration
    // had announced as fbcc.
    EXPECT_EQ(ask("uData")["cr"].whole(), 77 + local["fbcc"].whole());
    EXPECT_EQ(configuration["u"][0].whole(), 4);

    EXPECT_EQ(client->ask(Client::login(local))["err"].text(), "MSG_UNRECOGNISED_USER");
    // The guest's game has already gone to the first account, so a second one gets the coins of a
    // beginner, with neither the 77 nor a gift.
    enter(merge(local, "5678"));
    EXPECT_EQ(coins(), server::Books().coins);
}

TEST_F(AccountsTest, WhoLostTheReplyToHisMergeIsSentToTheSocialLogin) {
    server.changePlayer([](Player& player) { player.level = 20; });
    const Value old = configuration;
    merge(old, "1234");
    // The client may repeat either kind of request after losing the reply, and both must lead it
    // on to the social login instead of to an error.
    for (const char* request : {"", "&action=snmerge"}) {
        EXPECT_EQ(base::json::write(local(old, request)), R"({"response_type":"social"})") << request;
    }
    // The redirection gives nothing away: the guest's old signature does not open the account that
    // his game went to.
    EXPECT_EQ(social("1234", "&ssig=" + old["ssig"].text())["err"].text(), "MSG_UNRECOGNISED_USER");
    // Repeating the whole merge must not put an empty game over the one that has moved, so the
    // level stays at 20.
    merge(old, "1234");
    EXPECT_EQ(server.player().level, 20);
}

TEST_F(AccountsTest, TheConnectionOfAMergedAccountReachesNobodyElse) {
    // These stand in the way, so that the next number is further on than the count of accounts.
    for (int ahead : {3, 4}) social(server::keyOf(configuration["uid"].whole() + ahead));
    enter(client->startUp());
    const Value old = configuration;
    merge(old, "1234");
    const Value newcomer = client->startUp();
    EXPECT_NE(newcomer["uid"].text(), old["uid"].text());
    EXPECT_EQ(newcomer["fid"].whole(), old["fid"].whole());
    // The session's connection was opened for the guest who has since been merged. It must find no
    // user, and above all not the newcomer.
    EXPECT_EQ(ask("unlockMachineWithKeys", {{"id", 1}})["err"].text(), "MSG_SESSION_NO_USER");
}

TEST_F(AccountsTest, ConnectingPaysOnceForATrueMergeAndSaysSo) {
    const std::int64_t before = coins();
    const std::int64_t gift = configuration["fbcc"].whole();
    const Value old = configuration;
    EXPECT_TRUE(old["ac_check"].flag()) << "which offers the gift";
    // A valid signature, but the account is asked to merge with itself. That must neither succeed
    // nor pay the gift.
    const std::string itself = "&ssig=" + old["ssig"].text() + mergeOf(old);
    EXPECT_EQ(social(old["uid"].text(), itself)["err"].text(), "MSG_UNRECOGNISED_USER");
    EXPECT_EQ(coins(), before);

    server::Machine machine = smallMachine();
    machine.title = "Pearl Pirates";
    server.with([&](server::Game& game) { game.catalogue.add(machine); });
    // Gives the message something to tell: it has to name the machine on which spins are left. The
    // title goes in with a plain space and comes back with a no-break one.
    server.changePlayer(
        [&](Player& player) { player.record<server::features::Spins>().freeSpins[machine.id].left = 4; });
    merge(old, "1234");  // and he quits before he has read the message
    // The second merge finds the gift already paid and still repeats the news, because nobody has
    // seen it yet.
    enter(merge(old, "1234"));
    EXPECT_EQ(coins(), before + gift);
    EXPECT_FALSE(configuration.has("ac_check"));
    EXPECT_EQ(configuration["onload_coins"].whole(), gift);
    const std::string news = base::url::decode(configuration["onload_message"].text());
    for (const char* word : {"25,000", "free spins wait for you: Pearl\u00a0Pirates"}) {
        EXPECT_NE(news.find(word), std::string::npos) << news;
    }
    // With this the message counts as delivered, so the login after it comes without one.
    ask("getInitData");

    // Another new guest connects to the same account, and the gift is not paid a second time.
    enter(merge(client->startUp(), "1234"));
    EXPECT_EQ(coins(), before + gift);
    EXPECT_FALSE(configuration.has("onload_message"));
}

TEST_F(AccountsTest, AGuestHearsThatHisGameStaysWhereAnAccountWasPlayedBefore) {
    social("1234");
    // Falls on account 1234, which was opened last. From now on it counts as played, so a guest's
    // game can no longer move into it.
    spinOnce();
    restart();
    EXPECT_TRUE(configuration.has("ac_check"));
    EXPECT_FALSE(merge(configuration, "1234").has("onload_message")) << "he has not played";
    restart();
    EXPECT_FALSE(configuration.has("ac_check") || configuration.has("fbcc")) << "it would bring none";
    // This time it is the guest who has played, so he has something to lose and must be told where
    // it stays.
    spinOnce();
    const Value account = merge(configuration, "1234");
    EXPECT_TRUE(account["guestStays"].flag());
    EXPECT_NE(base::url::decode(account["onload_message"].text()).find("Log out to return"), std::string::npos);
    EXPECT_FALSE(merge(configuration, "5678").has("guestStays")) << "it has moved into the new one";
}

TEST_F(AccountsTest, AGuestsGameMovesIntoAnAccountOnlyIfNothingIsLostThere) {
    using server::features::Customer;
    const std::int64_t gift = configuration["fbcc"].whole();
    const struct {
        const char* what;
        std::function<void(Player&)> earlier;  // what was done there
        bool moves;
        // What the earlier step leaves in the account on top of the gift, and what has to be there
        // still after the guest's coins have moved in.
        std::int64_t more = 0;
        bool hasGift = true;  // from a guest who came with nothing
    } cases[] = {
        {"looked around", [](Player&) {}, true},
        {"took what is free",
         [](Player& player) {
             player.coins.add(2500);
             player.gems.add(1);
         },
         true, 2500},
        {"took coins, but had no gift", [](Player& player) { player.coins.add(2500); }, true, 2500, false},
        {"played", [](Player& player) { player.record<server::features::Spins>().count = 1; }, false},
        {"paid", [](Player& player) { player.record<Customer>().hasPaid = true; }, false},
        {"spent chips", [](Player& player) { player.gems.spend(1); }, false},
    };
    int account = 0;
    for (const auto& c : cases) {
        SCOPED_TRACE(c.what);
        const std::string uid = server::keyOf(1234 + ++account);
        // The first way connects a fresh guest and so brings the gift at once. The second opens
        // the account directly, so that the gift is still due when the real guest arrives.
        c.hasGift ? merge(client->startUp(), uid) : social(uid);
        server.changePlayer(c.earlier);
        const Value guest = client->startUp();
        spinOnce();
        // A single coin marks the guest's game, so the sum below tells whose coins were kept.
        server.changePlayer([](Player& player) { player.coins = 1; });
        EXPECT_NE(merge(guest, uid).has("guestStays"), c.moves);
        EXPECT_EQ(server.player().uid, uid);
        // Where the game moves, the guest's 1 coin replaces the starting coins: "took what is
        // free" ends at 1 + gift + 2500. Where it stays, the account has its own FIRST_COINS +
        // gift. The gift is in both, as it does not depend on the move.
        EXPECT_EQ(coins(), (c.moves ? 1 : server::economy::FIRST_COINS) + gift + c.more);
        // A guest whose game has moved is sent to the social login, while one whose game stayed
        // can still open it.
        EXPECT_EQ(local(guest).has("response_type"), c.moves);
    }
}

TEST_F(AccountsTest, WhatIsNoPartOfAGameStaysInTheAccountThatAGuestsGameMovesInto) {
    enter(merge(client->startUp(), "1234"));
    post("remote/updateProfile.php", "name=Anna&pic_supplied=0");
    server.passTime(std::chrono::days(1));
    // Counted after the day has passed, so that nothing but the merge could change the number.
    const std::size_t gifts = social("1234")["requests"].size();
    const Value guest = client->startUp();
    spinOnce();
    enter(merge(guest, "1234"));
    // The spin shows that the guest's game did move in, without which the two checks below would
    // prove nothing.
    EXPECT_EQ(server.player().record<server::features::Spins>().count, 1);
    EXPECT_EQ(configuration["requests"].size(), gifts);
    EXPECT_EQ(configuration["customProfile"]["name"].text(), "Anna");

    // Nothing moves into one that is to be deleted.
    enter(merge(client->startUp(), "5678"));
    post("gdpr.php", "consented=0");
    const Value other = client->startUp();
    spinOnce();
    EXPECT_TRUE(merge(other, "5678").has("guestStays"));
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
    // More than 32 bits can hold, so the figure must pass through the message, the record and the
    // reply at full width.
    EXPECT_EQ(ask("updateUser", {{"newVals", Value::object({{"cr", 5000000000}})}})["udata"]["cr"].whole(), 5000000000);
    EXPECT_EQ(ask("updateUser", {{"newVals", Value::object({{"kc", 3}})}})["udata"]["kc"].whole(), 3);
    for (const Value& bad : {Value(-1), Value(1.5), Value("many"), Value(1e300), Value(nullptr)}) {
        // A valid cr of 1 goes along with each bad value. The balance checked at the end is
        // unchanged, so one bad value must stop the whole update and not just its own field.
        EXPECT_EQ(ask("updateUser", {{"newVals", Value::object({{"cr", 1}, {"gems", bad}})}})["err"].text(),
                  "MSG_BAD_REQUEST")
            << bad.toText();
    }
    EXPECT_EQ(coins(), 5000000000);
}

TEST_F(AccountsTest, OfAccountsThatDidNothingOnlyTheLatestAreKept) {
    const Value idle = client->startUp();
    const Value player = configuration;
    // Makes this account one that has done something, which idle has not. That is the difference
    // on which keeping or dropping depends.
    ask("returnToLobby");
    server.with([](server::Game& game) {
        for (int others = 0; others < 6000; ++others) game.players.create("");
        // Of the idle accounts, 6000 new and the one from above, the latest 5000 remain, and the
        // player who did something is the one more.
        EXPECT_EQ(game.database.integer("SELECT COUNT(*) FROM players"), 5000 + 1);
    });
    const Value anew = client->startUp(idle);
    EXPECT_TRUE(anew.has("uid")) << "his key opens nothing any more, and must not keep him out";
    EXPECT_NE(anew["uid"].text(), idle["uid"].text());
    restart();
    EXPECT_EQ(configuration["uid"].text(), player["uid"].text());
}

TEST_F(AccountsTest, ARecordCannotSwell) {
    // A message made for this test that lets a record grow by any wanted size, since it appends
    // and does not replace.
    server.addMessage("write", [](Player& player, const Value& message) {
        player.record<server::features::Profile>().message += std::string(std::size_t(message["size"].whole()), 'x');
        return Value();
    });
    EXPECT_FALSE(ask("write", {{"size", 100'000}}).has("err"));
    // The limit is on the record as a whole: neither size is refused for itself, but 100,000 and
    // 150,000 together are too much. The refused text must leave no trace, as the final size of
    // 100,001 shows.
    EXPECT_EQ(ask("write", {{"size", 150'000}})["err"].text(), "MSG_BAD_REQUEST");
    EXPECT_FALSE(ask("write", {{"size", 1}}).has("err")) << "he plays on";
    EXPECT_EQ(server.player().record<server::features::Profile>().message.size(), 100'001u);
}

TEST_F(AccountsTest, StatisticsKeepNoSignature) {
    const std::string signature = configuration["ssig"].text();
    post("remote/ss.php", "stats=" + base::url::encode(R"([{"ty":7,"s":")" + signature + R"("}])"));
    server.with([&](server::Game& game) {
        auto rows = game.database.query("SELECT record FROM statistics");
        ASSERT_TRUE(rows.next());
        // The row must still be there with its other contents, so the signature was taken out and
        // the report not simply dropped.
        EXPECT_NE(rows.text(0).find(R"("ty":7)"), std::string::npos);
        EXPECT_EQ(rows.text(0).find(signature), std::string::npos);
    });
}

}  // namespace
