#pragma once
#include "main/ui/externalparticle/IParticleEngine.h"
#include "main/ui/externalparticle/types/defaultparticle/DefaultParticleSettings.h"
#include "zel/particle/ParticleEngine2d.h"

namespace client::ui::externalparticle::types::defaultparticle {

// Particles that show frame movies of an atlas. All of one movie show the same frame, and are drawn at once.
class DefaultParticleEngine : public zel::particle::ParticleEngine2d, public IParticleEngine {
public:
    static constexpr std::int64_t MOST_A_BATCH = 500;
    static constexpr std::size_t MOST_ALIVE = 10'000;  // beyond, an emission releases nothing

    DefaultParticleEngine();

    void init(const TextureGroup& textureGroup, const Value& engineSettingsData) override;
    std::shared_ptr<Display2d> getDisplay() override { return sharedFrom<Display2d>(this); }
    void tick(double dt) override;
    void destroy() override { ParticleEngine2d::destroy(); }
    void createParticles(Point position, std::optional<Point> lastProgressPoint) override;

    void render(zel::gpustage::RenderProcess& process) override;

private:
    struct Animation {
        std::string id;
        std::shared_ptr<FrameMovie2d> player;
        double size;  // the width of its first frame
    };
    struct Group {
        DefaultParticleSettings settings;
        std::size_t animation;
    };

    std::size_t addAnimation(const TextureGroup& textureGroup, const std::string& id);
    void renderAnimation(zel::gpustage::RenderProcess& process, std::size_t animation);

    std::vector<Animation> _animations;
    std::vector<Group> _groups;
    std::int64_t _spawnAmount = 0;
};

}  // namespace client::ui::externalparticle::types::defaultparticle
