/*
 * Shows one atlas animation and replaces it by another, tweening the two against each other when
 * both transitions are given. setLibraryItem() moves _current to _outgoing; tick() then advances
 * both until the tweens are complete and dropOutgoing() takes the old one off the container.
 * Between calls, _outgoing is set only while _tweens has entries.
 */
#include "machine/component/reelforeground/ReelForegroundOverlayView.h"

#include "machine/DesignViewSafeZone.h"

namespace machine::component::reelforeground {

std::shared_ptr<AtlasAnimation2d> ReelForegroundOverlayView::play(const LibraryItemVO& item) const {
    if (!_textureGroup) return nullptr;
    auto record = _textureGroup->getAnimation(item.id + "_" + DesignViewSafeZone::getDesignRatioId());
    if (!record) record = _textureGroup->getAnimation(item.id);
    if (!record) return nullptr;

    auto animation = create<AtlasAnimation2d>(record, false);
    const int start = std::max(animation->getLabelFrameId(item.frameStartLabel), 0);
    animation->gotoAndStop(start);
    animation->play();
    if (const int end = animation->getLabelFrameId(item.frameStartLabel + "_end"); end >= 0) {
        // With loopNumber 3 the count goes 2, 1, 0: two replays, then a stop, so three passes; 0
        // or less gives one pass. The pointer is raw because a shared one, kept in the animation's
        // own callback, would keep the animation alive.
        auto passEnded = [self = animation.get(), start, left = std::max(item.loopNumber, 1)]() mutable {
            --left > 0 ? self->gotoAndPlay(start) : self->stop();
        };
        animation->setFrameCallback(end, animation.get(), passEnded);
    }
    return animation;
}

void ReelForegroundOverlayView::setLibraryItem(const LibraryItemVO& item, const Transition& going,
                                               const Transition& coming) {
    const auto animation = play(item);
    if (!animation) return;
    const bool isCut = !going || !coming;
    // Read before dropOutgoing() empties _tweens. If C arrives while A gives way to B, A is
    // removed, B goes without a tween, and C alone is tweened.
    const bool wasRunning = !_tweens.empty();

    dropOutgoing();
    _outgoing = std::exchange(_current, animation);
    _container->addChild(animation);
    if (isCut || wasRunning) dropOutgoing();
    if (isCut) return;
    startTween(animation, *coming);
    if (_outgoing) startTween(_outgoing, *going);
}

void ReelForegroundOverlayView::startTween(const std::shared_ptr<AtlasAnimation2d>& animation,
                                           const AnimationTriggerTweenVO& tween) {
    const GameTween scale = GameTween::fromTo(tween.fromScale, tween.toScale, tween.time, TweenFcn::outQuad);
    zel::anim::DisplayTween& started = _tweens.emplace_back(animation);
    started.setScaleXTween(scale);
    started.setScaleYTween(scale);
    started.setAlphaTween(GameTween::fromTo(tween.fromAlpha, tween.toAlpha, tween.time, TweenFcn::outQuad));
}

void ReelForegroundOverlayView::dropOutgoing() {
    _tweens.clear();
    if (_outgoing) std::exchange(_outgoing, nullptr)->removeSelf();
}

void ReelForegroundOverlayView::tick(double dt) {
    if (_current) _current->tick(dt);
    if (_outgoing) _outgoing->tick(dt);
    for (auto& tween : _tweens) tween.tick(dt);
    // all_of is true for an empty list, so ticks outside a transition get here too and find
    // nothing to drop.
    if (std::ranges::all_of(_tweens, &zel::anim::DisplayTween::isComplete)) dropOutgoing();
}

}  // namespace machine::component::reelforeground
