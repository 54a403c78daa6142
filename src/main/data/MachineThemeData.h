#pragma once
#include "Vocabulary.h"

namespace client::common::machines {
class MachinesHelpers;
}

namespace client::data {

// An entry of the catalogue: one tile of the lobby. Every log-in makes new ones, so who keeps one shares it.
class MachineThemeData : public Object {
public:
    using MachinesHelpers = common::machines::MachinesHelpers;

    MachineThemeData(const Value& themeData, const MachinesHelpers& machineHelpers);

    const std::string& getIdName() const { return _idName; }  // names its files, its tile and its style sheet
    const std::string& getMachineName() const { return _machineName; }
    std::uint32_t tileSortID() const { return _tileSortID; }
    int fixedPosition() const { return _fixedPosition; }  // its slot in the lobby; 0 and below: none
    bool isVisibleInLobby() const;                        // there is a picture for its tile

    virtual int getPubReleaseDate() const { return 0; }      // server seconds
    virtual Milliseconds getLastUse() const { return 0ms; }  // on the device's clock; 0: never opened
    virtual std::string getTemplate() const { return {}; }   // selects the machine's code

private:
    const MachinesHelpers& _machineHelpers;
    const std::string _idName;
    const std::string _machineName;
    const std::uint32_t _tileSortID;
    const int _fixedPosition;
};

}  // namespace client::data

using client::data::MachineThemeData;
