#pragma once
#include <memory>
#include <vector>

#include "base/geom/Rectangle.h"

namespace zel::gpustage::texture {
class CoreTexture;
}

namespace zel::particle {

// A stretch of an emitter's path, both ends included, of which prerendered particles are captured: 1 is one whole run.
class ParticleTextureGroup {
public:
    ParticleTextureGroup(double startPathPercentageIn, double endPathPercentageIn,
                         const base::geom::Rectangle& renderBoundsIn)
        : startPathPercentage(startPathPercentageIn),
          endPathPercentage(endPathPercentageIn),
          renderBounds(renderBoundsIn) {}

    // Counts a step of the stretch: its first one and every skipFrame-th are captured.
    bool canCreateTexture();
    void addTexture(std::shared_ptr<gpustage::texture::CoreTexture> texture) {
        textureList.push_back(std::move(texture));
    }

    double startPathPercentage;
    double endPathPercentage;
    bool stillCapture = false;           // the emitter stays in place, and the particles move
    base::geom::Rectangle renderBounds;  // what a capture covers
    double yOffset = 0;                  // how far still captures have gone
    double xOffset = 0;
    double skipFrame = 1;
    std::vector<std::shared_ptr<gpustage::texture::CoreTexture>> textureList;

private:
    double _captureCount = 0;
};

}  // namespace zel::particle
