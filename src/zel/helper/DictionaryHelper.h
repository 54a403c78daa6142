/*
 * Reads maps with a fallback, lists their keys as text, counts them and copies an object's members
 * into a map.
 */
#pragma once
#include <cstddef>
#include <map>
#include <string>
#include <vector>

#include "base/Value.h"

namespace zel::helper {

// What the standard maps lack.
class DictionaryHelper {
public:
    template <class Map>
    static typename Map::mapped_type getWithDefault(const Map& dictionary, const typename Map::key_type& prop,
                                                    typename Map::mapped_type defaultValue) {
        // find() leaves the map as it is, where operator[] would insert the missing key and not
        // compile on a const map.
        const auto found = dictionary.find(prop);
        return found == dictionary.end() ? defaultValue : found->second;
    }

    template <class Map>
    static std::vector<std::string> getKeyList(const Map& dictionary) {
        std::vector<std::string> keys;
        // Keys go through base::Value, so they needn't be strings. They keep the map's order.
        for (const auto& entry : dictionary) keys.push_back(base::Value(entry.first).toText());
        return keys;
    }
    template <class Map>
    static std::size_t getCount(const Map& dictionary) {
        return dictionary.size();
    }
    static std::map<std::string, base::Value> fromObject(const base::Value& obj) {
        return {obj.members().begin(), obj.members().end()};
    }
};

}  // namespace zel::helper
