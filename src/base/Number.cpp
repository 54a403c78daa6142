/*
 * Converts between numbers and text without regard to the locale. fromText() and parseFloat() trim
 * blanks, take off the sign and let decimalLength() measure the literal, so that the library sees
 * nothing else; the first wants the literal to fill the text, the second is content with a
 * beginning. Towards text, toText() takes the shortest digits from the library and places the
 * point itself. The integer conversions wrap or clamp first, because casting a double that does
 * not fit is undefined.
 */
#include "base/Number.h"

#include <charconv>
#include <cmath>
#include <limits>

#include "base/Text.h"

namespace base::number {

namespace {

constexpr double NOT_A_NUMBER = std::numeric_limits<double>::quiet_NaN();
constexpr double INFINITE = std::numeric_limits<double>::infinity();

bool isDigit(char c) {
    return c >= '0' && c <= '9';
}

int digitValue(char c) {
    if (isDigit(c)) return c - '0';
    if (c >= 'a' && c <= 'z') return c - 'a' + 10;
    if (c >= 'A' && c <= 'Z') return c - 'A' + 10;
    // Above every radix up to 36, so that any other character ends a run of digits.
    return 99;
}

// The length of the decimal literal at the start: digits, a point, an exponent that has digits.
std::size_t decimalLength(std::string_view text) {
    std::size_t i = 0;
    std::size_t digits = 0;
    while (i < text.size() && isDigit(text[i])) ++i, ++digits;
    if (i < text.size() && text[i] == '.') {
        std::size_t fraction = i + 1;
        while (fraction < text.size() && isDigit(text[fraction])) ++fraction, ++digits;
        // A point counts only beside a digit: "5." and ".5" are both 2 long, "." alone is 0.
        if (digits > 0) i = fraction;
    }
    if (digits == 0) return 0;
    if (i < text.size() && (text[i] == 'e' || text[i] == 'E')) {
        std::size_t exponent = i + 1;
        if (exponent < text.size() && (text[exponent] == '+' || text[exponent] == '-')) ++exponent;
        // An exponent without digits is left over: "1e+" has length 1, so parseFloat() gives 1 and
        // fromText() gives NaN.
        if (exponent < text.size() && isDigit(text[exponent])) {
            while (exponent < text.size() && isDigit(text[exponent])) ++exponent;
            i = exponent;
        }
    }
    return i;
}

double decimal(std::string_view literal) {
    double value = 0;
    const auto [end, error] = std::from_chars(literal.data(), literal.data() + literal.size(), value);
    // On a range error from_chars leaves the value untouched, so the result is chosen below:
    // "1e400" gives infinity, "1e-400" gives 0.
    if (error != std::errc::result_out_of_range) return value;
    // Too large or too small: the sign of the exponent tells which.
    const auto exponent = literal.find_first_of("eE");
    const bool tiny = exponent != std::string_view::npos && literal[exponent + 1] == '-';
    return tiny || literal.starts_with("0.") ? 0 : INFINITE;
}

double digits(std::string_view text, int radix, std::size_t& used) {
    double value = 0;
    for (used = 0; used < text.size() && digitValue(text[used]) < radix; ++used) {
        // "ff" in radix 16 gives 15, then 15 * 16 + 15 = 255. The sum is a double, so long input
        // loses its low digits instead of overflowing.
        value = value * radix + digitValue(text[used]);
    }
    return used == 0 ? NOT_A_NUMBER : value;
}

bool takeHexPrefix(std::string_view& text) {
    if (text.size() < 2 || text[0] != '0' || (text[1] != 'x' && text[1] != 'X')) return false;
    text.remove_prefix(2);
    return true;
}

// Takes a plus off as well, which from_chars would refuse, but returns true for a minus only.
bool takeMinus(std::string_view& text) {
    if (text.empty() || (text[0] != '-' && text[0] != '+')) return false;
    const bool minus = text[0] == '-';
    text.remove_prefix(1);
    return minus;
}

}  // namespace

double fromText(std::string_view text) {
    text = text::trim(text);
    if (text.empty()) return 0;
    // Tried on a copy and before the sign is taken, so "-0x10" is NaN: after the minus only the 0
    // counts as a literal.
    std::string_view hex = text;
    if (takeHexPrefix(hex)) {
        std::size_t used = 0;
        const double value = digits(hex, 16, used);
        return used == hex.size() ? value : NOT_A_NUMBER;
    }
    const bool minus = takeMinus(text);
    double value = NOT_A_NUMBER;
    if (text == "Infinity") {
        value = INFINITE;
    } else if (!text.empty() && decimalLength(text) == text.size()) {
        value = decimal(text);
    }
    return minus ? -value : value;
}

std::optional<std::int64_t> wholeFromText(std::string_view text) {
    std::int64_t value = 0;
    const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), value);
    // Stopping early is a failure too: "1.0" and "12 " give nothing, and neither does
    // 9223372036854775808, which is one too large.
    if (error != std::errc() || end != text.data() + text.size()) return std::nullopt;
    return value;
}

double parseFloat(std::string_view text) {
    text = text::trim(text);
    const bool minus = takeMinus(text);
    double value = NOT_A_NUMBER;
    if (text.starts_with("Infinity")) {
        value = INFINITE;
    } else if (const std::size_t length = decimalLength(text)) {
        value = decimal(text.substr(0, length));
    }
    return minus ? -value : value;
}

