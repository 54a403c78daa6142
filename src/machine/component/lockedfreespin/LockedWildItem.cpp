/*
 * Shows a locked cell as two looping movies in one container, of which one is visible at a time.
 * The container's scale makes the pop: the constructor and setSpecial() start a tween, and tick()
 * carries it up to the peak and then back to 1.
 */
#include "machine/component/lockedfreespin/LockedWildItem.h"

#include "machine/MachineTextureGroup.h"

namespace machine::component::lockedfreespin {

namespace {

constexpr double START_SCALE = 0.5;
constexpr double PEAK_SCALE = 1.25;
constexpr double HALF_POP_TIME = 0.2;  // seconds

std::shared_ptr<FrameMovie2d> loopOf(MachineTextureGroup& textureGroup, const std::string& name) {
    const auto movie = textureGroup.getFrameMovie(name);
    if (!movie) throw base::Error("Atlas missing movie: " + name);
    return create<FrameMovie2d>(movie, true);
}

}  // namespace

LockedWildItem::LockedWildItem(MachineTextureGroup& textureGroup, int reel, int row)
    : _reel(reel),
      _row(row),
      _normal(loopOf(textureGroup, "SymbolLockedWild")),
      _special(loopOf(textureGroup, "SymbolSpecialLockedWild")) {
    _special->setVisible(false);
    _display->addChild(_normal);
    _display->addChild(_special);
    pop();
}

void LockedWildItem::setSpecial(bool special) {
    // Just a repeat of the normal form is ignored; setSpecial(true) on an item that is special
    // already pops it again.
    if (!special && !_isSpecial) return;
    _isSpecial = special;
    _normal->setVisible(!special);
    _special->setVisible(special);
    pop();
}

void LockedWildItem::pop() {
    _pop = GameTween::fromTo(START_SCALE, PEAK_SCALE, HALF_POP_TIME, TweenFcn::inOutSine);
    // Set at once, because the tween reaches the display no sooner than the next tick().
    _display->setScale(START_SCALE, START_SCALE);
}

void LockedWildItem::tick(double dt) {
    _normal->tick(dt);
    _special->tick(dt);
    if (!_pop) return;
    _pop->tick(dt);
    _display->setScale(_pop->getValue(), _pop->getValue());
    if (!_pop->isComplete()) return;
    // The sign tells the halves apart: 0.5 to 1.25 rises, so the way back follows; 1.25 to 1
    // falls, so the pop is over.
    if (_pop->getDelta() > 0) {
        _pop = GameTween::fromTo(PEAK_SCALE, 1, HALF_POP_TIME, TweenFcn::inOutSine);
    } else {
        _pop.reset();
    }
}

}  // namespace machine::component::lockedfreespin
