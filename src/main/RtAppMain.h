#pragma once
#include "Vocabulary.h"
#include "main/AppMain.h"

namespace client {

class GuiTextureLoader;
namespace app::settings {
struct AppSettings;
}
namespace loading::models {
class AppStartLoadModel;
}
namespace net {
class BootVarRequest;
}

// How the player logs in, which textures are loaded when, and what happens while the program is away.
class RtAppMain : public AppMain {
public:
    RtAppMain(theme::factories::IThemeViewFactory& themeFactory, app::settings::AppSettings& appSettings,
              loading::models::AppStartLoadModel& appStartLoadModel);
    ~RtAppMain() override;

    void tick();

    // The program comes from the background, and goes there.
    void activate();
    void deactivate();
    double deactivateTime() const { return _deactivateTime; }  // on the program's clock; 0: never

protected:
    void setUp() override;
    void loadGuiEmbedTextures() override;
    void appStart(bool toSplash) override;
    void loadAppStartTextures() override;

private:
    void logIn(const std::shared_ptr<net::BootVarRequest>& request);
    void loggedInH(zel::net::HttpRequest& request);
    void machineTilesH();
    void checkGuiPreload();

    const app::settings::AppSettings& _appSettings;
    loading::models::AppStartLoadModel& _appStartLoadModel;
    std::shared_ptr<GuiTextureLoader> _gtlEmbed;  // what was installed with the program, for its first picture
    std::shared_ptr<GuiTextureLoader> _gtl;       // everything else
    std::shared_ptr<zel::cache::request::BinaryCacheRequest> _externalMachinesRequest;
    double _deactivateTime = 0;
};

}  // namespace client
