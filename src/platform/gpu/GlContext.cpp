/*
 * Drives OpenGL ES 2 for a renderer that draws into a texture, the back buffer, which drawFrame()
 * then lays on the surface. Textures, buffers and programs are made by the context and hold a weak
 * pointer to its `_alive` token; once lose() or dispose() drops it, their uploads and destructors
 * no longer call GL. Matrices and mask values are only noted when set, and drawTriangles() sends
 * what the current program hasn't had yet. Blending, culling and the colour attribute are
 * remembered to save calls, so they must be changed through the methods here.
 */
#include "platform/gpu/GlContext.h"

#include <GLES2/gl2.h>
#include <GLES2/gl2ext.h>

#include <bit>
#include <cmath>
#include <cstring>
#include <vector>

#include "base/Error.h"
#include "platform/gpu/Etc.h"

namespace platform::gpu {

namespace {

constexpr GLenum ETC2_RGBA = 0x9278;  // of OpenGL ES 3

bool isPowerOfTwo(int size) {
    return std::has_single_bit(static_cast<unsigned>(size));
}

GLenum glFactor(BlendFactor factor) {
    switch (factor) {
        case BlendFactor::ZERO:
            return GL_ZERO;
        case BlendFactor::ONE:
            return GL_ONE;
        case BlendFactor::ONE_MINUS_SOURCE_ALPHA:
            return GL_ONE_MINUS_SRC_ALPHA;
    }
    return GL_ONE;
}

}  // namespace

// A BGRA texture gets its store at once, to be filled in rows or drawn into. A compressed one has
// none until uploadCompressed() brings the whole picture.
struct GlContext::GlTexture final : Texture {
    GlTexture(GlContext& owner, int w, int h, TextureFormat f, bool isTarget)
        : alive(owner._alive),
          w(w),
          h(h),
          format(f),
          bgra(owner._hasBgra && !isTarget),  // not every phone draws into such a texture
          etc2(owner._hasEtc2) {
        glGenTextures(1, &id);
        bind();
        // Only pages that are powers of two may repeat on every phone.
        const GLint wrap = isPowerOfTwo(w) && isPowerOfTwo(h) ? GL_REPEAT : GL_CLAMP_TO_EDGE;
        glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_S, wrap);
        glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_T, wrap);
        // GL starts with a filter that wants mipmaps, and without them such a texture would sample
        // as black. `filter` is still 0 here, so the call isn't skipped.
        setFilter(GL_LINEAR);
        if (format == TextureFormat::BGRA) {
            // ES 2 wants the inner and the outer format to be the same, so both change together.
            glTexImage2D(GL_TEXTURE_2D, 0, bgra ? GL_BGRA_EXT : GL_RGBA, w, h, 0, bgra ? GL_BGRA_EXT : GL_RGBA,
                         GL_UNSIGNED_BYTE, nullptr);
        }
    }
    ~GlTexture() override {
        // The ids died with their context. In a later one the same number may belong to another
        // texture.
        if (!alive.expired()) glDeleteTextures(1, &id);
    }

    int width() const override { return w; }
    int height() const override { return h; }

    // Unit 7 stays active afterwards: whoever binds for drawing has to choose a unit first.
    void bind() const {
        // Uploads use a unit of their own, so that what the renderer has bound stays bound.
        glActiveTexture(GL_TEXTURE7);
        glBindTexture(GL_TEXTURE_2D, id);
    }

    void setFilter(GLint wanted) {
        if (std::exchange(filter, wanted) == wanted) return;
        bind();
        glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MIN_FILTER, wanted);
        glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MAG_FILTER, wanted);
    }

    void upload(const std::uint32_t* pixels, int y, int rows) override {
        // Rows that don't fit are refused as a whole, not cut. `pixels` starts with row `y`, not
        // with the top of the texture, and must hold w * rows values.
        if (alive.expired() || rows <= 0 || y < 0 || y + rows > h) return;
        bind();
        if (bgra) {
            glTexSubImage2D(GL_TEXTURE_2D, 0, 0, y, w, rows, GL_BGRA_EXT, GL_UNSIGNED_BYTE, pixels);
            return;
        }
        std::vector<std::uint32_t> turned(static_cast<std::size_t>(w) * static_cast<std::size_t>(rows));
        for (std::size_t i = 0; i < turned.size(); ++i) {
            const std::uint32_t p = pixels[i];
            // Red and blue change places, green and alpha stay: 0xFF112233 becomes 0xFF332211.
            turned[i] = (p & 0xFF00FF00u) | ((p & 0xFF) << 16) | ((p >> 16) & 0xFF);
        }
        glTexSubImage2D(GL_TEXTURE_2D, 0, 0, y, w, rows, GL_RGBA, GL_UNSIGNED_BYTE, turned.data());
    }

    bool uploadCompressed(std::span<const std::uint8_t> blocks) override {
        const bool alpha = format == TextureFormat::COMPRESSED_ALPHA;
        if (format == TextureFormat::BGRA || blocks.size() != etc::packedSize(w, h, alpha)) return false;
        // The data fitted, and a lost context is no reason for the caller to try another format.
        if (alive.expired()) return true;
        bind();
        if (etc2) {
            // GL keeps errors until they are asked for. Old ones are cleared, so that the next
            // answer speaks of this upload alone.
            while (glGetError() != GL_NO_ERROR) {
            }
            glCompressedTexImage2D(GL_TEXTURE_2D, 0, alpha ? ETC2_RGBA : GL_ETC1_RGB8_OES, w, h, 0,
                                   static_cast<GLsizei>(blocks.size()), blocks.data());
            // A driver that refuses the format is no failure: the blocks are then unpacked below.
            if (glGetError() == GL_NO_ERROR) return true;
        }
        // Four bytes a pixel take eight times the memory of blocks without alpha, and four times
        // that of blocks with it.
        const std::vector<std::uint8_t> pixels = etc::unpack(blocks, w, h, alpha);
        glTexImage2D(GL_TEXTURE_2D, 0, GL_RGBA, w, h, 0, GL_RGBA, GL_UNSIGNED_BYTE, pixels.data());
        return true;
    }

    // Weak, so that a texture may outlive its context without keeping it alive.
    std::weak_ptr<Alive> alive;
    GLuint id = 0;
    int w;
    int h;
    TextureFormat format;
    bool bgra;
    bool etc2;
    GLint filter = 0;
};

