/*
 * Checks helpers for loosely typed values, lists, dictionaries and the making of objects from a
 * list of arguments. Much of it turns on the difference between a key that is missing and one that
 * holds null or 0: defaults stand in for the first and not for the second. JSON text is used to
 * compare whole objects, including the order of their keys.
 */
#include "zel/helper/ObjectHelper.h"

#include <gtest/gtest.h>

#include "base/Json.h"
#include "zel/helper/ArrayHelper.h"
#include "zel/helper/ClassHelpers.h"
#include "zel/helper/DictionaryHelper.h"

namespace {

using namespace zel::helper;
using base::Value;

TEST(ObjectHelper, ReadsAndJoinsObjects) {
    Value target = Value::object({{"a", 1}, {"b", 2}});
    ObjectHelper::appendObject(target, Value::object({{"b", 3}, {"c", nullptr}}));
    // Appending null changes nothing, while a key that is already there takes the new value and
    // keeps its place.
    ObjectHelper::appendObject(target, nullptr);
    EXPECT_EQ(base::json::write(target), R"({"a":1,"b":3,"c":null})");

    EXPECT_TRUE(ObjectHelper::getValueWithDefault(target, "c", 5).isNull());
    EXPECT_EQ(ObjectHelper::getValueWithDefault(target, "d", 5), Value(5));
    EXPECT_TRUE(ObjectHelper::getValue(Value(), "a").isNull());

    EXPECT_TRUE(ObjectHelper::isEmpty(Value::object()));
    EXPECT_FALSE(ObjectHelper::isEmpty(target));
    EXPECT_TRUE(ObjectHelper::doKeysMatch(target, Value::object({{"c", 0}, {"b", 0}, {"a", 0}})));
    EXPECT_FALSE(ObjectHelper::doKeysMatch(target, Value::object({{"a", 0}})));
    // Asked both ways round, since a one-sided check would miss the extra keys.
    EXPECT_FALSE(ObjectHelper::doKeysMatch(Value::object({{"a", 0}}), target));

    const Value list = Value::list({Value::object({{"id", 4}}), Value::object({{"id", "5"}, {"name", "five"}})});
    // The number 5 finds the id "5", so the comparison goes across types.
    EXPECT_EQ(ObjectHelper::arrayLookup(list, "id", 5)["name"], Value("five"));
    EXPECT_TRUE(ObjectHelper::arrayLookup(list, "id", 6).isNothing());
}

TEST(ObjectHelper, WritesATree) {
    const Value object = Value::object({{"a", 1}, {"inner", Value::object({{"b", "x"}})}, {"c", nullptr}});
    // An inner object is written one tab deeper and closed by an empty line; its own key does not
    // appear.
    EXPECT_EQ(ObjectHelper::makeTree(object, "\t"), "\ta:1\n\t\tb:x\n\n\tc:null\n");
    EXPECT_EQ(ObjectHelper::makeTree("text"), "text");

    Value ring = Value::object();
    ring.set("self", ring);
    ring.set("again", ring);
    // An object met again inside itself is not entered, so each of the two keys leaves just its
    // line end. Without that, makeTree would never return.
    EXPECT_EQ(ObjectHelper::makeTree(ring), "\n\n");
    ring.remove("self");
    ring.remove("again");
}

TEST(ObjectHelper, SplitsConfigurationLines) {
    // The first = divides a line, and spaces are kept. A line without one serves as both key and
    // value, empty lines and empty keys are dropped, and the later a replaces the earlier.
    const Value config = ObjectHelper::splitConfig("a=b=c\r\nx\r\n\r\n=skipped\n spaced = v \na=d");
    EXPECT_EQ(base::json::write(config), R"({"a":"d","x":"x"," spaced ":" v "})");
    EXPECT_EQ(ObjectHelper::splitConfig("a=b=c")["a"], Value("b=c"));
}

TEST(ArrayHelper, ShufflesAndPicks) {
    // A fixed seed makes the shuffle repeatable, so the check for a changed order cannot fail now
    // and then.
    base::seedRandom(1);
    std::vector<int> list = {1, 2, 3, 4, 5, 6, 7, 8};
    const std::vector<int> sorted = list;
    ArrayHelper::jumble(list);
    EXPECT_NE(list, sorted);
    EXPECT_TRUE(std::is_permutation(list.begin(), list.end(), sorted.begin()));
    EXPECT_EQ(std::count(list.begin(), list.end(), ArrayHelper::randomOne(list)), 1);
    EXPECT_EQ(ArrayHelper::randomOne(std::vector<std::string>{}), "");
}

TEST(DictionaryHelper, GivesTheDefaultOnlyForWhatIsNotThere) {
    const std::map<std::string, int> dictionary = {{"a", 0}};
    EXPECT_EQ(DictionaryHelper::getWithDefault(dictionary, "a", 5), 0);
    EXPECT_EQ(DictionaryHelper::getWithDefault(dictionary, "b", 5), 5);
}

TEST(DictionaryHelper, TakesAnObjectOver) {
    const auto dictionary = DictionaryHelper::fromObject(Value::object({{"b", 1}, {"a", "x"}}));
    EXPECT_EQ(DictionaryHelper::getKeyList(dictionary), (std::vector<std::string>{"a", "b"}));
    EXPECT_EQ(dictionary.at("b"), Value(1));
    EXPECT_EQ(DictionaryHelper::getKeyList(std::map<int, int>{{7, 0}}), std::vector<std::string>{"7"});
}

struct Listed {
    // Takes any number of ints, and the leading 0 gives the sum a value when there are none.
    template <std::same_as<int>... All>
    explicit Listed(const All&... all) : sum((0 + ... + all)) {}
    int sum;
};
struct Pair {
    Pair(int, int) {}
};

TEST(ClassHelpers, PassesUpToSixteenArguments) {
    std::vector<int> args(16, 1);
    // The span is made anew in each call, because push_back may move the vector's elements.
    const auto made = [&] { return ClassHelpers::createInstance<Listed>(std::span<const int>(args))->sum; };
    EXPECT_EQ(made(), 16);
    args.push_back(1);
    EXPECT_THROW(made(), base::Error);
    args.clear();
    EXPECT_EQ(made(), 0);
    // Pair needs two arguments and gets none. The number is known only at run time, so this is an
    // exception and not a compile error.
    EXPECT_THROW(ClassHelpers::createInstance<Pair>(std::span<const int>(args)), base::Error);
}

}  // namespace
