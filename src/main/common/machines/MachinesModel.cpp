/*
 * Keeps one list of all entries and a second of those that can be played, and remembers which
 * entry's screen is open. init must run before a search, because the lookups go through
 * searchable, which throws until then.
 */
#include "main/common/machines/MachinesModel.h"

namespace client::common::machines {

// The open machine is left alone: its entry is held by a shared pointer of its own and outlives
// the clearing.
void MachinesModel::init() {
    _machineThemeDatas.clear();
    _playableMachineThemeDatas.clear();
    _isInitialised = true;
}

void MachinesModel::addMachine(std::shared_ptr<MachineThemeData> entry) {
    // The cast gives null for an entry that can't be played, which then lands in the full list
    // alone.
    if (auto playable = std::dynamic_pointer_cast<PlayableMachineThemeData>(entry)) {
        _playableMachineThemeDatas.push_back(std::move(playable));
    }
    _machineThemeDatas.push_back(std::move(entry));
}

const std::vector<MachinesModel::Playable>& MachinesModel::searchable() const {
    if (!_isInitialised) throw base::Error("Cannot get themedata, datas not yet initted!");
    return _playableMachineThemeDatas;
}

MachinesModel::Playable MachinesModel::getThemeDataById(int id) const {
    const auto found = std::ranges::find(searchable(), id, &PlayableMachineThemeData::getId);
    return found == searchable().end() ? nullptr : *found;
}

MachinesModel::Playable MachinesModel::getPlayableMachineDataByMachineIdName(const std::string& name) const {
    const auto found = std::ranges::find(searchable(), name, &MachineThemeData::getIdName);
    return found == searchable().end() ? nullptr : *found;
}

MachinesModel::Playable MachinesModel::getFirstPlayableMachine() const {
    // Where two tiles share the lowest sort ID, the one added first wins: 30, 10, 10 gives the
    // second entry.
    const auto first = std::ranges::min_element(searchable(), {}, &MachineThemeData::tileSortID);
    return first == searchable().end() ? nullptr : *first;
}

void MachinesModel::setCurrentMachine(MachinePanel* screen, Playable themeData) {
    _currentMachine = screen;
    _currentThemeData = std::move(themeData);
    // The member is tested and not the parameter, which is empty after the move.
    _state = _currentThemeData ? State::LOADING : State::NONE;
}

int MachinesModel::getCurrentMachineId() const {
    const Playable machine = currentPlayableThemeData();
    // Null also while the machine loads, so -1 doesn't mean that no screen is open.
    return machine ? machine->getId() : -1;
}

std::string MachinesModel::getCurrentMachineIdName() const {
    const Playable machine = currentPlayableThemeData();
    return machine ? machine->getIdName() : std::string();
}

std::string MachinesModel::getCurrentMachineName() const {
    const Playable machine = currentPlayableThemeData();
    return machine ? machine->getMachineName() : std::string();
}

}  // namespace client::common::machines
