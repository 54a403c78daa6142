#pragma once
#include <array>
#include <memory>
#include <optional>
#include <vector>

#include "base/Value.h"
#include "base/geom/Rectangle.h"
#include "zel/gpustage/BufferDataPool.h"
#include "zel/gpustage/RenderProgram.h"

namespace platform::drawing {
class DisplayObject;
}
namespace platform::gpu {
class GpuContext;
class Texture;
}  // namespace platform::gpu
namespace platform::window {
class NativeStage;
}

namespace zel::gpustage {

namespace texture {
class IBaseTexture;
}
class RenderBatch;

// Draws the batches of a frame at its end, and changes the GPU's state only where two neighbours differ.
class Renderer {
public:
    explicit Renderer(platform::window::NativeStage& stage) : _stage(stage) {}
    ~Renderer();

    void setupContext(std::shared_ptr<platform::gpu::GpuContext> context);

    int getRenderId() const { return _renderId; }
    void startRender();
    void queueBatch(RenderBatch& batch);
    bool awaitsPages() const;
    void releaseBatch(RenderBatch& batch);
    void finishRender();
    // Draws unseen what is drawn later, one kind a frame: a driver compiles a program only at its first use.
    void prepareDrawing();
    // Draws what the frame has so far into the first corner of a texture, instead of onto the screen.
    std::shared_ptr<platform::gpu::Texture> capture(int width, int height);

    base::Value getDebugInfo() const;

private:
    using Overlays = std::vector<std::shared_ptr<platform::drawing::DisplayObject>>;

    void drawQueue();
    void renderBatch(RenderBatch& batch);
    void drawUnseen();
    void useProgram(int index);
    void placeOverlays(const RenderBatch& batch);
    platform::gpu::GpuContext& context() { return *_context; }

    platform::window::NativeStage& _stage;
    std::shared_ptr<platform::gpu::GpuContext> _context;
    std::array<std::shared_ptr<platform::gpu::Program>, RenderProgram::COUNT> _programs;
    BufferDataPool _buffers;
    std::vector<RenderBatch*> _queue;
    Overlays _overlays;     // on the stage since the last frame
    Overlays _newOverlays;  // drawn in this one
    int _renderId = 0;
    int _drawCalls = 0;
    int _quads = 0;
    int _unprepared = 0;  // kinds of drawing that are left

    // What the GPU has bound.
    int _program = -1;
    texture::IBaseTexture* _page = nullptr;
    unsigned _mask = 0;
    unsigned _projection = 0;
    std::optional<base::geom::Rectangle> _scissor;
};

}  // namespace zel::gpustage
