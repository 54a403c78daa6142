#include "main/quests/commands/QuestDisableOnMachineCommand.h"
#include "main/quests/commands/QuestUpdateModelCommand.h"
#include "main/quests/commands/QuestsProcessInitDataCommand.h"

namespace client {

void wireQuests(Wiring& w) {
    using namespace quests;
    using events::QuestEvent;
    w.single<models::QuestsModel>();
    w.on<commands::QuestsProcessInitDataCommand>(data::InitDataEvent::PROCESS);
    w.on<commands::QuestUpdateModelCommand>(QuestEvent::UPDATE_MODEL);
    w.on<commands::QuestDisableOnMachineCommand>(events::QuestDisableOnMachineEvent::DISABLE);
}

}  // namespace client
