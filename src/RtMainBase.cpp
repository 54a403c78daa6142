#include "RtMainBase.h"

#include "Log.h"
#include "main/Core.h"
#include "main/RtAppMain.h"
#include "main/app/settings/AdminConfiguration.h"
#include "main/config/RtAppConfig.h"
#include "platform/Device.h"
#include "platform/files/Folders.h"
#include "platform/window/NativeStage.h"
#include "theme/settings/ThemeSettings.h"
#include "zel/gpustage/GpuStage.h"
#include "zel/net/NetworkStatus.h"

using client::Core;

namespace {

constexpr const char* LANGUAGES[] = {"en_US", "fr_FR"};
constexpr double FRAME_RATE = 60;

}  // namespace

void RtMainBase::init() {
    Core::stage = _stage.get();
    initConfigFile();
    zel::net::NetworkStatus::traceInterfaces();
    initLanguageCode();
    MainBase::init();
    _stage->signalActivate.add(this, &RtMainBase::activateH);
    _stage->signalDeactivate.add(this, &RtMainBase::deactivateH);
    // Whoever closes the window leaves the program as if for another.
    _stage->signalQuit.add(this, [this] {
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

void RtMainBase::activateH() {
    Log::debug(this, "activate");
    _active = true;
    _skipFirstFrame = true;
    _gpuStage->activate();
    if (Core::app) Core::app->activate();
    wake();
    Log::debug(this, "activate done");
}

void RtMainBase::deactivateH() {
    Log::debug(this, "deactivate");
    _active = false;
    _gpuStage->deactivate();
    if (Core::app) Core::app->deactivate();
    sleep();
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
