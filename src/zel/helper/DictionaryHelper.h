#pragma once

namespace zel::helper {

// What the standard maps lack: a look-up with a default.
class DictionaryHelper {
public:
    template <class Map>
    static typename Map::mapped_type getWithDefault(const Map& dictionary, const typename Map::key_type& prop,
                                                    typename Map::mapped_type defaultValue) {
        const auto found = dictionary.find(prop);
        return found == dictionary.end() ? defaultValue : found->second;
    }
};

}  // namespace zel::helper
