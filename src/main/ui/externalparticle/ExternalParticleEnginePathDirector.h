#pragma once
#include "main/ui/externalparticle/ExternalParticleEngineSettings.h"
#include "main/ui/externalparticle/IParticleEngine.h"
#include "main/ui/externalparticle/PathTimeline.h"

namespace client::ui::externalparticle {

// An emitter: moves a marker along its paths, and has an engine release particles there at fixed steps of the way, so
// that their density does not depend on the frame rate. Its owner places its container, and ticks it.
class ExternalParticleEnginePathDirector : public Object {
public:
    explicit ExternalParticleEnginePathDirector(std::shared_ptr<TextureGroup> textureGroup)
        : _textureGroup(std::move(textureGroup)) {}

    const std::shared_ptr<Container2d>& getContainer() const { return _container; }

    // Begins anew. Settings that can't work are an Error, and leave it empty.
    void updateSettings(const ExternalParticleEngineSettings& settings);
    void tick(double dt);  // seconds
    void destroy();

private:
    std::vector<ParticlePath> paths() const;
    void startRun();
    void advanceRun(double dt);

    const std::shared_ptr<TextureGroup> _textureGroup;
    const std::shared_ptr<Container2d> _container = create<Container2d>();
    ExternalParticleEngineSettings::Director _settings;
    std::shared_ptr<IParticleEngine> _engine;
    std::optional<PathTimeline> _timeline;
    std::optional<GameTween> _run;
    double _emittedProgress = 0;
    std::optional<Point> _lastProgressPoint;
    std::int64_t _repeats = 0;
};

}  // namespace client::ui::externalparticle
