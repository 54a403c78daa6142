/*
 * Turns a walk over the display tree into batches for the renderer. The traversal pushes
 * transforms, colours, scissors and masks onto stacks; getQuadBatch() holds their tops against the
 * current batch and either joins it or queues it and takes another. _batches owns the batches,
 * while the pool and the recordings are plain pointers, so a container has to be told before its
 * batch is reused or destroyed. Recordings can be replayed in later frames, and a frozen picture
 * can stand in for what lies below it.
 */
#include "zel/gpustage/RenderProcess.h"

#include <algorithm>

#include "platform/gpu/GpuContext.h"
#include "zel/gpustage/ContainerI.h"
#include "zel/gpustage/FreezeTexture.h"
#include "zel/gpustage/RenderProgram.h"
#include "zel/gpustage/Renderer.h"
#include "zel/gpustage/s2d/Quad2d.h"

namespace zel::gpustage {

RenderProcess::RenderProcess(int width, int height, std::unique_ptr<Renderer> renderer)
    : _renderer(std::move(renderer)) {
    resize(width, height);
}

RenderProcess::~RenderProcess() {
    for (RenderBatch* batch : _allocated) batch->invalidateFlatten();
}

void RenderProcess::setupContext(std::shared_ptr<platform::gpu::GpuContext> context) {
    context->configureBackBuffer(_width, _height);
    _renderer->setupContext(std::move(context));
    // Their buffers went with the former context.
    for (RenderBatch* batch : std::exchange(_allocated, {})) batch->invalidateFlatten();
    // Plain pointers into _batches, which have to go along with it.
    _pool.clear();
    _batches.clear();
    _current = nullptr;
    _frozen.reset();
}

void RenderProcess::resize(int width, int height) {
    _width = width;
    _height = height;
    // From pixels, y down, to clip space.
    base::geom::Matrix4 base;
    // Both calls prepend, so the scale acts first: pixel (0, 0) goes to (-1, 1), and (width,
    // height) to (1, -1). Neither size may be zero.
    base.prependTranslation(-1, 1);
    base.prependScale(2.0 / width, -2.0 / height);
    _transforms.entries[0] = base;
}

void RenderProcess::startRender() {
    _renderer->startRender();
    // A walk that was broken off leaves nothing on the stacks. Depth 0 of the transforms is the
    // base from resize().
    _transforms.depth = _projections.depth = _colors.depth = _scissors.depth = _masks.depth = 0;
    _flattenDepth = 0;
    _current = nullptr;
    _nextTexture = nullptr;
    _isBelowFreeze = _frozen != nullptr;
}

bool RenderProcess::awaitsPages() {
    closeBatch(_current);
    return _renderer->awaitsPages();
}

void RenderProcess::finishRender() {
    closeBatch(_current);
    _renderer->finishRender();
    // A recording that was not drawn goes: its container records again when it next draws.
    std::erase_if(_allocated, [&](RenderBatch* batch) {
        if (batch->getRenderId() == _renderer->getRenderId()) return false;
        // Told before the batch goes to the pool, where takeBatch() may fill it with something
        // else.
        batch->invalidateFlatten();
        batch->clearPoolTime();
        _pool.push_back(batch);
        return true;
    });
    // Batches in steady use have their count reset in takeBatch(), so it is the idle or oversized
    // ones that give up their memory.
    for (RenderBatch* batch : _pool) batch->updatePoolTime();
}

void RenderProcess::prepareDrawing() {
    _renderer->prepareDrawing();
}

void RenderProcess::pushTransform(const base::geom::Matrix4& matrix, bool projection) {
    const base::geom::Matrix4 current = _transforms.top();
    if (!projection) {
        _transforms.push() = current * matrix;
        return;
    }
    // Below a projection, vertices stay in the projected node's own space.
    const base::geom::Matrix4 outer = _projections.top().matrix;
    // The outer projection is included, so this one matrix leads all the way to clip space. Its
    // new serial gives it draw calls of its own.
    _projections.push() = {outer * current * matrix, ++_lastSerial};
    _transforms.push() = {};
}

// Needs the same flag as the matching push, or the two stacks get out of step.
void RenderProcess::popTransform(bool projection) {
    _transforms.pop();
    if (projection) _projections.pop();
}

void RenderProcess::pushColor(const ColorData& color) {
    const ColorData current = _colors.top();
    ColorData& next = _colors.push();
    next = current;
    next.multiply(color);
}

void RenderProcess::pushScissorRect(const base::geom::Rectangle& rect) {
    const base::geom::Matrix4 toScreen = getScreenTransform();
    // Two opposite corners describe the area only as long as nothing is rotated.
    const base::geom::Point from = toScreen.transform(base::geom::Point{rect.left(), rect.top()});
    const base::geom::Point to = toScreen.transform(base::geom::Point{rect.right(), rect.bottom()});
    const base::geom::Rectangle area = base::geom::Rectangle::between(from.x, from.y, to.x, to.y);
    // Neighbours that differ only beyond the screen's edge, as reels do, share a draw call.
    const base::geom::Rectangle screen{0, 0, double(_width), double(_height)};
    // On a screen 800 wide, areas that reach to 900 and to 1000 both end at 800 here. A nested
    // scissor can only shrink the outer one.
    _scissors.push() = area.intersection(_scissors.depth > 0 ? _scissors.top() : screen);
}

// True when all corners lie beyond one and the same edge, or on it. Corners beyond different edges
// may span the scissor, so they count as visible, as does anything below a projection, where the
// transforms no longer lead to the screen.
bool RenderProcess::isCutAway(std::initializer_list<base::geom::Point3> corners) const {
    if (_scissors.depth == 0 || _projections.depth > 0) return false;
    const base::geom::Matrix4 toScreen = getScreenTransform();
    const base::geom::Rectangle& scissor = _scissors.top();
    const auto all = [&](auto isBeyond) {
        return std::ranges::all_of(corners, [&](const auto& corner) { return isBeyond(toScreen.transform(corner)); });
    };
    return all([&](auto at) { return at.y <= scissor.top(); }) ||
           all([&](auto at) { return at.y >= scissor.bottom(); }) ||
           all([&](auto at) { return at.x <= scissor.left(); }) ||
           all([&](auto at) { return at.x >= scissor.right(); });
}

void RenderProcess::setMask(std::shared_ptr<texture::CoreTexture> texture, const base::geom::Matrix4& transform,
                            bool inverted) {
    // Vertices are stored with the transforms applied, so the inverse of this product leads from
    // them to the mask's page.
    base::geom::Matrix4 toPage = _transforms.top() * transform;
    texture->transformMask(toPage);
    _masks.push() = {std::move(texture), toPage.inverted(), inverted, ++_lastSerial};
}

base::geom::Matrix4 RenderProcess::getScreenTransform() const {
    base::geom::Matrix4 transform = _transforms.top();
    // Undoes the base from resize(): clip position (0, 0) becomes (1, -1), and then the centre of
    // the screen.
    transform.appendTranslation(1, -1);
    transform.appendScale(_width / 2.0, -_height / 2.0);
    return transform;
}

RenderBatch& RenderProcess::getQuadBatch(int quadCount, bool faded) {
    RenderBatch::State state;
    // White quads among coloured ones are coloured white, rather than drawn apart.
    state.colored = faded || _colors.top() != ColorData{} || (_current && _current->state().colored);
    state.blending = _nextBlending;
    state.mask = _masks.depth > 0 ? &_masks.top() : nullptr;
    state.projection = _projections.depth > 0 ? &_projections.top() : nullptr;
    state.scissor = _scissors.depth > 0 ? &_scissors.top() : nullptr;
    state.texture = _nextTexture;
    state.program =
        RenderProgram::getProgramIndex(state.projection, state.colored, state.mask, state.mask && state.mask->inverted,
                                       _nextTexture && !_nextTexture->isPremultipliedAlpha());
    // A request for nothing joins what there is, whatever its state.
    const bool joins = _current && (quadCount == 0 || (_current->getQuadCount() + quadCount < RenderBatch::MAX_QUADS &&
                                                       !_current->isStateChange(state)));
    // The old batch is queued before another is taken, which keeps the order of drawing.
    if (!joins) {
        closeBatch(_current);
        _current = &takeBatch();
        _current->setState(state);
    }
    if (_nextTexture && quadCount > 0) {
        _current->beginRequest(quadCount, *_nextTexture, _transforms.top(), _colors.top());
    }
    return *_current;
}

void RenderProcess::closeBatch(RenderBatch*& batch) {
    if (RenderBatch* closed = std::exchange(batch, nullptr)) _renderer->queueBatch(*closed);
}

RenderBatch& RenderProcess::takeBatch() {
    // What the last frame drew may still be in use by the GPU. Of the others, the latest still has its memory.
    const auto idle = std::find_if(_pool.rbegin(), _pool.rend(), [&](const RenderBatch* pooled) {
        // In frame 10 a batch last drawn in frame 8 will do, but not one from 9 or 10.
        return pooled->getRenderId() < _renderer->getRenderId() - 1;
    });
    RenderBatch* batch = nullptr;
    if (idle != _pool.rend()) {
        batch = *idle;
        _pool.erase(std::next(idle).base());
    } else {
        batch = _batches.emplace_back(std::make_unique<RenderBatch>()).get();
    }
    _renderer->releaseBatch(*batch);
    // Has to come before setup(), which zeroes the count of written floats that this looks at.
    batch->clearPoolTime();
    batch->setup();
    // A recording stays out of the pool until finishRender() finds it undrawn. Other batches go
    // straight back, and this frame's id keeps them from being reused too soon.
    if (_flattenDepth > 0) {
        batch->setFlattenContainer(_flattenContainer);
        _flattenBatches.push_back(batch);
        _allocated.push_back(batch);
    } else {
        batch->setRenderId(_renderer->getRenderId());
        _pool.push_back(batch);
    }
    return *batch;
}

void RenderProcess::startFlatten(ContainerI& container) {
    // A container inside a recording becomes part of it, and gets an empty list from
    // finishFlatten().
    if (++_flattenDepth > 1) return;
    closeBatch(_current);
    _flattenContainer = &container;
    _flattenBatches.clear();
}

std::vector<RenderBatch*> RenderProcess::finishFlatten() {
    if (--_flattenDepth > 0) return {};
    // Closing also queues the last batch, so a recording is drawn in the very frame that makes it.
    closeBatch(_current);
    _flattenContainer = nullptr;
    return std::exchange(_flattenBatches, {});
}

void RenderProcess::renderBatchList(const std::vector<RenderBatch*>& batches) {
    closeBatch(_current);
    for (RenderBatch* batch : batches) _renderer->queueBatch(*batch);
}

void RenderProcess::setFreezeEnabled(bool enabled) {
    _freezeEnabled = enabled;
    _frozen.reset();
}

bool RenderProcess::renderFreeze(s2d::Quad2d& node) {
    // From this node on the walk draws again; shouldSkip() acts only on what it reaches earlier.
    _isBelowFreeze = false;
    if (!_freezeEnabled) return false;
    if (_frozen) return true;
    // The picture is to hold what the walk has passed so far, so the open batch is queued before
    // the capture.
    closeBatch(_current);
    _frozen = std::make_unique<FreezeTexture>(_renderer->capture(_width, _height), _width, _height);
    node.setTexture(_frozen->getTexture());
    node.setBaseDimensions(_width, _height);
    // Over the whole screen, wherever the node stands.
    node.setTransform(_transforms.top().inverted() * _transforms.entries[0], false);
    _freezeNode = base::weakFrom(&node);
    return true;
}

bool RenderProcess::shouldSkip(const CoreDisplay& node) const {
    if (!_isBelowFreeze) return false;
    const auto cover = _freezeNode.lock();
    // Without a picture in the tree nothing would cover the gap, so nothing is skipped.
    if (!cover || !cover->getRoot() || cover.get() == &node) return false;
    return !cover->getParent()->isWithin(node);  // what the picture hangs in is drawn for its sake
}

base::Value RenderProcess::getDebugInfo() const {
    return base::Value::object({{"renderer", _renderer->getDebugInfo()}, {"width", _width}, {"height", _height}});
}

}  // namespace zel::gpustage
