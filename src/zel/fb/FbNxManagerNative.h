/*
 * Puts the kit behind the manager's virtual methods. Calls go down to _network, and the private
 * handlers bring its events back up as signals. Requests are matched to replies by their attempt
 * number, while the ends of dialogs go to _activeDialog.
 */
#pragma once
#include "platform/Loop.h"
#include "platform/social/SocialNetwork.h"
#include "zel/fb/FbNxManager.h"

namespace zel::fb {

// Reaches the social network through the device's kit for it. Of the kit's errors the log tells codes and texts; the
// error records that go on hold no values.
class FbNxManagerNative : public FbNxManager {
public:
    // The network is kept by reference and must outlive the manager.
    explicit FbNxManagerNative(platform::social::SocialNetwork& network) : _network(network) {}

    void init(const std::string& applicationId, const std::string& accessToken) override;
    void debugInfo() override;

    void authorise() override;
    void requestPermission(const std::string& permission) override;
    void logout() override;
    void clearSession() override;
    // Asks whether the kit has a session; when that expires isn't looked at.
    bool isSessionValid() const override { return _network.session() != nullptr; }
    std::string getAccessToken() const override;
    std::string getAuthenticationToken() const override;

    void dialog(const std::shared_ptr<FbNxDialog>& dialog) override;
    void retryDialog() override;
    void declineDialogs() override;

    void executeGraph(const std::string& method, const base::Value& parameters, const std::string& writePermissions,
                      const std::string& httpMethod, std::int64_t requestId) override;
    void executeDialog(const std::string& action, const base::Value& parameters) override;

private:
    using DialogEnd = platform::social::SocialNetwork::DialogEnd;
    // An invitation that was not shown and waits to be completed as if it had been sent.
    struct Skipped {
        std::shared_ptr<FbNxDialog> dialog;
        std::vector<std::string> recipients;
    };

    void successHandler();
    void cancelHandler();
    void errorHandler(const std::string& text);

    // Does nothing without an active request.
    void failActiveRequest();

    void share(const base::Value& parameters);
    void invite(const base::Value& parameters);
    void skipActiveDialog(std::vector<std::string> recipients);
    void shareDialogEventHandler(const DialogEnd& end);
    void legacyGameRequestEventHandler(const DialogEnd& end);
    void gameRequestEventHandler(const DialogEnd& end);
    void endActiveDialog(const DialogEnd& end, const base::Value& result);
    void completeDialog(std::shared_ptr<FbNxDialog> dialog, const base::Value& result);
    void cancelActiveDialog();
    void failActiveDialog();

    platform::social::SocialNetwork& _network;
    // True once init() has run, whether or not the kit could start.
    bool _isInitialised = false;
    // Several may gather before _skip fires; one firing completes them all.
    std::vector<Skipped> _skipped;
    platform::Timer _skip;
};

}  // namespace zel::fb
