#pragma once
#include <gtest/gtest.h>

#include <future>

#include "platform/Clock.h"
#include "platform/Loop.h"
#include "platform/net/TestServer.h"
#include "zel/cache/FileCacheEngine.h"

namespace cachetest {

namespace files = platform::files;

// An engine whose disk is as full as a test says.
struct Engine : zel::cache::FileCacheEngine {
    using FileCacheEngine::FileCacheEngine;
    std::uint64_t freeSpace() const override { return space; }
    std::uint64_t space = std::uint64_t{1} << 40;
};

// A cache in a folder of its own and a server that answers as a test says, with a clock that runs fast.
struct CacheTest : testing::Test {
    CacheTest() { platform::Clock::hold(); }
    void TearDown() override {
        engine->cancel(true);
        files::remove(home);
        platform::Clock::release();
    }

    // The clock runs fast, but must not run away from the other threads of a busy machine: now and then it waits until
    // one had its turn.
    static bool runUntil(const std::function<bool()>& done, platform::Milliseconds time = 2min) {
        const platform::Milliseconds end = platform::Clock::now() + time;
        for (int steps = 1; !done(); ++steps) {
            if (platform::Clock::now() > end) return false;
            platform::Loop::step(10ms);
            std::this_thread::sleep_for(std::chrono::microseconds(200));
            if (steps % 10 == 0) std::async(std::launch::async, [] {}).get();
        }
        return true;
    }
    static void runFor(platform::Milliseconds time) {
        runUntil([] { return false; }, time);
    }

    template <class Request, class... Args>
    std::shared_ptr<Request> request(Args&&... args) {
        const auto made = base::create<Request>(std::forward<Args>(args)...);
        made->signalLoadComplete.add(made.get(), [this](auto& r) { completed.push_back(r.getUrl()); });
        return made;
    }

    // Tells all of a file in one go, part of it, or goes on where the client asks.
    static nettest::Reply file(const nettest::Asked& asked, const std::string& content,
                               std::size_t cutAfter = std::string::npos) {
        const std::string range = asked.header("range");
        const std::size_t from = range.empty() ? 0 : std::stoul(range.substr(std::string("bytes=").size()));
        return {from > 0 ? 206 : 200, "Accept-Ranges: bytes\r\n", content.substr(from), cutAfter};
    }
    // From which byte on a request asked.
    std::size_t rangeOf(std::size_t request) const {
        const std::string range = server.asked().at(request).header("range");
        return range.empty() ? 0 : std::stoul(range.substr(std::string("bytes=").size()));
    }

    const files::Path home = files::temporary();  // where a pack that leads out of the cache would leave its files
    const files::Path folder = home / "cache";
    std::shared_ptr<Engine> engine = base::create<Engine>(folder);
    std::vector<std::string> completed;
    std::function<nettest::Reply(const nettest::Asked&)> answer = [](const nettest::Asked& asked) {
        return nettest::Reply{200, "", "content of " + asked.path()};
    };
    nettest::HttpServer server{[this](const nettest::Asked& asked) { return answer(asked); }};
};

}  // namespace cachetest
