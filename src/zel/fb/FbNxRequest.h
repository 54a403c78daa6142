#pragma once
#include <cstdint>
#include <memory>
#include <optional>
#include <string>

#include "base/Object.h"
#include "platform/Loop.h"
#include "zel/fb/FbNxError.h"
#include "zel/signals/Signal.h"

namespace zel::fb {

class FbNxManager;

// One question to the social network's graph. It goes out through FbNxManager::graph() and is asked again when no
// answer comes in time. An answer may come in pages, or in batches, of which each brings members of its own.
class FbNxRequest : public base::Object {
public:
    static constexpr const char* CATEGORY_AUTHENTICATION_RETRY = "AUTHENTICATION_RETRY";
    static constexpr const char* CATEGORY_AUTHENTICATION_REOPEN_SESSION = "AUTHENTICATION_REOPEN_SESSION";
    static constexpr const char* CATEGORY_PERMISSION = "PERMISSION";
    static constexpr const char* CATEGORY_SERVER = "SERVER";
    static constexpr const char* CATEGORY_THROTTLING = "THROTTLING";
    static constexpr const char* CATEGORY_OTHER = "OTHER";
    static constexpr const char* CATEGORY_BAD_REQUEST = "BAD_REQUEST";
    static constexpr const char* CATEGORY_CLIENT = "CLIENT";

    explicit FbNxRequest(std::string method, base::Value parameters = {}, std::string writePermissions = {},
                         std::string httpMethod = "GET", platform::Milliseconds timeout = 7s);

    virtual void execute(FbNxManager& manager, int pageSize = 0, const base::Value& nextPage = {});
    virtual void retry();  // the same page again

    // What the manager has heard. A part that is no page replaces those before it.
    void appendResponse(const base::Value& part, bool isPaged);
    void appendBatchedResponse(const base::Value& part);
    void setResponseComplete();
    void setResponseError(base::Value errorData);
    void abandon();  // nothing more comes of it, and nobody is told

    int answeredBatches() const { return _answeredBatches; }
    virtual bool hasBatches() const { return false; }
    virtual bool hasPendingBatches() const { return false; }

    bool isComplete() const { return _isComplete; }
    const base::Value& getSuccessData() const { return _successData; }
    const std::optional<FbNxError>& getError() const { return _error; }
    const base::Value& getParameters() const { return _parameters; }
    platform::Milliseconds getTime() const;  // since it was made

    // For whoever answers failures: whether the player is offered another try. Time-outs don't ask.
    bool canRetry() const { return _canRetry; }
    void disableRetry() { _canRetry = false; }

    // Tells an answer to the present attempt from one that comes too late; 0: no answer is awaited.
    std::int64_t attempt() const { return _attempt; }

    signals::Signal<FbNxRequest&> signalComplete;
    signals::Signal<FbNxRequest&> signalError;

protected:
    virtual base::Value generateParameters() { return _parameters; }
    virtual base::Value processResponseData(const base::Value& result) { return result; }
    virtual void traceResponse(const base::Value& result);

private:
    void timeoutH();
    void fail(FbNxError error);

    const std::string _method;
    const base::Value _parameters;
    const std::string _writePermissions;
    const std::string _httpMethod;
    const platform::Milliseconds _timeout;
    const platform::Milliseconds _startTime;
    int _resends = 2;  // for all pages and batches together
    bool _canRetry = true;

    std::weak_ptr<FbNxManager> _manager;
    int _pageSize = 0;
    base::Value _nextPage;
    std::int64_t _attempt = 0;
    platform::Timer _timer;

    bool _isPaged = false;
    int _answeredBatches = 0;
    base::Value _parts = base::Value::list();
    bool _isComplete = false;
    base::Value _successData;
    std::optional<FbNxError> _error;
};

}  // namespace zel::fb
