#pragma once
#include "Vocabulary.h"
#include "main/data/PlayableMachineThemeData.h"

namespace client::common::machines {

// The catalogue: every tile of the lobby in the server's order, the machines among them, and the one that is open.
class MachinesModel {
public:
    using Playable = std::shared_ptr<PlayableMachineThemeData>;

    void init();  // an empty catalogue in place of the last log-in's
    bool isInitialised() const { return _isInitialised; }
    void addMachine(std::shared_ptr<MachineThemeData> entry);

    const std::vector<std::shared_ptr<MachineThemeData>>& machineThemeDatas() const { return _machineThemeDatas; }
    const std::vector<Playable>& playableMachineThemeDatas() const { return _playableMachineThemeDatas; }

    // Null where there is none. Asking before the first log-in is an error.
    Playable getThemeDataById(int id) const;
    Playable getPlayableMachineDataByMachineIdName(const std::string& name) const;
    Playable getFirstPlayableMachine() const;  // in the lobby's order

    // A machine's screen opens, with the entry that it will load; null: it has closed.
    void setCurrentMachine(MachinePanel* screen, Playable themeData = {});
    void setCurrentMachineBuilt() { _isCurrentMachineBuilt = true; }  // the screen has loaded and made its machine
    MachinePanel* currentMachine() const { return _currentMachine; }
    const Playable& currentScreenThemeData() const { return _currentThemeData; }  // also while it loads

    // Of the open machine, once it is built; else null, -1 and empty.
    Playable currentPlayableThemeData() const { return _isCurrentMachineBuilt ? _currentThemeData : nullptr; }
    int getCurrentMachineId() const;
    std::string getCurrentMachineIdName() const;
    std::string getCurrentMachineName() const;

private:
    const std::vector<Playable>& searchable() const;

    std::vector<std::shared_ptr<MachineThemeData>> _machineThemeDatas;
    std::vector<Playable> _playableMachineThemeDatas;
    MachinePanel* _currentMachine = nullptr;
    Playable _currentThemeData;
    bool _isCurrentMachineBuilt = false;
    bool _isInitialised = false;
};

}  // namespace client::common::machines