struct GlContext::GlVertexBuffer final : VertexBuffer {
    explicit GlVertexBuffer(GlContext& owner) : alive(owner._alive) { glGenBuffers(1, &id); }
    ~GlVertexBuffer() override {
        if (!alive.expired()) glDeleteBuffers(1, &id);
    }
    void upload(std::span<const float> vertices) override {
        if (alive.expired()) return;
        glBindBuffer(GL_ARRAY_BUFFER, id);
        // A new store each time: the GPU may still be reading the last one.
        glBufferData(GL_ARRAY_BUFFER, static_cast<GLsizeiptr>(vertices.size_bytes()), vertices.data(), GL_STREAM_DRAW);
    }

    std::weak_ptr<Alive> alive;
    GLuint id = 0;
};

struct GlContext::GlIndexBuffer final : IndexBuffer {
    explicit GlIndexBuffer(GlContext& owner) : alive(owner._alive) { glGenBuffers(1, &id); }
    ~GlIndexBuffer() override {
        if (!alive.expired()) glDeleteBuffers(1, &id);
    }
    void upload(std::span<const std::uint16_t> indices) override {
        if (alive.expired()) return;
        glBindBuffer(GL_ELEMENT_ARRAY_BUFFER, id);
        glBufferData(GL_ELEMENT_ARRAY_BUFFER, static_cast<GLsizeiptr>(indices.size_bytes()), indices.data(),
                     GL_STATIC_DRAW);
    }

    std::weak_ptr<Alive> alive;
    GLuint id = 0;
};

