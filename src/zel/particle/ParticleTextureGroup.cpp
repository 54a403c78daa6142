/*
 * Picks the steps of a stretch that are captured.
 */
#include "zel/particle/ParticleTextureGroup.h"

#include <cmath>

namespace zel::particle {

bool ParticleTextureGroup::canCreateTexture() {
    ++_captureCount;
    // With a skipFrame of 3: steps 1, 3, 6, 9.
    return _captureCount == 1 || std::fmod(_captureCount, skipFrame) == 0;
}

}  // namespace zel::particle
