/*
 * Wires the prize system: the settings fill the single DeepCutModel at PRE_PROCESS, and a
 * confirmed prompt leads through its mediator and the TOGGLE event to the command that asks the
 * server.
 */
#include "main/deepcut/commands/DeepCutProcessBootVarsCommand.h"
#include "main/deepcut/commands/LegacyPrizeSystemToggleCommand.h"
#include "main/deepcut/events/LegacyPrizeSystemEvent.h"
#include "main/deepcut/mediators/LegacyPrizeSystemTogglePromptDialogMediator.h"

namespace client {

void wireDeepCut(Wiring& w) {
    using namespace deepcut;
    w.single<DeepCutModel>();
    w.on<commands::DeepCutProcessBootVarsCommand>(common::bootvars::BootvarsEvent::PRE_PROCESS);
    w.on<commands::LegacyPrizeSystemToggleCommand>(events::LegacyPrizeSystemEvent::TOGGLE);
    // Without this pairing the prompt's confirm button would have no listener from here.
    w.mediate<views::LegacyPrizeSystemTogglePromptDialog, mediators::LegacyPrizeSystemTogglePromptDialogMediator>();
}

}  // namespace client
