#pragma once
#include <memory>
#include <vector>

#include "zel/net/ObjectProtocol.h"

namespace zel::net {

// The one way to the game server. It hands each request to the current one of its protocols. When that can't connect,
// all that is queued moves to the next protocol; when it waits in vain, back to the first. Nothing is sent again until
// the owner has answered signalPendingRetry with acceptRetry().
class ObjectProtocolManager : public ObjectProtocol {
public:
    using Protocol = std::shared_ptr<ObjectProtocol>;

    // Without failover the first protocol that connects becomes the only one.
    void addProtocol(const Protocol& protocol, bool allowHttpFailover = false);
    void reset();                       // forgets its protocols
    void stop() { _isStopped = true; }  // requests fail until reset(), as they do without a protocol

    ObjectRequest::Reply executeRequest(const Request& request) override;
    void acceptRetry() override;
    void clear() override;
    base::Value getErrorObject() const override { return _errorObject; }

    const Protocol& getProtocol() const { return _protocol; }
    int getProtocolRequestLength() const;
    void setCurrentProtocol(const Protocol& protocol);  // moves nothing

    // Whether a protocol of the list is heard.
    void removeSignalOnSocketProtocol(const Protocol& protocol);
    void restoreSignalOfProtocol(const Protocol& protocol);

private:
    bool isListed(const Protocol& protocol) const;
    void listen(ObjectProtocol& protocol);
    void ignore(ObjectProtocol& protocol);
    void moveRequests(const Protocol& protocol);

    void errorH();
    void connectErrorH(ObjectProtocol& protocol);
    void requestCompleteH(ObjectRequest& request);
    void pendingRetryH();
    void connectSuccessH(ObjectProtocol& protocol);

    std::vector<Protocol> _protocols;
    std::vector<Protocol> _heard;  // also those that have left the list
    Protocol _protocol;
    base::Value _errorObject = base::Value::object();
    bool _isStopped = false;
    bool _allowFailover = false;
};

}  // namespace zel::net
