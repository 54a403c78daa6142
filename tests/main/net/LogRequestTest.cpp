/*
 * Sends log reports to a local HTTP server and works out from the requests received how the logs
 * were cut up. Part 1 announces the report and is answered with dbg_id 77; the chunks follow as
 * parts 2, 3 and so on, carrying that id. send starts a report, finish runs the loop until it is
 * released, and chunkSizes then reads the requests back.
 */
#include "main/net/LogRequest.h"

#include <gmock/gmock.h>

#include "base/Url.h"
#include "main/common/bootvars/BootvarsModel.h"
#include "main/net/ServerManager.h"
#include "platform/Zlib.h"
#include "platform/net/TestServer.h"
#include "support/Backstage.h"

namespace {

using client::net::LogRequest;
using testing::ElementsAre;

struct LogRequestTest : testing::Test, support::Backstage {
    LogRequestTest() { Core::serverPath = peer.url(); }

    static Value queryOf(const nettest::Asked& asked) {
        // Without a question mark find gives npos, and npos + 1 wraps to 0, so the whole path is
        // decoded.
        return base::url::decodeVariables(asked.path().substr(asked.path().find('?') + 1));
    }

    // Nobody but the server manager holds the report.
    void send(const std::vector<std::size_t>& sizes, bool monitored, bool split) {
        std::vector<std::string> logs;
        for (const std::size_t size : sizes) logs.emplace_back(size, 'x');
        const auto report = create<LogRequest>(logs, *server, "TYPE", "why", monitored, split);
        report->signalFirstLogComplete.add(bus.get(), [this](LogRequest& sent) {
            EXPECT_EQ(sent.getFirstLogProgress(), 1);
            firstLogEnds.push_back(answered);
        });
        server->signalRequestComplete.add(bus.get(), [this] { ++answered; });
        server->executeRequest(report);
        // The weak pointer expires when the manager lets go of the report, which is how finish
        // knows the end.
        running = report;
    }
    std::vector<std::size_t> chunkSizes() {
        std::vector<std::size_t> sizes;
        for (const nettest::Asked& asked : peer.asked()) {
            const Value query = queryOf(asked);
            if (query["dbg_id"].text() != "77") continue;
            // The first chunk is part 2, so a gap or a swap in the numbering shows here.
            EXPECT_EQ(query["part"].whole(), std::ssize(sizes) + 2);
            std::string chunk;
            platform::zlib::uncompress(asked.body, chunk);
            sizes.push_back(chunk.size());
        }
        return sizes;
    }
    bool finish() {
        return nettest::runUntil([this] { return running.expired(); });
    }

    std::atomic<int> refusedPart = -1;
    std::atomic<bool> isSilent = false;
    nettest::HttpServer peer{[this](const nettest::Asked& asked) {
        const bool isRefused = queryOf(asked)["part"].whole() == refusedPart;
        return nettest::Reply{200, "", isSilent ? "" : isRefused ? R"({"err": "NO"})" : R"({"dbg_id": 77})"};
    }};
    client::common::bootvars::BootvarsModel bootvars;
    const std::shared_ptr<ServerManager> server = create<ServerManager>(bootvars);
    std::weak_ptr<LogRequest> running;
    int answered = 0;
    std::vector<int> firstLogEnds;  // by the number of the part that brought each
};

TEST_F(LogRequestTest, AWatchedLogBeginsInSmallChunks) {
    send({300'000, 600'000}, true, true);
    ASSERT_TRUE(finish());
    // 300,000 is 5 * 51,200 + 44,000, and 600,000 is 512,000 + 88,000: the small chunks are for
    // the first log. Its end comes with answer 7, after the announcement and six chunks.
    EXPECT_THAT(chunkSizes(), ElementsAre(51200, 51200, 51200, 51200, 51200, 44000, 512000, 88000));
    EXPECT_THAT(firstLogEnds, ElementsAre(7));
}

TEST_F(LogRequestTest, UnsplitLogsGoWholeAndAnEmptyFirstOneEndsAtOnce) {
    send({0, 600'000, 5}, false, false);
    ASSERT_TRUE(finish());
    EXPECT_THAT(chunkSizes(), ElementsAre(600'000, 5));
    // An empty log sends no chunk, so the first one is over with the answer to the announcement.
    EXPECT_THAT(firstLogEnds, ElementsAre(1));
}

TEST_F(LogRequestTest, ARefusedChunkEndsTheReport) {
    refusedPart = 3;
    send({300'000}, true, true);
    ASSERT_TRUE(finish());
    // Part 2 and the refused part 3 were sent; the other four chunks of this log are not.
    EXPECT_EQ(chunkSizes().size(), 2U);
    EXPECT_THAT(firstLogEnds, testing::IsEmpty());
}

TEST_F(LogRequestTest, WithoutAnAnswerItIsAnnouncedAgainAfterHalfAnHour) {
    isSilent = true;
    send({5}, true, true);
    // The long wait shows as the next timer due. It is then stepped over, once the server has been
    // set to answer again.
    const auto waitsLong = [] { return platform::Loop::nextDue() > 29min; };
    ASSERT_TRUE(nettest::runUntil(waitsLong));
    isSilent = false;
    platform::Loop::step(30min);
    ASSERT_TRUE(finish());
    EXPECT_THAT(chunkSizes(), ElementsAre(5));
}

}  // namespace
