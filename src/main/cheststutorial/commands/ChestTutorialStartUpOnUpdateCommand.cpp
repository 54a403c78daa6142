#include "main/cheststutorial/commands/ChestTutorialStartUpOnUpdateCommand.h"

#include "main/chests/events/ChestSettingsEvent.h"
#include "main/data/PlayerData.h"

namespace client::cheststutorial::commands {

using chests::events::ChestSettingsEvent;
using Stages = enums::ChestTutorialStageTypeEnum;

void ChestTutorialStartUpOnUpdateCommand::execute() {
    if (!_tutorial.enabled || _tutorial.tutorialMachineID > -1) return;
    if (!takeCard()) {
        const PlayerData* const player = _users.currentPlayer();
        if (_tutorial.stagesRemaining || !player || !player->isFirstTimeUser()) return;
        _tutorial.stagesRemaining.emplace({Stages::MACHINEPICK});
        std::ranges::copy(Stages::STAGES, std::back_inserter(*_tutorial.stagesRemaining));
    }
    if (_prizeSystems.offersToggle() && _tutorial.stagesActive()) {
        _tutorial.stagesRemaining->push_back(Stages::LEGACY_PRIZE_TOGGLE);
    }
    // He is to see his first box come.
    _eventBus.dispatchEvent(ChestSettingsEvent(ChestSettingsEvent::UPDATE_EVENTS_TOGGLE, true));
}

// The card names the step at which he is, and the machine where he learns. Of a step that nobody knows only the machine
// is left; the last one is over once it has been seen.
bool ChestTutorialStartUpOnUpdateCommand::takeCard() {
    for (const Quest& card : _cards.quests) {
        if (card->stage.empty() || card->machineId <= 0 || _tutorial.hasSeen(card->stage)) continue;
        const auto* const step = std::ranges::find(Stages::STAGES, card->stage, &Stages::name);
        _tutorial.stagesRemaining.emplace(step, Stages::STAGES.end());
        _tutorial.tutorialMachineID = card->machineId;
    }
    return _tutorial.tutorialMachineID > -1;
}

}  // namespace client::cheststutorial::commands
