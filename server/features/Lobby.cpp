#include "server/features/Lobby.h"

#include <algorithm>

#include "server/features/Features.h"

namespace server::features {

namespace {

constexpr std::string_view LOBBY_TRACKS = "externalassets/audio/lobby/";

bool isLocked(Player& player, const Machine& machine) {
    return player.level < machine.unlockLevel && !player.record<Unlocked>().machines.contains(machine.id);
}

// The keys that each lock still asks for. Open ones too: the client's table outlives a restart.
Value keysAsked(Game& game, Player& player) {
    Value asked = Value::object();
    for (const auto& [id, machine] : game.catalogue.all()) {
        if (machine.keys > 0) asked.set(keyOf(id), isLocked(player, machine) ? machine.keys : 0);
    }
    return asked;
}

Value entryOf(Game& game, Player& player, const Machine& machine) {
    Value entry = Value::object({{"id", machine.id},
                                 {"name", machine.name},
                                 {"nName", machine.title},
                                 {"template", machine.templateId},
                                 {"tileSortID", machine.place},
                                 {"prd", machine.release},
                                 {"isUnlocked", isPlayable(game, player, machine)},
                                 {"unlockXpl", machine.unlockLevel},
                                 {"keysToUnlock", machine.keys},
                                 {"collectable_symbols", toValue(machine.prizeSymbols)}});
    for (const auto& [name, value] : machine.tile.members()) entry.set(name, value);
    return entry;
}

// The next that he can play, from another one each day. A jackpot would stand in the place of its ribbon.
const Machine* gameOfTheDay(Game& game, Player& player) {
    std::vector<const Machine*> machines;
    for (const auto& [id, machine] : game.catalogue.all()) {
        if (!machine.jackpot) machines.push_back(&machine);
    }
    if (machines.empty()) return nullptr;
    std::rotate(machines.begin(), machines.begin() + game.clock.today() % std::ssize(machines), machines.end());
    const auto found = std::ranges::find_if(machines, [&](auto* each) { return isPlayable(game, player, *each); });
    return found == machines.end() ? nullptr : *found;
}

void configureCatalogue(Game& game, Player& player, Value& configuration) {
    const Machine* const ofTheDay = gameOfTheDay(game, player);
    Value entries = Value::object();
    for (const auto& [id, machine] : game.catalogue.all()) {
        Value entry = entryOf(game, player, machine);
        if (&machine == ofTheDay) entry.set("isGameOfTheDay", 1);
        entries.set(keyOf(id), entry);
    }
    configuration.set("machines", entries);
    configuration.set("u", toValue(player.record<Unlocked>().machines));
    configuration.set("finalSmu", Value::object({{"lmkr", keysAsked(game, player)}}));
}

void configureLobbyMusic(Game& game, Player&, Value& configuration) {
    Value tracks = Value::list();
    for (const auto& [name, file] : game.content.files()) {
        if (name.starts_with(LOBBY_TRACKS)) tracks.push(name.substr(LOBBY_TRACKS.size()));
    }
    configuration.set("lobbysounds", tracks);
}

void tellLineCounts(Game& game, Player&, Value& initData) {
    Value machines = Value::list();
    for (const auto& [id, machine] : game.catalogue.all()) {
        machines.push(Value::object({{"id", id}, {"lines", machine.tables.lineCount()}}));
    }
    initData.set("extraMachineInfo", machines);
}

// A level may have opened the machine while the key was flying: that costs nothing, and `lmkr` opens the tile. Nor is
// anything taken if the keys have just been traded in.
Value unlockWithKeys(Game& game, Player& player, const Value& message) {
    const Machine& machine = game.catalogue.at(message["id"].whole());
    if (!isReleased(game, machine)) throw Refusal("MSG_MACHINE_LOCKED");
    const int price = isLocked(player, machine) ? machine.keys : 0;
    if (player.keys < price) return Value::object({{"numKeysApplied", 0}, {"lmkr", keysAsked(game, player)}});
    player.keys.spend(price);
    player.record<Unlocked>().machines.insert(machine.id);
    return Value::object({{"numKeysApplied", price}, {"lmkr", keysAsked(game, player)}});
}

void openLocksByLevel(Game& game, Player& player, const Spin&, Value& reply) {
    if (reply["levelUps"].isList()) reply.set("lmkr", keysAsked(game, player));
}

Value returnToLobby(Game& game, Player& player, const Value&) {
    return game.lobbyData.of(player);
}

}  // namespace

bool isReleased(const Game& game, const Machine& machine) {
    return machine.release <= game.clock.now();
}

bool isPlayable(const Game& game, Player& player, const Machine& machine) {
    return isReleased(game, machine) && !isLocked(player, machine);
}

bool hasLocks(Game& game, Player& player) {
    return std::ranges::any_of(game.catalogue.all(), [&](const auto& entry) {
        return entry.second.keys > 0 && isLocked(player, entry.second);
    });
}

const Machine& playableMachine(Game& game, Player& player, const Value& message) {
    const Machine& machine = game.catalogue.at(message["sm"].whole());
    if (!player.isStaff && !isPlayable(game, player, machine)) throw Refusal("MSG_MACHINE_LOCKED");
    return machine;
}

void addLobby(Game& game) {
    game.messages.add("unlockMachineWithKeys", unlockWithKeys);
    game.messages.add("returnToLobby", returnToLobby);
    game.configuration.add(configureCatalogue);
    game.configuration.add(configureLobbyMusic);
    game.initData.add(tellLineCounts);
    game.afterSpin.add(openLocksByLevel);
}

}  // namespace server::features
