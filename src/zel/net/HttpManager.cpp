#include "zel/net/HttpManager.h"

#include <algorithm>

#include "Log.h"

namespace zel::net {

void HttpManager::executeRequest(const std::shared_ptr<HttpRequest>& request, platform::Seconds timeout) {
    request->signalComplete.add(this, &HttpManager::completeH, {.top = true});
    request->signalError.add(this, &HttpManager::errorH, {.top = true});
    request->signalFatalError.add(this, &HttpManager::fatalErrorH, {.top = true});
    if (std::find(_active.begin(), _active.end(), request) == _active.end()) _active.push_back(request);
    Log::debug(this, request->getMethodName() + " " + request->getUrl());
    request->execute(timeout > 0s ? timeout : _defaultTimeout);
}

void HttpManager::removeRequest(HttpRequest& request) {
    request.signalComplete.removeOwner(*this);
    request.signalError.removeOwner(*this);
    request.signalFatalError.removeOwner(*this);
    std::erase_if(_active, [&](const auto& active) { return active.get() == &request; });
}

void HttpManager::clear(const std::function<bool(HttpRequest&)>& isOver) {
    for (const auto& request : std::exchange(_active, {})) {
        if (isOver && !isOver(*request)) {
            _active.push_back(request);
        } else {
            request->cancelLoader();
        }
    }
}

std::shared_ptr<HttpRequest> HttpManager::doesRequestExistForExplicitURL(
    const HttpRequest& request, const std::vector<HttpRequest::Variable>& variables) const {
    const auto found = std::ranges::find_if(_active, [&](const auto& active) {
        return active->getUrl() == request.getUrl() &&
               std::ranges::all_of(variables, [&](const auto& wanted) { return active->containsVariable(wanted); });
    });
    return found == _active.end() ? nullptr : *found;
}

void HttpManager::completeH(HttpRequest& request) {
    signalRequestComplete.dispatch(request);
    removeRequest(request);
}

void HttpManager::errorH(HttpRequest& request) {
    signalError.dispatch(request);
    removeRequest(request);
    Log::error(this, "Error " + request.getUrl());
}

void HttpManager::fatalErrorH(HttpRequest& request) {
    signalFatalError.dispatch(request);
    removeRequest(request);
    Log::error(this, "Fatal Error " + request.getUrl());
}

}  // namespace zel::net
