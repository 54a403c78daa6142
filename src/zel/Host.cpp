#include "zel/Host.h"

namespace zel {

namespace {

ISession noSession;
IFailureDialogs noFailures;
ISession* currentSession = &noSession;
IFailureDialogs* currentFailures = &noFailures;

}  // namespace

ISession& Host::session() { return *currentSession; }
IFailureDialogs& Host::failures() { return *currentFailures; }
void Host::fill(ISession* session) { currentSession = session ? session : &noSession; }
void Host::fill(IFailureDialogs* failures) { currentFailures = failures ? failures : &noFailures; }

}  // namespace zel
