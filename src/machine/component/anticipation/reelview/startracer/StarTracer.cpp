/*
 * Moves one head around the reel and lets two comets draw it, the second from the opposite side.
 * animate works out the head's place and edge, compares them with the head kept from the tick
 * before, and passes the same result to both comets. On a flash the glowing frame rises and falls
 * by an alpha of its own.
 */
#include "machine/component/anticipation/reelview/startracer/StarTracer.h"

#include "zel/debug/DebugRegister.h"
#include "zel/helper/PathHelper.h"

namespace machine::component::anticipation::reelview::startracer {

using zel::helper::PathHelper;

namespace {

constexpr double GLOW_SLICE = 48;
constexpr double GLOW_MARGIN = 24;
constexpr double GLOW_FALL_SECONDS = 0.4;
constexpr double INSETS_BEFORE_CORNER = 3;

}  // namespace

StarTracer::StarTracer(const AnticipationReel& reel, const MachineSettings& settings,
                       std::shared_ptr<const StarCourse> course)
    : ParticleTracer(reel, settings),
      _course(std::move(course)),
      _comets{create<StarFlamerGroup>(_course), create<StarFlamerGroup>(_course)},
      _glow(GpuHelper::quadSlice2dFromTexture(_course->glow, GLOW_SLICE, GLOW_SLICE, GLOW_SLICE, GLOW_SLICE)) {
    // Scaling by -1 from the far corner maps (x, y) to (width - x, height - y), the point half a
    // lap away, so both comets can be given the same head.
    _comets[1]->setScale(-1, -1);
    _comets[1]->setPosition(_frame.width, _frame.height);
    for (const auto& comet : _comets) addChild(comet);

    _glow->setPivot(0, 0);
    _glow->setPosition(-GLOW_MARGIN, -GLOW_MARGIN);
    _glow->setDimensions(_frame.width + 2 * GLOW_MARGIN, _frame.height + 2 * GLOW_MARGIN);
    _glow->setVisible(false);
    addChild(_glow);
}

// By the steps of the recording, whatever time has passed. The head starts at the lower right corner.
void StarTracer::animate(double) {
    _seconds += StarCourse::STEP_SECONDS;
    // At 0.5 laps a second a lap takes 120 ticks. The added 0.5 starts the head where the recorded
    // sweep starts.
    const double lap = std::fmod(_seconds * _course->speed->get().toNumber() + 0.5, 1);
    const std::optional<Point> position = PathHelper::getPathPosition(_course->path, lap * _course->length);
    if (!position) return;

    // getTurns takes no path, so it relies on the lookup just made and must follow getPathPosition
    // directly. Its count serves as the Edge value, with TOP as 1.
    StarFlamerGroup::Head head{.position = *position, .edge = StarFlamerGroup::Edge{PathHelper::getTurns()}};
    // Half laps end at the lower right and upper left corners, where the head leaves a side. With
    // a length of 800 and a lap of 0.97 this gives 24, which is within three insets of 10.
    const double toEndOfSide = (0.5 - std::fmod(lap, 0.5)) * _course->length;
    head.movement = _head ? std::hypot(position->x - _head->position.x, position->y - _head->position.y) : 0;
    head.hasTurned = !_head || _head->edge != head.edge;
    head.nearsCorner = !head.hasTurned && toEndOfSide <= INSETS_BEFORE_CORNER * _course->maskInset;
    _head = head;
    for (const auto& comet : _comets) comet->tick(head);
}

void StarTracer::showFlash(double seconds) {
    ParticleTracer::showFlash(seconds);
    _glow->setVisible(true);
    // The smallest term wins: a rise, a hold at 1, then a fall that reaches 0 at FLASH_SECONDS.
    _glow->setAlpha(std::min({seconds / FADE_SECONDS, 1.0, (FLASH_SECONDS - seconds) / GLOW_FALL_SECONDS}));
}

void StarTracer::fadeParticles(double alpha) {
    // The comets are faded one by one because an alpha on the whole tracer would dim its child,
    // the glow, as well.
    for (const auto& comet : _comets) comet->setAlpha(alpha);
}

}  // namespace machine::component::anticipation::reelview::startracer
