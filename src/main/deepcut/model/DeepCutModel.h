#pragma once
#include "Vocabulary.h"

namespace client::deepcut::model {

// Whether the player may choose between the cards and the collections of old, and how soon again.
struct DeepCutModel {
    bool offersToggle() const { return userBefore3Point4 && allowPrizeSystemToggle; }

    bool userBefore3Point4 = false;  // his account is older than the cards
    double minSecsBetweenPrizeSystemChange = 0;
    bool allowPrizeSystemToggle = false;
};

}  // namespace client::deepcut::model

using client::deepcut::model::DeepCutModel;
