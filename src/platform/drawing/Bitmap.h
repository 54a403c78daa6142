#pragma once
#include <cstdint>
#include <cstdlib>
#include <memory>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "base/geom/Matrix.h"
#include "base/geom/Rectangle.h"
#include "platform/drawing/ColorTransform.h"

namespace platform::drawing {

class DisplayObject;

// Pixels in memory: 32 bits each as 0xAARRGGBB, colours premultiplied by alpha, rows without gaps. Made transparent.
class Bitmap {
public:
    Bitmap(int width, int height);

    int width() const { return _width; }
    int height() const { return _height; }
    base::geom::Rectangle rectangle() const { return {0, 0, double(_width), double(_height)}; }
    std::uint32_t* pixels() { return _pixels.data(); }
    const std::uint32_t* pixels() const { return _pixels.data(); }
    std::uint32_t* row(int y) { return _pixels.data() + std::size_t(y) * std::size_t(_width); }
    const std::uint32_t* row(int y) const { return _pixels.data() + std::size_t(y) * std::size_t(_width); }
    auto begin() { return _pixels.begin(); }
    auto end() { return _pixels.end(); }

    // Replaces what is there by a colour given as 0xAARRGGBB, not premultiplied.
    void fillRect(const base::geom::Rectangle& area, std::uint32_t color);

    struct DrawOptions {
        base::geom::Matrix matrix;
        std::optional<ColorTransform> colorTransform;
        std::optional<base::geom::Rectangle> clip;  // in pixels of this bitmap
        bool smoothing = true;
    };
    // Draws over what is there, with the object's children, masks and filters, but without the object's own place.
    // Lengths of filters are pixels of this bitmap, whatever the scale.
    void draw(DisplayObject& object, const DrawOptions& options);
    void drawBitmap(const Bitmap& source, const DrawOptions& options);

    // A PNG, JPEG or WebP file in memory; null if it is damaged or larger than `longestSide`.
    static std::shared_ptr<Bitmap> decode(std::string_view file, int longestSide = 8192);
    bool isFromFile() const { return _isFromFile; }
    bool writePng(const std::string& path) const;

private:
    // Takes memory that the system has cleared: a large page costs nothing until it is drawn on.
    struct Cleared : std::allocator<std::uint32_t> {
        template <class T>
        struct rebind {
            using other = Cleared;
        };
        std::uint32_t* allocate(std::size_t count) {
            if (void* memory = std::calloc(count, sizeof(std::uint32_t))) return static_cast<std::uint32_t*>(memory);
            throw std::bad_alloc();
        }
        void deallocate(std::uint32_t* memory, std::size_t) { std::free(memory); }
        void construct(std::uint32_t*) {}
        void construct(std::uint32_t* pixel, std::uint32_t value) { *pixel = value; }
    };

    int _width;
    int _height;
    bool _isFromFile = false;
    std::vector<std::uint32_t, Cleared> _pixels;
};

}  // namespace platform::drawing
