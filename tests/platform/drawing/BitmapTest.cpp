/*
 * Checks drawing into a bitmap, from display trees with masks, filters and colours down to reading
 * picture files. Small shapes are drawn into bitmaps of a few pixels, and picture() turns these
 * into text, so that an expected result can be read as a grid. Where exact shades matter, the
 * tests compare the pixel values, which are premultiplied ARGB. The file tests encode one image
 * with outside libraries and read it back through decode.
 */
#include "platform/drawing/Bitmap.h"

#include <gtest/gtest.h>
#include <turbojpeg.h>
#include <webp/encode.h>

#include <fstream>
#include <sstream>

#include "base/Error.h"
#include "platform/drawing/DisplayContainer.h"
#include "platform/drawing/Picture.h"
#include "platform/drawing/Shape.h"

namespace platform::drawing {
namespace {

// The rectangle starts at the shape's own origin and the place is set through x and y, so the
// transform is tested as well.
std::shared_ptr<Shape> square(std::uint32_t color, double x, double y, double size) {
    auto shape = base::create<Shape>();
    shape->fill(color);
    shape->drawRect({0, 0, size, size});
    shape->x = x;
    shape->y = y;
    return shape;
}

// One letter a pixel: the strongest component, "." for none.
std::string picture(const Bitmap& bitmap) {
    std::string text;
    for (int y = 0; y < bitmap.height(); ++y) {
        for (int x = 0; x < bitmap.width(); ++x) {
            const std::uint32_t p = bitmap.row(y)[x];
            const std::uint32_t r = p >> 16 & 0xFF, g = p >> 8 & 0xFF, b = p & 0xFF;
            // Ties fall through: red must beat both others, green only blue, and then any blue
            // counts, so an even grey reads as "b". The "k" is black that covers something, such
            // as a shadow.
            text += p >> 24 == 0 ? '.' : r > g && r > b ? 'r' : g > b ? 'g' : b > 0 ? 'b' : 'k';
        }
        text += '\n';
    }
    return text;
}

TEST(BitmapTest, DrawsATreeInPlace) {
    auto tree = base::create<DisplayContainer>();
    tree->x = 100;  // its own place does not count
    tree->addChild(square(0xFF0000, 0, 0, 2));
    auto inner = base::create<DisplayContainer>();
    inner->x = 2;
    inner->scaleX = 2;
    // The inner container starts at x 2 and doubles widths, so this one pixel in its second row
    // covers columns 2 and 3 of the picture.
    inner->addChild(square(0x00FF00, 0, 1, 1));
    tree->addChild(inner);
    tree->addChild(square(0x0000FF, 1, 0, 1));
    auto hidden = square(0x0000FF, 0, 0, 4);
    hidden->visible = false;
    tree->addChild(hidden);
    auto flat = square(0x0000FF, 0, 0, 4);
    // A width of zero cannot be inverted as a transform; such a child must draw nothing and not
    // disturb the others.
    flat->scaleX = 0;
    tree->addChild(flat);

    Bitmap upright(5, 3);
    upright.draw(*tree, {});
    EXPECT_EQ(picture(upright), "rb...\nrrgg.\n.....\n");
    Bitmap onItsSide(4, 5);
    // This matrix swaps x and y and moves the result one to the right: the blue pixel at (1, 0)
    // goes to (0 + 1, 1), the start of the second row.
    onItsSide.draw(*tree, {.matrix = {0, 1, 1, 0, 1, 0}});
    EXPECT_EQ(picture(onItsSide), ".rr.\n.br.\n..g.\n..g.\n....\n");
    Bitmap clipped(5, 3);
    clipped.draw(*tree, {.clip = {{1, 1, 2, 2}}});
    EXPECT_EQ(picture(clipped), ".....\n.rg..\n.....\n");
}

TEST(BitmapTest, ShadowsFallTheSameWayOnTheirSide) {
    const auto shape = square(0xFF0000, 0, 0, 2);
    shape->filters = {DropShadowFilter{.distance = 1, .angle = 0, .blurX = 0, .blurY = 0}};
    Bitmap upright(4, 3);
    upright.draw(*shape, {});
    EXPECT_EQ(picture(upright), "rrk.\nrrk.\n....\n");
    Bitmap onItsSide(3, 4);
    // The same swap of axes: the shadow that fell to the right now falls downwards, so its offset
    // turns with the matrix.
    onItsSide.draw(*shape, {.matrix = {0, 1, 1, 0, 0, 0}});
    EXPECT_EQ(picture(onItsSide), "rr.\nrr.\nkk.\n...\n");
}

TEST(BitmapTest, MasksShowWhatLiesUnderThem) {
    auto tree = base::create<DisplayContainer>();
    auto shown = square(0xFF0000, 0, 0, 4);
    auto mask = square(0x00FF00, 1, 1, 2);
    tree->addChild(shown);
    tree->addChild(mask);
    // The mask is a child of the tree as well, but as long as it masks it does not show itself:
    // there is no "g" in the result.
    shown->setMask(mask);
    Bitmap masked(4, 4);
    masked.draw(*tree, {});
    EXPECT_EQ(picture(masked), "....\n.rr.\n.rr.\n....\n");
    Bitmap farther(8, 7);
    // Moved by (4, 3), the mask's corner at (1, 1) comes to (5, 4), so mask and object move
    // together.
    farther.draw(*tree, {.matrix = {1, 0, 0, 1, 4, 3}});
    EXPECT_EQ(picture(farther), "........\n........\n........\n........\n.....rr.\n.....rr.\n........\n");

    auto other = square(0x0000FF, 0, 0, 4);
    other->setMask(mask);  // a mask serves one object
    EXPECT_FALSE(shown->mask());
    // When the masked object goes, its mask becomes a plain child again, and the green square
    // shows in the last picture.
    other.reset();
    EXPECT_FALSE(mask->isMask());
    Bitmap free(4, 4);
    free.draw(*tree, {});
    EXPECT_EQ(picture(free), "rrrr\nrggr\nrggr\nrrrr\n");
}

TEST(BitmapTest, FadesAndTintsAsOne) {
    auto tree = base::create<DisplayContainer>();
    tree->addChild(square(0xFF0000, 0, 0, 2));
    tree->addChild(square(0x0000FF, 0, 0, 1));
    // The group is put together first and faded afterwards. Were each child faded alone, the red
    // below would shine through the blue.
    tree->alpha = 0.5;
    Bitmap faded(2, 1);
    faded.draw(*tree, {});
    EXPECT_EQ(faded.pixels()[0], 0x80000080);  // nothing red shines through
    EXPECT_EQ(faded.pixels()[1], 0x80800000);

    tree->alpha = 1;
    tree->colorTransform = {.redMultiplier = 0.5, .greenOffset = 255};
    Bitmap tinted(2, 1);
    // Both transforms apply. Red 255 is halved, green is raised to 255, then half the alpha scales
    // all: red becomes 0x40 and green 0x80, premultiplied.
    tinted.draw(*tree, {.colorTransform = ColorTransform{.alphaMultiplier = 0.5}});
    EXPECT_EQ(tinted.pixels()[0], 0x80008080);
    EXPECT_EQ(tinted.pixels()[1], 0x80408000);
}

TEST(BitmapTest, PicturesStaySharpAtTheirEdges) {
    auto source = std::make_shared<Bitmap>(2, 1);
    source->fillRect({0, 0, 1, 1}, 0xFFFF0000);
    source->fillRect({1, 0, 1, 1}, 0xFF0000FF);
    const auto shown = base::create<Picture>(source);
    Bitmap large(10, 4);
    // Two pixels grow to 8 by 2 from (1, 1): four columns of each colour.
    large.draw(*shown, {.matrix = {4, 0, 0, 2, 1, 1}, .smoothing = false});
    EXPECT_EQ(picture(large), "..........\n.rrrrbbbb.\n.rrrrbbbb.\n..........\n");
    Bitmap smooth(10, 4);
    smooth.drawBitmap(*source, {.matrix = {4, 0, 0, 2, 1, 1}});
    // Even with smoothing the outer edge stays hard: the first covered pixel is full red and its
    // neighbour is untouched.
    EXPECT_EQ(smooth.row(1)[1], 0xFFFF0000);
    EXPECT_EQ(smooth.row(1)[0], 0U);
}

TEST(DisplayContainerTest, ChildrenHaveOneParent) {
    auto first = base::create<DisplayContainer>();
    auto second = base::create<DisplayContainer>();
    auto child = square(0, 0, 0, 1);
    first->addChild(child);
    second->addChild(child);
    EXPECT_EQ(first->numChildren(), 0U);
    EXPECT_EQ(child->parent(), second.get());
    second->addChild(first);
    // The second container already holds the first, so this would close a circle, and it throws.
    EXPECT_THROW(first->addChild(second), base::Error);
    second.reset();
    // The child outlives its parent here, so its link to it must be cleared and not left dangling.
    EXPECT_EQ(child->parent(), nullptr);
}

std::string bytes(const void* data, std::size_t size) {
    return {static_cast<const char*>(data), size};
}

// Makes the same 16 by 12 image as PNG, JPEG and WebP, keyed by the format's name.
std::map<std::string, std::string> files() {
    Bitmap image(16, 12);
    image.fillRect(image.rectangle(), 0xFF2040C0);
    std::map<std::string, std::string> made;

    const std::string path = testing::TempDir() + "bitmap_test.png";
    EXPECT_TRUE(image.writePng(path));
    std::ostringstream png;
    png << std::ifstream(path, std::ios::binary).rdbuf();
    made["png"] = png.str();

    // On a little-endian machine an ARGB value lies in memory as B, G, R, A, hence the BGRA
    // formats below. A row is 16 * 4 = 64 bytes.
    const auto* pixels = reinterpret_cast<const unsigned char*>(image.pixels());
    // A null pointer and size 0 let the JPEG library allocate the output, which must then go back
    // through its own tjFree; the WebP output likewise goes through WebPFree.
    unsigned char* data = nullptr;
    unsigned long size = 0;
    const tjhandle jpeg = tjInitCompress();
    tjCompress2(jpeg, pixels, 16, 64, 12, TJPF_BGRA, &data, &size, TJSAMP_444, 95, 0);
    made["jpeg"] = bytes(data, size);
    tjFree(data);
    tjDestroy(jpeg);

    data = nullptr;
    size = WebPEncodeLosslessBGRA(pixels, 16, 12, 64, &data);
    made["webp"] = bytes(data, size);
    WebPFree(data);
    return made;
}

TEST(BitmapTest, ReadsPicturesAndRefusesDamagedOnes) {
    for (const auto& [kind, file] : files()) {
        const auto image = Bitmap::decode(file);
        ASSERT_TRUE(image) << kind;
        EXPECT_EQ(image->width(), 16);
        EXPECT_EQ(image->height(), 12);
        // The blue may be off by 3, because JPEG does not keep exact values.
        EXPECT_NEAR(int(image->row(6)[8] & 0xFF), 0xC0, 3) << kind;
        // The limit of 15 is one below the width of 16, so the picture is refused.
        EXPECT_FALSE(Bitmap::decode(file, 15)) << kind;
        EXPECT_FALSE(Bitmap::decode(file.substr(0, file.size() / 2))) << kind;
        // Flips four bits of one byte at a time, throughout the file. A damaged picture may still
        // decode, so the result is not checked.
        for (std::size_t i = 0; i < file.size(); ++i) {  // must only not crash
            std::string damaged = file;
            damaged[i] = char(damaged[i] ^ 0x55);
            Bitmap::decode(damaged);
        }
    }
    EXPECT_FALSE(Bitmap::decode(""));
    EXPECT_FALSE(Bitmap::decode("GIF89a"));
}

}  // namespace
}  // namespace platform::drawing
