/*
 * Reads an emitter's stored settings: the engine's part is kept as it is, and the director's part
 * becomes typed fields. Ranges are left to the director, which refuses a step or a travel time of
 * 0 when it takes the settings.
 */
#include "main/ui/externalparticle/ExternalParticleEngineSettings.h"

namespace client::ui::externalparticle {

ExternalParticleEngineSettings::ExternalParticleEngineSettings(const Value& data)
    : engineSettings(data["engineSettings"]) {
    const Value& director = data["directorSettings"];
    for (const Value& id : director["markerGroupTextureGroupLookupIDS"].items()) {
        directorSettings.markerGroupTextureGroupLookupIDS.push_back(id.text());
    }
    // Their order counts, as the director travels them one after another, behind the paths from
    // the atlas.
    for (const Value& path : director["appendedParticlePaths"].items()) {
        directorSettings.appendedParticlePaths.emplace_back(path);
    }
    directorSettings.pathTravelTime = director["pathTravelTime"].number();
    directorSettings.progressIntervalStep = director["progressIntervalStep"].number();
    directorSettings.loop = director["loop"].whole(FOR_EVER);
}

}  // namespace client::ui::externalparticle
