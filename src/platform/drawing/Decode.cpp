/*
 * Turns PNG, JPEG and WebP bytes into a bitmap of premultiplied pixels, and writes a bitmap out as
 * PNG. Bitmap::decode picks a reader by the file's first bytes; the reader parses the header, asks
 * Limit, then decodes straight into the new bitmap's memory. A failure at any of these steps gives
 * null.
 */
#include <png.h>
#include <turbojpeg.h>
#include <webp/decode.h>

#include "platform/drawing/Bitmap.h"
#include "platform/drawing/Pixel.h"

// The picture formats. Each reader looks at the size before it takes any memory for pixels.
namespace platform::drawing {
namespace {

using Decoded = std::shared_ptr<Bitmap>;

struct Limit {
    int longestSide;

    // The sides come as 64 bits so that PNG's unsigned 32-bit sizes are compared unchanged; what
    // passes also fits the readers' casts to int.
    bool allows(std::int64_t width, std::int64_t height) const {
        return width > 0 && height > 0 && width <= longestSide && height <= longestSide;
    }
};

const unsigned char* bytesOf(std::string_view file) {
    return reinterpret_cast<const unsigned char*>(file.data());
}

void premultiplyAll(Bitmap& image) {
    for (std::uint32_t& pixel : image) pixel = pixel::premultiply(pixel);
}

Decoded decodePng(std::string_view file, Limit limit) {
    png_image png{};
    png.version = PNG_IMAGE_VERSION;
    // Frees libpng's state on every return below, the early ones included.
    const std::unique_ptr<png_image, decltype(&png_image_free)> ended(&png, &png_image_free);
    if (!png_image_begin_read_from_memory(&png, file.data(), file.size())) return nullptr;
    if (!limit.allows(png.width, png.height)) return nullptr;
    // Must be set between the two read calls: finish_read converts the file's own layout to this
    // one.
    png.format = PNG_FORMAT_BGRA;
    auto image = std::make_shared<Bitmap>(int(png.width), int(png.height));
    if (!png_image_finish_read(&png, nullptr, image->pixels(), 0, nullptr)) return nullptr;
    premultiplyAll(*image);
    return image;
}

Decoded decodeJpeg(std::string_view file, Limit limit) {
    const std::unique_ptr<void, decltype(&tjDestroy)> reader(tjInitDecompress(), &tjDestroy);
    int width = 0, height = 0, subsampling = 0, colors = 0;
    if (tjDecompressHeader3(reader.get(), bytesOf(file), file.size(), &width, &height, &subsampling, &colors) != 0) {
        return nullptr;
    }
    if (!limit.allows(width, height)) return nullptr;
    auto image = std::make_shared<Bitmap>(width, height);
    // TJPF_BGRA fills alpha with 255, so nothing needs premultiplying here. TJFLAG_LIMITSCANS
    // makes a progressive file with an excessive number of scans fail instead of taking very long.
    const int failed =
        tjDecompress2(reader.get(), bytesOf(file), file.size(), reinterpret_cast<unsigned char*>(image->pixels()),
                      width, width * 4, height, TJPF_BGRA, TJFLAG_LIMITSCANS);
    return failed ? nullptr : image;
}

Decoded decodeWebp(std::string_view file, Limit limit) {
    int width = 0, height = 0;
    if (!WebPGetInfo(bytesOf(file), file.size(), &width, &height) || !limit.allows(width, height)) return nullptr;
    auto image = std::make_shared<Bitmap>(width, height);
    // Widened before multiplying: 30000 x 30000 x 4 is 3.6 billion, too much for an int.
    const std::size_t size = std::size_t(width) * std::size_t(height) * 4;
    if (!WebPDecodeBGRAInto(bytesOf(file), file.size(), reinterpret_cast<unsigned char*>(image->pixels()), size,
                            width * 4)) {
        return nullptr;
    }
    premultiplyAll(*image);
    return image;
}

}  // namespace

Decoded Bitmap::decode(std::string_view file, int longestSide) {
    const Limit limit{longestSide};
    Decoded image;
    if (file.starts_with("\x89PNG")) image = decodePng(file, limit);
    if (file.starts_with("\xFF\xD8")) image = decodeJpeg(file, limit);
    // RIFF also holds other kinds of content, so the name that ends the first 12 bytes decides. An
    // unknown signature leaves the image null.
    if (file.starts_with("RIFF") && file.substr(0, 12).ends_with("WEBP")) image = decodeWebp(file, limit);
    if (image) image->_isFromFile = true;
    return image;
}

bool Bitmap::writePng(const std::string& path) const {
    Bitmap plain = *this;
    for (std::uint32_t& pixel : plain) {
        const pixel::Components c = pixel::components(pixel);
        // The cap comes before rounding, since a value of 256 would spill into the neighbouring
        // component's byte.
        const auto whole = [](double value) { return std::uint32_t(std::min(value, 255.0) + 0.5); };
        pixel = pixel::alpha(pixel) << 24 | whole(c.red) << 16 | whole(c.green) << 8 | whole(c.blue);
    }
    png_image png{};
    png.version = PNG_IMAGE_VERSION;
    png.width = png_uint_32(_width);
    png.height = png_uint_32(_height);
    png.format = PNG_FORMAT_BGRA;
    return png_image_write_to_file(&png, path.c_str(), 0, plain.pixels(), 0, nullptr) != 0;
}

}  // namespace platform::drawing
