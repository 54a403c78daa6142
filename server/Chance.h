#pragma once
#include <array>
#include <cstddef>
#include <cstdint>
#include <functional>
#include <iterator>
#include <random>
#include <utility>

namespace server {

// A generator of chance; `base::random` belongs to the client's thread. One seed gives the same draws with every
// standard library, which its distributions would not.
class Chance {
public:
    using Bits = std::array<std::uint64_t, 256>;
    using Source = std::function<void(Bits&)>;  // fills them anew

    explicit Chance(Source source) : _source(std::move(source)) {}
    // Fast, for who plays millions of spins. Never for players: some hundred draws tell all that follow.
    explicit Chance(std::uint64_t seed)
        : Chance([engine = std::mt19937_64(seed)](Bits& bits) mutable {
              for (std::uint64_t& some : bits) some = engine();
          }) {}
    Chance(Chance&&) = default;
    Chance& operator=(Chance&&) = default;

    // From 0 up to, but never, `count`, each as likely as the other.
    int below(std::size_t count) {
        const auto range = std::uint32_t(count);
        for (;;) {
            const std::uint64_t scaled = (next() >> 32) * range;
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
    std::uint64_t next() {
        if (_used == _bits.size()) {
            _source(_bits);
            _used = 0;
        }
        return _bits[_used++];
    }

    Source _source;
    Bits _bits;
    std::size_t _used = std::tuple_size_v<Bits>;
};

}  // namespace server
