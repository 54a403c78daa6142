/*
 * Keeps downloads in one cache folder, chosen by free space, and the settings' backup in the
 * application's storage. init has to run first: it picks the folder, makes the engine and opens
 * the cookie groups that later calls use. Requests pass through execute, which may swap in a
 * localised path, to the engine. The engine's signals come back to makeFreeSpace and
 * loaderCompleteH. Deletions by path go through remove, while clearLocation empties a whole folder
 * and may run before the settings are open.
 */
#include "main/managers/files/RtFileManager.h"

#include <cmath>
#include <filesystem>
#include <optional>

#include "devconfig/DevConfig.h"
#include "main/Core.h"
#include "main/app/RtAppMain.h"
#include "main/app/settings/AppSettings.h"
#include "platform/Clock.h"
#include "platform/files/Folders.h"
#include "theme/settings/ThemeSettings.h"
#include "zel/cache/FileCacheEngine.h"
#include "zel/cache/loader/CacheLoader.h"
#include "zel/cache/request/CacheRequest.h"
#include "zel/data/CookieFileBackup.h"
#include "zel/debug/DebugRegister.h"
#include "zel/debug/Debugger.h"
#include "zel/net/NetworkStatus.h"

namespace client::managers::files {

namespace disk = platform::files;
using devconfig::DevConfig;
using disk::Folders;
using zel::cache::FileCacheEngine;
using zel::data::CookieFileBackup;
using zel::net::NetworkStatus;

namespace {

// In bytes: 50 * 1024 * 1024. A folder with exactly this much free is still accepted.
constexpr std::uint64_t MIN_FREE_SPACE = 52'428'800;
// The same name is used in both storage places, and clearLocation skips it, so emptying a cache
// leaves the settings' backup alone.
constexpr const char* COOKIE_FOLDER = "cookie";

std::string spaceOf(const disk::Path& folder, std::uint64_t bytes) {
    return folder.string() + " (" + base::number::toText(static_cast<double>(bytes)) + ")";
}

bool hasGuiTextures() {
    // False while there is no app yet; clearLocation then removes the gui folder whole.
    return Core::app && Core::app->guiEmbedTexturesLoaded();
}

// The textures of the start and of its dialogs stay: the screen is drawn from them.
void clearGuiFolder(const disk::Path& folder) {
    for (const disk::Path& file : disk::list(folder)) {
        if (file.filename().string().starts_with("gui.tex")) disk::remove(file);
    }
}

}  // namespace

// Asks the manager how full the disk is.
class RtFileManager::Engine : public FileCacheEngine {
public:
    Engine(const Path& folder, const RtFileManager& manager) : FileCacheEngine(folder), _manager(manager) {}

private:
    // Leads back to the manager's virtual method, so a subclass that overrides freeSpace changes
    // both the choice of folder and the engine's own checks.
    std::uint64_t freeSpace() const override { return _manager.freeSpace(getBaseLocation()); }

