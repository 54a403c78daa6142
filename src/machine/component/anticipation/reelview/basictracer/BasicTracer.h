#pragma once
#include "machine/component/anticipation/reelview/Tracer.h"
#include "machine/component/anticipation/reelview/basictracer/AnticipationReelBasicViewSettings.h"

namespace machine::component::anticipation::reelview::basictracer {

// Plays a drawing over the middle of its reel, which flares up as it fades. The last of a sequence makes way at once.
class BasicTracer : public Tracer {
public:
    BasicTracer(const AnticipationReel& reel, const ReelViewContext& context,
                const AnticipationReelBasicViewSettings& settings);

protected:
    void setUp() override;

private:
    void addAnimation();
    void addMovie(double x);
    void animate(double dt) override;
    void showFlash(double seconds) override;

    const TextureGroup& _atlas;
    const AnticipationReelBasicViewSettings _settings;
    std::shared_ptr<AtlasAnimation2d> _animation;
    std::vector<std::shared_ptr<FrameMovie2d>> _movies;
};

}  // namespace machine::component::anticipation::reelview::basictracer
