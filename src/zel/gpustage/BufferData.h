#pragma once
#include <memory>
#include <span>

#include "base/Value.h"

namespace platform::gpu {
class GpuContext;
class VertexBuffer;
}  // namespace platform::gpu

namespace zel::gpustage {

// A GPU vertex buffer for up to `capacity` quads. Uploaded once for each use.
class BufferData {
public:
    static constexpr int MAX_QUADS = 2048;

    BufferData(int exponent, int capacity) : _exponent(exponent), _capacity(capacity) {}

    int getExponent() const { return _exponent; }
    void setup() { _uploaded = false; }
    void upload(platform::gpu::GpuContext& context, std::span<const float> vertices);
    platform::gpu::VertexBuffer* getVertexBuffer() const { return _buffer.get(); }
    void setRenderId(int renderId) { _renderId = renderId; }
    base::Value getDebugInfo() const;

private:
    int _exponent;
    int _capacity;
    int _renderId = 0;
    bool _uploaded = false;
    std::size_t _floats = 0;
    std::shared_ptr<platform::gpu::VertexBuffer> _buffer;
};

}  // namespace zel::gpustage
