/*
 * Draws a textured rectangle made of one or more pieces of four vertices each. Setters write
 * positions and texture coordinates into the vertex list in the node's own units; draw() pushes
 * transform and colour and copies the list into render batches. The two virtual update methods
 * fill the list, and subclasses may replace them. Vertices must exist before a piece is written,
 * which setUp() sees to.
 */
#include "zel/gpustage/s2d/Quad2d.h"

#include <algorithm>
#include <span>

#include "zel/gpustage/HitTestProcess.h"
#include "zel/gpustage/RenderProcess.h"
#include "zel/gpustage/texture/CoreTexture.h"
#include "zel/gpustage/texture/source/TextureSourceI.h"

namespace zel::gpustage::s2d {

Quad2d::Quad2d(double width, double height, std::shared_ptr<texture::CoreTexture> texture)
    : _texture(std::move(texture)), _width(width), _height(height) {}

void Quad2d::setUp() {
    // A list that already has vertices keeps its size, so a subclass can make room for more pieces
    // first.
    if (_vertices.empty()) _vertices.resize(4);
    updateUVList();
    updatePositionList();
}

void Quad2d::updateUVList() {
    setPieceUV(0, 0, 0, 1, 1);
}

void Quad2d::updatePositionList() {
    setPiecePosition(0, 0, 0, _width, _height);
}

// Corners go left top, left bottom, right top, right bottom; setPieceUV() must keep the same
// order. The piece is not checked against the size of the list.
void Quad2d::setPiecePosition(std::size_t piece, double left, double top, double right, double bottom) {
    Vertex* corner = &_vertices[piece * 4];
    const auto l = static_cast<float>(left);
    const auto t = static_cast<float>(top);
    const auto r = static_cast<float>(right);
    const auto b = static_cast<float>(bottom);
    corner[0].position = {l, t, 0};
    corner[1].position = {l, b, 0};
    corner[2].position = {r, t, 0};
    corner[3].position = {r, b, 0};
}

void Quad2d::setPieceUV(std::size_t piece, double left, double top, double right, double bottom) {
    Vertex* corner = &_vertices[piece * 4];
    corner[0].u = corner[1].u = static_cast<float>(left);
    corner[2].u = corner[3].u = static_cast<float>(right);
    corner[0].v = corner[2].v = static_cast<float>(top);
    corner[1].v = corner[3].v = static_cast<float>(bottom);
}

void Quad2d::setBaseDimensions(double width, double height) {
    _width = width;
    _height = height;
    updatePositionList();
}

void Quad2d::setDimensions(double width, double height) {
    // Changes the scale, not the base size: 200 on a base width of 100 gives 2. A base of 0 cannot
    // be scaled to a size and gets 1.
    setScale(_width != 0 ? width / _width : 1, _height != 0 ? height / _height : 1);
}

void Quad2d::scaleQuad2dToSize(double maxWidth, double maxHeight) {
    const texture::source::TextureSourceI& source = *_texture->getSource();
    // The smaller ratio, so that both sides fit: a source of 200 by 100 in a space of 100 by 100
    // gets 0.5. It measures the texture's source, so a texture must be set.
    const double scale = std::min(maxWidth / source.getWidth(), maxHeight / source.getHeight());
    setScale(scale, scale);
}

void Quad2d::setSubRect2(double x, double y, double width, double height) {
    if (_vertices.size() != 4) return;  // only one piece can be cut
    setPiecePosition(0, x, y, x + width, y + height);
    // Position and texture are cut alike, so what remains stays in its place: on a width of 100, x
    // 25 and width 50 cover 25 to 75 and u 0.25 to 0.75.
    const double unitU = _width != 0 ? 1 / _width : 0;
    const double unitV = _height != 0 ? 1 / _height : 0;
    setPieceUV(0, x * unitU, y * unitV, (x + width) * unitU, (y + height) * unitV);
}

void Quad2d::setSubRect(const std::optional<base::geom::Rectangle>& rect) {
    _subRect = rect;
    // Without a rectangle, the update methods bring back the whole picture.
    if (rect) return setSubRect2(rect->x, rect->y, rect->width, rect->height);
    updateUVList();
    updatePositionList();
}

void Quad2d::render(RenderProcess& process) {
    if (!_visible || !_texture || _preventRender) return;
    process.setBlending(_blending);
    draw(process, getTransform());
    process.setBlending(true);  // for the nodes that know no other way
}

void Quad2d::draw(RenderProcess& process, const base::geom::Matrix4& transform) {
    process.setTexture(_texture);
    process.pushTransform(transform);
    if (_color) process.pushColor(*_color);
    // A multiple of four, so that no piece is split between two batches.
    constexpr std::size_t MOST_VERTICES = (RenderBatch::MAX_QUADS - 1) * 4;  // of one draw call
    const auto corner = [this](std::size_t i) { return _vertices[i].position; };
    // Tested for a single piece alone; a quad of several is drawn wherever it lies.
    const bool isCutAway = _vertices.size() == 4 && process.isCutAway({corner(0), corner(1), corner(2), corner(3)});
    // Without blending, a faded quad still covers what is behind it, so it may be skipped only
    // when it blends.
    const bool shows = !isCutAway && (!_blending || !process.isFadedOut());
    // Longer lists go out in parts, each with a batch that is asked for room beforehand. When
    // nothing shows, the loop is passed over, but the pops below still match the pushes.
    for (std::span<const Vertex> rest = _vertices; shows && !rest.empty();) {
        const auto part = rest.first(std::min(rest.size(), MOST_VERTICES));
        RenderBatch& batch = process.getQuadBatch(static_cast<int>(part.size() / 4));
        for (const Vertex& vertex : part) batch.addVertex(vertex.position, vertex.u, vertex.v);
        rest = rest.subspan(part.size());
    }
    if (_color) process.popColor();
    process.popTransform();
}

bool Quad2d::hitTest(HitTestProcess& process, bool) {
    if (!_visible) return false;
    process.pushTransform(getTransform());
    const base::geom::Point local = process.getLocalPosition();
    // The full base size counts, also while a sub-rectangle cuts the picture. The touch border is
    // in the node's units and so scales with it.
    const base::geom::Rectangle own = base::geom::Rectangle{0, 0, _width, _height};
    const bool hit = process.widened(own.inflated(_touchBorderX, _touchBorderY)).contains(local);
    // Before the early return, so that a miss leaves the transform stack as it was.
    process.popTransform();
    if (!hit) return false;
    process.addHitData({base::sharedFrom<CoreDisplay>(this), local});
    return true;
}

}  // namespace zel::gpustage::s2d
