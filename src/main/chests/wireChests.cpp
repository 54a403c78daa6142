#include "main/chests/commands/ChestSettingsEventsUpdateCommand.h"
#include "main/chests/commands/ChestSettingsProcessBootVarsCommand.h"
#include "main/chests/commands/FreeChestOpenCommand.h"
#include "main/chests/commands/FreeChestProcessInitDataCommand.h"
#include "main/chests/models/ChestsModel.h"
#include "main/common/bootvars/BootvarsEvent.h"

namespace client {

void wireChests(Wiring& w) {
    using namespace chests;
    using events::ChestSettingsEvent;
    w.single<ChestsModel>();
    w.single<models::ChestSettingsModel>();
    w.single<FreeChestsModel>();
    w.on<commands::ChestSettingsProcessBootVarsCommand>(common::bootvars::BootvarsEvent::PROCESS);
    w.on<commands::ChestSettingsEventsUpdateCommand>(ChestSettingsEvent::UPDATE_EVENTS_TOGGLE);
    w.on<commands::FreeChestProcessInitDataCommand>(data::InitDataEvent::PROCESS);
    w.on<commands::FreeChestOpenCommand>(events::FreeChestEvent::OPEN);
}

}  // namespace client
