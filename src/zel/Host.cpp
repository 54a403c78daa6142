/*
 * Keeps one current pointer for each service that the framework asks of the game, and a default
 * object behind each. The getters dereference the pointer without a check, which holds because
 * fill() turns null into the default, so the pointers are never null.
 */
#include "zel/Host.h"

#include "rigwork/EventDispatcher.h"

namespace zel {

namespace {

ISession noSession;
IFailureDialogs noFailures;
IConnectionSupervisor noConnection;
IReports noReports;
IFileManager noFileManager;
ISocialProfile noSocialProfile;
::rigwork::EventDispatcher unheardBus;
// Initialised with the addresses of statics, which needs no code at run time, so the pointers are
// set before the constructors of other globals run.
ISession* currentSession = &noSession;
IFailureDialogs* currentFailures = &noFailures;
IConnectionSupervisor* currentConnection = &noConnection;
IReports* currentReports = &noReports;
IFileManager* currentFileManager = &noFileManager;
ISocialProfile* currentSocialProfile = &noSocialProfile;
::rigwork::EventDispatcher* currentBus = &unheardBus;

}  // namespace

ISession& Host::session() {
    // The reference is to whatever is filled in now. One that is kept across a later fill() still
    // leads to the earlier object.
    return *currentSession;
}
IFailureDialogs& Host::failures() {
    return *currentFailures;
}
IConnectionSupervisor& Host::connection() {
    return *currentConnection;
}
IReports& Host::reports() {
    return *currentReports;
}
IFileManager& Host::fileManager() {
    return *currentFileManager;
}
ISocialProfile& Host::socialProfile() {
    return *currentSocialProfile;
}
::rigwork::EventDispatcher& Host::eventBus() {
    return *currentBus;
}
void Host::fill(ISession* session) {
    // The caller keeps the object alive until it fills in another or null. A bare nullptr fits
    // every overload and doesn't compile; the null needs a type, as in
    // static_cast<ISession*>(nullptr).
    currentSession = session ? session : &noSession;
}
void Host::fill(IFailureDialogs* failures) {
    currentFailures = failures ? failures : &noFailures;
}
void Host::fill(IConnectionSupervisor* connection) {
    currentConnection = connection ? connection : &noConnection;
}
void Host::fill(IReports* reports) {
    currentReports = reports ? reports : &noReports;
}
void Host::fill(IFileManager* fileManager) {
    currentFileManager = fileManager ? fileManager : &noFileManager;
}
void Host::fill(ISocialProfile* socialProfile) {
    currentSocialProfile = socialProfile ? socialProfile : &noSocialProfile;
}
void Host::fill(::rigwork::EventDispatcher* eventBus) {
    currentBus = eventBus ? eventBus : &unheardBus;
}

}  // namespace zel
