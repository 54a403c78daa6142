#pragma once
#include "Vocabulary.h"
#include "main/net/GameRequest.h"
#include "platform/Loop.h"
#include "zel/net/ObjectProtocolManager.h"

namespace client::net {

// The channel of all that changes the game on the server. It stamps each request with the session and a running number,
// and sends one at a time. Every log-in sets it up anew; what was under way at a restart is never answered.
//
//     _requests.send("unlockMachine", {{"sm", id}}).then(this, &MyCommand::unlockedH);
class GameRequestManager : public zel::net::ObjectProtocolManager {
public:
    using Reply = Promise<Value>;
    using Fields = std::initializer_list<std::pair<std::string_view, Value>>;

    struct Options {
        bool enableHttp = false;         // where the socket does not get through
        bool forceHttp = false;          // with enableHttp: no socket at all
        bool allowHttpFailOver = false;  // also after the first connection
        bool autoReportSocketErrors = false;
        Milliseconds socketTimeout = 15s;  // that a reply may take
    };

    void init(const Options& options);
    void setSocketConnectionRetryPolicy(Milliseconds delayTime, int retriesBeforeTriggerAnError);
    void parseAuthData(const Value& parameters);  // the start-up configuration
    void reset();

    // Rejected when the server names an error, and when the channel refuses the request: it is stopped, or has the same
    // one under way.
    Reply executeRequest(const Request& request) override;
    Reply send(std::string_view message, Fields fields = {});
    // Never refused for that: for what counts each time, such as a tap that the game has acted on already.
    Reply sendEach(std::string_view message, Fields fields = {});

    void resetSocket(bool disconnect = false);
    void tryReconnect();
    bool canReconnect() const;
    bool inRestartProcess() const;
    bool checkSocketIfConnected() const;
    bool socketHasFatalError() const;

    const std::string& getConnectionHost() const { return _host; }
    const std::string& getConnectionPort() const { return _port; }
    std::string getConnectionString() const { return _host + ":" + _port; }

private:
    static Request make(std::string_view message, Fields fields);
    Reply answerSpoofed(const Request& request);

    std::shared_ptr<zel::net::ObjectSocketProtocol> _socketProtocol;
    std::shared_ptr<zel::net::ObjectHttpProtocol> _httpProtocol;
    std::vector<platform::Timer> _spoofTimers;
    int _lastRequestNumber = 1;  // of the next request
    std::string _host;
    std::string _port;
};

}  // namespace client::net
