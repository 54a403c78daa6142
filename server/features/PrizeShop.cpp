// Three stickers, sold for gems, that change every few hours.
#include <algorithm>
#include <iterator>
#include <vector>

#include "server/Economy.h"
#include "server/Game.h"
#include "server/features/Features.h"
#include "server/features/QuestCards.h"
#include "server/features/Stickers.h"

namespace server::features {

namespace {

constexpr std::int64_t ROTATION = economy::PRIZE_SHOP_HOURS * 3600;
constexpr std::int64_t HELD_OVER = 60;  // seconds for which the last offers can still be bought

// One sticker on sale and how many of it the player can still buy. A sold-out offer stays in its
// list, with a price of 0.
struct StickerOffer {
    int sticker = 0;
    int left = 0;

    int price() const { return left > 0 ? economy::RARITIES[stickerKind(sticker).rarity].price : 0; }
    // Multiplies before it divides, so that the fraction is lost only once: 3 left at 25 gems,
    // with 80 percent for all, cost 25 * 3 * 80 / 100 = 60. For a single one there is no rebate.
    int priceOfAll() const { return left > 1 ? price() * left * economy::PERCENT_FOR_ALL / 100 : price(); }

    void fields(auto&& field) {
        field("sticker", sticker);
        field("left", left);
    }
};

// What one player is offered, one sticker of each rarity. `since` is the start of the rotation
// that `offers` belong to, and `last` holds those of the change before, with what was left of
// them.
struct PrizeShop {
    static constexpr std::string_view KEY = "prizeShop";

    std::vector<StickerOffer> offers;
    std::vector<StickerOffer> last;
    Time<Clock::GRACE> since;

    void fields(auto&& field) {
        field("offers", offers);
        field("last", last);
        field("since", since);
    }
};

// Rounds the time, moved ahead by GRACE, down to a multiple of ROTATION: with 14400 seconds, 30000
// becomes 28800. Within the same rotation it does nothing, so it can be called at each log-in and
// each request without renewing the stock.
void changeOffers(Game& game, Player& player) {
    PrizeShop& shop = player.record<PrizeShop>();
    // A client whose clock is ahead asks until they change.
    const std::int64_t since = (game.clock.now() + Clock::GRACE) / ROTATION * ROTATION;
    if (shop.since == since) return;
    shop.since = since;
    shop.last = std::exchange(shop.offers, {});
    for (int rarity = 0; rarity < int(std::size(economy::RARITIES)); ++rarity) {
        // A sticker that he lacks comes first; only when he has all of a rarity is one drawn from
        // the whole of it.
        const std::vector<int> lacking = stickersLacking(player, rarity);
        const int sticker = lacking.empty() ? drawSticker(game, player, rarity) : game.chance.among(lacking);
        shop.offers.push_back({sticker, economy::RARITIES[rarity].stock});
    }
}

void tellOffers(Game& game, Player& player, Value& questData) {
    const PrizeShop& shop = player.record<PrizeShop>();
    // Fills an empty shop but does not change old offers: that is left to log-in and to
    // showPrizes.
    if (shop.offers.empty()) changeOffers(game, player);
    Value offers = Value::object();
    for (const StickerOffer& offer : shop.offers) {
        const Value one = Value::object({{"c", offer.price()}});
        const Value all = Value::object({{"c", offer.priceOfAll()}, {"n", offer.left}});
        offers.set(keyOf(offer.sticker),
                   Value::object({{"items", Value::list({one, all})},
                                  {"nl", offer.left},
                                  {"r", economy::RARITIES[stickerKind(offer.sticker).rarity].key}}));
    }
    questData.set("css", offers);
    questData.set("lsu", shop.since);
}

Value showPrizes(Game& game, Player& player, const Value&) {
    // Must come before the quest data is put together, as tellOffers would otherwise tell the
    // offers of the rotation before.
    changeOffers(game, player);
    return Value::object({{"userQuestData", game.questData.of(player)}});
}

// Those on show, and for a while those that the player may have tapped before they went.
StickerOffer* findOffer(PrizeShop& shop, std::int64_t sticker, int count, std::int64_t gems, std::int64_t now) {
    // Count and gems must fit what is left now, either one sticker or all of them. So a count is
    // at least 1 and never more than `left`, and a tap on an outdated price finds nothing.
    const auto isMeant = [&](const StickerOffer& offer) {
        return offer.sticker == sticker && offer.left > 0 &&
               ((count == 1 && gems == offer.price()) || (count == offer.left && gems == offer.priceOfAll()));
    };
    for (std::vector<StickerOffer>* offers : {&shop.offers, &shop.last}) {
        const auto found = std::ranges::find_if(*offers, isMeant);
        // Counted from the start of the rotation and not from the moment of the change: whoever
        // comes back hours later finds `last` already closed. As `since` may lie up to GRACE
        // ahead, the old offers can last that much longer than HELD_OVER.
        if (found != offers->end() && (offers == &shop.offers || now < shop.since + HELD_OVER)) return &*found;
    }
    return nullptr;
}

// An offer may have gone while he looked at it, or been bought by the tap before: he is shown what there is now.
Value buyStickers(Game& game, Player& player, const Value& message) {
    const int count = int(message["expectedStickers"].whole());
    const std::int64_t gems = message["numGems"].whole();
    StickerOffer* offer =
        findOffer(player.record<PrizeShop>(), message["stickerId"].whole(), count, gems, game.clock.now());
    const bool isBought = offer && player.gems >= gems;
    if (isBought) {
        player.gems.spend(gems);
        // The pointer leads into the player's record, so this lowers the stored stock, and the
        // reply below already tells the new number and price.
        offer->left -= count;
        giveStickers(game, player, std::vector<int>(std::size_t(count), offer->sticker));
    }
    return Value::object({{"gemsSpent", isBought ? gems : 0}, {"userQuestData", game.questData.of(player)}});
}

}  // namespace

void addPrizeShop(Game& game) {
    game.messages.add("getShopStickers", showPrizes);
    game.messages.add("purchaseStickersWithGems", buyStickers);
    game.atLogIn.add(changeOffers);
    game.questData.add(tellOffers);
    game.initData.add(
        [](Game&, Player&, Value& initData) { initData.set("stickerShopRotationHrs", economy::PRIZE_SHOP_HOURS); });
}

}  // namespace server::features
