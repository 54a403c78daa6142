/*
 * Puts several carriers behind one and gives requests to the current one, passing on errors,
 * completed requests and retry prompts as its own signals. A connection failure moves the queue to
 * the next protocol of the list, a retry prompt moves it to the first; both then wait for the
 * owner before anything is sent. A second list remembers what was listened to since the last
 * reset, so that reset() also cuts off protocols that have left the first.
 */
#include "zel/net/ObjectProtocolManager.h"

#include <algorithm>

#include "Log.h"

namespace zel::net {

void ObjectProtocolManager::addProtocol(const Protocol& protocol, bool allowHttpFailover) {
    if (!isListed(protocol)) _protocols.push_back(protocol);
    if (std::find(_heard.begin(), _heard.end(), protocol) == _heard.end()) _heard.push_back(protocol);
    listen(*protocol);
    if (_protocols.size() == 1) _protocol = protocol;
    // The latest call decides for all protocols, not just for the one it adds.
    _allowFailover = allowHttpFailover;
}

void ObjectProtocolManager::reset() {
    // Whatever the old ones still bring must not reach the new.
    for (const Protocol& protocol : _heard) ignore(*protocol);
    // Has to come before _protocol is dropped, since clear() works through it.
    clear();
    _heard.clear();
    _protocols.clear();
    _protocol.reset();
    _errorObject = base::Value::object();
    _isStopped = false;
}

ObjectRequest::Reply ObjectProtocolManager::executeRequest(const Request& request) {
    if (_protocol && !_isStopped) return _protocol->executeRequest(request);
    // A restart follows, though perhaps not before the player has read why.
    if (_isStopped) {
        Log::debug(this, "Stopped before ", request->toString());
    } else {
        Log::warn(this, "No protocol takes ", request->toString());
    }
    // The error comes later than this call, so the promise taken on the next line still hears it.
    refuse(request, "No protocol");
    return request->asPromise();
}

void ObjectProtocolManager::acceptRetry() {
    if (_protocol) _protocol->acceptRetry();
}

void ObjectProtocolManager::clear() {
    if (_protocol) _protocol->clear();
}

int ObjectProtocolManager::getProtocolRequestLength() const {
    return _protocol ? static_cast<int>(_protocol->getRequestList().size()) : 0;
}

void ObjectProtocolManager::setCurrentProtocol(const Protocol& protocol) {
    if (isListed(protocol)) _protocol = protocol;
}

void ObjectProtocolManager::removeSignalOnSocketProtocol(const Protocol& protocol) {
    if (isListed(protocol)) ignore(*protocol);
}

void ObjectProtocolManager::restoreSignalOfProtocol(const Protocol& protocol) {
    if (isListed(protocol)) listen(*protocol);
}

bool ObjectProtocolManager::isListed(const Protocol& protocol) const {
    return std::find(_protocols.begin(), _protocols.end(), protocol) != _protocols.end();
}

void ObjectProtocolManager::listen(ObjectProtocol& protocol) {
    protocol.signalError.add(this, &ObjectProtocolManager::errorH);
    protocol.signalConnectError.add(this, &ObjectProtocolManager::connectErrorH);
    protocol.signalRequestComplete.add(this, &ObjectProtocolManager::requestCompleteH);
    protocol.signalPendingRetry.add(this, &ObjectProtocolManager::pendingRetryH);
    protocol.signalConnectSuccess.add(this, &ObjectProtocolManager::connectSuccessH);
}

void ObjectProtocolManager::ignore(ObjectProtocol& protocol) {
    protocol.signalError.removeOwner(*this);
    protocol.signalConnectError.removeOwner(*this);
    protocol.signalRequestComplete.removeOwner(*this);
    protocol.signalPendingRetry.removeOwner(*this);
    protocol.signalConnectSuccess.removeOwner(*this);
}

// They keep their order, and wait there. `protocol` may be the current one, which then starts afresh.
void ObjectProtocolManager::moveRequests(const Protocol& protocol) {
    const Protocol next = protocol;  // the list may change
    // Taken before clear() empties the queue: when old and new are the same protocol, its requests
    // would be gone otherwise.
    const std::vector<Request> requests = _protocol->getRequestList();
    _protocol->clear();
    _protocol = next;
    for (const Request& request : requests) _protocol->moveRequest(request);
}

void ObjectProtocolManager::errorH() {
    _errorObject = _protocol->getErrorObject();
    signalError.dispatch(*this);
}

void ObjectProtocolManager::connectErrorH(ObjectProtocol& protocol) {
    // A protocol that is no longer current must not pull the queue away from the one that now has
    // it.
    if (&protocol != _protocol.get()) return;
    // One that has left the list is followed by the first.
    const auto current = std::find(_protocols.begin(), _protocols.end(), _protocol);
    // With A and B listed, a failure of A leads to B, and one of B finds the end and wraps round
    // to A.
    const auto next = current == _protocols.end() ? _protocols.begin() : current + 1;
    if (next == _protocols.end()) Log::error(this, "All Protocols Failed");
    moveRequests(next == _protocols.end() ? _protocols.front() : *next);
    signalPendingRetry.dispatch(*this);
}

void ObjectProtocolManager::requestCompleteH(ObjectRequest& request) {
    sequentialretryAttempt = 0;
    signalRequestComplete.dispatch(request);
}

void ObjectProtocolManager::pendingRetryH() {
    // The first may be the current one already; its requests are then taken out and put back, and
    // still wait for acceptRetry().
    moveRequests(_protocols.front());
    signalPendingRetry.dispatch(*this);
}

void ObjectProtocolManager::connectSuccessH(ObjectProtocol& protocol) {
    // _protocol stays as it is, even if another one connected; connectErrorH copes with a current
    // protocol outside the list.
    if (!_allowFailover) _protocols = {sharedFrom(&protocol)};
}

}  // namespace zel::net
