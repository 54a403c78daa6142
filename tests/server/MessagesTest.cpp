/*
 * Checks how the server treats messages whatever the network does to them: carried out once,
 * repeated with the same reply, refused without a trace, or turned away. A session begins with
 * startUp, which gives the account its uid, signature and fid; logIn then ties a connection to it,
 * while post signs each message instead. A message is known again by its fid and its req. Later
 * tests crowd the server with connections, send it nonsense, order faults, and start a second
 * server on the same database.
 */
#include <gtest/gtest.h>

#include <list>

#include "server/Game.h"
#include "tests/server/Client.h"

namespace {

using base::Value;
using server::Fault;

class MessagesTest : public testing::Test {
protected:
    MessagesTest() {
        server.start();
        // A message made for these tests. It adds the coins before it looks at the sum, so a
        // refusal comes when the player has already been changed, and the server has to undo it.
        server.addMessage("earn", [](server::Player& player, const Value& message) {
            player.coins.add(message["coins"].whole());
            if (player.coins > 1000000) throw server::Refusal("MSG_TOO_RICH");
            return Value::object({{"thanks", true}});
        });
        // Waits until the server has started, because a Client connects as soon as it is made.
        client.emplace(server);
        account = client->startUp();
        // The balance of a fresh player, from which the tests count.
        coins = server::Player().coins;
    }

    // Takes the fid from account at the time of the call. After a new startUp the same number
    // therefore makes a different message.
    Value earn(int number, int amount = 10) const {
        return Value::object({{"m", "earn"}, {"coins", amount}, {"req", number}, {"fid", account["fid"]}});
    }
    // Needs no log-in, as the body carries uid and signature itself. They are set on a copy, so
    // the caller's message can be sent again unchanged.
    Value post(const Value& message) const {
        Value body = message.copy();
        body.set("uid", account["uid"]);
        body.set("sig", account["ssig"]);
        return client->http("POST", "/", base::json::write(body)).json();
    }
    // Opens a new connection each time. A failed ASSERT ends this helper but not the test that
    // called it.
    void logIn() {
        client->connect();
        ASSERT_EQ(client->ask(Client::login(account))["status"].text(), "ok");
    }

