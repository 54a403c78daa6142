/*
 * Binds the application's events to the commands that answer them. Some commands answer by
 * dispatching an event that is bound here too: a click on a quest's lobby tile becomes
 * ATTEMPT_BACK_TO_LOBBY, and one on its machine tile may become LOAD_MACHINE. Such a click passes
 * through two commands, and the checks of both apply.
 */
#include "Vocabulary.h"
#include "main/app/commands/AppBackToLobbyCommand.h"
#include "main/app/commands/AppInitCommand.h"
#include "main/app/commands/AppLoadMachineCommand.h"
#include "main/app/commands/AppPreInitCommand.h"
#include "main/app/commands/AttemptBackToLobbyCommand.h"
#include "main/app/commands/ForgetPlayerCommand.h"
#include "main/app/commands/GDPRForgetMeCommand.h"
#include "main/app/commands/GoToLobbyFromQuestCommand.h"
#include "main/app/commands/KeyDownCommand.h"
#include "main/app/commands/ResetModelsCommand.h"
#include "main/app/commands/StageResizedCommand.h"
#include "main/app/commands/TryOpenMachineFromQuestCommand.h"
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
    w.on<app::commands::AppBackToLobbyCommand>(AppEvent::APP_BACK_TO_LOBBY);
    // This attempt can fail: a due bonus or a chest being awarded keeps the player at the machine.
    w.on<app::commands::AttemptBackToLobbyCommand>(AppEvent::ATTEMPT_BACK_TO_LOBBY);
    w.on<app::commands::AppLoadMachineCommand>(app::events::AppLoadMachineEvent::LOAD_MACHINE);
    w.on<app::commands::GoToLobbyFromQuestCommand>(benefit::TabPageQuestsEvent::LOBBY_TILE_CLICKED);
    w.on<app::commands::TryOpenMachineFromQuestCommand>(benefit::TabPageQuestsEvent::MACHINE_TILE_CLICKED);
    w.on<app::commands::ResetModelsCommand>(AppEvent::SOFT_RESET);
    // One shared object, as ForgetPlayerCommand compares the new uid with the one it stored at the
    // last log-in. A fresh object each time would make the same player look like another, and his
    // models would be cleared.
    w.single<app::commands::KnownPlayer>();
    // Bound to the early phase: clearing the models after features had filled them would wipe the
    // new player's data.
    w.on<app::commands::ForgetPlayerCommand>(common::bootvars::BootvarsEvent::PRE_PROCESS);
    w.on<app::commands::GDPRForgetMeCommand>(AppEvent::GDPR_FORGET_ME);
    // Keys are native events, so they are mapped through their own command map and not through
    // on().
    w.injector.getInstance<INativeEventCommandMap>().map<app::commands::KeyDownCommand>(KeyboardEvent::KEY_DOWN);
}

}  // namespace client
