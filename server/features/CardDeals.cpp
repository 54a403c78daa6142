/*
 * Keeps a player's list of quest cards up to date. A refresh first removes the cards that are
 * over, then deals daily and weekly ones, then brings back finished ones, and at the very first
 * deal adds the lasting set. The QuestCards record is shared by these steps: its count of dealt
 * cards gives out the ids and also tells whether anything was dealt yet. The order matters, as a
 * removed card no longer keeps its machine from being drawn.
 */
#include "server/features/CardDeals.h"

#include <iterator>

#include "server/Economy.h"
#include "server/features/Lobby.h"
#include "server/features/Stickers.h"
#include "server/features/Tutorial.h"

namespace server::features {

namespace {

using economy::CardPlan;

constexpr std::int64_t MONDAY = 4;  // the first one since 1970

// Types without a plan of their own, such as EXPLORE and ANY_GAME, use that of a game card.
const CardPlan& planOf(Card::Type type) {
    if (type == Card::DAILY) return economy::DAILY_CARD;
    return type == Card::MAJOR ? economy::MAJOR_CARD : economy::GAME_CARD;
}

// A machine that the player can open, and that no other of his cards names if there are enough.
const Machine* drawMachine(Game& game, Player& player) {
    std::vector<const Machine*> open;
    std::vector<const Machine*> unnamed;
    const std::vector<Card>& cards = player.record<QuestCards>().cards;
    for (const auto& [id, machine] : game.catalogue.all()) {
        if (!isPlayable(game, player, machine)) continue;
        open.push_back(&machine);
        if (std::ranges::count(cards, id, &Card::machine) == 0) unnamed.push_back(&machine);
    }
    if (open.empty()) return nullptr;
    return game.chance.among(unnamed.empty() ? open : unnamed);
}

// The next one of the lobby that he has not played and no card names, be it locked.
const Machine* machineToExplore(Game& game, Player& player, int after) {
    const QuestCards& quests = player.record<QuestCards>();
    const Machine* passed = game.catalogue.find(after);
    const Machine* next = nullptr;
    for (const auto& [id, machine] : game.catalogue.all()) {
        const bool isKnown = quests.played.contains(id) || std::ranges::count(quests.cards, id, &Card::machine) > 0;
        if (isKnown || !isReleased(game, machine) || (passed && machine.place <= passed->place)) continue;
        if (!next || machine.place < next->place) next = &machine;
    }
    // If nothing lies behind the last machine, the search starts again from the front, this time
    // without a lower bound.
    return next || !passed ? next : machineToExplore(game, player, 0);
}

void addSlots(Game& game, const CardPlan& plan, Card& card) {
    for (int rarity = 0; rarity < int(std::size(economy::RARITIES)); ++rarity) {
        std::vector<int> kinds;
        for (int id = 1; id <= LIBRARY_SIZE; ++id) {
            if (stickerKind(id).rarity == rarity) kinds.push_back(id);
        }
        game.chance.shuffle(kinds);
        // Taking from the front of a shuffled list gives different kinds. The plan must not ask
        // for more kinds of a rarity than the library has.
        for (int kind = 0; kind < plan.kinds[rarity]; ++kind) card.slots.push_back({kinds[kind], plan.copies[rarity]});
    }
}

int placeOf(const Card& card) {
    return card.type == Card::TUTORIAL ? -1 : card.type;
}

// Each morning the list is put in order: what ends first stands first, but for the tutorial's card.
void dealTimedCards(Game& game, Player& player) {
    QuestCards& quests = player.record<QuestCards>();
    const std::int64_t today = game.clock.today();
    const int before = quests.dealt;
    if (quests.dailyUntil < game.clock.now()) {
        quests.dailyUntil = (today + 1) * Clock::DAY;
        for (int card = 0; card < economy::DAILY_CARDS; ++card) dealCard(game, player, Card::DAILY, quests.dailyUntil);
    }
    if (quests.majorUntil < game.clock.now()) {
        // Ends at the start of next Monday. On day 4, a Monday, 4 + 7 - 0 gives 11; on day 10, the
        // Sunday after, 10 + 7 - 6 gives 11 as well.
        quests.majorUntil = (today + 7 - (today - MONDAY) % 7) * Clock::DAY;
        dealCard(game, player, Card::MAJOR, quests.majorUntil);
    }
    // The sort is stable, so cards of one type stay in the order in which they were dealt.
    if (quests.dealt != before) std::ranges::stable_sort(quests.cards, {}, placeOf);
}

void returnFinishedCards(Game& game, Player& player) {
    QuestCards& quests = player.record<QuestCards>();
    while (!quests.finished.empty() && nextReturn(quests) <= game.clock.today()) {
        // Must be set before the next round, as it moves the following card on by a day. After a
        // long absence several cards may come back at once.
        quests.lastReturn = nextReturn(quests);
        dealCard(game, player, quests.finished.front().type);
        quests.finished.erase(quests.finished.begin());
    }
}

}  // namespace

int dealCard(Game& game, Player& player, Card::Type type, std::int64_t end, int explored) {
    QuestCards& quests = player.record<QuestCards>();
    const Machine* machine = nullptr;
    // With nothing left to explore it becomes a game card, and the next line draws a machine for
    // that. ANY_GAME goes without a machine and stores 0.
    if (type == Card::EXPLORE && !(machine = machineToExplore(game, player, explored))) type = Card::GAME;
    if (!machine && type != Card::ANY_GAME && !(machine = drawMachine(game, player))) return 0;
    const CardPlan& plan = planOf(type);
    Card card{.id = ++quests.dealt,
              .type = type,
              .machine = machine ? machine->id : 0,
              .end = end,
              .coins = plan.coins * economy::scaleAt(player.level),
              .gems = plan.gems,
              .stickers = plan.stickers};
    if (card.id == 1 && !isLearning(game, player)) {
        for (const int sticker : economy::FIRST_BOX_STICKERS) card.slots.push_back({sticker, 1});
    } else {
        addSlots(game, plan, card);
    }
    if (plan.hasAchievement) card.slots.push_back({drawAchievement(game.chance, machine), 1});
    quests.cards.push_back(card);
    return card.id;
}

// One card a day: two finished on day 10 return on days 11 and 12. The list of finished cards must
// not be empty.
std::int64_t nextReturn(const QuestCards& quests) {
    return std::max(quests.finished.front().day, quests.lastReturn) + 1;
}

void refreshCards(Game& game, Player& player) {
    if (!game.surprises.contains(Surprise::CARDS)) return;
    QuestCards& quests = player.record<QuestCards>();
    // Read before dealing, which raises the count.
    const bool isFirstDeal = quests.dealt == 0;
    std::erase_if(quests.cards, [&](const Card& card) {
        // Daily cards are dealt to end at dailyUntil, so one that ends later is not of the present
        // deal.
        const bool isOfWrongDay = card.type == Card::DAILY && card.end > quests.dailyUntil;
        const bool isOver = card.end != Card::NEVER && (card.end < game.clock.now() || isOfWrongDay);
        if (isOver) returnStickers(player, card);
        return isOver;
    });
    // Leaves the count at 0 when there are no machines, so the first deal is still to come.
    if (game.catalogue.all().empty()) return;
    dealTimedCards(game, player);
    returnFinishedCards(game, player);
    if (!isFirstDeal) return;
    for (int card = 0; card < economy::GAME_CARDS; ++card) dealCard(game, player, Card::GAME);
    dealCard(game, player, Card::ANY_GAME);
    dealCard(game, player, Card::EXPLORE);
}

// Achievements are not taken from the library, so they are left out. The counts on the card stay,
// so the caller must drop it, or the stickers would be given back twice.
void returnStickers(Player& player, const Card& card) {
    for (const Card::Slot& slot : card.slots) {
        if (slot.applied > 0 && slot.sticker < FIRST_ACHIEVEMENT) {
            player.record<Stickers>().putBack(slot.sticker, slot.applied);
        }
    }
}

}  // namespace server::features
