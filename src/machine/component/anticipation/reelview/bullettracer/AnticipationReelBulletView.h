/*
 * Supplies bullet tracers to the shared view logic, all drawn from one kit of textures and one
 * speed register.
 */
#pragma once
#include "machine/component/anticipation/reelview/AnticipationReelViewBase.h"
#include "machine/component/anticipation/reelview/bullettracer/BulletTracer.h"

namespace machine::component::anticipation::reelview::bullettracer {

// Its tracers are volleys of shots.
class AnticipationReelBulletView : public AnticipationReelViewBase {
public:
    explicit AnticipationReelBulletView(const ReelViewContext& context)
        : AnticipationReelViewBase(context, GroupFlash::FINALE, "removeBulletTracer") {}

private:
    // Must run before the first createTracer(), which dereferences the kit unchecked. It waits
    // until here because building the kit already asks for its textures.
    void prepare() override { _kit.emplace(_context.textureGroup); }
    std::shared_ptr<Tracer> createTracer(const AnticipationReel& reel) override {
        return create<BulletTracer>(reel, _context.settings, *_kit);
    }

    std::optional<BulletTracer::Kit> _kit;
};

}  // namespace machine::component::anticipation::reelview::bullettracer
