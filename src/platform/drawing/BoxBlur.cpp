#include "platform/drawing/BoxBlur.h"

#include <algorithm>
#include <array>
#include <cstring>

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

// All columns of a row move on together. Rows are replaced in place; those above that are still needed are kept aside.
void blurColumns(Plane& plane, const Box& box) {
    const std::size_t size = plane.rowSize();
    const std::vector<float> outside(size);
    std::vector<float> kept(size * std::size_t(box.reach + 2));
    const auto keptRow = [&](int y) { return kept.data() + std::size_t(y % (box.reach + 2)) * size; };
    std::vector<float> sums(size);
    for (int y = 0; y <= std::min(box.reach, plane.height - 1); ++y) {
        const float* row = plane.row(y);
        for (std::size_t i = 0; i < size; ++i) sums[i] += row[i];
    }
    for (int y = 0; y < plane.height; ++y) {
        float* result = plane.row(y);
        std::copy_n(result, size, keptRow(y));
        const float* above = y > box.reach ? keptRow(y - box.reach - 1) : outside.data();
        const float* leaving = y >= box.reach ? keptRow(y - box.reach) : outside.data();
        const float* below = y + box.reach + 1 < plane.height ? plane.row(y + box.reach + 1) : outside.data();
        float* sum = sums.data();
        for (std::size_t i = 0; i < size; ++i) {
            result[i] = (sum[i] + box.edge * (above[i] + below[i])) * box.share;
            sum[i] += below[i] - leaving[i];
        }
    }
}

// Four values that move on together: the components of a pixel, or one pixel of each of four rows.
using Four = float __attribute__((vector_size(16)));

// `line` lies between two margins of nothing, each one longer than the box's reach.
void blurLine(const Four* line, Four* result, int length, const Box& box) {
    const Four* above = line - box.reach - 1;
    const Four* below = line + box.reach + 1;
    Four sum{};
    for (int i = 0; i <= box.reach; ++i) sum += line[i];
    for (int i = 0; i < length; ++i) {
        result[i] = (sum + box.edge * (above[i] + below[i])) * box.share;
        sum += below[i] - above[i + 1];
    }
}

void blurRows(Plane& plane, const Box& box) {
    const int margin = box.reach + 1;
    const std::size_t width = std::size_t(plane.width);
    std::vector<Four> padded(width + 2 * std::size_t(margin));
    std::vector<Four> result(width);
    Four* line = padded.data() + margin;
    if (plane.channels == 4) {
        for (int y = 0; y < plane.height; ++y) {
            std::memcpy(line, plane.row(y), width * sizeof(Four));
            blurLine(line, result.data(), plane.width, box);
            std::memcpy(plane.row(y), result.data(), width * sizeof(Four));
        }
        return;
    }
    for (int y = 0; y < plane.height; y += 4) {
        // Below the last row, the last row again.
        std::array<float*, 4> rows;
        for (int i = 0; i < 4; ++i) rows[std::size_t(i)] = plane.row(std::min(y + i, plane.height - 1));
        for (std::size_t x = 0; x < width; ++x) line[x] = Four{rows[0][x], rows[1][x], rows[2][x], rows[3][x]};
        blurLine(line, result.data(), plane.width, box);
        for (std::size_t x = 0; x < width; ++x) {
            for (std::size_t i = 0; i < 4; ++i) rows[i][x] = result[x][i];
        }
    }
}

}  // namespace

void boxBlur(Plane& plane, double sizeX, double sizeY, int passes) {
    for (int pass = 0; pass < passes; ++pass) {
        if (sizeX > 1) blurRows(plane, Box(sizeX));
        if (sizeY > 1) blurColumns(plane, Box(sizeY));
    }
}

}  // namespace platform::drawing
