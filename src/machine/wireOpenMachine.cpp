/*
 * Registers the services, event commands and dialog mediator by which the application deals with
 * the machine that is open. It runs nothing itself: each line ties a type to the injector or an
 * event to a command, and the work begins when the event is dispatched or the type is asked for.
 */
#include "machine/MachineBase.h"
#include "machine/MachineInjector.h"
#include "machine/autoadjust/MachineAdjustBetEvent.h"
#include "machine/autoadjust/MachineAutoAdjustAllowPromptCommand.h"
#include "machine/autoadjust/MachineAutoAdjustDialogMediator.h"
#include "machine/autoadjust/MachineAutoAdjustPromptUserCommand.h"
#include "machine/xpcalculator/MachineBetXPCalculatorProcessBootVarsCommand.h"
#include "main/common/machines/GetMachineResponseProcessCommand.h"
#include "main/common/spins/AutoSpinEvent.h"
#include "main/common/spins/AutoSpinPauseNextCommand.h"
#include "main/common/spins/AutoSpinResumeCommand.h"
#include "main/common/spins/SpinResponseProcessCommand.h"

namespace client {

// What the application knows of the open machine. That has its own wiring: MachineConfig.
void wireOpenMachine(Wiring& w) {
    using namespace ::machine::autoadjust;
    using namespace ::machine::xpcalculator;
    using namespace common::spins;

    w.single<MachineInjector>();
    // Both interfaces are answered from MachineBase::open, so a change there reaches code that
    // asks for either.
    w.provide<IMachine>(&MachineBase::open);
    w.provide<IMachineAutoAdjust>(&MachineBase::open);
    w.on<AutoSpinPauseNextCommand>(AutoSpinEvent::PAUSE);
    w.on<AutoSpinResumeCommand>(AutoSpinEvent::RESUME);
    w.on<SpinResponseProcessCommand>(SpinRequestEvent::RETURNED);
    w.on<common::machines::GetMachineResponseProcessCommand>(common::machines::GetMachineEvent::PROCESS);

    w.single<MachineBetXPCalculator>();
    // AppMain::processBootVars() dispatches this event after PRE_PROCESS. The command writes into
    // the calculator registered above, which must be a single: factors set on an instance of its
    // own would never reach those who ask for the experience.
    w.on<MachineBetXPCalculatorProcessBootVarsCommand>(common::bootvars::BootvarsEvent::PROCESS);

    w.single<MachineAdjustBetModel>();
    w.single<MachineAutoAdjustProvider>();
    w.on<MachineAutoAdjustPromptUserCommand>(MachineAdjustBetEvent::AUTO_ADJUST_PROMPT_USER);
    w.on<MachineAutoAdjustAllowPromptCommand>(MachineAdjustBetEvent::AUTO_ADJUST_ALLOW_USER_PROMPT);
    w.mediate<MachineAutoAdjustDialog, MachineAutoAdjustDialogMediator>();
}

}  // namespace client
