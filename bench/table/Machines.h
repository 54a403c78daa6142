#pragma once
#include "main/Core.h"
#include "main/common/machines/MachinesModel.h"
#include "platform/files/Folders.h"

namespace table {

// The lobby's machines that have been built, or the one that VQ_MACHINE names.
inline std::vector<MachinesModel::Playable> machines() {
    const char* const only = std::getenv("VQ_MACHINE");
    auto found = Core::injector->getInstance<MachinesModel>().playableMachineThemeDatas();
    std::erase_if(found, [&](const auto& machine) {
        const std::string name = machine->getIdName();
        const auto settings = platform::files::Folders::application() / "machines" / (name + ".xml");
        return (only && name != only) || !platform::files::exists(settings);
    });
    return found;
}

}  // namespace table
