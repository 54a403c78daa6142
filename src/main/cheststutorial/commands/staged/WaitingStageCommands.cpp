/*
 * Runs the steps that last until something happens. Each execute has the context keep the command,
 * adds a listener for what ends the step, and then has its line said. The listener calls end,
 * which releases the command and sends the closing event if the step is still the present one.
 */
#include "main/cheststutorial/commands/staged/WaitingStageCommands.h"

#include "machine/events/MachineEvent.h"
#include "main/Core.h"
#include "main/chests/events/SpinCounterEvent.h"
#include "main/cheststutorial/spinsLeft.h"
#include "main/paytable/events/PayTableDialogEvent.h"
#include "main/ui/dialogs/CHDialogEngine.h"
#include "zel/gpustage/GpuStage.h"

namespace client::cheststutorial::commands::staged {

using chests::events::SpinCounterEvent;

void ChestTutorialActivateStageMachinePickCommand::execute() {
    _context.detain(*this);
    // Only deactivates the step; ChestTutorialMachineLoadCompleteCommand is the one that completes
    // it.
    _eventBus.add(MachineEvent::LOAD_START, this, [this] { end(StageEvent::STAGE_DEACTIVATE, Stages::MACHINEPICK); });
    say(ChestTutorialSoundEnum::LETS_PLAY);
}

void ChestTutorialActivateStageWelcomeCommand::execute() {
    static constexpr std::string_view BOX_IS_WON = "3/3";
    _context.detain(*this);
    _eventBus.add(SpinCounterEvent::UPDATED, this, [this](const SpinCounterEvent& event) {
        // The counter is compared as text, so "2/3" leaves the command waiting and "3/3" ends it.
        if (event.updatedSpinCounterString != BOX_IS_WON) return;
        // Once another box has ended the step, no spin would ever start again.
        if (_tutorial.currentStage() == Stages::WELCOME) _tutorial.transitionBetweenStages = true;
        end(StageEvent::STAGE_DEACTIVATE, Stages::WELCOME);
    });
    const SpinsLeft* const left = spinsLeft(_boxes);  // some are made if he comes back
    // With no entry for the spins, left is null and the plain welcome is said.
    say(left ? left->welcomeLine : ChestTutorialSoundEnum::WELCOME);
}

void ChestTutorialActivateStageInfoStepCommand::execute() {
    _context.detain(*this);
    TouchLimit::set({});
    _eventBus.add(PayTableDialogEvent::OPENED, this, [this] {
        TouchLimit::lift();
        end(StageEvent::STAGE_COMPLETED, Stages::INFOBUTTON);
    });
    say(ChestTutorialSoundEnum::GREAT_JOB);
}

void ChestTutorialActivateStageLegacyPrizeToggleCommand::execute() {
    _context.detain(*this);
    Core::gpuStage->getRootContainer().signalTouch.add(this, [this](const SwipeEvent& touch) {
        // Of the settings, from which he came, he still has to find the way out.
        if (touch.getType() != SwipeEvent::DOWN || !Core::dialogEngine->isEmpty()) return;
        // Two events go out, and the first leaves before end takes its own hold. Only the second
        // depends on the step still being the present one.
        const Hold hold(*this);
        const auto step = Stages::LEGACY_PRIZE_TOGGLE;
        _eventBus.dispatchEvent(StageEvent(StageEvent::STAGE_LEGACYTOGGLE_DEACTIVATE, step));
        end(StageEvent::STAGE_COMPLETED, step);
    });
    say(ChestTutorialSoundEnum::LEGACY_PRIZE);
}

}  // namespace client::cheststutorial::commands::staged
