#pragma once
#include "main/common/bootvars/BootvarsEvent.h"
#include "main/prizes/models/PrizeRewardModel.h"

namespace client::prizes::commands {

// Each log-in starts with no reward under way. One without a notice leaves the last in place.
class PrizesProcessBootVarsCommand : public Command {
public:
    PrizesProcessBootVarsCommand(const common::bootvars::BootvarsEvent& event, PrizeRewardModel& model)
        : _event(event), _model(model) {}

    void execute() override {
        const std::string notice = _event.setting("prizeSunsetDialogContents").text();
        _model = {.prizeSunsetDialogContents = notice.empty() ? _model.prizeSunsetDialogContents : notice,
                  .sunSetDialogShownInSession = _model.sunSetDialogShownInSession};
    }

private:
    const common::bootvars::BootvarsEvent& _event;
    PrizeRewardModel& _model;
};

}  // namespace client::prizes::commands
