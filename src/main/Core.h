#pragma once
#include "Vocabulary.h"

namespace platform::window {
class NativeStage;
}
namespace theme::settings {
struct ThemeSettings;
}

namespace client {

class RtAppMain;
namespace app::settings {
struct AppSettings;
}
namespace common::time {
class TimeManager;
}
namespace managers::files {
class IFileManager;
}
namespace managers::sound {
class MusicEngine;
class SFXEngine;
}  // namespace managers::sound
namespace net {
class ServerManager;
}
namespace textures {
class TextureCache;
}
namespace ui::dialogs {
class CHDialogEngine;
}

// Where code that the injector does not build finds the application's long-lived objects. Nothing is owned here: each
// field is filled by whoever makes its object, and is empty before.
struct Core {
    // Composition
    static inline Injector* injector = nullptr;
    static inline EventDispatcher* eventBus = nullptr;
    static inline Context* context = nullptr;
    static inline MainBase* mainBase = nullptr;
    static inline RtAppMain* app = nullptr;
    static const theme::settings::ThemeSettings& getThemeSettings();

    // Engine
    static inline platform::window::NativeStage* stage = nullptr;
    static inline GpuStage* gpuStage = nullptr;
    static inline TextureManager* textureManager = nullptr;
    static inline TextureGroup* persistanttextureGroup = nullptr;  // for the whole run
    static inline textures::TextureCache* persistantTextureCache = nullptr;
    static inline ui::dialogs::CHDialogEngine* dialogEngine = nullptr;
    static inline XMLLocalString* localString = nullptr;
    static inline zel::test::CohortEngine* cohortEngine = nullptr;
    static inline zel::debug::IStorageDebugger* storageDebugger = nullptr;
    static inline zel::debug::RemoteDebugger* remoteDebugger = nullptr;
    static inline zel::debug::view::DebugView* debugView = nullptr;  // for staff only

    // Services
    static inline const app::settings::AppSettings* settings = nullptr;
    static inline managers::files::IFileManager* fileManager = nullptr;
    static inline Cookie* cookie = nullptr;  // the settings store
    static inline net::ServerManager* server = nullptr;
    static inline zel::net::HttpManager* http = nullptr;
    static inline common::time::TimeManager* timeManager = nullptr;
    static inline managers::sound::SFXEngine* sfxEngine = nullptr;
    static inline managers::sound::MusicEngine* musicEngine = nullptr;

    // The player and the session
    static inline std::string uid;
    static inline std::string naid;  // as tournaments and purchases know the player
    static inline std::string installId;
    static inline std::string container;
    static inline std::string subContainer;
    static inline std::string geoIpCountryCode;
    static inline std::string networkName;
    static inline bool localMode = false;   // the session runs on a local account
    static inline bool allowLocal = false;  // playing without the social network is offered
    static inline bool isFbLoginEnabled = false;
    static inline bool isAdmin = false;
    static inline bool hasLatestVersion = false;
    static const std::string& appId() { return _appId; }
    static const std::string& fbAppId() { return _fbAppId; }
    // App id and network name, by which the server tells players of the social network from others.
    static void setAppVariant(bool isFbConnected);

    // Configuration
    static inline Value bootVars;                  // the start-up configuration; nothing before the login
    static inline Value config = Value::object();  // the staff's overrides
    static inline std::string serverPath;
    static inline std::string serverDomain;
    static inline std::string cdnAssetPath;
    static inline std::string systemLanguageCode;
    static inline std::string deviceDescription;
    static constexpr double textureQuality = 1;
    static std::string getServerInstance();  // "STAGING", "DEV" or "PRODUCTION"
    static void defineCdnAssetPath();
    static std::string getAssetUrl(const std::string& localPath);  // of this version

    // The screen, in layout units unless said otherwise
    static inline double screenWidth = 0;
    static inline double screenHeight = 0;
    static inline double aspectRatioOffset = 0;  // how much wider than 16:9
    static inline int screenPixelWidth = 0;
    static inline int screenPixelHeight = 0;
    static inline double screenInchWidth = 0;
    static inline double screenInchHeight = 0;
    static inline double dpi = 0;
    static inline double dpiScale = 1;  // pixels a layout unit
    static inline std::string resourceDpi;
    static inline std::string resourceSize;
    static inline std::string resourceFormat;
    static double stageWidth();  // the native stage without its unsafe borders, in pixels
    static double stageHeight();

    // Stored values
    static inline std::shared_ptr<CookieGroup> localCookie;  // the local account
    static inline std::shared_ptr<CookieGroup> fbCookie;     // that of the social network
    static inline std::shared_ptr<CookieGroup> settingsCookie;
    static inline std::shared_ptr<CookieGroup> machineUseCookie;
    static inline std::shared_ptr<CookieData> errorHistoryCookie;
    static inline std::shared_ptr<CookieData> hardCrashCookie;
    static inline std::shared_ptr<CookieData> renderCrashCookie;
    static inline std::shared_ptr<CookieData> bonusCrashCookie;
    static inline std::shared_ptr<CookieData> fvTimeoutCookie;    // seconds, for the start-up configuration
    static inline std::shared_ptr<CookieData> httpTimeoutCookie;  // seconds, for every other request
    static inline std::shared_ptr<CookieData> wallpostDefaultCookie;

    // Errors
    static inline bool killAppOnExit = false;  // the program ends when it is left

    // The server's clock
    static void initTime(double serverSeconds);
    static double getTimeMS();

private:
    static inline std::string _appId;
    static inline std::string _fbAppId;
    static inline double _timeOffset = 0;
    static inline bool _hasTime = false;
};

}  // namespace client