struct GlContext::GlProgram final : Program {
    GlProgram(GlContext& owner, const std::string& vertexCode, const std::string& fragmentCode)
        : context(owner), alive(owner._alive) {
        id = glCreateProgram();
        const GLuint shaders[] = {compile(GL_VERTEX_SHADER, vertexCode), compile(GL_FRAGMENT_SHADER, fragmentCode)};
        for (const GLuint shader : shaders) glAttachShader(id, shader);
        // The places must be set before linking, which is when they take effect. As they are the
        // same in all programs, setVertices() needs no program and its pointers hold when the
        // program changes.
        glBindAttribLocation(id, 0, "aPosition");
        glBindAttribLocation(id, 1, "aUv");
        glBindAttribLocation(id, 2, "aColor");
        glLinkProgram(id);
        // They are only marked here: GL frees them with the program they are attached to.
        for (const GLuint shader : shaders) glDeleteShader(shader);
        GLint linked = GL_FALSE;
        glGetProgramiv(id, GL_LINK_STATUS, &linked);
        if (!linked) {
            char reason[1024] = "";
            glGetProgramInfoLog(id, sizeof reason, nullptr, reason);
            throw base::Error(std::string("Shader program does not link: ") + reason);
        }
        // A uniform that the shaders don't use gets -1, and applyConstants() passes over it.
        matrices[0] = glGetUniformLocation(id, "uProjection");
        matrices[1] = glGetUniformLocation(id, "uMask");
        maskTexel = glGetUniformLocation(id, "uMaskTexel");
        // Uniforms are written to the program in use, so it has to be this one; createProgram()
        // puts the former one back. The samplers stay fixed: pictures on unit 0, masks on unit 2.
        glUseProgram(id);
        glUniform1i(glGetUniformLocation(id, "uTexture"), 0);
        glUniform1i(glGetUniformLocation(id, "uMaskTexture"), 2);
    }
    ~GlProgram() override {
        // Asked before anything else, since `context` may be gone by now.
        if (alive.expired()) return;
        // The context holds a bare pointer, which would otherwise outlive the program.
        if (context._program == this) context._program = nullptr;
        glDeleteProgram(id);
    }

    static GLuint compile(GLenum stage, const std::string& code) {
        const GLuint shader = glCreateShader(stage);
        const char* text = code.c_str();
        glShaderSource(shader, 1, &text, nullptr);
        glCompileShader(shader);
        GLint compiled = GL_FALSE;
        glGetShaderiv(shader, GL_COMPILE_STATUS, &compiled);
        if (!compiled) {
            char reason[1024] = "";
            glGetShaderInfoLog(shader, sizeof reason, nullptr, reason);
            throw base::Error(std::string("Shader does not compile: ") + reason);
        }
        return shader;
    }

    GlContext& context;  // good while `alive` is
    std::weak_ptr<Alive> alive;
    GLuint id = 0;
    GLint matrices[2];
    GLint maskTexel;
    unsigned matrixChanges[2] = {0, 0};  // of the values last sent
    unsigned maskTexelChanges = 0;
};

GlContext::GlContext(Surface surface) : _surface(std::move(surface)) {
    // GL calls go to the current context, so this comes before the first of them.
    _surface.makeCurrent();
    const auto* extensions = reinterpret_cast<const char*>(glGetString(GL_EXTENSIONS));
    const auto* version = reinterpret_cast<const char*>(glGetString(GL_VERSION));
    // Either string may be null, and strstr must not see that. A constrained profile is treated as
    // having neither format.
    const bool isExtended = _surface.profile != CONSTRAINED && extensions && version;
    _hasBgra = isExtended && std::strstr(extensions, "GL_EXT_texture_format_BGRA8888");
    _hasEtc2 = isExtended && std::strstr(version, "OpenGL ES 3");
    glDisable(GL_DEPTH_TEST);
    // Positions and texture coordinates stay switched on for good; only the colours are switched,
    // by enableColors().
    glEnableVertexAttribArray(0);
    glEnableVertexAttribArray(1);
}

GlContext::~GlContext() {
    dispose(false);
}

void GlContext::lose() {
    // Only the token goes. A later dispose() still finds the surface's own function and runs it.
    _alive.reset();
}

std::string_view GlContext::driverInfo() const {
    if (!_alive) return "Disposed";
    const auto* renderer = reinterpret_cast<const char*>(glGetString(GL_RENDERER));
    return renderer ? renderer : "Disposed";
}

void GlContext::dispose(bool recreate) {
    if (!_surface.dispose) return;
    // These two delete their GL objects only while the token lives, so they go before it, and the
    // surface last.
    _backBuffer.reset();
    _overlayProgram.reset();
    _alive.reset();
    // The function is taken out before it runs, so a second call, even from within it, ends at the
    // check above.
    std::exchange(_surface.dispose, nullptr)(recreate);
}

