#pragma once
#include "Vocabulary.h"
#include "main/Locator.h"

namespace client::stats {
enum class UserStat;
}

namespace client {

using stats::UserStat;

// Where code that the injector does not build finds the application's long-lived objects. Plain pointers own nothing:
// each is filled by whoever makes its object, and is empty before, and after the program has ended.
struct Core : Locator {
    // Composition
    static inline auto& injector = field<Injector*>();
    static inline auto& eventBus = field<EventDispatcher*>();
    static inline auto& context = field<Context*>();
    static inline auto& mainBase = field<MainBase*>();
    static inline auto& app = field<RtAppMain*>();
    static const ThemeSettings& getThemeSettings();

    // Engine
    static inline auto& stage = field<platform::window::NativeStage*>();
    static inline auto& gpuStage = field<GpuStage*>();
    static inline auto& textureManager = field<TextureManager*>();
    static inline auto& persistanttextureGroup = field<TextureGroup*>();  // a restart clears it
    static inline auto& persistantTextureCache = field<TextureCache*>();
    static inline auto& dialogEngine = field<CHDialogEngine*>();
    static inline auto& styling = field<zel::styling::StylingHelpers*>();
    static inline auto& localString = field<XMLLocalString*>();
    static inline auto& cohortEngine = field<zel::test::CohortEngine*>();
    static inline auto& storageDebugger = field<zel::debug::IStorageDebugger*>();
    static inline auto& remoteDebugger = field<zel::debug::RemoteDebugger*>();
    static inline auto& debugView = field<zel::debug::view::DebugView*>();  // for staff only
    static void fixMenu();           // hides the system's bars again, as after its keyboard
    static void exitFullscreen() {}  // where the game can leave it

    // Services
    static inline auto& settings = field<const app::settings::AppSettings*>();
    static inline auto& fileManager = field<IFileManager*>();
    static inline auto& cookie = field<Cookie*>();  // the settings store
    static inline auto& server = field<ServerManager*>();
    static inline auto& http = field<zel::net::HttpManager*>();
    static inline auto& networkManager = field<NetworkManager*>();
    static inline auto& gameRequestManager = field<GameRequestManager*>();  // from the first log-in on
    static inline auto& timeManager = field<TimeManager*>();
    static inline auto& backupManager = field<backup::BackupManager*>();
    static inline auto& invokeManager = field<InvokeManager*>();
    static inline auto& notifications = field<notification::NotificationManager*>();
    static inline auto& sfxEngine = field<SFXEngine*>();
    static inline auto& musicEngine = field<MusicEngine*>();
    static inline auto& lobbyMusicPlayList = field<std::shared_ptr<zel::sound::SoundPlayList>>();
    static inline auto& zinniaGenerator = field<ui::AssetGenerator*>();         // the drawings of the hostess
    static inline auto& zinniaGeneratorDefault = field<ui::AssetGenerator*>();  // as she usually looks

    // The player
    static inline auto& userManager = field<UserManager*>();
    static inline auto& userData = field<UserData*>();  // none between a restart and the next log-in
    static inline auto& collectionData = field<data::CollectionData*>();
    static inline auto& collectionUserProgress = field<data::CollectionUserProgress*>();
    static inline auto& rewards = field<rewards::RewardsFeatureContext*>();
    static inline auto& vip = field<vip::VIPContext*>();
    // By machine id: what its screen left behind.
    static inline auto& machinePanelStates =
        field<std::map<int, std::shared_ptr<ui::panels::machine::MachinePanelState>>>();
    static inline auto& spinCount = field(0);  // in this run

    // Purchases, offers and adverts
    static inline auto& common = field<client::common::FeatureCommonContext*>();
    static inline auto& buyer = field<common::purchasing::ItemBuyer*>();
    static inline auto& coinPurchaseManager = field<common::purchasing::managers::CoinPurchaseManager*>();
    static inline auto& mysteryPrizePackManager = field<common::purchasing::managers::MysteryPrizePackManager*>();
    static inline auto& multiXpManager = field<common::purchasing::managers::MultiXpManager*>();
    static inline auto& offerManager = field<offers::OfferManager*>();
    static inline auto& providerManager = field<providers::ProviderManager*>();
    static inline auto& crossPromoManager = field<ads::CrossPromoManager*>();  // machines that lead to another app

    // The social network
    static inline auto& fb = field<zel::fb::FbNxManager*>();
    static inline auto& apple = field<zel::apple::AppleSignInManager*>();
    static bool isSignedInWithApple() { return false; }
    static inline auto& gameFb = field<fb::GameFbManager*>();
    static inline auto& requestInManager = field<fb::RequestInManager*>();
    static inline auto& requestOutManager = field<fb::RequestOutManager*>();
    static inline auto& wallPostManager = field<fb::WallPostManager*>();

    // Statistics and reports
    static inline auto& analyticsManager = field<AnalyticsManager*>();
    static inline auto& gaAnalytics = field<analytics::GAAnalytics*>();  // where the configuration asks for it
    static inline auto& sessionStats = field<SessionStats*>();
    static inline auto& machineStats = field<MachineStats*>();
    static inline auto& localStats = field<LocalStats*>();
    static inline auto& firstTimeUserStats = field<FirstTimeUserStats*>();
    static inline auto& errorLogCount = field(0);  // reports sent in this run
    static analytics::LogAnalytics& analytics();
    // A step of a new player's way into the game.
    static void recordUserStat(UserStat type, std::optional<int> machineId = {}, bool sendNow = true);
    static void recordEventStat(const std::string& /*stat*/, const Value& /*data*/) {}  // nobody counts them any more
    // Uploads this session's log as an error report.
    static void logError(const std::string& dbg, const std::string& type = {}, const Value& extraVars = {});

