/*
 * Opens the popup about a deactivated jackpot only if it belongs to the machine the player is at;
 * events for other machines pass silently.
 */
#pragma once
#include "main/common/machines/MachinesModel.h"
#include "main/jackpots/JackpotDialogs.h"
#include "main/jackpots/events/JackpotEvent.h"

namespace client::jackpots::commands {

class JackpotDeactivatedCommand : public Command {
public:
    JackpotDeactivatedCommand(const events::JackpotEvent& event, const MachinesModel& machines)
        : _event(event), _machines(machines) {}

    void execute() override {
        if (_event.jackpot.machineId == _machines.getCurrentMachineIdName()) Dialog::openJackpotDeactivatedDialog();
    }

private:
    // Kept by reference, so the event must live until execute() is done.
    const events::JackpotEvent& _event;
    const MachinesModel& _machines;
};

}  // namespace client::jackpots::commands
