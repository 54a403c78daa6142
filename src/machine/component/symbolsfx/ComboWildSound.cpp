/*
 * Loads one sound and hands it out for lines in which a wild stood in for another symbol; other
 * lines get null.
 */
#include "machine/component/symbolsfx/ComboWildSound.h"

#include "machine/MachineResources.h"
#include "machine/MachineSymbolData.h"
#include "machine/settings/MachineSettings.h"
#include "main/Core.h"
#include "main/managers/sound/SFXEngine.h"

namespace machine::component::symbolsfx {

void ComboWildSound::load(MachineResources& resources, const MachineSettings& settings) {
    _sound = resources.loadSound(*Core::sfxEngine, "machine/ComboWild.somesfx",
                                 settings.legacySpinMusicComponentSettings.comboWildSoundVolume);
}

SoundItem* ComboWildSound::forLine(const LineResult& result) const {
    // A result whose item is the wild itself is ruled out, however many wilds it counts.
    const bool wasHelped = result.getItemId() != MachineSymbolData::SRV_ID_WILD && result.getWildCount() > 0;
    return wasHelped ? _sound.get() : nullptr;
}

}  // namespace machine::component::symbolsfx
