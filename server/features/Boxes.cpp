/*
 * Gives boxes for spinning, lets players unlock, open or buy them, and hands out a free box that
 * returns after a while. Counted spins lead to a box whose loot is drawn and stored at once; it
 * lies in a tray slot until its time has passed or gems pay off the rest. Free and bought boxes
 * skip the tray, but are paid by the same step. The player's Boxes record holds the state, and
 * handlers change it before they build the reply, so that the quest data in it is current.
 */
#include "server/features/Boxes.h"

#include <algorithm>
#include <iterator>

#include "server/features/Features.h"
#include "server/features/PrizeSystem.h"
#include "server/features/Staff.h"
#include "server/features/Stickers.h"
#include "server/features/Tournament.h"
#include "server/features/Tutorial.h"
#include "server/features/Vip.h"

namespace server::features {

namespace {

using economy::Box;

// An unknown type ends the request with a refusal, so callers get a valid reference and need no
// check.
const Box& boxOf(std::string_view type) {
    const auto box = std::ranges::find(economy::BOXES, type, &Box::type);
    if (box == std::end(economy::BOXES)) throw Refusal("MSG_BAD_REQUEST", "No such box");
    return *box;
}

// Multiplies before it divides and rounds down: 10 stickers with 25 extra percent make 1250 / 100,
// which is 12.
int stickersIn(const Box& box, int tier) {
    return box.stickers * (100 + economy::TOURNAMENT_TIERS[tier].extraPercent) / 100;
}

// Coins grow with the player's level and stickers with his tournament tier, both as they are now.
// The tier is kept in the loot, because fillUp needs it to find out how many stickers were already
// drawn.
Loot drawLoot(Game& game, Player& player, const Box& box) {
    const int tier = tournamentStageOf(game, player).tierIndex();
    return {.coins = box.coins * economy::scaleAt(player.level),
            .gems = box.gems,
            .stickers = drawStickers(game, player, stickersIn(box, tier), box.rares, box.epics),
            .tier = tier};
}

// The client tells how many stickers a box has by the player's present tier. He may have risen since he won it.
void fillUp(Game& game, Player& player, const Box& box, Loot& loot) {
    const int tier = tournamentStageOf(game, player).tierIndex();
    // Both counts come from the same rounding, so the difference is exact: 12 due now less 10 at
    // the stored tier draws 2 more. After a fall in tier it is negative, and the player keeps what
    // he has.
    const int missing = stickersIn(box, tier) - stickersIn(box, loot.tier);
    if (missing <= 0) return;
    const std::vector<int> more = drawStickers(game, player, missing);
    loot.stickers.insert(loot.stickers.end(), more.begin(), more.end());
}

// Pays it, and gives the `chestContents` of a reply.
Value payLoot(Game& game, Player& player, const Loot& loot) {
    // The player gets the sum, while the reply names the bonus apart from the coins.
    player.coins.add(loot.coins + loot.bonusCoins);
    player.gems.add(loot.gems);
    giveStickers(game, player, loot.stickers);
    Value stickers = Value::list();
    for (const int id : loot.stickers) stickers.push(keyOf(id));
    return Value::object(
        {{"coins", loot.coins}, {"bonus_coins", loot.bonusCoins}, {"gems", loot.gems}, {"stickers", stickers}});
}

// Past the end of the table its last entry repeats. With three entries, a player who has won 0, 1
// or 2 boxes uses entries 0, 1 and 2, and so does one with 7 use entry 2.
int spinsToNext(const Boxes& boxes) {
    return economy::SPINS_TO_BOX[std::min<std::size_t>(boxes.won, std::size(economy::SPINS_TO_BOX) - 1)];
}

std::string spinCounter(const Boxes& boxes) {
    return keyOf(boxes.spins) + "/" + keyOf(spinsToNext(boxes));
}

// Expects an empty slot, since it overwrites what is there. The box is the one announced as next,
// so a new next must be drawn here too, or the client would show the wrong one.
void putIntoTray(Game& game, Player& player, int slot) {
    Boxes& boxes = player.record<Boxes>();
    const Box& box = boxOf(boxes.next);
    Boxes::Won won{.type = box.type, .seconds = box.seconds, .loot = drawLoot(game, player, box)};
    if (boxes.won == 0) {
        // The very first box costs nothing to open and has fixed stickers in place of the drawn
        // ones; its coins and gems stay as drawn.
        won.isFree = true;
        won.loot.stickers.assign(std::begin(economy::FIRST_BOX_STICKERS), std::end(economy::FIRST_BOX_STICKERS));
    }
    boxes.tray[slot] = won;
    boxes.next = game.chance.weighted(economy::BOXES).type;
    ++boxes.won;
    boxes.spins = 0;
}

// While learning, a player wins boxes even if that surprise is not on. One who has collections
// does not win them in either case.
bool winsBoxes(Game& game, Player& player) {
    return (game.surprises.contains(Surprise::BOXES) || isLearning(game, player)) && !hasCollections(player);
}

// Gives the lowest gap: with 0, 1 and 3 taken it is 2. With a full tray it gives SLOTS or more,
// which callers must check before they use it.
int emptySlot(const Boxes& boxes) {
    int slot = 0;
    while (boxes.tray.contains(slot)) ++slot;
    return slot;
}

// A full tray holds the count, so that no box is lost.
void countSpin(Game& game, Player& player, const Spin& spin, Value& reply) {
    Boxes& boxes = player.record<Boxes>();
    if (!winsBoxes(game, player)) return;
    const int slot = emptySlot(boxes);
    if (!spin.outcome.isFree && slot < Boxes::SLOTS) ++boxes.spins;
    // The counter is written before the box is placed, since placing sets the spins back to 0. The
    // spin that wins thus still shows a full count, such as 10/10.
    reply.set("cscs", spinCounter(boxes));
    if (boxes.spins >= spinsToNext(boxes)) putIntoTray(game, player, slot);
}

Value describeSlot(const Boxes& boxes, int slot) {
    const auto won = boxes.tray.find(slot);
    if (won == boxes.tray.end()) return Value::object({{"t", ""}, {"nbt", Boxes::NOT_STARTED}, {"tbt", 0}});
    const auto& [type, seconds, ready, isFree, loot] = won->second;
    // The loot is already drawn, so the least and the most coins are the same number.
    const Value content = Value::object({{"coins", loot.coins},
                                         {"minCoins", loot.coins},
                                         {"maxCoins", loot.coins},
                                         {"stickers", toValue(loot.stickers)}});
    return Value::object(
        {{"t", type}, {"nbt", ready}, {"tbt", seconds}, {"immediatelyFree", isFree}, {"content", content}});
}

void tellBoxes(Game&, Player& player, Value& questData) {
    const Boxes& boxes = player.record<Boxes>();
    Value tray = Value::object();
    for (int slot = 0; slot < Boxes::SLOTS; ++slot) tray.set(keyOf(slot), describeSlot(boxes, slot));
    questData.set("nfcs", tray);
    questData.set("nextBoxType", boxes.next);
    questData.set("fcs", Value::list({Value::object({{"nbt", boxes.freeFrom}})}));
}

void tellBoxTypes(Game&, Player& player, Value& initData) {
    Value types = Value::list();
    for (const Box& box : economy::BOXES) {
        // The same formula as in drawLoot, so that the coins shown match those a box drawn at this
        // level will hold.
        const std::int64_t coins = box.coins * economy::scaleAt(player.level);
        Value stickers = Value::list();
        // The place in this list is the tier, counted from 0, so the order of the table matters.
        for (int tier = 0; tier < std::ssize(economy::TOURNAMENT_TIERS); ++tier) stickers.push(stickersIn(box, tier));
        types.push(Value::object({{"type", box.type},
                                  {"gemCost", box.price},
                                  {"secsToBake", box.seconds},
                                  {"minCoins", coins},
                                  {"maxCoins", coins},
                                  {"coins", coins},
                                  {"totalStickers", box.stickers},
                                  {"totalStickersByLbTier", stickers},
                                  {"minRares", box.rares},
                                  {"minEpics", box.epics}}));
    }
    initData.set("chestTypes", types);
}

Value answerWithBoxes(Game& game, Player& player, const Value& contents, int gemsSpent) {
    return Value::object(
        {{"chestContents", contents}, {"gemsSpent", gemsSpent}, {"userQuestData", game.questData.of(player)}});
}

// One box unlocks at a time. A second tap changes nothing.
Value startUnlock(Game& game, Player& player, const Value& message) {
    Boxes& boxes = player.record<Boxes>();
    const std::int64_t now = game.clock.now();
    // A missing index becomes -1, which is no slot, so the request changes nothing and is still
    // answered.
    const auto won = boxes.tray.find(int(message["chestIdx"].whole(-1)));
    // A box that is due within the grace time no longer blocks the next one. Boxes that were not
    // started have -1 here and never count as busy.
    const bool isBusy =
        std::ranges::any_of(boxes.tray, [&](const auto& each) { return each.second.ready > now + Clock::GRACE; });
    if (won != boxes.tray.end() && won->second.ready == Boxes::NOT_STARTED && !isBusy) {
        won->second.ready = now + won->second.seconds;
    }
    return Value::object({{"userQuestData", game.questData.of(player)}});
}

// The clock may have been ahead as it was started, by less than the longest box takes.
void endWrongUnlock(Game& game, Player& player) {
    const std::int64_t now = game.clock.now();
    for (auto& [slot, box] : player.record<Boxes>().tray) {
        // A right start can't lie further ahead than the box takes. If the clock ran 600 seconds
        // ahead, a box of 3600 is now due in 4200, so it is made ready at once.
        if (box.ready > now + box.seconds) box.ready = now - 1;
    }
}

// Rounds up, so that a begun unit costs a whole gem: at 600 seconds a gem, 601 left give 1200 /
// 600 = 2, and 0 left give 599 / 600 = 0. A box not yet started is priced by its full time, less
// the grace.
int priceNow(const Boxes::Won& box, std::int64_t now) {
    const std::int64_t left = box.isFree ? 0 : std::max<std::int64_t>(0, box.secondsLeft(now) - Clock::GRACE);
    return int((left + economy::SECONDS_FOR_A_GEM - 1) / economy::SECONDS_FOR_A_GEM);
}

// The two percentages are added, not multiplied: 10 for the VIP tier and 5 for the tournament make
// 15. The label and the payment both use this sum.
int extraOfFreeBox(Game& game, Player& player) {
    return vipTierAt(player.vipPoints).extraHourly + tournamentStageOf(game, player).tier().extraPercent;
}

void tellFreeBoxBonus(Game& game, Player& player, Value& udata) {
    const int extra = extraOfFreeBox(game, player);
    if (extra > 0) udata.set("hourly_lbtb", "Bonus " + player.record<Language>().extra(extra));
}

Value openFreeBox(Game& game, Player& player) {
    Boxes& boxes = player.record<Boxes>();
    const std::int64_t now = game.clock.now();
    // Too early is no refusal: the empty contents come with fresh quest data, which tells the
    // client the right time.
    if (boxes.freeFrom > now + Clock::GRACE) return answerWithBoxes(game, player, Value::object(), 0);
    const Box& box = boxOf("free");
    Loot loot = drawLoot(game, player, box);
    loot.bonusCoins = loot.coins * extraOfFreeBox(game, player) / 100;
    // Counted from now and not from the old time, so free boxes don't pile up while the player is
    // away.
    boxes.freeFrom = now + box.seconds;
    const Value contents = payLoot(game, player, loot);
    return answerWithBoxes(game, player, contents, 0);
}

// A second tap finds the slot empty, or another box there, and gets nothing. Nor does who has agreed to a lower price,
// for it falls with time, and his clock may be ahead; nor who has just spent his gems on something else.
Value openBox(Game& game, Player& player, const Value& message) {
    const std::string type = message["type"].text();
    if (type == "free") return openFreeBox(game, player);
    Boxes& boxes = player.record<Boxes>();
    const auto won = boxes.tray.find(int(message["chestIdx"].whole(-1)));
    if (won == boxes.tray.end() || won->second.type != type) return answerWithBoxes(game, player, Value::object(), 0);
    const int price = priceNow(won->second, game.clock.now());
    // The price must be covered twice, by what the client agreed to and by what the player owns;
    // the smaller of the two decides. Only the price worked out here is spent, even if more was
    // offered.
    if (std::min<std::int64_t>(message["numGems"].whole(), player.gems) < price) {
        return answerWithBoxes(game, player, Value::object(), 0);
    }
    player.gems.spend(price);
    // A copy, because erasing the slot destroys the stored loot before it is paid.
    Loot loot = won->second.loot;
    fillUp(game, player, boxOf(type), loot);
    boxes.tray.erase(won);
    const Value contents = payLoot(game, player, loot);
    return answerWithBoxes(game, player, contents, price);
}

// It never enters the tray. Who has just spent his gems on something else gets nothing.
Value buyBox(Game& game, Player& player, const Value& message) {
    const Box& box = boxOf(message["chestType"].text());
    // A price of 0 marks a box that is not for sale. The offered gems must match exactly, as this
    // price does not change with time.
    if (box.price == 0 || message["numGems"].whole() != box.price) throw Refusal("MSG_BAD_REQUEST", "No such offer");
    if (player.gems < box.price) return answerWithBoxes(game, player, Value::object(), 0);
    player.gems.spend(box.price);
    const Value contents = payLoot(game, player, drawLoot(game, player, box));
    return answerWithBoxes(game, player, contents, box.price);
}

Value fillTray(Game& game, Player& player, const Value&) {
    requireStaff(player);
    const Boxes& boxes = player.record<Boxes>();
    // The reference shows the live record, so the search sees the box just placed and moves on.
    // Each one also counts as won, just as if spun for.
    for (int slot = emptySlot(boxes); slot < Boxes::SLOTS; slot = emptySlot(boxes)) putIntoTray(game, player, slot);
    return {};
}

Value clearTray(Game&, Player& player, const Value&) {
    requireStaff(player);
    player.record<Boxes>().tray.clear();
    return {};
}

Value endUnlocks(Game& game, Player& player, const Value&) {
    requireStaff(player);
    // This includes boxes that were never started: they too are in the past now and cost 0 gems.
    for (auto& [slot, box] : player.record<Boxes>().tray) box.ready = game.clock.now() - 1;
    return {};
}

}  // namespace

void addBoxes(Game& game) {
    game.messages.add("startChestBake", startUnlock);
    game.messages.add("openChest", openBox);
    game.messages.add("purchaseChestWithGems", buyBox);
    game.messages.add("fillChestTray", fillTray);
    game.messages.add("clearChestTray", clearTray);
    game.messages.add("setChestBakeTimesToPast", endUnlocks);
    game.initData.add(tellBoxTypes);
    game.questData.add(tellBoxes);
    game.userData.add(tellFreeBoxBonus);
    game.atLogIn.add(endWrongUnlock);
    game.afterSpin.add(countSpin);
    // Shows the counter when a machine is opened, before a spin has had the chance to send it.
    game.atMachineOpening.add([](Game& all, Player& player, const Machine&, Value& reply) {
        if (winsBoxes(all, player)) reply.set("cscs", spinCounter(player.record<Boxes>()));
    });
}

}  // namespace server::features
