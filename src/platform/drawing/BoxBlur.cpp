#include "platform/drawing/BoxBlur.h"

namespace platform::drawing {
namespace {

// A box of any size above 1, centred: `reach` whole pixels on either side of the middle, and beyond them one that
// counts for `edge`.
struct Box {
    explicit Box(double size)
        : reach(int((size - 1) / 2)), edge(float((size - 1) / 2 - reach)), share(float(1 / size)) {}

    int reach;
    float edge;
    float share;
};

// All columns of a row move on together, so that the compiler handles several at once.
void blurColumns(Plane& plane, const Box& box) {
    const std::size_t size = plane.rowSize();
    const std::vector<float> outside(size);
    const auto rowAt = [&, height = plane.height, source = plane.values](int y) {
        return y >= 0 && y < height ? source.data() + std::size_t(y) * size : outside.data();
    };
    std::vector<float> sums(size);
    for (int y = 0; y < box.reach; ++y) {
        const float* row = rowAt(y);
        for (std::size_t i = 0; i < size; ++i) sums[i] += row[i];
    }
    for (int y = 0; y < plane.height; ++y) {
        const float* entering = rowAt(y + box.reach);
        const float* leaving = rowAt(y - box.reach);
        const float* above = rowAt(y - box.reach - 1);
        const float* below = rowAt(y + box.reach + 1);
        float* sum = sums.data();
        float* result = plane.row(y);
        for (std::size_t i = 0; i < size; ++i) {
            const float whole = sum[i] + entering[i];
            result[i] = (whole + box.edge * (above[i] + below[i])) * box.share;
            sum[i] = whole - leaving[i];
        }
    }
}

template <int CHANNELS>
void blurRows(Plane& plane, const Box& box) {
    const std::size_t margin = std::size_t(box.reach + 1) * CHANNELS;
    const std::size_t size = plane.rowSize();
    std::vector<float> source(size + 2 * margin);  // the row between two margins of nothing
    for (int y = 0; y < plane.height; ++y) {
        float* row = plane.row(y);
        std::copy_n(row, size, source.begin() + std::ptrdiff_t(margin));
        std::array<float, CHANNELS> sums{};
        for (std::size_t i = CHANNELS; i < 2 * margin - CHANNELS; ++i) sums[i % CHANNELS] += source[i];
        const float* above = source.data();
        const float* below = source.data() + 2 * margin;
        for (std::size_t i = 0; i < size; i += CHANNELS) {
            for (std::size_t c = 0; c < CHANNELS; ++c) {
                const float whole = sums[c] + below[i + c - CHANNELS];
                row[i + c] = (whole + box.edge * (above[i + c] + below[i + c])) * box.share;
                sums[c] = whole - above[i + c + CHANNELS];
            }
        }
    }
}

}  // namespace

void boxBlur(Plane& plane, double sizeX, double sizeY, int passes) {
    for (int pass = 0; pass < passes; ++pass) {
        if (sizeX > 1 && plane.channels == 4) blurRows<4>(plane, Box(sizeX));
        if (sizeX > 1 && plane.channels == 1) blurRows<1>(plane, Box(sizeX));
        if (sizeY > 1) blurColumns(plane, Box(sizeY));
    }
}

}  // namespace platform::drawing
