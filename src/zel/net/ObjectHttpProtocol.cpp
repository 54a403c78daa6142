#include "zel/net/ObjectHttpProtocol.h"

#include "Log.h"
#include "base/Error.h"
#include "base/Json.h"
#include "zel/Host.h"
#include "zel/helper/ObjectHelper.h"
#include "zel/net/MessageManager.h"

namespace zel::net {

using base::Value;
using helper::ObjectHelper;
using platform::net::Failure;
using platform::net::HttpStatus;
using platform::net::HttpStream;

namespace {

constexpr auto TIME_OUT = 10s;
constexpr auto RETRY_DELAY = 1s;

}  // namespace

ObjectHttpProtocol::ObjectHttpProtocol(bool autoReport, std::string url)
    : ObjectProtocol("http"), _url(std::move(url)), _autoReport(autoReport) {}

ObjectRequest::Reply ObjectHttpProtocol::executeRequest(const Request& request) {
    const ObjectRequest::Reply reply = request->asPromise();
    addRequest(request);
    if (_requestList.size() == 1) runCurrentRequest();
    return reply;
}

bool ObjectHttpProtocol::addRequest(const Request& request) {
    Value post = Value::object();
    ObjectHelper::appendObject(post, request->getSendObject());
    ObjectHelper::appendObject(post, _authObject);
    _requestList.push_back({request, std::move(post)});
    return true;
}

std::vector<ObjectProtocol::Request> ObjectHttpProtocol::getRequestList() const {
    std::vector<Request> requests;
    for (const auto& entry : _requestList) requests.push_back(entry.request);
    return requests;
}

void ObjectHttpProtocol::clear() {
    _isCancelled = true;
    _timeOutTimer.stop();
    _retryTimer.stop();
    _requestList.clear();
}

void ObjectHttpProtocol::runCurrentRequest() {
    if (_requestList.empty()) return;
    auto& [request, post] = _requestList.front();
    post.set("cst", Host::session().serverTimeSec());
    _isCancelled = false;
    _retryTimer.stop();
    _timeOutTimer.once(TIME_OUT, [this] { timeOutH(); });
    request->start();
    _loader = std::make_unique<HttpStream>(
        platform::net::HttpCall{.url = _url, .body = base::json::write(post), .whole = true},
        HttpStream::Handlers{.status = [this](const HttpStatus& status) { statusH(status); },
                             .completed = [this] { completeH(); },
                             .failed = [this](const Failure& failure) { failedH(failure); }});
    Value sent = request->getSendObject();  // shared: the mark reaches whoever sends it next
    sent.set("resend", 1);
}

void ObjectHttpProtocol::statusH(const HttpStatus& status) {
    if (status.isSuccess()) return;
    _loader.reset();  // its page is no reply
    failedH(status.asFailure());
}

void ObjectHttpProtocol::completeH() {
    const auto self = sharedFrom(this);
    const std::string text = _loader->read();
    const Request request = _requestList.empty() ? nullptr : _requestList.front().request;
    const auto isCurrent = [&] { return !_requestList.empty() && _requestList.front().request == request; };
    _timeOutTimer.stop();
    signalConnectSuccess.dispatch(*this);
    // Whoever heard of it may have cleared the queue, and asked something else.
    if (_isCancelled || !isCurrent()) return;

    const Value reply = parseRawData(text);
    if (MessageManager::isTimeout(reply)) return timeOutH();
    if (reply["err"].toBool()) {
        _errorObject = reply;
        request->setErrorObject(reply);
        return signalError.dispatch(*this);
    }
    complete(*request, reply);
    if (!isCurrent()) return;
    _requestList.pop_front();
    runCurrentRequest();
}

void ObjectHttpProtocol::failedH(const Failure& failure) {
    if (_isCancelled) return;
    const auto self = sharedFrom(this);
    _timeOutTimer.stop();
    if (!failure.certificate) {
        if (_autoReport) reportFailure(failure.id, failure.text);
        const bool isSecurity = failure.id == base::Error::SECURITY;
        Log::error(this, (isSecurity ? "Connect SecurityError: " : "Connect Error: ") + failure.text);
        _errorObject =
            createErrorObject((isSecurity ? "Http Connect Security Error: " : "Http Connect Error: ") + failure.text);
    }
    signalConnectError.dispatch(*this);
}

void ObjectHttpProtocol::timeOutH() {
    const auto self = sharedFrom(this);
    disconnect();
    signalPendingRetry.dispatch(*this);
}

void ObjectHttpProtocol::disconnect() {
    _timeOutTimer.stop();
    _loader.reset();
}

void ObjectHttpProtocol::acceptRetry() {
    disconnect();
    if (!_requestList.empty()) return _retryTimer.once(RETRY_DELAY, [this] { runCurrentRequest(); });
    Log::error(this, "Forcing switch protocol by error from HTTPProtocol!!!");
    _errorObject = createErrorObject("Http Connect Forced Error");
    Host::connection().forceSwtichToSocket();
}

}  // namespace zel::net
