#pragma once
#include "Vocabulary.h"
#include "main/app/AppMain.h"

namespace client {
namespace loading::models {
class AppStartLoadModel;
}
namespace net {
class BootVarRequest;
}
namespace textures {
class GuiTextureLoader;
}
}  // namespace client

namespace client::app {

namespace settings {
struct AppSettings;
}

// How the player logs in, which textures are loaded when, and what happens while the program is away.
class RtAppMain : public AppMain {
public:
    RtAppMain(theme::factories::IThemeViewFactory& themeFactory, settings::AppSettings& appSettings,
              loading::models::AppStartLoadModel& appStartLoadModel);
    ~RtAppMain() override;

    void tick(double dt) override;

    // For who has restarted without a start: the log-in goes on with the account that has signed in.
    void postFacebookLogin(const Value& fbMeData, bool awardCoinsForConnect = false);
    void postAppleLogin();
    void postAppleLogoutOrRevoke() { restart(); }

    // The program comes from the background, and goes there.
    void activate();
    void deactivate();
    Milliseconds deactivateTime() const { return _deactivateTime; }  // on the program's clock; 0: never

protected:
    void setUp() override;
    void loadGuiEmbedTextures() override;
    void appStart(bool toSplash) override;
    void loadAppStartTextures() override;

private:
    using BootVarRequest = std::shared_ptr<net::BootVarRequest>;

    void send(const BootVarRequest& request, std::function<void(const Value& reply)> replied);
    void logIn(const BootVarRequest& request);
    void accountRefusedH();
    void openSocialLogin();
    void openConnectDialog(bool fbOnly);
    void machineTilesH();
    void checkGuiPreload();

    const settings::AppSettings& _appSettings;
    loading::models::AppStartLoadModel& _appStartLoadModel;
    std::shared_ptr<textures::GuiTextureLoader> _gtlEmbed;  // for the program's first picture
    bool _isSocialRefused = false;                          // the account that this device is known to belong to
    bool _active = true;
    Milliseconds _deactivateTime = 0ms;
};

}  // namespace client::app
