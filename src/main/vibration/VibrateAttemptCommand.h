#pragma once
#include "Vocabulary.h"
#include "main/vibration/VibrationModel.h"
#include "platform/device/Vibrator.h"

namespace client::vibration {

// One pulse on any device that can, whatever the server and the player have chosen.
class VibrateAttemptCommand : public Command {
public:
    explicit VibrateAttemptCommand(VibrationModel& model) : _model(model) {}

    void execute() override { platform::device::Vibrator::vibrate(_model.androidVibrationDurationMS); }

private:
    const VibrationModel& _model;
};

}  // namespace client::vibration
