#include "main/cheststutorial/commands/StartStageCommand.h"

#include "machine/MachineBase.h"
#include "main/Gui.h"
#include "main/chests/events/ChestsPanelEvent.h"
#include "main/cheststutorial/TouchLimit.h"
#include "main/ui/panels/machine/MachinePanel.h"

namespace client::cheststutorial::commands {

using events::ChestStagedTutorialEvent;

void StartStageCommand::execute() {
    if (!_tutorial.stagesActive()) return;
    if (!isPlaying()) return start();
    TouchLimit::lift();
    _eventBus.dispatchEvent(ChestsPanelEvent(ChestsPanelEvent::HIDE));  // free spins wait for it
    _context.detain(*this);
    _ticks.tickSignal.add(this, [this] {
        if (isPlaying()) return;
        const Hold hold(*this);
        _context.release(*this);
        start();
    });
}

bool StartStageCommand::isPlaying() {
    const auto machine = MachineBase::open();
    return Gui::bonus || (Gui::machine && (Gui::machine->awaitsBonus() || Gui::machine->showEndFreeSpin())) ||
           (machine && machine->getFreeSpinCount() > 0);
}

void StartStageCommand::complete(ChestTutorialModel::Stage step) {
    if (_tutorial.currentStage() != step) return;
    _eventBus.dispatchEvent(ChestStagedTutorialEvent(ChestStagedTutorialEvent::STAGE_COMPLETED, step));
}

void StartStageCommand::start() {
    const auto step = _tutorial.currentStage();
    if (step) _eventBus.dispatchEvent(ChestStagedTutorialEvent(step->activateEventType, step));
}

}  // namespace client::cheststutorial::commands
