#pragma once
#include "Vocabulary.h"
#include "base/Random.h"
#include "main/doubleyourwin/models/CardPickTypes.h"

namespace client::doubleyourwin::helpers {

// The server rolls only a number for each pick: this says whether it wins, and finds a card that agrees.
struct CardTurner {
    static bool wins(const models::CardPickVO& pick, double result) { return result >= 1 - 1.0 / pick.multiplier; }

    static models::Card turn(const models::CardPickVO& pick, bool won) {
        std::vector<models::Card> fitting;
        for (const models::Card card : models::CardTypes::ALL) {
            if (pick.winsOn(card) == won) fitting.push_back(card);
        }
        return base::randomOf(fitting);
    }
};

}  // namespace client::doubleyourwin::helpers
