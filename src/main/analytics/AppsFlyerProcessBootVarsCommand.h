/*
 * Takes the two settings of install attribution from the start-up configuration and enables it
 * once both have come together. The flag is read later, by the command that initialises
 * attribution.
 */
#pragma once
#include "main/analytics/AppsFlyerModel.h"
#include "main/common/bootvars/BootvarsEvent.h"

namespace client::analytics {

// Install attribution runs only where the server names both of its keys.
class AppsFlyerProcessBootVarsCommand : public Command {
public:
    AppsFlyerProcessBootVarsCommand(const common::bootvars::BootvarsEvent& event, AppsFlyerModel& model)
        : _event(event), _model(model) {}

    void execute() override {
        // Both are read before the test, so that a missing key does not keep the app id from being
        // stored.
        const bool hasKey = read("appsFlyerDeveloperKey", _model.developerKey);
        const bool hasAppId = read("appsFlyerAppId", _model.appID);
        // Set but never cleared here: a later configuration that lacks one leaves attribution
        // enabled.
        if (hasKey && hasAppId) _model.enabled = true;
    }

private:
    // Tells whether the entry exists, not whether it holds text: an entry with an empty text
    // counts as present.
    bool read(const std::string& key, std::string& setting) const {
        const Value& value = _event.vars[key];
        if (value.isMissing()) Log::debug(this, "No " + key, "default", "");
        setting = value.text();
        return !value.isMissing();
    }

    const common::bootvars::BootvarsEvent& _event;
    AppsFlyerModel& _model;
};

}  // namespace client::analytics
