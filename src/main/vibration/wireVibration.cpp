/*
 * Registers a single VibrationModel and binds three events to their commands, so that the pulse
 * length stored at boot is the one that the settings command uses.
 */
#include "Vocabulary.h"
#include "main/vibration/VibrateAttemptCommand.h"
#include "main/vibration/VibrateEvent.h"
#include "main/vibration/VibrationProcessBootVarsCommand.h"
#include "main/vibration/VibrationSettingsUpdateCommand.h"

namespace client {

void wireVibration(Wiring& w) {
    using namespace vibration;
    w.single<VibrationModel>();
    w.on<VibrationProcessBootVarsCommand>(common::bootvars::BootvarsEvent::PROCESS);
    w.on<VibrationSettingsUpdateCommand>(VibrationSettingsEvent::UPDATE);
    w.on<VibrateAttemptCommand>(VibrateEvent::ATTEMPT);
}

}  // namespace client
