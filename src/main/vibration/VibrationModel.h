#pragma once

namespace client::vibration {

// Whether the device vibrates, and for how long.
struct VibrationModel {
    static constexpr const char* VIBRATION_ENABLED_COOKIE_NAME = "VIBRATION_ENABLED";  // the player's choice
    static constexpr double DEFAULT_DURATION_MS = 50;

    bool useVibration = false;                                // the server, the device and the player want it
    double androidVibrationDurationMS = DEFAULT_DURATION_MS;  // of a pulse, on any device
};

}  // namespace client::vibration
