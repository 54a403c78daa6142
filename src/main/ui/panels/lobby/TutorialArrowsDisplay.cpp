/*
 * Bobs one tutorial arrow, or a facing pair, around a spot. The constructor fixes the resting
 * heights and the length of the swing, and addArrow puts each arrow into the container. From then
 * on tick drives both arrows with a single tween, so they part and close in step.
 */
#include "main/ui/panels/lobby/TutorialArrowsDisplay.h"

#include "main/Gui.h"

namespace client::ui::panels::lobby {

TutorialArrowsDisplay::TutorialArrowsDisplay(double positionOffsetX, double positionOffsetY, bool topOnly, double scale)
    : _topY(-positionOffsetY), _bottomY(positionOffsetY - 80), _tweenDistance(topOnly ? 10 : 20) {
    _arrowTop = addArrow(positionOffsetX, _topY);
    _arrowTop->setScale(scale, scale);
    // Leaves _arrowBottom null, which tick tests before it moves that arrow.
    if (topOnly) return;
    _arrowBottom = addArrow(positionOffsetX, _bottomY);
    _arrowBottom->setRotation(180);
}

std::shared_ptr<Quad2d> TutorialArrowsDisplay::addArrow(double x, double y) {
    const auto arrow = GpuHelper::quad2dFromTexture(Gui::guiTextureGroup->getTextureId("arrows.TutorialArrowA"));
    // With the pivot at half the width, x names the arrow's middle, and a turn by 180 degrees
    // keeps it there.
    arrow->setPivot(arrow->getWidth() / 2, 0);
    arrow->setPosition(x, y);
    getContainer()->addChild(arrow);
    return arrow;
}

void TutorialArrowsDisplay::tick(double dt) {
    constexpr double OUT_SECONDS = 0.5;
    constexpr double IN_SECONDS = 0.35;
    if (_bob.isComplete()) {
        // A positive delta means the last swing went outward, so the next returns to 0.
        _bob = _bob.getDelta() > 0 ? GameTween::fromTo(_tweenDistance, 0, IN_SECONDS, TweenFcn::inSine)
                                   : GameTween::fromTo(0, _tweenDistance, OUT_SECONDS, TweenFcn::easeOutSine);
    }
    _arrowTop->setY(_topY - _bob.getValue());
    if (_arrowBottom) _arrowBottom->setY(_bottomY + _bob.getValue());
    _bob.tick(dt);
    getContainer()->invalidateFlattenParents();
}

}  // namespace client::ui::panels::lobby
