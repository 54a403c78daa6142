#pragma once
#include <algorithm>
#include <memory>
#include <optional>
#include <vector>

#include "base/geom/Matrix4.h"
#include "base/geom/Point.h"
#include "base/geom/Rectangle.h"
#include "zel/gpustage/BufferData.h"
#include "zel/gpustage/ColorData.h"
#include "zel/gpustage/texture/CoreTexture.h"

namespace platform::drawing {
class DisplayObject;
}

namespace zel::gpustage {

class ContainerI;

// One future draw call: the state that the traversal gave it, and the vertices that nodes write into it. Every vertex
// is a position (3 floats) and a place on the page (2), and where something is coloured also a colour (4).
class RenderBatch {
public:
    // The mask under which something draws. `serial` tells one placing from the next.
    struct Mask {
        std::shared_ptr<texture::CoreTexture> texture;
        base::geom::Matrix4 toPage;  // from a stored position to the mask's page
        bool inverted = false;
        unsigned serial = 0;
    };
    struct Projection {
        base::geom::Matrix4 matrix;
        unsigned serial = 0;
    };
    // What must be the same for two requests to share a draw call.
    struct State {
        const texture::CoreTexture* texture = nullptr;  // only its page counts
        int program = -1;
        bool blending = true;
        bool colored = false;
        const Mask* mask = nullptr;
        const Projection* projection = nullptr;
        const base::geom::Rectangle* scissor = nullptr;
    };
    struct NativeDisplay {
        std::shared_ptr<platform::drawing::DisplayObject> object;
        base::geom::Matrix4 place;
    };

    static constexpr int MAX_QUADS = BufferData::MAX_QUADS;
    static constexpr std::size_t LEAST_ROOM = 1024;  // in floats

    // For nodes. A corner in the node's units and in the texture's own space, 0 to 1; four a quad: top-left,
    // bottom-left, top-right, bottom-right.
    void addVertex(const base::geom::Point3& position, float u, float v) {
        float* vertex = write(position);
        _texture->transformUV(u, v, vertex + 3);
    }

    // A whole quad (top-left, top-right, bottom-left, bottom-right) with a transform and an alpha of its own.
    void addQuadFast(const std::array<base::geom::Point3, 4>& positions, const base::geom::Matrix4& transform,
                     double alpha);
    // The same, showing one cell of a grid laid over the texture.
    void addQuadSpriteSheet(const std::array<base::geom::Point3, 4>& positions, int countX, int countY, int index,
                            const base::geom::Matrix4& transform, double alpha);

    // A native object that lies over the GPU surface for as long as a batch carries it.
    void addNativeDisplay(std::shared_ptr<platform::drawing::DisplayObject> object,
                          const base::geom::Matrix4& screenTransform);

    // For the traversal.
    void setup();
    bool isStateChange(const State& state) const;
    void setState(const State& state);
    void beginRequest(int quads, const texture::CoreTexture& texture, const base::geom::Matrix4& transform,
                      const ColorData& color);
    void setFlattenContainer(ContainerI* container) { _flattenContainer = container; }
    // Its container, if it has one, drops the cache that this batch belongs to.
    void invalidateFlatten();
    // Before its next use; not while most of its room stays empty, or one long draw call would keep it for good.
    void clearPoolTime() {
        if (_vertices.size() <= std::max(LEAST_ROOM, _written * 4)) _poolTime = 0;
    }
    void updatePoolTime();

    // For the renderer.
    int getQuadCount() const { return _quadCount; }
    const State& state() const { return _state; }
    // Null once the texture's group has been cleared.
    texture::IBaseTexture* page() const { return _keptTexture ? _keptTexture->getBaseTexture() : nullptr; }
    const std::vector<NativeDisplay>& getNativeDisplayList() const { return _nativeDisplays; }
    int getRenderId() const { return _renderId; }
    void setRenderId(int renderId) { _renderId = renderId; }
    std::unique_ptr<BufferData>& buffer() { return _buffer; }
    std::span<const float> vertices() const { return {_vertices.data(), _written}; }
    int stride() const { return _state.colored ? 9 : 5; }

private:
    // Position and colour of the next vertex; the caller adds the place on the page.
    float* write(const base::geom::Point3& position) {
        const auto size = static_cast<std::size_t>(stride());
        if (_written + size > _vertices.size()) _vertices.resize(std::max(LEAST_ROOM, _vertices.size() * 2));
        float* vertex = _vertices.data() + _written;
        _written += size;
        const base::geom::Point3 placed = _transform->transform(position);
        vertex[0] = placed.x;
        vertex[1] = placed.y;
        vertex[2] = placed.z;
        if (_state.colored) std::copy(_color.begin(), _color.end(), vertex + 5);
        return vertex;
    }

    State _state;
    std::shared_ptr<const texture::CoreTexture> _keptTexture;  // a recording outlives the node that was drawn
    std::optional<Mask> _mask;
    std::optional<Projection> _projection;
    std::optional<base::geom::Rectangle> _scissor;
    const texture::CoreTexture* _texture = nullptr;  // these three only while a request is being written
    const base::geom::Matrix4* _transform = nullptr;
    std::array<float, 4> _color{1, 1, 1, 1};
    int _quadCount = 0;
    int _renderId = 0;  // of the last frame that drew it
    int _poolTime = 0;
    std::size_t _written = 0;
    std::vector<float> _vertices;
    std::unique_ptr<BufferData> _buffer;
    ContainerI* _flattenContainer = nullptr;
    std::vector<NativeDisplay> _nativeDisplays;
};

}  // namespace zel::gpustage
