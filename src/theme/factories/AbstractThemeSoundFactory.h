#pragma once
#include "theme/factories/IThemeSoundFactory.h"

namespace theme::factories {

// Silence, for what a product has no sound for.
class AbstractThemeSoundFactory : public IThemeSoundFactory {
public:
    std::shared_ptr<platform::sound::Sound> getLobbySound() override { return nullptr; }
    std::shared_ptr<platform::sound::Sound> getLobbyAmbientSound() override { return nullptr; }
    std::shared_ptr<platform::sound::Sound> getMachineLoadingSound() override { return nullptr; }
};

}  // namespace theme::factories
