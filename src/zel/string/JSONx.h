#pragma once
#include <string>
#include <string_view>

#include "base/Error.h"
#include "base/Value.h"

namespace zel::string {

// What JSONx could not read, and where.
class JSONxError : public base::Error {
public:
    JSONxError(const std::string& message, std::size_t at, std::string_view text)
        : Error(message), _at(at), _text(text) {}

    std::size_t at() const { return _at; }  // in bytes; the text's size at its end
    const std::string& text() const { return _text; }

private:
    std::size_t _at;
    std::string _text;
};

// JSON for the log and its readers: it writes program objects by their members, can stop at a depth and note classes,
// and it reads comments and references. What the game exchanges with others is base::json's.
class JSONx {
public:
    // Compact. Objects `depth` levels down are written as their plain text.
    static std::string stringifyDepth(const base::Value& arg, int depth = 1);

    // All levels. Indented text names each object's class in a comment.
    static std::string stringify(const base::Value& arg, const std::string& indent = {}, bool compact = true);

    // Also takes comments, and references like ${"file":"path"}, which read as {"$ref": {"file", "path"}}. What
    // follows the first value is not looked at. Throws a JSONxError.
    static base::Value parse(std::string_view text);
};

}  // namespace zel::string
