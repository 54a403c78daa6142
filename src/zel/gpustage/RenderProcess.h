#pragma once
#include <memory>
#include <vector>

#include "base/Value.h"
#include "base/geom/Matrix4.h"
#include "base/geom/Rectangle.h"
#include "zel/gpustage/ColorData.h"

namespace platform::gpu {
class GpuContext;
}

namespace zel::gpustage {

namespace texture {
class CoreTexture;
}
class ContainerI;
class CoreDisplay;
class RenderBatch;
class RenderProgram;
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

    void setupContext(std::shared_ptr<platform::gpu::GpuContext> context, RenderProgram& program);
    void resize(int width, int height);
    void startRender();
    void finishRender();

    // Held until set again; the texture must outlive the frame.
    void setTexture(texture::CoreTexture* texture) { _nextTexture = texture; }
    void setBlending(bool blending) { _nextBlending = blending; }

    void pushTransform(const base::geom::Matrix4& matrix, bool projection = false);
    void popTransform(bool projection = false);
    void pushColor(const ColorData& color);
    void popColor();
    void pushScissorRect(const base::geom::Rectangle& rect);  // in the pushing node's units
    void popScissorRect();
    // One slot, not a stack: a mask inside a mask replaces the outer one.
    void setMask(texture::CoreTexture* texture, const base::geom::Matrix4& transform, bool inverted);
    void clearMask();

    // Room for fewer than 2,048 quads.
    RenderBatch& getQuadBatch(int quadCount);

    base::geom::Matrix4 getScreenTransform() const;  // from the node's units to back-buffer pixels

    void startFlatten(ContainerI& container);
    std::vector<RenderBatch*> finishFlatten();
    void renderBatchList(const std::vector<RenderBatch*>& batches);

    base::Value getDebugInfo() const;

private:
    texture::CoreTexture* _nextTexture = nullptr;
    bool _nextBlending = true;
    std::unique_ptr<Renderer> _renderer;
};

}  // namespace zel::gpustage
