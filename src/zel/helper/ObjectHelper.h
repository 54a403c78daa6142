#pragma once
#include <string>
#include <string_view>

#include "base/Value.h"

namespace zel::helper {

// Works on the objects that base::Value holds. Whatever is no object reads as an empty one.
class ObjectHelper {
public:
    // Copies every member of `source` onto `target`, over those that it has.
    static void appendObject(base::Value& target, const base::Value& source);

    // A member, also when it holds null. The default stands only for one that isn't there.
    static base::Value getValueWithDefault(const base::Value& obj, std::string_view property, base::Value defaultValue);
    static base::Value getValue(const base::Value& obj, std::string_view property) {
        return getValueWithDefault(obj, property, nullptr);
    }

    static bool isEmpty(const base::Value& obj) { return obj.size() == 0; }
    static bool doKeysMatch(const base::Value& a, const base::Value& b);

    // The first element whose member `keyName` loosely equals `keyValue`; nothing if there is none.
    static base::Value arrayLookup(const base::Value& list, std::string_view keyName, const base::Value& keyValue);

    // For the log: a line a member; the members of an object inside stand deeper, without its own name.
    static std::string makeTree(const base::Value& object, const std::string& indent = {});

    // Reads lines of key=value. A line without "=" has itself as its value; a later line replaces an earlier one.
    static base::Value splitConfig(std::string_view configString);
};

}  // namespace zel::helper
