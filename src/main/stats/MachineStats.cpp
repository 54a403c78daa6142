#include "main/stats/MachineStats.h"

#include "main/Core.h"
#include "zel/data/Cookie.h"

namespace client::stats {

MachineStats::MachineStats(Cookie& store) {
    const auto group = store.getGroup("machineStats");
    const auto open = [&](const char* name) {
        MachineTally tally(group->getData(name, /*autoFlush=*/false));
        tally.load();
        return tally;
    };
    _lifetime = {.coinsWon = open("mltcw"),
                 .coinsBet = open("mltcb"),
                 .spins = open("mlts"),
                 .bonusGames = open("mltbgc"),
                 .bonusCoinsWon = open("mltbgcw")};
}

void MachineStats::startMachineSession(int machineId) {
    _visit = Visit();
    _visit.machineId = machineId;
    _visit.startTime = Core::getTimeMS();
}

void MachineStats::addSpin(int machineId, bool isFreeSpin) {
    _lifetime.spins.add(machineId);
    (isFreeSpin ? _visit.freeSpins : _visit.spins).add(machineId);
}

void MachineStats::addCoinsBet(int machineId, std::int64_t amount, bool isFreeSpin) {
    if (isFreeSpin) return;
    _lifetime.coinsBet.add(machineId, amount);
    _visit.coinsBet.add(machineId, amount);
}

void MachineStats::addCoinsWon(int machineId, std::int64_t amount) {
    _lifetime.coinsWon.add(machineId, amount);
    _visit.coinsWon.add(machineId, amount);
}

void MachineStats::addBonusGameComplete(int machineId, std::int64_t win) {
    for (Tallies* tallies : std::array<Tallies*, 2>{&_lifetime, &_visit}) {
        tallies->bonusGames.add(machineId);
        tallies->bonusCoinsWon.add(machineId, win);
    }
}

Value MachineStats::getMachineLifetimeData(int machineId) const {
    return Value::object({{"lifetimeCoinsWon", _lifetime.coinsWon.of(machineId)},
                          {"lifetimeCoinsBet", _lifetime.coinsBet.of(machineId)},
                          {"lifetimeSpins", _lifetime.spins.of(machineId)},
                          {"lifetimeBonusGameComplete", _lifetime.bonusGames.of(machineId)},
                          {"lifetimeBonusGameCoinsWon", _lifetime.bonusCoinsWon.of(machineId)}});
}

Value MachineStats::getMachineSessionData(int machineId) const {
    const Seconds length = _visit.machineId == machineId ? Core::getTimeMS() - _visit.startTime : -1s;
    return Value::object({{"sessionCoinsWon", _visit.coinsWon.of(machineId)},
                          {"sessionCoinsBet", _visit.coinsBet.of(machineId)},
                          {"sessionSpins", _visit.spins.of(machineId)},
                          {"sessionFreeSpins", _visit.freeSpins.of(machineId)},
                          {"sessionBonusGameComplete", _visit.bonusGames.of(machineId)},
                          {"sessionBonusGameCoinsWon", _visit.bonusCoinsWon.of(machineId)},
                          {"sessionLength", base::number::toInt64(length.count())}});
}

}  // namespace client::stats
