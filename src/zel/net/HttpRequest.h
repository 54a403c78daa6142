#pragma once
#include <memory>
#include <optional>
#include <string>
#include <string_view>
#include <utility>
#include <vector>

#include "base/Object.h"
#include "base/Value.h"
#include "platform/Loop.h"
#include "platform/net/HttpStream.h"
#include "zel/signals/Signal.h"

namespace zel::net {

// One HTTP request with its time-out and retries. Whoever runs it holds it: an HttpManager, or its owner. It may be
// executed any number of times, also from its own signals; each execution drops what still runs.
class HttpRequest : public base::Object {
public:
    enum ResponseFormat { TEXT = 0, VARIABLES = 1, BINARY = 2 };
    enum Method { GET = 0, POST = 1, POST_DATA = 2 };

    struct Variable {
        std::string name;
        base::Value value;
    };

    explicit HttpRequest(std::string url = {}, ResponseFormat format = TEXT);

    const std::string& getUrl() const { return _url; }
    void setUrl(std::string url) { _url = std::move(url); }
    void setResponseFormat(ResponseFormat format) { _format = format; }

    // Form variables make it a POST, a body of its own a POST of that body.
    void addGetVar(std::string_view name, base::Value value);
    void appendGetObject(const base::Value& object);
    void addPostVar(std::string_view name, base::Value value);
    void appendPostObject(const base::Value& object);
    void setPostData(std::string body, std::string contentType = {});
    void addRequestHeader(std::string name, std::string value);
    void sendAs(std::string method) { _sentAs = std::move(method); }  // in place of GET or POST

    // A negative count retries without end.
    void setRetries(int retries, platform::Milliseconds delay = 1ms);

    virtual void execute(platform::Seconds timeout);
    void cancelLoader();

    const base::Value& getSendData() const { return _getVariables; }
    const base::Value& postVariables() const { return _postVariables; }
    const std::string& getPostData() const { return _postData; }
    bool containsVariable(const Variable& variable) const;  // among those of the query; 5 is "5"
    std::string getReqId() const { return _getVariables["rqid"].text(); }
    std::string getMethodName() const;
    bool isComplete() const { return _isComplete; }
    const base::Value& getData() const { return _data; }  // text or bytes as text; variables as an object

    signals::Signal<HttpRequest&> signalComplete;
    signals::Signal<HttpRequest&> signalError;       // a reply came, and it is none that was hoped for
    signals::Signal<HttpRequest&> signalFatalError;  // no reply came, or one with a status of failure

protected:
    // For requests with a protocol of their own.
    virtual void reset() {}
    virtual std::string calculatePostData() { return _postData; }
    virtual void processResponseData(const base::Value& raw);
    virtual bool isEmptyResponse(const base::Value& /*raw*/) const { return false; }  // then it counts as none
    virtual bool errorCheckResponse(const base::Value& /*raw*/) { return true; }
    virtual void sendSignalError();
    virtual void processError(const std::optional<platform::net::Failure>& failure, const std::string& messageId);
    bool hasRetries() const { return _retries != 0; }
    void retry();

private:
    platform::net::HttpCall makeCall();
    void statusH(const platform::net::HttpStatus& status);
    void completeH();
    void failedH(const platform::net::Failure& failure);
    void timeoutH();
    void emptyResponseH();

    std::string _url;
    ResponseFormat _format;
    Method _method = GET;
    base::Value _getVariables = base::Value::object();
    base::Value _postVariables = base::Value::object();
    std::string _postData;
    std::string _contentType;
    platform::net::Headers _headers;
    std::string _sentAs;

    int _retries = 0;
    platform::Milliseconds _retryDelay = 1s;
    platform::Seconds _timeout = 0s;
    platform::Timer _timeoutTimer;
    platform::Timer _retryTimer;

    std::unique_ptr<platform::net::HttpStream> _loader;
    std::int64_t _loaded = 0;
    std::int64_t _total = -1;
    int _status = 0;
    base::Value _data;
    bool _isComplete = false;
};

}  // namespace zel::net
