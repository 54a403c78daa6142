// From the open channel to the lobby: the player's data are asked for, waited for, and handed to the features.
#include "MainBase.h"
#include "main/Core.h"
#include "main/Gui.h"
#include "main/app/AppMain.h"
#include "main/app/Login.h"
#include "main/app/PlayerLoad.h"
#include "main/app/events/AppEvent.h"
#include "main/app/events/PreloadInitEvent.h"
#include "main/cheststutorial/models/ChestTutorialModel.h"
#include "main/net/GameRequestManager.h"
#include "main/net/NetworkManager.h"
#include "main/theming/fonts/FontLoadEvent.h"
#include "main/ui/dialogs/RewardDialogs.h"
#include "main/ui/dialogs/logo/ILogoLoadingDialog.h"
#include "main/ui/panels/hud/HudPanelPersistent.h"
#include "main/ui/panels/lobby/LobbyPanel.h"
#include "main/ui/panels/lobby/machineselector/IMachineSelectorComponent.h"
#include "notification/NotificationManager.h"
#include "theme/factories/IThemeSoundFactory.h"
#include "theme/factories/IThemeViewFactory.h"
#include "zel/cache/request/TranslationCacheRequest.h"
#include "zel/gpustage/GpuStage.h"
#include "zel/gpustage/RenderProcess.h"
#include "zel/mobile/ScreenTimeout.h"

namespace client {

void loadPlayer(const app::PlayerLoad& load);
void loadRewards(const app::PlayerLoad& load);
void loadVideos(const app::PlayerLoad& load);
void loadCatalogue(const app::PlayerLoad& load);
void loadFriends(const app::PlayerLoad& load);
void loadVip(const app::PlayerLoad& load);
void loadSessionStats(const app::PlayerLoad& load);
void loadPurchasing(const app::PlayerLoad& load);
void loadPrizeBoxes(const app::PlayerLoad& load);
void loadTutorial(const app::PlayerLoad& load);
void loadJackpots(const app::PlayerLoad& load);
void loadPaidAvatars(const app::PlayerLoad& load);
void loadPiggyBank(const app::PlayerLoad& load);
void loadRecoupOffer(const app::PlayerLoad& load);
void loadNonPayerSpecial(const app::PlayerLoad& load);
void loadOfferButtonSale(const app::PlayerLoad& load);
void loadFirstTimeOffer(const app::PlayerLoad& load);
void loadRemoveAds(const app::PlayerLoad& load);
void loadRateReports(const app::PlayerLoad& load);

}  // namespace client

