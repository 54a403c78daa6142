/*
 * Lays out the lap around a reel, writes the tuning registers and renders the sparkles of one lap
 * into two sets of frames before the constructor returns. The registers come first, then the sizes
 * and masks worked out from them, then record, whose generator reads the finished fields of the
 * course. Flames later play those frames and share the masks.
 */
#include "machine/component/anticipation/reelview/startracer/StarCourse.h"

#include "machine/component/anticipation/reelview/startracer/StarFlamerTextureGenerator.h"
#include "main/textures/DrawnAsset.h"
#include "platform/Clock.h"
#include "zel/debug/Debugger.h"
#include "zel/helper/PathHelper.h"

namespace machine::component::anticipation::reelview::startracer {

using zel::debug::Debugger;
using zel::particle::ParticleTextureGroup;

namespace {

constexpr std::pair<const char*, double> TUNING[] = {
    {"sparkle_speed", 0.5}, {"sparkle_spawncount", 10}, {"sparkle_velocity", 20.93}, {"sparkle_spread", 2.29},
    {"sparkle_life", 0.73}, {"sparkle_size", 1},        {"sparkle_overflow", 8.5},   {"edge_inset", 10},
    {"mask_inset", 10},     {"tracer_bump", 1.9},
};
constexpr double MASK_WIDTH = 60;
constexpr double SWEEP_END = 50;  // before the end of the lap
constexpr int SWEEP_STEPS_A_FRAME = 3;

}  // namespace

StarCourse::StarCourse(const Rectangle& frame, TextureGroup& textureGroup)
    : bounds(frame),
      path{{0, 0}, {frame.width, 0}, {frame.width, frame.height}, {0, frame.height}, {0, 0}},
      length(zel::helper::PathHelper::getPathLength(path)),
      speed(Debugger::instance().getRegister("sparkle_speed")),
      glow(client::textures::DrawnAsset::texture("GlowRectA", textureGroup)) {
    // Making another course writes these values again, over whatever the registers held. The
    // writes must precede the tuning calls below, which read the same registers back.
    for (const auto& [name, value] : TUNING) Debugger::instance().setRegister(name, value);
    Debugger::instance().setRegister("sparkle_edges", "both");
    overflow = tuning("sparkle_overflow");
    maskInset = tuning("mask_inset");

    const double maskTop = maskInset + overflow;
    // With the values above, maskTop is 10 + 8.5 = 18.5, so a mask is 37 shorter than the frame.
    // The left one spans x from -8.5 to 51.5, reaching as far outside the edge as the recorded
    // frames do.
    leftMask = GpuHelper::solidMask(textureGroup, MASK_WIDTH, frame.height - 2 * maskTop);
    leftMask->setPosition(-overflow, maskTop);
    rightMask = GpuHelper::solidMask(textureGroup, MASK_WIDTH, frame.height - 2 * maskTop);
    rightMask->setPosition(frame.width + overflow - MASK_WIDTH, maskTop);
    record(textureGroup);
}

void StarCourse::record(TextureGroup& textureGroup) {
    const double strip = tuning("edge_inset");
    // Half a lap from the upper left is the lower right corner. In a frame of 100 by 300 the lap
    // is 800 long, so the sweep is taken from 0.5 to 0.9375 and the still frames from 0.875 to 1.
    // The sweep goes on while the head climbs the left edge, though its strip covers just the
    // bottom, which gives the tail there time to die out.
    cornerFrames = std::make_shared<ParticleTextureGroup>(0.5, 1 - SWEEP_END / length,
                                                          Rectangle{0, bounds.height - strip, bounds.width, strip});
    cornerFrames->skipFrame = SWEEP_STEPS_A_FRAME;
    stillFrames = std::make_shared<ParticleTextureGroup>(1 - STILL_RUN / length, 1, Rectangle{0, 0, 1, bounds.height});
    stillFrames->stillCapture = true;

    const Milliseconds start = platform::Clock::now();
    // The generator does its work while it is constructed and is then dropped; the counts below
    // come from the lists it has filled.
    create<StarFlamerTextureGenerator>(*this, textureGroup);
    const double passed = (platform::Clock::now() - start).count();
    Debugger& debugger = Debugger::instance();
    debugger.setRegister("sparkle_rendertime", passed);
    debugger.setRegister("sparkle_stillTexture_length", static_cast<int>(stillFrames->textureList.size()));
    debugger.setRegister("sparkle_cornerTexture_length", static_cast<int>(cornerFrames->textureList.size()));
    Log::debug(this, "recorded in", passed, "ms, still frames", stillFrames->textureList.size(), "corner frames",
               cornerFrames->textureList.size());
}

}  // namespace machine::component::anticipation::reelview::startracer
