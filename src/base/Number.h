#pragma once
#include <cstdint>
#include <optional>
#include <string>
#include <string_view>

// Numbers and text convert as ECMA-262 says, in every locale. Nothing else in the tree turns text into numbers or casts
// a number from outside to an integer.
namespace base::number {

// The whole text as a number: decimal, hexadecimal with 0x, Infinity; nothing but blanks is 0, anything else is NaN.
double fromText(std::string_view text);

// Exactly, where the whole text is a decimal whole number that fits.
std::optional<std::int64_t> wholeFromText(std::string_view text);

// The number that the text begins with, NaN if there is none.
double parseFloat(std::string_view text);
double parseInt(std::string_view text, int radix = 0);

std::string toText(double value);
std::string toText(std::int64_t value);
std::string toRadix(double value, int radix);     // whole numbers, lower-case digits
std::string toFixed(double value, int decimals);  // 0 to 20 decimals

// The low 32 bits; NaN and the infinities are 0.
std::int32_t toInt32(double value);
std::uint32_t toUint32(double value);
std::int32_t toInt32(std::string_view text);

// The nearest 64-bit integer towards zero, held at the ends; NaN is 0.
std::int64_t toInt64(double value);

}  // namespace base::number