void GlContext::configureBackBuffer(int width, int height) {
    if (!_alive || (width == _width && height == _height)) return;
    _width = width;
    _height = height;
    _backBuffer = std::make_shared<GlTexture>(*this, width, height, TextureFormat::BGRA, true);
    // The frame buffer would otherwise keep the former texture attached.
    setRenderTarget(nullptr);
}

void GlContext::setRenderTarget(Texture* texture) {
    if (!_alive) return;
    const auto* drawn = texture ? static_cast<GlTexture*>(texture) : _backBuffer.get();
    if (!drawn) return;
    _drawsIntoTexture = texture != nullptr;
    // One frame buffer serves all targets; only the texture attached to it changes.
    if (_frameBuffer == 0) glGenFramebuffers(1, &_frameBuffer);
    glBindFramebuffer(GL_FRAMEBUFFER, _frameBuffer);
    glFramebufferTexture2D(GL_FRAMEBUFFER, GL_COLOR_ATTACHMENT0, GL_TEXTURE_2D, drawn->id, 0);
    glViewport(0, 0, _width, _height);
}

void GlContext::clear(float red, float green, float blue, float alpha) {
    if (!fillsPixels()) return;
    // glClear keeps to the scissor, but the whole target is meant. The scissor is put back as it
    // was.
    const GLboolean scissored = glIsEnabled(GL_SCISSOR_TEST);
    glDisable(GL_SCISSOR_TEST);
    glClearColor(red, green, blue, alpha);
    glClear(GL_COLOR_BUFFER_BIT);
    if (scissored) glEnable(GL_SCISSOR_TEST);
}

void GlContext::present() {
    if (!_alive || !_drawsFrames) return;
    // The renderer counts on its state from frame to frame; what lies above the game is drawn with another.
    GLint bound = 0;
    // drawPicture() binds its texture to unit 0, so that is the binding to remember.
    glActiveTexture(GL_TEXTURE0);
    glGetIntegerv(GL_TEXTURE_BINDING_2D, &bound);
    const GLboolean scissored = glIsEnabled(GL_SCISSOR_TEST);
    _surface.present();
    // Presenting may have cost the context, and then there is nothing to put back.
    if (!_alive) return;
    glActiveTexture(GL_TEXTURE0);
    glBindTexture(GL_TEXTURE_2D, static_cast<GLuint>(bound));
    if (scissored) glEnable(GL_SCISSOR_TEST);
    if (_program) glUseProgram(_program->id);
    // Presenting ends with the back buffer as the target, even if a texture was the target before.
    setRenderTarget(nullptr);
}

std::shared_ptr<Texture> GlContext::createTexture(int width, int height, TextureFormat format, bool renderTarget) {
    // Null once the context is gone, here and in the three methods below, so callers must expect
    // it.
    if (!_alive) return nullptr;
    return std::make_shared<GlTexture>(*this, width, height, format, renderTarget);
}

std::shared_ptr<VertexBuffer> GlContext::createVertexBuffer() {
    if (!_alive) return nullptr;
    return std::make_shared<GlVertexBuffer>(*this);
}

std::shared_ptr<IndexBuffer> GlContext::createIndexBuffer() {
    if (!_alive) return nullptr;
    return std::make_shared<GlIndexBuffer>(*this);
}

std::shared_ptr<Program> GlContext::createProgram(const std::string& vertexCode, const std::string& fragmentCode) {
    if (!_alive) return nullptr;
    auto program = std::make_shared<GlProgram>(*this, vertexCode, fragmentCode);
    // The new program's constructor has put itself in use.
    if (_program) glUseProgram(_program->id);
    return program;
}

void GlContext::setProgram(Program* program) {
    // Not owned: the caller keeps the program alive, and its destructor clears this pointer.
    _program = static_cast<GlProgram*>(program);
    if (_alive && _program) glUseProgram(_program->id);
}

void GlContext::setTexture(int unit, Texture* texture) {
    if (!_alive) return;
    const auto* bound = static_cast<GlTexture*>(texture);
    glActiveTexture(GL_TEXTURE0 + static_cast<GLenum>(unit));
    glBindTexture(GL_TEXTURE_2D, bound ? bound->id : 0);
    if (unit == 2 && bound) {
        // Half a pixel of the mask in texture coordinates: 0.5 / 256 = 0.001953125 for a width of
        // 256. The counter makes applyConstants() send it again.
        _maskTexel[0] = 0.5f / static_cast<float>(bound->w);
        _maskTexel[1] = 0.5f / static_cast<float>(bound->h);
        ++_maskTexelChanges;
    }
}

