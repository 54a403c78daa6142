#include "zel/Host.h"

#include "rigwork/EventDispatcher.h"

namespace zel {

namespace {

ISession noSession;
IFailureDialogs noFailures;
::rigwork::EventDispatcher unheardBus;
ISession* currentSession = &noSession;
IFailureDialogs* currentFailures = &noFailures;
::rigwork::EventDispatcher* currentBus = &unheardBus;

}  // namespace

ISession& Host::session() {
    return *currentSession;
}
IFailureDialogs& Host::failures() {
    return *currentFailures;
}
::rigwork::EventDispatcher& Host::eventBus() {
    return *currentBus;
}
void Host::fill(ISession* session) {
    currentSession = session ? session : &noSession;
}
void Host::fill(IFailureDialogs* failures) {
    currentFailures = failures ? failures : &noFailures;
}
void Host::fill(::rigwork::EventDispatcher* eventBus) {
    currentBus = eventBus ? eventBus : &unheardBus;
}

}  // namespace zel
