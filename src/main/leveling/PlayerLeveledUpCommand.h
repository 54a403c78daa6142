#pragma once
#include "Vocabulary.h"
#include "main/analytics/AnalyticsManager.h"
#include "main/common/machines/MachinesModel.h"
#include "main/leveling/PlayerLevelingEvent.h"

namespace client::leveling {

// What follows each level gained.
class PlayerLeveledUpCommand : public Command {
public:
    // The dialogs that a level may ask for.
    static constexpr std::string_view DXP_IAP_OFFER = "dxpIapOffer";
    static constexpr std::string_view VIP_INFO = "vipInfo";

    PlayerLeveledUpCommand(const PlayerLevelingEvent& event, AnalyticsManager& analytics, const MachinesModel& machines)
        : _event(event), _analytics(analytics), _machines(machines) {}

    void execute() override {
        if (!_machines.currentMachine()) return;
        _analytics.logLevelUp(_event.newLevel.getLevel(), _machines.getCurrentMachineIdName());
    }

private:
    const PlayerLevelingEvent& _event;
    AnalyticsManager& _analytics;
    const MachinesModel& _machines;
};

}  // namespace client::leveling
