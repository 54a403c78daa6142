#pragma once
#include "main/net/ServerRequest.h"

namespace client::net {

// One numbered piece of a report's logs. When it has arrived it sends the next; when it fails the rest stay here.
class LogChunkRequest : public ServerRequest {
public:
    // Only of a monitored chunk's failure does the player hear.
    LogChunkRequest(std::string url, std::string data, ServerManager& serverManager, bool monitored);

    void setNextRequest(std::shared_ptr<LogChunkRequest> nextRequest) { _nextRequest = std::move(nextRequest); }

    void execute(Seconds timeout) override;
    bool outlivesLogin() const override { return true; }

protected:
    void setUp() override;

private:
    void completeH();

    std::optional<std::string> _data;  // until it has been compressed
    ServerManager& _serverManager;
    std::shared_ptr<LogChunkRequest> _nextRequest;
};

}  // namespace client::net
