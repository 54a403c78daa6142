/*
 * Supplies basic tracers to the shared view logic, and reports whether the atlas has the drawing
 * they need.
 */
#pragma once
#include "machine/MachineTextureGroup.h"
#include "machine/component/anticipation/reelview/AnticipationReelViewBase.h"
#include "machine/component/anticipation/reelview/basictracer/BasicTracer.h"

namespace machine::component::anticipation::reelview::basictracer {

// Its tracers are a drawing from the machine's own atlas.
class AnticipationReelBasicView : public AnticipationReelViewBase {
public:
    // The base is initialised before _settings, so it reads settings.flash while the parameter is
    // still whole; the move comes after.
    AnticipationReelBasicView(const ReelViewContext& context, AnticipationReelBasicViewSettings settings)
        : AnticipationReelViewBase(context, settings.flash, "removeTracer"), _settings(std::move(settings)) {}

    // Looks up the same name in the same place as BasicTracer::setUp() will, which uses the result
    // without a check of its own.
    bool canRunView() const override {
        const TextureGroup& atlas = _context.textureGroup;
        return _settings.flashSymbolAnimation ? atlas.getAnimation(_settings.resourceName) != nullptr
                                              : atlas.getFrameMovie(_settings.resourceName) != nullptr;
    }

private:
    std::shared_ptr<Tracer> createTracer(const AnticipationReel& reel) override {
        return create<BasicTracer>(reel, _context, _settings);
    }

    const AnticipationReelBasicViewSettings _settings;
};

}  // namespace machine::component::anticipation::reelview::basictracer
