/*
 * Judges the replies to a request and decides who hears of a failure. The raw text is decoded,
 * then searched for an "err" member; the result reaches listeners by signals, and asPromise()
 * turns those into one promise. Requests that ignore errors signal on a channel of their own
 * instead of the base class's. A spoofed request skips the network and completes from a timer.
 */
#include "main/net/ServerRequest.h"

#include "base/Json.h"

namespace client::net {

namespace {

// Its page answers with nothing to a player who is on no board.
bool mayBeEmpty(const std::string& url) {
    return url.find("tieredLeaderboard.php") != std::string::npos;
}

}  // namespace

ServerRequest::ServerRequest(std::string url, bool ignoreResponse, bool ignoreError, bool dialogRetry)
    : HttpRequest(std::move(url)),
      _ignoreResponse(ignoreResponse),
      _ignoreError(ignoreError),
      _dialogRetry(dialogRetry) {}

std::shared_ptr<ServerRequest> ServerRequest::report(std::string url) {
    return create<ServerRequest>(std::move(url), /*ignoreResponse=*/true, /*ignoreError=*/true);
}

std::shared_ptr<ServerRequest> ServerRequest::quiet(std::string url) {
    return create<ServerRequest>(std::move(url), /*ignoreResponse=*/false, /*ignoreError=*/true);
}

std::shared_ptr<ServerRequest> ServerRequest::withRetry(std::string url) {
    return create<ServerRequest>(std::move(url), /*ignoreResponse=*/false, /*ignoreError=*/false, /*dialogRetry=*/true);
}

// Clears what an earlier attempt left; errorCheckResponse() could otherwise take an old object for
// the new reply.
void ServerRequest::reset() {
    _responseObject = {};
    _errorMessage.clear();
    _errorMessageId.clear();
    _hasFailed = false;
}

bool ServerRequest::isEmptyResponse(const Value& raw) const {
    // Requests that ignore their response are never called empty, nor is the page that may send
    // nothing.
    return !_ignoreResponse && raw.text().empty() && !mayBeEmpty(getUrl());
}

bool ServerRequest::errorCheckResponse(const Value& raw) {
    const std::string text = raw.text();
    if (_ignoreResponse || text.empty()) {
        // An empty object is not a missing one, so such a reply passes both checks below and
        // counts as a success.
        _responseObject = Value::object();
    } else {
        decode(text);
    }
    if (_responseObject.isMissing()) {
        // Text that could not be decoded becomes the message itself, and asPromise() rejects with
        // it.
        _errorMessage = text;
        return false;
    }
    if (const Value& error = _responseObject["err"]; error.toBool()) {
        _errorMessageId = error.toText();
        return false;
    }
    Log::debug(this, "Request Complete (rqid: " + getReqId() + ") " + getUrl(), _responseObject);
    return true;
}

void ServerRequest::decode(const std::string& raw) {
    std::string_view text = raw;
    // "j={"a":1}" is parsed as {"a":1}. A bare "j=" leaves nothing, so the object stays missing
    // and the reply fails.
    if (text.starts_with("j=")) text.remove_prefix(2);
    if (text.empty()) return;
    if (auto decoded = base::json::parse(base::text::trim(text))) {
        _responseObject = std::move(*decoded);
    } else {
        Log::error(this, "JSON response failed to decode");
    }
}

void ServerRequest::sendSignalError() {
    _hasFailed = true;
    if (!_ignoreError) return HttpRequest::sendSignalError();
    signalIgnoredError.dispatch(*this);
}

void ServerRequest::processError(const std::optional<platform::net::Failure>& failure, const std::string& messageId) {
    // Set before any signal, so listeners that ask hasFailed() get the right answer. This holds
    // for ignored errors too.
    _hasFailed = true;
    _errorMessageId = messageId;
    if (!_ignoreError) return HttpRequest::processError(failure, messageId);
    cancelLoader();
    signalIgnoredError.dispatch(*this);
}

ServerRequest::Reply ServerRequest::asPromise() {
    const Deferred<Value> reply;
    const auto fail = [reply](const HttpRequest& request) {
        reply.reject(static_cast<const ServerRequest&>(request)._errorMessage);
    };
    // The object is read when the signal comes, not now, since it is filled only by the reply.
    signalComplete.addOnce(this, [this, reply] { reply.resolve(_responseObject); });
    signalError.addOnce(this, fail);
    signalFatalError.addOnce(this, fail);
    signalIgnoredError.addOnce(this, fail);
    return reply.promise();
}

void ServerRequest::setSpoofResponse(Value object, Milliseconds delay) {
    isSpoofed = true;
    serverDelay = delay;
    // The object is stored ahead, and answerSpoofed() sends it without errorCheckResponse(), so an
    // "err" in it is not looked for.
    _responseObject = std::move(object);
}

void ServerRequest::answerSpoofed() {
    // The timer holds the request for as long as it waits.
    _spoofTimer.once(serverDelay, [this, self = shared_from_this()] {
        // The request owns the timer and the callback owns the request; that circle has to end
        // once the answer is due.
        _spoofTimer.stop();
        signalComplete.dispatch(*this);
    });
}

}  // namespace client::net
