/*
 * Runs the cards that a player fills with stickers for a reward. The QuestCards record holds the
 * cards, and stickers pass between their slots and the Stickers record. Each request of the player
 * himself is answered with the whole quest data, built by tellCards after a refresh, so a client
 * that had it wrong is put right. Spins and gambles go through countAchievements, which marks a
 * card as achieved; only then can its achievement slot be filled. The request that fills the last
 * slot also removes the card and pays the reward.
 */
#include "server/features/QuestCards.h"

#include <iterator>
#include <limits>

#include "server/Economy.h"
#include "server/features/CardDeals.h"
#include "server/features/Features.h"
#include "server/features/Language.h"
#include "server/features/PrizeSystem.h"
#include "server/features/Staff.h"
#include "server/features/Stickers.h"

namespace server::features {

namespace {

using economy::RARITIES;

struct CardName {
    const char* english;
    const char* french;
};
constexpr CardName DAILY_NAMES[] = {
    {"High Tea", "L’heure du thé"},       {"Garden Party", "Garden-party"},    {"Masked Ball", "Bal masqué"},
    {"Moonlit Waltz", "Valse de minuit"}, {"Jewel Hunt", "Chasse aux bijoux"}, {"Velvet Hour", "L’heure du velours"},
    {"Lucky Charm", "Porte-bonheur"},
};

std::string nameOf(Game& game, const Card& card, const Language& language) {
    const Machine* machine = game.catalogue.find(card.machine);
    // A machine that the catalogue does not have leaves the title empty, so a GAME card then has
    // no name.
    const std::string title = machine ? machine->title : std::string();
    switch (card.type) {
        case Card::MAJOR:
            return std::string(language.choose("The Queen's Collection", "La collection de la reine"));
        case Card::ANY_GAME:
            return std::string(language.choose("Wherever You Like", "Où vous voudrez"));
        case Card::TUTORIAL:
            return std::string(language.choose("Your First Card", "Votre première carte"));
        case Card::EXPLORE:
            return std::string(language.choose("Discover ", "Découvrez ")) + title;
        case Card::GAME:
            return title;
        default:
            break;
    }
    // The name follows from the id, so a card keeps it for as long as it exists: of the seven
    // names, id 9 takes place 2, "Masked Ball". Another order or number of names would rename
    // cards that players already hold.
    const CardName& name = DAILY_NAMES[std::size_t(card.id) % std::size(DAILY_NAMES)];
    return std::string(language.choose(name.english, name.french));
}

// What the player is told. After a clock that was ahead, or by one that is behind, his cards would end in years.
std::int64_t toldEnd(const Game& game, int type, std::int64_t end) {
    // Days are counted whole and turned into a time. On day 100 a major card is told to end at the
    // start of day 107 at the latest, any other at the start of day 101; an earlier end passes
    // unchanged.
    return std::min(end, (game.clock.today() + (type == Card::MAJOR ? 7 : 1)) * Clock::DAY);
}

Value describeCard(Game& game, const Card& card, const Language& language) {
    Value required = Value::list();
    Value applied = Value::list();
    // Both lists follow the order of the slots, and applyStickers and removeStickers read their
    // messages by the same places.
    for (const Card::Slot& slot : card.slots) {
        required.push(Value::object({{keyOf(slot.sticker), slot.required}}));
        applied.push(Value::object({{keyOf(slot.sticker), slot.applied}}));
    }
    return Value::object({{"t", int(card.type)},
                          {"name", nameOf(game, card, language)},
                          {"desc", language.choose("Fill the card to win its reward!",
                                                   "Remplissez la carte pour gagner sa récompense !")},
                          {"cr", card.coins},
                          {"gems", card.gems},
                          {"st", card.stickers},
                          {"aTime", Card::NEVER},
                          {"dTime", toldEnd(game, card.type, card.end)},
                          {"sm", card.machine},
                          {"sr", required},
                          {"sa", applied},
                          {"n", card.isNew}});
}

// When the next cards of each type come. A time that has passed would have the client ask again each second.
Value comingCards(const Game& game, const QuestCards& quests) {
    // One entry for each type, with the type as its index.
    std::vector<std::int64_t> times(Card::TYPES, Card::NEVER);
    if (quests.dailyUntil > 0) times[Card::DAILY] = quests.dailyUntil;
    if (quests.majorUntil > 0) times[Card::MAJOR] = quests.majorUntil;
    // finishCard adds at the back, and only the front entry is told. nextReturn counts in days,
    // hence the product.
    if (!quests.finished.empty()) times[quests.finished.front().type] = nextReturn(quests) * Clock::DAY;
    for (int type = 0; type < Card::TYPES; ++type) times[type] = toldEnd(game, type, times[type]);
    return toValue(times);
}

void tellCards(Game& game, Player& player, Value& questData) {
    // The refresh comes first, so that the cards and the coming times below are told from the same
    // state.
    refreshCards(game, player);
    const QuestCards& quests = player.record<QuestCards>();
    Value cards = Value::object();
    // The cards go into an object by id, which promises no order, so this list carries it.
    Value order = Value::list();
    for (const Card& card : quests.cards) {
        cards.set(keyOf(card.id), describeCard(game, card, player.record<Language>()));
        order.push(card.id);
    }
    questData.set("aq", cards);
    questData.set("sortOrder", order);
    questData.set("lcrd", quests.replaced);
    questData.set("tonqbt", comingCards(game, quests));
}

Value answerWithCards(Game& game, Player& player) {
    return Value::object({{"userQuestData", game.questData.of(player)}});
}

Value getQuestData(Game& game, Player& player, const Value&) {
    return answerWithCards(game, player);
}

Value viewCard(Game& game, Player& player, const Value& message) {
    if (Card* card = player.record<QuestCards>().find(message["questId"].whole())) {
        card->isNew = false;
        // Looking at a card before its achievement is reached does not count as seen, or
        // tellAchievements would stop showing its progress.
        card->wasSeen = card->achieved > 0;
    }
    return answerWithCards(game, player);
}

// Too early is a clock that goes ahead, or a second tap: the card stays.
Value replaceCard(Game& game, Player& player, const Value& message) {
    QuestCards& quests = player.record<QuestCards>();
    const Card* card = quests.find(message["questId"].whole());
    const std::int64_t now = game.clock.now();
    // The record keeps one time of replacement for all cards, so a player replaces one a day, not
    // one of each type.
    if (card && card->isLasting() && now + Clock::GRACE > quests.replaced + Clock::DAY) {
        // A copy, since dealing may change the list that the pointer leads into, and the old card
        // is needed until its stickers are back.
        const Card old = *card;
        // The new card is dealt before the old one goes. If none can be dealt, the player keeps
        // the old card with its stickers, and his replacement for the day is not used up.
        if (dealCard(game, player, old.type, Card::NEVER, old.machine) > 0) {
            returnStickers(player, old);
            std::erase_if(quests.cards, [&](const Card& each) { return each.id == old.id; });
            quests.replaced = now;
        }
    }
    return answerWithCards(game, player);
}

// The reward is paid at once; the client adds it as it shows it.
Value payCard(Game& game, Player& player, const Card& card) {
    // Drawn once, and the same list is both given and reported, so the client shows what the
    // player really got.
    const std::vector<int> stickers = drawStickers(game, player, card.stickers);
    giveStickers(game, player, stickers);
    player.coins.add(card.coins);
    player.gems.add(card.gems);
    Value won = Value::object();
    // Each rarity gets its list, even if nothing of it was won.
    for (const economy::Rarity& rarity : RARITIES) won.set(rarity.key, Value::list());
    for (const int id : stickers) {
        Value ofRarity = won[RARITIES[stickerKind(id).rarity].key];
        ofRarity.push(keyOf(id));
    }
    return Value::object({{"t", int(card.type)}, {"cr", card.coins}, {"gems", card.gems}, {"stickersWon", won}});
}

// The id must be that of a card in the list, as the result of the search is used unchecked. The
// day of finishing is noted before the card is erased, because the pointer ends with it.
void finishCard(Game& game, Player& player, int id) {
    QuestCards& quests = player.record<QuestCards>();
    const Card* card = quests.find(id);
    if (card->isLasting()) quests.finished.push_back({card->type, game.clock.today()});
    std::erase_if(quests.cards, [&](const Card& each) { return each.id == id; });
}

// How many of the slot's stickers the player can put there.
int available(Player& player, const Card& card, const Card::Slot& slot) {
    // Ids from FIRST_ACHIEVEMENT on stand for an achievement, which is no sticker in the player's
    // hands: the card itself knows whether one waits, and there is at most one.
    if (slot.sticker >= FIRST_ACHIEVEMENT) return card.hasWaitingAchievement() ? 1 : 0;
    return player.record<Stickers>().count(slot.sticker);
}

void fillSlot(Player& player, const Card& card, Card::Slot& slot, std::int64_t total) {
    // The total is what the slot shall hold afterwards. With 5 required, 2 applied and a total of
    // 9, wanted is 3; a player who has 2 moves 2, and the slot holds 4. A total of 0, or one below
    // what is applied, gives a negative number and takes nothing off.
    const std::int64_t wanted = std::min<std::int64_t>(total, slot.required) - slot.applied;
    const int moved = int(std::min<std::int64_t>(wanted, available(player, card, slot)));
    if (moved <= 0) return;
    if (slot.sticker < FIRST_ACHIEVEMENT) player.record<Stickers>().take(slot.sticker, moved);
    slot.applied += moved;
}

// Each slot tells its new total, or 0 if nothing changes there. What the player lacks is not moved: the reply puts the
// client right.
Value applyStickers(Game& game, Player& player, const Value& message) {
    refreshCards(game, player);
    Card* card = player.record<QuestCards>().find(message["questId"].whole());
    if (!card) return answerWithCards(game, player);
    for (std::size_t place = 0; place < card->slots.size(); ++place) {
        Card::Slot& slot = card->slots[place];
        fillSlot(player, *card, slot, message["stickersApplied"][place][keyOf(slot.sticker)].whole());
    }
    if (!card->isComplete()) return answerWithCards(game, player);
    // finishCard erases the card, so the reward is paid from a copy. The card is gone before the
    // payment, and the reply is built after both, so it shows neither the finished card nor an old
    // number of stickers.
    const Card complete = *card;
    finishCard(game, player, complete.id);
    const Value reward = payCard(game, player, complete);
    Value reply = answerWithCards(game, player);
    reply.set("rewardGiven", reward);
    return reply;
}

// Here each slot tells how many leave it. An achievement stays on the card for which it was earned.
Value removeStickers(Game& game, Player& player, const Value& message) {
    refreshCards(game, player);
    if (Card* card = player.record<QuestCards>().find(message["questId"].whole())) {
        for (std::size_t place = 0; place < card->slots.size(); ++place) {
            Card::Slot& slot = card->slots[place];
            const std::int64_t wanted = message["stickersRemoved"][place][keyOf(slot.sticker)].whole();
            // A slot gives back no more than it holds: with 3 applied, a wish for 5 moves 3. Zero
            // or a negative number is passed over below.
            const int moved = int(std::min<std::int64_t>(wanted, slot.applied));
            if (moved <= 0 || slot.sticker >= FIRST_ACHIEVEMENT) continue;
            slot.applied -= moved;
            player.record<Stickers>().putBack(slot.sticker, moved);
        }
    }
    return answerWithCards(game, player);
}

// A card that is on the present machine, or on any.
void countAchievements(Game& game, Player& player, auto count) {
    if (hasCollections(player)) return;
    QuestCards& quests = player.record<QuestCards>();
    for (Card& card : quests.cards) {
        const int id = card.achievement();
        if (id == 0 || card.achieved > 0 || (card.machine != 0 && card.machine != quests.machine)) continue;
        card.done = count(id, card.done);
        // The time doubles as the mark of success: 0 means not yet, and once it is set the card is
        // no longer counted.
        if (percentDone(id, card.done) == 100) card.achieved = game.clock.now();
    }
}

void playForCards(Game& game, Player& player, const Spin& spin, Value& reply) {
    QuestCards& quests = player.record<QuestCards>();
    // Set before counting, since both calls below compare the cards with this machine.
    quests.machine = spin.machine.id;
    quests.played.insert(spin.machine.id);
    countAchievements(game, player, [&](int id, std::int64_t done) { return doneAfterSpin(id, done, spin.outcome); });
    tellAchievements(player, reply);
}

// Those that he names, or all. The last sticker is left for him to put there: only that completes a card.
Value giveStickersForCards(Game& game, Player& player, const Value& message) {
    requireStaff(player);
    const std::vector<int> named = fromValue<std::vector<int>>(message["questIds"]);
    for (Card& card : player.record<QuestCards>().cards) {
        if (!named.empty() && std::ranges::count(named, card.id) == 0) continue;
        // Only the time is set here; the progress stays where it was.
        if (card.achievement() != 0 && card.achieved == 0) card.achieved = game.clock.now();
        for (Card::Slot& slot : card.slots) {
            const int missing = slot.required - slot.applied;
            if (missing <= 0 || slot.sticker >= FIRST_ACHIEVEMENT) continue;
            player.record<Stickers>().add(slot.sticker, game.clock.now(), missing);
            const bool isFirst = &slot == &card.slots.front();
            // If the first slot requires 4 and has 1, then 3 stickers are added, the total asked
            // for is 3 and 2 move, which leaves one in hand. The other slots are filled up.
            if (message["applyStickersToo"].flag()) fillSlot(player, card, slot, slot.required - int(isFirst));
        }
    }
    return {};
}

}  // namespace

// Looks for the card that is nearest to completion among those lacking a sticker of this rarity,
// and returns its lacking stickers of that rarity. Nearness counts stickers of all rarities: a
// card that misses 2 goes before one that misses 4. Among equals the first in the list stays. The
// result is empty if no card lacks such a sticker.
std::vector<int> stickersLacking(Player& player, int rarity) {
    const Stickers& stickers = player.record<Stickers>();
    std::vector<int> fewest;
    int least = std::numeric_limits<int>::max();
    for (const Card& card : player.record<QuestCards>().cards) {
        std::vector<int> lacking;
        int missing = 0;
        for (const Card::Slot& slot : card.slots) {
            if (slot.sticker >= FIRST_ACHIEVEMENT) continue;
            // Each card is judged as if all stickers in hand were free for it. Having more than
            // needed gives a negative number, which must not make up for another slot, so it
            // counts as 0.
            const int needed = slot.required - slot.applied - stickers.count(slot.sticker);
            missing += std::max(0, needed);
            if (needed > 0 && stickerKind(slot.sticker).rarity == rarity) lacking.push_back(slot.sticker);
        }
        if (lacking.empty() || missing >= least) continue;
        least = missing;
        fewest = lacking;
    }
    return fewest;
}

// Counts for the machine that was last opened or spun, and leaves it to the caller to tell the
// client.
void countGamble(Game& game, Player& player, bool isWon) {
    countAchievements(game, player, [&](int id, std::int64_t done) { return doneAfterGamble(id, done, isWon); });
}

// One that is complete shows until the player has looked at its card.
void tellAchievements(Player& player, Value& reply) {
    const QuestCards& quests = player.record<QuestCards>();
    Value achievements = Value::object();
    for (const Card& card : quests.cards) {
        const int id = card.achievement();
        const bool isHere = card.machine == 0 || card.machine == quests.machine;
        // The achievement's slot has to be the last one on its card. Once it is filled there is
        // nothing left to announce.
        if (id == 0 || !isHere || card.wasSeen || card.slots.back().applied > 0) continue;
        // giveStickersForCards can mark a card as achieved with its progress below the goal, so
        // the mark decides on 100 before the progress is asked.
        const std::string label = keyOf(card.achieved > 0 ? 100 : percentDone(id, card.done)) + "%";
        const Value state = Value::object({{"str", label}, {"c", card.achieved > 0}, {"at", card.achieved}});
        achievements.set(keyOf(card.id), Value::object({{keyOf(id), state}}));
    }
    reply.set("questAchievements", achievements);
}

void addQuestCards(Game& game) {
    game.messages.add("getQuestData", getQuestData);
    game.messages.add("viewQuest", viewCard);
    game.messages.add("replaceQuest", replaceCard);
    game.messages.add("applyStickersToQuest", applyStickers);
    game.messages.add("removeStickersFromQuest", removeStickers);
    game.messages.add("giveUserStickersRequiredForActiveQuests", giveStickersForCards);
    game.atLogIn.add(refreshCards);
    game.questData.add(tellCards);
    game.afterSpin.add(playForCards);
    // Opening a machine makes it the present one before the first spin, so its achievements show
    // at once; unlike a spin, it does not enter the machine among those played.
    game.atMachineOpening.add([](Game&, Player& player, const Machine& machine, Value& reply) {
        player.record<QuestCards>().machine = machine.id;
        tellAchievements(player, reply);
    });
}

}  // namespace server::features
