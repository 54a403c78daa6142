// What a request to the game server costs the game's thread: sending it, and taking its reply. Waiting costs nothing.
#include <benchmark/benchmark.h>

#include <ctime>

#include "Log.h"
#include "rigwork/LogManager.h"
#include "server/GameServer.h"
#include "tests/server/Client.h"
#include "zel/debug/Debugger.h"
#include "zel/net/ObjectProtocolManager.h"
#include "zel/net/ObjectSocketProtocol.h"

namespace {

using base::Value;
using zel::net::ObjectRequest;

// Processor time of the calling thread alone, in seconds. It stands still while the thread sleeps,
// and leaves out what other threads do, such as those of a server in the same process.
double threadTime() {
    timespec time{};
    clock_gettime(CLOCK_THREAD_CPUTIME_ID, &time);
    return static_cast<double>(time.tv_sec) + static_cast<double>(time.tv_nsec) * 1e-9;
}

// Seconds for which `work` keeps this thread busy.
template <class F>
double timeOf(F work) {
    const double start = threadTime();
    work();
    return threadTime() - start;
}

void thousandRequests(benchmark::State& state) {
    rigwork::LogManager log;  // nobody reads it
    Log::attach(&log);
    zel::debug::Debugger debugger;
    server::GameServer server{{}};
    server.start();
    server.addMessage("spin", [](server::Player&, const Value&) {
        return Value::object({{"win", 100}, {"reels", Value::list({1, 2, 3, 4, 5})}});
    });
    const Value account = Client(server).startUp();
    const auto socket = base::create<zel::net::ObjectSocketProtocol>();
    socket->setConnection("127.0.0.1", server.port());
    socket->setAuthObject(Client::login(account));
    const auto manager = base::create<zel::net::ObjectProtocolManager>();
    manager->addProtocol(socket);

    // Counts on through all iterations, so no two requests of a run share a number.
    int number = 0;
    for (auto _ : state) {
        double busy = 0;
        for (int i = 0; i < 1000; ++i) {
            std::shared_ptr<ObjectRequest> request;
            busy += timeOf([&] {
                request = base::create<ObjectRequest>(
                    Value::object({{"m", "spin"}, {"bet", 25}, {"fid", account["fid"]}, {"req", ++number}}));
                manager->executeRequest(request);
            });
            while (!request->isComplete()) {
                // Every turn of the loop is timed, but only the one that completes the request is
                // added. After two idle turns and one of 8 us that brings the reply, busy grows by
                // 8 us.
                const double turn = timeOf([] { platform::Loop::runDue(); });
                if (request->isComplete()) busy += turn;
            }
        }
        // The sum for 1,000 requests replaces the clock's time, which would include the waiting.
        state.SetIterationTime(busy);
    }
    // Inverted, the rate is time per request: iterations of 12 ms give 0.000012 s, shown as 12u.
    state.counters["us each"] =
        benchmark::Counter(1000, benchmark::Counter::kIsIterationInvariantRate | benchmark::Counter::kInvert);
    // The log is a local, so it has to be detached before it goes.
    Log::attach(nullptr);
}
BENCHMARK(thousandRequests)->UseManualTime()->Unit(benchmark::kMillisecond);

}  // namespace
