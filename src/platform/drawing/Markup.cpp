/*
 * Turns a marked-up string into runs of text, each with its format. The reader walks the string
 * once: a tag changes the stack of open formats, while an entity or a plain character joins the
 * pending text. Pending text takes the format on top of the stack, so it has to be flushed before
 * that stack changes. What can't be read as a tag or an entity falls through and is added
 * character by character.
 */
#include "platform/drawing/Markup.h"

#include <cmath>

#include "base/Number.h"
#include "base/Text.h"

namespace platform::drawing {

namespace {

constexpr char32_t NO_ENTITY = 0;
// Counts the ampersand and the semicolon: "&#x10FFFF;", the highest code in hexadecimal, is
// exactly 10 long. The limit also keeps a lone ampersand from searching a long text for a
// semicolon.
constexpr std::size_t LONGEST_ENTITY = 10;

bool isLetter(char c) {
    return (c >= 'a' && c <= 'z') || (c >= 'A' && c <= 'Z');
}

// The character that the entity at the start of `text` names; `length` becomes its length.
char32_t readEntity(std::string_view text, std::size_t& length) {
    const std::size_t end = text.substr(0, LONGEST_ENTITY).find(';');
    if (end == std::string_view::npos) return NO_ENTITY;
    length = end + 1;
    const std::string_view name = text.substr(1, end - 1);
    if (name.size() > 1 && name[0] == '#') {
        const bool hexadecimal = name[1] == 'x' || name[1] == 'X';
        const double code =
            hexadecimal ? base::number::parseInt(name.substr(2), 16) : base::number::parseInt(name.substr(1), 10);
        // Zero is refused because it doubles as NO_ENTITY, surrogates because they are no
        // characters by themselves. A NaN fails the comparisons too, and the entity then stays in
        // the text as written.
        const bool isCharacter = code > 0 && code <= 0x10FFFF && !(code >= 0xD800 && code <= 0xDFFF);
        return isCharacter ? static_cast<char32_t>(code) : NO_ENTITY;
    }
    constexpr std::pair<std::string_view, char32_t> NAMED[] = {{"amp", U'&'},  {"lt", U'<'},    {"gt", U'>'},
                                                               {"quot", U'"'}, {"apos", U'\''}, {"nbsp", U'\u00A0'}};
    for (const auto& [known, character] : NAMED) {
        if (name == known) return character;
    }
    return NO_ENTITY;
}

struct Tag {
    std::string name;
    bool closes = false;
    std::vector<std::pair<std::string, std::string>> attributes;
};

// The tag at the start of `text`, without its angle brackets and in lower case.
Tag readTag(std::string_view text) {
    Tag tag;
    std::size_t at = 0;
    const auto word = [&] {
        const std::size_t from = at;
        while (at < text.size() && (isLetter(text[at]) || (text[at] >= '0' && text[at] <= '9'))) ++at;
        return base::text::toLower(text.substr(from, at - from));
    };
    if (text.starts_with('/')) tag.closes = true, ++at;
    tag.name = word();
    while (at < text.size()) {
        if (!isLetter(text[at])) {
            ++at;
            continue;
        }
        std::string name = word();
        while (at < text.size() && text[at] == ' ') ++at;
        // A name without a value is dropped; the position is already behind it, so the loop goes
        // on from there.
        if (at >= text.size() || text[at] != '=') continue;
        ++at;
        while (at < text.size() && text[at] == ' ') ++at;
        // Without a quote the value runs to the next space: "size=12 color=#FF0000" gives "12" and
        // "#FF0000". If the end quote is missing, it runs to the end of the tag.
        const char quote = at < text.size() && (text[at] == '"' || text[at] == '\'') ? text[at++] : ' ';
        const std::size_t end = std::min(text.find(quote, at), text.size());
        tag.attributes.emplace_back(std::move(name), text.substr(at, end - at));
        at = end + 1;
    }
    return tag;
}

std::optional<double> readNumber(std::string_view text) {
    const double number = base::number::parseFloat(text);
    return std::isfinite(number) ? std::optional(number) : std::nullopt;
}

void readFont(const Tag& tag, TextFormat& format) {
    for (const auto& [name, value] : tag.attributes) {
        if (name == "face") format.font = value;
        if (name == "letterspacing") format.letterSpacing = readNumber(value);
        if (name == "color") {
            // "#FFD700" and "FFD700" both give 0xFFD700. Higher bits than the low 24 are cut off,
            // and a color that is no number leaves the inherited one.
            const std::string_view digits = std::string_view(value).substr(value.starts_with('#') ? 1 : 0);
            const double color = base::number::parseInt(digits, 16);
            if (std::isfinite(color)) format.color = base::number::toUint32(color) & 0xFFFFFF;
        }
        if (name == "size") {
            // A sign makes the size relative to the inherited one: "+2" within 12 gives 14.
            // Without an inherited size it counts from 0.
            const bool isRelative = value.starts_with('+') || value.starts_with('-');
            const std::optional<double> size = readNumber(value);
            if (size) format.size = isRelative ? format.size.value_or(0) + *size : *size;
        }
    }
}

void readTextFormat(const Tag& tag, TextFormat& format) {
    for (const auto& [name, value] : tag.attributes) {
        if (name == "leading") format.leading = readNumber(value);
        if (name == "indent") format.indent = readNumber(value);
        if (name == "leftmargin") format.leftMargin = readNumber(value);
        if (name == "rightmargin") format.rightMargin = readNumber(value);
    }
}

class Reader {
public:
    Reader(std::string_view markup, const TextFormat& format)
        : _markup(markup), _lastBracket(markup.rfind('>')), _formats{{"", format}} {}

