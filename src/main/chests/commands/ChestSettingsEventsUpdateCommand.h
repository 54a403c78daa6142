/*
 * Applies a change of the events setting: to the model for this session, to the store for later
 * ones, and then to whoever listens.
 */
#pragma once
#include "main/chests/events/ChestSettingsEvent.h"
#include "main/chests/models/ChestSettingsModel.h"
#include "zel/data/IPersistanceManager.h"

namespace client::chests::commands {

// Keeps the player's choice.
class ChestSettingsEventsUpdateCommand : public Command {
public:
    ChestSettingsEventsUpdateCommand(const events::ChestSettingsEvent& event, models::ChestSettingsModel& model,
                                     zel::data::IPersistanceManager& store, EventDispatcher& eventBus)
        : _isOn(event.value), _model(model), _store(store), _eventBus(eventBus) {}

    void execute() override {
        _model.eventsEnabled = _isOn;
        // ChestSettingsProcessBootVarsCommand reads the same key at log-in, so key and kind of
        // value must stay alike in both.
        _store.setData(models::ChestSettingsModel::EVENTS_ENABLED_COOKIE_NAME, _isOn);
        // Comes last, so that listeners find the new value in the model as well as in the event.
        _eventBus.dispatchEvent(events::ChestSettingsEvent(events::ChestSettingsEvent::EVENTS_TOGGLE_UPDATED, _isOn));
    }

private:
    const bool _isOn;
    models::ChestSettingsModel& _model;
    zel::data::IPersistanceManager& _store;
    EventDispatcher& _eventBus;
};

}  // namespace client::chests::commands
