/*
 * Runs graph requests one at a time. graph() puts a request into _queue, and runNextRequest()
 * makes it _activeRequest, listens to its signals and lets it execute, which brings it back to
 * executeGraph(). Answers come in through processRawResult(), which either executes the same
 * request again for the next page or batch, or completes it and starts the next one. A failure
 * goes through requestErrorH(), which decides whether the queue moves on or waits.
 */
#include "zel/fb/FbNxManager.h"

#include <algorithm>
#include <utility>

#include "Log.h"
#include "base/Number.h"
#include "base/Text.h"
#include "base/Url.h"
#include "zel/Host.h"
#include "zel/fb/FbNxDialog.h"
#include "zel/fb/FbPermissionsRequest.h"

namespace zel::fb {

using base::Value;

namespace {

// `place` holds a single parameter, `after` or `offset`, which FbNxRequest::execute() adds to the
// request's own.
struct Page {
    int size = 0;  // 0: there is none
    Value place;
};

// The page behind the one in `reply`.
Page pageAfter(const Value& reply) {
    const Value& paging = reply["paging"];
    const std::string link = paging["next"].text();
    if (link.empty()) return {};
    // A link without a question mark is decoded whole, since npos + 1 wraps round to 0.
    const Value variables = base::url::decodeVariables(std::string_view(link).substr(link.find('?') + 1));
    Page next;
    // Cursors win over an offset. Without them, a link ending in "?limit=25&offset=50" gives the
    // place {offset: 50} and the size 25.
    if (const Value& cursors = paging["cursors"]; !cursors.isMissing()) {
        next.place = Value::object({{"after", cursors["after"]}});
    } else {
        next.place = Value::object({{"offset", variables["offset"]}});
    }
    // Without a place to go on from, the first page would come again and again.
    if (next.place.members()[0].second.isMissing()) return {};
    const int limit = base::number::toInt32(variables["limit"].number());
    // The size must not be 0 here, as that would mean the end. Without a usable limit, a page of 3
    // entries asks for 3 more, and an empty one for 1.
    next.size = limit > 0 ? limit : std::max(static_cast<int>(reply["data"].size()), 1);
    return next;
}

}  // namespace

FbNxManager::~FbNxManager() = default;

void FbNxManager::init(const std::string&, const std::string&) {
    Log::debug(this, "init without a social network");
}

void FbNxManager::debugInfo() {
    Log::debug(this, "no social network");
}

void FbNxManager::setPermissions(const std::string& read, const std::string& write) {
    _readPermissions = base::text::split(read, ",");
    _writePermissions = base::text::split(write, ",");
}

void FbNxManager::executeGraph(const std::string& method, const Value&, const std::string&, const std::string&,
                               std::int64_t) {
    // Nothing answers here, so a request ends by its own time-outs.
    Log::debug(this, "request not sent: " + method);
}

void FbNxManager::graph(const std::shared_ptr<FbNxRequest>& request) {
    _queue.push_back(request);
    if (!_activeRequest) runNextRequest();
}

void FbNxManager::runNextRequest() {
    if (_queue.empty()) return;
    // Overwrites _activeRequest without a look at it: callers have made sure that it is free, or
    // mean to pass over the one in it.
    _activeRequest = std::move(_queue.back());
    _queue.pop_back();
    const auto request = _activeRequest;  // it may end at once
    listen(*request);
    request->execute(*this);
}

void FbNxManager::processRawResult(const Value& reply) {
    const auto request = _activeRequest;
    if (!request) return;
    const Value& data = reply["data"];
    if (const Page next = pageAfter(reply); next.size > 0) {
        // The pages gather in the request: 25 entries with a next page and then 10 without one
        // complete as a single list of 35.
        if (!data.isMissing()) request->appendResponse(data, true);
        request->execute(*this, next.size, next.place);
        return;
    }
    if (request->hasBatches()) {
        request->appendBatchedResponse(reply);
        if (request->hasPendingBatches()) {
            request->execute(*this);
            return;
        }
    } else {
        // A reply without `data` is itself the answer, as for a single object.
        request->appendResponse(data.isMissing() ? reply : data, !data.isMissing());
    }
    request->setResponseComplete();
    if (_activeRequest == request) _activeRequest = nullptr;  // one that was resumed has nobody to do it
    // A listener to the completion may have called graph() and so started the next request
    // already; a second must not run beside it.
    if (!_activeRequest) runNextRequest();
}

void FbNxManager::resumeRequests(bool skipFailed) {
    if (skipFailed) {
        runNextRequest();
    } else if (const auto request = _activeRequest) {
        // requestErrorH() took the handlers off at the failure. They go back on before the retry,
        // which may end at once.
        listen(*request);
        request->retry();
    }
}

void FbNxManager::clearRequests() {
    _queue.clear();
    if (const auto request = std::exchange(_activeRequest, nullptr)) {
        stopListening(*request);
        request->abandon();
    }
}

void FbNxManager::listen(FbNxRequest& request) {
    request.signalComplete.add(this, &FbNxManager::requestCompleteH);
    request.signalError.add(this, &FbNxManager::requestErrorH);
}

void FbNxManager::stopListening(FbNxRequest& request) {
    request.signalComplete.remove(this, &FbNxManager::requestCompleteH);
    request.signalError.remove(this, &FbNxManager::requestErrorH);
}

void FbNxManager::requestCompleteH(FbNxRequest& request) {
    stopListening(request);
    if (_activeRequest.get() == &request) _activeRequest = nullptr;
}

void FbNxManager::requestErrorH(FbNxRequest& request) {
    const base::Hold hold(*this);
    stopListening(request);
    signalRequestError.dispatch(request);
    // One that may be tried again stays the active one, and the queue waits.
    if (request.canRetry() || _activeRequest.get() != &request || request.attempt() != 0) return;
    _activeRequest = nullptr;
    runNextRequest();
}

void FbNxManager::checkAllPermissions() {
    const auto request = base::create<FbPermissionsRequest>();
    request->disableRetry();  // whoever waits for it goes on
    request->signalComplete.add(this, &FbNxManager::permissionsH);
    request->signalError.add(this, [this] {
        Log::error(this, "request for the permissions failed");
        signalPermissionRequestComplete.dispatch();
    });
    graph(request);
}

void FbNxManager::permissionsH(FbNxRequest& request) {
    const std::vector<std::string> former = Host::socialProfile().permissions();
    // The new list replaces the profile's, so a permission that is no longer granted drops out:
    // with `email` granted and `user_friends` declined, just `email` is left. The former list
    // serves the log alone.
    std::vector<std::string> granted;
    for (const Value& entry : request.getSuccessData().items()) {
        const std::string name = entry["permission"].text();
        if (name.empty() || entry["status"].text() != "granted") continue;
        if (std::find(former.begin(), former.end(), name) == former.end()) {
            Log::debug(this, "access to " + name + " is new");
        }
        granted.push_back(name);
    }
    Host::socialProfile().setPermissions(granted);
    signalPermissionRequestComplete.dispatch();
}

}  // namespace zel::fb
