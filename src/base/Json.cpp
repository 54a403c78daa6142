/*
 * Turns JSON text into a Value and back through RapidJSON. parse() feeds the reader's events to
 * Builder, which keeps a stack of open containers instead of recursing. write() walks the value by
 * recursion, with a chain of Nesting frames that tells when a container stands inside itself or
 * too deep. isCircular() makes a like walk without writing and finds the containers that write()
 * would replace with null.
 */
#include "base/Json.h"

#include <rapidjson/reader.h>
#include <rapidjson/stringbuffer.h>
#include <rapidjson/writer.h>

#include <algorithm>
#include <cmath>
#include <vector>

#include "base/Nesting.h"
#include "base/Number.h"
#include "base/Text.h"

namespace base::json {

namespace {

// The same limit as in Nesting, so that the depth parse() accepts is one write() can put out; the
// two have to change together.
constexpr std::size_t DEEPEST = 256;

// Builds a Value from the reader's events, without recursion.
struct Builder : rapidjson::BaseReaderHandler<rapidjson::UTF8<>, Builder> {
    struct Open {
        Value value;
        std::string key;
    };

    bool put(Value value) {
        if (open.empty()) {
            result = std::move(value);
        } else if (open.back().value.isList()) {
            open.back().value.push(std::move(value));
        } else {
            open.back().value.set(open.back().key, std::move(value));
        }
        return true;
    }
    bool start(Value value) {
        // The parent gets its copy while the container is still empty. Both share one content, so
        // what is added later through the stack shows in the parent too, and finish() only has to
        // pop.
        put(value);
        open.push_back({std::move(value), {}});
        // Refusing an event stops the reader with an error: 256 open containers are accepted, the
        // 257th is not.
        return open.size() <= DEEPEST;
    }
    bool finish() {
        open.pop_back();
        return true;
    }

    bool Null() { return put(nullptr); }
    bool Bool(bool flag) { return put(flag); }
    // The reader's own arithmetic goes wrong at the ends of the range.
    bool RawNumber(const char* text, rapidjson::SizeType size, bool) {
        // "12" becomes a whole number here; "1.5" and "1e2" stop at the point or the e and go on
        // to the double. "1e999" comes out infinite, and refusing it fails the whole text.
        if (const auto whole = number::wholeFromText({text, size})) return put(*whole);
        const double real = number::fromText({text, size});
        return std::isfinite(real) && put(real);
    }
    bool String(const char* text, rapidjson::SizeType size, bool) { return put(std::string(text, size)); }
    bool Key(const char* text, rapidjson::SizeType size, bool) {
        open.back().key.assign(text, size);
        return true;
    }
    bool StartObject() { return start(Value::object()); }
    bool EndObject(rapidjson::SizeType) { return finish(); }
    bool StartArray() { return start(Value::list()); }
    bool EndArray(rapidjson::SizeType) { return finish(); }

    Value result;
    std::vector<Open> open;
};

using Writer = rapidjson::Writer<rapidjson::StringBuffer>;

bool isWritten(const Value& value) {
    return !value.isNothing() && !value.isFunction();
}

void writeValue(Writer& writer, const Value& value, const Nesting* outer) {
    const auto put = [&](const std::string& text) {
        writer.String(text.data(), static_cast<rapidjson::SizeType>(text.size()));
    };
    // Only containers ask isEnd(), so a plain number inside the 256th level is still written.
    const Nesting here(value, outer);
    if (value.isFlag()) {
        writer.Bool(value.toBool());
    } else if (value.isNumber()) {
        const std::string text = value.toText();
        // RawValue copies the text as it is, so NaN and the infinities, which JSON cannot express,
        // have to be sorted out before it.
        if (std::isfinite(value.toNumber())) {
            writer.RawValue(text.data(), text.size(), rapidjson::kNumberType);
        } else {
            writer.Null();
        }
    } else if (value.isText()) {
        put(text::sanitise(value.toText()));
    } else if ((value.isList() || value.isObject()) && here.isEnd()) {
        writer.Null();
    } else if (value.isList()) {
        writer.StartArray();
        for (const Value& item : value.items()) writeValue(writer, item, &here);
        writer.EndArray();
    } else if (value.isObject()) {
        writer.StartObject();
        for (const auto& [key, member] : value.members()) {
            if (!isWritten(member)) continue;
            const std::string name = text::sanitise(key);
            writer.Key(name.data(), static_cast<rapidjson::SizeType>(name.size()));
            writeValue(writer, member, &here);
        }
        writer.EndObject();
    } else if (value.isProgram()) {
        put(value.toText());
    } else {
        writer.Null();
    }
}

// A container is compared only with those around it: a list held twice side by side is not
// endless.
bool isEndless(const Value& value, const Nesting* outer) {
    if (!value.isList() && !value.isObject()) return false;
    const Nesting here(value, outer);
    return here.isEnd() ||
           std::ranges::any_of(value.items(), [&](const Value& item) { return isEndless(item, &here); }) ||
           std::ranges::any_of(value.members(), [&](const auto& member) { return isEndless(member.second, &here); });
}

}  // namespace

std::optional<Value> parse(std::string_view text) {
    Builder builder;
    rapidjson::Reader reader;
    rapidjson::MemoryStream bytes(text.data(), text.size());
    rapidjson::EncodedInputStream<rapidjson::UTF8<>, rapidjson::MemoryStream> stream(bytes);
    // The iterative flag keeps nested text from using up the call stack, bad UTF-8 becomes an
    // error, and numbers arrive as text in RawNumber().
    constexpr unsigned FLAGS =
        rapidjson::kParseIterativeFlag | rapidjson::kParseValidateEncodingFlag | rapidjson::kParseNumbersAsStringsFlag;
    if (reader.Parse<FLAGS>(stream, builder).IsError()) return std::nullopt;
    return std::move(builder.result);
}

std::string write(const Value& value) {
    rapidjson::StringBuffer buffer;
    Writer writer(buffer);
    writeValue(writer, value, nullptr);
    return {buffer.GetString(), buffer.GetSize()};
}

bool isCircular(const Value& value) {
    return isEndless(value, nullptr);
}

}  // namespace base::json
