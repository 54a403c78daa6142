#pragma once
#include <cstddef>
#include <cstdint>
#include <string_view>

namespace base {

// Reads the parts of a binary file held in memory, big-endian as all of our own formats are. Reading past the end is an
// Error of the id END_OF_DATA. It does not own the bytes.
class ByteReader {
public:
    explicit ByteReader(std::string_view bytes) : _bytes(bytes) {}

    std::size_t position() const { return _position; }
    void setPosition(std::size_t position);
    std::size_t left() const { return _bytes.size() - _position; }

    std::uint8_t u8() { return static_cast<std::uint8_t>(unsignedOf(1)); }
    std::uint16_t u16() { return static_cast<std::uint16_t>(unsignedOf(2)); }
    std::uint32_t u32() { return unsignedOf(4); }
    std::int32_t i32() { return static_cast<std::int32_t>(unsignedOf(4)); }
    float f32();
    std::string_view text() { return bytes(u16()); }  // a 16-bit byte count, then UTF-8
    std::string_view bytes(std::size_t count);

private:
    std::uint32_t unsignedOf(int width);

    std::string_view _bytes;
    std::size_t _position = 0;
};

}  // namespace base
