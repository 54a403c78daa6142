/*
 * Declares the command that turns a landed key into a request to the server, and holds the shared
 * models that its reply changes.
 */
#pragma once
#include "main/net/AskingCommand.h"
#include "main/ui/panels/lobby/machineselector/MachineSelectorModel.h"
#include "main/unlocking/MachineUnlockingEvent.h"
#include "main/unlocking/UnlockingMachineKeysModel.h"

namespace client::unlocking {

// Spends keys on a machine: as many as the server says that it took.
class UseKeyToUnlockMachineCommand : public AskingCommand {
public:
    using Selector = ui::panels::lobby::machineselector::MachineSelectorModel;

    UseKeyToUnlockMachineCommand(const MachineUnlockingEvent& event, UnlockingMachineKeysModel& model,
                                 Selector& selector, const MachinesModel& machines, const UserManager& users,
                                 GameRequestManager& requests, EventDispatcher& eventBus, Context& context)
        : AskingCommand(context),
          _machineId(event.machineID),
          _model(model),
          _selector(selector),
          _machines(machines),
          _users(users),
          _requests(requests),
          _eventBus(eventBus) {}

    void execute() override;

private:
    void repliedH(const Value& reply) override;
    void failedH(const Value& error) override;
    // Called when the requirement has come down to 0; it does nothing if the machine is unknown or
    // not locked.
    void unlockMachine() const;

    // Copied from the event, because the reply is handled after execute() has returned.
    const int _machineId;
    UnlockingMachineKeysModel& _model;
    // Its unlocking flag has to be cleared on either outcome.
    Selector& _selector;
    const MachinesModel& _machines;
    // Const, although repliedH() subtracts keys: the player's number is reached through pointers.
    const UserManager& _users;
    GameRequestManager& _requests;
    EventDispatcher& _eventBus;
};

}  // namespace client::unlocking
