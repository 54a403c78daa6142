/*
 * Turns values into JSON text and text into values, each in one recursive pass. Writer appends to
 * a single string, and passes down the indentation and a chain of the values it is inside. Reader
 * moves one position through the text: each method starts at its first character and leaves the
 * position behind what it has read. A failure throws from wherever it is found, with that
 * position. A Writer or Reader serves one call, so neither resets its state.
 */
#include "zel/string/JSONx.h"

#include <cmath>

#include "base/ClassName.h"
#include "base/Nesting.h"
#include "base/Number.h"
#include "base/Text.h"

namespace zel::string {

using base::Nesting;
using base::Value;

namespace {

// Writes one value and everything in it. take() moves the text out, so it comes last and once.
class Writer {
public:
    Writer(int depthLimit, bool isCompact) : _depthLimit(depthLimit), _isCompact(isCompact) {}

    void write(const Value& value, const std::string& indent, const Nesting* outer = nullptr) {
        const Nesting here(value, outer);
        const bool hasParts = value.isList() || value.isObject() || value.isProgram();
        // _depth counts the brackets now open. With a limit of 1 the outermost object is written
        // in full, and an object or list inside it, met at _depth 1, becomes quoted text. The
        // chain of outer values can end the descent too, even without a limit.
        if (hasParts && ((_depthLimit > 0 && _depth >= _depthLimit) || here.isEnd())) {
            writeText(value.toText());
        } else if (value.isList()) {
            writeList(value, indent, here);
        } else if (hasParts) {
            writeObject(value, indent, here);
        } else if (value.isText()) {
            writeText(value.toText());
        } else if (value.isNumber() && !std::isfinite(value.toNumber())) {
            // JSON has no form for NaN or the infinities.
            _out += "null";
        } else if (value.isNumber() || value.isFlag()) {
            _out += value.toText();
        } else {
            _out += "null";
            if (!_isCompact && !value.isNull()) _out += value.isFunction() ? " // function" : " // undefined";
        }
    }

    std::string take() { return std::move(_out); }

private:
    void writeList(const Value& list, const std::string& indent, const Nesting& here) {
        open("[", "");
        bool isFirst = true;
        for (const Value& item : list.items()) {
            const std::string deeper = startPart(isFirst, indent);
            write(item, deeper, &here);
        }
        close("]", indent);
    }

    // A program object is written like a plain one: first its members(), then those it names
    // itself through Inspectable. Both go through writeMember and share isFirst, so the commas
    // stay right across the two groups.
    void writeObject(const Value& object, const std::string& indent, const Nesting& here) {
        const auto program = object.program();
        open("{", program ? " // " + base::className(*program) : "");
        bool isFirst = true;
        const auto writeMember = [&](const std::string& key, const Value& value) {
            const std::string deeper = startPart(isFirst, indent);
            writeText(key);
            _out += _isCompact ? ":" : ": ";
            write(value, deeper, &here);
        };
        for (const auto& [key, value] : object.members()) writeMember(key, value);
        if (const auto inspected = object.program<base::Inspectable>()) {
            for (const std::string& name : inspected->memberNames()) writeMember(name, inspected->member(name));
        }
        close("}", indent);
    }

    void open(std::string_view bracket, const std::string& note) {
        ++_depth;
        _out += bracket;
        if (!_isCompact) _out += note + "\n";
    }

    // Answers the indentation of the part that follows.
    std::string startPart(bool& isFirst, const std::string& indent) {
        // The separator comes before each part but the first, so none is left over before the
        // closing bracket.
        if (!isFirst) _out += _isCompact ? "," : ",\n";
        isFirst = false;
        if (_isCompact) return {};
        _out += indent + "  ";
        return indent + "  ";
    }

    // Takes the indentation of the value itself, not of its parts, so that the bracket stands
    // under the line that opened it.
    void close(std::string_view bracket, const std::string& indent) {
        --_depth;
        if (!_isCompact) _out += "\n" + indent;
        _out += bracket;
    }

