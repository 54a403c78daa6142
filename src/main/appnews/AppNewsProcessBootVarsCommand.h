#pragma once
#include "main/appnews/AppNewsModel.h"
#include "main/common/bootvars/BootvarsEvent.h"

namespace client::appnews {

// Takes the news from the start-up configuration. News that can't be read are none.
class AppNewsProcessBootVarsCommand : public Command {
public:
    AppNewsProcessBootVarsCommand(const common::bootvars::BootvarsEvent& event, AppNewsModel& model)
        : _event(event), _model(model) {}

    void execute() override;

private:
    const common::bootvars::BootvarsEvent& _event;
    AppNewsModel& _model;
};

}  // namespace client::appnews
