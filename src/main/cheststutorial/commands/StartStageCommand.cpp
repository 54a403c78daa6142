/*
 * Announces the present tutorial step on the event bus: at once, or, when a win is still being
 * played out, at the first tick that finds it over.
 */
#include "main/cheststutorial/commands/StartStageCommand.h"

#include "main/Core.h"
#include "main/app/RtAppMain.h"
#include "main/chests/events/ChestsPanelEvent.h"
#include "main/cheststutorial/TouchLimit.h"

namespace client::cheststutorial::commands {

using events::ChestStagedTutorialEvent;

void StartStageCommand::execute() {
    if (!_tutorial.stagesActive()) return;
    if (!Core::app->isPlayingOutWin()) return start();
    TouchLimit::lift();
    _eventBus.dispatchEvent(ChestsPanelEvent(ChestsPanelEvent::HIDE));  // free spins wait for it
    _context.detain(*this);
    _ticks.tickSignal.add(this, [this] {
        if (Core::app->isPlayingOutWin()) return;
        // The hold keeps the command usable after the release, since start still reads its
        // members.
        const Hold hold(*this);
        _context.release(*this);
        start();
    });
}

// A call for a step that is not the present one sends nothing, so callers need not check first.
void StartStageCommand::complete(ChestTutorialModel::Stage step) {
    if (_tutorial.currentStage() != step) return;
    _eventBus.dispatchEvent(ChestStagedTutorialEvent(ChestStagedTutorialEvent::STAGE_COMPLETED, step));
}

void StartStageCommand::start() {
    const auto step = _tutorial.currentStage();
    if (step) _eventBus.dispatchEvent(ChestStagedTutorialEvent(step->activateEventType, step));
}

}  // namespace client::cheststutorial::commands
