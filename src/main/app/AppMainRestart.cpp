// The program never quits to start anew: it takes the session down where it stands, and logs in again.
#include "base/Gate.h"
#include "machine/fountain/MachineFountainOverlay.h"
#include "main/Core.h"
#include "main/Gui.h"
#include "main/app/AppMain.h"
#include "main/app/Login.h"
#include "main/app/events/AppEvent.h"
#include "main/app/settings/LocalSettings.h"
#include "main/background/IBgUIBox.h"
#include "main/common/errorhandling/Remedy.h"
#include "main/common/machines/MachinesModel.h"
#include "main/data/UserManager.h"
#include "main/managers/files/IFileManager.h"
#include "main/managers/sound/MusicEngine.h"
#include "main/managers/sound/SFXEngine.h"
#include "main/net/GameRequestManager.h"
#include "main/net/NetworkManager.h"
#include "main/net/ServerManager.h"
#include "main/textures/TextureCache.h"
#include "main/ui/dialogs/CHDialogEngine.h"
#include "main/ui/dialogs/SystemDialogs.h"
#include "main/ui/dialogs/error/ErrorDialog.h"
#include "main/ui/dialogs/error/ErrorDialogProperties.h"
#include "main/ui/panels/ClickCatcher.h"
#include "main/ui/panels/coinswarm/IconSwarmPanel.h"
#include "rigwork/Context.h"
#include "zel/fb/FbNxManager.h"
#include "zel/gpustage/GpuStage.h"

namespace client::app {

using events::AppEvent;

namespace {

constexpr int MOST_FAILED_STARTS = 3;
constexpr auto LOGOUT_DELAY = 2s;  // that the social network gets for it

// Mediators, continuations and waiting commands: all that the features have left with the framework.
void releaseFeatures() {
    Core::injector->getInstance<rigwork::MediatorMap>().unmediateAll();
    base::Gate::dropWaiting();
    Core::context->releaseAll();
}

}  // namespace

void AppMain::showRestart(const ErrorDialogProperties& properties) {
    if (std::exchange(_login->willRestart, true)) return;
    stopRequests();
    Dialog::openError(properties)->signalPostClose.add(_login.get(), [this, toSplash = properties.toSplash] {
        restart(toSplash);
    });
}

void AppMain::automateRestart() {
    Log::debug(this, "AppMain: automateRestart");
    if (isPreloaded() || ++_failedStarts <= MOST_FAILED_STARTS) return restart(true);
    // The server turns every start down: the player is asked, instead of watching the splash for ever.
    _failedStarts = 0;
    zel::Host::failures().showRestart({.text = common::errorhandling::Remedy::SOMETHING_WRONG, .continueLabel = "Ok"});
}

void AppMain::logout() {
    if (Core::localMode) return restart();
    Dialog::openLoading();
    Core::fbCookie->clear();
    Core::fbCookie->flush();
    settings::LocalSettings::emailCookie->set("");  // whoever plays next has another one
    Core::fb->logout();
    _login->logoutTimer.once(LOGOUT_DELAY, [this] { restart(true); });
}

void AppMain::stopRequests() {
    if (!Core::gameRequestManager) return;
    Core::gameRequestManager->clear();
    Core::gameRequestManager->stop();
}

void AppMain::restartWithServerParamsForTesting(Value params) {
    Core::serverTestSettings = std::move(params);
    restart();
}

void AppMain::restart(bool toSplash, bool skipAppStart) {
    Log::debug(this, "restart", "toSplash", toSplash, "skipAppStart", skipAppStart);
    if (Gui::iconSwarm) Gui::iconSwarm->clear();
    if (Gui::fountainOverlay) Gui::fountainOverlay->abort();
    stopRequests();
    destroyContent();
    Core::fileManager->cancelAll();
    showSplash();
    Core::userManager->logOut();
    Core::networkManager->gameSoftReset();
    Core::eventBus->dispatchEvent(AppEvent(AppEvent::SOFT_RESET));
    releaseFeatures();

    Core::runtimeErrorPause = false;
    Core::inAutomateRestartPhase = false;
    showBackground();
    if (!skipAppStart) appStart(toSplash);
    if (onRestartDone) onRestartDone();
}

void AppMain::end() {
    if (!_guiEmbedTexturesLoaded) return;
    destroyContent();
    releaseFeatures();
}

void AppMain::destroyContent() {
    Core::sfxEngine->stop();
    Core::musicEngine->stop();
    // First, so that nothing of what ends below moves the old log-in on.
    const auto ended = std::exchange(_login, create<Login>());
    ended->endConnections();
    Core::server->endLogin();
    base::Gate::keep(ended);
    Core::gpuStage->signalNextPostRender.removeOwner(*this);

    _sessionBox->removeChildren();
    clearRootBox();
    if (Gui::bgUIObject) {
        Gui::bgUIObject->getUI()->remove();
        Gui::bgUIObject->destroy();
    }
    for (auto* screen : {&_lobby, &_machine, &_bonus, &_persistentHud}) endScreen(*screen);
    if (Gui::fountainOverlay) Gui::fountainOverlay->destroy();
    if (Gui::clickCatcher) Gui::clickCatcher->destroy();
    Core::machinePanelStates.clear();  // the server has paid their level-ups, and the next log-in brings that
    Core::injector->getInstance<MachinesModel>().setCurrentMachine(nullptr);
    Gui::lobby = nullptr;
    Gui::machine = nullptr;
    Gui::bonus = nullptr;
    Gui::hud = nullptr;
    Gui::persistentHud = nullptr;
    Gui::closeFocusFcn = nullptr;
    Core::dialogEngine->clearAll();
    Core::dialogEngine->clearPending();
    _forLogin.clear();
    Core::persistanttextureGroup->clear();
    Core::persistantTextureCache->clear();
    Core::fb->declineDialogs();  // nobody is left who has asked
    Core::fb->clearRequests();
}

}  // namespace client::app
