#include "Vocabulary.h"
#include "main/app/commands/AppInitCommand.h"
#include "main/app/commands/AppPreInitCommand.h"
#include "main/app/commands/StageResizedCommand.h"
#include "main/app/events/AppEvent.h"

namespace client {

using app::events::AppEvent;

void wireAppLifecycle(Wiring& w) {
    w.on<app::commands::AppPreInitCommand>(AppEvent::PRE_INIT);
    w.on<app::commands::AppInitCommand>(AppEvent::INIT);
    w.on<app::commands::StageResizedCommand>(AppEvent::STAGE_RESIZED);
}

}  // namespace client
