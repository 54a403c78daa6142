/*
 * Takes the player from the program's start through the log-in to the main UI, and decides what
 * happens when the program returns from the background. appStart picks an account by the cookies,
 * and the reply to its log-in becomes Core::bootVars and is processed. The machine tiles are
 * fetched first, then the GUI textures are loaded, and checkGuiPreload opens the main UI when
 * these and the start-up load model are complete. Requests and dialogs are listened to in the name
 * of _login, so their callbacks last no longer than it does.
 */
#include "main/app/RtAppMain.h"

#include "constants/ServerClientErrors.h"
#include "main/Core.h"
#include "main/app/GuestAccount.h"
#include "main/app/Login.h"
#include "main/app/settings/AppSettings.h"
#include "main/app/settings/LocalSettings.h"
#include "main/common/purchasing/ItemBuyer.h"
#include "main/fb/RequestInManager.h"
#include "main/loading/models/AppStartLoadModel.h"
#include "main/managers/files/IFileManager.h"
#include "main/net/BootVarRequest.h"
#include "main/net/ServerManager.h"
#include "main/offers/AdvertisingSDKPayoutComponent.h"
#include "main/providers/ProviderManager.h"
#include "main/stats/SessionStats.h"
#include "main/textures/GuiTextureLoader.h"
#include "main/ui/dialogs/SystemDialogs.h"
#include "main/ui/dialogs/fb/FbConnectDialog.h"
#include "main/ui/dialogs/fb/FbLoadingDialog.h"
#include "main/ui/dialogs/logo/ILogoLoadingDialog.h"
#include "platform/Clock.h"
#include "platform/files/Folders.h"
#include "zel/cache/request/BinaryCacheRequest.h"
#include "zel/data/Cookie.h"
#include "zel/debug/DebugRegister.h"
#include "zel/debug/Debugger.h"
#include "zel/fb/FbNxManager.h"
#include "zel/gpustage/GpuStage.h"

