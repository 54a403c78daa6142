#include "base/Url.h"

#include "base/Number.h"
#include "base/Text.h"

namespace base::url {

std::string encode(std::string_view text) {
    constexpr std::string_view DIGITS = "0123456789ABCDEF";
    constexpr std::string_view PLAIN = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789-_.~";
    std::string coded;
    for (const char c : text) {
        if (PLAIN.find(c) != std::string_view::npos) {
            coded += c;
        } else {
            const auto byte = static_cast<unsigned char>(c);
            coded += {'%', DIGITS[byte >> 4], DIGITS[byte & 15]};
        }
    }
    return coded;
}

std::string decode(std::string_view text) {
    std::string plain;
    for (std::size_t i = 0; i < text.size(); ++i) {
        const double byte = text[i] == '%' && i + 2 < text.size() ? number::fromText("0x" + std::string(text, i + 1, 2))
                                                                  : std::numeric_limits<double>::quiet_NaN();
        if (std::isnan(byte)) {
            plain += text[i];
        } else {
            plain += static_cast<char>(number::toInt32(byte));
            i += 2;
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
    const auto plain = [](std::string_view coded) { return decode(text::replaceAll(std::string(coded), "+", " ")); };
    Value variables = Value::object();
    for (const std::string_view pair : text::split(text, "&")) {
        if (pair.empty()) continue;
        const auto equals = std::min(pair.find('='), pair.size());
        variables.set(plain(pair.substr(0, equals)), plain(pair.substr(std::min(equals + 1, pair.size()))));
    }
    return variables;
}

}  // namespace base::url
