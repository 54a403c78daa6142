#pragma once
#include <cstddef>
#include <cstdint>
#include <optional>
#include <string>
#include <vector>

namespace platform::drawing {

// How a stretch of text looks. What is unset keeps the value that the text field already has.
struct TextFormat {
    std::optional<std::string> font;  // a family name of Fonts
    std::optional<double> size;
    std::optional<std::uint32_t> color;  // 0xRRGGBB
    std::optional<bool> bold;
    std::optional<bool> italic;
    std::optional<bool> underline;
    std::optional<std::string> align;  // "left", "center" or "right"
    std::optional<double> leftMargin;
    std::optional<double> rightMargin;
    std::optional<double> indent;   // of a paragraph's first line
    std::optional<double> leading;  // between lines; negative moves them together
    std::optional<double> letterSpacing;
    std::optional<std::string> url;  // where a link leads

    bool operator==(const TextFormat&) const = default;

    // Takes over what is set in `other`.
    void apply(const TextFormat& other);
};

// Characters, and the format of each stretch of them; the runs cover them all, and none is empty.
struct StyledText {
    struct Run {
        std::size_t length;
        TextFormat format;
    };

    std::u32string characters;
    std::vector<Run> runs;

    void append(std::u32string_view more, const TextFormat& format);
    // Puts other characters in the place of `count`; they take the format of what stands there.
    void replace(std::size_t from, std::size_t count, std::u32string_view with, const TextFormat& fallback);
    void applyFormat(const TextFormat& format, std::size_t from, std::size_t count);
    const TextFormat* formatAt(std::size_t index) const;  // null behind the end
};

}  // namespace platform::drawing
