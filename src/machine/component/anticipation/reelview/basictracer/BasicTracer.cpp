/*
 * Plays a named atlas drawing over a reel, either as one layered animation or as one or two frame
 * movies. setUp() picks the kind and installs the loop, animate() advances whichever exists, and
 * showFlash() brightens and fades the whole container after an active stop.
 */
#include "machine/component/anticipation/reelview/basictracer/BasicTracer.h"

#include "machine/MachineTextureGroup.h"
#include "machine/settings/MachineSettings.h"
#include "zel/gpustage/texture/allocator/atlas/animation/FrameMovie.h"

namespace machine::component::anticipation::reelview::basictracer {

namespace {

constexpr double FLARE_SECONDS = 0.5;

}  // namespace

// With a flash of 0 s an active last reel is complete as soon as finishTracer() is called; an
// inactive one still takes FAIL_SECONDS.
BasicTracer::BasicTracer(const AnticipationReel& reel, const ReelViewContext& context,
                         const AnticipationReelBasicViewSettings& settings)
    : Tracer(reel, reel.isLastReelInSequence ? 0 : FLARE_SECONDS), _atlas(context.textureGroup), _settings(settings) {
    setX(context.settings.getSymbolX(reel.reelId, true));
}

void BasicTracer::setUp() {
    Tracer::setUp();
    if (_settings.flashSymbolAnimation) return addAnimation();
    if (!_settings.reflect) return addMovie(0);
    addMovie(-_settings.leftReflectOffset);
    addMovie(_settings.rightReflectOffset);
}

// Without the label of its end it loops from its last frame; without the frame that it is to loop to, whole.
void BasicTracer::addAnimation() {
    _animation = create<AtlasAnimation2d>(_atlas.getAnimation(_settings.resourceName), false);
    addChild(_animation);
    // With neither a frame nor a label to loop to, no callback is set.
    if (_settings.loopFrameNumber <= 0 && _settings.loopFrameName.empty()) return;

    int end = _animation->getLabelFrameId(_settings.resourceName + "_end");
    if (end < 0) end = _animation->getFrameCount() - 1;
    // A number above 0 outranks the label.
    int start = _settings.loopFrameNumber;
    if (start <= 0) start = _animation->getLabelFrameId(_settings.loopFrameName);
    // Covers an unknown label as well as a start at or past the end: with end 40, a start of 45
    // becomes 0, since playback from there would not run up to the callback's frame.
    if (start < 0 || start >= end) start = 0;
    _animation->setFrameCallback(end, this, [this, start] { _animation->gotoAndPlay(start); });
}

void BasicTracer::addMovie(double x) {
    const FrameMovie2d::Record record = _atlas.getFrameMovie(_settings.resourceName);
    const auto& movie = _movies.emplace_back(create<FrameMovie2d>(record));
    movie->setX(x);
    addChild(movie);
    if (_settings.loopFrameNumber <= 0) return;

    // The range check divides by frameSkip, while gotoAndPlay() gets the number undivided. With 30
    // and a skip of 2 the movie needs more than 15 frames, or it loops from 0.
    const bool hasFrame = _settings.loopFrameNumber / record->frameSkip < movie->getFrameCount();
    const int start = hasFrame ? _settings.loopFrameNumber : 0;
    movie->signalComplete.add(this, [start](FilmQuad2d& ended) { ended.gotoAndPlay(start); });
}

void BasicTracer::animate(double dt) {
    if (_animation) _animation->tick(dt);
    for (const auto& movie : _movies) movie->tick(dt);
}

void BasicTracer::showFlash(double seconds) {
    // Divides by the constant and not by the tracer's own flash length, which may be 0. At 0.25 s
    // the colour is at 1.5 and the alpha at 0.5.
    const double gone = seconds / FLARE_SECONDS;
    setColor(1 + gone, 1 + gone, 1 + gone, 1 - gone);
}

}  // namespace machine::component::anticipation::reelview::basictracer
