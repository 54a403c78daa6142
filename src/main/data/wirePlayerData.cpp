#include "Vocabulary.h"
#include "main/Core.h"
#include "main/common/errorhandling/ErrorManager.h"
#include "main/data/CollectionUserProgress.h"
#include "main/data/UserManager.h"
#include "main/leveling/PlayerLeveledUpCommand.h"
#include "main/stats/FirstTimeUserStats.h"
#include "main/stats/LocalStats.h"
#include "main/stats/MachineStats.h"
#include "main/stats/SessionStats.h"
#include "zel/data/Cookie.h"

namespace client {

void wirePlayerData(Wiring& w) {
    w.single<UserManager>();
    w.single<data::CollectionData>();
    w.single<data::CollectionUserProgress>();
    w.on<leveling::PlayerLeveledUpCommand>(leveling::PlayerLevelingEvent::LEVEL_UP);
}

void wireDiagnostics(Wiring& w) {
    w.provide<Cookie>([]() -> Cookie& { return *Core::cookie; });
    w.single<ErrorManager>();
    w.single<LocalStats>();
    w.single<SessionStats>();
    w.single<MachineStats>();
    w.single<FirstTimeUserStats>();
}

}  // namespace client
