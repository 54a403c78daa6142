/*
 * Moves a position through the bytes; a read too long throws before the position changes.
 */
#include "base/ByteReader.h"

#include <bit>

#include "base/Error.h"

namespace base {

void ByteReader::setPosition(std::size_t position) {
    if (position > _bytes.size()) throw Error("Position past the end of the data", Error::END_OF_DATA);
    _position = position;
}

std::string_view ByteReader::bytes(std::size_t count) {
    if (count > left()) throw Error("End of data reached", Error::END_OF_DATA);
    const std::string_view read = _bytes.substr(_position, count);
    _position += count;
    return read;
}

float ByteReader::f32() {
    return std::bit_cast<float>(u32());
}

std::uint32_t ByteReader::unsignedOf(int width) {
    std::uint32_t value = 0;
    // Without the cast a byte from 0x80 up could be sign-extended and spoil the higher bits. The
    // bytes 01 02 give 1 * 256 + 2 = 258.
    for (const char byte : bytes(static_cast<std::size_t>(width))) value = value << 8 | static_cast<std::uint8_t>(byte);
    return value;
}

}  // namespace base
