/*
 * Turns elapsed time into particles: a tween runs from 0 to 1, each tick catches up with it in
 * fixed steps, and at each step the timeline gives the place where the engine releases particles.
 * Nothing is emitted until updateSettings has succeeded. After the last run the engine is still
 * ticked, for the particles that are already out.
 */
#include "main/ui/externalparticle/ExternalParticleEnginePathDirector.h"

#include "main/ui/externalparticle/ParticleEngineClassFactory.h"

namespace client::ui::externalparticle {

namespace {

constexpr double SMALLEST_STEP = 0.0005;  // one tick may have to take all steps of a run

}  // namespace

void ExternalParticleEnginePathDirector::updateSettings(const ExternalParticleEngineSettings& settings) {
    destroy();
    _settings = settings.directorSettings;
    // Negated, so that NaN is refused as well. The limit keeps a run to about 2000 steps.
    if (!(_settings.progressIntervalStep >= SMALLEST_STEP)) throw base::Error("progressIntervalStep is too small");
    if (!(_settings.pathTravelTime > 0)) throw base::Error("pathTravelTime must be above 0");
    PathTimeline timeline(paths());
    const std::string name = settings.engineSettings["particleEngineClassDefinition"].text();
    const auto engine = ParticleEngineClassFactory::produce(name);
    if (!engine) throw base::Error("No such particle engine: " + name);
    engine->init(*_textureGroup, settings.engineSettings);

    // The checks, the paths and the engine's init may throw, so engine and timeline are stored
    // only after them. A failure thus leaves no run, and tick has nothing to do.
    _engine = engine;
    _timeline = std::move(timeline);
    _container->addChild(_engine->getDisplay());
    _repeats = 0;
    startRun();
}

std::vector<ParticlePath> ExternalParticleEnginePathDirector::paths() const {
    std::vector<ParticlePath> all;
    for (const std::string& id : _settings.markerGroupTextureGroupLookupIDS) {
        all.emplace_back(_textureGroup->getMetaData(id));
    }
    all.insert(all.end(), _settings.appendedParticlePaths.begin(), _settings.appendedParticlePaths.end());
    return all;
}

void ExternalParticleEnginePathDirector::startRun() {
    _emittedProgress = 0;
    _run = GameTween::fromTo(0, 1, _settings.pathTravelTime);
}

void ExternalParticleEnginePathDirector::tick(double dt) {
    if (_run) advanceRun(dt);
    if (_engine) _engine->tick(dt);
}

void ExternalParticleEnginePathDirector::advanceRun(double dt) {
    _run->tick(dt);
    // With a step of 0.25, nothing emitted yet and the tween at 0.6, this emits at 0.25 and 0.5;
    // the remaining 0.1 waits for the next tick. The progress stays below 1.
    while (_emittedProgress + _settings.progressIntervalStep < _run->getValue()) {
        _emittedProgress += _settings.progressIntervalStep;
        const Point marker = _timeline->at(_emittedProgress);
        _engine->createParticles(marker, std::exchange(_lastProgressPoint, marker));
    }
    if (!_run->isComplete()) return;
    _run.reset();
    // A loop of 2 makes three runs: the count is 0 and 1 at the first two ends, and 2 at the last.
    if (_settings.loop == ExternalParticleEngineSettings::FOR_EVER || _repeats++ < _settings.loop) startRun();
}

void ExternalParticleEnginePathDirector::destroy() {
    _run.reset();
    _timeline.reset();
    _lastProgressPoint.reset();
    _container->removeChildren();
    if (_engine) std::exchange(_engine, nullptr)->destroy();
}

}  // namespace client::ui::externalparticle
