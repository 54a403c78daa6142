#pragma once
#include <string>
#include <string_view>

namespace rigwork {

// A type as the injector and the maps know it: by the address of its key, whether the type is complete or not.
class Key {
public:
    explicit constexpr Key(std::string_view signature) : _signature(signature) {}
    Key(const Key&) = delete;
    Key& operator=(const Key&) = delete;

    std::string name() const;       // "shop::ShopModel"
    std::string shortName() const;  // "ShopModel"

private:
    std::string_view _signature;
};

template <class T>
const Key& keyOf() {
    static constexpr Key key(__PRETTY_FUNCTION__);
    return key;
}

}  // namespace rigwork
