/*
 * Plays a player of the network whose friends are run by the server, and checks what reaches his
 * inbox, what it pays and what the friends send back. Gifts come due as the server's clock moves
 * on, so the tests pass time first and then look with inbox or collect. In the other direction
 * send and askFor write to friends, who answer some minutes later. Where the regular gifts would
 * blur a count, a test empties the inbox or moves nextGifts on.
 */
#include "server/features/Friends.h"

#include "base/Url.h"
#include "server/Economy.h"
#include "server/features/Collections.h"
#include "server/features/PrizeSystem.h"
#include "tests/server/Session.h"
#include "tests/server/SmallMachine.h"

namespace {

using base::json::write;
using server::Player;
using server::Surprise;
using server::features::ComputerFriend;
using server::features::Friends;

constexpr std::int64_t GIFT = server::economy::COINS_FROM_A_FRIEND;
constexpr std::chrono::seconds PERIOD(server::economy::FRIENDS_PERIOD);

// A player who is signed in to the network, and to whom friends send gifts.
class FriendsTest : public Session {
protected:
    FriendsTest() {
        // Set before the sign-in, so that the first configuration already brings the gifts.
        server.setSurprises({Surprise::FRIENDS});
        enter(signIn("1234"));
    }

    Value signIn(const std::string& uid) {
        return client->http("POST", "/slots/remote/bootvars.php?fb_sig_network=net&access_token=t&fb_sig_user=" + uid)
            .json();
    }
    Value inbox() { return post("remote/latestBootvars.php", "", "&vars%5B%5D=requests")["requests"]; }

