#pragma once
#include "machine/MachineBase.h"
#include "main/vip/UserTierupEvent.h"
#include "main/vip/VIPDialogs.h"
#include "main/vip/VIPModel.h"

namespace client::vip {

// Announces another tier. The points of a spin come while the reels still turn: then the machine tells it, after all
// that the turn has won.
class VIPTierUpCommand : public Command {
public:
    VIPTierUpCommand(const UserTierupEvent& event, VIPModel& model) : _event(event), _model(model) {}

    void execute() override {
        _model.unannounced.push_back(_event.tier);
        const auto machine = MachineBase::open();
        if (!machine || machine->isTurnComplete()) Dialog::openVIPTierups();
    }

private:
    const UserTierupEvent& _event;
    VIPModel& _model;
};

// The player has left the machine in the middle of a turn.
class VIPTierUpAnnounceCommand : public Command {
public:
    void execute() override { Dialog::openVIPTierups(); }
};

}  // namespace client::vip
