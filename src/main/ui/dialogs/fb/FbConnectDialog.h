#pragma once
#include "main/ui/dialogs/ChromeUIDialog.h"

namespace client::ui::dialogs::fb {

// Offers the social network's login before the game has started. It ends with one of its two signals.
class FbConnectDialog : public ChromeUIDialog {
public:
    explicit FbConnectDialog(bool fbOnly) : _fbOnly(fbOnly) {}  // the account can't be played without it

    Signal<const Value&> signalFbSuccess;  // with the player's profile
    Signal<> signalLocalSuccess;

    static ButtonLook connectLook();

    void initialise() override;
    void resizeH() override;

private:
    std::shared_ptr<UIVBox> createOffer();
    void connectH();
    void loginFailedH();
    void playLocalH();

    const bool _fbOnly;
    std::shared_ptr<UIObject> _hostess;
};

}  // namespace client::ui::dialogs::fb
