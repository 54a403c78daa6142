#pragma once
#include <functional>
#include <memory>
#include <vector>

#include "base/Object.h"
#include "zel/net/HttpRequest.h"

namespace zel::net {

// Runs HTTP requests side by side and holds them until they end. Its listeners hear of an outcome before the request's
// own, which may execute the request again.
class HttpManager : public base::Object {
public:
    void setDefaultTimeout(platform::Seconds timeout) { _defaultTimeout = timeout; }
    void executeRequest(const std::shared_ptr<HttpRequest>& request, platform::Seconds timeout = 0s);  // 0: the default
    void removeRequest(HttpRequest& request);                          // it goes on, but no longer here
    void clear(const std::function<bool(HttpRequest&)>& isOver = {});  // cancels all, or these; nothing is told

    // The first that it holds of the same URL, with all of these query variables; or null.
    std::shared_ptr<HttpRequest> doesRequestExistForExplicitURL(
        const HttpRequest& request, const std::vector<HttpRequest::Variable>& variables) const;

    signals::Signal<HttpRequest&> signalRequestComplete;
    signals::Signal<HttpRequest&> signalError;
    signals::Signal<HttpRequest&> signalFatalError;

private:
    void completeH(HttpRequest& request);
    void errorH(HttpRequest& request);
    void fatalErrorH(HttpRequest& request);

    std::vector<std::shared_ptr<HttpRequest>> _active;
    platform::Seconds _defaultTimeout = 15s;
};

}  // namespace zel::net
