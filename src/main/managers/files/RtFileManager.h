#pragma once
#include <set>

#include "Vocabulary.h"
#include "main/managers/files/IFileManager.h"

namespace theme::settings {
struct ThemeSettings;
}

namespace client::managers::files {

// The file manager of phones, tablets and desktops. The cache lies on the device's shared storage, or in the
// application's own where there is none or it is full.
class RtFileManager : public Object, public IFileManager {
public:
    RtFileManager(const ThemeSettings& themeSettings, const MachinesModel& machines);
    ~RtFileManager() override;

    void init(const std::string& cookieDomain) override;
    void debug() const override;

    void execute(const std::shared_ptr<zel::cache::request::CacheRequest>& request) override;
    const Path& getBaseLocation() const override;
    Path getCacheFile(std::string_view url) const override;
    bool isMachineLoaded(const PlayableMachineThemeData& themeData) const override;
    void removeFile(const Path& file) override;
    void removeFolder(std::string_view folderName) override;
    void clearCookie(std::string_view url) override;
    void clear() override;

    bool checkFreeSpace(std::uint64_t spaceNeeded) override;
    bool checkCacheEngineForFreeSpace(std::uint64_t spaceNeeded, bool signal = false) override;
    bool usingApplicationStorageWithLowStorage() override;
    void makeFreeSpace(std::uint64_t spaceNeeded);

    void pauseTag(const std::string& tag) override;
    void unpauseTag(const std::string& tag) override;
    void cancelAll() override;
    void updateNetwork() override;

    void updateCache(Value serverCacheData) override;
    void setCacheCleared(bool cleared) { _cacheCleared = cleared; }  // false: the next list counts again

protected:
    virtual std::uint64_t freeSpace(const Path& folder) const;

private:
    class Engine;

    void openCache();
    Path chooseLocation();
    void clearLocation(const Path& folder);
    void migrateCookie(const std::string& cookieName) const;
    bool remove(const Path& path) const;
    void cleanMachine(const PlayableMachineThemeData& machine, bool extractedOnly);
    void loaderCompleteH(const zel::cache::loader::CacheLoader& loader);

    void registerShippedFiles(Value& serverCacheData);
    void registerShippedFile(const Path& file, const std::string& key, Value& serverCacheData);
    void findLocalisedFiles(const Value& serverCacheData);
    std::set<std::string> unchangedFiles(const Value& serverCacheData) const;
    bool isUpToDate(const Path& entry, const std::set<std::string>& unchanged) const;

    const MachinesModel& _machines;
    const Path _androidUserDirectory;                // on the shared storage; empty if there is none
    const Path _androidApplicationStorageDirectory;  // with the settings' backup
    const std::string _cookieName;
    std::unique_ptr<zel::data::CookieFileBackup> _cookie;
    std::shared_ptr<zel::cache::FileCacheEngine> _cacheEngine;
    std::shared_ptr<CookieGroup> _cacheCookie;               // the checksums of the last list
    std::shared_ptr<CookieGroup> _expireCookie;              // until when a file is kept that no list names
    std::map<std::string, std::string> _localisedURLLookup;  // a path without its language, and the path with it
    bool _cacheCleared = false;
    bool _usingApplicationStorageWithLowStorage = false;
};

}  // namespace client::managers::files
