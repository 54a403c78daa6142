#pragma once
#include <map>

namespace client::unlocking {

// The keys that each locked machine still asks for. A restart keeps them.
struct UnlockingMachineKeysModel {
    int requirementOf(int machineId) const {
        const auto found = lockedMachineKeyRequirements.find(machineId);
        return found == lockedMachineKeyRequirements.end() ? 0 : found->second;
    }

    std::map<int, int> lockedMachineKeyRequirements;  // by machine id
};

}  // namespace client::unlocking
