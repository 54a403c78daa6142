#pragma once
#include "Vocabulary.h"

namespace client::ui::externalparticle {

// One way of making and drawing the particles that a director asks for.
class IParticleEngine {
public:
    virtual ~IParticleEngine() = default;

    // Settings that it can't work with are an Error.
    virtual void init(const TextureGroup& textureGroup, const Value& engineSettingsData) = 0;
    virtual std::shared_ptr<Display2d> getDisplay() = 0;
    virtual void tick(double dt) = 0;  // seconds
    virtual void destroy() = 0;        // drops every particle
    virtual void createParticles(Point position, std::optional<Point> lastProgressPoint) = 0;
};

}  // namespace client::ui::externalparticle
