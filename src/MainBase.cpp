/*
 * Starts the client and holds what lives as long as it does. init() goes through the start in a
 * fixed order: injector and event bus, files, logs, settings, services, texts, screen and GPU
 * stage. The app itself is not made there but in stageReadyH(), when the GPU stage signals that it
 * is ready. Much of what is created here is owned by this class and reached by the rest of the
 * program through plain pointers in Core and zel::Host.
 */
#include "MainBase.h"

#include <pugixml.hpp>

#include "ProjectConstants.h"
#include "base/Gate.h"
#include "com/plim/nx/info/NxInfoAndroid.h"
#include "devconfig/DevConfig.h"
#include "main/Core.h"
#include "main/app/RtAppMain.h"
#include "main/app/events/AppEvent.h"
#include "main/app/settings/AppSettings.h"
#include "main/app/settings/BuildInfo.h"
#include "main/app/settings/LocalSettings.h"
#include "main/app/settings/ProductSettings.h"
#include "main/common/time/TimeManager.h"
#include "main/config/AppConfig.h"
#include "main/config/CHContextBundle.h"
#include "main/managers/files/IFileManager.h"
#include "main/managers/sound/MusicEngine.h"
#include "main/managers/sound/SFXEngine.h"
#include "main/net/NetworkManager.h"
#include "main/net/NetworkUtil.h"
#include "main/net/ServerManager.h"
#include "main/ui/FontCore.h"
#include "main/ui/LongLoadIndicator.h"
#include "main/ui/dialogs/loading/ProgressLoadingDialog.h"
#include "main/ui/dialogs/spinwin/anounce/AnnounceBaseDialog.h"
#include "platform/Device.h"
#include "platform/files/Folders.h"
#include "platform/window/NativeStage.h"
#include "theme/settings/ThemeSettings.h"
#include "zel/Host.h"
#include "zel/convert/TimeConvert.h"
#include "zel/data/Cookie.h"
#include "zel/debug/FileDebugStorage.h"
#include "zel/debug/RemoteDebugger.h"
#include "zel/debug/TextDebugger.h"
#include "zel/gpustage/GpuStage.h"
#include "zel/gpustage/texture/TextureManager.h"
#include "zel/helper/FileHelper.h"
#include "zel/helper/ObjectHelper.h"
#include "zel/layout/core/UIObjectEvent.h"
#include "zel/mobile/ScreenTimeout.h"
#include "zel/net/HttpManager.h"
#include "zel/string/JSONx.h"
#include "zel/test/CohortEngine.h"

using client::Core;
using client::app::events::AppEvent;
using client::app::settings::BuildInfo;
using client::app::settings::ProductSettings;
using client::managers::files::IFileManager;
using zel::string::JSONx;

namespace {

constexpr double WIDE = 16.0 / 9;
constexpr double SHARP_DPI = 200;
constexpr int PLAIN_WIDTH = 1280;  // of the stage that the plain pictures are made for

// The size of the log is checked when a dialog opens, but not for these.
bool mustOpenSmoothly(const DisplayDialog& dialog) {
    return dynamic_cast<const client::ui::dialogs::loading::ProgressLoadingDialog*>(&dialog) ||
           dynamic_cast<const AnnounceBaseDialog*>(&dialog);
}

}  // namespace

// Leaves the start to init(), since the overrides of a derived class can't be reached from a base
// constructor.
MainBase::MainBase(std::shared_ptr<platform::window::NativeStage> stage) : _stage(std::move(stage)) {
    Core::mainBase = this;
    zel::Host::fill(&_session);
}

MainBase::~MainBase() {
    // The app ends first, while the services it uses are still there: the members are destroyed
    // only after this body.
    if (Core::app) base::Gate::enter([] { Core::app->end(); });
    zel::mobile::ScreenTimeout::clearScreenAwake();
    // The casts choose between the overloads of fill(), which a bare nullptr couldn't. These
    // pointers, and localString below, would otherwise outlast what they point to.
    zel::Host::fill(static_cast<zel::ISession*>(nullptr));
    zel::Host::fill(static_cast<EventDispatcher*>(nullptr));
    zel::Host::sfxEngine = nullptr;
    client::Locator::emptyAll();
    zel::convert::TimeConvert::localString = nullptr;
}

