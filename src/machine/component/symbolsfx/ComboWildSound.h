#pragma once
#include "machine/LineResult.h"

namespace machine::component::symbolsfx {

// The sound of a line that wilds have helped another symbol to win.
class ComboWildSound {
public:
    void load(MachineResources& resources, const MachineSettings& settings);
    SoundItem* forLine(const LineResult& result) const;  // null for any other line, or if the package has none

private:
    std::shared_ptr<SoundItem> _sound;
};

}  // namespace machine::component::symbolsfx
