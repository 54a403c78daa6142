/*
 * Gives the base view tracers of fire that share one frame movie from the machine's texture group.
 * The order of calls matters: prepare looks the movie up, and until it has run and found
 * something, canRunView answers no and createTracer has no flames to hand on.
 */
#pragma once
#include "machine/MachineTextureGroup.h"
#include "machine/component/anticipation/reelview/AnticipationReelViewBase.h"
#include "machine/component/anticipation/reelview/firetracer/FireTracer.h"

namespace machine::component::anticipation::reelview::firetracer {

// Its tracers burn, with the flames of the machine's own atlas.
class AnticipationReelFireView : public AnticipationReelViewBase {
public:
    AnticipationReelFireView(const ReelViewContext& context, GroupFlash::Mode flashMode)
        : AnticipationReelViewBase(context, {.mode = flashMode}, "removeStarTracer") {}

    bool canRunView() const override { return _flames != nullptr; }

private:
    void prepare() override { _flames = _context.textureGroup.getFrameMovie("FireAnticipation"); }
    std::shared_ptr<Tracer> createTracer(const AnticipationReel& reel) override {
        return create<FireTracer>(reel, _context.settings, _flames);
    }

    FrameMovie2d::Record _flames;
};

}  // namespace machine::component::anticipation::reelview::firetracer