void GlContext::setBlendFactors(BlendFactor source, BlendFactor destination) {
    const std::pair wanted{source, destination};
    // The token is asked first, so that after a loss nothing is noted as set that GL never heard
    // of.
    if (!_alive || std::exchange(_blending, wanted) == wanted) return;
    // A GPU in software does not see by itself that it need not read what it covers.
    if (source == BlendFactor::ONE && destination == BlendFactor::ZERO) return glDisable(GL_BLEND);
    glEnable(GL_BLEND);
    glBlendFunc(glFactor(source), glFactor(destination));
}

void GlContext::setCulling(Culling culling) {
    if (!_alive || std::exchange(_culling, culling) == culling) return;
    if (culling == Culling::NONE) {
        glDisable(GL_CULL_FACE);
        return;
    }
    glEnable(GL_CULL_FACE);
    glCullFace(GL_BACK);
    // Targets are drawn upside down: what runs clockwise on the screen runs the other way here.
    glFrontFace(GL_CW);
}

void GlContext::setScissor(const std::optional<base::geom::Rectangle>& area) {
    if (!_alive) return;
    if (!area) {
        glDisable(GL_SCISSOR_TEST);
        return;
    }
    glEnable(GL_SCISSOR_TEST);
    const auto pixels = [](double v) { return static_cast<GLint>(v); };
    // GL counts rows from the bottom, but as targets are drawn upside down, y from the top fits
    // unchanged. Fractions are cut off: 10.7 becomes 10.
    glScissor(pixels(area->x), pixels(area->y), pixels(area->width), pixels(area->height));
}

void GlContext::setVertexMatrix(int firstConstant, const base::geom::Matrix4& matrix) {
    // A matrix takes four constants: 0 is the projection in slot 0, 4 the mask in slot 1. There
    // are no further slots.
    const int slot = firstConstant / 4;
    _matrices[slot] = matrix;
    ++_matrixChanges[slot];
}

void GlContext::setVertices(VertexBuffer& buffer, bool isColored) {
    if (!_alive) return;
    // Each pointer below remembers the buffer bound at that moment, so this must come first;
    // drawTriangles() doesn't bind it again.
    glBindBuffer(GL_ARRAY_BUFFER, static_cast<GlVertexBuffer&>(buffer).id);
    // Position takes three floats, texture coordinates two and colour four. A vertex is 20 bytes
    // without colour and 36 with it, and the colour starts at byte 20.
    const GLsizei stride = (isColored ? 9 : 5) * static_cast<GLsizei>(sizeof(float));
    const auto read = [&](GLuint attribute, GLint floats, std::uintptr_t from) {
        glVertexAttribPointer(attribute, floats, GL_FLOAT, GL_FALSE, stride,
                              reinterpret_cast<const void*>(from * sizeof(float)));
    };
    read(0, 3, 0);
    read(1, 2, 3);
    if (isColored) read(2, 4, 5);
    enableColors(isColored);
}

void GlContext::enableColors(bool isColored) {
    // An array left on would be read for every vertex, also where the vertices carry no colour.
    if (std::exchange(_isColored, isColored) == isColored) return;
    if (isColored) {
        glEnableVertexAttribArray(2);
    } else {
        glDisableVertexAttribArray(2);
    }
}

void GlContext::applyConstants() {
    for (int slot = 0; slot < 2; ++slot) {
        // Uniform values belong to a program, so each one remembers the count it was last sent. If
        // the context stands at 5 and a program at 3, it gets the newest matrix once; a second
        // draw without a change sends nothing. The caller has made sure that there is a program.
        if (_program->matrices[slot] < 0 || _program->matrixChanges[slot] == _matrixChanges[slot]) continue;
        glUniformMatrix4fv(_program->matrices[slot], 1, GL_FALSE, _matrices[slot].m.data());
        _program->matrixChanges[slot] = _matrixChanges[slot];
    }
    if (_program->maskTexel >= 0 && _program->maskTexelChanges != _maskTexelChanges) {
        glUniform2fv(_program->maskTexel, 1, _maskTexel);
        _program->maskTexelChanges = _maskTexelChanges;
    }
}

