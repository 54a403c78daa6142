#pragma once
#include <cstdint>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "base/Value.h"
#include "platform/files/Files.h"

namespace rigwork {
class EventDispatcher;
}

namespace zel::net {
class ObjectProtocol;
}

namespace zel::cache::request {
class CacheRequest;
}

// What the framework needs of the game that it runs in, and nothing more: the game fills these in at its start, a test
// with recorders. Every interface answers harmlessly until then.
namespace zel {

namespace sound {
class SoundEngine;
}

// The session's facts.
class ISession {
public:
    virtual ~ISession() = default;
    virtual base::Value bootVars() const { return {}; }  // the start-up configuration; nothing before it arrived
    virtual bool isAdmin() const { return false; }
    virtual std::string userId() const { return {}; }
    virtual std::string languageCode() const { return "en_US"; }
    virtual std::int64_t serverTimeSec() const { return 0; }  // as far as can be told, since 1970
};

// The dialogs with which the game answers failures that the framework can't mend.
class IFailureDialogs {
public:
    struct Message {
        std::string text;
        // What follows is looked up among the localised texts.
        std::string title = "Error";
        std::string continueLabel;
        bool hasReportButton = true;
    };

    virtual ~IFailureDialogs() = default;
    virtual void showRestart(const Message&) {}
    virtual void fileMissing() {}  // clears the file cache and restarts
};

// Who watches over the connection to the game server, and talks with the player about it.
class IConnectionSupervisor {
public:
    virtual ~IConnectionSupervisor() = default;
    // While unlocked, the next tap on the screen brings a lost connection back.
    virtual void lockClicks(bool /*locked*/) {}
    virtual void automateRestart() {}
    virtual void closeConnectionLostDialogue() {}
    virtual void onConnectionLost(net::ObjectProtocol&) {}
    virtual void forceSwtichToSocket() {}
    // A download that the player waits for gets nothing from its server, and goes on trying; and it gets something
    // again.
    virtual void downloadInterrupted(cache::request::CacheRequest&) {}
    virtual void downloadResumed() {}
};

// What is told to the game's makers. None of it fails as far as the framework can see.
class IReports {
public:
    struct LogUpload {
        std::string type;
        std::string description;
        base::Value fields;  // sent along
    };

    virtual ~IReports() = default;
    virtual std::string supportAddress() const { return {}; }
    virtual void uploadLogs(const LogUpload&) {}
    virtual void uploadLogsAtNextStart(const std::string& /*description*/) {}
    virtual void analyticsError(const std::string& /*message*/) {}
};

// The owner of the file cache: every download goes through it.
class IFileManager {
public:
    virtual ~IFileManager() = default;
    virtual void execute(const std::shared_ptr<cache::request::CacheRequest>&) {}
    // Whether so many bytes fit. With `signal` it makes room where they don't.
    virtual bool checkCacheEngineForFreeSpace(std::uint64_t /*bytes*/, bool /*signal*/ = false) { return true; }
    virtual void removeFile(const platform::files::Path&) {}
    virtual void clearCookie(std::string_view /*url*/) {}  // forgets when a cached file expires
};

// The player's profile in the social network.
class ISocialProfile {
public:
    virtual ~ISocialProfile() = default;
    virtual std::vector<std::string> permissions() const { return {}; }  // granted to the game
    virtual void setPermissions(const std::vector<std::string>& /*names*/) {}
};

struct SafeArea {
    double left = 0;
    double top = 0;
    double right = 0;
    double bottom = 0;
};

// Where the framework finds them. Nothing here is owned.
struct Host {
    static ISession& session();
    static IFailureDialogs& failures();
    static IConnectionSupervisor& connection();
    static IReports& reports();
    static IFileManager& fileManager();
    static ISocialProfile& socialProfile();
    static ::rigwork::EventDispatcher& eventBus();

    static void fill(ISession* session);  // null: the harmless one again
    static void fill(IFailureDialogs* failures);
    static void fill(IConnectionSupervisor* connection);
    static void fill(IReports* reports);
    static void fill(IFileManager* fileManager);
    static void fill(ISocialProfile* socialProfile);
    static void fill(::rigwork::EventDispatcher* eventBus);

    static inline SafeArea safeArea;                        // in screen pixels
    static inline sound::SoundEngine* sfxEngine = nullptr;  // plays the clicks of buttons
};

}  // namespace zel
