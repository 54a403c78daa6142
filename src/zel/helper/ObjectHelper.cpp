/*
 * Merges, compares, searches and prints the objects in base::Value, and reads key=value lines into
 * one. makeTree() starts treeOf(), which calls itself for nested objects and lists and passes its
 * Nesting along.
 */
#include "zel/helper/ObjectHelper.h"

#include <algorithm>

#include "Log.h"
#include "base/Nesting.h"
#include "base/Number.h"
#include "base/Text.h"

namespace zel::helper {

using base::Nesting;
using base::Value;

namespace {

// Looks at names only, not at values. An `other` without members passes, so doKeysMatch() has to
// ask in both directions.
bool hasKeysOf(const Value& other, const Value& object) {
    return std::ranges::all_of(other.members(), [&](const auto& member) { return object.has(member.first); });
}

std::string treeOf(const Value& value, const std::string& indent, const Nesting* outer) {
    if (!value.isObject() && !value.isList()) return value.toText();
    std::string tree;
    // Links this level to the ones around it through `outer`. It lives on this call's stack, which
    // outlasts the deeper calls that point to it.
    const Nesting here(value, outer);
    if (here.isEnd()) return tree;
    const auto write = [&](std::string_view key, const Value& member) {
        if (member.isObject() || member.isList()) {
            // The inner tree ends its own lines, so a blank line follows it: a=x and b={c=y} give
            // "a:x", an indented "c:y" and an empty line.
            tree += treeOf(member, indent + "\t", &here) + "\n";
        } else {
            tree.append(indent).append(key).append(":").append(member.toText()).append("\n");
        }
    };
    for (const auto& [key, member] : value.members()) write(key, member);
    for (std::size_t i = 0; i < value.items().size(); ++i) {
        // Elements of a list get their index as the key.
        write(base::number::toText(static_cast<std::int64_t>(i)), value[i]);
    }
    return tree;
}

}  // namespace

void ObjectHelper::appendObject(Value& target, const Value& source) {
    // Also keeps an object from being changed while its own members are walked.
    if (target == source) return;
    for (const auto& [key, value] : source.members()) target.set(key, value);
}

Value ObjectHelper::getValueWithDefault(const Value& obj, std::string_view property, Value defaultValue) {
    return obj.has(property) ? obj[property] : defaultValue;
}

bool ObjectHelper::doKeysMatch(const Value& a, const Value& b) {
    return hasKeysOf(a, b) && hasKeysOf(b, a);
}

Value ObjectHelper::arrayLookup(const Value& list, std::string_view keyName, const Value& keyValue) {
    for (const Value& item : list.items()) {
        if (item[keyName].looselyEquals(keyValue)) return item;
    }
    return {};
}

std::string ObjectHelper::makeTree(const Value& object, const std::string& indent) {
    return treeOf(object, indent, nullptr);
}

Value ObjectHelper::splitConfig(std::string_view configString) {
    Log::debug(typeid(ObjectHelper), "splitConfig");
    Value config = Value::object();
    for (std::string& line : base::text::split(configString, "\n")) {
        // Comes before the search for "=", so that the position found fits the shortened line.
        if (const auto end = line.find('\r'); end != std::string::npos) line.erase(end, 1);
        const auto equals = line.find('=');
        // The first "=" divides: "a=b=c" gives key "a" and value "b=c". Nothing is trimmed, and
        // lines with an empty key are skipped.
        const std::string key = line.substr(0, equals);
        if (key.empty()) continue;
        Log::debug(typeid(ObjectHelper), "key " + key);
        config.set(key, equals == std::string::npos ? line : line.substr(equals + 1));
    }
    return config;
}

}  // namespace zel::helper