    void writeText(std::string_view text) {
        static constexpr std::string_view CONTROLS = "\b\f\n\r\t";
        static constexpr std::string_view HEX = "0123456789abcdef";
        _out += '"';
        for (const char c : text) {
            // Unsigned, so that the bytes of characters beyond ASCII count as 128 and up and are
            // copied as they are, not taken for control characters.
            const auto code = static_cast<unsigned char>(c);
            if (c == '%') {
                // The percent sign never appears as itself in a written text. Reader's escape()
                // turns this form back into it.
                _out += "\\u0025";
            } else if (c == '"' || c == '\\') {
                _out.append("\\").append(1, c);
            } else if (code >= 32) {
                _out += c;
            } else if (const auto control = CONTROLS.find(c); control != CONTROLS.npos) {
                // The two strings run in parallel: a line feed is at 2 in CONTROLS, and "bfnrt"[2]
                // is the "n" of its escape.
                _out.append("\\").append(1, "bfnrt"[control]);
            } else {
                _out.append("\\u00").append(1, HEX[code >> 4]).append(1, HEX[code & 15]);
            }
        }
        _out += '"';
    }

    std::string _out;
    int _depthLimit;  // 0: none
    bool _isCompact;
    int _depth = 0;
};

// Reads one value by recursive descent: value() looks at the first character and picks the method,
// and object() and list() call value() for their parts.
class Reader {
public:
    explicit Reader(std::string_view text) : _text(text) {}

    Value value() {
        skipBlanks();
        const char c = current();
        if (c == '$') return reference();
        if (c == '"') return text();
        if (c == '-' || isDigit(c)) return number();
        if (c != '{' && c != '[') return word();
        // Bounds the recursion, so that a deeply nested text ends in an error and not in an
        // exhausted stack. 200 levels are read, the 201st fails. Only objects and lists count.
        if (++_depth > DEEPEST) fail("Syntax error");
        const Value read = c == '{' ? object() : list();
        --_depth;
        return read;
    }

private:
    static constexpr int DEEPEST = 200;

    [[noreturn]] void fail(const char* message) const { throw JSONxError(message, _at, _text); }

    static bool isDigit(char c) { return c >= '0' && c <= '9'; }

    bool isAtEnd() const { return _at >= _text.size(); }
    // The zero at the end begins no value, so value() falls through to word(), which fails.
    char current() const { return isAtEnd() ? '\0' : _text[_at]; }
    bool take(char expected) {
        if (isAtEnd() || current() != expected) return false;
        ++_at;
        return true;
    }

    void skipBlanks() {
        while (!isAtEnd()) {
            // Every byte up to the space counts as blank, control characters included.
            if (static_cast<unsigned char>(current()) <= ' ') {
                ++_at;
            } else if (take('/')) {
                skipComment();
            } else {
                return;
            }
        }
    }

    void skipComment() {
        if (take('/')) {
            // Without a line break find_first_of() answers npos, the largest number, and min()
            // makes it the end of the text. The break itself is left to skipBlanks().
            _at = std::min(_text.find_first_of("\n\r", _at), _text.size());
        } else if (take('*')) {
            const auto end = _text.find("*/", _at);
            // The position moves before the failure, so that the error points to the end of the
            // text.
            _at = end == _text.npos ? _text.size() : end + 2;
            if (end == _text.npos) fail("Unterminated comment");
        } else {
            fail("Syntax error");
        }
    }

    Value object() {
        Value read = Value::object();
        ++_at;
        skipBlanks();
        if (take('}')) return read;
        while (true) {
            // A key must follow each comma, so {"a":1,} fails here.
            const std::string key = text();
            skipBlanks();
            if (!take(':')) fail("Bad object");
            read.set(key, value());
            skipBlanks();
            if (take('}')) return read;
            if (!take(',')) fail("Bad object");
            skipBlanks();
        }
    }

    Value list() {
        Value read = Value::list();
        ++_at;
        skipBlanks();
        if (take(']')) return read;
        while (true) {
            // After a comma this needs another value: the "]" of [1,] ends in word() and fails.
            read.push(value());
            skipBlanks();
            if (take(']')) return read;
            if (!take(',')) fail("Bad array");
        }
    }

    std::string text() {
        if (!take('"')) fail("Bad string");
        std::string read;
        while (!take('"')) {
            // At the end take() answers false for good, so without this check the loop would read
            // past the text.
            if (isAtEnd()) fail("Bad string");
            if (take('\\')) {
                escape(read);
            } else {
                // Bytes are taken as they come, line breaks too.
                read += _text[_at++];
            }
        }
        return read;
    }

