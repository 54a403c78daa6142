#include "main/app/commands/AppInitCommand.h"

#include "main/Core.h"
#include "zel/data/Cookie.h"
#include "zel/data/CookieData.h"

namespace client::app::commands {

void AppInitCommand::execute() {
    zel::data::Cookie& store = *Core::cookie;
    Core::renderCrashCookie = store.getData("renderCrash");
    Core::hardCrashCookie = store.getData("hardCrash");
    Core::localCookie = store.getGroup("localAccount");
    Core::fbCookie = store.getGroup("fbAccount");
    Core::settingsCookie = store.getGroup("settings");
    Core::errorHistoryCookie = store.getData("errorHistory");
    Core::errorHistoryCookie->setDefault(base::Value::list());
}

}  // namespace client::app::commands
