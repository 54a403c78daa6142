#pragma once
#include "machine/component/anticipation/reelview/AnticipationReelViewBase.h"
#include "machine/component/anticipation/reelview/diamondtracer/DiamondTracer.h"

namespace machine::component::anticipation::reelview::diamondtracer {

// Its tracers are strings of diamonds. They share their speed with the stars: a machine takes one or the other.
class AnticipationReelDiamondView : public AnticipationReelViewBase {
public:
    explicit AnticipationReelDiamondView(const ReelViewContext& context)
        : AnticipationReelViewBase(context, GroupFlash::FINALE, "removeDiamondTracer") {}

private:
    void prepare() override { _kit.emplace(_context.textureGroup); }
    std::shared_ptr<Tracer> createTracer(const AnticipationReel& reel) override {
        return create<DiamondTracer>(reel, _context.settings, *_kit);
    }

    std::optional<DiamondTracer::Kit> _kit;
};

}  // namespace machine::component::anticipation::reelview::diamondtracer