namespace client::app {

using events::AppEvent;
using events::PreloadInitEvent;
using theming::fonts::FontLoadEvent;

namespace {

constexpr auto POST_PRELOAD_DELAY = 100ms;  // in which the splash shows its last progress

std::shared_ptr<GameRequest> sendRequest(const Value& message) {
    auto request = create<GameRequest>(message);
    Core::gameRequestManager->executeRequest(request);
    return request;
}

template <class Request>
bool hasArrived(const std::shared_ptr<Request>& request) {
    return request && request->isComplete();
}

// The catalogue is that of the configuration, whatever the start-up data say.
void foldBootvarsIntoInitData(Value initData) {
    Value machines = Value::list();
    for (const auto& [id, machine] : Core::bootVars["machines"].members()) machines.push(machine);
    initData.set("machines", machines);
}

// What takes the player's data over, in this order: before there is a lobby, and with it. Each function stands in its
// feature's folder.
using LoadStep = void (*)(const PlayerLoad&);
constexpr LoadStep BEFORE_LOBBY[] = {
    loadPlayer,  loadRewards, loadVideos, loadCatalogue,
    loadFriends,  // their gifts are counted in the lobby
};
constexpr LoadStep WITH_LOBBY[] = {
    loadVip,         loadSessionStats, loadPrizeBoxes,      loadTutorial,        loadJackpots,       loadPaidAvatars,
    loadPiggyBank,   loadRecoupOffer,  loadNonPayerSpecial, loadOfferButtonSale, loadFirstTimeOffer, loadRemoveAds,
    loadRateReports,
    loadPurchasing,  // last: it pays out what an earlier run has bought
};

}  // namespace

void AppMain::postUpdateCheck() {
    Core::eventBus->dispatchEvent(AppEvent(AppEvent::GDPR_ACCEPTED));
    Core::networkManager->initGameRequestManager();
    _login->usersInfo = sendRequest(Value::object({{"m", "uData"}}));
    _login->usersInfo->signalComplete.add(_login.get(), [this] { usersInfoRequestH(); });
    _login->initData = sendRequest(Value::object({{"m", "getInitData"}}));
    Core::notifications->registerDevice();
}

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

void AppMain::checkPreloadComplete() {
    Login& login = *_login;
    if (!login.hasMainUI || !hasArrived(login.usersInfo) || !hasArrived(login.initData)) return;
    if ((login.compensation && !hasArrived(login.compensation)) || !hasArrived(login.translations)) return;
    login.isPreloaded = true;
    _failedStarts = 0;
    Log::debug(this, "preloaded!");
    if (!Core::localMode) Core::allowLocal = false;
    Core::gpuStage->getRenderProcess()->prepareDrawing();  // under the splash, so that no dialog has to wait for it
    login.postPreloadTimer.once(POST_PRELOAD_DELAY, [this] { postPreloadInit(); });
}

void AppMain::postPreloadInit() {
    Log::debug(this, "Preload complete!");
    const PlayerLoad load{.vars = Core::bootVars,
                          .user = _login->usersInfo->getReceivedObject(),
                          .initData = _login->initData->getReceivedObject(),
                          .forLogin = _forLogin};
    Core::eventBus->dispatchEvent(FontLoadEvent(FontLoadEvent::POST_PRELOAD_INIT));
    Core::fixMenu();
    foldBootvarsIntoInitData(load.initData);
    for (const LoadStep step : BEFORE_LOBBY) step(load);
    createScreens();
    for (const LoadStep step : WITH_LOBBY) step(load);
    offerLostBonus(load.user);

    zel::mobile::ScreenTimeout::keepScreenAwake(MainBase::AWAKE_AFTER_TOUCH);
    // Drawing the lobby may take seconds. Until then the splash takes the touches, and its dialogs follow at once. A
    // machine closes it itself, once it has loaded.
    Core::gpuStage->signalNextPostRender.add(_login.get(), [this] {
        Core::gpuStage->cancelTouch(true);  // of a finger that came down on the splash
        if (!isMachineOpen()) _loadingDialog->close();
        showDialogsUponAppReady(0);
    });
    Core::eventBus->dispatchEvent(PreloadInitEvent(PreloadInitEvent::POST));
    launchFirstMachine(load.vars, load.user);  // now: only a lobby that is on the screen hears that it may fill itself
    postPreloadInitSignal.dispatch(load.vars);
}

void AppMain::offerLostBonus(const Value& user) const {
    const Value compensation = _login->compensation ? _login->compensation->getReceivedObject()["bcomp"] : Value();
    if (compensation.whole() > 0) {
        Dialog::openResumeBonus(Value::object({{"bm", user["bm"]}, {"bp", user["bp"]}, {"bcomp", compensation}}));
    } else {
        Core::bonusCrashCookie->clear();
    }
}

void AppMain::createScreens() {
    _contentBox = create<UIBox>();
    _contentBox->setFillMode();
    _sessionBox->addChild(_contentBox);

    const auto lobby = Core::injector->instantiateUnmapped<LobbyPanel>();
    _lobby = lobby;
    Gui::lobby = lobby.get();
    lobby->signalThemeSelected.add(this, [this](const ThemeData& machine) { gotoMachineFromLobby(machine, false); });
    _contentBox->addChild(lobby->getUI());

    const auto persistentHud = create<HudPanelPersistent>();
    _persistentHud = persistentHud;
    Gui::persistentHud = persistentHud.get();
    _sessionBox->addChild(persistentHud->getUI());
    persistentHud->hideXpBar(true);
    setBgVisible(true);
}

void AppMain::launchFirstMachine(const Value& vars, const Value& user) {
    const auto launch = [](int machine) { Gui::lobby->lobbyMachineSelectComponent().launchTheme(machine); };
    const int learnsAt = Core::injector->getInstance<ChestTutorialModel>().tutorialMachineID;
    if (learnsAt > 0) return launch(learnsAt);
    const bool isForced = vars["forcedSpin"].has("machine");
    if (isForced || (user["xp"].number() == 0 && vars.has("bootGame"))) {
        const Value& machine = isForced ? vars["forcedSpin"]["machine"] : vars["bootGame"];
        launch(base::number::toInt32(machine.number()));
    }
}

}  // namespace client::app
