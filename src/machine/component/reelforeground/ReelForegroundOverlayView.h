#pragma once
#include "machine/component/reelforeground/AnimationTriggerVO.h"
#include "zel/anim/DisplayTween.h"

namespace machine::component::reelforeground {

// Plays one overlay's animation, and changes it for another: by a transition, or by a cut.
class ReelForegroundOverlayView {
public:
    using Transition = std::optional<AnimationTriggerTweenVO>;

    void setup(TextureGroup& textureGroup) { _textureGroup = &textureGroup; }
    const std::shared_ptr<Container2d>& getDisplay() const { return _container; }

    // It takes both transitions to have one. An item that the atlas lacks changes nothing.
    void setLibraryItem(const LibraryItemVO& item, const Transition& going, const Transition& coming);
    void tick(double dt);

private:
    std::shared_ptr<AtlasAnimation2d> play(const LibraryItemVO& item) const;
    void startTween(const std::shared_ptr<AtlasAnimation2d>& animation, const AnimationTriggerTweenVO& tween);
    void dropOutgoing();

    TextureGroup* _textureGroup = nullptr;
    const std::shared_ptr<Container2d> _container = create<Container2d>();
    std::shared_ptr<AtlasAnimation2d> _current;
    std::shared_ptr<AtlasAnimation2d> _outgoing;
    std::vector<zel::anim::DisplayTween> _tweens;  // of the transition under way
};

}  // namespace machine::component::reelforeground