namespace client::app {

using constants::ServerClientErrors;
using platform::Clock;
using platform::files::Folders;
using settings::LocalSettings;
using ui::dialogs::fb::FbConnectDialog;
using ui::dialogs::fb::FbLoadingDialog;

namespace {

constexpr int LOW_STORAGE_ERROR = 10004;
constexpr auto LONGEST_ABSENCE = 1h;  // that a session outlasts

// The parts must match the names of the archives exactly: for "gui" and "xhdpi" the name begins
// with "gui_xhdpi_", followed by Core's size and format.
std::string archiveName(const std::string& stem, const std::string& density) {
    return stem + "_" + density + "_" + Core::resourceSize + "_" + Core::resourceFormat + ".ztex";
}

void addInstalled(GuiTextureLoader& loader, const std::string& stem) {
    loader.addItem(Folders::application() / "gui" / archiveName(stem, Core::resourceDpi),
                   Core::fileManager->getBaseLocation() / "gui", stem);
}

}  // namespace

RtAppMain::RtAppMain(theme::factories::IThemeViewFactory& themeFactory, settings::AppSettings& appSettings,
                     loading::models::AppStartLoadModel& appStartLoadModel)
    : AppMain(themeFactory), _appSettings(appSettings), _appStartLoadModel(appStartLoadModel) {}

RtAppMain::~RtAppMain() = default;

void RtAppMain::setUp() {
    _appStartLoadModel.signalAllComplete.add(this, &RtAppMain::checkGuiPreload);
}

void RtAppMain::loadGuiEmbedTextures() {
    _gtlEmbed = create<GuiTextureLoader>();
    addInstalled(*_gtlEmbed, "guiEmbed");
    addInstalled(*_gtlEmbed, "guiPreload");
    _gtlEmbed->texturesReady.add(this, &RtAppMain::postGuiEmbedTextures);
    _gtlEmbed->load();
}

void RtAppMain::appStart(bool toSplash) {
    if (Core::fileManager->usingApplicationStorageWithLowStorage()) {
        throw base::Error("USING APPLICATION STORAGE AS CACHE IN LOW SPACE CONDITIONS", LOW_STORAGE_ERROR);
    }
    const Value& appId = Core::fbCookie->getData("appId")->get();
    // With the cookie emptied, the branches below treat the device as one that has no social
    // account.
    if (!appId.isMissing() && appId.text() != Core::fbAppId()) {
        Log::debug(this, "The stored account is of another application", "appId", appId);
        Core::fb->logout();
        Core::fbCookie->clear();
        Core::fbCookie->flush();
    }
    // On the way to the splash allowLocal keeps its earlier value, which openConnectDialog is
    // given further down.
    if (!toSplash) Core::allowLocal = Core::fbCookie->isEmpty() && !Core::fb->isSessionValid();

    const std::string socialId = Core::fbCookie->getData("uid")->get().text();
    // Must come before the test for an empty social cookie: accountRefusedH has emptied it, and
    // that branch would log in a guest.
    if (_isSocialRefused && Core::localCookie->isEmpty()) {
        openSocialLogin();  // he would wonder why he finds a guest's game in place of his own
    } else if (Core::fbCookie->isEmpty()) {
        // Comes before the request is chosen, as it may fill the local cookie and so turn a new
        // install into a known local account.
        GuestAccount::takeBack();
        logIn(Core::localCookie->isEmpty() ? net::BootVarRequest::forNewInstall()
                                           : net::BootVarRequest::forLocal(false));
    } else if (!socialId.empty()) {
        logIn(net::BootVarRequest::forFb(false, Value::object({{"id", socialId}})));
    } else if (toSplash) {
        openConnectDialog(!Core::allowLocal);
    } else {
        openSocialLogin();
    }
    if (Core::config.size() > 0) Dialog::openAlert("WARNING CONF FILE IN USE!", {}, true);
}

// The device belongs to an account of the social network, and can't be played without it.
void RtAppMain::openSocialLogin() {
    const auto dialog = Dialog::open<FbLoadingDialog>(Dialog::Turn::PRIORITY);
    dialog->signalSuccess.add(_login.get(),
                              [this](const FbLoadingDialog& done) { postFacebookLogin(done.getFbMeData()); });
    // After a refusal the dialog isn't limited to the social network; otherwise it is.
    dialog->signalFail.add(_login.get(), [this] { openConnectDialog(!_isSocialRefused); });
}

void RtAppMain::openConnectDialog(bool fbOnly) {
    const auto dialog = Dialog::open<FbConnectDialog>(Dialog::Turn::PRIORITY, fbOnly);
    dialog->signalFbSuccess.add(_login.get(), [this](const Value& profile) { postFacebookLogin(profile); });
    dialog->signalLocalSuccess.add(_login.get(), [this] {
        GuestAccount::takeBack();
        logIn(net::BootVarRequest::forLocal(false));
    });
}

void RtAppMain::postFacebookLogin(const Value& fbMeData, bool awardCoinsForConnect) {
    // With no local account there is nothing to merge, and awardCoinsForConnect has no effect.
    if (Core::localCookie->isEmpty()) return logIn(net::BootVarRequest::forFb(false, fbMeData));
    Core::sessionStats->postAndReset();  // while they are still the local account's
    const auto merge = net::BootVarRequest::forMerge();
    if (awardCoinsForConnect) merge->addGetVar("awardCoins", true);
    // The log-in waits for the merge to be answered. The profile is captured by value because the
    // reply comes long after this method has returned.
    send(merge, [this, fbMeData](const Value&) { logIn(net::BootVarRequest::forFb(true, fbMeData)); });
}

// Here the merge is itself the log-in and its reply is processed as such, while postFacebookLogin
// ignores that reply and sends a second request.
void RtAppMain::postAppleLogin() {
    Core::sessionStats->postAndReset();
    logIn(net::BootVarRequest::forMerge());
}

// Executes a request of any log-in kind and passes its reply on as a Value. The login holds the
// request, and the next one sent takes its place. Both casts rely on the signals coming from this
// very request. Of the errors, only an unrecognised user is dealt with here.
void RtAppMain::send(const BootVarRequest& request, std::function<void(const Value& reply)> replied) {
    _login->request = request;
    request->signalComplete.add(_login.get(), [replied](const zel::net::HttpRequest& answered) {
        replied(Value(static_cast<const net::BootVarRequest&>(answered).getDataAsJSON()));
    });
    request->signalError.add(_login.get(), [this](const zel::net::HttpRequest& failed) {
        const auto& refused = static_cast<const net::BootVarRequest&>(failed);
        if (refused.getErrorMessageId() == ServerClientErrors::UNRECOGNISED_USER) accountRefusedH();
    });
    Core::server->executeRequest(request, Seconds(Core::fvTimeoutCookie->get().number()));
}

// Its key is wrong, and the next start would be refused like this one.
void RtAppMain::accountRefusedH() {
    // A social account is forgotten altogether. The flag outlives the login, so the next appStart
    // can ask for the social log-in again.
    if (!Core::localMode) {
        _isSocialRefused = true;
        Core::fbCookie->clear();
        Core::fb->logout();
        return Core::cookie->commit();
    }
    // Copied before the clear below, since the comparison still needs the refused key.
    const Value refused = Core::localCookie->getRawData().copy();
    const Value& copy = Core::cookie->secondCopy()[Core::localCookie->name()];
    Core::localCookie->clear();
    // The second copy is worth trying only if its key or user differs. If both are the same it
    // would be refused again, so the local account stays empty and the next start without a social
    // account or a kept guest is a new install.
    if (copy["ssig"] != refused["ssig"] || copy["uid"] != refused["uid"]) {
        for (const auto& [name, value] : copy.members()) Core::localCookie->getData(name)->set(value);
    }
    Core::cookie->commit();
}

void RtAppMain::logIn(const BootVarRequest& request) {
    send(request, [this](const Value& reply) {
        // Such a reply is no configuration: it leads to the social log-in and never reaches
        // Core::bootVars.
        if (reply.has("response_type")) return openSocialLogin();
        // Only an accepted log-in ends the refusal; a restart alone leaves it standing.
        _isSocialRefused = false;
        Core::bootVars = reply;
        processBootVars();
    });
}

void RtAppMain::loadAppStartTextures() {
    // Drawn once, for sharp screens.
    const std::string url = _appSettings.getTextureAssetPath() + "gui/" + archiveName("externalMachines", "xhdpi");
    Log::debug(this, "Machine tiles: " + url);
    _login->machineTiles = create<zel::cache::request::BinaryCacheRequest>(url);
    _login->machineTiles->setEssential();
    _login->machineTiles->signalLoadComplete.add(_login.get(), [this] { machineTilesH(); });
    Core::fileManager->execute(_login->machineTiles);
}

void RtAppMain::machineTilesH() {
    // Kept in the login as well, because checkGuiPreload looks there to see whether the textures
    // are complete.
    const auto loader = _login->guiTextures = create<GuiTextureLoader>();
    // The first two are there, unless somebody has emptied the folder since the program started.
    for (const char* stem : {"guiEmbed", "guiPreload", "gui"}) addInstalled(*loader, stem);
    // The folder has the archive's name: so the cache keeps both for as long as the server has no other.
    const platform::files::Path archive = _login->machineTiles->getFile();
    loader->addItem(archive, Core::fileManager->getBaseLocation() / archive.stem(), "externalMachines");
    loader->texturesReady.add(_login.get(), [this] { checkGuiPreload(); });
    // After the next picture: the splash would wait for these textures too.
    Core::gpuStage->signalNextPostRender.add(_login.get(), [loader] { loader->load(); });
}

// Called both when the load model completes and when the textures are ready; the later of the two
// gets through. Until the machine tiles have arrived there is no loader, which counts as not
// ready.
void RtAppMain::checkGuiPreload() {
    const bool hasTextures = _login->guiTextures && _login->guiTextures->isComplete();
    if (_login->hasMainUI || !hasTextures || !_appStartLoadModel.isComplete()) return;
    // From here on tick leaves the loading dialog's progress alone.
    _appStartLoadModel.appStarted = true;
    initMainUI();
}

void RtAppMain::tick(double dt) {
    if (!_appStartLoadModel.appStarted && getLoadingDialog()) {
        const double tiles = _login->machineTiles ? _login->machineTiles->getLoadProgress() : 0;
        // Both halves weigh the same: tiles at 1 and the model at 0.5 give 0.75. Tiles that
        // haven't been requested yet count as 0.
        const double progress = (tiles + _appStartLoadModel.getTotalLoadProgress()) / 2;
        if (progress > 0) getLoadingDialog()->setProgress(progress);
    }
    AppMain::tick(dt);
}

void RtAppMain::activate() {
    // Stands before the early return, so the silence ends even if the program already counts as
    // active.
    LocalSettings::endSilence(LocalSettings::Silence::AWAY);
    // _active starts as true, so an activation without an earlier deactivation stops here.
    // Otherwise the time away would be counted from 0 and could look like a long absence.
    if (std::exchange(_active, true)) return;
    const Milliseconds away = Clock::now() - _deactivateTime;
    Log::debug(this, "activate", "minutesAway", away / 1min, "preloaded", isPreloaded());
    if (Core::providerManager) Core::providerManager->appActivate();
    // Without a preloaded game there is nothing to restart or to check, and the start simply goes
    // on.
    if (!isPreloaded()) return;
    const bool isForced = zel::debug::Debugger::instance().getRegister("restart_game_deactivated")->get().flag();
    // Exactly one hour away still keeps the session; 61 minutes restart the game. The debug
    // register forces a restart after any absence.
    if (isForced || away > LONGEST_ABSENCE) {
        Log::debug(this, "calling restart from activate");
        restart();
    } else if (Core::requestInManager && !Core::buyer->sessionPurchaseInProgress()) {
        auto& videos = Core::injector->getInstance<offers::AdvertisingSDKPayoutComponent>();
        // New requests are looked for only if sendNextPendingTxn returns false, so the two don't
        // run from the same activation.
        if (!videos.sendNextPendingTxn()) Core::requestInManager->checkForNewRequests(true);
        Core::providerManager->checkPayments();
    }
}

void RtAppMain::deactivate() {
    if (Core::providerManager) Core::providerManager->appDeactivate();
    _active = false;
    LocalSettings::silence(LocalSettings::Silence::AWAY);
    // The start of the absence that activate measures.
    _deactivateTime = Clock::now();
    Log::debug(this, "requestInManager sendNextBatch on deactivate");
    // The manager may not exist yet, as the program can go away during the log-in.
    if (Core::requestInManager) Core::requestInManager->sendNextBatch();
}

}  // namespace client::app
