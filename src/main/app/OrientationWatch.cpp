/*
 * Follows the device's orientation by comparing it at each check with the one seen last, and turns
 * the stage when it has changed. Which way the stage turns depends on how the device is built,
 * which the constructor works out once.
 */
#include "main/app/OrientationWatch.h"

#include "main/Core.h"
#include "platform/window/NativeStage.h"

namespace client::app {

using enum platform::window::Orientation;

namespace {

bool isSideways(platform::window::Orientation orientation) {
    return orientation == ROTATED_LEFT || orientation == ROTATED_RIGHT;
}

}  // namespace

// Width and height are those of the stage as it is turned now: 1920 by 1080 at ROTATED_LEFT is an
// upright device, the same size at NATURAL a flat one.
OrientationWatch::OrientationWatch(platform::window::NativeStage& stage)
    : _stage(stage), _flatDefaultOrientation((stage.width() > stage.height()) != isSideways(stage.orientation())) {
    Log::debug(this, "Rotation: ", "flat", _flatDefaultOrientation, "width", stage.width(), "height", stage.height(),
               "stage", static_cast<int>(stage.orientation()), "device", static_cast<int>(stage.deviceOrientation()));
}

void OrientationWatch::check() {
    const Orientation device = _stage.deviceOrientation();
    if (device == _currentOrientation) return;
    if (const auto turned = stageFor(device)) _stage.setOrientation(*turned);
    // Set last, because stageFor still needs the orientation before this one.
    _currentOrientation = device;
}

auto OrientationWatch::stageFor(Orientation device) const -> std::optional<Orientation> {
    if (_flatDefaultOrientation) {
        if (!isSideways(device)) return device;
        return _currentOrientation == NATURAL ? NATURAL : UPSIDE_DOWN;
    }
    // No answer leaves the stage as it was, which keeps it wide while the device is upright.
    if (!isSideways(device)) return std::nullopt;
    if (Core::kindleOrientationHack) return device;
    return device == ROTATED_LEFT ? ROTATED_RIGHT : ROTATED_LEFT;
}

}  // namespace client::app
