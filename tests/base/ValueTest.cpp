/*
 * Covers the loosely typed Value and the JSON reader and writer that work on it. Reading a missing
 * or unfit part gives a default instead of failing, lists and objects are shared until copied, and
 * members keep their order. The JSON side must give back what it read, refuse damaged text and
 * come to an end even where a value holds itself.
 */
#include "base/Value.h"

#include <gtest/gtest.h>

#include "base/Json.h"

namespace {

using base::Value;

Value parsed(std::string_view text) {
    return base::json::parse(text).value();
}

TEST(Value, ReadsLooselyAndTellsMissingFromNull) {
    const Value reply = parsed(R"({"coins": "1500", "id": 9007199254740993, "none": null, "list": [1, 2], "on": 1})");
    EXPECT_EQ(reply["coins"].whole(), 1500);
    // This is 2^53 + 1, which no double can hold, so it comes out right only if whole numbers are
    // not read through a double.
    EXPECT_EQ(reply["id"].whole(), 9007199254740993);
    EXPECT_TRUE(reply["none"].isNull());
    EXPECT_TRUE(reply["gone"].isNothing());
    EXPECT_EQ(reply["gone"]["deeper"][3].text("default"), "default");
    // A list of two is not a number, so the fallback is given.
    EXPECT_EQ(reply["list"].number(7), 7);
    EXPECT_TRUE(reply["on"].flag());
}

TEST(Value, SharesListsAndObjectsUntilCopied) {
    Value a = Value::object({{"list", Value::list({1})}});
    const Value same = a;
    const Value copy = a.copy();
    // The item is pushed into the storage that a and same share, so same grows to two while the
    // copy keeps one.
    a["list"].listData()->push_back(2);
    EXPECT_EQ(same["list"].size(), 2u);
    EXPECT_EQ(copy["list"].size(), 1u);
}

TEST(Value, ComparesLooselyLikeTheConsole) {
    EXPECT_TRUE(Value(1).looselyEquals("1"));
    EXPECT_TRUE(Value(nullptr).looselyEquals(Value()));
    EXPECT_FALSE(Value(nullptr).looselyEquals(0));
    EXPECT_TRUE(Value(true).looselyEquals("1"));
    EXPECT_TRUE(Value::list({1, 2}).looselyEquals("1,2"));
    // Two separate lists differ even when both are empty, although a list equals its own text in
    // the line above.
    EXPECT_FALSE(Value::list().looselyEquals(Value::list()));
}

TEST(Value, KeepsTheOrderOfManyMembersAcrossRemovals) {
    Value object = Value::object();
    for (int i = 0; i < 40; ++i) object.set("k" + std::to_string(i), i);
    object.remove("k3");
    EXPECT_EQ(object.size(), 39u);
    // Removing k3 moves the later members up by one without changing their order, and looking up
    // k39 by name must still work after the move.
    EXPECT_EQ(object.members()[3].first, "k4");
    EXPECT_EQ(object["k39"].whole(), 39);
    EXPECT_FALSE(object.has("k3"));
}

TEST(Json, KeepsOrderAndWholeNumbersAndRefusesDamage) {
    const std::string text = R"({"b":[1,2.5,null,true,"é\n"],"a":{"n":12345678901234567}})";
    EXPECT_EQ(base::json::write(parsed(text)), text);
    for (const char* damaged : {"", "{", "[1,]", "{'a':1}", "\"\xFF\"", "1 2"}) {
        EXPECT_FALSE(base::json::parse(damaged)) << damaged;
    }
    // Parsing must return with a refusal at this depth too, not run out of stack.
    EXPECT_FALSE(base::json::parse(std::string(100000, '[')));
}

TEST(Value, TextsAndCopiesEndWhereAValueHoldsItself) {
    Value loop = Value::object({{"a", 1}});
    loop.set("self", loop);
    loop.set("again", loop);
    EXPECT_EQ(base::json::write(loop), R"({"a":1,"self":null,"again":null})");
    EXPECT_TRUE(loop.copy()["again"].isNothing());
    // Takes out the members through which the object holds itself, so that no ring is left when
    // the test ends. The list below is emptied for the same reason.
    loop.remove("self");
    loop.remove("again");

    Value list = Value::list({1});
    list.push(list);
    list.push(list);
    // The list is 1, itself, itself, and each inner mention gives an empty text, hence two commas
    // with nothing after them.
    EXPECT_EQ(list.toText(), "1,,");
    list.listData()->clear();
}

TEST(Json, ReadsNumbersAtTheEndsOfTheRange) {
    const std::pair<const char*, const char*> cases[] = {{"0.0e99", "0"},
                                                         {"1.5e-325", "0"},
                                                         {"5e-324", "5e-324"},
                                                         {"-2.5E+3", "-2500"},
                                                         {"0.1", "0.1"},
                                                         {"-9007199254740993", "-9007199254740993"},
                                                         {"1.7976931348623157e308", "1.7976931348623157e+308"},
                                                         {"18446744073709551616", "18446744073709552000"}};
    // 1.5e-325 is less than half of the smallest double and becomes 0. 2^64, in the last row, is
    // too big for a 64-bit integer, so it is written with the shortest digits that give the same
    // double.
    for (const auto& [text, number] : cases) EXPECT_EQ(parsed(text).toText(), number) << text;
    // 9e308 is above the largest double and is refused here, whereas number::fromText reads such a
    // number as infinity.
    for (const char* text : {"9e308", "01", "1.", "-", "1e"}) EXPECT_FALSE(base::json::parse(text)) << text;
}

// A loop over a temporary, or over a part of one, would read freed memory.
template <class V>
concept LoopsOverItems = requires {
    std::declval<V>().items();
};
template <class V>
concept LoopsOverMembers = requires {
    std::declval<V>().members();
};
// Checked by the compiler: a part of a named value may be looped over, but a temporary or a part
// of one may not, even two steps down.
static_assert(LoopsOverItems<Value&> && LoopsOverMembers<decltype(std::declval<Value&>()["part"])>);
static_assert(!LoopsOverItems<Value> && !LoopsOverMembers<Value> && !LoopsOverItems<decltype(Value()["part"][0])>);

}  // namespace
