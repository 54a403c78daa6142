#pragma once
#include "Vocabulary.h"
#include "platform/window/Orientation.h"

namespace client::app {

// Keeps the stage wide however the device is turned.
class OrientationWatch {
public:
    explicit OrientationWatch(platform::window::NativeStage& stage);

    void check();

private:
    using Orientation = platform::window::Orientation;

    std::optional<Orientation> stageFor(Orientation device) const;

    platform::window::NativeStage& _stage;
    const bool _flatDefaultOrientation;  // the device is built to be held wide
    std::optional<Orientation> _currentOrientation;
};

}  // namespace client::app