void MainBase::init() {
    configureApp();
    _context.configure(*this);
    // The three events mark the stages for listeners: PRE_INIT when the context is configured but
    // no file is open, INIT when files and logs are there, and POST_INIT when the services and the
    // GPU stage have been created.
    Core::eventBus->dispatchEvent(AppEvent(AppEvent::PRE_INIT));
    auto& debugger = zel::debug::Debugger::instance();
    _speedRegister = debugger.getRegister("main_speed");
    _speedRegister->set(1);
    _fpsRegister = debugger.getRegister("fps");

    openFiles();
    openLogs();
    Core::eventBus->dispatchEvent(AppEvent(AppEvent::INIT));
    client::app::settings::LocalSettings::init();
    applyConfiguration();
    createServices();
    loadTexts();
    reportStart();

    setupScreen();
    setScale();
    Core::machineUseCookie = Core::cookie->getGroup("machineUse");
    createGpuStage();
    _active = true;
    _awake = true;
    Core::eventBus->dispatchEvent(AppEvent(AppEvent::POST_INIT));
}

void MainBase::configureApp() {
    // An override calls this one first, because it needs the context with the bundle installed.
    // init() dispatches on the event bus right afterwards.
    Core::context = &_context;
    _context.install<client::config::CHContextBundle>();
    _context.configure<client::config::AppConfig>();
    _context.injector().mapValue(*this);
    Core::injector = &_context.injector();
    Core::eventBus = &_context.injector().getInstance<EventDispatcher>();
    zel::Host::fill(Core::eventBus);
}

// The file cache and the settings store. Each server's players have settings of their own.
void MainBase::openFiles() {
    Core::serverPath = ProductSettings::serverPath;
    const auto server = client::net::NetworkUtil::getLocation(Core::serverPath);
    // An address that can't be taken apart gives an empty domain.
    Core::serverDomain = server ? server->hostname : std::string();
    Core::defineCdnAssetPath();
    const auto& legacy = ProductSettings::legacyHosts;
    const bool isLegacy = std::find(legacy.begin(), legacy.end(), Core::serverDomain) != legacy.end();
    Core::fileManager = &Core::injector->getInstance<IFileManager>();
    // Servers are kept apart by their host name; the hosts in legacyHosts pass an empty name
    // instead.
    Core::fileManager->init(isLegacy ? std::string() : Core::serverDomain);
    if (devconfig::DevConfig::clearOnStartup) Core::fileManager->clear();
}

void MainBase::openLogs() {
    // A copy, so that "ssig" is left out of the log but stays in Core::config, where
    // applyConfiguration() still needs it.
    Value settings = Core::config.copy();
    settings.remove("ssig");
    Log::debug(this, "Settings: " + zel::helper::ObjectHelper::makeTree(settings));
    Log::debug(this, "BootVars: " + JSONx::stringify(Core::bootVars));

    const auto time = Core::injector->shareInstance<client::common::time::TimeManager>();
    Core::timeManager = time.get();
    // The lambda holds a share of the time manager and asks it at every call, so the storage
    // follows the server's time as it changes. The folder lies in the file manager's location, so
    // openFiles() has to come first.
    _storageDebugger = create<zel::debug::FileDebugStorage>(
        Core::fileManager->getBaseLocation() / "logs", [time] { return double(time->serverTimeSec()); },
        *Core::eventBus, mustOpenSmoothly);
    Core::storageDebugger = _storageDebugger.get();
    _remoteDebugger = create<zel::debug::RemoteDebugger>();
    Core::remoteDebugger = _remoteDebugger.get();
    _remoteDebugger->appendMeta(Value::object({{"developer", devconfig::DevConfig::id},
                                               {"version", Core::settings->version},
                                               {"buildTime", BuildInfo::time},
                                               {"os", platform::Device::operatingSystem()}}));
    const auto debugger = Core::injector->shareInstance<zel::debug::TextDebugger>();
    // The text debugger is given both stores, the one on disk and the remote one.
    debugger->setStorageDebugger(_storageDebugger);
    debugger->setRemoteDebugger(_remoteDebugger);
}

// What the staff's configuration file overrides.
void MainBase::applyConfiguration() {
    const Value& config = Core::config;
    // An entry that is missing leaves the value as it was.
    Core::serverPath = config["serverPath"].text(Core::serverPath);
    Core::cdnAssetPath = config["cdnPath"].text(Core::cdnAssetPath);
    // Without a uid the stored player stays. With one, uid, ssig and install id are replaced
    // together, before createServices() makes the network manager.
    if (config["uid"].text().empty()) return;
    Core::localCookie->getData("uid")->set(config["uid"]);
    Core::localCookie->getData("ssig")->set(config["ssig"]);
    Core::cookie->getData("installId")->set(config["install_id"]);
}

