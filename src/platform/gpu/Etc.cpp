/*
 * Decodes ETC1 and ETC2 blocks into plain RGBA bytes on the CPU. unpack() walks the picture block
 * by block, turns each 8 bytes into one 64-bit number and passes it on; with alpha, those 8 bytes
 * come before the colour. alphaBlock() writes only the fourth byte of a pixel and colorBlock()
 * only the first three, so both fill the same Block in turn. What hangs over the right and lower
 * edge is cut off in the copy to the picture.
 */
#include "platform/gpu/Etc.h"

#include <algorithm>
#include <array>

namespace platform::gpu::etc {

namespace {

struct Color {
    int r = 0;
    int g = 0;
    int b = 0;

    // Each channel is clamped by itself, so 250 with a shade of 29 ends at 255 and the others
    // still move. The shade may be negative.
    Color operator+(int shade) const {
        const auto clamp = [](int v) { return std::clamp(v, 0, 255); };
        return {clamp(r + shade), clamp(g + shade), clamp(b + shade)};
    }
};

using Block = std::array<std::array<std::uint8_t, 4>, 16>;  // row by row

// The row comes from three bits of the block, the column from the low bit of a pixel's choice; the
// high bit is the sign.
constexpr int SHADES[8][2] = {{2, 8}, {5, 17}, {9, 29}, {13, 42}, {18, 60}, {24, 80}, {33, 106}, {47, 183}};
constexpr int DISTANCES[8] = {3, 6, 11, 16, 23, 32, 41, 64};
// Four bits of the block pick the row, three bits of each pixel the column. The entry is then
// multiplied by the block's factor.
constexpr int ALPHAS[16][8] = {
    {-3, -6, -9, -15, 2, 5, 8, 14}, {-3, -7, -10, -13, 2, 6, 9, 12}, {-2, -5, -8, -13, 1, 4, 7, 12},
    {-2, -4, -6, -13, 1, 3, 5, 12}, {-3, -6, -8, -12, 2, 5, 7, 11},  {-3, -7, -9, -11, 2, 6, 8, 10},
    {-4, -7, -8, -11, 3, 6, 7, 10}, {-3, -5, -8, -11, 2, 4, 7, 10},  {-2, -6, -8, -10, 1, 5, 7, 9},
    {-2, -5, -8, -10, 1, 4, 7, 9},  {-2, -4, -8, -10, 1, 3, 7, 9},   {-2, -5, -7, -10, 1, 4, 6, 9},
    {-3, -4, -7, -10, 2, 3, 6, 9},  {-1, -2, -3, -10, 0, 1, 2, 9},   {-4, -6, -8, -9, 3, 5, 7, 8},
    {-3, -5, -7, -9, 2, 4, 6, 8}};

// These four widen a channel to 8 bits by repeating its top bits below. Zero stays 0 and the
// greatest value becomes 255, which a plain shift would miss: 31 in five bits would end at 248.
constexpr int from4(int v) {
    return v * 17;
}
constexpr int from5(int v) {
    return (v << 3) | (v >> 2);
}
constexpr int from6(int v) {
    return (v << 2) | (v >> 4);
}
constexpr int from7(int v) {
    return (v << 1) | (v >> 6);
}

void put(Block& block, int x, int y, const Color& c) {
    auto& pixel = block[static_cast<std::size_t>(y * 4 + x)];
    pixel[0] = static_cast<std::uint8_t>(c.r);
    pixel[1] = static_cast<std::uint8_t>(c.g);
    pixel[2] = static_cast<std::uint8_t>(c.b);
}

// The two bits that choose each pixel's colour; pixels are numbered column by column.
int choice(std::uint64_t bits, int x, int y) {
    // The low bits stand in bits 0 to 15, the high bits in 16 to 31. For x = 1 and y = 2 the pixel
    // is 6, read from bits 22 and 6.
    const int pixel = x * 4 + y;
    return static_cast<int>((((bits >> (16 + pixel)) & 1) << 1) | ((bits >> pixel) & 1));
}

void paint(Block& block, std::uint64_t bits, const std::array<Color, 4>& colors) {
    for (int y = 0; y < 4; ++y) {
        for (int x = 0; x < 4; ++x) put(block, x, y, colors[static_cast<std::size_t>(choice(bits, x, y))]);
    }
}

void colorBlock(std::uint64_t bits, Block& block) {
    const auto field = [&](int from, int count) { return static_cast<int>((bits >> from) & ((1u << count) - 1)); };
    const bool differential = field(33, 1);
    Color halves[2];
    if (!differential) {
        halves[0] = {from4(field(60, 4)), from4(field(52, 4)), from4(field(44, 4))};
        halves[1] = {from4(field(56, 4)), from4(field(48, 4)), from4(field(40, 4))};
    } else {
        // Three bits with a sign: 3 stays 3, 4 becomes -4 and 7 becomes -1.
        const auto difference = [&](int from) { return (field(from, 3) ^ 4) - 4; };
        const Color base{field(59, 5), field(51, 5), field(43, 5)};
        // The sums are built without the clamping operator, or no channel could be seen to leave
        // its range.
        const Color other{base.r + difference(56), base.g + difference(48), base.b + difference(40)};
        // A sum that leaves its range marks one of the three further kinds of block.
        const auto leaves = [](int v) { return v < 0 || v > 31; };
        // The order of these tests counts: red decides first, and green and blue are looked at
        // only while those before them stay in range.
        if (leaves(other.r)) {
            // The red of the first colour is split around bit 58, which helps to force the
            // overflow and carries no colour.
            const Color first{from4((field(59, 2) << 2) | field(56, 2)), from4(field(52, 4)), from4(field(48, 4))};
            const Color second{from4(field(44, 4)), from4(field(40, 4)), from4(field(36, 4))};
            // Bit 33 is left out, as it is the differential flag read above.
            const int distance = DISTANCES[(field(34, 2) << 1) | field(32, 1)];
            return paint(block, bits, {first, second + distance, second, second + -distance});
        }
        if (leaves(other.g)) {
            const int r1 = field(59, 4), g1 = (field(56, 3) << 1) | field(52, 1);
            const int b1 = (field(51, 1) << 3) | field(47, 3);
            const int r2 = field(43, 4), g2 = field(39, 4), b2 = field(35, 4);
            // The order in which the two colours are stored carries the last bit of the index.
            // With bits 1 and 0 and the first colour not smaller, the index is 5 and the distance
            // 32.
            const bool ordered = ((r1 << 8) | (g1 << 4) | b1) >= ((r2 << 8) | (g2 << 4) | b2);
            const int distance = DISTANCES[(field(34, 1) << 2) | (field(32, 1) << 1) | (ordered ? 1 : 0)];
            const Color first{from4(r1), from4(g1), from4(b1)};
            const Color second{from4(r2), from4(g2), from4(b2)};
            return paint(block, bits, {first + distance, first + -distance, second + distance, second + -distance});
        }
        if (leaves(other.b)) {
            const Color o{from6(field(57, 6)), from7((field(56, 1) << 6) | field(49, 6)),
                          from6((field(48, 1) << 5) | (field(43, 2) << 3) | field(39, 3))};
            const Color h{from6((field(34, 5) << 1) | field(32, 1)), from7(field(25, 7)), from6(field(19, 6))};
            const Color v{from6(field(13, 6)), from7(field(6, 7)), from6(field(0, 6))};
            for (int y = 0; y < 4; ++y) {
                for (int x = 0; x < 4; ++x) {
                    const auto plane = [&](int at0, int atH, int atV) {
                        // The three colours belong to the corner pixel and to the points four
                        // steps right and four steps down of it. Adding 2 rounds the division by
                        // 4. With 100 at the corner, 140 to the right and x = 3, y = 0 this gives
                        // 522 >> 2 = 130.
                        return std::clamp((x * (atH - at0) + y * (atV - at0) + 4 * at0 + 2) >> 2, 0, 255);
                    };
                    put(block, x, y, {plane(o.r, h.r, v.r), plane(o.g, h.g, v.g), plane(o.b, h.b, v.b)});
                }
            }
            return;
        }
        halves[0] = {from5(base.r), from5(base.g), from5(base.b)};
        halves[1] = {from5(other.r), from5(other.g), from5(other.b)};
    }
    const bool flipped = field(32, 1);  // halves one above the other
    const int tables[2] = {field(37, 3), field(34, 3)};
    for (int y = 0; y < 4; ++y) {
        for (int x = 0; x < 4; ++x) {
            const int half = (flipped ? y : x) / 2;
            const int chosen = choice(bits, x, y);
            const int shade = SHADES[tables[half]][chosen & 1];
            // With table 2, choice 0 adds 9, 1 adds 29, 2 takes 9 away and 3 takes 29 away.
            put(block, x, y, halves[half] + (chosen & 2 ? -shade : shade));
        }
    }
}

void alphaBlock(std::uint64_t bits, Block& block) {
    const int base = static_cast<int>(bits >> 56);
    const int factor = static_cast<int>((bits >> 52) & 15);
    const int* table = ALPHAS[(bits >> 48) & 15];
    for (int x = 0; x < 4; ++x) {
        for (int y = 0; y < 4; ++y) {
            // Three bits for each pixel, column by column from bit 47 down; the last pixel ends at
            // bit 0.
            const int chosen = static_cast<int>((bits >> (45 - 3 * (x * 4 + y))) & 7);
            block[static_cast<std::size_t>(y * 4 + x)][3] =
                static_cast<std::uint8_t>(std::clamp(base + table[chosen] * factor, 0, 255));
        }
    }
}

// The first byte lands in bits 56 to 63, whatever the byte order of the machine; the bit positions
// above count on that.
std::uint64_t bigEndian(const std::uint8_t* bytes) {
    std::uint64_t value = 0;
    for (int i = 0; i < 8; ++i) value = (value << 8) | bytes[i];
    return value;
}

}  // namespace

// Sides are rounded up to whole blocks: 5 x 4 pixels take two blocks, 16 bytes or 32 with alpha.
std::size_t packedSize(int width, int height, bool alpha) {
    return static_cast<std::size_t>((width + 3) / 4) * static_cast<std::size_t>((height + 3) / 4) * (alpha ? 16 : 8);
}

std::vector<std::uint8_t> unpack(std::span<const std::uint8_t> blocks, int width, int height, bool alpha) {
    // The loops below read exactly packedSize() bytes without further checks, so the size must
    // match to the byte.
    if (width <= 0 || height <= 0 || blocks.size() != packedSize(width, height, alpha)) return {};
    std::vector<std::uint8_t> pixels(static_cast<std::size_t>(width) * static_cast<std::size_t>(height) * 4);
    const std::uint8_t* next = blocks.data();
    for (int top = 0; top < height; top += 4) {
        for (int left = 0; left < width; left += 4) {
            Block block;
            // Without alpha nothing else writes this byte, and the picture is opaque.
            for (auto& pixel : block) pixel[3] = 255;
            if (alpha) {
                alphaBlock(bigEndian(next), block);
                next += 8;
            }
            colorBlock(bigEndian(next), block);
            next += 8;
            // A picture 6 wide takes only two columns of its second block.
            const int columns = std::min(4, width - left);
            for (int y = 0; y < std::min(4, height - top); ++y) {
                const auto at = (static_cast<std::size_t>(top + y) * static_cast<std::size_t>(width) +
                                 static_cast<std::size_t>(left)) *
                                4;
                std::copy_n(block[static_cast<std::size_t>(y * 4)].data(), columns * 4, pixels.data() + at);
            }
        }
    }
    return pixels;
}

}  // namespace platform::gpu::etc
