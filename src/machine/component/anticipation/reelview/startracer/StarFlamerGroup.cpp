/*
 * Assembles one comet from three recorded flames, a sweep for the top and bottom and a looping
 * tail for either side, and drives them from the head passed to tick. When the head has changed
 * edge, turn places a side flame and, on the top or bottom, restarts the sweep. After that both
 * sides are shifted by the head's movement, the left one up and the right one down.
 */
#include "machine/component/anticipation/reelview/startracer/StarFlamerGroup.h"

#include "zel/debug/Debugger.h"

namespace machine::component::anticipation::reelview::startracer {

StarFlamerGroup::StarFlamerGroup(std::shared_ptr<const StarCourse> course)
    : _course(std::move(course)),
      _corner(create<StarFlamer>(_course->cornerFrames, _course->overflow, false)),
      _left(create<StarFlamer>(_course->stillFrames, _course->overflow, true)),
      _right(create<StarFlamer>(_course->stillFrames, _course->overflow, true)) {
    const Rectangle& bounds = _course->bounds;
    const double overflow = _course->overflow;
    _corner->setY(_course->cornerFrames->renderBounds.y);
    // The pivot is the middle of the reel, so turn can flip the sweep by scale alone: -1 by -1 is
    // a half turn, which carries the bottom sweep to the top and makes it run the other way.
    _cornerContainer->setPivot(bounds.width / 2 + overflow, bounds.height / 2 + overflow);
    _cornerContainer->setPosition(bounds.width / 2, bounds.height / 2);
    // The pivot lies on the comet's head, 100 below the top of the still frames' area. The right
    // flame uses the same point but is turned by 180 degrees, because the head runs down that
    // side.
    for (const auto& side : {_left, _right}) side->setPivot(overflow, StarCourse::STILL_RUN + overflow);
    _right->setX(bounds.width);
    _right->setRotation(180);

    const Value& edges = zel::debug::Debugger::instance().getRegister("sparkle_edges")->get();
    if (edges != "sides") _cornerContainer->addChild(_corner);
    if (edges != "top") {
        _rightContainer->addChild(_right);
        _leftContainer->addChild(_left);
    }
    for (const auto& container : {_cornerContainer, _rightContainer, _leftContainer}) addChild(container);
}

void StarFlamerGroup::tick(const Head& head) {
    _leftContainer->setMask(head.nearsCorner && head.edge == Edge::LEFT ? nullptr : _course->leftMask);
    _rightContainer->setMask(head.nearsCorner && head.edge == Edge::RIGHT ? nullptr : _course->rightMask);
    if (head.hasTurned) turn(head);
    _left->setOffsetPosition(0, -head.movement);
    _right->setOffsetPosition(0, head.movement);
    for (const auto& flame : {_corner, _left, _right}) flame->tick();
}

// A tail that its head has left slides on, out of its mask.
void StarFlamerGroup::turn(const Head& head) {
    // Entering the top still concerns the left flame: it is put at the corner that the head has
    // just reached, while the sweep starts. Entering a side returns early, so a sweep under way
    // plays on.
    const bool isUpper = head.edge == Edge::LEFT || head.edge == Edge::TOP;
    StarFlamer& side = isUpper ? *_left : *_right;
    side.setVisible(true);
    side.setY(head.position.y);
    if (head.edge == Edge::LEFT || head.edge == Edge::RIGHT) return;
    _corner->restart();
    _cornerContainer->setScale(isUpper ? -1 : 1, isUpper ? -1 : 1);
}

}  // namespace machine::component::anticipation::reelview::startracer
