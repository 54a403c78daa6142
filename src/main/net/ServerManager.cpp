/*
 * Completes requests with address, identity and a fresh request id, hands them to the HTTP manager
 * and passes its signals on. A request that fails for good is either reported as fatal or, if the
 * player may be asked, kept in a list until acceptRetry() sends it through executeRequest() again.
 * The identity set by the log-in is read at each sending, so a repeated request carries the
 * current one. setUp() must have run before outcomes are heard.
 */
#include "main/net/ServerManager.h"

#include "main/Core.h"
#include "main/app/settings/AppSettings.h"
#include "main/common/bootvars/BootvarsModel.h"
#include "main/net/ConfigurationRequest.h"
#include "platform/Digest.h"

namespace client::net {

using zel::net::HttpRequest;

namespace {

// Screens between a phone's and a tablet's get pages of their own.
bool isSmallTablet() {
    // The diagonal decides: 6.0 by 3.6 inches gives about 7.0 and counts, while exactly 6.5 or 7.5
    // does not.
    const double inches = std::hypot(Core::screenInchWidth, Core::screenInchHeight);
    return inches > 6.5 && inches < 7.5;
}

// The cast is unchecked. It holds because executeRequest(), which takes nothing but ServerRequest,
// is where this class fills its private HTTP manager.
ServerRequest& ours(HttpRequest& request) {
    return static_cast<ServerRequest&>(request);
}

}  // namespace

ServerManager::ServerManager(common::bootvars::BootvarsModel& bootvars) : _bootvars(bootvars) {}

void ServerManager::setUp() {
    _httpManager->signalRequestComplete.add(this, &ServerManager::completeH);
    _httpManager->signalError.add(this, &ServerManager::errorH);
    _httpManager->signalFatalError.add(this, &ServerManager::fatalErrorH);
}

void ServerManager::setFid(std::string fid) {
    _fid = std::move(fid);
    Log::debug(this, "setFid", "fid", _fid);
}

ServerRequest::Reply ServerManager::executeRequest(const std::shared_ptr<ServerRequest>& request, Seconds timeout) {
    // The promise is taken first, so its listeners are in place before an answer, spoofed or real,
    // can arrive.
    const ServerRequest::Reply reply = request->asPromise();
    if (request->isSpoofed) {
        request->answerSpoofed();
        return reply;
    }
    std::string url = request->getUrl();
    // The completed address is stored in the request below. On a retry it already starts with
    // "http" and ends with the extra variables, so neither is added twice.
    if (!url.starts_with("http")) url = (_baseUrl.empty() ? getServerPath() : _baseUrl) + url;
    const std::string extra = Core::isAdmin ? Core::config["extraGetVars"].text() : "";
    if (!extra.empty() && !url.ends_with(extra)) url += (url.find('?', 1) == std::string::npos ? "?" : "&") + extra;
    std::erase(_retryRequests, request);  // its owner did not wait for the player
    request->setUrl(url);
    Value parameters = getAppParameters();
    // Tested after the address is completed, so pages given by name count as the game server's. An
    // empty base must be skipped, because every text starts with the empty one and all servers
    // would then get the account's keys.
    const bool isToGameServer = url.starts_with(getServerPath()) || (!_baseUrl.empty() && url.starts_with(_baseUrl));
    if (!isToGameServer) {
        for (const char* key : {"ssig", "access_token"}) parameters.remove(key);
    }
    request->appendGetObject(parameters);
    _httpManager->executeRequest(request, timeout);
    return reply;
}

ServerRequest::Reply ServerManager::askConfiguration(std::initializer_list<std::string_view> names, Seconds patience,
                                                     const Value& details) {
    const auto request = create<ConfigurationRequest>(names);
    if (!details.isMissing()) {
        request->appendPostObject(request->getSendData());  // the form has the names, too
        request->appendPostObject(details);
    }
    return executeRequest(request, patience);
}

const std::string& ServerManager::getServerPath() const {
    return Core::serverPath;
}

Value ServerManager::getAppParameters() {
    // The counter moves before the id is built, so that two requests don't share one.
    _bootvars.incrementCounter();
    Value parameters = Value::object({{"v", Core::settings->version},
                                      {"fb_sig_user", _uid},
                                      {"fb_sig_network", _network},
                                      {"fb_sig_app_id", _appId},
                                      {"container", Core::container},
                                      {"release", Core::settings->version},
                                      {"fid", _fid},
                                      {"rqid", getNextRequestId(_bootvars.counter())},
                                      {"subcontainer", Core::subContainer}});
    if (!_accessToken.empty()) parameters.set("access_token", _accessToken);
    if (!_ssig.empty()) parameters.set("ssig", _ssig);
    if (isSmallTablet()) parameters.set("screen_size", 7);
    if (Core::bootVars.has("locale")) parameters.set("lang", Core::bootVars["locale"]);
    return parameters;
}

std::string ServerManager::getNextRequestId(int counter) const {
    // With counter 12 and nothing known of the player yet, the id is "12-" followed by the MD5 of
    // "12-nullnull".
    return std::to_string(counter) + "-" + platform::md5(std::to_string(_bootvars.counter()) + "-" + _fid + _uid);
}

void ServerManager::acceptRetry() {
    // The list is emptied before the loop, because executeRequest() erases from it and would upset
    // the iteration. A request that fails again can then join the new list.
    for (const auto& request : std::exchange(_retryRequests, {})) executeRequest(request);
}

void ServerManager::endLogin() {
    _retryRequests.clear();
    // Requests that outlive the log-in are spared only as long as they have not failed.
    _httpManager->clear(
        [](HttpRequest& request) { return !ours(request).outlivesLogin() || ours(request).hasFailed(); });
}

void ServerManager::cancel(ServerRequest& request) {
    request.cancelLoader();
    std::erase(_retryRequests, sharedFrom(&request));
    _httpManager->removeRequest(request);
}

void ServerManager::killFailedRequestExistForExplicitURL(const ServerRequest& request,
                                                         const std::vector<ServerRequest::Variable>& matchingGetVars,
                                                         bool killSilentlyFailedRequests) {
    const auto find = [&] { return _httpManager->doesRequestExistForExplicitURL(request, matchingGetVars); };
    auto found = find();
    if (!found) return;
    if (!ours(*found).hasFailed()) {
        Log::debug(this, "server request exists and no error found yet :", found->getUrl(), found->getReqId());
        return;
    }
    // The search is repeated after every removal, so duplicates go as well, until nothing matches.
    // Without the flag a failed request is found but kept.
    for (; killSilentlyFailedRequests && found; found = find()) _httpManager->removeRequest(*found);
}

void ServerManager::completeH(HttpRequest& request) {
    // Set back before the dispatch, so listeners already see a count of 0 and the next question is
    // a first one again.
    sequentialretryAttempt = 0;
    signalRequestComplete.dispatch(ours(request));
}

void ServerManager::errorH(HttpRequest& request) {
    signalError.dispatch(ours(request));
}

void ServerManager::fatalErrorH(HttpRequest& request) {
    if (ours(request).canDialogRetry()) {
        // The list shares ownership, which keeps the request alive while the player thinks. It is
        // filled before the signal, so a listener that accepts at once finds the request there.
        _retryRequests.push_back(sharedFrom(&ours(request)));
        signalPendingRetry.dispatch(ours(request));
    } else {
        signalFatalError.dispatch(ours(request));
    }
}

}  // namespace client::net
