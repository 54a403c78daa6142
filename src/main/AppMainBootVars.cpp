// What the start-up configuration changes in the program, in the order in which the parts rely on each other.
#include "main/AppMain.h"
#include "main/Core.h"
#include "main/common/bootvars/BootvarsEvent.h"
#include "main/common/bootvars/BootvarsModel.h"
#include "main/common/time/TimeManager.h"
#include "main/managers/files/IFileManager.h"
#include "main/net/ServerManager.h"
#include "zel/cache/request/TranslationCacheRequest.h"
#include "zel/debug/IStorageDebugger.h"
#include "zel/rigwork/extensions/logging/KestruneLogFilterer.h"

namespace client {

using common::bootvars::BootvarsEvent;
using zel::cache::request::TranslationCacheRequest;

namespace {

constexpr const char* TRANSLATIONS = "unkownn_server_remote/trans.mob.xml";  // the name by which the cache keeps them

void setLogs(const Value& vars) {
    auto& filter = Core::injector->getInstance<zel::rigwork::extensions::logging::KestruneLogFilterer>();
    if (vars["enableLogFiltering"].looselyEquals(false)) filter.disableFiltering();
    filter.appendToWhiteList(vars["logWhitelist"]);
    filter.appendToBlackList(vars["logBlacklist"]);
    Core::storageDebugger->setVars(vars);
}

void setClock(double serverSeconds) {
    Core::timeManager->updateTimeFromServer(serverSeconds * 1000);
    Core::initTime(serverSeconds);
}

// Keeps the account for the next start. A reply that names none must not cost the player the one that is kept.
void keepAccount(const Value& vars) {
    const std::string uid = vars["uid"].text();
    const std::string ssig = vars["ssig"].text();
    if (uid.empty() || ssig.empty()) {
        Log::error(typeid(AppMain), "No account in bootvars");
        return;
    }
    Core::uid = uid;
    Core::server->setSsig(ssig);
    CookieGroup& account = Core::localMode ? *Core::localCookie : *Core::fbCookie;
    account.getData("uid")->set(uid);
    account.getData("ssig")->set(ssig);
    if (Core::localMode) {
        Core::server->setUid(uid);
    } else {
        account.getData("appId")->set(Core::fbAppId());
        Core::localCookie->clear();
    }
    Log::debug(typeid(AppMain), "uid " + uid + " derived from bootvars");
}

// The drawings of the hostess come in the size that fits the screen.
std::string getZinniaSize() {
    if (Core::screenPixelHeight < 630) return "large";
    return Core::screenPixelHeight < 1000 ? "xl" : "xxl";
}

}  // namespace

void AppMain::processBootVars() {
    const Value vars = Core::bootVars;
    Core::cdnAssetPath = vars["cdnAssetPath"].text(Core::cdnAssetPath);
    Core::injector->getInstance<common::bootvars::BootvarsModel>().setVars(vars);
    setLogs(vars);

    Core::naid = vars["naid"].text();
    Core::geoIpCountryCode = vars["geoip_cc"].text();
    setClock(vars["time"].number());
    Core::isAdmin = vars["globatriumvanex80617"].looselyEquals(1);
    Core::isFbLoginEnabled = !vars["fbLoginEnabled"].looselyEquals("0");
    if (!Core::isFbLoginEnabled) Core::allowLocal = true;
    keepAccount(vars);
    Core::server->setFid(vars["fid"].text());

    processBootvarsSignal.dispatch(vars);
    Core::eventBus->dispatchEvent(BootvarsEvent(BootvarsEvent::PRE_PROCESS, vars));
    Core::eventBus->dispatchEvent(BootvarsEvent(BootvarsEvent::PROCESS, vars));
    updateFiles(vars);
}

void AppMain::updateFiles(const Value& vars) {
    Value checksums = vars["boot_checksums"];
    const std::string hostess = vars["zinnia"].text() + "_" + getZinniaSize() + ".vcp";
    checksums.set(hostess, hostess);  // so that it stays in the cache
    checksums.set(TRANSLATIONS, vars["xlf_checksum"]);
    Core::fileManager->updateCache(checksums);

    _translations_text_req = create<TranslationCacheRequest>(vars["xlf_path"].text());
    _translations_text_req->signalLoadComplete.add(this, &AppMain::parseTranslation);
    Core::fileManager->execute(_translations_text_req);
}

void AppMain::parseTranslation() {
    Core::localString->appendXml(_translations_text_req->getXml());
}

}  // namespace client
