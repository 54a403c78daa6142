// What the start-up configuration changes in the program, in the order in which the parts rely on each other.
#include "backup/BackupManager.h"
#include "base/Random.h"
#include "debug/DebugSetup.h"
#include "main/Core.h"
#include "main/analytics/AnalyticsManager.h"
#include "main/app/AppMain.h"
#include "main/app/GuestAccount.h"
#include "main/app/Login.h"
#include "main/app/events/AppEvent.h"
#include "main/app/settings/AppSettings.h"
#include "main/app/settings/LocalSettings.h"
#include "main/app/settings/Timeouts.h"
#include "main/common/bootvars/BootvarsEvent.h"
#include "main/common/bootvars/BootvarsModel.h"
#include "main/common/bootvars/Spoof.h"
#include "main/common/time/TimeManager.h"
#include "main/data/UserManager.h"
#include "main/externalnews/ExternalNewsEvent.h"
#include "main/externalnews/ExternalNewsModel.h"
#include "main/managers/files/IFileManager.h"
#include "main/net/LogRequest.h"
#include "main/net/ServerManager.h"
#include "main/ui/AssetGenerator.h"
#include "main/ui/FontCore.h"
#include "main/ui/dialogs/SystemDialogs.h"
#include "main/ui/dialogs/update/UpdateDialog.h"
#include "zel/cache/request/TranslationCacheRequest.h"
#include "zel/data/Cookie.h"
#include "zel/debug/IStorageDebugger.h"
#include "zel/rigwork/extensions/logging/KestruneLogFilterer.h"

