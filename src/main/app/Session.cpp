/*
 * Answers the framework's questions about the session from Core at each call and keeps no copy of
 * its own.
 */
#include "main/app/Session.h"

#include "main/Core.h"
#include "main/common/time/TimeManager.h"

namespace client::app {

Value Session::bootVars() const {
    return Core::bootVars;
}

bool Session::isAdmin() const {
    return Core::isAdmin;
}

std::string Session::userId() const {
    return Core::uid;
}

std::string Session::languageCode() const {
    return Core::systemLanguageCode;
}

std::int64_t Session::serverTimeSec() const {
    // Before there is a time manager the answer is 0, which callers mustn't take for a real time.
    return Core::timeManager ? Core::timeManager->serverTimeSec() : 0;
}

}  // namespace client::app
