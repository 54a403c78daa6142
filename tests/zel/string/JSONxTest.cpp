/*
 * Pins down how values become JSON text and how a laxer kind of JSON is read back. The writing
 * tests cover plain values, objects that list their own members, limits on depth and cycles, and
 * indented output with notes. The reading tests compare the parsed value through the separate base
 * writer, so they do not lean on JSONx's own. Failures must carry a message, the position reached
 * and the whole text.
 */
#include "zel/string/JSONx.h"

#include <gtest/gtest.h>

#include <cmath>

#include "base/Json.h"

namespace {

using base::Value;
using zel::string::JSONx;
using zel::string::JSONxError;

struct Shop : base::Object, base::Inspectable {
    std::vector<std::string> memberNames() const override { return {"price", "tags"}; }
    Value member(std::string_view name) const override {
        return name == "price" ? Value(5) : Value::list({"a", Value::list({"b"})});
    }
};

TEST(JSONx, WritesCompactText) {
    const std::pair<Value, const char*> cases[] = {
        {nullptr, "null"},
        {Value(), "null"},
        {NAN, "null"},
        {1e21, "1e+21"},
        {true, "true"},
        {"100%", R"("100\u0025")"},
        {"\x01\x1F\n\"\\é", R"("\u0001\u001f\n\"\\é")"},
        {Value::object(), "{}"},
        {Value::list(), "[]"},
        {Value::object({{"a", Value::list({1, "x"})}, {"b", Value()}}), R"({"a":[1,"x"],"b":null})"},
        {base::create<Shop>(), R"({"price":5,"tags":["a",["b"]]})"},
    };
    for (const auto& [value, text] : cases) EXPECT_EQ(JSONx::stringify(value), text);
}

TEST(JSONx, StopsAtADepth) {
    const Value value = Value::object({{"list", Value::list({1, Value::object()})}, {"n", 1}});
    EXPECT_EQ(JSONx::stringifyDepth(value), R"({"list":"1,[object Object]","n":1})");
    EXPECT_EQ(JSONx::stringifyDepth(value, 2), R"({"list":[1,"[object Object]"],"n":1})");

    Value ring = Value::object();
    // The object now holds itself twice; both references are written as text instead of being
    // followed, or writing would not end.
    ring.set("self", ring);
    ring.set("again", ring);
    EXPECT_EQ(JSONx::stringify(ring), R"({"self":"[object Object]","again":"[object Object]"})");
    // Breaks the cycle, so that the object no longer keeps itself alive.
    ring.remove("self");
    ring.remove("again");
}

TEST(JSONx, IndentsAndNotesClasses) {
    const Value value = Value::list({Value::object({{"a", Value()}}), base::create<Shop>()});
    // Nesting level n is indented by 2n + 1 spaces: the closing bracket of level 0 by one, the
    // objects by three, their members by five.
    EXPECT_EQ(JSONx::stringify(value, " ", false),
              "[\n"
              "   {\n"
              "     \"a\": null // undefined\n"
              "   },\n"
              "   { // Shop\n"
              "     \"price\": 5,\n"
              "     \"tags\": [\n"
              "       \"a\",\n"
              "       [\n"
              "         \"b\"\n"
              "       ]\n"
              "     ]\n"
              "   }\n"
              " ]");
}

TEST(JSONx, ReadsCommentsAndReferences) {
    const std::pair<const char*, const char*> cases[] = {
        {"", "null"},
        {"// first\n{\"a\" /* b **/ : [1, -2.5 ,true],\"a\":null}", R"({"a":null})"},
        {"[[],{} ] more", "[[],{}]"},
        {"1e5", "1"},
        {R"("\u00e9\uD83D\uDE00\n\/\u00gx")", R"("é😀\n/x")"},
        {"${}", "null"},
        {R"(${ "path" })", R"({"$ref":{"file":null,"path":"path"}})"},
        {R"(${"file":"path"})", R"({"$ref":{"file":"file","path":"path"}})"},
    };
    for (const auto& [text, read] : cases) EXPECT_EQ(base::json::write(JSONx::parse(text)), read) << text;
}

TEST(JSONx, TellsWhatItCouldNotReadAndWhere) {
    const std::string deep(100000, '[');
    // The number is the index where reading gave up: in [1e5] that is 2, the e. An unclosed string
    // or comment is reported at the end of the text, and nesting stops at 200 levels instead of
    // using up the stack.
    const std::tuple<std::string, const char*, std::size_t> cases[] = {
        {"[1 /* open", "Unterminated comment", 10},
        {"/ 1", "Syntax error", 1},
        {"trap", "Syntax error", 2},
        {"[1,]", "Syntax error", 3},
        {"[1e5]", "Bad array", 2},
        {"\"open", "Bad string", 5},
        {"{\"a\":1,}", "Bad string", 7},
        {"{\"a\":1 2}", "Bad object", 7},
        {"-", "Bad number", 1},
        {"$ {}", "Bad reference", 1},
        {R"(${"file": "path"})", "Bad string", 9},
        {deep, "Syntax error", 200},
    };
    for (const auto& [text, message, at] : cases) {
        try {
            JSONx::parse(text);
            ADD_FAILURE() << text.substr(0, 20) << " was read";
        } catch (const JSONxError& error) {
            EXPECT_EQ(std::string(error.what()), message) << text.substr(0, 20);
            EXPECT_EQ(error.at(), at) << text.substr(0, 20);
            EXPECT_EQ(error.text(), text);
        }
    }
}

}  // namespace
