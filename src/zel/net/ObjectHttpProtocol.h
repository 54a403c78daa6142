#pragma once
#include <deque>
#include <memory>
#include <string>

#include "platform/Loop.h"
#include "platform/net/HttpStream.h"
#include "zel/net/ObjectProtocol.h"

namespace zel::net {

// Takes requests to the game server where no connection of frames gets through: each is a post of its own, which
// carries the log-in along. After a failure the head waits for acceptRetry(), or for being moved to another carrier.
class ObjectHttpProtocol : public ObjectProtocol {
public:
    explicit ObjectHttpProtocol(bool autoReport = false, std::string url = {});

    void setUrl(std::string url) { _url = std::move(url); }
    void setAuthObject(base::Value authObject) { _authObject = std::move(authObject); }  // for requests from now on

    ObjectRequest::Reply executeRequest(const Request& request) override;
    bool addRequest(const Request& request) override;
    std::vector<Request> getRequestList() const override;
    void clear() override;
    void acceptRetry() override;
    base::Value getErrorObject() const override { return _errorObject; }

    void runCurrentRequest();
    void disconnect();

private:
    struct ObjectHttpProtocolRequest {
        Request request;
        base::Value post;
    };

    void statusH(const platform::net::HttpStatus& status);
    void completeH();
    void failedH(const platform::net::Failure& failure);
    void timeOutH();

    std::deque<ObjectHttpProtocolRequest> _requestList;
    std::string _url;
    base::Value _authObject = base::Value::object();
    base::Value _errorObject;
    const bool _autoReport;
    bool _isCancelled = false;  // what still arrives is for nobody
    std::unique_ptr<platform::net::HttpStream> _loader;
    platform::Timer _timeOutTimer;
    platform::Timer _retryTimer;
};

}  // namespace zel::net
