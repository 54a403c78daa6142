#pragma once
#include "Vocabulary.h"
#include "platform/Loop.h"
#include "zel/net/HttpRequest.h"

namespace client::net {

// A request to one of the game server's own pages. They answer in JSON, and name in `err` what went wrong. The server
// manager runs it.
class ServerRequest : public zel::net::HttpRequest {
public:
    using Reply = Promise<Value>;

    // Whoever ignores the response is content with any. Of an error that is ignored only the promise tells: the player
    // is spared it. With `dialogRetry` he is asked to try again where no reply came.
    explicit ServerRequest(std::string url, bool ignoreResponse = false, bool ignoreError = false,
                           bool dialogRetry = false);

    // One for which nobody waits, whatever comes of it; one of whose failure only the promise tells; and one that the
    // player is asked to send again.
    static std::shared_ptr<ServerRequest> report(std::string url);
    static std::shared_ptr<ServerRequest> quiet(std::string url);
    static std::shared_ptr<ServerRequest> withRetry(std::string url);

    const Value& getJSONResponse() const { return _responseObject; }
    const std::string& getErrorMessage() const { return _errorMessage; }      // a reply that is not JSON, as it came
    const std::string& getErrorMessageId() const { return _errorMessageId; }  // such as "MSG_OLD_SESSION"
    bool canDialogRetry() const { return _dialogRetry; }
    bool hasFailed() const { return _hasFailed; }                // since it was last sent
    virtual bool outlivesLogin() const { return _ignoreError; }  // else a restart cancels it

    Signal<ServerRequest&> signalIgnoredError;  // in place of the other two

    // Settled by what happens from now on: resolved with the reply, or rejected with the error message.
    Reply asPromise();

    // An answer made up here, for whoever stands in for the server.
    void setSpoofResponse(Value object, Milliseconds delay = 500ms);
    void answerSpoofed();
    bool isSpoofed = false;
    Milliseconds serverDelay = 500ms;

protected:
    void reset() override;
    bool isEmptyResponse(const Value& raw) const override;
    bool errorCheckResponse(const Value& raw) override;
    void sendSignalError() override;
    void processError(const std::optional<platform::net::Failure>& failure, const std::string& messageId) override;

private:
    void decode(const std::string& raw);

    Value _responseObject;
    std::string _errorMessage;
    std::string _errorMessageId;
    const bool _ignoreResponse;
    const bool _ignoreError;
    const bool _dialogRetry;
    bool _hasFailed = false;
    platform::Timer _spoofTimer;
};

}  // namespace client::net
