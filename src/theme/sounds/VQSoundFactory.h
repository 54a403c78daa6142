/*
 * Overrides two of the three sounds; getLobbyAmbientSound() stays with the base, which returns
 * null, so there is silence.
 */
#pragma once
#include "Vocabulary.h"
#include "theme/factories/AbstractThemeSoundFactory.h"

namespace theme::sounds {

// The music of Velvet Queens.
class VQSoundFactory : public factories::AbstractThemeSoundFactory {
public:
    std::shared_ptr<platform::sound::Sound> getLobbySound() override;
    std::shared_ptr<platform::sound::Sound> getMachineLoadingSound() override;
};

}  // namespace theme::sounds