namespace client::app {

using common::bootvars::BootvarsEvent;
using events::AppEvent;
using externalnews::ExternalNewsEvent;
using zel::cache::request::TranslationCacheRequest;

namespace {

constexpr const char* TRANSLATIONS = "unkownn_server_remote/trans.mob.xml";  // the name by which the cache keeps them

void setLogs(const Value& vars) {
    auto& filter = Core::injector->getInstance<zel::rigwork::extensions::logging::KestruneLogFilterer>();
    // Filtering goes off only when the value loosely equals false; the two lists are appended
    // either way.
    if (vars["enableLogFiltering"].looselyEquals(false)) filter.disableFiltering();
    filter.appendToWhiteList(vars["logWhitelist"]);
    filter.appendToBlackList(vars["logBlacklist"]);
    Core::storageDebugger->setVars(vars);
}

void setClock(Seconds serverTime) {
    Core::timeManager->updateTimeFromServer(serverTime);
    Core::initTime(serverTime);
}

void setUser(const Value& vars) {
    // Set first, because logIn() here and keepAccount() later take the player's id from Core::uid.
    Core::uid = vars["uid"].text();
    Core::userManager->logIn(Core::uid);
    Core::naid = vars["naid"].text();
    Core::geoIpCountryCode = vars["geoip_cc"].text();
}

// The report that the server asks for, or else the one that the last session could not send.
void sendDueReport(const Value& vars) {
    using settings::LocalSettings;
    // The server's request wins: the report kept in the cookies is then left alone, with its flag
    // unchanged, for a later start.
    if (vars["sendlog"].looselyEquals("1")) {
        const char* const reason = "Trigger Boot Vars";
        Core::server->executeRequest(
            net::LogRequest::report(reason, Value::object({{"count", "0"}, {"silent", "1"}, {"bugDesc", reason}})));
    } else if (LocalSettings::autoLogCookie->get().looselyEquals("1")) {
        // Cleared before the request goes out, so a report that fails is not tried again at each
        // start.
        LocalSettings::autoLogCookie->set("0");
        const Value fields = Value::object({{"repSrc", "autoreport"},
                                            {"bugDesc", LocalSettings::autoLogbugDescCookie->get()},
                                            {"email", LocalSettings::emailCookie->get()}});
        Core::server->executeRequest(net::LogRequest::report("Auto Report from cookie on App Start", fields));
    }
}

void tryToSendDueReport(const Value& vars) {
    try {
        // A base::Error from building or sending the report is logged and the start goes on; other
        // exceptions pass through.
        sendDueReport(vars);
    } catch (const base::Error& error) {
        Log::error(typeid(AppMain),
                   "Error #" + std::to_string(error.id()) + " while attempting to send autoreport on app start");
    }
}

// Keeps the account for the next start. A reply without its key must not cost the player the one that is kept.
void keepAccount(const Value& vars) {
    const std::string& uid = Core::uid;
    const std::string ssig = vars["ssig"].text();
    // Returns before anything is written, so the stored account and the server's ssig stay as they
    // are.
    if (ssig.empty()) return Log::error(typeid(AppMain), "No account in bootvars");
    // Tested before the account is written below: an empty Facebook cookie means that no account
    // is kept there yet, and once it is filled, later logins do not log the connection again.
    if (!Core::localMode && Core::fbCookie->isEmpty()) {
        Core::analyticsManager->logEvent("fb_connect", Value::object({{"fb_id", vars["id"]}}));
    }
    Core::server->setSsig(ssig);
    CookieGroup& account = Core::localMode ? *Core::localCookie : *Core::fbCookie;
    // Compared before the two set() calls, which would otherwise make both sides equal. It decides
    // whether the commit at the end is needed.
    const bool isKept = account.getData("uid")->get() == uid && account.getData("ssig")->get() == ssig;
    account.getData("uid")->set(uid);
    account.getData("ssig")->set(ssig);
    if (Core::localMode) {
        Core::server->setUid(uid);
        Log::debug(typeid(AppMain), "uid " + uid + " derived from bootvars");
        Core::backupManager->setUser(uid, ssig);
    } else {
        account.getData("appId")->set(Core::fbAppId());
        // Runs before the local cookie is cleared, while a guest's account can still be read from
        // it.
        if (vars["guestStays"].flag()) GuestAccount::keep();
        Core::localCookie->clear();
    }
    if (!isKept) Core::cookie->commit();  // which waits for the disk
}

// The drawings of the hostess come in the size that fits the screen.
struct ZinniaSize {
    const char* suffix;
    double scaleFactor;
};

// The bounds are exclusive: a height of 629 takes "_large.vcp", 630 and 999 take "_xl.vcp", and
// 1000 takes "_xxl.vcp". The scale factor falls as the height grows.
ZinniaSize getZinniaSize() {
    if (Core::screenPixelHeight < 630) return {"_large.vcp", 0.7163};
    if (Core::screenPixelHeight < 1000) return {"_xl.vcp", 0.5102};
    return {"_xxl.vcp", 0.3223};
}

std::shared_ptr<ui::AssetGenerator> loadHostess(const std::string& name) {
    const ZinniaSize size = getZinniaSize();
    const std::string url = Core::getAssetUrl("externalassets/graphics/zinnias/" + name + size.suffix);
    return create<ui::AssetGenerator>(url, size.scaleFactor);
}

// Not a number where there is no such part.
double versionPart(std::string_view version, std::size_t index) {
    const std::vector<std::string> parts = base::text::split(version, ".");
    return base::number::parseInt(index < parts.size() ? parts[index] : "", 10);
}

}  // namespace

// Runs as a fixed chain: log filter, player, clock, account, then the listeners, the files and the
// version check. Each signal fires when the data it promises is in place, so moving one changes
// what its listeners can rely on.
void AppMain::processBootVars() {
    const Value vars = Core::bootVars;
    // Keeps the present path when the configuration names none.
    Core::cdnAssetPath = vars["cdnAssetPath"].text(Core::cdnAssetPath);
    Core::injector->getInstance<common::bootvars::BootvarsModel>().setVars(vars);
    setLogs(vars);

    beforeProcessBootvarsSignal.dispatch(vars);
    setUser(vars);
    setClock(Seconds(vars["time"].number()));
    signalGotServerTime.dispatch();
    Core::isAdmin = vars["globatriumvanex80617"].looselyEquals(1);
    if (Core::isAdmin) {
        ::debug::DebugSetup::initAdminMode();
        applyVersionText();
    }
    Core::isFbLoginEnabled = !vars["fbLoginEnabled"].looselyEquals("0");
    // Turning Facebook login off opens the local one, so that a way in remains.
    if (!Core::isFbLoginEnabled) Core::allowLocal = true;
    keepAccount(vars);
    Core::server->setFid(vars["fid"].text());
    tryToSendDueReport(vars);  // now the server can tell whose it is
    Core::userData->getTeamData().parseData(vars, *Core::userManager);

    processBootvarsSignal.dispatch(vars);
    Spoof::overrideBootVars(vars);
    // wireAttribution() hangs a command on PRE_PROCESS and wireAnalytics() one on PROCESS, so
    // attribution is handled first.
    Core::eventBus->dispatchEvent(BootvarsEvent(BootvarsEvent::PRE_PROCESS, vars));
    Core::eventBus->dispatchEvent(BootvarsEvent(BootvarsEvent::PROCESS, vars));
    updateFiles(vars);
    if (!Core::injector->getInstance<externalnews::ExternalNewsModel>().holdsStart()) return runVersionCheck();
    // Listening starts before the dialog is asked for, so that one which closes within the
    // dispatch still leads on to the version check.
    Core::eventBus->addOnce(ExternalNewsEvent::EXTERNAL_NEWS_DIALOG_CLOSED, _login.get(),
                            [this] { runVersionCheck(); });
    Core::eventBus->dispatchEvent(ExternalNewsEvent(ExternalNewsEvent::SHOW_EXTERNAL_NEWS_DIALOG));
}

void AppMain::updateFiles(const Value& vars) {
    const std::string zinnia = Core::fakeExternalZinnia.empty() ? vars["zinnia"].text() : Core::fakeExternalZinnia;
    // The same name that loadHostess() builds, so the cache entry and the file agree.
    const std::string hostess = zinnia + getZinniaSize().suffix;
    const bool hasOwnTexts = !Core::fakeLangPath.empty();
    Value checksums = vars["boot_checksums"];
    checksums.set(hostess, hostess);  // so that it stays in the cache
    // With overriding texts, a random number takes the place of the configured checksum, which
    // belongs to the texts at xlf_path.
    checksums.set(TRANSLATIONS, hasOwnTexts ? Value(base::random()) : vars["xlf_checksum"]);
    FontCore::init(hasOwnTexts ? Core::overrideLocale : vars["locale"].text());
    Core::fileManager->updateCache(checksums);
    _forLogin.hold(Core::zinniaGenerator, loadHostess(zinnia));
    _forLogin.hold(Core::zinniaGeneratorDefault, loadHostess(vars["zinnia_default"].text()));

    _login->translations = create<TranslationCacheRequest>(hasOwnTexts ? Core::fakeLangPath : vars["xlf_path"].text());
    // Connected before execute(), so that a request which finishes at once still gets its texts
    // appended.
    _login->translations->signalLoadComplete.add(
        _login.get(), [this] { Core::localString->appendXml(_login->translations->getXml()); });
    Core::fileManager->execute(_login->translations);
}

// Compares three parts as numbers, and the first difference decides: "1.10.0" is greater than
// "1.9.5", as 10 > 9. A missing part is not a number, which differs from everything and is greater
// than nothing, so "1.2.1" against "1.2" gives false, and so does the reverse. A fourth part is
// ignored.
bool AppMain::isVersionGreater(std::string_view versionA, std::string_view versionB) {
    constexpr std::size_t PARTS = 3;
    for (std::size_t i = 0; i < PARTS; ++i) {
        const double a = versionPart(versionA, i);
        const double b = versionPart(versionB, i);
        if (a != b) return a > b;
    }
    return false;
}

void AppMain::runVersionCheck() {
    const Value vars = Core::bootVars;
    // Take 1.9.3 as installed and 2.0.0 as latest: an update is offered. With a minimum of 1.8.0
    // the installed version still suffices and hasOptionalVersion becomes true; with a minimum of
    // 1.9.5 it becomes false.
    Core::hasLatestVersion = !isVersionGreater(vars["latestVersion"].text(), Core::settings->version);
    if (Core::hasLatestVersion) {
        postUpdateCheck();
    } else {
        Core::hasOptionalVersion = !isVersionGreater(vars["minVersion"].text(), Core::settings->version);
        const auto update = Dialog::openUpdate(Core::hasOptionalVersion, vars["changelog"].text());
        // The start goes on to postUpdateCheck() when the dialog closes, whereas the steps below
        // run at once, without waiting for it.
        update->signalPostClose.add(_login.get(), [this] { postUpdateCheck(); });
    }
    settings::Timeouts::store(vars);
    signalGotBootVars.dispatch();
    // Core::hasLatestVersion is settled by now, so listeners can read it.
    afterProcessBootvarsSignal.dispatch(vars);
    Core::eventBus->dispatchEvent(BootvarsEvent(BootvarsEvent::POST_BOOTVARS_INIT, vars));
    Core::fixMenu();
    loadAppStartTextures();
    // Last: it plays a frame, in which anything may happen.
    Core::eventBus->dispatchEvent(AppEvent(AppEvent::STAGE_RESIZED));
}

}  // namespace client::app
