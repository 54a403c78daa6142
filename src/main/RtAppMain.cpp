/*
 * Takes the program from its start through the log-in to the textures of the interface. appStart
 * picks a boot request by the stored cookies, loggedInH puts the reply into Core::bootVars, and
 * the archive of machine tiles is fetched next. Once it has come, machineTilesH fills a second
 * loader with it and the installed "gui" archive. The start-up load model and that loader both
 * report to checkGuiPreload, in whichever order they finish, and the later one lets appStarted
 * become true. Until then tick moves the bar of the loading dialog.
 */
#include "main/RtAppMain.h"

#include "main/Core.h"
#include "main/GuiTextureLoader.h"
#include "main/app/settings/AppSettings.h"
#include "main/app/settings/LocalSettings.h"
#include "main/loading/models/AppStartLoadModel.h"
#include "main/managers/files/IFileManager.h"
#include "main/managers/sound/MusicEngine.h"
#include "main/managers/sound/SFXEngine.h"
#include "main/net/BootVarRequest.h"
#include "main/net/ServerManager.h"
#include "main/ui/dialogs/logo/ILogoLoadingDialog.h"
#include "platform/Clock.h"
#include "platform/files/Folders.h"
#include "zel/cache/request/BinaryCacheRequest.h"
#include "zel/gpustage/GpuStage.h"

