/*
 * Simulates an emitter on its way along a path and draws its particles into bitmaps that become
 * textures. All of it happens in setUp(), which calls step() in a loop: the emitter is placed,
 * frameSpawn() may add particles, they are ticked, and each texture group whose stretch covers the
 * step may get a capture. Particles pass between the active list and the pool meanwhile. Both are
 * emptied at the end, and the result is left in the texture groups.
 */
#include "zel/particle/ParticleEnginePrerender.h"

#include <cmath>

#include "Log.h"
#include "base/Number.h"
#include "platform/Clock.h"
#include "platform/drawing/DisplayContainer.h"
#include "platform/drawing/Picture.h"
#include "zel/debug/Debugger.h"
#include "zel/gpustage/texture/TextureGroup.h"
#include "zel/gpustage/texture/source/DisplaySource.h"
#include "zel/helper/PathHelper.h"
#include "zel/particle/ParticleItemPrerender.h"
#include "zel/particle/ParticleTextureGroup.h"

namespace zel::particle {

using base::geom::Point;
using platform::drawing::Bitmap;
using platform::drawing::DisplayContainer;

ParticleEnginePrerender::ParticleEnginePrerender(TextureGroupList textureGroup, std::function<Item()> itemClass,
                                                 const base::geom::Rectangle& bounds, double dt,
                                                 double lengthPercentage, std::vector<Point> spawnPath, double overflow,
                                                 std::shared_ptr<gpustage::texture::TextureGroup> renderGroup)
    : _renderBounds(bounds),
      _textureListGroup(std::move(textureGroup)),
      _itemClass(std::move(itemClass)),
      _dt(dt),
      _lengthPercentage(lengthPercentage),
      _spawnPath(std::move(spawnPath)),
      _pathLength(helper::PathHelper::getPathLength(_spawnPath)),
      _overflow(overflow),
      _renderGroup(std::move(renderGroup)),
      _container(base::create<DisplayContainer>()),
      _innerContainer(base::create<DisplayContainer>()) {
    // The inner container takes the shift of still captures; the outer one is what gets drawn.
    _container->addChild(_innerContainer);
}

void ParticleEnginePrerender::setUp() {
    const platform::Milliseconds start = platform::Clock::now();
    const debug::DebugRegister& speed = *debug::Debugger::instance().getRegister("sparkle_speed");
    double time = 0;
    double accumulated = 0;
    // Tests the value of the step before, so the last step lies beyond the length: a dt of 0.25, a
    // pace of 0.5 and a length of 0.25 give steps at 0.125, 0.25 and 0.375.
    while (accumulated <= _lengthPercentage) {
        const double pace = speed.get().number();
        // Negated so that a NaN ends the loop too, which a plain `<= 0` would let through.
        if (!(pace * _dt > 0)) break;  // an emitter that stands still never arrives
        time += _dt;
        accumulated = time * pace;
        step(accumulated);
    }
    Log::debug(this, "renderTime (" + base::number::toText((platform::Clock::now() - start).count()) + "ms)");
    _activeList.clear();
    _poolList.clear();
    _innerContainer->removeChildren();
}

void ParticleEnginePrerender::step(double accumulatedPercentage) {
    _prevPosition = _position;
    // Whole runs drop out: 1.25 on a path 400 long looks up the place at 100.
    _position = helper::PathHelper::getPathPosition(_spawnPath, std::fmod(accumulatedPercentage, 1) * _pathLength);
    frameSpawn(_position.value_or(Point{}), accumulatedPercentage);

    for (const Item& item : _activeList) item->tick(_dt);
    // A partition rather than a removal, because the complete items behind the border must stay
    // intact for the pool.
    const auto done = std::stable_partition(_activeList.begin(), _activeList.end(),
                                            [](const Item& item) { return !item->isComplete(); });
    _poolList.insert(_poolList.end(), done, _activeList.end());
    _activeList.erase(done, _activeList.end());

    for (const auto& range : _textureListGroup) {
        const bool isInside =
            range->startPathPercentage <= accumulatedPercentage && accumulatedPercentage <= range->endPathPercentage;
        // canCreateTexture() counts its calls, so it must come second, or steps outside the
        // stretch would be counted too.
        if (isInside && range->canCreateTexture()) capture(*range);
    }
}

ParticleEnginePrerender::Item ParticleEnginePrerender::spawn() {
    Item item;
    if (_poolList.empty()) {
        item = _itemClass();
    } else {
        item = std::move(_poolList.back());
        _poolList.pop_back();
        // Clears the complete flag and nothing else. Place, velocity and the rest are as they
        // ended, for the caller to set.
        item->restart();
    }
    _activeList.push_back(item);
    _innerContainer->addChild(item->getDisplay());
    return item;
}

void ParticleEnginePrerender::capture(ParticleTextureGroup& range) {
    // Room on both sides: bounds 100 wide with an overflow of 10 give a bitmap 120 wide.
    const auto bitmap = std::make_shared<Bitmap>(base::number::toInt32(range.renderBounds.width + 2 * _overflow),
                                                 base::number::toInt32(range.renderBounds.height + 2 * _overflow));
    if (range.stillCapture) {
        const Point moved =
            _prevPosition ? *_prevPosition - _position.value_or(Point{}) : Point{-_overflow, -_overflow};
        // Goes against the emitter's move: from x 30 to 35 the offset falls by 5. With a capture
        // at each step, the emitter thus stays at one place in the bitmaps.
        range.xOffset += moved.x;
        range.yOffset += moved.y;
        _innerContainer->x = range.xOffset;
        _innerContainer->y = range.yOffset;
        bitmap->draw(*_container, {.matrix = {1, 0, 0, 1, _overflow, _overflow}});
        // Set back, since other groups may draw the same container in this step.
        _innerContainer->x = _innerContainer->y = 0;
    } else {
        // Brings the corner of the bounds to the overflow: with bounds at x 50 and an overflow of
        // 10 the shift is -40, and 50 lands on 10.
        bitmap->draw(*_container,
                     {.matrix = {1, 0, 0, 1, _overflow - range.renderBounds.x, _overflow - range.renderBounds.y}});
    }
    range.addTexture(_renderGroup->createTexture(
        std::make_shared<gpustage::texture::source::DisplaySource>(base::create<platform::drawing::Picture>(bitmap))));
}

}  // namespace zel::particle
