/*
 * Defines the six bets as constants, with the rule that tells which cards each wins on and a
 * lookup by id.
 */
#pragma once
#include "main/doubleyourwin/models/CardTypes.h"

namespace client::doubleyourwin::models {

// What the player may bet on: a suit, or the colour of one.
struct CardPickVO {
    const char* id;
    int multiplier;
    Card card;
    const char* title = "";

    // The multiplier alone marks a colour bet, so a new pick with multiplier 2 would be judged by
    // colour whatever its card.
    constexpr bool isColour() const { return multiplier == 2; }
    constexpr bool winsOn(Card turned) const {
        return isColour() ? CardTypes::isRed(turned) == CardTypes::isRed(card) : turned == card;
    }
};

struct CardPickTypes {
    static constexpr CardPickVO SPADE{"spade", 4, Card::SPADE};
    static constexpr CardPickVO CLUB{"club", 4, Card::CLUB};
    static constexpr CardPickVO DIAMOND{"diamond", 4, Card::DIAMOND};
    static constexpr CardPickVO HEART{"heart", 4, Card::HEART};
    // The card only stands for its colour: RED wins on a diamond as well as on a heart.
    static constexpr CardPickVO RED{"red", 2, Card::HEART, "RED"};
    static constexpr CardPickVO BLACK{"black", 2, Card::SPADE, "BLACK"};
    static constexpr std::array PICKS = {SPADE, CLUB, DIAMOND, HEART, RED, BLACK};

    // Gives null for an unknown id, else a pointer into the static PICKS, which stays valid.
    static constexpr const CardPickVO* getById(std::string_view id) {
        const auto found = std::ranges::find(PICKS, id, &CardPickVO::id);
        return found == PICKS.end() ? nullptr : &*found;
    }
};

}  // namespace client::doubleyourwin::models
