/*
 * Brings the choice that ChestSettingsEventsUpdateCommand has stored back into the model.
 */
#pragma once
#include "main/chests/models/ChestSettingsModel.h"
#include "zel/data/IPersistanceManager.h"

namespace client::chests::commands {

// Reads the player's choice from the settings store, at each log-in.
class ChestSettingsProcessBootVarsCommand : public Command {
public:
    ChestSettingsProcessBootVarsCommand(models::ChestSettingsModel& model, zel::data::IPersistanceManager& store)
        : _model(model), _store(store) {}

    void execute() override {
        // Events are on unless the store says otherwise: true is handed over as the default both
        // to the store and to the reading of the flag.
        _model.eventsEnabled = _store.getData(models::ChestSettingsModel::EVENTS_ENABLED_COOKIE_NAME, true).flag(true);
        Log::debug(this, "_model.eventsEnabled :", _model.eventsEnabled);
    }

private:
    models::ChestSettingsModel& _model;
    zel::data::IPersistanceManager& _store;
};

}  // namespace client::chests::commands
