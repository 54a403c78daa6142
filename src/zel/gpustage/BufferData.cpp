/*
 * Fills a vertex buffer once per use and keeps the GPU object for the next, which setup() opens.
 */
#include "zel/gpustage/BufferData.h"

#include "platform/gpu/GpuContext.h"

namespace zel::gpustage {

void BufferData::upload(platform::gpu::GpuContext& context, std::span<const float> vertices) {
    // Until setup() is called again, further vertices are ignored, even if they differ.
    if (_uploaded) return;
    if (!_buffer) _buffer = context.createVertexBuffer();
    // The flag stays false here, so the next call tries again to create the buffer.
    if (!_buffer) return;
    _buffer->upload(vertices);
    _floats = vertices.size();
    _uploaded = true;
}

base::Value BufferData::getDebugInfo() const {
    return base::Value::object({{"uploaded", _uploaded},
                                {"indexCount", MAX_QUADS * 6},
                                {"vertexDataLength", _floats * sizeof(float)},
                                {"maxQuadCount", _capacity},
                                {"exponent", _exponent},
                                {"renderId", _renderId}});
}

}  // namespace zel::gpustage
