#pragma once
#include "Vocabulary.h"
#include "main/app/Holder.h"
#include "main/app/IAppMain.h"

namespace theme::factories {
class IThemeViewFactory;
}

namespace client::ui::dialogs::logo {
class ILogoLoadingDialog;
}

namespace client::app {

struct Login;

// The application's controller: it owns the root of the layout, the services and the layers that every screen shares,
// brings the player from the start to the lobby, and moves between the screens. It lives as long as the program; a
// restart keeps it. Each concern has a source file of its own, named at its block.
class AppMain : public Object, public IAppMain {
public:
    using ThemeData = std::shared_ptr<PlayableMachineThemeData>;

    explicit AppMain(theme::factories::IThemeViewFactory& themeFactory);
    ~AppMain() override;

    // The start, and small services: AppMain.cpp
    void init();  // once the GPU stage is ready
    const std::shared_ptr<UIBox>& getUI() const { return _rootBox; }
    // Whether the interface can draw from the textures that were installed with the program.
    bool guiEmbedTexturesLoaded() const { return _guiEmbedTexturesLoaded; }
    // The start-up splash; also after it has closed.
    const std::shared_ptr<ui::dialogs::logo::ILogoLoadingDialog>& getLoadingDialog() const { return _loadingDialog; }
    bool getWallpostShareDefault() const;
    void setWallpostShareDefault(bool share);
    // The first object of that id; what stands directly in a group comes before what lies deeper. Null without one.
    std::shared_ptr<UIObject> findObjectInUI(std::string_view id) const;

    // What is on the screen: AppMainLayers.cpp
    virtual void tick(double dt);  // seconds
    void resize();                 // to the screen's present size
    void applyVersionText();       // once a run; a tap takes it away

    // The start-up configuration: AppMainBootVars.cpp
    void processBootVars();  // after each login, with the configuration in Core::bootVars
    static bool isVersionGreater(std::string_view versionA, std::string_view versionB);
    // With the configuration, in this order. Most are given names, which nobody hears.
    Signal<Value> beforeProcessBootvarsSignal;
    Signal<> signalGotServerTime;
    Signal<Value> processBootvarsSignal;  // the player and the session are known
    Signal<> signalGotBootVars;
    Signal<Value> afterProcessBootvarsSignal;  // the version is known

    // The player's data: AppMainPreload.cpp
    bool isPreloaded() const;
    Signal<Value> postPreloadInitSignal;  // with the configuration, last of all; another of them

    // From screen to screen: AppMainNavigation.cpp
    void gotoMachineFromLobby(const ThemeData& themeData, bool pendingBonus) override;
    void loadNewMachine(const ThemeData& themeData, bool pendingBonus = false);  // in place of whatever is in front
    void gotoLobby() override;                                                   // after the next picture
    void showBonus(std::shared_ptr<BonusPanel> bonus);
    void killBonus();
    bool isMachineOpen() const;                   // or loading
    bool isBonusDue() const;                      // or being played: nobody leaves the machine before its end
    bool isPlayingOutWin() const;                 // a bonus game, or free spins until their total was shown
    std::string getCurrentMachineIdName() const;  // of the one opened last
    void setBgVisible(bool visible);
    void processBackButton(const Event& key);  // left to the system where there is nothing to close
    Signal<> signalReturningToLobby;

    // Starting anew: AppMainRestart.cpp. A restart runs inside its call and ends nearly everything, the caller too:
    // touch nothing after it. With `skipAppStart` the caller logs in.
    void restart(bool toSplash = false, bool skipAppStart = false);
    void showRestart(const ErrorDialogProperties& properties);  // one at a time
    void automateRestart();
    void logout();
    void restartWithServerParamsForTesting(Value params);
    void end();  // with the program
    std::function<void()> onRestartDone;

protected:
    // The platform's part of the start: the textures of the first picture, and then postGuiEmbedTextures(); the login,
    // with `toSplash` after a failure; and what the start-up configuration lets it load, and then initMainUI().
    virtual void loadGuiEmbedTextures() = 0;
    virtual void appStart(bool toSplash) = 0;
    virtual void loadAppStartTextures() = 0;
    void postGuiEmbedTextures();
    void initMainUI();

    std::shared_ptr<Login> _login;

private:
    void initBaseUI();
    void initServices();
    void showSplash();
    void prerenderAnnouncements();
    void showBackground();

    void addLayer(std::shared_ptr<UIObject> layer);  // above all others, until the next restart
    void clearRootBox();

    void updateFiles(const Value& vars);
    void runVersionCheck();

    void postUpdateCheck();
    void usersInfoRequestH();
    void checkPreloadComplete();
    void postPreloadInit();
    void createScreens();
    void offerLostBonus(const Value& user) const;
    void launchFirstMachine(const Value& vars, const Value& user);

    // AppMainStartupDialogs.cpp
    void showDialogsUponAppReady(std::size_t firstStep);

    void openMachine(const ThemeData& themeData, bool pendingBonus);
    void leaveLobby();
    void returnToLobby();
    static void endScreen(std::shared_ptr<BasePanel>& held);

    void stopRequests();
    void destroyContent();

    theme::factories::IThemeViewFactory& _themeFactory;
    bool _guiEmbedTexturesLoaded = false;
    int _failedStarts = 0;  // automatic restarts since the player's data last came

    Holder _forRun;
    Holder _forLogin;
    std::shared_ptr<TextureGroup> _dialogTextures;

    // From back to front: background, session, confetti and fireworks, dialogs, and the layers of a log-in.
    std::shared_ptr<UIBox> _rootBox;
    std::shared_ptr<UIBox> _sessionBox;  // the content box, and the HUD that all screens share
    std::shared_ptr<UIBox> _contentBox;  // the screen in front
    std::shared_ptr<Container2d> _dialogBgContainer;
    std::vector<std::shared_ptr<UIObject>> _layers;
    std::shared_ptr<UIBox> _versionTextBox;
    std::shared_ptr<ui::dialogs::logo::ILogoLoadingDialog> _loadingDialog;

    std::shared_ptr<BasePanel> _lobby;
    std::shared_ptr<BasePanel> _machine;
    std::shared_ptr<BasePanel> _bonus;
    std::shared_ptr<BasePanel> _persistentHud;
};

}  // namespace client::app
