/*
 * Copies three start-up settings into the DeepCutModel, whose offersToggle() then needs both flags
 * to be true.
 */
#pragma once
#include "main/common/bootvars/BootvarsEvent.h"
#include "main/deepcut/model/DeepCutModel.h"

namespace client::deepcut::commands {

class DeepCutProcessBootVarsCommand : public Command {
public:
    DeepCutProcessBootVarsCommand(const common::bootvars::BootvarsEvent& event, DeepCutModel& model)
        : _event(event), _model(model) {}

    void execute() override {
        _model.userBefore3Point4 = flag("userBefore3Point4");
        _model.minSecsBetweenPrizeSystemChange = _event.setting("minSecsBetweenPrizeSystemChange").number(0);
        _model.allowPrizeSystemToggle = flag("allowPrizeSystemToggle");
    }

private:
    // A flag that wasn't sent counts as true; only one that is sent and converts to false turns it
    // off. With neither flag sent, offersToggle() is therefore true.
    bool flag(std::string_view key) const {
        const Value& sent = _event.setting(key);
        return sent.isMissing() || sent.toBool();
    }

    const common::bootvars::BootvarsEvent& _event;
    DeepCutModel& _model;
};

}  // namespace client::deepcut::commands
