#pragma once
#include "Vocabulary.h"
#include "platform/files/Files.h"
#include "zel/Host.h"

namespace client::managers::files {

// The owner of the game's files on the device: every download goes through it into the cache folder, and stays there
// until the server names another version.
class IFileManager : public zel::IFileManager {
public:
    using Path = platform::files::Path;

    // Chooses the cache folder and opens the settings store. Players of another `cookieDomain` have settings of their
    // own.
    virtual void init(const std::string& cookieDomain) = 0;
    virtual void debug() const = 0;  // logs what lies in the cache

    virtual const Path& getBaseLocation() const = 0;  // the cache folder; logs and settings may stand in it too
    virtual Path getCacheFile(std::string_view url) const = 0;
    virtual bool isMachineLoaded(const PlayableMachineThemeData& themeData) const = 0;  // its package is here
    virtual void removeFolder(std::string_view folderName) = 0;  // what was unpacked, with its package
    virtual void clear() = 0;

    virtual bool checkFreeSpace(std::uint64_t spaceNeeded) = 0;  // never makes room
    // Neither place for the cache has enough room. Looks again each time: the player is asked to make some.
    virtual bool usingApplicationStorageWithLowStorage() = 0;

    // Holds the downloads whose requests all carry the tag, and lets them go.
    virtual void pauseTag(const std::string& tag) = 0;
    virtual void unpauseTag(const std::string& tag) = 0;
    virtual void cancelAll() = 0;
    virtual void updateNetwork() = 0;  // the device's network, or the debugger's wish, has changed

    // Drops what is out of date by the server's list of paths and checksums. Only the first list of a run counts.
    virtual void updateCache(Value serverCacheData) = 0;
};

}  // namespace client::managers::files
