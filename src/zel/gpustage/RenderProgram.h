#pragma once
#include <memory>

namespace platform::gpu {
class GpuContext;
class Program;
}  // namespace platform::gpu

namespace zel::gpustage {

// The family of shaders: one for each combination of what a draw call needs.
class RenderProgram {
public:
    // Bits of a program's index.
    enum Variant { COLOR = 1, MASK = 2, INVERTED = 4, PROJECTED = 8, STRAIGHT = 16 };
    static constexpr int COUNT = 32;

    static int getProgramIndex(bool projected, bool color, bool mask, bool invertedMask, bool straightAlpha) {
        return (projected ? PROJECTED : 0) | (color ? COLOR : 0) | (mask ? MASK : 0) |
               (mask && invertedMask ? INVERTED : 0) | (straightAlpha ? STRAIGHT : 0);
    }
    static std::shared_ptr<platform::gpu::Program> createProgram(platform::gpu::GpuContext& context, int index);
};

}  // namespace zel::gpustage