    void escape(std::string& read) {
        static constexpr std::string_view NAMES = "bfnrt";
        if (isAtEnd()) fail("Bad string");
        const char c = current();
        if (const auto control = NAMES.find(c); control != NAMES.npos) {
            ++_at;
            read += "\b\f\n\r\t"[control];
        } else if (c != 'u') {
            // Any other character stands for itself, which covers the quote, the backslash and the
            // slash.
            read += _text[_at++];
        } else if (auto unit = codeUnit()) {
            // Characters beyond the first 65536 come as two escapes.
            if (*unit >= 0xD800 && *unit < 0xDC00 && _text.substr(_at, 2) == "\\u") {
                // Steps over the backslash only, since codeUnit() skips the "u" itself.
                ++_at;
                const auto second = codeUnit();
                if (!second) return;
                if (*second >= 0xDC00 && *second < 0xE000) {
                    unit = 0x10000 + ((*unit - 0xD800) << 10) + (*second - 0xDC00);
                } else {
                    // The second is no matching half, so each is appended as a character of its
                    // own.
                    base::text::append(read, *unit);
                    unit = second;
                }
            }
            base::text::append(read, *unit);
        }
    }

    // Four hexadecimal digits behind the "u". One that is none ends the escape, and both are dropped.
    std::optional<char32_t> codeUnit() {
        ++_at;
        char32_t unit = 0;
        for (int i = 0; i < 4; ++i) {
            if (isAtEnd()) fail("Bad string");
            const double digit = base::number::parseInt(_text.substr(_at++, 1), 16);
            if (std::isnan(digit)) return std::nullopt;
            // Each digit moves the earlier ones up by one place: 0041 becomes 4 * 16 + 1 = 65.
            unit = unit * 16 + base::number::toUint32(digit);
        }
        return unit;
    }

    Value number() {
        const std::size_t start = _at;
        const auto skipDigits = [this] {
            while (isDigit(current())) ++_at;
        };
        take('-');
        skipDigits();
        if (take('.')) skipDigits();
        // The scan only finds where the number ends; its value comes from the whole slice, sign
        // included.
        const double read = base::number::fromText(_text.substr(start, _at - start));
        if (!std::isfinite(read)) fail("Bad number");
        return read;
    }

    Value word() {
        static const std::pair<std::string_view, Value> WORDS[] = {{"true", true}, {"false", false}, {"null", nullptr}};
        for (const auto& [name, meaning] : WORDS) {
            // The three words begin with different letters, so the first letter settles which one
            // is meant, and a wrong letter after it fails without trying the others.
            if (isAtEnd() || current() != name.front()) continue;
            for (const char letter : name) {
                if (!take(letter)) fail("Syntax error");
            }
            return meaning;
        }
        fail("Syntax error");
    }

    Value reference() {
        ++_at;
        if (!take('{')) fail("Bad reference");
        skipBlanks();
        // An empty reference, ${}, reads as null.
        if (take('}')) return nullptr;
        Value file = nullptr;
        std::string path = text();
        skipBlanks();
        // Only the colon shows that the first text was the file. ${"a":"b"} gives file "a" and
        // path "b"; ${"b"} leaves the file null and gives path "b".
        if (take(':')) {
            file = path;
            path = text();
            skipBlanks();
        }
        if (!take('}')) fail("Bad reference");
        return Value::object({{"$ref", Value::object({{"file", file}, {"path", path}})}});
    }

    std::string_view _text;
    std::size_t _at = 0;
    int _depth = 0;
};

}  // namespace

std::string JSONx::stringifyDepth(const Value& arg, int depth) {
    Writer writer(depth, true);
    writer.write(arg, {});
    return writer.take();
}

std::string JSONx::stringify(const Value& arg, const std::string& indent, bool compact) {
    Writer writer(0, compact);
    writer.write(arg, indent);
    return writer.take();
}

Value JSONx::parse(std::string_view text) {
    // An empty text reads as null, but one of blanks or comments alone throws, as Reader finds no
    // value in it.
    return text.empty() ? Value(nullptr) : Reader(text).value();
}

}  // namespace zel::string