void MainBase::createServices() {
    _http = create<zel::net::HttpManager>();
    Core::http = _http.get();
    Core::server = &Core::injector->getInstance<client::net::ServerManager>();
    Core::setAppVariant(false);
    _networkManager = create<NetworkManager>();
    Core::networkManager = _networkManager.get();
    std::string errors = "Error History: ";
    // The errors kept in the cookie, gathered into a single entry of the log.
    for (const Value& error : Core::errorHistoryCookie->get().items()) errors += error.text() + "\n";
    Log::debug(this, errors);
    Core::sfxEngine = &Core::injector->getInstance<client::managers::sound::SFXEngine>();
    // The zel library gets the engine through its own host; the destructor takes it back.
    zel::Host::sfxEngine = Core::sfxEngine;
    Core::musicEngine = &Core::injector->getInstance<client::managers::sound::MusicEngine>();
    FontCore::init();
}

void MainBase::loadTexts() {
    _localString = std::make_unique<XMLLocalString>();
    Core::localString = _localString.get();
    const auto file = platform::files::Folders::application() / "locale" / Core::systemLanguageCode / "basic.xlf";
    pugi::xml_document texts;
    // A file that can't be parsed adds no texts, and the start goes on.
    if (texts.load_string(zel::helper::FileHelper::readStringBytes(file).c_str())) _localString->appendXml(texts);
    // Added after the file, so that the name comes from the theme's settings whether or not the
    // texts were read.
    _localString->addString("ApplicationName", Core::getThemeSettings().appName);
    zel::convert::TimeConvert::localString = _localString.get();
}

void MainBase::reportStart() const {
    Log::debug(this, "Version: " + Core::settings->version);
    Log::debug(this, std::string("Build: ") + BuildInfo::time);
    Log::debug(this, "Screen: " + std::to_string(_stage->width()) + "x" + std::to_string(_stage->height()) + " " +
                         base::number::toText(_stage->dpi()) + "dpi");
    Log::debug(this, "OS: " + platform::Device::operatingSystem());
    Log::debug(this, "Man: " + com::plim::nx::info::NxInfoAndroid::getManufacturer());
    Log::debug(this, "IDC: none");  // the level of H.264 that is decoded: the game has no such films
    Log::debug(this, "Player: " + platform::Device::runtime());
    const std::string& version = Core::settings->versionString;
    // "1.2#345" gives "345". Without a '#', find() returns npos, and npos + 1 wraps round to 0, so
    // the whole text is logged.
    Log::debug(this, "Build Number: " + version.substr(version.find('#') + 1));
    Log::debug(this, std::string("Branch : ") + BuildInfo::branch);
    Log::debug(this, std::string("Hash : ") + BuildInfo::revision);
}

void MainBase::setupScreen() {
    // Relies on the pixel sizes and the dpi, which an override must set before it calls this.
    Core::resourceFormat = "etc";
    Core::resourceSize = "large";
    // A dense screen takes the sharp pictures if it is also wide enough: 1600 by 700 at 300 dpi
    // does, at 160 dpi it doesn't.
    const bool isDense = Core::dpi > SHARP_DPI && Core::screenPixelWidth >= PLAIN_WIDTH;
    // Measures the widest 16:9 picture that fits. On 2400 by 1080 that is 1920, more than 1280, so
    // the plain pictures would be stretched and the sharp ones are taken at any dpi.
    const bool enlargesPlain = std::min<double>(Core::screenPixelWidth, Core::screenPixelHeight * WIDE) > PLAIN_WIDTH;
    Core::resourceDpi = isDense || enlargesPlain ? "xhdpi" : "hdpi";
    Log::debug(this, "Core.resourceSize = " + Core::resourceSize);
    Log::debug(this, "Core.resourceDpi = " + Core::resourceDpi);
    Core::screenInchWidth = Core::screenPixelWidth / Core::dpi;
    Core::screenInchHeight = Core::screenPixelHeight / Core::dpi;
}

