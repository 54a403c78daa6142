/*
 * Places a tracer at its reel, mirrors its engines to the other edge, and turns the time since the
 * stop into a falling alpha and one end sound. Derived classes pass their engines to
 * addToBothEdges() and apply the alpha in fadeParticles().
 */
#include "machine/component/anticipation/reelview/ParticleTracer.h"

#include "machine/settings/MachineSettings.h"
#include "main/Core.h"
#include "main/managers/sound/SFXEngine.h"
#include "vq/sfx/Sounds.h"
#include "zel/gpustage/s2d/Proxy2d.h"
#include "zel/particle/ParticleEngine2d.h"

namespace machine::component::anticipation::reelview {

namespace {

constexpr double EDGE_MARGIN = 3;

}  // namespace

Rectangle ParticleTracer::frameOf(const MachineSettings& settings) {
    return {0, 0, settings.symbolWidth + 4, settings.getReelHeight() + 1};
}

ParticleTracer::ParticleTracer(const AnticipationReel& reel, const MachineSettings& settings)
    : Tracer(reel, FLASH_SECONDS), _frame(frameOf(settings)) {
    setPosition(settings.getSymbolX(reel.reelId) - EDGE_MARGIN, settings.getSymbolY(0));
}

void ParticleTracer::addToBothEdges(const Engine& engine) {
    const auto twin = create<zel::gpustage::s2d::Proxy2d>(engine);
    // The tracer itself starts EDGE_MARGIN left of the symbols, so the twin lands symbolWidth + 4
    // to the right of their left side.
    twin->setX(_frame.width + EDGE_MARGIN);
    addChild(engine);
    addChild(twin);
}

void ParticleTracer::showFlash(double seconds) {
    fadeParticles(std::max(1 - seconds / FADE_SECONDS, 0.0));
    // The order matters: the flag is set only once the fade is over, and from then on it mutes the
    // remaining ticks of the flash.
    if (seconds < FADE_SECONDS || std::exchange(_hasSounded, true)) return;
    const auto sound = Core::sfxEngine->createItemFromClass(vq::sfx::StackedAnticipationEndS);
    sound->setPan(panOfReel(reel().reelId));
    sound->play();
}

}  // namespace machine::component::anticipation::reelview
