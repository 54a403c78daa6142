/*
 * Turns text into percent-coded form and back, byte by byte, and builds form variables on top of
 * that. Names and values are coded one at a time, so an "&" or "=" inside them can't be taken for
 * a separator.
 */
#include "base/Url.h"

#include "base/Number.h"
#include "base/Text.h"

namespace base::url {

namespace {

bool isHexDigit(char c) {
    return (c >= '0' && c <= '9') || (c >= 'a' && c <= 'f') || (c >= 'A' && c <= 'F');
}

}  // namespace

std::string encode(std::string_view text) {
    constexpr std::string_view DIGITS = "0123456789ABCDEF";
    constexpr std::string_view PLAIN = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789-_.~";
    std::string coded;
    for (const char c : text) {
        if (PLAIN.find(c) != std::string_view::npos) {
            coded += c;
        } else {
            // Unsigned, because a negative char would give an index outside DIGITS. The byte C3
            // becomes "%C3".
            const auto byte = static_cast<unsigned char>(c);
            coded += {'%', DIGITS[byte >> 4], DIGITS[byte & 15]};
        }
    }
    return coded;
}

std::string decode(std::string_view text) {
    std::string plain;
    for (std::size_t i = 0; i < text.size(); ++i) {
        // A "%" without two hex digits behind it stays as it is, as in "100%".
        if (text[i] == '%' && i + 2 < text.size() && isHexDigit(text[i + 1]) && isHexDigit(text[i + 2])) {
            plain += static_cast<char>(number::toInt32(number::parseInt(text.substr(i + 1, 2), 16)));
            // What was decoded is not read again: "%2541" gives "%41".
            i += 2;
        } else {
            plain += text[i];
        }
    }
    return plain;
}

std::string encodeVariables(const Value& variables) {
    std::string coded;
    for (const auto& [name, value] : variables.members()) {
        if (!coded.empty()) coded += '&';
        coded += encode(name) + '=' + encode(value.toText());
    }
    return coded;
}

Value decodeVariables(std::string_view text) {
    // "+" has to become a space before decoding, or a coded "%2B" would end up as a space too.
    const auto plain = [](std::string_view coded) { return decode(text::replaceAll(std::string(coded), "+", " ")); };
    Value variables = Value::object();
    for (const std::string_view pair : text::split(text, "&")) {
        if (pair.empty()) continue;
        // Only the first "=" separates: "a=b=c" gives "b=c" for "a". Without one, the whole pair
        // is the name and the value is empty.
        const auto equals = std::min(pair.find('='), pair.size());
        variables.set(plain(pair.substr(0, equals)), plain(pair.substr(std::min(equals + 1, pair.size()))));
    }
    return variables;
}

}  // namespace base::url