    // The manager holds the engine and passes itself in, so whoever else shares the engine must
    // not use it after the manager is gone.
    const RtFileManager& _manager;
};

RtFileManager::RtFileManager(const ThemeSettings& themeSettings, const MachinesModel& machines)
    : _machines(machines),
      _androidUserDirectory(
          Folders::shared().empty() ? Path() : Folders::shared() / "Android" / "data" / themeSettings.packageName),
      _androidApplicationStorageDirectory(Folders::storage() / themeSettings.cacheStorageName),
      _cookieName(themeSettings.cookieName) {}

RtFileManager::~RtFileManager() {
    // Without a cookie init never got as far as publishing it, so there is nothing to take back.
    // Otherwise the global pointers are cleared before the members they point to are destroyed.
    if (!_cookie) return;
    zel::Host::fill(static_cast<zel::IFileManager*>(nullptr));
    Core::cookie = nullptr;
}

void RtFileManager::init(const std::string& cookieDomain) {
    const std::string cookieName = _cookieName + "_" + cookieDomain;
    if (!disk::exists(_androidApplicationStorageDirectory)) {
        Log::info(this, "Creating applicationStoragePath");
        disk::makeFolder(_androidApplicationStorageDirectory);
    }
    // Comes before the cookies, since the name of the checksum group below contains the chosen
    // folder.
    openCache();
    zel::Host::fill(this);

    // Has to precede the CookieFileBackup below: it may put a newer file into the very folder that
    // the backup is opened on.
    migrateCookie(cookieName);
    _cookie = std::make_unique<CookieFileBackup>(cookieName, _androidApplicationStorageDirectory / COOKIE_FOLDER);
    Core::cookie = _cookie.get();
    // One group for each cache folder: checksums noted for files on the shared storage say nothing
    // about those in the application's folder.
    _cacheCookie = _cookie->getGroup("cache_" + getBaseLocation().string());
    _expireCookie = _cookie->getGroup("cache_expiretime");

    // The listener reports later changes only, so the engine gets its first download sources here.
    updateNetwork();
    NetworkStatus::addNetworkChangeListener(this, &RtFileManager::updateNetwork);
}

void RtFileManager::openCache() {
    const Path location = chooseLocation();
    // The same folder keeps its engine, with whatever that is doing and the signals connected to
    // it.
    if (_cacheEngine && _cacheEngine->getBaseLocation() == location) return;
    _cacheEngine = create<Engine>(location, *this);
    _cacheEngine->signalLowSpace.add(this, &RtFileManager::makeFreeSpace);
    _cacheEngine->signalLoaderComplete.add(this, &RtFileManager::loaderCompleteH);
    Log::debug(this, "Cache: " + spaceOf(location, freeSpace(location)));
}

bool RtFileManager::usingApplicationStorageWithLowStorage() {
    // Only a shortage found earlier is looked at again. openCache resets the flag through
    // chooseLocation and may bring in a new engine for another folder, which then needs the
    // checksum group of that folder and its download sources. The value returned is the fresh one.
    if (_usingApplicationStorageWithLowStorage) {
        openCache();
        _cacheCookie = _cookie->getGroup("cache_" + getBaseLocation().string());
        updateNetwork();
    }
    return _usingApplicationStorageWithLowStorage;
}

platform::files::Path RtFileManager::chooseLocation() {
    _usingApplicationStorageWithLowStorage = false;
    // Each folder gets a second chance after it was emptied.
    for (const Path& folder : {_androidUserDirectory, _androidUserDirectory, _androidApplicationStorageDirectory,
                               _androidApplicationStorageDirectory}) {
        // There is no shared storage, so both of its turns are skipped.
        if (folder.empty()) continue;
        if (!disk::makeFolder(folder)) {
            Log::error(this, "Write Failed: " + folder.string());
            continue;
        }
        const std::uint64_t space = freeSpace(folder);
        Log::debug(this, "Free space: " + spaceOf(folder, space));
        if (space >= MIN_FREE_SPACE) {
            Log::debug(this, "Cache location: " + folder.string());
            return folder;
        }
        Log::debug(this, "Not enough free space: " + spaceOf(folder, space));
        // The next turn measures again. With 40,000,000 bytes free the shared folder is emptied;
        // if that leaves 60,000,000, its second turn returns it. If not, it is emptied once more
        // and the application's folder has its two turns.
        clearLocation(folder);
    }
    // All turns failed. A folder is returned all the same, so that the engine can be made, and the
    // flag tells callers that room is short.
    _usingApplicationStorageWithLowStorage = true;
    Log::debug(this, "usingApplicationStorageWithLowStorage!!");
    Log::debug(this, "Free space: " +
                         spaceOf(_androidApplicationStorageDirectory, freeSpace(_androidApplicationStorageDirectory)));
    return _androidApplicationStorageDirectory;
}

// The settings' backup may stand where an older version left it. The newest one is moved home.
void RtFileManager::migrateCookie(const std::string& cookieName) const {
    if (_androidUserDirectory.empty()) return;
    const Path outside = _androidUserDirectory / COOKIE_FOLDER;
    const Path home = _androidApplicationStorageDirectory / COOKIE_FOLDER;
    std::optional<Path> newest;
    std::filesystem::file_time_type newestTime;
    for (const Path& folder : {outside, home}) {
        Log::debug(this, std::string("atttmptedCookieStoragePath ") +
                             (disk::exists(folder) ? "exists " : "does not exist or is not writable ") +
                             folder.string());
        const auto file = CookieFileBackup::getCookieFile(cookieName, folder);
        if (!file) continue;
        // On an error last_write_time gives the earliest time there is, so a file whose time can't
        // be read loses to one with a real time.
        std::error_code ignored;
        const auto time = std::filesystem::last_write_time(*file, ignored);
        // The file clock may count from another start than the epoch, so the log line takes the
        // file's age and subtracts it from the present.
        const Milliseconds age = std::filesystem::file_time_type::clock::now() - time;
        Log::debug(this, file->string() + " modificationtime :", std::floor((platform::Clock::epoch() - age).count()));
        // The home folder comes second and wins a tie, so a backup of the same age is not copied
        // over it.
        if (newest && time < newestTime) continue;
        newest = file;
        newestTime = time;
    }
    if (newest) Log::debug(this, "mostRecentlyModifiedCookieFile  " + newest->string());
    if (!disk::exists(outside)) return;
    if (newest && newest->parent_path() == outside) {
        const Path target = home / newest->filename();
        Log::debug(this, "moving cookie from " + newest->string(), " to " + target.string());
        // Between two volumes only a copy works.
        if (!disk::makeFolder(home) || !disk::copy(*newest, target)) return;
    }
    // Reached when the newest backup is at home, by copy or from the start, or when none was
    // found. A failed copy has returned above, which keeps the only newest file.
    Log::debug(this, "deleting old cookie folder " + outside.string());
    disk::remove(outside);
}

std::uint64_t RtFileManager::freeSpace(const Path& folder) const {
    return disk::freeSpace(folder);
}

void RtFileManager::debug() const {
    Log::debug(this, "available space ", freeSpace(getBaseLocation()));
    for (const Path& file : disk::listAll(getBaseLocation())) {
        Log::debug(this, "size : ", disk::size(file).value_or(0), " , " + file.string());
    }
}

void RtFileManager::execute(const std::shared_ptr<zel::cache::request::CacheRequest>& request) {
    const std::string& url = request->getUrl();
    std::string root;
    // The root is the part of the address before the path that the server's list uses as a key. It
    // stays empty for addresses of neither source, and those go to the engine unchanged.
    if (!Core::cdnAssetPath.empty() && url.find(Core::cdnAssetPath) != std::string::npos) {
        root = Core::getAssetUrl("");
    } else if (const std::string& local = DevConfig::localGenericCDNForIDE;
               !local.empty() && url.find(local) != std::string::npos) {
        root = local + (DevConfig::diableMachineVersion ? "" : Core::settings->version + "/");
    }
    // The tests above look anywhere in the address; only one that begins with the root can be cut
    // at its length. With the rest "machines/a/x.res" the lookup may give
    // "machines/a/locale/de/x.res", which is set behind the same root.
    if (!root.empty() && url.starts_with(root)) {
        const auto localised = _localisedURLLookup.find(url.substr(root.size()));
        if (localised != _localisedURLLookup.end()) request->setUrl(root + localised->second);
    }
    _cacheEngine->execute(request);
}

const platform::files::Path& RtFileManager::getBaseLocation() const {
    return _cacheEngine->getBaseLocation();
}

platform::files::Path RtFileManager::getCacheFile(std::string_view url) const {
    return _cacheEngine->getCacheFile(url);
}

// Whatever path is asked for: nothing outside the cache goes, nor what others keep in its folder.
bool RtFileManager::remove(const Path& path) const {
    // Both paths are normalised first, so that ".." can't hide where the path leads. The first
    // part of the relative path is the entry directly in the cache folder, and a reserved one
    // protects all that lies below it. The target is tested before that part is read.
    const Path relative = path.lexically_normal().lexically_relative(getBaseLocation().lexically_normal());
    const auto target = disk::below(getBaseLocation(), relative.string());
    return target && !FileCacheEngine::isReserved(relative.begin()->string()) && disk::remove(*target);
}

void RtFileManager::removeFile(const Path& file) {
    if (!remove(file)) Log::error(this, "Error deleting file", "file", file.string());
}

void RtFileManager::removeFolder(std::string_view folderName) {
    const Path folder = _cacheEngine->getCacheFolder(folderName);
    if (!remove(folder)) Log::error(this, "Error deleting directory", "folder", folder.string());
    // The package lies beside the folder: for "a" these are "a" and "a.res". It is tried even if
    // the folder could not be deleted.
    removeFile(folder.string() + ".res");
}

void RtFileManager::clearCookie(std::string_view url) {
    _expireCookie->getData(url)->clear();
}

void RtFileManager::clear() {
    Log::debug(this, "clear _usingApplicationStorageWithLowStorage set to : ", _usingApplicationStorageWithLowStorage);
    // The cache is then in the application's folder. Emptying the shared one too may let the next
    // look at the space choose it again.
    if (_usingApplicationStorageWithLowStorage) {
        Log::debug(this, "potential local storage");
        Log::debug(this, "checking sd card to clear");
        if (disk::exists(_androidUserDirectory)) {
            Log::debug(this, "sd card path found");
            clearLocation(_androidUserDirectory);
        }
    }
    clearLocation(getBaseLocation());
}

void RtFileManager::clearLocation(const Path& folder) {
    if (!disk::exists(folder)) {
        Log::debug(this, "exiting baseLoc does not exist : " + folder.string());
        return;
    }
    Log::debug(this, "start clear..." + folder.string());
    for (const Path& entry : disk::list(folder)) {
        const Path name = entry.filename();
        if (name == "logs" || name == COOKIE_FOLDER) continue;
        // Textures in use by the interface are spared, so this folder is thinned out and not
        // removed.
        if (name == "gui" && hasGuiTextures()) {
            clearGuiFolder(entry);
        } else {
            disk::remove(entry);
        }
    }
    // Still null when init chooses the folder for the first time. Later the expiry times go along
    // with the files they belong to.
    if (_expireCookie) {
        _expireCookie->clear();
        _expireCookie->flush();
    }
    Log::debug(this, "space avaialable after clear ", freeSpace(folder));
}

bool RtFileManager::checkFreeSpace(std::uint64_t spaceNeeded) {
    return _cacheEngine->checkFreeSpace(spaceNeeded);
}

bool RtFileManager::checkCacheEngineForFreeSpace(std::uint64_t spaceNeeded, bool signal) {
    return _cacheEngine->checkFreeSpace(spaceNeeded, signal);
}

void RtFileManager::pauseTag(const std::string& tag) {
    _cacheEngine->pauseTag(tag);
}

void RtFileManager::unpauseTag(const std::string& tag) {
    _cacheEngine->unpauseTag(tag);
}

void RtFileManager::cancelAll() {
    _cacheEngine->cancel(true);
}

void RtFileManager::updateNetwork() {
    const std::string forced = zel::debug::Debugger::instance().getRegister("network_source")->get().text();
    // A value forced in the debugger wins over the real network. If it is neither "wifi" nor
    // "mobile", only local sources are left.
    const std::string network = !forced.empty()                                  ? forced
                                : NetworkStatus::checkInterfacesActive({"wifi"}) ? "wifi"
                                                                                 : "mobile";
    unsigned sources = NetworkStatus::LOCAL;
    if (network == "wifi") sources |= NetworkStatus::WIFI;
    if (network == "mobile") sources |= NetworkStatus::MOBILE;
    _cacheEngine->setDownloadSource(sources);
}

void RtFileManager::loaderCompleteH(const zel::cache::loader::CacheLoader& loader) {
    // Zero means that the loader asks for no minimum time, so no entry is written.
    if (loader.getMinExpireTime() == 0s) return;
    // Stored as an end in milliseconds since the epoch, which isUpToDate compares with the clock:
    // at 1,000,000 ms a time of 60 s gives 1,060,000.
    const Milliseconds end = platform::Clock::epoch() + loader.getMinExpireTime();
    _expireCookie->getData(loader.getLocalUrl())->set(end.count());
}

}  // namespace client::managers::files
