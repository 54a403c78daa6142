/*
 * Keeps the library of stickers and decides how players come by them. After a spin dropSticker may
 * draw one, put it in the player's record and name it in the reply; other features can draw and
 * give by the same functions. drawStickers only chooses and giveStickers stores, so a draw has no
 * effect on the inventory until both have run. tellLibrary describes what exists, tellInventory
 * what the player holds.
 */
#include "server/features/Stickers.h"

#include <algorithm>
#include <iterator>

#include "server/Economy.h"
#include "server/features/Achievements.h"
#include "server/features/Features.h"
#include "server/features/Language.h"
#include "server/features/PrizeSystem.h"
#include "server/features/QuestCards.h"
#include "server/features/Staff.h"
#include "server/features/Tutorial.h"

namespace server::features {

namespace {

using economy::RARITIES;

// The place decides the id, and players' records hold ids, so moving or inserting an entry would
// turn stickers already held into others. Now 1 to 24 have rarity 0, 25 to 36 rarity 1, and 37 to
// 42 rarity 2.
constexpr StickerKind LIBRARY[] = {
    {0, "Horseshoe", "Fer à cheval"},
    {0, "Lucky Clover", "Trèfle porte-bonheur"},
    {0, "Cherries", "Cerises"},
    {0, "Pair of Dice", "Paire de dés"},
    {0, "Lemon", "Citron"},
    {0, "Silver Bell", "Clochette d’argent"},
    {0, "Top Hat", "Haut-de-forme"},
    {0, "Lace Fan", "Éventail de dentelle"},
    {0, "Lipstick", "Rouge à lèvres"},
    {0, "Perfume", "Parfum"},
    {0, "Red Rose", "Rose rouge"},
    {0, "Candlestick", "Chandelier de table"},
    {0, "Teacup", "Tasse de thé"},
    {0, "Cupcake", "Petit gâteau"},
    {0, "Macaron", "Macaron"},
    {0, "Pearl", "Perle"},
    {0, "Velvet Glove", "Gant de velours"},
    {0, "Feather", "Plume"},
    {0, "Champagne", "Champagne"},
    {0, "Old Key", "Vieille clé"},
    {0, "Silk Ribbon", "Ruban de soie"},
    {0, "Love Letter", "Lettre d’amour"},
    {0, "Strawberry", "Fraise"},
    {0, "Ace of Hearts", "As de cœur"},
    {1, "Golden Slipper", "Soulier d’or"},
    {1, "Pocket Watch", "Montre à gousset"},
    {1, "Hand Mirror", "Miroir à main"},
    {1, "Opera Glasses", "Jumelles de théâtre"},
    {1, "Music Box", "Boîte à musique"},
    {1, "Carnival Mask", "Masque de carnaval"},
    {1, "Black Cat", "Chat noir"},
    {1, "Swan", "Cygne"},
    {1, "Peacock", "Paon"},
    {1, "Golden Harp", "Harpe d’or"},
    {1, "Ruby Ring", "Bague de rubis"},
    {1, "Carriage", "Carrosse"},
    {2, "Queen's Crown", "Couronne de la reine"},
    {2, "Velvet Throne", "Trône de velours"},
    {2, "Great Diamond", "Grand diamant"},
    {2, "Phoenix", "Phénix"},
    {2, "Unicorn", "Licorne"},
    {2, "Royal Palace", "Palais royal"},
};
// The loops and stickerKind trust LIBRARY_SIZE; if the table were shorter, they would read past
// its end.
static_assert(std::size(LIBRARY) == LIBRARY_SIZE);

void tellLibrary(Game&, Player& player, Value& initData) {
    const Language& language = player.record<Language>();
    Value library = Value::list();
    for (int id = 1; id <= LIBRARY_SIZE; ++id) {
        const StickerKind& kind = stickerKind(id);
        library.push(Value::object({{"id", keyOf(id)},
                                    {"name", language.choose(kind.english, kind.french)},
                                    {"type", RARITIES[kind.rarity].key},
                                    {"value", RARITIES[kind.rarity].price}}));
    }
    listAchievements(language, library);
    initData.set("stickers", library);
}

// An achievement waits here too, until it is put on the card for which it was earned.
void tellInventory(Game&, Player& player, Value& questData) {
    Value inventory = Value::object();
    for (const auto& [id, held] : player.record<Stickers>().held) {
        inventory.set(keyOf(id), Value::object({{"n", held.count}, {"lid", held.obtained}}));
    }
    for (const Card& card : player.record<QuestCards>().cards) {
        if (!card.hasWaitingAchievement()) continue;
        const std::string id = keyOf(card.achievement());
        Value entry = inventory[id];
        if (entry.isMissing()) entry = Value::object({{"n", 0}, {"vq", Value::list()}});
        Value cards = entry["vq"];
        cards.push(card.id);
        // For an achievement the count is the number of cards it waits for: two cards give an `n`
        // of 2, with both card ids in `vq`. The time is that of the latest.
        entry.set("n", cards.size());
        entry.set("lid", std::max<std::int64_t>(entry["lid"].whole(), card.achieved));
        inventory.set(id, entry);
    }
    questData.set("si", inventory);
}

void dropSticker(Game& game, Player& player, const Spin& spin, Value& reply) {
    // The draw of chance stands last, so it is made only when all other conditions hold; it then
    // succeeds once in SPINS_TO_STICKER on average.
    const bool isLucky = game.surprises.contains(Surprise::STICKERS) && !spin.outcome.isFree &&
                         !isLearning(game, player) && !hasCollections(player) &&
                         game.chance.below(economy::SPINS_TO_STICKER) == 0;
    // A sticker that was asked for skips the conditions of luck, but it too needs a free place on
    // the last reel.
    if ((!isLucky && !spin.wantsSticker) || !hasRoomForSticker(spin.machine.tables, spin.outcome)) return;
    const std::vector<int> won = drawStickers(game, player, 1);
    giveStickers(game, player, won);
    Value result = reply["spinRes"];
    result.set("stickers", toValue(won));
}

Value clearInventory(Game&, Player& player, const Value&) {
    requireStaff(player);
    // Empties only what is held; stickers already on cards are kept in another record.
    player.record<Stickers>().held.clear();
    return {};
}

}  // namespace

const StickerKind& stickerKind(int id) {
    // Takes ids from 1 to LIBRARY_SIZE and does not check them, so an achievement's id must not
    // come here.
    return LIBRARY[id - 1];
}

int drawSticker(Game& game, Player& player, int rarity) {
    const std::vector<int> lacking = stickersLacking(player, rarity);
    std::vector<int> others;
    for (int id = 1; id <= LIBRARY_SIZE; ++id) {
        if (stickerKind(id).rarity == rarity && std::ranges::count(lacking, id) == 0) others.push_back(id);
    }
    // If 2 of the 6 epics are lacking, half of the draws come from those 2 and half from the other
    // 4. If none is lacking, no coin is tossed, and `others` holds the whole rarity.
    return game.chance.among(!lacking.empty() && game.chance.below(2) == 0 ? lacking : others);
}

std::vector<int> drawStickers(Game& game, Player& player, int count, int rares, int epics) {
    std::vector<int> drawn;
    while (std::ssize(drawn) < count) {
        const int place = int(drawn.size());
        // The promised epics come first, then the rares, and the rest is left to chance. With a
        // count of 5, 2 rares and 1 epic, place 0 is epic, 1 and 2 are rare, 3 and 4 are weighted.
        // The subtraction turns the chosen element of RARITIES into its index.
        const int rarity = place < epics           ? 2
                           : place < epics + rares ? 1
                                                   : int(&game.chance.weighted(RARITIES) - std::begin(RARITIES));
        // Nothing is given yet, so one call can draw the same sticker twice.
        drawn.push_back(drawSticker(game, player, rarity));
    }
    return drawn;
}

void giveStickers(Game& game, Player& player, const std::vector<int>& stickers) {
    for (const int id : stickers) player.record<Stickers>().add(id, game.clock.now());
}

bool hasRoomForSticker(const slots::Tables& tables, const slots::Outcome& spin) {
    if (spin.respin || spin.hasBonus || spin.hasPrize || spin.freeSpinsWon > 0 || spin.bag > 0) return false;
    const int reel = tables.reelCount() - 1;
    // The middle row, counted from 0: row 1 of 3, and with 4 rows also row 1, the upper of the two
    // in the middle.
    const int row = (tables.rows + 1) / 2 - 1;
    return std::ranges::none_of(spin.lineWins, [&](const slots::LineWin& won) {
        // Only a win that reaches the last reel can cover the place: on five reels `reel` is 4, so
        // the match must be 5 long, and its line must pass through the middle row there.
        return won.match.length > reel && tables.lines[won.line][reel] == row;
    });
}

void addStickers(Game& game) {
    game.messages.add("clearStickerInventory", clearInventory);
    game.initData.add(tellLibrary);
    game.questData.add(tellInventory);
    game.afterSpin.add(dropSticker);
}

}  // namespace server::features
