#pragma once
#include <cstdint>
#include <memory>
#include <optional>
#include <span>
#include <string>
#include <string_view>

#include "base/geom/Matrix4.h"
#include "base/geom/Rectangle.h"

// The GPU at the level of OpenGL ES 2, which phones have. Handles belong to the context that made them and die with it:
// after a loss they do nothing.
//
// Shaders find here, by name: the attributes aPosition, aUv and aColor (0, 1 and 2); the matrices uProjection (constant
// 0) and uMask (constant 4); the samplers uTexture (unit 0) and uMaskTexture (unit 2); and uMaskTexel, half a texel of
// unit 2 in its own coordinates, since masks clamp in the shader. Every target is drawn with its first row on top, as
// uploaded textures have it: vertex shaders turn y over.
namespace platform::gpu {

enum class TextureFormat { BGRA, COMPRESSED, COMPRESSED_ALPHA };

class Texture {
public:
    virtual ~Texture() = default;
    virtual int width() const = 0;
    virtual int height() const = 0;

    // Pixels as in drawing::Bitmap, `rows` of them from row `y` on: a large page arrives in strips.
    virtual void upload(const std::uint32_t* pixels, int y, int rows) = 0;
    // A compressed file's blocks; unpacked here where the GPU does not know them. False if they are damaged.
    virtual bool uploadCompressed(std::span<const std::uint8_t> blocks) = 0;
};

class VertexBuffer {
public:
    virtual ~VertexBuffer() = default;
    virtual void upload(std::span<const float> vertices) = 0;
};

class IndexBuffer {
public:
    virtual ~IndexBuffer() = default;
    virtual void upload(std::span<const std::uint16_t> indices) = 0;
};

class Program {
public:
    virtual ~Program() = default;
};

enum class BlendFactor { ZERO, ONE, ONE_MINUS_SOURCE_ALPHA };
enum class Culling { NONE, CLOCKWISE };

class GpuContext {
public:
    virtual ~GpuContext() = default;

    // "Disposed" once the context is lost.
    virtual std::string_view driverInfo() const = 0;
    virtual std::string profile() const = 0;
    // Gives the context back; with `recreate` the platform offers a new one.
    virtual void dispose(bool recreate) = 0;

    virtual void configureBackBuffer(int width, int height) = 0;
    virtual void clear(float red, float green, float blue, float alpha) = 0;
    virtual void present() = 0;

    virtual std::shared_ptr<Texture> createTexture(int width, int height, TextureFormat format, bool renderTarget) = 0;
    virtual std::shared_ptr<VertexBuffer> createVertexBuffer() = 0;
    virtual std::shared_ptr<IndexBuffer> createIndexBuffer() = 0;
    virtual std::shared_ptr<Program> createProgram(const std::string& vertexCode, const std::string& fragmentCode) = 0;

    virtual void setProgram(Program* program) = 0;
    // Pages whose sides are powers of two repeat.
    virtual void setTexture(int unit, Texture* texture) = 0;
    virtual void setBlendFactors(BlendFactor source, BlendFactor destination) = 0;
    virtual void setCulling(Culling culling) = 0;
    virtual void setScissor(const std::optional<base::geom::Rectangle>& area) = 0;  // back-buffer pixels, y down
    virtual void setVertexMatrix(int firstConstant, const base::geom::Matrix4& matrix) = 0;
    // Each vertex has 3 floats for aPosition, 2 for aUv, and where it is coloured 4 for aColor.
    virtual void setVertices(VertexBuffer& buffer, bool isColored) = 0;
    virtual void drawTriangles(IndexBuffer& indices, int firstIndex, int triangles) = 0;
    // Null: the back buffer. A larger texture keeps the rest of its pixels.
    virtual void setRenderTarget(Texture* texture) = 0;
};

}  // namespace platform::gpu
