#pragma once
#include "main/common/bootvars/BootvarsEvent.h"
#include "main/rateapp/RateAppModel.h"

namespace client::rateapp {

// Takes its keys from the start-up configuration. Each that is missing is reported, and nobody is asked.
class RateAppProcessBootVarsCommand : public Command {
public:
    RateAppProcessBootVarsCommand(const common::bootvars::BootvarsEvent& event, RateAppModel& model)
        : _event(event), _model(model) {}

    void execute() override;

private:
    const Value& take(const char* key, const char* defaultValue);

    const common::bootvars::BootvarsEvent& _event;
    RateAppModel& _model;
};

}  // namespace client::rateapp
