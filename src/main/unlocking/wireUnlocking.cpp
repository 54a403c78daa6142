/*
 * Binds the key classes to the context: shared objects, commands by their events, and the mediator
 * to its view.
 */
#include "Vocabulary.h"
#include "main/common/machines/MachinesModel.h"
#include "main/net/GameRequestManager.h"
#include "main/unlocking/KeyMeterUIMediator.h"
#include "main/unlocking/UnlockingHelpers.h"
#include "main/unlocking/UnlockingProcessBootVarsCommand.h"
#include "main/unlocking/UnlockingServerDataEventReturnedCommand.h"
#include "main/unlocking/UnlockingUIFactory.h"
#include "main/unlocking/UseKeyToUnlockMachineCommand.h"
#include "rigwork/Context.h"

namespace client {

void wireUnlocking(Wiring& w) {
    using namespace unlocking;
    // One instance for everyone, since the commands write the requirements that the helpers and
    // dialogs read.
    w.single<UnlockingMachineKeysModel>();
    w.single<UnlockingUIFactory>();
    w.single<UnlockingHelpers>();
    // This command can dispatch RETURNED, which then runs the next one.
    w.on<UnlockingProcessBootVarsCommand>(common::bootvars::BootvarsEvent::PROCESS);
    w.on<UnlockingServerDataEventReturnedCommand>(net::ServerDataEvent::RETURNED);
    w.on<UseKeyToUnlockMachineCommand>(MachineUnlockingEvent::USE_KEY);
    w.mediate<KeyMeterUI, KeyMeterUIMediator>();
}

}  // namespace client
