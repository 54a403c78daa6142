#pragma once
#include <array>
#include <memory>
#include <vector>

#include "base/Value.h"
#include "zel/gpustage/BufferData.h"

namespace platform::gpu {
class GpuContext;
class IndexBuffer;
}  // namespace platform::gpu

namespace zel::gpustage {

// Idle vertex buffers by size, so that a buffer is made for a new size only, and the index buffer that all share.
class BufferDataPool {
public:
    static constexpr int POOLS = 12;  // 1, 2, 4 and so on up to 2,048 quads

    std::unique_ptr<BufferData> getBuffer(int quadCount);
    void putBuffer(std::unique_ptr<BufferData> buffer);

    // The buffers of a lost context are worth nothing.
    void resetContext(platform::gpu::GpuContext& context);
    platform::gpu::IndexBuffer& getIndexBuffer() const { return *_indices; }

    base::Value getDebugInfo() const;

private:
    std::array<std::vector<std::unique_ptr<BufferData>>, POOLS> _idle;
    std::shared_ptr<platform::gpu::IndexBuffer> _indices;
};

}  // namespace zel::gpustage
