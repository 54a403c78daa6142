#pragma once
#include "Vocabulary.h"

namespace platform::sound {
class Sound;
}

namespace theme::factories {

// The product's own music. Null: it stays silent there.
class IThemeSoundFactory {
public:
    virtual ~IThemeSoundFactory() = default;

    virtual std::shared_ptr<platform::sound::Sound> getLobbySound() = 0;
    virtual std::shared_ptr<platform::sound::Sound> getLobbyAmbientSound() = 0;
    virtual std::shared_ptr<platform::sound::Sound> getMachineLoadingSound() = 0;
};

}  // namespace theme::factories
