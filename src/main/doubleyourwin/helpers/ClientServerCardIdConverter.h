#pragma once
#include "Vocabulary.h"
#include "main/doubleyourwin/models/CardTypes.h"

namespace client::doubleyourwin::helpers {

// Cards as the server writes them: "c", "d", "h" and "s".
struct ClientServerCardIdConverter {
    static std::string getServerId(models::Card card) { return models::CardTypes::nameOf(card).substr(0, 1); }

    // What names no card is left out.
    static std::vector<models::Card> convertAllServerIdsToClientIds(const Value& serverIds) {
        std::vector<models::Card> cards;
        for (const Value& id : serverIds.items()) {
            const auto card = std::ranges::find(models::CardTypes::ALL, id.text(), getServerId);
            if (card != models::CardTypes::ALL.end()) cards.push_back(*card);
        }
        return cards;
    }
};

}  // namespace client::doubleyourwin::helpers