    server::GameServer server{{}};
    // Declared after the server, so that it is destroyed before it.
    std::optional<Client> client;
    Value account;
    std::int64_t coins = 0;
};

TEST_F(MessagesTest, CarriesOutAMessageOnceOnWhateverRoadItComesAgain) {
    logIn();
    const Value first = client->ask(earn(1));
    EXPECT_EQ(first["udata"]["cr"].whole(), coins + 10);
    EXPECT_EQ(first["req"].whole(), 1);
    EXPECT_FALSE(first.has("resendReqId"));
    EXPECT_FALSE(first.has("err"));

    // Both repetitions have been sent, one on each road, before the first is looked at. The coins
    // stay at + 10.
    for (const Value& again : {client->ask(earn(1)), post(earn(1))}) {
        EXPECT_EQ(again["resendReqId"].whole(), 1);
        EXPECT_EQ(again["udata"]["cr"].whole(), coins + 10);
    }
    // Now the other way round: first by post, then on the connection. Both roads share one memory
    // of what has been done.
    EXPECT_EQ(post(earn(2))["udata"]["cr"].whole(), coins + 20);
    EXPECT_EQ(client->ask(earn(2))["resendReqId"].whole(), 2);
}

// Then the client starts anew, and learns the right time. A clock that is put back again and again never has it do so.
TEST_F(MessagesTest, TellWhoPlaysThatTheComputersClockHasBeenPutRight) {
    logIn();
    int wrongVisits = 0;
    server.with([&](server::Game& game) {
        game.players.afterWrongVisit.add([&](server::Player&, std::int64_t) { ++wrongVisits; });
    });
    const auto startClock = [&](std::chrono::hours error) {
        server.with([=](server::Game& game) { game.clock.askSystem(error); });
    };
    EXPECT_FALSE(client->ask(earn(1)).has("err"));
    // A message already carried out is still answered from memory, but a new one is turned away,
    // which makes the client start anew.
    startClock(std::chrono::hours(-13));
    EXPECT_FALSE(client->ask(earn(1)).has("err")) << "it has been carried out";
    EXPECT_EQ(client->ask(earn(2))["err"].text(), "MSG_SESSION_NO_USER");
    account = client->startUp(account);
    EXPECT_EQ(wrongVisits, 1) << "what he began while it was behind goes on";
    logIn();
    startClock(std::chrono::hours(24));
    // The new session counts from 1 again, so this is no repetition. The sum of + 20 also shows
    // that message 2 has added nothing.
    EXPECT_EQ(client->ask(earn(1))["udata"]["cr"].whole(), coins + 20);
}

TEST_F(MessagesTest, KeepsNothingOfARefusedMessage) {
    logIn();
    EXPECT_EQ(client->ask(earn(1, 5000000))["err"].text(), "MSG_TOO_RICH");
    // The refused message has not used up its number: 1 is carried out now, and + 10 shows that
    // the 5000000 are gone.
    EXPECT_EQ(client->ask(earn(1))["udata"]["cr"].whole(), coins + 10);
    EXPECT_EQ(client->ask(Value::object({{"m", "none"}, {"req", 2}, {"fid", account["fid"]}}))["err"].text(),
              "MSG_UNKNOWN_REQUEST");
}

TEST_F(MessagesTest, NeverGivesAMessageAnothersReply) {
    logIn();
    client->ask(earn(1));
    // The number is the same but the amount is not. The old reply would be wrong here, and so
    // would a second payment.
    EXPECT_EQ(client->ask(earn(1, 99))["err"].text(), "MSG_BAD_REQUEST");
    // A jump to 1000 makes the server forget the reply to 1. It must still know that the number is
    // past, so in the end 1 and 1000 have been paid once each.
    client->ask(earn(1000));
    EXPECT_EQ(client->ask(earn(1))["err"].text(), "MSG_BAD_REQUEST") << "forgotten, but not carried out again";
    EXPECT_EQ(server.player().coins, coins + 20);
}

TEST_F(MessagesTest, KeepsLittleOfAPaddedMessage) {
    logIn();
    Value padded = earn(1);
    padded.set("padding", std::string(500000, 'x'));
    client->ask(padded);
    // The repetition is recognised although far less than the 500000 letters is stored, as the sum
    // below 2000 shows.
    EXPECT_EQ(client->ask(padded)["resendReqId"].whole(), 1);
    server.with([](server::Game& game) {
        EXPECT_LT(game.database.integer("SELECT SUM(LENGTH(question) + LENGTH(reply)) FROM replies"), 2000);
    });
}

TEST_F(MessagesTest, LeavesASharedReplyAsItWas) {
    const Value table = Value::object({{"shared", 1}});
    // Takes the place of the fixture's message and returns the same table each time. The server
    // adds udata to the reply, and that must not end up in the table.
    server.addMessage("earn", [table](server::Player&, const Value&) { return table; });
    EXPECT_EQ(post(earn(1))["udata"]["cr"].whole(), coins) << "changed or not";
    EXPECT_EQ(table.size(), 1u);
}

TEST_F(MessagesTest, ShowsAFeaturesMistakesForWhatTheyAre) {
    EXPECT_EQ(post(earn(1, -5))["err"].text(), "MSG_SERVER_ERROR");
    server.with([](server::Game& game) { EXPECT_THROW(game.messages.add("uData", {}), std::logic_error); });
}

TEST_F(MessagesTest, SilentConnectionsLockNobodyOut) {
    logIn();
    std::list<Client> silent;
    for (int i = 0; i < 300; ++i) silent.emplace_back(server);
    EXPECT_TRUE(client->startUp().has("uid"));
    EXPECT_FALSE(client->ask(earn(1)).isNothing());
    // To make room the server ends silent strangers, here the first that came, and not the player
    // who had logged in before them.
    EXPECT_TRUE(silent.front().isEnded());
}

// Whoever connects must get his answer, though others connect after him.
TEST_F(MessagesTest, SilentPlayersLockNobodyOut) {
    // The 300 silent players first share one account and then spread over 100, three connections
    // each. A limit for each account alone would pass the first round and fail the second.
    for (const int accounts : {1, 100}) {
        std::vector<Value> logins;
        for (int i = 0; i < accounts; ++i) logins.push_back(Client::login(client->startUp()));
        std::list<Client> silent;
        for (int i = 0; i < 300; ++i) silent.emplace_back(server).ask(logins[i % accounts]);
        logIn();
        std::list<Client> newcomers;
        // All twenty connect before the first of them says a word, so he has to outlast nineteen
        // who came later.
        for (int i = 0; i < 20; ++i) newcomers.emplace_back(server);
        for (Client& each : newcomers) EXPECT_EQ(each.ask(Client::login(account))["status"].text(), "ok") << accounts;
    }
}

TEST_F(MessagesTest, ManyNewAccountsCutOffNoOlderOne) {
    logIn();
    client->ask(earn(1));
    const Client newcomer(server);
    std::list<Client> crowd;
    // 64 accounts with four connections each make 256, all younger than the player's own
    // connection.
    for (int account = 0; account < 64; ++account) {
        const Value login = Client::login(newcomer.startUp());
        for (int i = 0; i < 4; ++i) crowd.emplace_back(server).ask(login);
    }
    for (int pages = 0; pages < 5; ++pages) newcomer.get("/");
    EXPECT_EQ(client->ask(earn(2))["udata"]["cr"].whole(), coins + 20) << "though he was silent for longest";

    // Now the player has the youngest account, so its age no longer speaks for him. What keeps him
    // is that he has just logged in, and after that, that he has played while the eight newer
    // accounts have not.
    account = newcomer.startUp();
    logIn();
    for (int visitor = 0; visitor < 5; ++visitor) crowd.emplace_back(server);
    EXPECT_FALSE(client->ask(earn(1)).isNothing()) << "the youngest account, but the last to say a word";
    for (int i = 0; i < 8; ++i) crowd.emplace_back(server).ask(Client::login(newcomer.startUp()));
    for (int visitor = 0; visitor < 5; ++visitor) crowd.emplace_back(server);
    EXPECT_FALSE(client->ask(earn(2)).isNothing()) << "nobody else has played";
}

TEST_F(MessagesTest, AStrangerGetsOneAnswer) {
    client->connect();
    // The length has to be given, as the text would otherwise end at its first zero byte. Three
    // messages of two braces and a zero make 9 bytes; the first is answered, and then the
    // connection ends.
    client->send(std::string("{}\0{}\0{}\0", 9));
    EXPECT_EQ(client->receive().value_or(Value())["err"].text(), "MSG_SESSION_NO_USER");
    EXPECT_TRUE(client->isEnded());
}

TEST(PatienceTest, EndsForStrangersOnly) {
    server::GameServer server({.patience = std::chrono::seconds(2)});  // for the player it must do, however busy we are
    server.start();
    Client player(server);
    const Value login = Client::login(player.startUp());
    player.connect();
    // Logs in before the stranger comes and then stays silent, so he has waited longer than the
    // stranger when the two seconds are over.
    player.ask(login);
    Client stranger(server);
    stranger.send("GET /half a hea");
    EXPECT_TRUE(stranger.isEnded());
    EXPECT_EQ(player.ask(login)["status"].text(), "ok");
}

TEST_F(MessagesTest, TellsStrangersFromPlayers) {
    EXPECT_EQ(client->ask(earn(1))["err"].text(), "MSG_SESSION_NO_USER");
    client->connect();
    Value wrong = Client::login(account);
    wrong.set("sig", "guessed");
    EXPECT_EQ(client->ask(wrong)["err"].text(), "MSG_UNRECOGNISED_USER");
    // The failed log-in has left nothing behind: to the server this is still a stranger.
    EXPECT_EQ(client->ask(earn(1))["err"].text(), "MSG_SESSION_NO_USER");

    logIn();
    const Value old = account;
    account = client->startUp(old);
    EXPECT_EQ(account["uid"].text(), old["uid"].text());
    EXPECT_EQ(account["fid"].whole(), old["fid"].whole() + 1);
    Value late = earn(1);
    late.set("fid", old["fid"]);
    // The fid goes up by one with each start-up, and the old one is refused wherever it appears:
    // in a message, in the connection's log-in, or in a new log-in.
    EXPECT_EQ(client->ask(late)["err"].text(), "MSG_OLD_SESSION");
    EXPECT_EQ(client->ask(earn(1))["err"].text(), "MSG_OLD_SESSION") << "on a connection of the last session";
    EXPECT_EQ(client->ask(Client::login(old))["err"].text(), "MSG_OLD_SESSION");
    logIn();
    EXPECT_EQ(client->ask(earn(1))["udata"]["cr"].whole(), coins + 10);
}

TEST_F(MessagesTest, SurvivesWhatNoClientWouldSend) {
    using std::chrono::milliseconds;
    const std::string login = base::json::write(Client::login(account));
    // On a connection a message ends with a zero byte. It is added as a string of its own, because
    // a literal would be cut off there.
    struct {
        const char* what;
        std::string bytes;
        int answers;  // before the server ends the connection, if it does
    } cases[] = {
        {"garbage", "\x01\x02garbage\xff" + std::string(1, '\0'), 0},
        {"a list", "[1,2]" + std::string(1, '\0'), 0},
        {"an endless message", '{' + std::string(2 << 20, ' '), 0},
        {"deep nesting", std::string(100000, '[') + '\0', 0},
        {"two messages in one packet", login + '\0' + login + '\0', 2},
        {"half a message", login.substr(0, 20), 0},
        {"a log-in of 5 KB", login.substr(0, login.size() - 1) + std::string(5000, ' ') + "}" + '\0', 0},
        {"a post of 100 KB", "POST / HTTP/1.1\r\nContent-Length: 100000\r\n\r\n" + std::string(100000, ' '), 0},
        {"wrong kinds", R"({"m":{"a":1},"uid":[],"req":"x","fid":null})" + std::string(1, '\0'), 1},
        {"an HTTP head without end", "GET /" + std::string(100000, 'a'), 0},
        {"a post that is no JSON", "POST / HTTP/1.1\r\nContent-Length: 3\r\n\r\nabc", 0},
        {"a huge post", "POST / HTTP/1.1\r\nContent-Length: 999999999999\r\n\r\n", 0},
    };
    for (const auto& sent : cases) {
        SCOPED_TRACE(sent.what);
        client->connect();
        client->send(sent.bytes);
        int answers = 0;
        // Patient with what must come, brief with what must not.
        while (client->receive(answers < sent.answers ? milliseconds(Client::PATIENCE) : milliseconds(100))) ++answers;
        EXPECT_EQ(answers, sent.answers);
        // After each case a player must still be able to log in, whatever the bytes have done to
        // their own connection.
        logIn();
    }
}

TEST_F(MessagesTest, FaultsStrikeTheNamedAnswers) {
    using std::chrono::milliseconds;
    logIn();
    server.faults().add({.kind = Fault::Kind::LOSE, .name = "earn"});
    // Sent without waiting, as no reply will come. The next message has the same number and is
    // carried out as new, so the first was lost before it counted.
    client->send(earn(1));
    server.faults().add({.kind = Fault::Kind::REPEAT, .name = "earn"});
    const Value reply = client->ask(earn(1));
    EXPECT_FALSE(reply.has("resendReqId")) << "the lost message never arrived";
    // The second copy of the reply has to be read here, or it would still lie in front of the
    // reply to message 2.
    EXPECT_EQ(client->receive()->operator[]("req").whole(), 1);

    server.faults().add({.kind = Fault::Kind::SPLIT, .name = "earn", .delay = milliseconds(30)});
    EXPECT_EQ(client->ask(earn(2))["req"].whole(), 2);

    server.faults().add({.kind = Fault::Kind::GARBLE, .name = "earn"});
    // The reply comes but cannot be read, so the client is left with nothing.
    EXPECT_TRUE(client->ask(earn(3)).isNothing());

    server.faults().add({.kind = Fault::Kind::CUT, .name = "earn", .bytes = 5});
    client->send(earn(4));
    EXPECT_FALSE(client->receive());
    logIn();
    // Only the reply was cut. The message had been carried out, so its repetition is answered from
    // memory.
    EXPECT_EQ(client->ask(earn(4))["resendReqId"].whole(), 4);

    server.faults().add({.kind = Fault::Kind::RESET, .name = "earn"});
    client->send(earn(5));
    EXPECT_FALSE(client->receive());

    logIn();
    server.stopListening();
    // Besides refusing newcomers, stopListening ends the connections that are open. A log-in works
    // again after listenAgain.
    EXPECT_FALSE(client->receive());
    server.listenAgain();
    logIn();
}

TEST(ControlTest, ThePipeOrdersTheFaults) {
    const Folder folder;
    server::GameServer server({.control = folder.path / "control"});
    server.start();
    // The first line is no order and must not keep the server from the two after it.
    std::ofstream(folder.path / "control") << "nonsense\nspin {\"fsw\": 1}\ndrop remote/bootvars.php 2\n" << std::flush;
    Client client(server);
    while (client.startUp().isObject()) continue;  // until the order has been read
    // The loop has used up the first of the two drops; this is the second, and the start-up after
    // it is answered.
    EXPECT_TRUE(client.startUp().isNothing());
    EXPECT_TRUE(client.startUp().isObject());
    // The ordered spin waits in the queue, as nobody has spun yet.
    server.with([](server::Game& game) { EXPECT_EQ(game.forcedSpins.size(), 1u); });
}

TEST(PlayersTest, AreFoundAgainByTheNextServer) {
    const Folder folder;
    const server::GameServer::Options options{.database = folder.path / "players.db"};
    Value account;
    {
        // The inner block ends this server before the next one opens the same database. The
        // account alone is carried over, as a client would keep it.
        server::GameServer server(options);
        server.start();
        account = Client(server).startUp();
    }
    server::GameServer server(options);
    server.start();
    Client client(server);
    EXPECT_EQ(client.ask(Client::login(account))["status"].text(), "ok");
    EXPECT_EQ(client.startUp(account)["uid"].text(), account["uid"].text());
    // Without an account the server makes a new player. With a known uid but a wrong signature it
    // refuses, and does not make one instead.
    EXPECT_NE(client.startUp()["uid"].text(), account["uid"].text());
    account.set("ssig", "guessed");
    EXPECT_EQ(client.startUp(account)["err"].text(), "MSG_UNRECOGNISED_USER");
}

}  // namespace
