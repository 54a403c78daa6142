/*
 * Collects vertices together with the state they are drawn with. setup() empties a batch for
 * reuse, setState() fixes its state, and beginRequest() then names the texture, transform and
 * colour for the vertices that follow. Mask, projection and scissor are copied, because the
 * traversal's own change while a batch waits. A batch may also belong to a container's recording,
 * which it invalidates when it is taken for something else.
 */
#include "zel/gpustage/RenderBatch.h"

#include "platform/drawing/DisplayObject.h"
#include "zel/Host.h"
#include "zel/gpustage/ContainerI.h"

namespace zel::gpustage {

namespace {

constexpr float CORNERS[4][2] = {{0, 0}, {1, 0}, {0, 1}, {1, 1}};

}  // namespace

void RenderBatch::addQuadFast(const std::array<base::geom::Point3, 4>& positions, const base::geom::Matrix4& transform,
                              double alpha) {
    addQuadSpriteSheet(positions, 1, 1, 0, transform, alpha);
}

void RenderBatch::addQuadSpriteSheet(const std::array<base::geom::Point3, 4>& positions, int countX, int countY,
                                     int index, const base::geom::Matrix4& transform, double alpha) {
    const std::array<float, 4> color = _color;
    const auto a = static_cast<float>(alpha);
    // The colour is premultiplied, so alpha scales all four components. It reaches the vertices
    // only in a coloured batch, and the old colour is put back below for the next quad.
    for (float& component : _color) component *= a;
    for (std::size_t corner = 0; corner < 4; ++corner) {
        float* vertex = write(transform.transform(positions[corner]));
        // In a grid of 4 by 2, index 5 is column 1, row 1: u runs from 0.25 to 0.5 and v from 0.5
        // to 1.
        const float u = (static_cast<float>(index % countX) + CORNERS[corner][0]) / static_cast<float>(countX);
        const float v = (static_cast<float>(index / countX) + CORNERS[corner][1]) / static_cast<float>(countY);
        _texture->transformUV(u, v, vertex + 3);
    }
    _color = color;
}

void RenderBatch::addNativeDisplay(std::shared_ptr<platform::drawing::DisplayObject> object,
                                   const base::geom::Matrix4& screenTransform) {
    base::geom::Matrix4 place = screenTransform;
    place.appendTranslation(Host::safeArea.left, Host::safeArea.top);
    _nativeDisplays.push_back({std::move(object), place});
}

void RenderBatch::setup() {
    invalidateFlatten();
    // The state's pointers go before the copies they point to. Vertex memory and buffer stay for
    // the next use.
    _state = {};
    _keptTexture.reset();
    _mask.reset();
    _projection.reset();
    _scissor.reset();
    _quadCount = 0;
    _written = 0;
    _nativeDisplays.clear();
}

bool RenderBatch::isStateChange(const State& state) const {
    if (page() != (state.texture ? state.texture->getBaseTexture() : nullptr) || _state.program != state.program ||
        _state.blending != state.blending) {
        return true;
    }
    // Masks and projections are told apart by serial, so equal ones placed twice do not share a
    // draw call; scissors are compared by value.
    if (!_mask != !state.mask || (_mask && _mask->serial != state.mask->serial)) return true;
    if (!_projection != !state.projection || (_projection && _projection->serial != state.projection->serial)) {
        return true;
    }
    return !_scissor != !state.scissor || (_scissor && *_scissor != *state.scissor);
}

void RenderBatch::setState(const State& state) {
    _state = state;
    _keptTexture = state.texture ? state.texture->shared_from_this() : nullptr;
    // A null pointer leaves the copy empty only because setup() has reset it before.
    if (state.mask) _state.mask = &_mask.emplace(*state.mask);
    if (state.projection) _state.projection = &_projection.emplace(*state.projection);
    if (state.scissor) _state.scissor = &_scissor.emplace(*state.scissor);
}

void RenderBatch::beginRequest(int quads, const texture::CoreTexture& texture, const base::geom::Matrix4& transform,
                               const ColorData& color) {
    _quadCount += quads;
    // Both pointers are borrowed, and hold only until the traversal changes its stacks.
    _texture = &texture;
    _transform = &transform;
    if (!_state.colored) return;
    _color = {static_cast<float>(color.r * color.a), static_cast<float>(color.g * color.a),
              static_cast<float>(color.b * color.a), static_cast<float>(color.a)};
}

void RenderBatch::invalidateFlatten() {
    // Cleared before the call, so a container that comes back here finds nothing left to do.
    if (ContainerI* container = std::exchange(_flattenContainer, nullptr)) container->invalidateBatch(_renderId);
}

void RenderBatch::updatePoolTime() {
    constexpr int KEPT_FRAMES = 600;  // the number of batches changes all through a spin, and with every spin again
    if (++_poolTime <= KEPT_FRAMES) return;
    _poolTime = 0;
    _vertices = std::vector<float>();  // clear() would keep the memory
}

}  // namespace zel::gpustage
