#pragma once
#include "main/stats/MachineTally.h"

namespace client::stats {

// What was played on each machine: ever, and during the present visit. The machine's screen reports both.
class MachineStats {
public:
    explicit MachineStats(Cookie& store);

    void startMachineSession(int machineId);
    void addSpin(int machineId, bool isFreeSpin);
    void addCoinsBet(int machineId, std::int64_t amount, bool isFreeSpin);
    void addCoinsWon(int machineId, std::int64_t amount);
    void addBonusGameComplete(int machineId, std::int64_t win);

    // As the parameters of an analytics event.
    Value getMachineLifetimeData(int machineId) const;
    Value getMachineSessionData(int machineId) const;

    std::int64_t getLifetimeSpinCount() const { return _lifetime.spins.total(); }

private:
    struct Tallies {
        MachineTally coinsWon;
        MachineTally coinsBet;
        MachineTally spins;  // in a lifetime the free ones too
        MachineTally bonusGames;
        MachineTally bonusCoinsWon;
    };
    struct Visit : Tallies {
        MachineTally freeSpins;
        std::optional<int> machineId;
        Milliseconds startTime = 0ms;  // on the server's clock
    };

    Tallies _lifetime;
    Visit _visit;
};

}  // namespace client::stats
