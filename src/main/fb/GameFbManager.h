#pragma once
#include "main/fb/FriendLists.h"

namespace zel::fb {
class FbNxDialog;
class FbNxRequest;
}  // namespace zel::fb

namespace client::fb {

// Stands behind every question to the social network and every dialog of it during a log-in: one that has failed is
// tried again, after a new sign-in where that may help. Whoever handles a failure himself disables the retry.
class GameFbManager : public Object {
public:
    GameFbManager();

    static bool isFBConnected();  // false on a local account

    FriendLists& friends() { return _friends; }

private:
    using Action = std::function<void()>;

    void requestErrorH(const zel::fb::FbNxRequest& request);
    void dialogErrorH(const zel::fb::FbNxDialog& dialog);
    void fbRetry(bool& waits);
    void signedInH();
    void stopListening();
    void offerAgain(Action tryAgain);
    void alert(const std::string& message, const std::string& button, Action closed);

    FriendLists _friends;
    // For the sign-in, to be tried again
    bool _requestWaits = false;
    bool _dialogWaits = false;
};

}  // namespace client::fb

using client::fb::GameFbManager;
