/*
 * Queues the batches of a frame and draws them in order at its end, or earlier into a texture when
 * a picture is captured. The vertices of the whole queue are uploaded first; then each batch binds
 * a program, page, mask, projection or scissor only where it differs from the one remembered as
 * bound. Native objects found on the way are put on the stage, and those that the new frame no
 * longer has are taken off. A context must be set up before anything is drawn, and startRender()
 * comes before the first batch of a frame.
 */
#include "zel/gpustage/Renderer.h"

#include "platform/drawing/TextField.h"
#include "platform/gpu/GpuContext.h"
#include "platform/window/NativeStage.h"
#include "zel/gpustage/RenderBatch.h"
#include "zel/gpustage/texture/IBaseTexture.h"
#include "zel/helper/BitHelper.h"

namespace zel::gpustage {

namespace {

// May still give null, in which case renderBatch() leaves the batch undrawn.
platform::gpu::Texture* uploadedTexture(texture::IBaseTexture& page) {
    platform::gpu::Texture* texture = page.getRawTexture();
    return texture ? texture : page.demandRawTexture();
}

// Sizes are cut to whole pixels first, so a scissor 0.9 wide counts as empty. No scissor at all
// cuts nothing off.
bool isCutOff(const RenderBatch& batch) {
    const auto* scissor = batch.state().scissor;
    return scissor && (static_cast<int>(scissor->width) <= 0 || static_cast<int>(scissor->height) <= 0);
}

// What dialogs draw and the splash does not, on a page of that size. A GPU in software compiles a program once more for
// a side that is a power of two.
struct Kind {
    int program;
    int width;
    int height;
};
constexpr int MASKED = RenderProgram::COLOR | RenderProgram::MASK;
// Used from the last entry to the first, see drawUnseen().
constexpr Kind KINDS[] = {{RenderProgram::COLOR | RenderProgram::STRAIGHT, 3, 2},
                          {MASKED | RenderProgram::STRAIGHT, 3, 2},
                          {MASKED | RenderProgram::STRAIGHT, 2, 3},
                          {MASKED | RenderProgram::STRAIGHT, 3, 3},
                          {MASKED, 2, 2}};

}  // namespace

Renderer::~Renderer() {
    for (const auto& object : _overlays) _stage.overlays().remove(*object);
}

// Programs belong to the context that made them, so they are dropped and compiled again on demand.
// An index of -1 matches no program, which makes the next batch bind one.
void Renderer::setupContext(std::shared_ptr<platform::gpu::GpuContext> context) {
    _context = std::move(context);
    _queue.clear();
    _programs = {};
    _program = -1;
    _page = nullptr;
    _mask = _projection = 0;
    _scissor.reset();
    _buffers.resetContext(*_context);
}

void Renderer::startRender() {
    ++_renderId;
    _queue.clear();
    _newOverlays.clear();
    _drawCalls = _quads = 0;
    // A page may have gone since, and another stand at its address. Binding also tells it that it is in use.
    _page = nullptr;
    // The mask binds a page too, so it is forgotten for the same reason. The projection is a mere
    // matrix and stays.
    _mask = 0;
}

void Renderer::releaseBatch(RenderBatch& batch) {
    if (batch.buffer()) _buffers.putBuffer(std::move(batch.buffer()));
}

// A batch without quads gets no buffer but is queued all the same, for its native objects. The
// queue holds bare pointers that getDebugInfo() reads even after the frame, so a batch must live
// until the queue is cleared.
void Renderer::queueBatch(RenderBatch& batch) {
    if (!batch.buffer() && batch.getQuadCount() > 0) batch.buffer() = _buffers.getBuffer(batch.getQuadCount());
    _queue.push_back(&batch);
}

// Asks all of them, so that they come in side by side.
bool Renderer::awaitsPages() const {
    bool awaits = false;
    texture::IBaseTexture* last = nullptr;
    const auto ask = [&](texture::IBaseTexture* page) {
        // Only direct repeats are left out: for pages A, A, B, A the calls go to A, B and A.
        if (page && page != std::exchange(last, page) && page->isAwaited()) awaits = true;
    };
    for (const RenderBatch* batch : _queue) {
        if (batch->getQuadCount() == 0 || isCutOff(*batch)) continue;
        ask(batch->page());
        if (batch->state().mask) ask(batch->state().mask->texture->getBaseTexture());
    }
    return awaits;
}

void Renderer::drawQueue() {
    for (RenderBatch* batch : _queue) {
        if (batch->buffer()) batch->buffer()->upload(context(), batch->vertices());
    }
    for (RenderBatch* batch : _queue) renderBatch(*batch);
}

// With sides rounded up to powers of two, 1000 by 600 takes a texture of 1024 by 1024. If there is
// no texture, the queue is left as it was and still reaches the screen in finishRender().
std::shared_ptr<platform::gpu::Texture> Renderer::capture(int width, int height) {
    using helper::BitHelper;
    auto picture = context().createTexture(BitHelper::ceilTwoPower(width), BitHelper::ceilTwoPower(height),
                                           platform::gpu::TextureFormat::BGRA, true);
    if (!picture) return nullptr;
    context().setRenderTarget(picture.get());
    context().clear(0, 0, 0, 1);
    drawQueue();
    // Otherwise finishRender() would draw the same batches again, onto the screen.
    _queue.clear();
    context().setRenderTarget(nullptr);
    return picture;
}

void Renderer::prepareDrawing() {
    // Each finishRender() takes one off, so five kinds take five frames. A further call starts
    // over.
    _unprepared = std::size(KINDS);
}

// The quad has no area.
void Renderer::drawUnseen() {
    // The count is also the index: with 5 left, entry 4 is drawn and 4 remain.
    const Kind& kind = KINDS[--_unprepared];
    const auto format = platform::gpu::TextureFormat::BGRA;
    const auto page = context().createTexture(kind.width, kind.height, format, false);
    const auto mask = context().createTexture(3, 3, format, false);
    const auto corners = context().createVertexBuffer();
    if (!page || !mask || !corners) return;  // the context was lost
    // Four corners of nine floats each (position 3, texture 2, colour 4), all at one point.
    corners->upload(std::array<float, 4 * 9>{});
    useProgram(kind.program);
    // These bindings bypass _page and _mask. That works because the queue is already drawn and
    // startRender() forgets both.
    context().setTexture(0, page.get());
    context().setTexture(2, mask.get());
    context().setBlendFactors(platform::gpu::BlendFactor::ONE, platform::gpu::BlendFactor::ONE_MINUS_SOURCE_ALPHA);
    context().setCulling(platform::gpu::Culling::NONE);
    context().setVertices(*corners, true);
    context().drawTriangles(_buffers.getIndexBuffer(), 0, 2);
}

void Renderer::finishRender() {
    drawQueue();
    if (_unprepared > 0) drawUnseen();
    // If the last frame had A and B and this one has B and C, drawQueue() has added C, A goes
    // here, and the swap keeps B and C for the next comparison.
    for (const auto& object : _overlays) {
        if (std::find(_newOverlays.begin(), _newOverlays.end(), object) == _newOverlays.end()) {
            _stage.overlays().remove(*object);
        }
    }
    std::swap(_overlays, _newOverlays);
}

// Only the position and one scale are taken from the matrix: m[0] serves both directions, and a
// rotation is not passed on.
void Renderer::placeOverlays(const RenderBatch& batch) {
    for (const auto& [object, place] : batch.getNativeDisplayList()) {
        object->x = static_cast<double>(place.m[12]);
        object->y = static_cast<double>(place.m[13]);
        object->scaleX = object->scaleY = static_cast<double>(place.m[0]);
        if (!_stage.overlays().has(*object)) _stage.overlays().add(object);
        _newOverlays.push_back(object);
    }
}

void Renderer::useProgram(int index) {
    if (_program == index) return;
    auto& program = _programs[static_cast<std::size_t>(index)];
    if (!program) program = RenderProgram::createProgram(context(), index);
    context().setProgram(program.get());
    _program = index;
}

void Renderer::renderBatch(RenderBatch& batch) {
    using platform::gpu::BlendFactor;
    // Also where nothing shows: the recording that it belongs to is in use as a whole.
    batch.setRenderId(_renderId);
    // Comes before the early returns, since a batch may carry native objects and no quads.
    placeOverlays(batch);
    const RenderBatch::State& state = batch.state();
    texture::IBaseTexture* page = batch.page();
    if (!page || batch.getQuadCount() == 0 || !batch.buffer()) return;
    _quads += batch.getQuadCount();
    ++_drawCalls;

    if (isCutOff(batch)) return;
    if (_page != page) {
        platform::gpu::Texture* texture = uploadedTexture(*page);
        // _page is still the old one here, so the next batch of this page tries again.
        if (!texture) return;
        _page = page;
        context().setTexture(0, texture);
    }
    useProgram(state.program);
    // The shader's colours are already multiplied by alpha, hence ONE for the source. Without
    // blending, ZERO makes the quad replace what lies below, alpha included.
    context().setBlendFactors(BlendFactor::ONE,
                              state.blending ? BlendFactor::ONE_MINUS_SOURCE_ALPHA : BlendFactor::ZERO);
    if (state.mask && _mask != state.mask->serial) {
        texture::IBaseTexture* maskPage = state.mask->texture->getBaseTexture();
        context().setTexture(2, maskPage ? uploadedTexture(*maskPage) : nullptr);
        context().setVertexMatrix(4, state.mask->toPage);
        _mask = state.mask->serial;
    }
    // A quad that is turned away from the viewer shows its back: nothing.
    if (state.projection && _projection != state.projection->serial) {
        context().setVertexMatrix(0, state.projection->matrix);
        _projection = state.projection->serial;
    }
    context().setCulling(state.projection ? platform::gpu::Culling::CLOCKWISE : platform::gpu::Culling::NONE);
    const std::optional<base::geom::Rectangle> scissor = state.scissor ? std::optional(*state.scissor) : std::nullopt;
    if (_scissor != scissor) {
        context().setScissor(scissor);
        _scissor = scissor;
    }

    BufferData& buffer = *batch.buffer();
    buffer.setRenderId(_renderId);
    if (!buffer.getVertexBuffer()) return;  // the context was lost in this frame
    context().setVertices(*buffer.getVertexBuffer(), state.colored);
    // Counts the quads really written, not those asked for: 72 floats at a stride of 9 are 2
    // quads, so 4 triangles.
    const int written = static_cast<int>(batch.vertices().size()) / (batch.stride() * 4);
    context().drawTriangles(_buffers.getIndexBuffer(), 0, std::min(written, BufferData::MAX_QUADS) * 2);
}

base::Value Renderer::getDebugInfo() const {
    // Counts the text fields that have an editor. They are listed apart: of 5 overlays with 2 such
    // fields, 3 are reported as native and 2 as stage text.
    const auto inputs = [](const Overlays& overlays) {
        return static_cast<std::size_t>(std::ranges::count_if(overlays, [](const auto& object) {
            const auto* field = dynamic_cast<const platform::drawing::TextField*>(object.get());
            return field && field->editor();
        }));
    };
    base::Value active = base::Value::list();
    for (RenderBatch* batch : _queue) {
        if (batch->buffer()) active.push(batch->buffer()->getDebugInfo());
    }
    base::Value buffers = _buffers.getDebugInfo();
    buffers.set("activeBufferList", active);
    return base::Value::object({{"renderId", _renderId},
                                {"quadRenderCount", _quads},
                                {"drawCallCount", _drawCalls},
                                {"batchDrawQueueLength", _queue.size()},
                                {"nativeDisplayListLength", _overlays.size() - inputs(_overlays)},
                                {"newNativeDisplayListLength", _newOverlays.size() - inputs(_newOverlays)},
                                {"stageTextListLength", inputs(_overlays)},
                                {"newStageTextListLength", inputs(_newOverlays)},
                                {"bufferDataPool", buffers}});
}

}  // namespace zel::gpustage
