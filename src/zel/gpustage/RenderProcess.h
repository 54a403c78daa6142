#pragma once
#include <memory>
#include <vector>

#include "base/Value.h"
#include "base/geom/Matrix4.h"
#include "base/geom/Rectangle.h"
#include "zel/gpustage/ColorData.h"
#include "zel/gpustage/RenderBatch.h"

namespace platform::gpu {
class GpuContext;
}

namespace zel::gpustage {

namespace s2d {
class Quad2d;
}
class ContainerI;
class CoreDisplay;
class FreezeTexture;
class Renderer;

// One frame's walk over the display tree: the nodes call it in tree order, and it gathers their quads into as few draw
// calls as their states allow. A node that draws
//
//     process.setTexture(texture);
//     process.pushTransform(getTransform());
//     RenderBatch& batch = process.getQuadBatch(1);
//     batch.addVertex(...);  // four a quad, before the next call on the process
//     process.popTransform();
//
// pops what it pushed in reverse order. Nothing here allocates once the tree has been drawn.
class RenderProcess {
public:
    RenderProcess(int width, int height, std::unique_ptr<Renderer> renderer);
    ~RenderProcess();

    void setupContext(std::shared_ptr<platform::gpu::GpuContext> context);
    void resize(int width, int height);
    void startRender();
    bool awaitsPages();  // what was walked over is better drawn in a later frame
    void finishRender();
    void prepareDrawing();  // for when nobody minds a slow frame

    // Both hold until set again. The texture lives at least until the end of the frame.
    void setTexture(const std::shared_ptr<texture::CoreTexture>& texture) { _nextTexture = texture.get(); }
    void setBlending(bool blending) { _nextBlending = blending; }

    void pushTransform(const base::geom::Matrix4& matrix, bool projection = false);
    void popTransform(bool projection = false);
    void pushColor(const ColorData& color);
    void popColor() { _colors.pop(); }
    bool isFadedOut() const { return _colors.top().a == 0; }
    void pushScissorRect(const base::geom::Rectangle& rect);  // in the pushing node's units
    void popScissorRect() { _scissors.pop(); }
    // Whether the scissor leaves nothing of a quad, whose corners are in the node's units.
    bool isCutAway(std::initializer_list<base::geom::Point3> corners) const;
    // A mask within a mask replaces the outer one until it is cleared.
    void setMask(std::shared_ptr<texture::CoreTexture> texture, const base::geom::Matrix4& transform, bool inverted);
    void clearMask() { _masks.pop(); }

    // The draw call that takes the next quads, fewer than 2,048 of them. Without a texture, and for no quads, it only
    // carries native objects. `faded` quads bring an alpha of their own.
    RenderBatch& getQuadBatch(int quadCount, bool faded = false);

    base::geom::Matrix4 getScreenTransform() const;  // from the node's units to back-buffer pixels

    // Between these two, what is drawn is recorded for `container`, which may draw it again with renderBatchList().
    // A flattened container within another records into the outer one's list and gets none itself.
    void startFlatten(ContainerI& container);
    std::vector<RenderBatch*> finishFlatten();
    void renderBatchList(const std::vector<RenderBatch*>& batches);
    bool isFlattening() const { return _flattenDepth > 0; }

    // While freezing is on, a Freeze2d shows one picture of what the frame draws before it. Turning it on again takes
    // a new picture.
    void setFreezeEnabled(bool enabled);
    bool getFreezeEnabled() const { return _freezeEnabled; }
    // Lays the picture over the screen as `node`, and answers whether there is one.
    bool renderFreeze(s2d::Quad2d& node);
    // Whether the picture is about to cover the node. One that costs much to draw may ask, and save itself the trouble.
    bool shouldSkip(const CoreDisplay& node) const;

    base::Value getDebugInfo() const;

private:
    // Entries are reused: a push copies into the next slot.
    template <class T>
    struct Stack {
        std::vector<T> entries{T{}};
        std::size_t depth = 0;

        T& top() { return entries[depth]; }
        const T& top() const { return entries[depth]; }
        T& push() {
            if (++depth == entries.size()) entries.emplace_back();
            return entries[depth];
        }
        void pop() { --depth; }
    };

    RenderBatch& takeBatch();
    void closeBatch(RenderBatch*& batch);

    std::unique_ptr<Renderer> _renderer;
    int _width = 0;
    int _height = 0;
    Stack<base::geom::Matrix4> _transforms;
    Stack<RenderBatch::Projection> _projections;
    Stack<ColorData> _colors;
    Stack<base::geom::Rectangle> _scissors;
    Stack<RenderBatch::Mask> _masks;
    unsigned _lastSerial = 0;  // of masks and projections

    const texture::CoreTexture* _nextTexture = nullptr;
    bool _nextBlending = true;
    RenderBatch* _current = nullptr;

    std::vector<std::unique_ptr<RenderBatch>> _batches;  // all there are
    std::vector<RenderBatch*> _pool;                     // those that no container keeps, the latest last
    std::vector<RenderBatch*> _allocated;                // those that belong to a container's recording

    int _flattenDepth = 0;
    ContainerI* _flattenContainer = nullptr;
    std::vector<RenderBatch*> _flattenBatches;

    bool _freezeEnabled = false;
    std::unique_ptr<FreezeTexture> _frozen;  // null until the picture is taken
    std::weak_ptr<s2d::Quad2d> _freezeNode;  // that shows it
    bool _isBelowFreeze = false;             // the frame has not come to that node yet
};

}  // namespace zel::gpustage
