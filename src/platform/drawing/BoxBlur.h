#pragma once
#include <vector>

namespace platform::drawing {

// An image of 32-bit reals, `channels` of them a pixel: 1 or 4.
struct Plane {
    Plane(int planeWidth, int planeHeight, int planeChannels = 1)
        : width(planeWidth),
          height(planeHeight),
          channels(planeChannels),
          values(std::size_t(width) * std::size_t(height) * std::size_t(channels)) {}

    std::size_t rowSize() const { return std::size_t(width) * std::size_t(channels); }
    float* row(int y) { return values.data() + std::size_t(y) * rowSize(); }
    const float* row(int y) const { return values.data() + std::size_t(y) * rowSize(); }

    int width;
    int height;
    int channels;
    std::vector<float> values;
};

// Averages over a box of the given size, which need not be whole, `passes` times: three come close to a Gaussian blur.
// Beyond its edges the plane is 0. A size up to 1 changes nothing.
void boxBlur(Plane& plane, double sizeX, double sizeY, int passes);

}  // namespace platform::drawing
