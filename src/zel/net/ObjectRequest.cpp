/*
 * Holds one message with its reply or error and tells listeners through two signals. A promise is
 * built on those signals, so it has to be taken before the outcome is set; results stored earlier
 * don't settle it. A spoofed reply is stored silently and counts as complete only after its flag
 * is set.
 */
#include "zel/net/ObjectRequest.h"

#include "base/Json.h"
#include "base/Random.h"

namespace zel::net {

ObjectRequest::ObjectRequest(base::Value sendObject)
    : _sendObject(std::move(sendObject)), _debugGroup(base::randomBelow(1000)) {}

void ObjectRequest::setReceievedObject(base::Value object, bool dispatchComplete) {
    _receivedObject = std::move(object);
    if (dispatchComplete) signalComplete.dispatch(*this);
}

void ObjectRequest::setErrorObject(base::Value object) {
    _errorObject = std::move(object);
    signalError.dispatch(*this);
}

bool ObjectRequest::isComplete() const {
    return !_receivedObject.isNothing() && (!isSpoofed || spoofedRequestComplete);
}

ObjectRequest::Reply ObjectRequest::asPromise() {
    const ::rigwork::Deferred<base::Value> reply;
    // Both listeners share one deferred, so whichever signal comes first settles it.
    signalComplete.addOnce(this, [reply](const ObjectRequest& request) { reply.resolve(request._receivedObject); });
    signalError.addOnce(this, [reply](const ObjectRequest& request) { reply.reject(request._errorObject); });
    return reply.promise();
}

void ObjectRequest::start() {
    _startTime = platform::Clock::now();
}

platform::Milliseconds ObjectRequest::getTime() const {
    // Before the first start() this is the whole clock reading, as _startTime is still 0.
    return platform::Clock::now() - _startTime;
}

void ObjectRequest::setSpoofResponse(base::Value object, platform::Milliseconds delay) {
    isSpoofed = true;
    serverDelay = delay;
    setReceievedObject(std::move(object), false);
}

std::string ObjectRequest::toString() const {
    return "GameRequest " + base::json::write(_sendObject);
}

}  // namespace zel::net
