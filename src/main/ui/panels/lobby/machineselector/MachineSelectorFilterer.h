#pragma once
#include "main/ui/panels/lobby/machineselector/MachineSelectorModel.h"

namespace client::ui::panels::lobby::machineselector {

// Turns the catalogue into the tiles of one filter, in their order.
class MachineSelectorFilterer {
public:
    static constexpr std::size_t RECENT_FILTER_LIMIT = 32;

    explicit MachineSelectorFilterer(const MachinesModel& machines) : _machines(machines) {}

    MachineList getFilteredList(std::string_view filterType = MachineSelectorFilterTypes::FIVE_REEL) const;

private:
    const MachinesModel& _machines;
};

}  // namespace client::ui::panels::lobby::machineselector
