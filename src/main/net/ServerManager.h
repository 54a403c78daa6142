#pragma once
#include "Vocabulary.h"
#include "main/net/ServerRequest.h"
#include "zel/net/HttpManager.h"

namespace client::common::bootvars {
class BootvarsModel;
}

namespace client::net {

// Runs every request to the game server's pages, and tells the server with each who asks. It lives as long as the
// program; every login gives it a new identity. Other servers may be asked too, and never learn the account's keys.
class ServerManager : public Object {
public:
    explicit ServerManager(common::bootvars::BootvarsModel& bootvars);

    void setDefaultTimeout(Seconds timeout) { _httpManager->setDefaultTimeout(timeout); }
    void setBaseUrl(std::string url) { _baseUrl = std::move(url); }  // of pages by name; empty: getServerPath()
    void setUid(std::string uid) { _uid = std::move(uid); }
    void setSsig(std::string ssig) { _ssig = std::move(ssig); }  // empty: none
    void setAppId(std::string appId) { _appId = std::move(appId); }
    void setNetwork(std::string network) { _network = std::move(network); }
    void setAccessToken(std::string token) { _accessToken = std::move(token); }  // of the social network; empty: none
    void setAuthToken(std::string token) { _authToken = std::move(token); }      // held, and never sent
    void setFid(std::string fid);

    // 0: the default timeout, here and below.
    ServerRequest::Reply executeRequest(const std::shared_ptr<ServerRequest>& request, Seconds timeout = 0s);

    // The newest values of these members of the start-up configuration, for this log-in. Details tell the server more
    // about what is wanted.
    ServerRequest::Reply askConfiguration(std::initializer_list<std::string_view> names, Seconds patience = 0s,
                                          const Value& details = {});

    const std::string& getServerPath() const;

    // What goes with every request. Each call counts as one.
    Value getAppParameters();
    std::string getNextRequestId(int counter) const;

    void acceptRetry();                   // sends all requests again that wait for the player's word
    void cancel(ServerRequest& request);  // whether it runs or waits; nobody is told
    // Cancels what belongs to the log-in, so that its failure doesn't end the next one too. Reports go on.
    void endLogin();

    // A request whose errors are ignored is held after it has failed, until the log-in ends. This lets go of those like
    // `request` that carry all of these variables.
    void killFailedRequestExistForExplicitURL(const ServerRequest& request,
                                              const std::vector<ServerRequest::Variable>& matchingGetVars,
                                              bool killSilentlyFailedRequests);

    Signal<ServerRequest&> signalError;
    Signal<ServerRequest&> signalFatalError;
    Signal<ServerRequest&> signalPendingRetry;  // it waits for acceptRetry()
    Signal<ServerRequest&> signalRequestComplete;

    int sequentialretryAttempt = 0;  // how often the player was asked since a request last got through

protected:
    void setUp() override;

private:
    void completeH(zel::net::HttpRequest& request);
    void errorH(zel::net::HttpRequest& request);
    void fatalErrorH(zel::net::HttpRequest& request);

    common::bootvars::BootvarsModel& _bootvars;
    const std::shared_ptr<zel::net::HttpManager> _httpManager = create<zel::net::HttpManager>();
    std::string _baseUrl;
    // What is not known yet is sent, and signed, as this text.
    std::string _uid = "null";
    std::string _fid = "null";
    std::string _ssig;
    std::string _network;
    std::string _appId;
    std::string _accessToken;
    std::string _authToken;
    std::vector<std::shared_ptr<ServerRequest>> _retryRequests;
};

}  // namespace client::net