double parseInt(std::string_view text, int radix) {
    text = text::trim(text);
    const bool minus = takeMinus(text);
    // The prefix is taken only where the radix allows it: "0x1F" is 31 with radix 0 or 16, but 0
    // with radix 10, where the digits end at the x.
    if (radix == 0 || radix == 16) {
        if (takeHexPrefix(text)) radix = 16;
    }
    if (radix == 0) radix = 10;
    if (radix < 2 || radix > 36) return NOT_A_NUMBER;
    std::size_t used = 0;
    const double value = digits(text, radix, used);
    return minus ? -value : value;
}

std::string toText(std::int64_t value) {
    return std::to_string(value);
}

std::string toText(double value) {
    if (std::isnan(value)) return "NaN";
    if (std::isinf(value)) return value < 0 ? "-Infinity" : "Infinity";
    if (value == 0) return "0";
    // The shortest digits that read back as this number, as "d.ddde+xx", laid out by the size of the exponent.
    char buffer[40];
    const auto end = std::to_chars(buffer, buffer + sizeof buffer, std::abs(value), std::chars_format::scientific).ptr;
    const std::string_view written(buffer, static_cast<std::size_t>(end - buffer));
    const auto mark = written.find('e');
    std::string digits(written.substr(0, 1));
    if (mark > 2) digits += written.substr(2, mark - 2);
    int exponent = 0;
    // from_chars reads a minus but no plus, so "e+03" is cut to "03" and "e-07" to "-07".
    const std::string_view tail = written.substr(mark + (written[mark + 1] == '+' ? 2 : 1));
    std::from_chars(tail.data(), tail.data() + tail.size(), exponent);

    // How many digits stand before the point: 1234.5 has the digits 12345 and exponent 3, so 4.
    // 1e21 has 22 and is written "1e+21"; 0.000001 has -5 and gets five zeros after "0."; 1e-7 has
    // -6 and is written "1e-7".
    const int point = exponent + 1;
    const int count = static_cast<int>(digits.size());
    std::string text = value < 0 ? "-" : "";
    if (point > 21 || point < -5) {
        text += digits[0];
        if (count > 1) text += "." + digits.substr(1);
        text += exponent < 0 ? "e-" : "e+";
        text += std::to_string(std::abs(exponent));
    } else if (point <= 0) {
        text += "0." + std::string(static_cast<std::size_t>(-point), '0') + digits;
    } else if (count <= point) {
        text += digits + std::string(static_cast<std::size_t>(point - count), '0');
    } else {
        text +=
            digits.substr(0, static_cast<std::size_t>(point)) + "." + digits.substr(static_cast<std::size_t>(point));
    }
    return text;
}

std::string toRadix(double value, int radix) {
    if (radix == 10 || !std::isfinite(value)) return toText(value);
    // The lowest digit comes first and each next one goes in front: 6 in radix 2 yields 0, 1, 1
    // and reads "110". The radix has to lie between 2 and 36.
    double rest = std::floor(std::abs(value));
    std::string text;
    do {
        const int digit = static_cast<int>(std::fmod(rest, radix));
        text.insert(text.begin(), static_cast<char>(digit < 10 ? '0' + digit : 'a' + digit - 10));
        rest = std::floor(rest / radix);
    } while (rest > 0);
    // The fraction is gone, so -0.5 reads "0" and the minus starts at -1.
    return value <= -1 ? "-" + text : text;
}

std::string toFixed(double value, int decimals) {
    if (!std::isfinite(value) || std::abs(value) >= 1e21) return toText(value);
    decimals = std::min(std::max(decimals, 0), 20);
    // Room for a sign, 21 digits, the point and 45 places, 68 characters at most.
    char buffer[80];
    const auto write = [&](double number, int places) {
        const auto end = std::to_chars(buffer, buffer + sizeof buffer, number, std::chars_format::fixed, places).ptr;
        return std::string(buffer, end);
    };
    // An exact half goes away from zero, where the library takes the even neighbour.
    const std::string exact = write(value, decimals + 25);
    // The 25 digits after the wanted ones. 2.5 with no decimals leaves a 5 and zeros, so it is
    // nudged upwards and gives "3"; 1.005 with two is stored slightly lower, its tail begins with
    // 4, and it gives "1.00".
    const std::string_view tail = std::string_view(exact).substr(exact.size() - 25);
    if (tail[0] == '5' && tail.find_first_not_of('0', 1) == std::string_view::npos) {
        value = std::nextafter(value, value < 0 ? -INFINITE : INFINITE);
    }
    std::string text = write(value, decimals);
    // A negative number that rounds to zero loses its minus: -0.001 with two decimals is "0.00".
    if (text[0] == '-' && text.find_first_not_of("-0.") == std::string::npos) text.erase(0, 1);
    return text;
}

std::uint32_t toUint32(double value) {
    if (!std::isfinite(value)) return 0;
    // fmod keeps the sign, and the way through int64 lets a negative rest wrap: -1 becomes
    // 4294967295, and 4294967301 becomes 5.
    const double wrapped = std::fmod(std::trunc(value), 4294967296.0);
    return static_cast<std::uint32_t>(static_cast<std::int64_t>(wrapped));
}

std::int32_t toInt32(double value) {
    return static_cast<std::int32_t>(toUint32(value));
}

std::int32_t toInt32(std::string_view text) {
    return toInt32(fromText(text));
}

std::int64_t toInt64(double value) {
    if (std::isnan(value)) return 0;
    // As a double this literal is 2^63, the first value that no longer fits, so equality has to be
    // caught as well.
    if (value >= 9223372036854775807.0) return std::numeric_limits<std::int64_t>::max();
    if (value <= -9223372036854775808.0) return std::numeric_limits<std::int64_t>::min();
    return static_cast<std::int64_t>(value);
}

}  // namespace base::number
