/*
 * Copies the recommended games from the boot variables into SettingsModel and then announces that
 * the settings are done. The event goes out even if no game was listed.
 */
#pragma once
#include "main/common/bootvars/BootvarsEvent.h"
#include "main/settings/ProcessBootVarsEvent.h"
#include "main/settings/SettingsModel.h"

namespace client::settings {

// Reads which games the settings recommend.
class SettingsBootVarsCommand : public Command {
public:
    SettingsBootVarsCommand(const common::bootvars::BootvarsEvent& event, SettingsModel& model,
                            EventDispatcher& eventBus)
        : _event(event), _model(model), _eventBus(eventBus) {}

    void execute() override {
        for (const auto& [name, app] : _event.setting("infoPanelCrossPromoApps").members()) {
            // An entry without clickUrl is skipped. The member's name is kept as the game's name,
            // by which SettingsDialog looks up the icon.
            if (app.has("clickUrl")) _model.infoPanelCrossPromoApps.push_back({name, app["clickUrl"].text()});
        }
        // Sent after the loop, so that listeners find the list in the model complete.
        _eventBus.dispatchEvent(ProcessBootVarsEvent(ProcessBootVarsEvent::COMPLETE));
    }

private:
    const common::bootvars::BootvarsEvent& _event;
    SettingsModel& _model;
    EventDispatcher& _eventBus;
};

}  // namespace client::settings
