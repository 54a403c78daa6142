#pragma once
#include "machine/component/anticipation/CountingComponent.h"
#include "machine/component/anticipation/standardgeneral/calculator/AbstractCalulator.h"

namespace machine::component::anticipation::standardgeneral {

// What the standard controller does in one mode of the machine.
struct AnticipationSetting {
    // A section that `mode` lacks is that of the default mode, which alone chooses the kind of calculator.
    AnticipationSetting(const XmlSection& mode, const XmlSection& defaultMode, const MachineLineList& lines);

    bool buildsUp() const { return buildUpSound != "none"; }

    std::string name;
    std::unique_ptr<calculator::AbstractCalulator> calculator;

    std::string buildUpSound;  // a path in the package; empty: the built-in sound
    std::shared_ptr<SoundItem> anticipationBuildupStandard;
    int firstDuckSoundReel = 2;
    std::optional<std::set<int>> restrictLandingSoundIds;
    double delayFinishOffsetTimeIfSymbolOnLastReel = 0;  // seconds from the reply
    CountingComponent::Pace pace;
};

}  // namespace machine::component::anticipation::standardgeneral
