/*
 * Two commands that share one ExternalNewsModel: the first fills it from the boot variables, the
 * second reads it to open the page. The boot variables must therefore be processed first, or the
 * second goes by what the model held before.
 */
#pragma once
#include "main/common/bootvars/BootvarsEvent.h"
#include "main/externalnews/ExternalNewsModel.h"

namespace client::externalnews {

class ExternalNewsProcessBootVarsCommand : public Command {
public:
    ExternalNewsProcessBootVarsCommand(const common::bootvars::BootvarsEvent& event, ExternalNewsModel& model)
        : _event(event), _model(model) {}

    void execute() override {
        const std::string url = _event.setting("onloadWebviewURL").text();
        const std::string type = _event.setting("onloadWebviewType").text();
        // An address without a type, or a type without an address, counts as no page at all.
        if (!url.empty() && !type.empty()) _model = {.externalURL = url, .type = type, .enabled = true};
    }

private:
    const common::bootvars::BootvarsEvent& _event;
    ExternalNewsModel& _model;
};

// Shows the page, if there is one. That for which the start waits is shown only once.
class ExternalNewsShowOnStartupCommand : public Command {
public:
    ExternalNewsShowOnStartupCommand(ExternalNewsModel& model, EventDispatcher& eventBus)
        : _model(model), _eventBus(eventBus) {}

    void execute() override;

private:
    ExternalNewsModel& _model;
    EventDispatcher& _eventBus;
};

}  // namespace client::externalnews