void MainBase::setScale() {
    const double width = Core::screenPixelWidth;
    const double height = Core::screenPixelHeight;
    Core::dpiScale = ProjectConstants::scaleOf(width, height);
    Log::debug(this, "Scale:" + base::number::toText(Core::dpiScale));
    // From here on sizes are in units of the stage: 2400 by 1080 at a scale of 1.5 are 1600 by
    // 720.
    Core::screenWidth = width / Core::dpiScale;
    Core::screenHeight = height / Core::dpiScale;
    // How much wider than 16:9 the screen is: 1600 - 720 * 16 / 9 = 320. A narrower screen gives
    // 0, not a negative offset.
    Core::aspectRatioOffset = std::max(0.0, Core::screenWidth - Core::screenHeight * 16 / 9);
    // Null at the first call from init(); createGpuStage() then starts the texture manager with
    // the same product.
    if (Core::textureManager) Core::textureManager->setScale(Core::dpiScale * Core::textureQuality);
}

void MainBase::createGpuStage() {
    const auto textures = Core::injector->shareInstance<TextureManager>();
    Core::textureManager = textures.get();
    // Needs the scale, so setScale() must have run.
    textures->init(Core::dpiScale * Core::textureQuality);
    _gpuStage = create<GpuStage>(_stage, textures, Core::screenPixelWidth, Core::screenPixelHeight, true);
    // The listeners are added before initialise(), so that a signal given during it isn't missed.
    _gpuStage->signalReady.add(this, &MainBase::stageReadyH);
    _gpuStage->signalContextRestored.add(this, &MainBase::contextRestoredH);
    _gpuStage->getRootContainer().signalTouch.add(this, &MainBase::touchH);
    textures->signalContextKilled.add(this, &MainBase::contextKilledH);
    _gpuStage->initialise();
    Core::gpuStage = _gpuStage.get();
}

void MainBase::touchH(const SwipeEvent& event) {
    // Each new touch asks for the screen to stay awake for AWAKE_AFTER_TOUCH; a click is also
    // reported to the network manager.
    if (event.getType() == event.DOWN) zel::mobile::ScreenTimeout::keepScreenAwake(AWAKE_AFTER_TOUCH);
    if (event.getType() == event.CLICK) _networkManager->clickH();
}

void MainBase::stageReadyH() {
    _gpuStage->setScale(Core::dpiScale);
    // The orientation is remembered only if the stage lies down at the start. Otherwise it stays
    // empty, and restoreOrientation() does nothing.
    if (Core::stageWidth() > Core::stageHeight()) {
        _startOrientation = _stage->orientation();
        Log::debug(this, "start orientation", "stage", static_cast<int>(*_startOrientation));
    }
    _stage->signalResize.add(this, [] { Core::eventBus->dispatchEvent(AppEvent(AppEvent::STAGE_RESIZED)); });
    startFrames();
    // The cohorts and the load indicator are in place before the app is made, as startApp() runs
    // its init() at once.
    _cohortEngine = std::make_unique<zel::test::CohortEngine>();
    _cohortEngine->addCohort("DefaultBetAlgorithm", 2);
    Core::cohortEngine = _cohortEngine.get();
    _longLoad = std::make_unique<client::ui::LongLoadIndicator>(*_gpuStage, *Core::textureManager);
    startApp();
}

void MainBase::restoreOrientation() {
    // Acts only when the stage now stands upright, and goes back to the orientation of the start.
    if (_startOrientation && Core::stageHeight() > Core::stageWidth()) _stage->setOrientation(*_startOrientation);
}

void MainBase::startApp() {
    _rootBox = create<UIBox>(sharedFrom(&_gpuStage->getRootContainer()));
    _rootBox->setAlign(UIBox::LEFT, UIBox::TOP);
    // So the views in it get their mediators.
    _rootBox->signalLayout.add(
        this, [](const zel::layout::core::UIObjectEvent& event) { Core::eventBus->dispatchEvent(event); });
    // Sent once by hand, so that listeners learn the first size without waiting for a real change.
    Core::eventBus->dispatchEvent(AppEvent(AppEvent::STAGE_RESIZED));
    // The injector must have an RtAppMain for AppMain: a static_cast doesn't check it.
    Core::app = static_cast<RtAppMain*>(&Core::injector->getInstance<AppMain>());
    Core::app->init();
    // Comes after init(), and after the layout listener was added to the box, so that layout
    // events of the app's views reach the event bus.
    _rootBox->addChild(Core::app->getUI());
}
