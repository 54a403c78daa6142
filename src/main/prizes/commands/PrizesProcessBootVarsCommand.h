#pragma once
#include "main/common/bootvars/BootvarsEvent.h"
#include "main/prizes/models/PrizeRewardModel.h"

namespace client::prizes::commands {

// Each log-in starts with no reward under way.
class PrizesProcessBootVarsCommand : public Command {
public:
    PrizesProcessBootVarsCommand(const common::bootvars::BootvarsEvent& event, PrizeRewardModel& model)
        : _event(event), _model(model) {}

    void execute() override {
        _model = {.prizeSunsetDialogContents = _event.setting("prizeSunsetDialogContents").text(),
                  .sunSetDialogShownInSession = _model.sunSetDialogShownInSession};
    }

private:
    const common::bootvars::BootvarsEvent& _event;
    PrizeRewardModel& _model;
};

}  // namespace client::prizes::commands
