#pragma once
#include <memory>
#include <string>

#include "base/Object.h"
#include "base/Value.h"
#include "platform/Clock.h"
#include "rigwork/Promise.h"
#include "zel/signals/Signal.h"

namespace zel::net {

// One message to the game server and what came of it. The send object is shared with its owner and the carriers, who
// write into it; whichever carrier has the request holds it until it is answered.
//
// A request may fail and be answered later all the same: its promise tells only what came first.
class ObjectRequest : public base::Object {
public:
    using Reply = ::rigwork::Promise<base::Value>;

    explicit ObjectRequest(base::Value sendObject);

    const base::Value& getSendObject() const { return _sendObject; }
    void setSendObject(base::Value object) { _sendObject = std::move(object); }

    const base::Value& getReceivedObject() const { return _receivedObject; }
    void setReceievedObject(base::Value object, bool dispatchComplete = true);
    const base::Value& getErrorObject() const { return _errorObject; }
    void setErrorObject(base::Value object);
    bool isComplete() const;

    // Settled by what happens from now on: resolved with the reply, or rejected with the error object.
    Reply asPromise();

    void start();
    platform::Milliseconds getTime() const;            // since the last start
    int getDebugGroup() const { return _debugGroup; }  // finds the lines of one request together in the log

    // An answer made up here, for whoever stands in for the server: it counts once spoofedRequestComplete is set.
    void setSpoofResponse(base::Value object, platform::Milliseconds delay = 1s);

    std::string toString() const;

    std::string protocolType;  // a given name, which nobody reads
    bool mayRepeat = false;    // else it is refused while one of the same name is under way
    bool isSpoofed = false;
    bool spoofedRequestComplete = false;
    platform::Milliseconds serverDelay = 500ms;

    signals::Signal<ObjectRequest&> signalComplete;
    signals::Signal<ObjectRequest&> signalError;

private:
    base::Value _sendObject;
    base::Value _receivedObject;
    base::Value _errorObject;
    platform::Milliseconds _startTime = 0ms;
    const int _debugGroup;
};

}  // namespace zel::net
