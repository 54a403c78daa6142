#pragma once
#include "ParticlePath.h"
#include "Vocabulary.h"

namespace client::ui::externalparticle {

// All that an emitter does, as it is stored with an atlas.
struct ExternalParticleEngineSettings {
    static constexpr std::int64_t FOR_EVER = -1;

    struct Director {
        std::vector<std::string> markerGroupTextureGroupLookupIDS;  // paths among the atlas's metadata
        std::vector<ParticlePath> appendedParticlePaths;
        double pathTravelTime = 0;        // seconds of one run along all paths
        double progressIntervalStep = 0;  // the share of a run from one emission to the next
        std::int64_t loop = FOR_EVER;     // runs after the first
    };

    explicit ExternalParticleEngineSettings(const Value& data);

    Value engineSettings;  // each kind of engine reads its own
    Director directorSettings;
};

}  // namespace client::ui::externalparticle
