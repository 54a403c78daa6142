// What stays in the cache when the server has told its files and their checksums.

#include <cmath>

#include "base/Number.h"
#include "devconfig/DevConfig.h"
#include "main/Core.h"
#include "main/managers/files/RtFileManager.h"
#include "platform/Clock.h"
#include "platform/files/Folders.h"
#include "zel/cache/FileCacheEngine.h"
#include "zel/convert/TimeConvert.h"

namespace client::managers::files {

namespace disk = platform::files;

namespace {

// Appended to the full file name, so the checksum of "a.res" is in "a.res.md5".
constexpr const char* CHECKSUM_SUFFIX = ".md5";
constexpr std::string_view LOCALE = "/locale/";

bool contains(std::string_view text, std::string_view part) {
    return text.find(part) != std::string_view::npos;
}

bool isKept(std::string_view key) {
    constexpr std::array EXTENSIONS = {".res", ".lobbysfx", ".xml", ".png", ".vcp", ".ztex"};
    return std::ranges::any_of(EXTENSIONS, [&](const char* extension) { return contains(key, extension); });
}

}  // namespace

void RtFileManager::updateCache(Value serverCacheData) {
    if (_cacheCleared || !serverCacheData.isObject()) return;
    // Later lists of the run are ignored until setCacheCleared(false).
    _cacheCleared = true;
    // Runs before the comparison, because it may replace checksums in the list by those of the
    // shipped files.
    registerShippedFiles(serverCacheData);
    findLocalisedFiles(serverCacheData);

    // Has to be read before the loop at the end overwrites the stored checksums; after that every
    // listed file would look unchanged.
    const std::set<std::string> unchanged = unchangedFiles(serverCacheData);
    std::set<std::string> stuck;
    for (const Path& entry : disk::list(getBaseLocation())) {
        if (isUpToDate(entry, unchanged)) continue;
        if (!disk::remove(entry)) {
            Log::error(this, "Error deleting file", "file", entry.string());
            // Noted without extension, as the list's keys are compared below. If "a.res" can't be
            // deleted, the key "machines/a.res" gets null in place of its checksum, and the next
            // start tries to delete the file again.
            stuck.insert(entry.stem().string());
        }
        // A later file of the same name must not inherit this one's expiry time.
        _expireCookie->getData(disk::toUrl(entry), false)->clear();
    }
    for (const auto& [key, checksum] : serverCacheData.members()) {
        // With the new checksum stored, an old file that stayed would pass for new at the next start.
        _cacheCookie->getData(key, false)->set(stuck.contains(Path(key).stem().string()) ? Value(nullptr) : checksum);
    }
    _cacheCookie->flush();
}

void RtFileManager::registerShippedFiles(Value& serverCacheData) {
    // Starts afresh, so that a shipped file which no longer matches the list is not used in place
    // of a download.
    _cacheEngine->unregisterAllLocalFiles();
    for (const std::string folder : {"machines", "genericBuilder"}) {
        for (const Path& entry : disk::list(disk::Folders::application() / folder)) {
            const std::string key = folder + "/" + entry.filename().string();
            if (!disk::isFolder(entry)) {
                registerShippedFile(entry, key, serverCacheData);
                continue;
            }
            // Keys follow the folders: "machines/a.res" for a file directly inside,
            // "machines/a/b.res" for one in a subfolder.
            for (const Path& file : disk::list(entry)) {
                registerShippedFile(file, key + "/" + file.filename().string(), serverCacheData);
            }
        }
    }
}

void RtFileManager::registerShippedFile(const Path& file, const std::string& key, Value& serverCacheData) {
    if (contains(file.filename().string(), CHECKSUM_SUFFIX)) return;
    const auto checksum = disk::read(file.string() + CHECKSUM_SUFFIX);
    // A shipped file without a checksum beside it can't be compared, so it is not registered.
    if (!checksum) return;
    Log::debug(this, "Local file found: " + file.filename().string(), " local: " + *checksum,
               " remote: " + serverCacheData[key].text());
    if (devconfig::DevConfig::forceEmbdedFiles) serverCacheData.set(key, *checksum);
    // Only an exact match lets the shipped file stand for the server's. When embedded files are
    // forced, the line above has just made the two equal.
    if (serverCacheData[key].text() == *checksum) _cacheEngine->registerLocalFile(key, file);
}

void RtFileManager::findLocalisedFiles(const Value& serverCacheData) {
    _localisedURLLookup.clear();
    const std::string own = std::string(LOCALE) + Core::systemLanguageCode + "/";
    for (const auto& [key, checksum] : serverCacheData.members()) {
        const std::size_t at = key.rfind(LOCALE);
        if (at == std::string::npos || at == 0) continue;
        // The language folder is cut out to form the lookup key: "machines/a/locale/de/x.res"
        // becomes "machines/a/x.res". execute finds the full path under it.
        std::string& localised = _localisedURLLookup[key.substr(0, at) + key.substr(key.rfind('/'))];
        // Of several languages the player's own wins.
        if (localised.empty() || contains(key, own)) localised = key;
    }
}

std::set<std::string> RtFileManager::unchangedFiles(const Value& serverCacheData) const {
    std::set<std::string> names;
    const Value& stored = _cacheCookie->getRawData();
    for (const auto& [key, checksum] : serverCacheData.members()) {
        // Both the stored and the new checksum must exist and agree. What is kept is the bare
        // name: "machines/a.res" gives "a", which also covers the folder unpacked from it.
        if (isKept(key) && stored.has(key) && stored[key] == checksum) names.insert(Path(key).stem().string());
    }
    Log::debug(this, "Safe List: ", Value::list({names.begin(), names.end()}));
    return names;
}

bool RtFileManager::isUpToDate(const Path& entry, const std::set<std::string>& unchanged) const {
    const std::string name = entry.filename().string();
    const bool isPartial = contains(name, ".part");
    // Its pictures came out damaged once.
    const bool isNeverKept = contains(name, "vodivivavoziz_symbols.png");
    // A name without a dot is taken whole, so the folder "a" and the package "a.res" are both
    // looked up as "a". Partial downloads fail here even if their file is unchanged.
    if (unchanged.contains(name.substr(0, name.rfind('.'))) && !isPartial && !isNeverKept) return true;
    if (zel::cache::FileCacheEngine::isReserved(name)) return true;

    const Value expires = _expireCookie->getData(disk::toUrl(entry), false)->get();
    // A file that no checksum vouches for stays only by its expiry time. Symbol pictures and XML
    // files don't get even that.
    if (expires.isMissing() || contains(name, "_symbols.png") || contains(name, ".xml")) return false;
    const Seconds left = Milliseconds(expires.number()) - platform::Clock::epoch();
    // Whole days for the log, with the rest as a time: 90,000 s left are 1 day and 3,600 s.
    const double days = std::trunc(left / 24h);
    Log::debug(this, name, " Expires: ",
               base::number::toText(days) + "d " + zel::convert::TimeConvert::formatTime((left - days * 24h).count()));
    return left > 0s;
}

}  // namespace client::managers::files
