#pragma once
#include "machine/Forward.h"

namespace machine::component::anticipation::reelview {

// What every reel view needs of its machine.
struct ReelViewContext {
    const MachineSettings& settings;
    const SpinResultComponent& spinResult;
    DisplayComponent& display;
    const MachineSymbolList& symbolList;
    MachineTextureGroup& textureGroup;
};

}  // namespace machine::component::anticipation::reelview
