/*
 * Plays a spin for each "spin" message and tells the client which rounds of free spins are still
 * open. playSpin settles the bet, has the outcome played, stores the free spins that follow,
 * credits the coins, and then builds the reply, which the afterSpin handlers receive last. The
 * Spins record, with one round for each machine, links the spins to each other and is what
 * tellSpins reads.
 */
#include "server/features/Spins.h"

#include "server/features/Cheat.h"
#include "server/features/Collections.h"
#include "server/features/DoubleXp.h"
#include "server/features/Features.h"
#include "server/features/Lobby.h"
#include "server/features/SpinResult.h"

namespace server::features {

namespace {

// Takes the bet of a paid spin, and gives what it is for each line.
std::int64_t takeBet(Game& game, Player& player, const Value& message) {
    const Machine& machine = playableMachine(game, player, message);
    const std::int64_t total = message["tbet"].whole();
    // The client sends the bet for all lines together, so each listed bet is multiplied first:
    // with 20 lines, 50 a line matches a `tbet` of 1000.
    const auto bet = std::ranges::find_if(machine.bets, [&](const Machine::Bet& listed) {
        return listed.perLine * machine.tables.lineCount() == total && listed.level <= player.level;
    });
    // Thrown before anything is spent, so a refused bet costs no coins.
    if (bet == machine.bets.end()) throw Refusal("MSG_INVALID_BET");
    player.coins.spend(total);
    return bet->perLine;
}

Cheat cheatOf(Game& game, const Player& player, const Value& message) {
    if (!game.forcedSpins.empty()) {
        // Copied before pop_front, which would leave a reference to the front dangling. A queued
        // order serves one spin, whoever makes it, and comes before a staff member's own wishes.
        const Value order = game.forcedSpins.front();
        game.forcedSpins.pop_front();
        return {order, order};
    }
    return player.isStaff ? Cheat(message["forcedSpinResult"], message["requirements"]) : Cheat();
}

// Whether a spin is free, and at what bet, is what the server has stored; the request has no say in it.
Value playSpin(Game& game, Player& player, const Value& message) {
    const Machine& machine = game.catalogue.at(message["sm"].whole());
    Spins& spins = player.record<Spins>();
    FreeSpinRound& freeSpins = spins.freeSpins[machine.id];
    // While free spins are left, the stored line bet is used and takeBet does not run, so no coins
    // are taken.
    const std::int64_t lineBet = freeSpins.left > 0 ? freeSpins.lineBet : takeBet(game, player, message);

    const Cheat cheat = cheatOf(game, player, message);
    Spin spin{.machine = machine,
              .outcome = cheat.play(machine, freeSpins, lineBet, game.chance),
              .wantsSticker = cheat.wantsSticker(),
              .wantsJackpot = cheat.wantsJackpot(),
              .tournamentPeriod = message["tlbPeriod"].whole()};
    spin.hasDoubleXp = !spin.outcome.isFree && takeDoubleXp(game, player, message);
    dropPrize(game, player, spin);
    if (spin.outcome.hasPrize) spin.prizeSymbol = game.chance.among(machine.prizeSymbols);
    ++spins.count;
    // The new round is built from the old one before it replaces it: 3 played and 500 won become 4
    // and 700 after a free win of 200. A paid spin starts both counts again at 0.
    freeSpins = spin.outcome.isFree
                    ? FreeSpinRound{spin.outcome.after, freeSpins.played + 1, freeSpins.won + spin.outcome.win}
                    : FreeSpinRound{spin.outcome.after};
    player.coins.add(spin.outcome.win + spin.outcome.bag);
    // The client keeps its locked wilds until it is told that there are none.
    if (freeSpins.left == 0 && !machine.tables.freeSpins.locksWilds) spins.freeSpins.erase(machine.id);

    Value reply = Value::object({{"spinRes", spinResultOf(spin)}});
    game.afterSpin.run(game, player, spin, reply);
    return reply;
}

Value lockedCellsOf(const slots::FreeSpins& freeSpins) {
    Value cells = Value::list();
    for (int reel = 0; reel < slots::MAX_REELS; ++reel) {
        for (int row = 0; row < slots::MAX_ROWS; ++row) {
            if (freeSpins.isLocked(reel, row)) cells.push(Value::list({reel, row}));
        }
    }
    return cells;
}

void tellSpins(Game& game, Player& player, Value& udata) {
    const Spins& spins = player.record<Spins>();
    Value rounds = Value::object();
    Value lockedWilds = Value::object();
    for (const auto& [id, round] : spins.freeSpins) {
        const Machine* machine = game.catalogue.find(id);
        // A round on a machine that the catalogue lacks stays in the record but is not told.
        if (!machine) continue;
        const int lines = machine->tables.lineCount();
        if (round.left > 0) {
            rounds.set(keyOf(id), Value::object({{"s", round.left},
                                                 {"tbet", round.lineBet * lines},
                                                 {"b", round.lineBet},
                                                 {"l", lines},
                                                 {"m", round.multiplier},
                                                 {"played", round.played},
                                                 {"won", round.won}}));
        }
        // Told even with no spins left: the entry then carries the cells that the round still has
        // locked, or an empty list.
        if (machine->tables.freeSpins.locksWilds) {
            lockedWilds.set(
                keyOf(id),
                Value::object({{"s", round.left}, {"wpos", lockedCellsOf(round)}, {"b", round.lineBet}, {"l", lines}}));
        }
    }
    udata.set("s", spins.count);
    udata.set("pfs", Value::object({{"ms", rounds}, {"lws", lockedWilds}}));
}

}  // namespace

void addSpins(Game& game) {
    game.messages.add("spin", playSpin);
    game.userData.add(tellSpins);
}

}  // namespace server::features
