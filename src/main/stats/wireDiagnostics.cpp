#include "Vocabulary.h"
#include "main/Core.h"
#include "main/app/PlayerLoad.h"
#include "main/common/errorhandling/ErrorManager.h"
#include "main/data/UserData.h"
#include "main/stats/FirstTimeUserStats.h"
#include "main/stats/LocalStats.h"
#include "main/stats/MachineStats.h"
#include "main/stats/SessionStats.h"
#include "zel/data/Cookie.h"

namespace client {

void wireDiagnostics(Wiring& w) {
    w.provide<Cookie>([]() -> Cookie& { return *Core::cookie; });
    w.single<ErrorManager>();
    w.single<LocalStats>();
    w.single<SessionStats>();
    w.single<MachineStats>();
    w.single<FirstTimeUserStats>();
}

void loadSessionStats(const app::PlayerLoad& load) {
    SessionStats& stats = *Core::sessionStats;
    stats.postAndReset();
    stats.setFid(load.vars["fid"].text());
    stats.setStartTime(load.vars["time"].text());
    if (!Core::localMode) stats.setGender(Core::userData->getFbData().getGenderString());
    stats.setUserData(load.user);
}

}  // namespace client
