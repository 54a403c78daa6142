/*
 * Settles which filter is in force after the boot settings arrive, then stores it.
 */
#pragma once
#include "main/common/bootvars/BootvarsEvent.h"
#include "main/ui/panels/lobby/machineselector/MachineSelectorModel.h"

namespace client::ui::panels::lobby::machineselector {

// Chooses the filter of a log-in: the server's, else the player's last.
class MachineSelectorBootVarsProcessingCommand : public Command {
public:
    MachineSelectorBootVarsProcessingCommand(const common::bootvars::BootvarsEvent& event, MachineSelectorModel& model)
        : _event(event), _model(model) {}

    void execute() override {
        std::string type = _event.setting("machineSelectorFilterType").text();
        if (type.empty()) type = _model.clientCookieFilterType();
        // Checked after the choice, so a bad server value doesn't fall back to the player's. If
        // the server sends ALL while the cookie says RECENT, the result is FIVE_REEL.
        if (!MachineSelectorFilterTypes::isSelectable(type)) type = MachineSelectorFilterTypes::FIVE_REEL;
        _model.filterType = type;
        _model.storeFilterType();
    }

private:
    const common::bootvars::BootvarsEvent& _event;
    MachineSelectorModel& _model;
};

}  // namespace client::ui::panels::lobby::machineselector
