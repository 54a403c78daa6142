/*
 * Connects a socket to small servers on the loopback and checks what it tells: connected, closed
 * or failed with an id. Those notices are gathered in order in one list, while received bytes are
 * joined in a string of their own, since how many pieces they come in is up to the network. The
 * servers work on threads of their own, and the socket's handlers are called while the loop runs.
 */
#include "platform/net/Socket.h"

#include <gtest/gtest.h>

#include <future>

#include "base/Error.h"
#include "platform/net/TestServer.h"

namespace {

using nettest::Client;
using nettest::runUntil;
using nettest::TestServer;
using platform::net::Failure;
using platform::net::Socket;

struct SocketTest : testing::Test {
    std::vector<std::string> told;
    std::string got;
    // Declared after the list and the string that its handlers write to, so that it ends before
    // them.
    Socket socket{{.connected = [this] { told.push_back("connected"); },
                   .received = [this] { got += socket.read(); },
                   .closed = [this] { told.push_back("closed"); },
                   .failed = [this](const Failure& f) { told.push_back("failed " + std::to_string(f.id)); }}};

    // Waits for as many notices as are expected and then compares the whole list, so a wrong one
    // fails at once instead of using up the time. A test that connects anew clears the list first.
    bool hears(const std::vector<std::string>& expected) {
        return runUntil([&] { return told.size() >= expected.size(); }) && told == expected;
    }
};

TEST_F(SocketTest, CarriesBytesBothWaysUntilTheServerCloses) {
    TestServer server([](Client& client) { client.send("heard " + client.readTo("!")); });
    socket.connect("127.0.0.1", server.port());
    EXPECT_FALSE(socket.isConnected());
    socket.send("too early");
    ASSERT_TRUE(hears({"connected"}));
    EXPECT_TRUE(socket.isConnected());
    socket.send("hello");
    socket.send("!");
    EXPECT_TRUE(hears({"connected", "closed"}));
    // What was sent before the connection stood is dropped, not kept for later, and the two later
    // sends arrive as one stream.
    EXPECT_EQ(got, "heard hello!");
    EXPECT_FALSE(socket.isConnected());
}

TEST_F(SocketTest, AStreamLongerThanAnyBufferArrivesWholeAndInOrder) {
    std::string sent;
    // Counting numbers make each stretch differ from the next, so a piece that is lost or out of
    // place shows.
    for (int i = 0; sent.size() < 5'000'000; ++i) sent += std::to_string(i) + " ";
    std::promise<void> looked;
    // Should the test end early, the server stops waiting after a minute, and its destructor can
    // join the thread.
    TestServer server([&](Client& client) {
        // Nobody reads yet, so something must be left to send.
        looked.get_future().wait_for(std::chrono::minutes(1));
        client.send(client.read(sent.size()));
    });
    socket.connect("127.0.0.1", server.port());
    ASSERT_TRUE(hears({"connected"}));
    socket.send(sent);
    EXPECT_GT(socket.pending(), 0u);
    looked.set_value();
    EXPECT_TRUE(hears({"connected", "closed"}));
    EXPECT_EQ(socket.pending(), 0u);
    EXPECT_TRUE(got == sent);
}

TEST_F(SocketTest, FailuresCarryTheIdThatTellsWhatToDo) {
    int free = 0;
    {
        TestServer gone([](Client&) {});
        // A port that was free a moment ago and is closed again by the end of the block, so
        // connecting to it is refused.
        free = gone.port();
    }
    socket.connect("127.0.0.1", free);
    EXPECT_TRUE(hears({"failed 2048"})) << "refused";

    told.clear();
    // Ports end at 65535.
    socket.connect("127.0.0.1", 99'999);
    EXPECT_TRUE(hears({"failed 2048"})) << "no such port";

    told.clear();
    // Closing without lingering sends a reset, which is told as a failure, whereas an orderly end
    // is told as closed.
    TestServer losing([](Client& client) { client.readTo("!"), client.loseConnection(); });
    socket.connect("127.0.0.1", losing.port());
    ASSERT_TRUE(hears({"connected"}));
    socket.send("!");
    EXPECT_TRUE(hears({"connected", "failed 2031"})) << "lost";
}

TEST_F(SocketTest, NothingIsToldOfAConnectionThatWasClosed) {
    TestServer server([](Client& client) { client.send("one"), client.readTo("!"), client.send("two"); });
    socket.connect("127.0.0.1", server.port());
    socket.connect("127.0.0.1", server.port());  // the first attempt is dropped
    ASSERT_TRUE(runUntil([&] { return got == "one"; }));
    // One notice for two calls, and none will come for the close below, as the caller knows of it.
    EXPECT_EQ(told, std::vector<std::string>{"connected"});
    socket.close();
    socket.send("!");

    // A socket may end in its own handler.
    std::unique_ptr<Socket> ending;
    ending = std::make_unique<Socket>(
        Socket::Handlers{.connected = [&] { ending.reset(); }, .received = [&] { told.push_back("received"); }});
    ending->connect("127.0.0.1", server.port());
    EXPECT_TRUE(runUntil([&] { return !ending; }));
    // The server sends at once, so a notice to the ended socket would come within this time.
    nettest::runFor(30ms);
    EXPECT_EQ(told, std::vector<std::string>{"connected"});
}

}  // namespace
