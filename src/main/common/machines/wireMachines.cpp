/*
 * Registers the catalogue, its helpers and the unlocking service, and ties the arrival of the
 * machine list to the command that processes it.
 */
#include "Vocabulary.h"
#include "main/common/machines/MachinesModelServerDataLoadedCommand.h"
#include "main/common/machines/MachinesService.h"

namespace client {

void wireMachines(Wiring& w) {
    using namespace common::machines;
    w.single<MachinesModel>();
    w.single<MachinesHelpers>();
    w.single<MachinesService>();
    w.on<MachinesModelServerDataLoadedCommand>(MachinesModelDataEvent::SERVER_DATA_LOADED);
}

}  // namespace client
