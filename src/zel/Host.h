#pragma once
#include <string>

#include "base/Value.h"

namespace rigwork {
class EventDispatcher;
}

// What the framework needs of the game that it runs in, and nothing more: the game fills these in at its start, a test
// with recorders. Every interface answers harmlessly until then.
namespace zel {

// The session's facts.
class ISession {
public:
    virtual ~ISession() = default;
    virtual base::Value bootVars() const { return {}; }  // the start-up configuration; nothing before it arrived
    virtual bool isAdmin() const { return false; }
    virtual std::string userId() const { return {}; }
    virtual std::string languageCode() const { return "en_US"; }
};

// The dialogs with which the game answers failures that the framework can't mend.
class IFailureDialogs {
public:
    struct Message {
        std::string text;
        std::string title = "Error";
        std::string continueLabel;
        bool hasReportButton = true;
    };

    virtual ~IFailureDialogs() = default;
    virtual void showRestart(const Message&) {}
    virtual void fileMissing() {}  // clears the file cache and restarts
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
    static ::rigwork::EventDispatcher& eventBus();

    static void fill(ISession* session);  // null: the harmless one again
    static void fill(IFailureDialogs* failures);
    static void fill(::rigwork::EventDispatcher* eventBus);

    static inline SafeArea safeArea;  // in screen pixels
};

}  // namespace zel