namespace client {

using app::settings::LocalSettings;
using net::BootVarRequest;
using platform::Clock;
using platform::files::Folders;

namespace {

constexpr int LOW_STORAGE_ERROR = 10004;

// The stem "gui" with the density "xhdpi" gives "gui_xhdpi_", then the size, an underscore, the
// format and ".ztex".
std::string archiveName(const std::string& stem, const std::string& density) {
    return stem + "_" + density + "_" + Core::resourceSize + "_" + Core::resourceFormat + ".ztex";
}

// The density is part of the archive's name only. The unpacked atlas is named by the bare stem, so
// "guiEmbed" becomes gui/guiEmbed.tex below the base location.
void addInstalled(GuiTextureLoader& loader, const std::string& stem) {
    loader.addItem(Folders::application() / "gui" / archiveName(stem, Core::resourceDpi),
                   Core::fileManager->getBaseLocation() / "gui", stem);
}

}  // namespace

RtAppMain::RtAppMain(theme::factories::IThemeViewFactory& themeFactory, app::settings::AppSettings& appSettings,
                     loading::models::AppStartLoadModel& appStartLoadModel)
    : AppMain(themeFactory), _appSettings(appSettings), _appStartLoadModel(appStartLoadModel) {}

RtAppMain::~RtAppMain() = default;

void RtAppMain::setUp() {
    _appStartLoadModel.signalAllComplete.add(this, &RtAppMain::checkGuiPreload);
}

void RtAppMain::loadGuiEmbedTextures() {
    _gtlEmbed = create<GuiTextureLoader>();
    // Both archives share one loader, so postGuiEmbedTextures is called once for the two of them.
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
    // An account stored without an appId is kept. Only one that names another application is
    // cleared, and this has to come before the checks below, which choose the log-in by whether
    // the cookie is empty.
    if (!appId.isMissing() && appId.text() != Core::fbAppId()) {
        Log::debug(this, "The stored account is of another application", "appId", appId);
        Core::fbCookie->clear();
        Core::fbCookie->flush();
    }
    // On the way to the splash allowLocal keeps the value it had.
    if (!toSplash) Core::allowLocal = Core::fbCookie->isEmpty();

    // The order gives precedence: a stored social account wins over a local one, and a new install
    // is reported only if both cookies are empty.
    if (!Core::fbCookie->isEmpty()) {
        logIn(BootVarRequest::forFb(false, Value::object({{"id", Core::fbCookie->getData("uid")->get()}})));
    } else if (!Core::localCookie->isEmpty()) {
        logIn(BootVarRequest::forLocal(false));
    } else {
        logIn(BootVarRequest::forNewInstall());
    }
}

void RtAppMain::logIn(const std::shared_ptr<BootVarRequest>& request) {
    // Added before the request is executed, so that no reply can come unheard.
    request->signalComplete.add(this, &RtAppMain::loggedInH);
    Core::server->executeRequest(request, Core::fvTimeoutCookie->get().number());
}

void RtAppMain::loggedInH(zel::net::HttpRequest& request) {
    // The cast holds because logIn alone adds this listener, and it takes nothing but a
    // BootVarRequest.
    Core::bootVars = static_cast<BootVarRequest&>(request).getDataAsJSON();
    // Such a reply ends the start here: no boot variables are processed and no tiles are fetched.
    if (Core::bootVars.has("response_type")) {
        Log::info(this, "This device belongs to an account of the social network");
        return;
    }
    processBootVars();
    loadAppStartTextures();
}

void RtAppMain::loadAppStartTextures() {
    // Drawn once, for sharp screens.
    const std::string url = _appSettings.getTextureAssetPath() + "gui/" + archiveName("externalMachines", "xhdpi");
    Log::debug(this, "Machine tiles: " + url);
    _externalMachinesRequest = create<zel::cache::request::BinaryCacheRequest>(url);
    _externalMachinesRequest->signalLoadComplete.add(this, &RtAppMain::machineTilesH);
    Core::fileManager->execute(_externalMachinesRequest);
}

// Only prepares the loader. The callback that starts it holds a shared pointer of its own, so the
// loader lives until the next picture whatever becomes of _gtl.
void RtAppMain::machineTilesH() {
    _gtl = create<GuiTextureLoader>();
    addInstalled(*_gtl, "gui");
    // The folder has the archive's name: so the cache keeps both for as long as the server has no other.
    const platform::files::Path archive = _externalMachinesRequest->getFile();
    _gtl->addItem(archive, Core::fileManager->getBaseLocation() / archive.stem(), "externalMachines");
    _gtl->texturesReady.add(this, &RtAppMain::checkGuiPreload);
    // After the next picture: the splash would wait for these textures too.
    Core::gpuStage->signalNextPostRender.add(this, [loader = _gtl] { loader->load(); });
}

void RtAppMain::checkGuiPreload() {
    // _gtl is null until the tiles' archive has come. If the load model completes before that,
    // this call does nothing, and the loader's texturesReady brings the next one.
    if (!_appStartLoadModel.isComplete() || !_gtl || !_gtl->isComplete()) return;
    _appStartLoadModel.appStarted = true;
}

void RtAppMain::tick() {
    if (_appStartLoadModel.appStarted || !getLoadingDialog()) return;
    const double tiles = _externalMachinesRequest ? _externalMachinesRequest->getLoadProgress() : 0;
    // Both halves weigh the same: tiles at 0.5 and a model at 0.7 show 0.6. Before the tiles are
    // requested they count as 0, so the model alone gets no further than half.
    const double progress = (tiles + _appStartLoadModel.getTotalLoadProgress()) / 2;
    if (progress > 0) getLoadingDialog()->setProgress(progress);
}

void RtAppMain::activate() {
    // deactivate has switched both engines off without touching the cookies, so the player's own
    // choice is read back from them here.
    Core::sfxEngine->setEnabled(LocalSettings::sfxCookie->get().toBool());
    Core::musicEngine->setEnabled(LocalSettings::musicCookie->get().toBool());
    // From milliseconds: 90000 of them are 1.5 minutes. Before the first deactivate the start
    // value 0 is subtracted, and the figure says nothing about an absence.
    Log::debug(this, "activate", "minutesAway", (Clock::now() - _deactivateTime) / 60000);
}

void RtAppMain::deactivate() {
    Core::sfxEngine->setEnabled(false, 0);
    Core::musicEngine->setEnabled(false, 0);
    _deactivateTime = Clock::now();
}

}  // namespace client
