#pragma once
#include "main/ui/dialogs/fb/FbLoginError.h"
#include "main/ui/dialogs/loading/SpinnerDialog.h"
#include "zel/fb/FbNxRequest.h"

namespace client::ui::dialogs::fb {

// Logs in with the social network and fetches the player's profile. It tells the outcome once and closes, which may be
// before it has opened.
class FbLoadingDialog : public loading::SpinnerDialog {
public:
    explicit FbLoadingDialog(bool skipAuth = false, bool awardCoinsForConnect = false)
        : _skipAuth(skipAuth), _awardCoinsForConnect(awardCoinsForConnect) {}

    Signal<FbLoadingDialog&> signalSuccess;
    Signal<FbLoadingDialog&> signalFail;  // the player has cancelled, or has been told why

    Value getFbMeData() const { return _profileRequest->getSuccessData(); }
    bool awardCoinsForConnect() const { return _awardCoinsForConnect; }
    void restartIntoAccount();  // after its success

    void initialise() override;
    void startGraphTest();

private:
    void authErrorH(const zel::fb::FbNxError& error);
    void profileH();
    void profileErrorH();
    void fail(const FbLoginError& problem);
    void end(Signal<FbLoadingDialog&>& outcome);
    void stopListening();
    void destroy() override;

    const bool _skipAuth;
    const bool _awardCoinsForConnect;
    std::shared_ptr<zel::fb::FbNxRequest> _profileRequest;
};

}  // namespace client::ui::dialogs::fb
