#pragma once
#include <functional>

#include "platform/gpu/GpuContext.h"

namespace platform::gpu {

// The context on OpenGL ES 2. Who makes the window's GL context gives the calls that show a frame and end the context.
class GlContext final : public GpuContext {
public:
    // The profile that uses nothing which a plain OpenGL ES 2 may lack.
    static constexpr const char* CONSTRAINED = "baselineConstrained";

    struct Surface {
        std::function<void()> makeCurrent;
        std::function<void()> present;  // the back buffer is drawn: scale it to the window, swap
        std::function<void(bool recreate)> dispose;
        std::string profile;
    };

    explicit GlContext(Surface surface);
    ~GlContext() override;

    // As when the system takes the GPU away.
    void lose();

    // While it is off nothing is drawn into the back buffer; textures are drawn into all the same.
    void setDrawsFrames(bool draws) { _drawsFrames = draws; }

    int width() const { return _width; }
    int height() const { return _height; }
    // Over `area` of the bound surface, y down: the finished frame, and then what lies above the game.
    void drawFrame(const base::geom::Rectangle& area, int surfaceWidth, int surfaceHeight);
    void drawOver(const Texture& texture, const base::geom::Rectangle& area, int surfaceWidth, int surfaceHeight);
    std::string_view driverInfo() const override;
    std::string profile() const override { return _surface.profile; }
    void dispose(bool recreate) override;
    void configureBackBuffer(int width, int height) override;
    void clear(float red, float green, float blue, float alpha) override;
    void present() override;
    std::shared_ptr<Texture> createTexture(int width, int height, TextureFormat format, bool renderTarget) override;
    std::shared_ptr<VertexBuffer> createVertexBuffer() override;
    std::shared_ptr<IndexBuffer> createIndexBuffer() override;
    std::shared_ptr<Program> createProgram(const std::string& vertexCode, const std::string& fragmentCode) override;
    void setProgram(Program* program) override;
    void setTexture(int unit, Texture* texture) override;
    void setBlendFactors(BlendFactor source, BlendFactor destination) override;
    void setCulling(Culling culling) override;
    void setScissor(const std::optional<base::geom::Rectangle>& area) override;
    void setVertexMatrix(int firstConstant, const base::geom::Matrix4& matrix) override;
    void setVertices(VertexBuffer& buffer, bool isColored) override;
    void drawTriangles(IndexBuffer& indices, int firstIndex, int triangles) override;
    void setRenderTarget(Texture* texture) override;

private:
    struct GlTexture;
    struct GlVertexBuffer;
    struct GlIndexBuffer;
    struct GlProgram;
    struct Alive {};  // held weakly by every handle: it goes with the context

    bool fillsPixels() const { return _alive && (_drawsFrames || _drawsIntoTexture); }
    void applyConstants();
    void enableColors(bool isColored);
    void drawPicture(const GlTexture& texture, const base::geom::Rectangle& area, int surfaceWidth, int surfaceHeight);

    Surface _surface;
    std::shared_ptr<Alive> _alive = std::make_shared<Alive>();
    bool _hasBgra = false;
    bool _hasEtc2 = false;
    bool _drawsFrames = true;
    bool _drawsIntoTexture = false;
    int _width = 0;
    int _height = 0;
    unsigned _frameBuffer = 0;
    std::shared_ptr<GlTexture> _backBuffer;
    std::shared_ptr<Program> _overlayProgram;
    // As the GPU has them: the driver is told of changes only.
    std::pair<BlendFactor, BlendFactor> _blending{BlendFactor::ONE, BlendFactor::ZERO};
    Culling _culling = Culling::NONE;
    bool _isColored = false;
    GlProgram* _program = nullptr;
    base::geom::Matrix4 _matrices[2];
    unsigned _matrixChanges[2] = {1, 1};
    float _maskTexel[2] = {0, 0};
    unsigned _maskTexelChanges = 1;
};

}  // namespace platform::gpu