    // The session
    static inline auto& uid = field<std::string>();
    static inline auto& naid = field<std::string>();  // as tournaments and purchases know the player
    static inline auto& installId = field<std::string>();
    static inline auto& container = field<std::string>();
    static inline auto& subContainer = field<std::string>();
    static inline auto& geoIpCountryCode = field<std::string>();
    static inline auto& networkName = field<std::string>();
    static inline auto& localMode = field(false);   // the session runs on a local account
    static inline auto& allowLocal = field(false);  // playing without the social network is offered
    static inline auto& isFbLoginEnabled = field(false);
    static inline auto& isAdmin = field(false);
    static inline auto& hasLatestVersion = field(false);
    static inline auto& hasOptionalVersion = field(false);  // an update waits, and may be put off
    static const std::string& appId() { return _appId; }
    static const std::string& fbAppId() { return _fbAppId; }
    // App id and network name, by which the server tells players of the social network from others.
    static void setAppVariant(bool isFbConnected);

    // Configuration
    static inline auto& bootVars = field<Value>();  // the start-up configuration; nothing before the login
    static inline auto& config = objectField();     // the staff's overrides
    // Another server for staff: `serverPath`, `cdnAssetPath`, `fbAppId`, `fallbackAppId`.
    static inline auto& serverTestSettings = field<Value>();
    static inline auto& serverPath = field<std::string>();
    static inline auto& serverDomain = field<std::string>();
    static inline auto& cdnAssetPath = field<std::string>();
    static inline auto& systemLanguageCode = field<std::string>();
    static inline auto& deviceDescription = field<std::string>();
    static inline auto& kindleOrientationHack = field(false);  // a tablet that tells its turns mirrored
    static constexpr const char* SRV_INSTANCE_STAGING = "STAGING";
    static constexpr const char* SRV_INSTANCE_DEV = "DEV";
    static constexpr const char* SRV_INSTANCE_PROD = "PRODUCTION";
    static std::string getServerInstance();
    static void defineCdnAssetPath();
    static std::string getAssetUrl(const std::string& localPath);  // of this version
    static std::string getFaqURL();
    static void forceUpdate();  // opens the game's page in the store

    // A developer's overrides; what ships has none.
    static inline auto& fakesaledate = field<std::string>();
    static inline auto& fakeExternalZinnia = field<std::string>();
    static inline auto& fakeLangPath = field<std::string>();
    static inline auto& overrideLocale = field<std::string>();  // with fakeLangPath
    static inline auto& emulatedPlatform = field<std::string>();
    static constexpr double textureQuality = 1;

    // The screen, in layout units unless said otherwise
    static inline auto& screenWidth = field(0.0);
    static inline auto& screenHeight = field(0.0);
    static inline auto& aspectRatioOffset = field(0.0);  // how much wider than 16:9
    static inline auto& screenPixelWidth = field(0);
    static inline auto& screenPixelHeight = field(0);
    static inline auto& screenInchWidth = field(0.0);
    static inline auto& screenInchHeight = field(0.0);
    static inline auto& dpi = field(0.0);
    static inline auto& dpiScale = field(1.0);  // pixels a layout unit
    static inline auto& resourceDpi = field<std::string>();
    static inline auto& resourceSize = field<std::string>();
    static inline auto& resourceFormat = field<std::string>();
    static double stageWidth();  // the native stage without its unsafe borders, in pixels
    static double stageHeight();

    // Stored values
    static inline auto& localCookie = field<std::shared_ptr<CookieGroup>>();  // the local account
    static inline auto& fbCookie = field<std::shared_ptr<CookieGroup>>();     // that of the social network
    static inline auto& settingsCookie = field<std::shared_ptr<CookieGroup>>();
    static inline auto& machineUseCookie = field<std::shared_ptr<CookieGroup>>();
    static inline auto& errorHistoryCookie = field<std::shared_ptr<CookieData>>();
    static inline auto& hardCrashCookie = field<std::shared_ptr<CookieData>>();
    static inline auto& renderCrashCookie = field<std::shared_ptr<CookieData>>();
    static inline auto& bonusCrashCookie = field<std::shared_ptr<CookieData>>();
    static inline auto& fvTimeoutCookie = field<std::shared_ptr<CookieData>>();    // seconds, for the log-in
    static inline auto& httpTimeoutCookie = field<std::shared_ptr<CookieData>>();  // seconds, for other requests
    static inline auto& wallpostDefaultCookie = field<std::shared_ptr<CookieData>>();

    // Failures. The first three restart the game when their dialog has closed, the last inside its own call.
    static void showRestart(const ErrorDialogProperties& properties);
    static void fatalError(const ErrorDialogProperties& properties);
    static void fileMissingError();
    static void automateRestart();
    static inline auto& inAutomateRestartPhase = field(false);
    static inline auto& runtimeErrorPause = field(false);  // the screens stand still until the restart
    static inline auto& killAppOnExit = field(false);      // the program ends when it is left

    // The server's clock
    static void initTime(Seconds serverTime);
    static Milliseconds getTimeMS();

private:
    static inline auto& _appId = field<std::string>();
    static inline auto& _fbAppId = field<std::string>();
    static inline auto& _timeOffset = field<std::optional<Milliseconds>>();
};

}  // namespace client
