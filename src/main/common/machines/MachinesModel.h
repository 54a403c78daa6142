#pragma once
#include "Vocabulary.h"
#include "main/data/PlayableMachineThemeData.h"

namespace client::common::machines {

// The catalogue: every tile of the lobby in the server's order, the machines among them, and the one that is open.
class MachinesModel {
public:
    using Playable = std::shared_ptr<PlayableMachineThemeData>;

    enum class State {
        NONE,     // the lobby is in front; a machine that was left may still end behind it
        LOADING,  // its screen is open
        READY,    // it has its machine, which may still fetch its pictures
        LEAVING,  // it ends, and what ends with it may still name it
    };

    void init();  // an empty catalogue in place of the last log-in's
    bool isInitialised() const { return _isInitialised; }
    void addMachine(std::shared_ptr<MachineThemeData> entry);

    const std::vector<std::shared_ptr<MachineThemeData>>& machineThemeDatas() const { return _machineThemeDatas; }
    const std::vector<Playable>& playableMachineThemeDatas() const { return _playableMachineThemeDatas; }

    // Null where there is none. Asking before the first log-in is an error.
    Playable getThemeDataById(int id) const;
    Playable getPlayableMachineDataByMachineIdName(const std::string& name) const;
    Playable getFirstPlayableMachine() const;  // in the lobby's order

    // A machine's screen opens, with the entry that it will load; null: none is in front.
    void setCurrentMachine(MachinePanel* screen, Playable themeData = {});
    void setState(State state) { _state = state; }  // of the one that is in front
    State state() const { return _state; }
    bool isMachineOpen() const { return _state == State::LOADING || _state == State::READY; }
    MachinePanel* currentMachine() const { return _currentMachine; }
    const Playable& currentScreenThemeData() const { return _currentThemeData; }  // also while it loads

    // Of the open machine, once it is made; else null, -1 and empty.
    Playable currentPlayableThemeData() const { return _state == State::LOADING ? nullptr : _currentThemeData; }
    int getCurrentMachineId() const;
    std::string getCurrentMachineIdName() const;
    std::string getCurrentMachineName() const;

private:
    const std::vector<Playable>& searchable() const;

    std::vector<std::shared_ptr<MachineThemeData>> _machineThemeDatas;
    std::vector<Playable> _playableMachineThemeDatas;
    MachinePanel* _currentMachine = nullptr;
    Playable _currentThemeData;
    State _state = State::NONE;
    bool _isInitialised = false;
};

}  // namespace client::common::machines