void GlContext::drawTriangles(IndexBuffer& indices, int firstIndex, int triangles) {
    if (!fillsPixels() || !_program) return;
    applyConstants();
    glBindBuffer(GL_ELEMENT_ARRAY_BUFFER, static_cast<GlIndexBuffer&>(indices).id);
    // `firstIndex` counts indices, not triangles, and becomes an offset in bytes: 6 starts at byte
    // 12, and two triangles read six indices from there.
    glDrawElements(GL_TRIANGLES, triangles * 3, GL_UNSIGNED_SHORT,
                   reinterpret_cast<const void*>(static_cast<std::uintptr_t>(firstIndex) * sizeof(std::uint16_t)));
}

// It hides all that lies beneath, and needs no filter unless the window scales it. That saves a GPU in software up to a
// millisecond a frame.
void GlContext::drawFrame(const base::geom::Rectangle& area, int surfaceWidth, int surfaceHeight) {
    if (!_alive || !_backBuffer) return;
    // Only whole positions and the very size of the back buffer count as unscaled. An x of 0.5
    // rounds to 1, differs and gets the smooth filter.
    const bool isScaled =
        area != base::geom::Rectangle{std::round(area.x), std::round(area.y), double(_width), double(_height)};
    _backBuffer->setFilter(isScaled ? GL_LINEAR : GL_NEAREST);
    setBlendFactors(BlendFactor::ONE, BlendFactor::ZERO);
    drawPicture(*_backBuffer, area, surfaceWidth, surfaceHeight);
}

void GlContext::drawOver(const Texture& texture, const base::geom::Rectangle& area, int surfaceWidth,
                         int surfaceHeight) {
    if (!_alive) return;
    // The source is added as it is, so its colours must already be multiplied by their alpha.
    setBlendFactors(BlendFactor::ONE, BlendFactor::ONE_MINUS_SOURCE_ALPHA);
    drawPicture(static_cast<const GlTexture&>(texture), area, surfaceWidth, surfaceHeight);
}

// Draws into whatever frame buffer and viewport are set. It leaves the vertex pointers, the
// scissor and the program changed: present() puts the last two back, while setVertices() has to be
// called again before the renderer draws.
void GlContext::drawPicture(const GlTexture& texture, const base::geom::Rectangle& area, int surfaceWidth,
                            int surfaceHeight) {
    if (!_overlayProgram) {
        _overlayProgram = createProgram(
            "attribute vec2 aPosition; attribute vec2 aUv; varying vec2 vUv;"
            "void main() { vUv = aUv; gl_Position = vec4(aPosition, 0.0, 1.0); }",
            "precision mediump float; uniform sampler2D uTexture; varying vec2 vUv;"
            "void main() { gl_FragColor = texture2D(uTexture, vUv); }");
    }
    // Pixels become GL's range from -1 to 1: on a surface 800 wide, 0 gives -1, 400 gives 0 and
    // 800 gives 1. The other way round for y, since GL counts upwards.
    const auto x = [&](double pixels) { return static_cast<float>(2 * pixels / surfaceWidth - 1); };
    const auto y = [&](double pixels) { return static_cast<float>(1 - 2 * pixels / surfaceHeight); };
    // Four corners of x, y, u and v, in the order a strip needs: the two on the left, then the two
    // on the right.
    const float corners[] = {x(area.left()),  y(area.top()), 0, 0, x(area.left()),  y(area.bottom()), 0, 1,
                             x(area.right()), y(area.top()), 1, 0, x(area.right()), y(area.bottom()), 1, 1};
    // Not through setProgram(), so that `_program` still names the renderer's program for
    // present() to restore.
    glUseProgram(static_cast<GlProgram&>(*_overlayProgram).id);
    glActiveTexture(GL_TEXTURE0);
    glBindTexture(GL_TEXTURE_2D, texture.id);
    // With no buffer bound, the pointers below are plain addresses in `corners`, which GL reads
    // during the draw call.
    glBindBuffer(GL_ARRAY_BUFFER, 0);
    glDisable(GL_SCISSOR_TEST);
    setCulling(Culling::NONE);
    for (GLuint attribute = 0; attribute < 2; ++attribute) {
        glVertexAttribPointer(attribute, 2, GL_FLOAT, GL_FALSE, 4 * sizeof(float), corners + attribute * 2);
    }
    enableColors(false);
    glDrawArrays(GL_TRIANGLE_STRIP, 0, 4);
}

}  // namespace platform::gpu
