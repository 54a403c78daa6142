#pragma once
#include <array>
#include <string>

namespace client::doubleyourwin::models {

// A card is known by its suit alone.
enum class Card { HEART, SPADE, CLUB, DIAMOND };

struct CardTypes {
    static constexpr std::array ALL = {Card::HEART, Card::SPADE, Card::CLUB, Card::DIAMOND};

    static constexpr bool isRed(Card card) { return card == Card::HEART || card == Card::DIAMOND; }

    // As its pictures are named. The server knows it by the first letter.
    static std::string nameOf(Card card) {
        constexpr std::array NAMES = {"heart", "spade", "club", "diamond"};
        return NAMES[static_cast<std::size_t>(card)];
    }
};

}  // namespace client::doubleyourwin::models
