#include "Vocabulary.h"
#include "main/app/commands/AppInitCommand.h"
#include "main/app/commands/AppPreInitCommand.h"
#include "main/app/commands/KeyDownCommand.h"
#include "main/app/commands/StageResizedCommand.h"
#include "main/app/events/AppEvent.h"
#include "zel/rigwork/extensions/nativecommandmap/INativeEventCommandMap.h"
#include "zel/rigwork/extensions/nativecommandmap/KeyboardEvent.h"

namespace client {

using app::events::AppEvent;
using zel::rigwork::extensions::nativecommandmap::INativeEventCommandMap;
using zel::rigwork::extensions::nativecommandmap::KeyboardEvent;

void wireAppLifecycle(Wiring& w) {
    w.on<app::commands::AppPreInitCommand>(AppEvent::PRE_INIT);
    w.on<app::commands::AppInitCommand>(AppEvent::INIT);
    w.on<app::commands::StageResizedCommand>(AppEvent::STAGE_RESIZED);
    w.injector.getInstance<INativeEventCommandMap>().map<app::commands::KeyDownCommand>(KeyboardEvent::KEY_DOWN);
}

}  // namespace client