    StyledText read() {
        while (_at < _markup.size()) {
            const std::string_view rest = _markup.substr(_at);
            if (rest[0] == '<' && readTagAtStartOf(rest)) continue;
            if (rest[0] == '&') {
                std::size_t length = 0;
                if (const char32_t character = readEntity(rest, length)) {
                    add(character);
                    _at += length;
                    continue;
                }
            }
            add(base::text::next(_markup, _at));
        }
        flush();
        // The result is moved out, so a reader is good for one call.
        return std::move(_result);
    }

private:
    struct Open {
        std::string tag;
        TextFormat format;
    };

    bool readTagAtStartOf(std::string_view rest) {
        const std::size_t nameAt = rest.size() > 1 && rest[1] == '/' ? 2 : 1;
        if (rest.size() <= nameAt || !isLetter(rest[nameAt])) return false;
        // Makes sure that a '>' lies ahead, so the search below finds one. Looking up the last one
        // just once also spares a text with many '<' and no '>' a search to its end for each of
        // them.
        if (_lastBracket == std::string_view::npos || _lastBracket < _at) return false;
        const std::size_t end = rest.find('>');
        const Tag tag = readTag(rest.substr(1, end - 1));
        _at += end + 1;
        // Tested before the closing case, so a closing br breaks the line too.
        if (tag.name == "br") {
            add(U'\n');
        } else if (tag.closes) {
            close(tag.name);
        } else {
            open(tag);
        }
        return true;
    }

    void open(const Tag& tag) {
        // Starting from a copy of the enclosing format makes nested tags add up: an i within a b
        // is bold and italic.
        TextFormat format = _formats.back().format;
        if (tag.name == "b") {
            format.bold = true;
        } else if (tag.name == "i") {
            format.italic = true;
        } else if (tag.name == "u") {
            format.underline = true;
        } else if (tag.name == "font") {
            readFont(tag, format);
        } else if (tag.name == "textformat") {
            readTextFormat(tag, format);
        } else if (tag.name == "a") {
            for (const auto& [name, value] : tag.attributes) {
                if (name == "href") format.url = value;
            }
        } else if (tag.name == "p") {
            for (const auto& [name, value] : tag.attributes) {
                if (name == "align") format.align = base::text::toLower(value);
            }
        } else {
            // An unknown tag leaves before the flush, so the text on both sides of it stays one
            // run.
            return;
        }
        flush();
        _formats.push_back({tag.name, std::move(format)});
    }

    void close(const std::string& name) {
        // Searches from the innermost tag outwards and stops before 0, the base format, so that
        // the stack never gets empty. Tags opened inside the closed one end with it: if an i is
        // still open within a b, closing the b ends both. A closing tag without a partner changes
        // nothing.
        for (std::size_t i = _formats.size(); i-- > 1;) {
            if (_formats[i].tag != name) continue;
            flush();
            _formats.resize(i);
            _paragraphEnded = name == "p";
            return;
        }
    }

    // A paragraph breaks the line only when something follows it.
    void add(char32_t character) {
        // The break is held back until now, so it takes the format of the text after it.
        // Paragraphs "a" and "b" give "a", a break and "b", with no break at the end.
        if (_paragraphEnded) _pending += U'\n';
        _paragraphEnded = false;
        _pending += character;
    }

    void flush() {
        _result.append(_pending, _formats.back().format);
        _pending.clear();
    }

    std::string_view _markup;
    std::size_t _lastBracket;
    std::size_t _at = 0;
    std::vector<Open> _formats;
    std::u32string _pending;
    bool _paragraphEnded = false;
    StyledText _result;
};

}  // namespace

StyledText readMarkup(std::string_view markup, const TextFormat& format) {
    return Reader(markup, format).read();
}

}  // namespace platform::drawing
