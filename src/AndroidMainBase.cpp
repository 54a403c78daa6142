/*
 * Fits the common start to Android: it names the container, adds the Android configuration,
 * measures the screen lying down and hides nothing of the base's order. setUp() calls init(),
 * which comes back to configureApp() and setupScreen() here, as both are virtual.
 */
#include "AndroidMainBase.h"

#include "main/Core.h"
#include "main/app/RtAppMain.h"
#include "main/config/AndroidAppConfig.h"
#include "main/net/NetworkManager.h"
#include "platform/Clock.h"
#include "platform/window/NativeStage.h"

using client::Core;

namespace {

constexpr auto IMMERSIVE_DELAY = 100ms;

}  // namespace

void AndroidMainBase::setUp() {
    // Set before init(), so that whatever runs in it finds them.
    Core::container = "android";
    Core::subContainer = "play";
    init();
    _immersiveTimer.once(IMMERSIVE_DELAY, Core::fixMenu);
}

void AndroidMainBase::configureApp() {
    RtMainBase::configureApp();
    _context.configure<client::config::AndroidAppConfig>();
}

void AndroidMainBase::setupScreen() {
    // A device that is held upright measures the same.
    Core::screenPixelWidth = std::max(_stage->width(), _stage->height());
    Core::screenPixelHeight = std::min(_stage->width(), _stage->height());
    Core::dpi = _stage->dpi();
    MainBase::setupScreen();
}

void AndroidMainBase::activateH() {
    const Value& limit = Core::bootVars["forceDeactivateDisconnectOnAndroidMinutes"];
    // There is no app yet if this comes before startApp(). With a limit of 5, ten minutes away
    // resend what is pending, and two don't.
    if (Core::app && Core::app->deactivateTime() > 0ms && !limit.isMissing()) {
        const Milliseconds away = platform::Clock::now() - Core::app->deactivateTime();
        if (away / 1min > limit.number()) Core::networkManager->resendPending();
    }
    RtMainBase::activateH();
    Core::fixMenu();
}
