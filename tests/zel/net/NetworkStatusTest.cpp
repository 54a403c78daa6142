/*
 * Checks which interface names count as an active network and what an HTTP probe leaves in the
 * log. The tests replace the device's interface list and the log's target with their own, and each
 * replacement is taken back at the end.
 */
#include "zel/net/NetworkStatus.h"

#include <gtest/gtest.h>

#include "Log.h"
#include "platform/net/TestServer.h"
#include "rigwork/LogManager.h"

namespace {

using platform::net::Interfaces;
using zel::net::NetworkStatus;

struct NetworkStatusTest : testing::Test {
    // The list is set through a static call and would outlast the test, so it is unset here, also
    // after a failure.
    ~NetworkStatusTest() override { Interfaces::set(std::nullopt); }
};

TEST_F(NetworkStatusTest, FindsActiveInterfacesByTheirName) {
    EXPECT_TRUE(NetworkStatus::checkInterfacesActive({})) << "a device that can't tell counts as connected";
    const auto listener = base::create<base::Object>();
    int changes = 0;
    NetworkStatus::addNetworkChangeListener(listener.get(), [&] { ++changes; });
    Interfaces::set({{{"WIFI", "wlan0", false}, {"Mobile", "rmnet0", true}}});
    EXPECT_EQ(changes, 1);
    EXPECT_TRUE(NetworkStatus::checkInterfacesActive({"wifi", "mobile"}));
    EXPECT_FALSE(NetworkStatus::checkInterfacesActive({"wifi"}));
    // The asked name has to be in lower case: "mobile" above finds the interface "Mobile", while
    // "Mobile" itself finds nothing.
    EXPECT_FALSE(NetworkStatus::checkInterfacesActive({"Mobile"}));
    EXPECT_FALSE(NetworkStatus::checkInterfacesActive({}));
}

struct Lines : rigwork::ILogTarget {
    void log(const Log::Entry& entry) override { lines.push_back(entry.message); }
    std::vector<std::string> lines;
};

TEST_F(NetworkStatusTest, ProbesWriteIntoTheLogWhatAnsweredAndNeverWhat) {
    rigwork::LogManager manager;
    const auto log = std::make_shared<Lines>();
    manager.addTarget(log);
    Log::attach(&manager);
    const nettest::HttpServer up([](const nettest::Asked&) { return nettest::Reply{200, "", "secret"}; });
    const nettest::HttpServer cut([](const nettest::Asked&) { return nettest::Reply{200, "", "secret", 2}; });
    NetworkStatus::checkHttp(up.url("/a"));
    NetworkStatus::checkHttp(cut.url("/b"));
    const auto has = [&](const std::string& start) {
        return std::any_of(log->lines.begin(), log->lines.end(), [&](const auto& l) { return l.starts_with(start); });
    };
    EXPECT_TRUE(nettest::runUntil(
        [&] { return has("Success (" + up.url("/a") + "): <hidden>") && has("Error (" + cut.url("/b") + "): "); }));
    EXPECT_TRUE(has("Status (" + up.url("/a") + "): "));
    EXPECT_FALSE(has("secret"));
    // The manager is a local, so the log has to let go of it before it dies. The checks above are
    // EXPECTs, which don't return early and skip this.
    Log::attach(nullptr);
}

}  // namespace
