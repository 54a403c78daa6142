#pragma once
#include "main/ui/externalparticle/IParticleEngine.h"

namespace client::ui::externalparticle {

// The kinds of engine, by the names under which settings ask for them.
class ParticleEngineClassFactory {
public:
    static std::shared_ptr<IParticleEngine> produce(const std::string& name);  // null if there is none
};

}  // namespace client::ui::externalparticle
