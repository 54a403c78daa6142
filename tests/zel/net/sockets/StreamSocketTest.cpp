/*
 * Checks how a stream of bytes becomes JSON messages, and that a socket may be dropped from within
 * its own message handler. A local server sends the bytes in chosen pieces; the socket passes the
 * values it reads to the handler, which writes them back to text for comparison.
 */
#include "zel/net/sockets/StreamSocket.h"

#include <gtest/gtest.h>

#include "base/Json.h"
#include "platform/net/TestServer.h"
#include "zel/net/sockets/HostlangSocket.h"

namespace {

using base::Value;
using zel::net::sockets::HostlangSocket;
using zel::net::sockets::SocketEvent;
using zel::net::sockets::StreamSocket;

// A std::string counts its zero bytes, so the end mark is sent along with the text.
std::string frame(const std::string& text) {
    return text + '\0';
}

TEST(StreamSocketTest, MakesTheSameMessagesOfWhateverPiecesArrive) {
    // The pieces are what the server sends at a time, the messages what must come out. A letter of
    // two bytes may be torn between pieces, damaged messages are skipped, and 0, false, null and
    // "" cause no call, while [1] does.
    const struct {
        const char* what;
        std::vector<std::string> pieces;
        std::vector<std::string> messages;
    } cases[] = {
        {"one message", {frame(R"({"a":1})")}, {R"({"a":1})"}},
        {"several at once",
         {frame(R"({"a":1})") + frame(R"({"a":2})") + R"({"a")", frame(":3}")},
         {R"({"a":1})", R"({"a":2})", R"({"a":3})"}},
        {"halves that end like a whole one", {R"({"a":{"b":1})", frame("}")}, {R"({"a":{"b":1}})"}},
        {"cut within a letter", {"{\"a\":\"\xc3", frame("\xa9\"}")}, {"{\"a\":\"\xc3\xa9\"}"}},
        {"its zero byte comes late", {R"({"a":1})", frame(""), frame(R"({"a":2})")}, {R"({"a":1})", R"({"a":2})"}},
        {"nothing worth a call", {frame("0") + frame("false") + frame("null") + frame("\"\"") + frame("[1]")}, {"[1]"}},
        {"damaged ones between", {frame(R"({"a":1)") + frame("\x01\xff") + frame(R"({"a":2})")}, {R"({"a":2})"}},
    };
    for (const auto& sent : cases) {
        SCOPED_TRACE(sent.what);
        const nettest::TestServer server([&](nettest::Client& client) {
            for (const std::string& piece : sent.pieces) {
                client.send(piece);
                // The pause keeps the pieces apart; sent back to back, they could arrive as one.
                std::this_thread::sleep_for(std::chrono::milliseconds(5));
            }
        });
        std::vector<std::string> messages;
        bool isClosed = false;
        const auto socket = base::create<StreamSocket>(base::create<HostlangSocket>());
        socket->setOnSocketMessageRecieved([&](const Value& m) { messages.push_back(base::json::write(m)); });
        // The server closes after its last piece, so by then the messages have come in and the
        // lists can be compared.
        socket->setReconnectionPolicy([&] { isClosed = true; }, 3);
        socket->connect("127.0.0.1", server.port());
        EXPECT_TRUE(nettest::runUntil([&] { return isClosed; }));
        EXPECT_EQ(messages, sent.messages);
    }
}

TEST(StreamSocketTest, EndsInsideItsOwnCallWithoutAnotherMessage) {
    std::string got;
    const nettest::TestServer server([&](nettest::Client& client) {
        got = client.readTo(std::string_view("\0", 1));
        client.send(frame(R"({"a":1})") + frame(R"({"a":2})"));
        client.read(1);
    });
    int messages = 0;
    auto socket = base::create<StreamSocket>(base::create<HostlangSocket>());
    // Both messages were sent in one piece, so the second may be waiting already when the socket
    // goes away here. It must not be delivered.
    socket->setOnSocketMessageRecieved([&](const Value&) {
        ++messages;
        socket->clearHandlers();
        socket.reset();
    });
    socket->signalEvent.add(socket.get(), [&](const SocketEvent& event) {
        // Any other event, such as one for the end of the connection, would fail here.
        EXPECT_EQ(event.type, SocketEvent::CONNECTED);
        socket->writeStream(Value::object({{"b", "\xc3\xa9"}}));
    });
    socket->connect("127.0.0.1", server.port());
    EXPECT_TRUE(nettest::runUntil([&] { return !socket; }));
    nettest::runFor(10ms);
    EXPECT_EQ(messages, 1);
    EXPECT_EQ(got, frame("{\"b\":\"\xc3\xa9\"}"));
}

}  // namespace
