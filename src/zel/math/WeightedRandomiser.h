#pragma once
#include <cstddef>
#include <cstdint>
#include <span>

#include "zel/math/IRandomNumberGenerator.h"

namespace zel::math {

// Picks one of some items, each as likely as its weight says.
class WeightedRandomiser {
public:
    explicit WeightedRandomiser(IRandomNumberGenerator& generator) : _generator(generator) {}

    // An item without a weight is picked only when nothing weighs anything. No items are an error.
    template <class List>
    typename List::value_type pick(const List& items, std::span<const std::int32_t> weights) const {
        return items[pickIndex(items.size(), weights)];
    }

private:
    std::size_t pickIndex(std::size_t count, std::span<const std::int32_t> weights) const;

    IRandomNumberGenerator& _generator;
};

}  // namespace zel::math
