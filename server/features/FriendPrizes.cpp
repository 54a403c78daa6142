/*
 * Lets a player pay coins to ask a friend for a prize, and brings prizes to him as requests in his
 * inbox. Asking stores a code and a due time on the contact; once that time has come, sendAnswers
 * turns it into a gift from that friend. Apart from that, sendOne puts in a gift or a question
 * from a computer friend. Accepting a gift reads its codes back and counts the prizes in his
 * collections.
 */
#include "server/features/FriendPrizes.h"

#include <algorithm>

#include "base/Number.h"
#include "base/Text.h"
#include "base/Url.h"
#include "server/features/Collections.h"
#include "server/features/PrizeSystem.h"

namespace server::features {

namespace {

// Symbols must stay below this, or they would run into the machine's id.
constexpr std::int64_t MACHINE = 1000;  // in a code

struct Prize {
    const Machine* machine;  // null if there is no such prize
    int symbol;
};

std::string codeOf(const Machine& machine, int symbol) {
    // Machine 12 and symbol 7 give 12007, which prizeOf splits again by division and remainder.
    return keyOf(machine.id * MACHINE + symbol);
}

Prize prizeOf(const Game& game, std::string_view code) {
    // Text that is no number becomes 0, and so machine 0 and symbol 0, which then have to pass the
    // same checks as any other code.
    const std::int64_t number = base::number::wholeFromText(code).value_or(0);
    const Machine* machine = game.catalogue.find(number / MACHINE);
    const int symbol = static_cast<int>(number % MACHINE);
    if (machine && std::ranges::count(machine->prizeSymbols, symbol) == 0) machine = nullptr;
    return {machine, symbol};
}

}  // namespace

void FriendPrizes::ask(Game& game, Player& player, Friends::Contact& contact, std::string_view address) {
    // Without a question mark, find gives npos, and adding 1 wraps to 0: the whole address is then
    // read as variables.
    const Value variables = base::url::decodeVariables(address.substr(address.find('?') + 1));
    const Prize prize = prizeOf(game, variables["inv_subtype"].text());
    if (!hasCollections(player) || !prize.machine) return;
    const std::int64_t price = priceOfAsking(player, prize.machine->id);
    if (player.coins < price) return;  // it may have risen since he was told
    player.coins.spend(price);
    // A contact holds one prize, so one that is due has to go out before the next line overwrites
    // it.
    sendAnswers(player.record<Friends>(), game.clock.now());  // his last one may still be on its way
    contact.prize = codeOf(*prize.machine, prize.symbol);
    contact.prizeDue = Friends::answerTime(game);
}

void FriendPrizes::sendAnswers(Friends& friends, std::int64_t now) {
    for (auto& [uid, contact] : friends.contacts) {
        if (contact.prize.empty() || contact.prizeDue > now) continue;
        friends.inbox.push_back(
            {.id = ++friends.lastId, .sender = uid, .type = std::string(GIFT), .subtype = contact.prize});
        // An empty code marks the answer as sent; otherwise the next call would send it again.
        contact.prize.clear();
    }
}

void FriendPrizes::sendOne(Game& game, Player& player, Friends& friends) {
    std::vector<const Machine*> machines;
    // Only machines on which he has collected something come into the draw.
    for (const auto& [id, progress] : player.record<Collections>().machines) {
        const Machine* machine = game.catalogue.find(id);
        if (machine && !machine->prizeSymbols.empty()) machines.push_back(machine);
    }
    if (!hasCollections(player) || machines.empty() || std::ranges::any_of(friends.inbox, isOne)) return;
    const Machine& machine = *game.chance.among(machines);
    friends.inbox.push_back({.id = ++friends.lastId,
                             .sender = ComputerFriend::uid(game.chance.below(ComputerFriend::COUNT)),
                             .type = std::string(game.chance.below(2) == 0 ? GIFT : QUESTION),
                             .subtype = codeOf(machine, game.chance.among(machine.prizeSymbols))});
}

void FriendPrizes::accept(const Game& game, Player& player, const Friends::Request& gift) {
    // One gift may carry several codes. One that names no prize is skipped, and the others still
    // count, each at the first bet.
    for (const std::string& code : base::text::split(gift.subtype, ",")) {
        const Prize prize = prizeOf(game, code);
        if (prize.machine) awardPrize(player, prize.machine->id, prize.symbol);
    }
}

}  // namespace server::features
