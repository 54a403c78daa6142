#pragma once
#include "main/data/UserManager.h"
#include "main/unlocking/KeyMeterUI.h"
#include "main/unlocking/MachineUnlockingEvent.h"

namespace client::unlocking {

// Keeps the meter on the player's keys, sends one where a tile asks for it, and has it used when it lands.
class KeyMeterUIMediator : public Mediator {
public:
    KeyMeterUIMediator(KeyMeterUI& view, const UserManager& users, EventDispatcher& eventBus)
        : _view(view), _keys(users.currentPlayer()->keysCollected()), _eventBus(eventBus) {}

    void initialize() override;

private:
    void keysH();
    void attemptH(const MachineUnlockingEvent& event);
    void landedH();

    KeyMeterUI& _view;
    const std::shared_ptr<ActiveNumber> _keys;
    EventDispatcher& _eventBus;
    std::optional<int> _machineIDtoApplyKeyTo;
};

}  // namespace client::unlocking
