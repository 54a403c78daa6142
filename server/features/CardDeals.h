#pragma once
#include <cstdint>

#include "server/features/QuestCards.h"

namespace server::features {

// Takes away the cards whose time is over, and deals those that are due.
void refreshCards(Game& game, Player& player);

// Behind the others. Gives its id, or 0 if there is no machine for it. `explored` is the machine that an exploration
// card has named last.
int dealCard(Game& game, Player& player, Card::Type type, std::int64_t end = Card::NEVER, int explored = 0);

// What a card gives back when it goes without having been completed.
void returnStickers(Player& player, const Card& card);

std::int64_t nextReturn(const QuestCards& quests);  // the day on which the oldest finished card comes back

}  // namespace server::features
