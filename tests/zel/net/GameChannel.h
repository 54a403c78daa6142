/*
 * Connects a protocol manager and the socket and HTTP protocols to a game server running in the
 * test process. The constructor starts the server, creates an account there, registers the fixture
 * for three host interfaces and gives both protocols that account's login. Tests then create or
 * send requests, and the fixture records what comes back to it, such as messages carried out,
 * prompts, errors, restarts and reports. The destructor resets the manager before it withdraws
 * those interfaces.
 */
#pragma once
#include <gtest/gtest.h>

#include <atomic>
#include <map>

#include "platform/Clock.h"
#include "platform/net/TestServer.h"
#include "tests/server/Client.h"
#include "zel/Host.h"
#include "zel/debug/Debugger.h"
#include "zel/net/ObjectHttpProtocol.h"
#include "zel/net/ObjectProtocolManager.h"
#include "zel/net/ObjectSocketProtocol.h"

namespace nettest {

// The road to the real server, as the game builds it, with a player who does what he is asked to. The clock is held:
// time passes only where a test says so.
class GameChannel : public testing::Test,
                    public zel::IConnectionSupervisor,
                    public zel::IReports,
                    public zel::ISession {
protected:
    using Value = base::Value;
    using Request = std::shared_ptr<zel::net::ObjectRequest>;

    GameChannel() {
        server.start();
        for (const char* name : {"bet", "spin", "collect"}) {
            // The handler keeps a reference into the map, which stays valid as the map grows, and
            // echoes the request's number so that a reply can be matched to it.
            server.addMessage(name, [&count = carriedOut[name]](server::Player&, const Value& message) {
                ++count;
                return Value::object({{"echo", message["echo"]}});
            });
        }
        account = ::Client(server).startUp();
        // The cast picks which interface is filled, since the same object serves as all three.
        zel::Host::fill(static_cast<zel::IConnectionSupervisor*>(this));
        zel::Host::fill(static_cast<zel::IReports*>(this));
        zel::Host::fill(static_cast<zel::ISession*>(this));
        platform::Clock::hold();

        Value login = ::Client::login(account);
        socket->setConnection("127.0.0.1", server.port());
        // The socket gets a copy because two keys are taken out of login before it goes to the
        // HTTP protocol.
        socket->setAuthObject(login.copy());
        login.remove("m");
        login.remove("req");
        http->setAuthObject(login);
        http->setUrl("http://127.0.0.1:" + base::number::toText(std::int64_t{server.port()}) + "/");
        manager->signalPendingRetry.add(manager.get(), [this] { isAsked = true; });
        manager->signalError.add(manager.get(), [this] { errors.push_back(manager->getErrorObject()["err"].text()); });
    }
    ~GameChannel() override {
        manager->reset();
        platform::Clock::release();
        zel::Host::fill(static_cast<zel::IConnectionSupervisor*>(nullptr));
        zel::Host::fill(static_cast<zel::IReports*>(nullptr));
        zel::Host::fill(static_cast<zel::ISession*>(nullptr));
    }

    Request make(const std::string& name) {
        // The number rises with each request, so echo is unique within a test.
        const int number = ++requests;
        return base::create<zel::net::ObjectRequest>(
            Value::object({{"m", name}, {"echo", number}, {"fid", account["fid"]}, {"req", number}}));
    }
    Request execute(const std::string& name) {
        const Request request = make(name);
        manager->executeRequest(request);
        return request;
    }
    static bool isOwnReply(const Request& request) {
        return request->getReceivedObject()["echo"] == request->getSendObject()["echo"];
    }
    static bool runUntilComplete(const Request& request, std::chrono::milliseconds time = 1min) {
        return runUntil([&] { return request->isComplete(); }, time);
    }

    // What a player and the time do until a request is answered: he taps, and closes the prompts; else it gets late.
    bool playUntilComplete(const Request& request) {
        // Ends after 200 rounds at the latest; the alternating steps of 15 and 1 seconds then add
        // up to 1600 seconds of held time.
        for (int round = 0; round < 200 && !runUntilComplete(request, 15ms); ++round) {
            // exchange() clears the flag as it reads it, so one prompt is answered once.
            if (std::exchange(isAsked, false)) {
                manager->acceptRetry();
            } else if (!isLocked && !socket->isSocketConnected()) {
                // Locked before the attempt, so no second tap follows until lockClicks(false)
                // arrives.
                isLocked = true;
                socket->tryNewSocket();
            }
            platform::Loop::step(round % 2 == 0 ? 15s : 1s);
        }
        return request->isComplete();
    }

    void lockClicks(bool locked) override { isLocked = locked; }
    void automateRestart() override { ++restarts; }
    void onConnectionLost(zel::net::ObjectProtocol&) override { ++connectionsLost; }
    void forceSwtichToSocket() override { ++switches; }
    void uploadLogs(const LogUpload& upload) override { uploads.push_back(upload); }
    void uploadLogsAtNextStart(const std::string& description) override { nextReport = description; }
    void analyticsError(const std::string& message) override { errors.push_back(message); }
    std::int64_t serverTimeSec() const override { return 1'700'000'000; }

    // Declared before the server and so destroyed after it, since the handlers count into it. The
    // counts are atomic, so a handler may run on another thread than the test that reads them.
    std::map<std::string, std::atomic<int>> carriedOut;
    server::GameServer server{{}};
    Value account;
    zel::debug::Debugger debugger;
    std::shared_ptr<zel::net::ObjectSocketProtocol> socket = base::create<zel::net::ObjectSocketProtocol>(15s, true);
    std::shared_ptr<zel::net::ObjectHttpProtocol> http = base::create<zel::net::ObjectHttpProtocol>(true);
    std::shared_ptr<zel::net::ObjectProtocolManager> manager = base::create<zel::net::ObjectProtocolManager>();

    int requests = 0;
    bool isAsked = false;  // to try again
    // Starts locked: playUntilComplete() does not tap until the clicks are unlocked.
    bool isLocked = true;
    int restarts = 0;
    int connectionsLost = 0;
    int switches = 0;
    std::string nextReport;
    std::vector<LogUpload> uploads;
    // Holds the manager's errors and the analytics errors together, in the order they came.
    std::vector<std::string> errors;
};

}  // namespace nettest
