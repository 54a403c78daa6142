#pragma once
#include <cstdint>
#include <memory>
#include <string>
#include <vector>

#include "base/Object.h"
#include "base/Value.h"
#include "zel/signals/Signal.h"

namespace zel::fb {

class FbNxDialog;
class FbNxError;
class FbNxRequest;

// The game's way to the social network. It asks one question at a time and follows answers that come in pages or
// batches. A request that failed and may be tried again holds up the others until somebody decides: resumeRequests() or
// clearRequests().
//
// By itself it reaches no network; a subclass overrides what needs one.
class FbNxManager : public base::Object {
public:
    static constexpr const char* PERMISSION_PUBLIC_PROFILE = "public_profile";
    static constexpr const char* PERMISSION_USER_FRIENDS = "user_friends";
    static constexpr const char* PERMISSION_PUBLISH_ACTIONS = "publish_actions";
    static constexpr const char* PERMISSION_USER_BIRTHDAY = "user_birthday";
    static constexpr const char* PERMISSION_EMAIL = "email";

    ~FbNxManager() override;

    virtual void init(const std::string& applicationId, const std::string& accessToken);
    virtual void debugInfo();
    void setPermissions(const std::string& read, const std::string& write);  // names, separated by commas

    virtual void authorise() {}
    virtual void requestPermission(const std::string& /*permission*/) {}
    virtual void logout() {}
    virtual void clearSession() {}
    virtual void extendSession() {}
    virtual void publishInstall() {}
    virtual void invoke(const std::string& /*argument*/) {}
    virtual bool isSessionValid() const { return false; }
    virtual std::string getAccessToken() const { return {}; }  // empty: there is none
    virtual std::string getAuthenticationToken() const { return {}; }

    virtual void dialog(const std::shared_ptr<FbNxDialog>& /*dialog*/) {}
    virtual void retryDialog() {}     // shows the one that failed again
    virtual void declineDialogs() {}  // of the network itself, in the player's place

    // Of requests that wait, the newest starts first. Listen before: it may be answered at once.
    void graph(const std::shared_ptr<FbNxRequest>& request);
    void resumeRequests(bool skipFailed = false);
    void clearRequests();

    // An answer to the active request.
    void processRawResult(const base::Value& reply);

    // For requests and dialogs, which send themselves when their turn has come.
    virtual void executeGraph(const std::string& method, const base::Value& parameters,
                              const std::string& writePermissions, const std::string& httpMethod,
                              std::int64_t requestId);
    virtual void executeDialog(const std::string& /*action*/, const base::Value& /*parameters*/) {}

    signals::Signal<> signalPermissionRequestComplete;  // after every login, also if the question failed
    signals::Signal<> signalAuthSuccess;
    signals::Signal<const FbNxError&> signalAuthError;
    signals::Signal<> signalAuthCancel;
    signals::Signal<FbNxDialog&> signalDialogOpened;  // not yet shown
    signals::Signal<FbNxDialog&> signalDialogComplete;
    signals::Signal<FbNxDialog&> signalDialogCancel;
    signals::Signal<FbNxDialog&> signalDialogError;
    signals::Signal<FbNxRequest&> signalRequestError;  // the others wait, if it may be tried again

protected:
    void checkAllPermissions();
    void runNextRequest();

    std::vector<std::shared_ptr<FbNxRequest>> _queue;
    std::shared_ptr<FbNxRequest> _activeRequest;
    std::shared_ptr<FbNxDialog> _activeDialog;  // also one that failed

private:
    void listen(FbNxRequest& request);
    void stopListening(FbNxRequest& request);
    void requestCompleteH(FbNxRequest& request);
    void requestErrorH(FbNxRequest& request);
    void permissionsH(FbNxRequest& request);

    // What the game would like; a login asks for its own.
    std::vector<std::string> _readPermissions;
    std::vector<std::string> _writePermissions;
};

}  // namespace zel::fb
