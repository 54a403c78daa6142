#pragma once

namespace platform::window {

// How a device is held, or a stage is turned, from the way in which the device is built to be held.
enum class Orientation { NATURAL, ROTATED_LEFT, ROTATED_RIGHT, UPSIDE_DOWN };

}  // namespace platform::window
