/*
 * Reads, writes and reshapes UTF-8 text by code points. Most functions walk a text with next(),
 * which moves a byte offset on by at least one byte, so a loop up to the end of the text finishes
 * whatever the bytes are. append() is its counterpart, and mapped() joins the two: what passes
 * through it comes out as valid UTF-8 even where the input was not. join(), replaceAll() and
 * split() with a separator work on bytes and decode nothing.
 */
#include "base/Text.h"

#include <glib.h>

namespace base::text {

// Needs `at` below text.size(), as the first byte is read unchecked. A bad sequence uses up only
// its first byte: E2 82 41 reads as REPLACEMENT, REPLACEMENT, "A", so a good character behind a
// broken one is not lost.
char32_t next(std::string_view text, std::size_t& at) {
    const auto byte = [&](std::size_t i) { return static_cast<unsigned char>(text[i]); };
    const unsigned char first = byte(at++);
    if (first < 0x80) return first;
    int more = 0;
    char32_t point = 0;
    char32_t least = 0;
    // C0 and C1 are left out because they could only spell points below 0x80, which take one byte.
    if (first >= 0xC2 && first < 0xE0) {
        more = 1, point = first & 0x1Fu, least = 0x80;
    } else if (first >= 0xE0 && first < 0xF0) {
        more = 2, point = first & 0x0Fu, least = 0x800;
    } else if (first >= 0xF0 && first < 0xF5) {
        more = 3, point = first & 0x07u, least = 0x10000;
    } else {
        return REPLACEMENT;
    }
    std::size_t end = at;
    for (int i = 0; i < more; ++i, ++end) {
        if (end >= text.size() || (byte(end) & 0xC0) != 0x80) return REPLACEMENT;
        // Each further byte adds six bits: C3 A9 starts as 3 and becomes 3 * 64 + 0x29 = 0xE9.
        point = (point << 6) | (byte(end) & 0x3Fu);
    }
    // `least` refuses spellings longer than needed: E0 80 80 gives 0, which is below 0x800.
    // Surrogates are refused too.
    if (point < least || point > 0x10FFFF || (point >= 0xD800 && point < 0xE000)) return REPLACEMENT;
    at = end;
    return point;
}

void append(std::string& text, char32_t point) {
    if (point > 0x10FFFF || (point >= 0xD800 && point < 0xE000)) point = REPLACEMENT;
    const auto put = [&](char32_t byte) { text += static_cast<char>(static_cast<unsigned char>(byte)); };
    if (point < 0x80) {
        put(point);
    } else if (point < 0x800) {
        put(0xC0 | (point >> 6));
        put(0x80 | (point & 0x3F));
    } else if (point < 0x10000) {
        // 0x20AC, for example, is written as E2 82 AC.
        put(0xE0 | (point >> 12));
        put(0x80 | ((point >> 6) & 0x3F));
        put(0x80 | (point & 0x3F));
    } else {
        put(0xF0 | (point >> 18));
        put(0x80 | ((point >> 12) & 0x3F));
        put(0x80 | ((point >> 6) & 0x3F));
        put(0x80 | (point & 0x3F));
    }
}

std::size_t length(std::string_view text) {
    std::size_t count = 0;
    for (std::size_t at = 0; at < text.size(); ++count) next(text, at);
    return count;
}

std::u32string decode(std::string_view text) {
    std::u32string points;
    // A point takes at least one byte, so this is always room enough.
    points.reserve(text.size());
    for (std::size_t at = 0; at < text.size();) points += next(text, at);
    return points;
}

std::string encode(std::u32string_view points) {
    std::string text;
    text.reserve(points.size());
    for (const char32_t point : points) append(text, point);
    return text;
}

// Finds both ends as byte offsets and copies what lies between, so invalid bytes stay as they are.
// A start behind the end gives an empty text, and too large a count stops at the end.
std::string cut(std::string_view text, std::size_t from, std::size_t count) {
    std::size_t begin = 0;
    for (; from > 0 && begin < text.size(); --from) next(text, begin);
    std::size_t end = begin;
    for (; count > 0 && end < text.size(); --count) next(text, end);
    return std::string(text.substr(begin, end - begin));
}

char32_t upper(char32_t codePoint) {
    return g_unichar_toupper(codePoint);
}
char32_t lower(char32_t codePoint) {
    return g_unichar_tolower(codePoint);
}

namespace {

template <class F>
std::string mapped(std::string_view text, F map) {
    std::string result;
    result.reserve(text.size());
    for (std::size_t at = 0; at < text.size();) append(result, map(next(text, at)));
    return result;
}

}  // namespace

std::string toUpper(std::string_view text) {
    return mapped(text, upper);
}
std::string toLower(std::string_view text) {
    return mapped(text, lower);
}
std::string sanitise(std::string_view text) {
    return mapped(text, [](char32_t point) { return point; });
}

std::string escapeMarkup(std::string_view text) {
    // "&" has to come first: after "<" it would turn the new "&lt;" into "&amp;lt;".
    constexpr std::pair<std::string_view, std::string_view> ENTITIES[] = {{"&", "&amp;"}, {"<", "&lt;"}, {">", "&gt;"}};
    std::string escaped(text);
    for (const auto& [sign, entity] : ENTITIES) escaped = replaceAll(std::move(escaped), sign, entity);
    return escaped;
}

std::string toLatin1(std::string_view text) {
    std::string bytes;
    for (std::size_t at = 0; at < text.size();) {
        const char32_t point = next(text, at);
        // An invalid byte also ends up as "?", since REPLACEMENT lies above 0xFF.
        bytes += point < 0x100 ? static_cast<char>(static_cast<unsigned char>(point)) : '?';
    }
    return bytes;
}

bool isBlank(char32_t c) {
    return (c >= 9 && c <= 13) || c == ' ' || c == 0xA0 || c == 0xFEFF || c == 0x1680 || (c >= 0x2000 && c <= 0x200A) ||
           c == 0x2028 || c == 0x2029 || c == 0x202F || c == 0x205F || c == 0x3000;
}

std::string_view trim(std::string_view text) {
    std::size_t begin = 0;
    while (begin < text.size()) {
        std::size_t after = begin;
        if (!isBlank(next(text, after))) break;
        begin = after;
    }
    text.remove_prefix(begin);
    // UTF-8 is read forwards here too: `end` stays behind the last character that is not blank,
    // and at 0 if there is none.
    std::size_t end = 0;
    for (std::size_t at = 0; at < text.size();) {
        if (!isBlank(next(text, at))) end = at;
    }
    return text.substr(0, end);
}

std::vector<std::string> split(std::string_view text, std::string_view separator) {
    std::vector<std::string> parts;
    if (separator.empty()) {
        for (std::size_t at = 0; at < text.size();) {
            const std::size_t begin = at;
            next(text, at);
            parts.emplace_back(text.substr(begin, at - begin));
        }
        return parts;
    }
    // Empty parts are kept: "a,,b" gives three parts, "a," gives two, and an empty text gives one
    // empty part.
    for (std::size_t begin = 0;;) {
        const std::size_t end = text.find(separator, begin);
        parts.emplace_back(text.substr(begin, end == std::string_view::npos ? end : end - begin));
        if (end == std::string_view::npos) return parts;
        begin = end + separator.size();
    }
}

std::string join(const std::vector<std::string>& parts, std::string_view separator) {
    std::string text;
    for (std::size_t i = 0; i < parts.size(); ++i) {
        if (i > 0) text += separator;
        text += parts[i];
    }
    return text;
}

std::string replaceAll(std::string text, std::string_view from, std::string_view to) {
    // An empty `from` would be found at every position.
    if (from.empty()) return text;
    // The search goes on behind what was put in, so a `to` that contains `from` is not replaced
    // again.
    for (std::size_t at = text.find(from); at != std::string::npos; at = text.find(from, at + to.size())) {
        text.replace(at, from.size(), to);
    }
    return text;
}

}  // namespace base::text
