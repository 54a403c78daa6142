#pragma once
#include "machine/MachineTextureGroup.h"
#include "machine/component/anticipation/reelview/AnticipationReelViewBase.h"
#include "machine/component/anticipation/reelview/startracer/StarTracer.h"

namespace machine::component::anticipation::reelview::startracer {

// Its tracers are comets. They share their speed with the diamonds: a machine takes one or the other.
class AnticipationReelStarView : public AnticipationReelViewBase {
public:
    explicit AnticipationReelStarView(const ReelViewContext& context)
        : AnticipationReelViewBase(context, GroupFlash::FINALE, "removeStarTracer") {}

private:
    void prepare() override {
        _course = std::make_shared<StarCourse>(ParticleTracer::frameOf(_context.settings), _context.textureGroup);
    }
    std::shared_ptr<Tracer> createTracer(const AnticipationReel& reel) override {
        return create<StarTracer>(reel, _context.settings, _course);
    }

    std::shared_ptr<const StarCourse> _course;
};

}  // namespace machine::component::anticipation::reelview::startracer
