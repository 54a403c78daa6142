/*
 * Opens the stored records that outlive a run and hands them to the rest of the program through
 * Core.
 */
#include "main/app/commands/AppInitCommand.h"

#include "main/Core.h"
#include "zel/data/Cookie.h"

namespace client::app::commands {

void AppInitCommand::execute() {
    Cookie& store = *Core::cookie;
    Core::renderCrashCookie = store.getData("renderCrash");
    Core::hardCrashCookie = store.getData("hardCrash");
    Core::localCookie = store.getGroup("localAccount");
    Core::fbCookie = store.getGroup("fbAccount");
    Core::settingsCookie = store.getGroup("settings");
    Core::errorHistoryCookie = store.getData("errorHistory");
    Core::errorHistoryCookie->setDefault(Value::list());

    // Core keeps only the address, so the statistics must outlive this command. The trace is taken
    // before this run is counted.
    Core::localStats = &_localStats;
    _localStats.debugTrace();
    _localStats.runCount->increment();
}

}  // namespace client::app::commands
