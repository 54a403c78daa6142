#pragma once

namespace client::vibration {

// Whether the device vibrates, and for how long.
struct VibrationModel {
    static constexpr const char* VIBRATION_ENABLED_COOKIE_NAME = "VIBRATION_ENABLED";  // the player's choice
    static constexpr Milliseconds DEFAULT_DURATION_MS = 50ms;

    bool useVibration = false;                                      // the server, the device and the player want it
    Milliseconds androidVibrationDurationMS = DEFAULT_DURATION_MS;  // of a pulse, on any device
};

}  // namespace client::vibration
