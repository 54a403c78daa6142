#include "zel/helper/ObjectHelper.h"

#include <gtest/gtest.h>

#include "base/Json.h"
#include "zel/helper/ArrayHelper.h"
#include "zel/helper/DictionaryHelper.h"

namespace {

using namespace zel::helper;
using base::Value;

TEST(ObjectHelper, ReadsAndJoinsObjects) {
    Value target = Value::object({{"a", 1}, {"b", 2}});
    ObjectHelper::appendObject(target, Value::object({{"b", 3}, {"c", nullptr}}));
    ObjectHelper::appendObject(target, nullptr);
    EXPECT_EQ(base::json::write(target), R"({"a":1,"b":3,"c":null})");

    EXPECT_TRUE(ObjectHelper::getValueWithDefault(target, "c", 5).isNull());
    EXPECT_EQ(ObjectHelper::getValueWithDefault(target, "d", 5), Value(5));
    EXPECT_TRUE(ObjectHelper::getValue(Value(), "a").isNull());

    EXPECT_TRUE(ObjectHelper::isEmpty(Value::object()));
    EXPECT_FALSE(ObjectHelper::isEmpty(target));
    EXPECT_TRUE(ObjectHelper::doKeysMatch(target, Value::object({{"c", 0}, {"b", 0}, {"a", 0}})));
    EXPECT_FALSE(ObjectHelper::doKeysMatch(target, Value::object({{"a", 0}})));
    EXPECT_FALSE(ObjectHelper::doKeysMatch(Value::object({{"a", 0}}), target));

    const Value list = Value::list({Value::object({{"id", 4}}), Value::object({{"id", "5"}, {"name", "five"}})});
    EXPECT_EQ(ObjectHelper::arrayLookup(list, "id", 5)["name"], Value("five"));
    EXPECT_TRUE(ObjectHelper::arrayLookup(list, "id", 6).isNothing());
}

TEST(ObjectHelper, WritesATree) {
    const Value object = Value::object({{"a", 1}, {"inner", Value::object({{"b", "x"}})}, {"c", nullptr}});
    EXPECT_EQ(ObjectHelper::makeTree(object, "\t"), "\ta:1\n\t\tb:x\n\n\tc:null\n");
    EXPECT_EQ(ObjectHelper::makeTree("text"), "text");

    Value ring = Value::object();
    ring.set("self", ring);
    ring.set("again", ring);
    EXPECT_EQ(ObjectHelper::makeTree(ring), "\n\n");
    ring.remove("self");
    ring.remove("again");
}

TEST(ObjectHelper, SplitsConfigurationLines) {
    const Value config = ObjectHelper::splitConfig("a=b=c\r\nx\r\n\r\n=skipped\n spaced = v \na=d");
    EXPECT_EQ(base::json::write(config), R"({"a":"d","x":"x"," spaced ":" v "})");
    EXPECT_EQ(ObjectHelper::splitConfig("a=b=c")["a"], Value("b=c"));
}

TEST(ArrayHelper, ShufflesAndPicks) {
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

}  // namespace
