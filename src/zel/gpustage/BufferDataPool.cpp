/*
 * Lends out vertex buffers from lists sorted by size, and builds the one index buffer that serves
 * them. A buffer belongs to its borrower until putBuffer() returns it. resetContext() must have
 * made the index buffer before getIndexBuffer() is used, which dereferences it.
 */
#include "zel/gpustage/BufferDataPool.h"

#include <bit>

#include "platform/gpu/GpuContext.h"

namespace zel::gpustage {

std::unique_ptr<BufferData> BufferDataPool::getBuffer(int quadCount) {
    // 5 quads have a bit width of 3 and get room for 8; 4 quads get 8 as well. 2,048 would give 12
    // and is held to the last list, 11, which is exactly 2,048.
    const int exponent = std::min<int>(std::bit_width(static_cast<unsigned>(quadCount)), POOLS - 1);
    auto& idle = _idle[static_cast<std::size_t>(exponent)];
    if (idle.empty()) return std::make_unique<BufferData>(exponent, 1 << exponent);
    auto buffer = std::move(idle.back());
    idle.pop_back();
    buffer->setup();
    return buffer;
}

void BufferDataPool::putBuffer(std::unique_ptr<BufferData> buffer) {
    _idle[static_cast<std::size_t>(buffer->getExponent())].push_back(std::move(buffer));
}

void BufferDataPool::resetContext(platform::gpu::GpuContext& context) {
    for (auto& idle : _idle) idle.clear();
    // Two triangles a quad: its first and its last vertex are opposite corners.
    std::vector<std::uint16_t> indices;
    indices.reserve(BufferData::MAX_QUADS * 6);
    for (int quad = 0; quad < BufferData::MAX_QUADS; ++quad) {
        // Quad 1 gives 4, 5, 6, 5, 7, 6. The highest index is 2047 * 4 + 3 = 8191, which fits 16
        // bits.
        for (const int corner : {0, 1, 2, 1, 3, 2}) indices.push_back(static_cast<std::uint16_t>(quad * 4 + corner));
    }
    _indices = context.createIndexBuffer();
    if (_indices) _indices->upload(indices);
}

base::Value BufferDataPool::getDebugInfo() const {
    base::Value pooled = base::Value::list();
    for (const auto& idle : _idle) {
        for (const auto& buffer : idle) pooled.push(buffer->getDebugInfo());
    }
    return base::Value::object({{"pooledBufferList", pooled}});
}

}  // namespace zel::gpustage
