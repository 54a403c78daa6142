/*
 * Sends one question and gathers its answer. execute() numbers the attempt, starts the timer and
 * hands the parameters to the manager, which feeds replies back through the append methods and
 * calls setResponseComplete() after the last. Every end goes through abandon() before listeners
 * are told.
 */
#include "zel/fb/FbNxRequest.h"

#include "Log.h"
#include "base/Json.h"
#include "zel/fb/FbNxManager.h"
#include "zel/helper/ObjectHelper.h"

namespace zel::fb {

using base::Value;
using helper::ObjectHelper;

FbNxRequest::FbNxRequest(std::string method, Value parameters, std::string writePermissions, std::string httpMethod,
                         platform::Milliseconds timeout)
    : _method(std::move(method)),
      _parameters(parameters.isMissing() ? Value::object() : std::move(parameters)),
      _writePermissions(std::move(writePermissions)),
      _httpMethod(std::move(httpMethod)),
      _timeout(timeout),
      _startTime(platform::Clock::now()) {}

void FbNxRequest::execute(FbNxManager& manager, int pageSize, const Value& nextPage) {
    // Shared by all requests, so no two attempts have the same number. The first is 1, which
    // leaves 0 for none.
    static std::int64_t attempts = 0;
    _manager = base::weakFrom(&manager);
    _pageSize = pageSize;
    _nextPage = nextPage;

    // A fresh object, so that the limit and the place of one page don't get into _parameters.
    Value sent = Value::object();
    ObjectHelper::appendObject(sent, generateParameters());
    if (pageSize != 0) {
        sent.set("limit", std::to_string(pageSize));
        ObjectHelper::appendObject(sent, nextPage);
    }
    Log::debug(this, "execute " + _method, "parameters", base::json::write(sent));
    // Before it is sent: it may fail at once, and then nothing runs any longer.
    _attempt = ++attempts;
    _timer.once(_timeout, [this] { timeoutH(); });
    manager.executeGraph(_method, sent, _writePermissions, _httpMethod, _attempt);
}

void FbNxRequest::retry() {
    if (const auto manager = _manager.lock()) execute(*manager, _pageSize, _nextPage);
}

void FbNxRequest::timeoutH() {
    Log::debug(this, "Timeout " + std::to_string(_resends));
    const auto manager = _manager.lock();
    // With the default of 7 s an unanswered question goes out three times and fails after 21 s.
    // retry() doesn't refill the count.
    if (_resends > 0 && manager) {
        --_resends;
        execute(*manager, _pageSize, _nextPage);
    } else {
        fail(FbNxError());
    }
}

void FbNxRequest::appendResponse(const Value& part, bool isPaged) {
    if (!isPaged) {
        _parts = Value::list({part});
        return;
    }
    // From now on the result is the whole list, even with a single entry, and not its first
    // element.
    _isPaged = true;
    if (part.isList()) {
        for (const Value& item : part.items()) _parts.push(item);
    } else {
        _parts.push(part);
    }
}

void FbNxRequest::appendBatchedResponse(const Value& part) {
    // Counted first, as the manager asks hasPendingBatches() right after this.
    ++_answeredBatches;
    if (_parts.size() == 0) {
        _parts.push(part);
        return;
    }
    Value first = _parts[0];
    ObjectHelper::appendObject(first, part);
}

void FbNxRequest::setResponseComplete() {
    const Value result = _isPaged ? _parts : _parts[0];
    traceResponse(result);
    abandon();
    _successData = processResponseData(result);
    _isComplete = true;
    signalComplete.dispatch(*this);
}

void FbNxRequest::setResponseError(Value errorData) {
    Log::error(this, "Error: " + _method);
    fail(FbNxError(std::move(errorData)));
}

void FbNxRequest::fail(FbNxError error) {
    // Before the signal: a listener may send the request again, and its new timer and attempt must
    // survive.
    abandon();
    _error = std::move(error);
    signalError.dispatch(*this);
}

void FbNxRequest::abandon() {
    _timer.stop();
    _attempt = 0;
}

platform::Milliseconds FbNxRequest::getTime() const {
    return platform::Clock::now() - _startTime;
}

void FbNxRequest::traceResponse(const Value& result) {
    Log::debug(this, "response", "result", base::json::write(result));
}

}  // namespace zel::fb
