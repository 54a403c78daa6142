#pragma once
#include "main/jackpots/models/Jackpot.h"

namespace client::jackpots::models {

// The jackpots that can be won now, and how often the server is asked for them. It outlives a restart.
class JackpotsModel {
public:
    explicit JackpotsModel(EventDispatcher& eventBus) : _eventBus(eventBus) {}

    const Jackpots& jackpots() const { return _jackpots; }
    std::optional<Jackpot> getJackpotForMachine(std::string_view machineId) const;
    bool machineHasActiveJackpot(std::string_view machineId) const {
        return getJackpotForMachine(machineId).has_value();
    }

    // Tells everybody what has come, gone and changed. One that a listener sets is announced after the present one.
    void setJackpots(Jackpots jackpots);

    bool jackpotsUpdated = false;  // other machines have one than when the player was here last

    std::optional<Milliseconds> serverTimeOfLastUpdateMs;  // none: the server has never told of any
    Milliseconds dataRefreshPeriodMs = 5s;
    Milliseconds maxIdleTimeBeforePollingStopsMs = 3min;

private:
    void announce(const Jackpots& before, const Jackpots& now);

    EventDispatcher& _eventBus;
    Jackpots _jackpots;
    std::optional<Jackpots> _next;
    bool _isAnnouncing = false;
};

}  // namespace client::jackpots::models

using client::jackpots::models::JackpotsModel;
