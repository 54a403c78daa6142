/*
 * Makes a new engine for a name that matches the full dotted one exactly. Any other name is logged
 * and gives null, which the director turns into an Error.
 */
#include "main/ui/externalparticle/ParticleEngineClassFactory.h"

#include "main/ui/externalparticle/types/defaultparticle/DefaultParticleEngine.h"

namespace client::ui::externalparticle {

std::shared_ptr<IParticleEngine> ParticleEngineClassFactory::produce(const std::string& name) {
    if (name == "main.ui.externalparticle.types.defaultparticle.DefaultParticleEngine") {
        return create<types::defaultparticle::DefaultParticleEngine>();
    }
    Log::debug(typeid(ParticleEngineClassFactory), "No such particle engine: " + name);
    return nullptr;
}

}  // namespace client::ui::externalparticle
