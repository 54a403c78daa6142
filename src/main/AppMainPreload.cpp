// From the open channel to the lobby: the player's data are asked for, waited for, and handed to the features.
#include "MainBase.h"
#include "main/AppMain.h"
#include "main/Core.h"
#include "main/NetworkManager.h"
#include "main/app/Login.h"
#include "main/app/events/AppEvent.h"
#include "main/app/events/PreloadInitEvent.h"
#include "main/net/GameRequestManager.h"
#include "main/ui/dialogs/logo/ILogoLoadingDialog.h"
#include "zel/cache/request/TranslationCacheRequest.h"
#include "zel/gpustage/GpuStage.h"
#include "zel/mobile/ScreenTimeout.h"

namespace client {

using app::events::AppEvent;
using app::events::PreloadInitEvent;

namespace {

constexpr double POST_PRELOAD_DELAY = 100;  // milliseconds, in which the splash shows its last progress

std::shared_ptr<GameRequest> sendRequest(const Value& message) {
    auto request = create<GameRequest>(message);
    Core::gameRequestManager->executeRequest(request);
    return request;
}

// A request that was never made counts as not arrived, so waiting for it goes on.
template <class Request>
bool hasArrived(const std::shared_ptr<Request>& request) {
    return request && request->isComplete();
}

// The catalogue is that of the configuration, whatever the start-up data say.
void foldBootvarsIntoInitData(Value initData) {
    // The configuration keeps the machines by id; here the ids are dropped and the machines go
    // into a plain list.
    Value machines = Value::list();
    for (const auto& [id, machine] : Core::bootVars["machines"].members()) machines.push(machine);
    initData.set("machines", machines);
}

}  // namespace

// The request manager has to be set up before the first sendRequest(), which goes through it. The
// two requests run side by side, and checkPreloadComplete() waits for both.
void AppMain::postUpdateCheck() {
    Core::eventBus->dispatchEvent(AppEvent(AppEvent::GDPR_ACCEPTED));
    Core::networkManager->initGameRequestManager();
    _login->usersInfo = sendRequest(Value::object({{"m", "uData"}}));
    _login->usersInfo->signalComplete.add(_login.get(), [this] { usersInfoRequestH(); });
    _login->initData = sendRequest(Value::object({{"m", "getInitData"}}));
}

// Asks for a compensation only if the reply's "pbg" is true, and passes its "bm" on as "sm".
// Otherwise the request stays null, which checkPreloadComplete() takes as nothing to wait for.
void AppMain::usersInfoRequestH() {
    const Value& user = _login->usersInfo->getReceivedObject();
    Log::debug(this, "usersInfoRequestH", user);
    if (!user["pbg"].toBool()) return;
    Log::debug(this, "send compensationRequest");
    _login->compensation = sendRequest(Value::object({{"m", "bonusGameCompensationAmount"}, {"sm", user["bm"]}}));
    _login->compensation->signalComplete.add(this, [this] { Log::debug(this, "compensationRequest received"); });
}

bool AppMain::isPreloaded() const {
    return _login->isPreloaded;
}

// Called from tick() until the flag is set. The main interface, the player's data, the initial
// data and the translations are required; the compensation counts only if it was requested.
void AppMain::checkPreloadComplete() {
    app::Login& login = *_login;
    if (!login.hasMainUI || !hasArrived(login.usersInfo) || !hasArrived(login.initData)) return;
    if ((login.compensation && !hasArrived(login.compensation)) || !hasArrived(login.translations)) return;
    // Set before the delay starts, since this flag ends the polling: without it, the ticks within
    // those 100 milliseconds would each start the timer again.
    login.isPreloaded = true;
    _failedStarts = 0;
    Log::debug(this, "preloaded!");
    // A session on the social network no longer offers local play once it has loaded.
    if (!Core::localMode) Core::allowLocal = false;
    login.postPreloadTimer.once(POST_PRELOAD_DELAY, [this] { postPreloadInit(); });
}

void AppMain::postPreloadInit() {
    Log::debug(this, "Preload complete!");
    const Value vars = Core::bootVars;
    const Value user = _login->usersInfo->getReceivedObject();
    const Value initData = _login->initData->getReceivedObject();
    Core::fixMenu();
    foldBootvarsIntoInitData(initData);

    createScreens();
    _loadingDialog->close();
    // The stored bonus survives only if a compensation was requested and its reply has "bcomp".
    // With no request, or a reply without that entry, the cookie is cleared.
    const bool mayResumeBonus = _login->compensation && _login->compensation->getReceivedObject().has("bcomp");
    if (!mayResumeBonus) Core::bonusCrashCookie->clear();

    zel::mobile::ScreenTimeout::keepScreenAwake(MainBase::AWAKE_AFTER_TOUCH);
    // Put off until after the next rendered frame, so the startup dialogs come after the POST
    // event and the signal below, which go out within this call.
    Core::gpuStage->signalNextPostRender.add(_login.get(), [this] { showDialogsUponAppReady(0); });
    Core::eventBus->dispatchEvent(PreloadInitEvent(PreloadInitEvent::POST));
    postPreloadInitSignal.dispatch(vars);
}

// The content goes into the session box, which keeps it beneath the dialogs.
void AppMain::createScreens() {
    _contentBox = create<UIBox>();
    _contentBox->setFillMode(true, true);
    _sessionBox->addChild(_contentBox);
    setBgVisible(true);
}

}  // namespace client
