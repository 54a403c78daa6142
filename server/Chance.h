#pragma once
#include <cstddef>
#include <cstdint>
#include <iterator>
#include <random>
#include <utility>

namespace server {

// The server's generator of chance; `base::random` belongs to the client's thread. One seed gives the same draws with
// every standard library, which its distributions would not.
class Chance {
public:
    Chance() {
        std::random_device system;
        std::seed_seq seed{system(), system(), system(), system(), system(), system(), system(), system()};
        _bits.seed(seed);
    }
    explicit Chance(std::uint64_t seed) : _bits(seed) {}

    // From 0 up to, but never, `count`, each as likely as the other.
    int below(std::size_t count) {
        const auto range = std::uint32_t(count);
        for (;;) {
            const std::uint64_t scaled = (_bits() >> 32) * range;
            const auto rest = std::uint32_t(scaled);
            if (rest >= range || rest >= -range % range) return int(scaled >> 32);
        }
    }

    const auto& among(const auto& items) { return items[below(std::size(items))]; }

    // One of the items, each as often as its member `weight` says.
    const auto& weighted(const auto& items) {
        int total = 0;
        for (const auto& item : items) total += item.weight;
        auto item = std::begin(items);
        for (int left = below(total); left >= item->weight; ++item) left -= item->weight;
        return *item;
    }

    void shuffle(auto& items) {
        for (std::size_t left = std::size(items); left > 1; --left) std::swap(items[left - 1], items[below(left)]);
    }

private:
    std::mt19937_64 _bits;
};

}  // namespace server
