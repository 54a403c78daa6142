/*
 * Applies a changed vibration switch to the model at once, and writes it to the store under the
 * cookie name from which the boot command reads the player's choice.
 */
#pragma once
#include "main/vibration/VibrationModel.h"
#include "main/vibration/VibrationSettingsEvent.h"
#include "platform/device/Vibrator.h"
#include "zel/data/IPersistanceManager.h"

namespace client::vibration {

// Keeps the player's choice, and confirms a yes with a pulse.
class VibrationSettingsUpdateCommand : public Command {
public:
    VibrationSettingsUpdateCommand(const VibrationSettingsEvent& event, VibrationModel& model,
                                   zel::data::IPersistanceManager& store)
        : _event(event), _model(model), _store(store) {}

    void execute() override {
        _model.useVibration = _event.value;
        _store.setData(VibrationModel::VIBRATION_ENABLED_COOKIE_NAME, _event.value);
        // The length is the one in the model: 50 ms until the boot variables have set another.
        if (_event.value) platform::device::Vibrator::vibrate(_model.androidVibrationDurationMS);
    }

private:
    const VibrationSettingsEvent& _event;
    VibrationModel& _model;
    zel::data::IPersistanceManager& _store;
};

}  // namespace client::vibration
