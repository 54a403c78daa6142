#include "zel/helper/ObjectHelper.h"

#include <algorithm>

#include "Log.h"
#include "base/Number.h"
#include "base/Text.h"

namespace zel::helper {

using base::Value;

namespace {

// An object may hold itself.
constexpr std::size_t DEEPEST = 200;

bool hasKeysOf(const Value& other, const Value& object) {
    return std::ranges::all_of(other.members(), [&](const auto& member) { return object.has(member.first); });
}

}  // namespace

void ObjectHelper::appendObject(Value& target, const Value& source) {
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
    if (!object.isObject() && !object.isList()) return object.toText();
    std::string tree;
    if (indent.size() > DEEPEST) return tree;
    const auto write = [&](std::string_view key, const Value& value) {
        if (value.isObject() || value.isList()) {
            tree += makeTree(value, indent + "\t") + "\n";
        } else {
            tree.append(indent).append(key).append(":").append(value.toText()).append("\n");
        }
    };
    for (const auto& [key, value] : object.members()) write(key, value);
    for (std::size_t i = 0; i < object.items().size(); ++i) {
        write(base::number::toText(static_cast<std::int64_t>(i)), object[i]);
    }
    return tree;
}

Value ObjectHelper::splitConfig(std::string_view configString) {
    Log::debug(typeid(ObjectHelper), "splitConfig");
    Value config = Value::object();
    for (std::string& line : base::text::split(configString, "\n")) {
        if (const auto end = line.find('\r'); end != std::string::npos) line.erase(end, 1);
        const auto equals = line.find('=');
        const std::string key = line.substr(0, equals);
        if (key.empty()) continue;
        Log::debug(typeid(ObjectHelper), "key " + key);
        config.set(key, equals == std::string::npos ? line : line.substr(equals + 1));
    }
    return config;
}

}  // namespace zel::helper
