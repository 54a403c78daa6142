/*
 * Reads the message and the attribute names for blocked packages from a configuration event into
 * the purchase model.
 */
#pragma once
#include "main/common/bootvars/BootvarsEvent.h"
#include "main/common/purchasing/PurchaseModel.h"

namespace client::common::purchasing::commands {

// Takes over which packages may not be bought.
class PurchaseProcessBootVarsCommand : public Command {
public:
    PurchaseProcessBootVarsCommand(const bootvars::BootvarsEvent& event, PurchaseModel& model)
        : _event(event), _model(model) {}

    void execute() override {
        _model.blockedIAPMsg = _event.setting("blockedIAPMsg").text();
        // The list is emptied first, so a second configuration replaces the names of the first
        // instead of adding to them.
        _model.blockedIAPAttributes.clear();
        for (const Value& name : _event.setting("blockedIAPAttributes").items()) {
            _model.blockedIAPAttributes.push_back(name.text());
        }
    }

private:
    const bootvars::BootvarsEvent& _event;
    PurchaseModel& _model;
};

}  // namespace client::common::purchasing::commands
