#include "zel/net/HttpRequest.h"

#include "Log.h"
#include "base/Number.h"
#include "base/Url.h"

namespace zel::net {

using platform::net::Failure;
using platform::net::HttpCall;
using platform::net::HttpStatus;
using platform::net::HttpStream;

namespace {

void append(base::Value& variables, const base::Value& object) {
    for (const auto& [name, value] : object.members()) variables.set(name, value);
}

}  // namespace

HttpRequest::HttpRequest(std::string url, ResponseFormat format) : _url(std::move(url)), _format(format) {}

void HttpRequest::addGetVar(std::string_view name, base::Value value) {
    _getVariables.set(name, std::move(value));
}

void HttpRequest::appendGetObject(const base::Value& object) {
    append(_getVariables, object);
}

void HttpRequest::addPostVar(std::string_view name, base::Value value) {
    _method = POST;
    _postVariables.set(name, std::move(value));
}

void HttpRequest::appendPostObject(const base::Value& object) {
    _method = POST;
    append(_postVariables, object);
}

void HttpRequest::setPostData(std::string body, std::string contentType) {
    _method = POST_DATA;
    _postData = std::move(body);
    if (!contentType.empty()) _contentType = std::move(contentType);
}

void HttpRequest::addRequestHeader(std::string name, std::string value) {
    _headers.emplace_back(std::move(name), std::move(value));
}

void HttpRequest::setRetries(int retries, platform::Milliseconds delay) {
    _retries = retries;
    _retryDelay = delay;
}

bool HttpRequest::containsVariable(const Variable& variable) const {
    return _getVariables.has(variable.name) && _getVariables[variable.name].looselyEquals(variable.value);
}

std::string HttpRequest::getMethodName() const {
    switch (_method) {
        case GET:
            return "GET";
        case POST:
            return "POST";
        default:
            return "2";  // the log has always named it by its number
    }
}

void HttpRequest::execute(platform::Seconds timeout) {
    reset();
    cancelLoader();
    _timeout = timeout;
    _loaded = 0;
    _total = -1;
    _status = 0;
    _loader = std::make_unique<HttpStream>(
        makeCall(), HttpStream::Handlers{.status = [this](const HttpStatus& status) { statusH(status); },
                                         .progress = [this](std::int64_t loaded,
                                                            std::int64_t total) { _loaded = loaded, _total = total; },
                                         .completed = [this] { completeH(); },
                                         .failed = [this](const Failure& failure) { failedH(failure); }});
    _timeoutTimer.once(timeout, [this] { timeoutH(); });
}

HttpCall HttpRequest::makeCall() {
    HttpCall call{.url = _url, .headers = _headers, .method = _sentAs, .whole = true};
    if (!_contentType.empty()) call.headers.emplace_back("Content-Type", _contentType);
    if (_getVariables.size() > 0) {
        call.url += (_url.find('?') == std::string::npos ? "?" : "&") + base::url::encodeVariables(_getVariables);
    }
    if (_method == POST) call.body = base::url::encodeVariables(_postVariables);
    if (_method == POST_DATA) call.body = calculatePostData();
    return call;
}

void HttpRequest::cancelLoader() {
    _timeoutTimer.stop();
    _retryTimer.stop();
    _loader.reset();
}

// The page that comes with another status than success is not the one that was asked for.
void HttpRequest::statusH(const HttpStatus& status) {
    _status = status.code;
    if (!status.isSuccess()) failedH(status.asFailure());
}

void HttpRequest::completeH() {
    const auto self = sharedFrom(this);  // a listener may let go of the last hold
    std::string reply = _loader->read();
    _data = _format == VARIABLES ? base::url::decodeVariables(reply) : base::Value(std::move(reply));
    // Nothing may run any more when the listeners hear of it: they may execute the request again.
    cancelLoader();
    if (isEmptyResponse(_data)) return emptyResponseH();
    processResponseData(_data);
    if (errorCheckResponse(_data)) {
        _isComplete = true;
        signalComplete.dispatch(*this);
    } else {
        sendSignalError();
    }
}

void HttpRequest::failedH(const Failure& failure) {
    const auto self = sharedFrom(this);
    if (hasRetries() && !failure.certificate) {
        retry();
    } else {
        processError(failure, {});
    }
}

void HttpRequest::timeoutH() {
    const auto self = sharedFrom(this);
    if (hasRetries()) {
        retry();
    } else {
        processError({}, "MSG_REQUEST_TIMEOUT");
    }
}

void HttpRequest::retry() {
    cancelLoader();
    _retryTimer.once(_retryDelay, [this] {
        const auto self = sharedFrom(this);
        --_retries;
        execute(_timeout);
    });
}

void HttpRequest::emptyResponseH() {
    if (hasRetries()) {
        retry();
    } else {
        processError({}, "MSG_REQUEST_EMPTY_RESPONSE");
    }
}

void HttpRequest::processResponseData(const base::Value&) {
    Log::debug(this, "Response received", "rqid", getReqId());
}

void HttpRequest::sendSignalError() {
    signalError.dispatch(*this);
}

void HttpRequest::processError(const std::optional<Failure>& failure, const std::string& messageId) {
    std::string text = (failure ? failure->text : "") + messageId;
    if (_status != 0) text += " :: http status:" + base::number::toText(std::int64_t{_status});
    if (_loader) text += " :: bytes:" + base::number::toText(_loaded) + "/" + base::number::toText(_total);
    Log::error(this, "Fatal Error: " + text, "rqid", getReqId());
    cancelLoader();
    signalFatalError.dispatch(*this);
}

}  // namespace zel::net
