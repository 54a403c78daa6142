#pragma once
#include "main/common/machines/MachinesModel.h"
#include "main/jackpots/models/JackpotsModel.h"

namespace client::jackpots::helpers {

// The jackpots beside the catalogue of machines.
class JackpotsHelpers {
public:
    JackpotsHelpers(const JackpotsModel& model, const MachinesModel& machines) : _model(model), _machines(machines) {}

    Jackpots getPlayableJackpots() const;                         // of machines that stand in the lobby
    Jackpots getLatestPlayableJackpots(std::size_t count) const;  // the one that began last comes first
    std::string getMachineId(const Value& number) const;          // its id name; empty if this program does not know it

private:
    const JackpotsModel& _model;
    const MachinesModel& _machines;
};

}  // namespace client::jackpots::helpers

using client::jackpots::helpers::JackpotsHelpers;
