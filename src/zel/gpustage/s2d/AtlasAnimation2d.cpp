/*
 * Plays an animation made of layered groups: tick() turns elapsed time into steps, nextFrame()
 * moves the frame number, and showFrame() brings the containers into line with it. A group is
 * created when a frame first shows it. Listeners and handlers run in the midst of this and may
 * step the animation or let go of it, so the code checks for both after calling them.
 */
#include "zel/gpustage/s2d/AtlasAnimation2d.h"

#include <limits>
#include <utility>

#include "base/Error.h"
#include "base/Reentry.h"
#include "zel/gpustage/s2d/AtlasGroup2d.h"
#include "zel/gpustage/texture/allocator/atlas/animation/AtlasAnimation.h"

namespace zel::gpustage::s2d {

namespace {

// Such a layer has no state but what its frames give it, so it is kept for its next showing.
bool isPlainTexture(const AtlasGroup2d::Record& layer) {
    return layer.type == AtlasGroup2d::Record::TYPE_NORMAL && layer.custom_id.empty();
}

}  // namespace

// At 25 frames a second a frame lasts 0.04. Without a rate it lasts for ever, so tick() never
// steps.
AtlasAnimation2d::AtlasAnimation2d(Record animation, bool loop)
    : _animation(std::move(animation)),
      _loop(loop),
      _frameTime(_animation->fps > 0 ? 1.0 / _animation->fps : std::numeric_limits<double>::infinity()),
      _groups(_animation->groups.size()) {}

AtlasAnimation2d::~AtlasAnimation2d() = default;

void AtlasAnimation2d::setUp() {
    nextFrame();
}

int AtlasAnimation2d::getFrameCount() const {
    return _animation->frameCount;
}

int AtlasAnimation2d::getLabelFrameId(const std::string& label) const {
    return _animation->getLabelFrameId(label);
}

void AtlasAnimation2d::play() {
    _playing = true;
    _clock = 0;
}

void AtlasAnimation2d::gotoAndPlay(int frame) {
    _frame = frame;
    play();
}

void AtlasAnimation2d::gotoAndStop(int frame) {
    if (frame < 0) throw base::Error("There is no frame " + std::to_string(frame));
    // One back, because nextFrame() steps before it shows: for frame 5 this is 4.
    _frame = frame - 1;
    _playing = false;
    nextFrame();
}

void AtlasAnimation2d::tick(double dt) {
    const base::Hold hold(*this);
    if (_playing) _clock += dt;
    // A long tick takes several steps and keeps the rest: 0.1 at 0.04 a frame gives two steps and
    // leaves 0.02.
    while (!hold.isLast() && _playing && _clock > _frameTime) {
        _clock -= _frameTime;
        nextFrame();
    }
    for (std::size_t i = 0; !hold.isLast() && i < _groups.size(); ++i) {
        const auto nested = _groups[i] ? _groups[i]->getNested() : nullptr;
        if (nested) nested->tick(dt);
    }
}

void AtlasAnimation2d::nextFrame() {
    if (_frame + 1 < getFrameCount()) {
        ++_frame;
    } else if (!_loop) {
        _playing = false;
        return;
    } else if (getFrameCount() == 0) {
        throw base::Error("The animation '" + _animation->id + "' has no frames");
    } else {
        _frame = 0;
    }
    const base::Hold hold(*this);
    callFrame(_frame);
    showFrame();
}

// A listener or handler that stepped on has shown all there is to show.
void AtlasAnimation2d::showFrame() {
    const unsigned shown = ++_shownCount;
    const int frame = _frame;
    std::shared_ptr<Container2d> mask;
    int masked = 0;  // groups that the mask still covers, whether they show or not
    for (std::size_t i = 0; i < _groups.size(); ++i) {
        const AtlasGroup2d::Record& record = _animation->groups[i];
        const bool isMasked = masked > 0;
        // Counts down even for a group without a place in this frame: a maskCount of 2 covers the
        // next two groups, shown or not.
        if (isMasked) --masked;
        const AtlasGroup2d::Frame* place = record.getFrame(frame);
        if (!place) continue;
        if (!_groups[i]) _groups[i] = std::make_shared<AtlasGroup2d>(record);
        const std::shared_ptr<Container2d> container = _groups[i]->getContainer();
        Container2d& parent = isMasked ? *mask : *this;
        // Raising each in turn leaves the containers stacked in the order of the groups.
        parent.raiseChild(container);
        if (_shownCount != shown) return;
        if (record.type == AtlasGroup2d::Record::TYPE_MASK) {
            mask = container;
            masked = record.maskCount;
        }
        _groups[i]->setFrame(*place);
        callUpdateHandler(record.custom_id, *container);
        if (_shownCount != shown) return;
    }
    for (std::size_t i = 0; i < _groups.size(); ++i) {
        if (!_groups[i] || _animation->groups[i].hasFrame(frame)) continue;
        const std::shared_ptr<Container2d> container = _groups[i]->getContainer();
        // The slot is emptied before the removal, which may run listeners; the local pointer keeps
        // the container alive meanwhile.
        if (!isPlainTexture(_animation->groups[i])) _groups[i] = nullptr;
        container->removeSelf();
        if (_shownCount != shown) return;
    }
}

void AtlasAnimation2d::callUpdateHandler(const std::string& customId, Container2d& container) {
    if (customId.empty() || _updateHandlers.empty()) return;
    const auto at = _updateHandlers.find(customId);
    if (at == _updateHandlers.end()) return;
    const base::Reentry reentry(at->second.isRunning);
    const auto signal = at->second.signal;  // it may replace itself
    // A handler that brings about its own update again is not called a second time while it runs.
    if (!reentry.isNested()) signal->dispatch(container);
}

}  // namespace zel::gpustage::s2d
