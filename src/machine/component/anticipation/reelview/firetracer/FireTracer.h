#pragma once
#include "machine/component/anticipation/reelview/Tracer.h"
#include "machine/settings/MachineSettings.h"

namespace machine::component::anticipation::reelview::firetracer {

// A strip of fire outside each edge of a reel, which dies down slowly. The last of a sequence makes way at once.
class FireTracer : public Tracer {
public:
    // Of the strip, which is drawn for the right edge, around its own middle.
    static constexpr double FIRE_REEL_WIDTH = 24;
    static constexpr double FIRE_REEL_HEIGHT = 424;

    FireTracer(const AnticipationReel& reel, const MachineSettings& settings, const FrameMovie2d::Record& flames)
        : Tracer(reel, reel.isLastReelInSequence ? 0 : DYING_SECONDS) {
        setX(settings.getSymbolX(reel.reelId, true));
        for (const int side : {-1, 1}) {
            const auto& strip = _strips.emplace_back(create<FrameMovie2d>(flames, true));
            strip->setScale(side, settings.getReelHeight() / FIRE_REEL_HEIGHT);
            strip->setX(side * (settings.symbolWidth + FIRE_REEL_WIDTH) / 2);
            addChild(strip);
        }
    }

private:
    static constexpr double DYING_SECONDS = 2;

    void animate(double dt) override {
        for (const auto& strip : _strips) strip->tick(dt);
    }
    void showFlash(double seconds) override { setAlpha(1 - seconds / DYING_SECONDS); }

    std::vector<std::shared_ptr<FrameMovie2d>> _strips;
};

}  // namespace machine::component::anticipation::reelview::firetracer
