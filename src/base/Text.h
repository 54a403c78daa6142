#pragma once
#include <cstddef>
#include <string>
#include <string_view>
#include <vector>

// Text is UTF-8; whoever counts, cuts or capitalises does it here, by code points.
namespace base::text {

constexpr char32_t REPLACEMENT = 0xFFFD;

// The code point at `at`, which moves behind it; a byte that fits nowhere reads as REPLACEMENT.
char32_t next(std::string_view text, std::size_t& at);
void append(std::string& text, char32_t codePoint);

std::size_t length(std::string_view text);
std::u32string decode(std::string_view text);
std::string encode(std::u32string_view codePoints);

// `count` characters from the character `from` on.
std::string cut(std::string_view text, std::size_t from, std::size_t count = std::string_view::npos);

std::string toUpper(std::string_view text);
std::string toLower(std::string_view text);
char32_t upper(char32_t codePoint);
char32_t lower(char32_t codePoint);

// Blanks as ECMA-262 counts them: also line ends, no-break space and the byte-order mark.
bool isBlank(char32_t codePoint);
std::string_view trim(std::string_view text);

std::vector<std::string> split(std::string_view text, std::string_view separator);
std::string join(const std::vector<std::string>& parts, std::string_view separator);
std::string replaceAll(std::string text, std::string_view from, std::string_view to);

// Invalid bytes replaced, so that what came from outside may be stored, sent and drawn.
std::string sanitise(std::string_view text);

// For a player's name and other text from outside, before it goes into a text that reads markup: it then shows as it
// is. Bitmap texts and input fields read none.
std::string escapeMarkup(std::string_view text);

// ISO-8859-1 bytes; characters without one become "?".
std::string toLatin1(std::string_view text);

}  // namespace base::text