    Value answer(const std::string& batch) {
        return post("requestcenter/remote/query.php", "req_batch=" + base::url::encode(batch), "&action=rc");
    }
    // Takes all that is in the inbox, and tells what came of it.
    std::int64_t collect() {
        const std::int64_t before = coins();
        std::string ids;
        const Value open = inbox();
        // The ids go out in one batch, joined by commas, as in 1,2,3. An empty inbox sends an
        // empty list, which pays nothing.
        for (const Value& request : open.items()) ids += (ids.empty() ? "" : ",") + request["id"].toText();
        answer(R"([{"accept_req_ids":")" + ids + R"("}])");
        return coins() - before;
    }
    // Writes the lists as recip_ids[0], request_ids[0] and so on, with the brackets encoded. The
    // friend's uid is added to the id, so one call gives every friend a request id of his own,
    // such as a_700000011.
    void send(const std::string& type, const std::string& id, const std::vector<std::string>& friends) {
        std::string query = "&request_data%5Btype%5D=" + type;
        for (std::size_t i = 0; i < friends.size(); ++i) {
            const std::string index = "%5B" + std::to_string(i) + "%5D=";
            query += "&recip_ids" + index + friends[i] + "&request_ids" + index + id + "_" + friends[i];
        }
        post("remote/add_requests.php", "", query);
    }
    // Leaves the inbox empty, with no gift due for hours.
    void clearInbox() {
        server.changePlayer([](Player& player) { player.record<Friends>().inbox.clear(); });
    }
};

TEST_F(FriendsTest, ThreeFriendsGiveEveryFewHoursAndAnInboxDoesNotOverflow) {
    EXPECT_EQ(write(configuration["requests"][0]),
              R"({"id":1,"sender_uid":"700000001","inv_type":"8","inv_subtype":"","v":1000})");
    EXPECT_EQ(configuration["requests"].size(), 3u);
    server.passTime(PERIOD - std::chrono::seconds(1));
    EXPECT_EQ(inbox().size(), 3u);
    server.passTime(std::chrono::seconds(1));
    EXPECT_EQ(inbox().size(), 6u);
    // A hundred periods at three gifts each would bring 300, but the inbox stops at COUNT.
    server.passTime(100 * PERIOD);
    EXPECT_EQ(inbox().size(), std::size_t{ComputerFriend::COUNT});

    enter(client->startUp());
    EXPECT_EQ(write(configuration["requests"]), "[]") << "a local account has no friends";
}

TEST_F(FriendsTest, AGiftIsPaidOnceAndWithinTheLimitOfItsPeriod) {
    const std::int64_t before = coins();
    // Number 1 comes twice, 77 is not in the inbox, and the last two entries are no numbers: one
    // gift is paid. Number 2 is ignored and cannot be accepted afterwards, so of three requests
    // one is left.
    answer(R"([{"accept_req_ids":"1,1,77,,x"},{"ignore_req_ids":"2"}])");
    answer(R"([{"accept_req_ids":"1,2"}])");
    EXPECT_EQ(coins(), before + GIFT);
    EXPECT_EQ(inbox().size(), 1u);
    for (const char* nonsense : {"", "[", "{}", "[7]", R"([{"accept_req_ids":{}}])"}) {
        EXPECT_EQ(write(answer(nonsense)), "{}") << nonsense;
    }

    clearInbox();
    server.changePlayer([](Player& player) {
        Friends& friends = player.record<Friends>();
        friends.inbox.push_back({.id = 90, .sender = ComputerFriend::uid(0), .type = "20", .subtype = "23012,"});
        // Twelve gifts worth 5 to 16 coins meet a limit of ten a period, of which one is used up.
        // Nine are paid, 5 to 13, which makes 81, and those of 14, 15 and 16 stay.
        for (int i = 0; i < 12; ++i) friends.inbox.push_back({.id = 100 + i, .sender = "700000002", .coins = 5 + i});
    });
    EXPECT_EQ(collect(), 5 + 6 + 7 + 8 + 9 + 10 + 11 + 12 + 13) << "one was collected before; a prize does not count";
    EXPECT_EQ(inbox().size(), 3u) << "the others wait";
    enter(signIn("1234"));
    EXPECT_EQ(configuration["gimaxcol"].whole(), 10);
    EXPECT_EQ(configuration["gncp"].whole(), 10);
    EXPECT_EQ(configuration["gfcp"].whole(), NOON);

    // With 61 seconds to go the limit still holds, and with 59 it no longer does. The server must
    // be a little early, or it would refuse what the client already offers.
    server.passTime(PERIOD - std::chrono::seconds(61));
    EXPECT_EQ(collect(), 0);
    server.passTime(std::chrono::seconds(2));
    EXPECT_EQ(collect(), 14 + 15 + 16) << "the client's period has ended a little earlier";
    server.passTime(PERIOD);
    EXPECT_EQ(signIn("1234")["gncp"].whole(), 0);
}

TEST_F(FriendsTest, AFriendAnswersAGiftAndAShareOnceInAWhile) {
    const std::string one = ComputerFriend::uid(10);
    const auto wait = [&](int minutes) {
        server.passTime(std::chrono::minutes(minutes));
        return inbox().size();
    };
    clearInbox();
    // The player himself and a uid that is no computer friend get the same gift, but one answer
    // comes, and not within the first minute.
    send("8", "a", {one, "1234", "5678"});
    EXPECT_EQ(wait(1), 0u);
    EXPECT_EQ(wait(10), 1u);
    EXPECT_EQ(inbox()[0]["sender_uid"].text(), one);
    clearInbox();
    send("8", "b", {one});
    send("11", "c", {one});
    send("1", "d", {one});
    EXPECT_EQ(wait(11), 0u);
    // The second gift, at 660 seconds (1 + 10 minutes), has not moved the time of the first, which
    // stays at NOON. The share is listed with its own time, and type 1 is not listed at all.
    EXPECT_EQ(write(signIn("1234")["shareRecentSends"]), R"({"11":[["700000011",)" + std::to_string(NOON + 660) +
                                                             R"(]],"8":[["700000011",)" + std::to_string(NOON) + "]]}");

    enter(signIn("1234"));
    server.passTime(PERIOD);
    // Looking lets the gifts that are due arrive, so that clearing removes them and the counts
    // below show answers alone.
    inbox();
    clearInbox();
    send("8", "a", {one});  // which the client repeats
    EXPECT_EQ(wait(11), 0u);
    send("8", "e", {one});
    EXPECT_EQ(wait(11), 1u);
    // Another eleven minutes bring no second answer to the same gift.
    EXPECT_EQ(wait(11), 1u);
}

TEST_F(FriendsTest, APrizeIsAskedForAtAPriceAndSentInTheOldSystem) {
    using server::features::Collections;
    server.with([](server::Game& game) { game.catalogue.add(smallMachine()); });
    // The code of the prize travels inside the address, which is encoded as a whole because it has
    // its own question mark and ampersand.
    const auto askFor = [&](const std::string& id, const std::string& code) {
        post("remote/add_requests.php", "",
             "&request_data%5Btype%5D=20&recip_ids%5B0%5D=700000011&request_ids%5B0%5D=" + id +
                 "&request_data%5Burl%5D=" + base::url::encode("https://a/?inv_type=20&inv_subtype=" + code));
    };
    // Starts each case afresh: 1000 coins, no earlier requests or contacts, and the next regular
    // gifts a whole period away, so that whatever arrives has been asked for.
    const auto setSystem = [&](int cohort) {
        server.changePlayer([=](Player& player) {
            player.coins = 1000;
            player.record<server::features::PrizeSystem>().cohort = cohort;
            player.record<Friends>() = {.nextGifts = player.present.now + PERIOD.count()};
        });
    };
    const std::int64_t price = server::economy::COLLECTION_TIERS[0].askCost;
    setSystem(2);
    askFor("a", "1003");
    EXPECT_EQ(coins(), 1000) << "there are none to be had";
    setSystem(1);
    askFor("a", "1007");
    EXPECT_EQ(coins(), 1000) << "no prize";
    setSystem(1);
    askFor("a", std::string(10000, '0') + "1003");  // which he must not be sent back
    askFor("a", "1003");
    askFor("b", "1003");
    // Three requests, one price: the friend takes no second one so soon. The reply below names the
    // plain 1003, not the code with ten thousand zeros.
    EXPECT_EQ(coins(), 1000 - price) << "the others come too early";
    EXPECT_EQ(inbox().size(), 0u);
    server.passTime(std::chrono::minutes(10));
    EXPECT_EQ(write(inbox()), R"([{"id":1,"sender_uid":"700000011","inv_type":"14","inv_subtype":"1003","v":0}])");
    EXPECT_EQ(collect(), 0);
    // Code 1003 is counted at machine 1, symbol 3.
    EXPECT_EQ(server.player().record<Collections>().machines[1].symbols[3].prizes, 1);

    setSystem(1);
    for (const char* id : {"c", "d"}) {
        askFor(id, "1003");
        server.passTime(PERIOD);
    }
    // Two periods have passed since setSystem, so the regular gifts are due again and must be put
    // off once more, or they would be counted with the two answers.
    server.changePlayer(
        [](Player& player) { player.record<Friends>().nextGifts = player.present.now + PERIOD.count(); });
    EXPECT_EQ(inbox().size(), 2u) << "though he had not looked into it";

    // In each period a friend comes by himself, unless the last one still waits.
    server.changePlayer([](Player& player) { player.record<Friends>() = {}; });
    const auto countPrizes = [&] {
        int prizes = 0;
        const Value open = inbox();
        for (const Value& request : open.items()) prizes += request["inv_subtype"].text().starts_with("100") ? 1 : 0;
        return prizes;
    };
    EXPECT_EQ(countPrizes(), 1);
    server.passTime(PERIOD);
    EXPECT_EQ(countPrizes(), 1);
    // Cohort 2 hides the prize that waits, without anything being taken or refused.
    server.changePlayer([](Player& player) { player.record<server::features::PrizeSystem>().cohort = 2; });
    EXPECT_EQ(countPrizes(), 0) << "they wait with the old system";
}

TEST_F(FriendsTest, TheIdsOfHisRequestsTakeLittleRoom) {
    for (const char* type : {"8", "9", "10"}) send(type, std::string(5000, 'a'), {"700000001"});
    EXPECT_EQ(server.player().record<Friends>().contacts["700000001"].sent.size(), 3u);
    // Three ids of 5000 letters would take 15000 if kept whole. The three entries must still be
    // there, as they tell a repeated request from a new one.
    EXPECT_LT(write(server.player().saved()["friends"]).size(), 1000u);
}

TEST_F(FriendsTest, NobodyBecomesAComputerFriend) {
    // The first and the last uid of the crowd are refused. Number 0 is 700000001 and number 10 is
    // 700000011, so 700000121 would be number 120 and is open to a real player.
    EXPECT_EQ(signIn(ComputerFriend::uid(0))["err"].text(), "MSG_UNRECOGNISED_USER");
    EXPECT_EQ(signIn(ComputerFriend::uid(ComputerFriend::CROWD - 1))["err"].text(), "MSG_UNRECOGNISED_USER");
    EXPECT_TRUE(signIn("700000121").has("uid"));
}

TEST_F(FriendsTest, TheConfigurationTurnsGiftsOnAndTheirLimitOff) {
    server.setSurprises({});
    enter(signIn("1234"));
    EXPECT_FALSE(configuration.has("invite_data"));
    EXPECT_EQ(configuration["requests"].size(), 0u);
    EXPECT_EQ(collect(), 0);

    server.configure("fbGiftingSharingEnabled", "\"1\"");
    server.configure("gimaxcol", "0");
    // signIn puts the uid at the end of its query, so a further parameter can be hung on it.
    enter(signIn("1234&lang=fr_FR"));
    EXPECT_EQ(configuration["invite_data"].size(), 15u);
    EXPECT_EQ(configuration["invite_data"]["8"]["message"].text(), "{user name} vous offre des pièces !");
    EXPECT_EQ(configuration["giftvals"]["16_2"].whole(), 1000);
    EXPECT_EQ(configuration["gimaxcol"].whole(), 0);
    server.passTime(5 * PERIOD);
    // Twelve gifts in one go are two more than the usual limit of ten: a gimaxcol of 0 means no
    // limit, not that nothing may be collected.
    EXPECT_EQ(collect(), 12 * GIFT);
}

}  // namespace
