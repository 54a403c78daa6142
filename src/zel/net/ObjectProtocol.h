#pragma once
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "zel/net/ObjectRequest.h"

namespace zel::net {

// A carrier of requests to the game server. It queues what it takes and sends one request at a time, the head of its
// queue. No failure of the network or the server leaves it as an exception: requests hear of theirs, and the carrier's
// owner hears of the carrier's.
class ObjectProtocol : public base::Object {
public:
    using Request = std::shared_ptr<ObjectRequest>;

    explicit ObjectProtocol(std::string type = {}) : _type(std::move(type)) {}

    const std::string& getType() const { return _type; }

    // The way requests are sent.
    virtual ObjectRequest::Reply executeRequest(const Request& request);

    // Queues a request without starting anything; true when it was taken.
    virtual bool addRequest(const Request&) { return false; }
    // The same for one that another carrier had taken: it is never refused.
    virtual void moveRequest(const Request& request) { addRequest(request); }

    virtual void clear() {}                                             // drops what is queued, without settling it
    virtual void acceptRetry() {}                                       // the owner's go-ahead after signalPendingRetry
    virtual std::vector<Request> getRequestList() const { return {}; }  // head first
    virtual base::Value getErrorObject() const { return base::Value::object(); }

    signals::Signal<ObjectRequest&> signalRequestComplete;  // after the request's own signal
    signals::Signal<ObjectProtocol&> signalError;           // getErrorObject() tells what the owner has to deal with
    signals::Signal<ObjectProtocol&> signalConnectError;    // another carrier might get through
    signals::Signal<ObjectProtocol&> signalPendingRetry;    // the queue is kept and waits for acceptRetry()
    signals::Signal<ObjectProtocol&> signalConnectSuccess;

    int sequentialretryAttempt = 0;  // prompts since the last answered request, counted by whoever prompts

protected:
    static base::Value createErrorObject(const std::string& type, base::Value data = nullptr);
    base::Value parseRawData(const std::string& text) const;
    // Fails a request that is not taken. Whoever waits for it hears of that, once he does wait.
    static void refuse(const Request& request, const std::string& reason);
    // Hands a reply out. Whoever fails on it does not hold up the queue.
    void complete(ObjectRequest& request, const base::Value& reply);
    // Sends the logs to the makers, for failures of the network only.
    void reportFailure(int errorId, const std::string& text) const;

private:
    const std::string _type;
};

}  // namespace zel::net
