/*
 * Checks what a RemoteDebugger sends over a real local connection. A TestServer, or the watch-log
 * tool started as a child process, plays the desktop, while the test drives the debugger and waits
 * in runUntil for the outcome. The server's handler and the reading of the tool's output hand
 * their results back through atomics, a promise or a future.
 */
#include "zel/debug/RemoteDebugger.h"

#include <gtest/gtest.h>
#include <signal.h>

#include <atomic>
#include <cstdio>
#include <filesystem>
#include <future>

#include "platform/net/TestServer.h"

namespace {

using base::Value;
using nettest::Client;
using nettest::runUntil;
using nettest::TestServer;
using zel::debug::RemoteDebugger;

// Frames content as one type byte and a four-byte length, highest byte first. Only the lowest
// length byte is filled in, so content must be shorter than 256 bytes.
std::string packet(char type, const std::string& content) {
    return std::string{type, 0, 0, 0, static_cast<char>(content.size())} + content;
}

TEST(RemoteDebugger, SendsTheLogSoFarThenWhatWasLoggedMeanwhileThenLiveLines) {
    // The explicit length 4 keeps the zero bytes, at which a plain C string would end. The line
    // written before connect is absent, but the meta data set before it is sent.
    const std::string expected = std::string("\0\0\0\1", 4) + packet(2, "so far\n") + packet(4, R"({"os":"linux"})") +
                                 packet(1, "meanwhile\n") + packet(1, "live\n");
    std::promise<std::string> heard;
    TestServer desktop([&](Client& client) { heard.set_value(client.read(expected.size())); });
    const auto remote = base::create<RemoteDebugger>();
    remote->writeSingleLog("before\n");
    remote->appendMeta(Value::object({{"os", "linux"}}));
    remote->connect("127.0.0.1", desktop.port(), "so far\n");
    remote->writeSingleLog("meanwhile\n");
    auto got = heard.get_future();
    nettest::runFor(100ms);
    remote->writeSingleLog("live\n");
    ASSERT_TRUE(runUntil([&] { return got.wait_for(std::chrono::seconds(0)) == std::future_status::ready; }));
    EXPECT_EQ(got.get(), expected);
}

TEST(RemoteDebugger, LeavesADesktopThatSendsSomethingAndStartsCleanAtTheNext) {
    std::atomic<int> clients = 0;
    std::atomic<int> left = 0;
    TestServer desktop([&](Client& client) {
        const bool isFirst = ++clients == 1;
        // A type byte with the largest possible length and no content behind it. The debugger is
        // expected to leave without waiting for that content.
        if (isFirst) client.send(std::string("\3\xff\xff\xff\xff", 5));
        EXPECT_EQ(client.read(4), std::string("\0\0\0\1", 4));
        if (isFirst) client.readTo("never");
        ++left;
    });
    const auto remote = base::create<RemoteDebugger>();
    remote->connect("127.0.0.1", desktop.port());
    EXPECT_TRUE(runUntil([&] { return left == 1; }));
    remote->connect("127.0.0.1", desktop.port());
    EXPECT_TRUE(runUntil([&] { return left == 2; }));
}

// The repository's root, wherever below it the test runs.
std::string root() {
    std::filesystem::path folder = std::filesystem::current_path();
    while (!exists(folder / "tools" / "watch-log") && folder.has_relative_path()) folder = folder.parent_path();
    return folder;
}

TEST(RemoteDebugger, IsReadByTheToolThatWatchesLogs) {
    // The shell prints its process id and exec keeps that id for timeout, so the SIGTERM at the
    // end reaches timeout, which passes it on to the tool.
    std::FILE* tool = popen(("echo $$; exec timeout 20 " + root() + "/tools/watch-log 0").c_str(), "r");
    char line[256] = "";
    int process = 0;
    int port = 0;
    ASSERT_TRUE(std::fgets(line, sizeof line, tool));
    ASSERT_EQ(std::sscanf(line, "%d", &process), 1);
    ASSERT_TRUE(std::fgets(line, sizeof line, tool));
    ASSERT_EQ(std::sscanf(line, "listening on port %d", &port), 1);
    std::atomic<int> lines = 0;
    auto shown = std::async(std::launch::async, [&] {
        std::string text;
        // Counts a line only after it is in text, so lines == 2 means that the greeting and the
        // first log line were read.
        for (; text.find("gone") == std::string::npos && std::fgets(line, sizeof line, tool); ++lines) text += line;
        return text;
    });
    auto remote = base::create<RemoteDebugger>();
    remote->connect("127.0.0.1", port, "so far\n");
    EXPECT_TRUE(runUntil([&] { return lines == 2; }));
    remote->writeSingleLog("live\n");
    EXPECT_TRUE(runUntil([&] { return lines == 3; }));
    remote.reset();
    EXPECT_EQ(shown.get(), "--- connected: 127.0.0.1\nso far\nlive\n--- gone\n");
    kill(process, SIGTERM);
    pclose(tool);
}

}  // namespace
