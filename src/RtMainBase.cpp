/*
 * Brings the runtime's part of the program up and moves it between foreground and background.
 * init() fills the Core globals that need no wired context, hands over to MainBase::init(), then
 * settles the install id and connects the stage's signals. From there activateH() and
 * deactivateH() set _active and, through wake() and sleep(), _awake; MainBase::frameH() draws only
 * while both are true.
 */
#include "RtMainBase.h"

#include "base/Random.h"
#include "com/plim/nx/info/NxInfo.h"
#include "com/plim/nx/info/NxInfoAndroid.h"
#include "main/Core.h"
#include "main/app/InvokeManager.h"
#include "main/app/RtAppMain.h"
#include "main/app/settings/AdminConfiguration.h"
#include "main/config/RtAppConfig.h"
#include "platform/Device.h"
#include "platform/Digest.h"
#include "platform/Loop.h"
#include "platform/files/Folders.h"
#include "platform/window/NativeStage.h"
#include "theme/settings/ThemeSettings.h"
#include "zel/data/Cookie.h"
#include "zel/gpustage/GpuStage.h"
#include "zel/helper/FileHelper.h"
#include "zel/mobile/ScreenTimeout.h"
#include "zel/net/NetworkStatus.h"

using client::Core;
using com::plim::nx::info::NxInfo;
using com::plim::nx::info::NxInfoAndroid;
using zel::helper::FileHelper;
using zel::mobile::ScreenTimeout;

namespace {

constexpr const char* LANGUAGES[] = {"en_US", "fr_FR"};
constexpr double FRAME_RATE = 60;

// It was made by md5().
bool isInstallId(const std::string& text) {
    // Upper-case digits or a trailing line break make the text fail, and the backup then counts as
    // absent.
    return text.size() == 32 && text.find_first_not_of("0123456789abcdef") == text.npos;
}

}  // namespace

// The order counts. The configuration and the language are set before MainBase::init(), and
// initInstallId() follows it because it reads Core::cookie. The signals come last, since their
// handlers use _gpuStage without a null check.
void RtMainBase::init() {
    Core::stage = _stage.get();
    _rotationFrames = platform::Loop::onFrame([this] { checkRotationH(); });
    initConfigFile();
    NxInfo::initialise();
    zel::net::NetworkStatus::traceInterfaces();
    initLanguageCode();
    MainBase::init();
    describeDevice();
    initInstallId();
    _stage->signalActivate.add(this, &RtMainBase::activateH);
    _stage->signalDeactivate.add(this, &RtMainBase::deactivateH);
    // Whoever closes the window leaves the program as if for another.
    _stage->signalQuit.add(this, [this] {
        // Going inactive comes before the exit, so that deactivateH() can still commit the cookie.
        _stage->sendActive(false);
        _stage->exit();
    });
}

void RtMainBase::configureApp() {
    MainBase::configureApp();
    _context.configure<client::config::RtAppConfig>();
}

void RtMainBase::initConfigFile() {
    // Before the context is wired, so the file's name comes from a record of its own.
    const platform::files::Path file =
        platform::files::Folders::documents() / (theme::settings::ThemeSettings().themeName + ".conf");
    Core::config = client::app::settings::readAdminConfiguration(file);
}

// The first preferred language that the game has wins, else en_US. Only an exact match counts: for
// de-DE, fr-CA, fr-FR the first two are passed over and fr_FR is taken.
void RtMainBase::initLanguageCode() {
    Core::systemLanguageCode = LANGUAGES[0];
    for (std::string language : platform::Device::preferredLanguages()) {
        if (const std::size_t hyphen = language.find('-'); hyphen != std::string::npos) language[hyphen] = '_';
        const auto* const found = std::find(std::begin(LANGUAGES), std::end(LANGUAGES), language);
        if (found == std::end(LANGUAGES)) continue;
        Core::systemLanguageCode = *found;
        return;
    }
}

void RtMainBase::describeDevice() {
    constexpr std::array<std::string_view, 8> MIRRORED_TABLETS{"KFAPWA", "KFAPWI", "KFTHWA", "KFTHWI",
                                                               "KFJWA",  "KFJWI",  "KFTT",   "KFSOWI"};
    const std::string model = NxInfoAndroid::getModel();
    Core::deviceDescription = NxInfoAndroid::getManufacturer() + "_" + model + "_" + NxInfoAndroid::getProductName() +
                              "-" + NxInfoAndroid::getOSName() + "-" + NxInfoAndroid::getOSVersion();
    Core::kindleOrientationHack = std::ranges::find(MIRRORED_TABLETS, model) != MIRRORED_TABLETS.end();
    Log::debug(this, "Device: " + Core::deviceDescription, "sdk", NxInfoAndroid::getSdk());
}

// Known to the settings store and, for when that is lost, to a file of its own. Staff may run the game under another
// id: the file still knows the device's.
void RtMainBase::initInstallId() {
    const platform::files::Path backup = platform::files::Folders::storage() / "installId.ch";
    const auto kept = FileHelper::readString(backup);
    const bool isKept = kept && isInstallId(*kept);
    const auto stored = Core::cookie->getData("installId");
    // An id in the store wins, even where the file holds another. Without one the file's id is
    // taken back, and only when that too is unusable is a new one made.
    if (!stored->exists()) {
        Log::debug(this, "Missing installid");
        if (isKept) {
            stored->set(*kept);
            Log::debug(this, "Recovered installId: " + *kept);
        } else {
            stored->set(platform::md5(base::number::toText(base::random())));
        }
    }
    Core::installId = stored->get().text();
    // Written only over a missing or malformed backup, so a well-formed one is never replaced
    // here.
    if (!isKept) FileHelper::writeString(backup, Core::installId);
}

void RtMainBase::activateH() {
    Log::debug(this, "activate");
    _active = true;
    // The skipped frame leaves _lastFrameTime alone, so the next one measures the whole absence;
    // frameH() cuts that to 0.1 seconds, about six steps at speed 1.
    _skipFirstFrame = true;
    _gpuStage->activate();
    NxInfo::clearNotifications();
    if (Core::app) Core::app->activate();
    if (Core::invokeManager) Core::invokeManager->appActivate();
    wake();
    Log::debug(this, "activate done");
    ScreenTimeout::keepScreenAwake(AWAKE_AFTER_TOUCH);
}

// Commits the cookie after the app and the invoke manager were told, so that what they store on
// leaving is kept too, and before a possible exit.
void RtMainBase::deactivateH() {
    ScreenTimeout::clearScreenAwake();
    Log::debug(this, "deactivate");
    _active = false;
    _gpuStage->deactivate();
    NxInfo::clearNotifications();
    if (Core::app) Core::app->deactivate();
    if (Core::invokeManager) Core::invokeManager->appDeactivate();
    sleep();
    // The system may end a program in the background without a word.
    Core::cookie->commit();
    Log::debug(this, "deactivate done");
    if (Core::killAppOnExit) _stage->exit();
}

void RtMainBase::sleep() {
    Log::debug(this, "sleep");
    _awake = false;
    _stage->setFrameRate(0);
}

void RtMainBase::wake() {
    Log::debug(this, "wake");
    _awake = true;
    _stage->setFrameRate(FRAME_RATE);
}
