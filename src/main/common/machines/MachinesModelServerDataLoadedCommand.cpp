/*
 * Rebuilds the catalogue from the server's list, record by record and in its order, and then
 * announces that it is done. Cross promotions are added as they come, while a machine needs a
 * known template and gets its unlocking and pending free spins before it is added.
 */
#include "main/common/machines/MachinesModelServerDataLoadedCommand.h"

#include "machine/theme/MachineTemplateFactory.h"
#include "main/Core.h"
#include "main/data/CrossPromoMachineThemeData.h"
#include "main/data/MachineThemeDataTypes.h"
#include "main/data/Record.h"

namespace client::common::machines {

void MachinesModelServerDataLoadedCommand::execute() {
    // Empties the lists first, so that a second log-in replaces the entries instead of doubling
    // them.
    _model.init();
    const std::vector<int> unlocked = data::toInts(Core::bootVars["u"]);
    const std::vector<std::string> templates = ::machine::theme::MachineTemplateFactory::getLobbyAssetsList();
    for (const Value& record : data::valuesOf(_event.machineList)) {
        if (record["type"].text() == data::MachineThemeDataTypes::CROSSPROMO) {
            _model.addMachine(create<data::CrossPromoMachineThemeData>(record, _helpers));
            continue;
        }
        if (std::ranges::count(templates, record["template"].text()) == 0) continue;  // for a later version
        const auto machine = create<PlayableMachineThemeData>(record, _helpers, *Core::machineUseCookie, _settings);
        if (std::ranges::count(unlocked, machine->getId()) > 0) machine->unlock();
        machine->parsePendingFreeSpins(_event.pendingFreeSpins);
        _model.addMachine(machine);
    }
    // Sent after the loop, so that listeners find the whole catalogue.
    _eventBus.dispatchEvent(MachinesModelDataEvent(MachinesModelDataEvent::SERVER_DATA_PROCESSED));
}

}  // namespace client::common::machines
