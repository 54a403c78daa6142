/*
 * Settles whether the device vibrates, and for how long, from the boot variables. The server's
 * setting, the device and the player's stored choice each yield a yes or no, and only three yeses
 * set useVibration in the model. The length of a pulse goes into the same model.
 */
#pragma once
#include "main/common/bootvars/BootvarsEvent.h"
#include "main/vibration/VibrationModel.h"
#include "platform/device/Vibrator.h"
#include "zel/data/IPersistanceManager.h"

namespace client::vibration {

// Server, device and player must all agree to vibration.
class VibrationProcessBootVarsCommand : public Command {
public:
    VibrationProcessBootVarsCommand(const common::bootvars::BootvarsEvent& event, VibrationModel& model,
                                    zel::data::IPersistanceManager& store)
        : _event(event), _model(model), _store(store) {}

    void execute() override {
        const Value& quality = _event.setting("deviceQualitySettings");
        if (quality.isMissing()) Log::debug(this, "deviceQualitySettings not found");
        // All three answers are fetched before they are joined, so the log line shows each one
        // even when the first is no.
        const bool isAllowed = quality["enableVibration"].flag();
        const bool isSupported = platform::device::Vibrator::isSupported();
        const bool isChosen = _store.getData(VibrationModel::VIBRATION_ENABLED_COOKIE_NAME).flag();
        Log::debug(this, "Vibration", "allowed", isAllowed, "supported", isSupported, "chosen", isChosen);
        _model.useVibration = isAllowed && isSupported && isChosen;
        // Without a setting, number() gets 50 to fall back on.
        _model.androidVibrationDurationMS = Milliseconds(
            _event.setting("androidVibrationDurationMS").number(VibrationModel::DEFAULT_DURATION_MS.count()));
    }

private:
    const common::bootvars::BootvarsEvent& _event;
    VibrationModel& _model;
    zel::data::IPersistanceManager& _store;
};

}  // namespace client::vibration
